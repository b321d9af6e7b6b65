/** What the walk through the whole game asks of its page. */
import { assets, loop, sound } from '#engine';
import { sceneOf } from '#levels/entry/levelFiles.ts';
import { MiniGameConfig } from '#levels/entry/MiniGameConfig.ts';
import { pagesShown } from '../../src/engine/display/page.ts';

const bundles = () =>
  Promise.all(Object.keys(assets.bundles).flatMap(name => (name === 'samples' ? [] : assets.fetchBundle(name))));

/** Every prefab, scene and level that the game has, as `look` names them. */
export const stops = async (): Promise<string[]> => {
  const prefabs = (await bundles()).flatMap(bundle => bundle.list('', 'prefab').map(path => `${bundle.name}/${path}`));
  const levels = Object.keys(MiniGameConfig).filter(sceneOf);
  const isOfLevel = (path: string) => levels.some(level => path.endsWith(`/${sceneOf(level)}.scene`));
  return [...prefabs.filter(path => !isOfLevel(path)), ...levels.map(level => `level:${level}.late`)];
};

/** The worst that sound can come to: all of it has been heard. */
export const hearAll = async (): Promise<void> => {
  for (const bundle of await bundles())
    for (const path of bundle.list('', 'sound')) await sound.prepare(await bundle.fetch(path, 'sound'));
};

/** Megabytes of the pages that are on the screen. */
export const shown = (): number => [...pagesShown(loop.root.view)].reduce((sum, page) => sum + page.bytes, 0) / 1e6;
