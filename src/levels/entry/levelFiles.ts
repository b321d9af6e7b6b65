/*
 * One name finds a level, and no list has to learn of a new one:
 *
 *   assets/<its bundle>/<name>.scene.tsx   the scene; it imports its script and puts it on the Canvas
 *   src/levels/<family>/<name>/<name>.ts   the script; `static resUtils` lists its pictures, `static textData` its tips
 *   res/<name>.pic.ts                      those pictures, and "thumbnail" for its card: 192 × 170, with `detail: 1.5`
 *   assets/<its bundle>/<name>.example.ts  for `npm run look -- level:<name>`: its `after` plays up to just before the win
 *
 * The packer lists every scene behind an import of its own, so a level loads only itself. Levels that differ only by
 * their number share the scene of their series ("LevelOxlo423" for "LevelOxlo423_7"), whose script takes its
 * `className` from `qel.LevelGameMgr.getLevelName()`.
 */
import { assets, scenes } from '#engine';
import { ProductConfig, qel, ResUtils_Ext_Levels2 } from '#framework';

const { AA, BB } = ResUtils_Ext_Levels2;

/** A bundle that would hold only scripts has no folder: they come with the scenes that import them. */
export const loadLevelBundles = (names: readonly string[] = [], done?: () => void): void =>
  qel.BundleLemb.loadBundleListOneByOne(
    names.filter(name => name in assets.bundles),
    0,
    done,
  );

/** Once its bundles are loaded; none for an unknown level. */
export const sceneOf = (level: string): string | undefined => [level, level.replace(/_\d+$/, '')].find(scenes.has);

/** The addresses of pictures that the recipe `res/<recipe>.pic.ts` draws, by their names. */
export const picturesOf = <const Key extends string>(recipe: string, keys: readonly Key[]) =>
  Object.fromEntries(keys.map(key => [key, `${AA}${BB}${recipe}/${key}.png`])) as Record<Key, string>;

export const thumbnailOf = (level: string): string =>
  `${ProductConfig.ResDomainName}_old_version_/torva/file/new/levels-thumbnail/Size192_170/${level}.png`;
