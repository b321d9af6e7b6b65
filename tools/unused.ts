/*
 * Loads the bundle manifests through a Vite server in middleware mode, then gathers two sets: the
 * asset paths that prefabs refer to, and the words in the code and tables. An asset found in
 * neither set is printed with its kind and bundle, and the total follows.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { createServer } from 'vite';
import type { Bundles } from '../src/engine/manifest.ts';
import '../tests/setup.ts';

/** Lists every asset that no prefab shows and whose name stands nowhere in the game's code and tables. */
const server = await createServer({ server: { middlewareMode: true, watch: null }, logLevel: 'error' });
const bundles: Bundles = (await server.ssrLoadModule('virtual:bundles')).default;
const { assetsOf } = await server.ssrLoadModule('/src/engine/prefab.ts');
const manifests = await Promise.all(
  Object.entries(bundles).map(async ([name, load]) => [name, (await load()).default] as const),
);

/**
 * Entries have the form bundle/path, as the final loop looks them up.
 */
const asked = new Set<string>();
for (const [, { prefabs }] of manifests)
  for (const load of Object.values(prefabs)) for (const [path] of assetsOf((await load()).default)) asked.add(path);

/**
 * Keeps hero.ts and hero.json but drops hero.test.ts and hero.pic.json.
 */
const texts = ['src', 'assets'].flatMap(folder =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter(file => /(?<!\.(test|pic|skel|skels|sounds))\.(tsx?|json)$/.test(file))
    .map(file => readFileSync(`${folder}/${file}`, 'utf8')),
);
/**
 * A slash ends a word, so ui/coin gives ui and coin; hence isNamed compares just the last part of
 * a path.
 */
const words = new Set(texts.join('\n').match(/[\w.\u4e00-\u9fff-]+/g));
/** Names may be built from a stem and a number. */
const isNamed = (path: string): boolean => {
  const name = path.split('/').at(-1)!;
  // For coin_12 the stem is coin_, which is the word that a template such as coin_${i} leaves in
  // the set.
  return words.has(name) || (/\d$/.test(name) && words.has(name.replace(/\d+$/, '')));
};

let count = 0;
for (const [bundle, { frames, sounds, prefabs, skeletons, json }] of manifests) {
  const figures = Object.keys(skeletons);
  for (const [kind, assets] of Object.entries({
    frame: frames,
    sound: sounds,
    prefab: prefabs,
    skeleton: skeletons,
    json,
  }))
    for (const path of Object.keys(assets)) {
      // a figure's own pictures come with it
      if (kind === 'frame' && figures.some(figure => path.startsWith(`${figure}/`))) continue;
      if (asked.has(`${bundle}/${path}`) || isNamed(path.replace('.scene', ''))) continue;
      console.log(`${kind} ${bundle}/${path}`);
      count++;
    }
}
console.log(`${count} assets that nobody asks for`);
// An open server could keep the process from ending.
await server.close();
