import { existsSync } from 'node:fs';
import { basename, dirname } from 'node:path';
import { tried } from './recipes.ts';
import type { Drawn } from './run.ts';

/** Where the game asks for what lies in `res/`, and for a level's picture "thumbnail". */
const levels = 'res/_old_version_/torva/file/new/levels/';
const thumbnails = 'res/_old_version_/torva/file/new/levels-thumbnail/Size192_170/';

/** A picture's name may bring its own ending, like "bj.jpg"; the others end in ".png". */
export const addressOf = (recipe: string, name: string): string => {
  const path = recipe.slice('res/'.length, -'.pic.ts'.length);
  if (name === 'thumbnail') return `${thumbnails}${path}.png`;
  return `${levels}${path}/${name}${/\.(png|jpe?g|webp)$/.test(name) ? '' : '.png'}`;
};

/** The picture under an address that ends in "levels/a/b/c.png": its recipe is "res/a/b.pic.ts" or "res/a.pic.ts". */
export const singleAt = async (address: string): Promise<Drawn | undefined> => {
  const isThumbnail = address.startsWith(thumbnails);
  if (!(isThumbnail || address.startsWith(levels)) || address.includes('..')) return;
  const path = `res/${isThumbnail ? `${basename(address, '.png')}/thumbnail` : address.slice(levels.length)}`;
  for (let folder = dirname(path); folder !== 'res'; folder = dirname(folder)) {
    const recipe = `${folder}.pic.ts`;
    if (!existsSync(recipe)) continue;
    const { pictures } = await tried(recipe);
    for (const name in pictures) if (addressOf(recipe, name) === address) return pictures[name];
  }
};
