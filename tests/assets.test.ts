/*
 * Checks in both directions that the assets asked for and the assets made agree. While the module
 * loads, it gathers requests from the prefabs of each bundle and from the view and audio tables,
 * and reads the source text. The first test looks for requests without an asset. The second looks
 * for assets that no request, reference, quoted name or figure accounts for.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { test } from 'vitest';
import { HomeConst } from '#activities/home/HomeConst.ts';
import { type AssetKind, assetsOf, type Tree } from '#engine';
import { AudioInfo, ViewInfo } from '#framework';
import { allMade, expectOnly, isMade, made } from './made.ts';
import { references } from './references.ts';

const kinds = ['frame', 'sound', 'prefab', 'skeleton', 'json'] as const;
const all = kinds.flatMap(allMade);

const asked: [by: string, asset: string, kind: AssetKind][] = [];
for (const [name, { manifest }] of made)
  for (const [path, load] of Object.entries(manifest.prefabs))
    for (const [asset, kind] of assetsOf((await load()).default as Tree)) asked.push([`${name}/${path}`, asset, kind]);
for (const { bundleName, path } of [...Object.values(ViewInfo), ...Object.values(HomeConst.Homes)])
  asked.push(['the game', `${bundleName}/${path}`, 'prefab']);
for (const { bundleName, path } of Object.values(AudioInfo)) asked.push(['the game', `${bundleName}/${path}`, 'sound']);

/**
 * The lookbehind leaves out files such as `x.test.ts` and `x.pic.ts`, so a name that stands only
 * there does not count as asked for by code.
 */
const code = ['src', 'assets'].flatMap(folder =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter(file => /(?<!\.(test|pic|skels?|sounds))\.tsx?$/.test(file))
    .map(file => [`${folder}/${file}`, readFileSync(`${folder}/${file}`, 'utf8')]),
);

test('whatever code or a prefab asks for was made', () => {
  const missing = asked
    .filter(([, asset, kind]) => !isMade(asset, kind))
    .map(([by, asset, kind]) => `${by} asks for the ${kind} ${asset}`);
  // 'Texture/Icon/gold', or 'Texture', `Icon/${name}`; the tables have a test of their own
  for (const [file, text] of code.filter(([file]) => !file.startsWith('src/data/')))
    for (const [, bundle, path] of text.matchAll(/(?<!replace\()'(\w+)(?:\/|',\s*['`])([\w/]+)/g))
      if (made.has(bundle) && !made.has(path) && !all.some(asset => asset.startsWith(`${bundle}/${path}`)))
        missing.push(`${file} asks for ${bundle}/${path}`);
  expectOnly(missing, {
    'a name and a layer, not a bundle and a path': /(DebugView|CommentPlate)\/Mid$|ClickPlate\/Debug$/,
    'nothing opens these screens': /\/(JobRes|UpGradeRes|PlantTreeRes|BrickRes)\/|CarMBuyView/,
  });
});

/** What stands in quotes in the code, without its folder; of a path that is filled in while playing, the beginning. */
const [names, beginnings] = [new Set<string>(), new Set<string>()];
for (const [, text] of code)
  for (const [, quoted] of text.matchAll(/['"`]([^'"`\n]+)['"`]/g)) {
    // Of `Icon/gold_${n}` the last part is `gold_${n}`, which splits into `gold_` and a rest, so
    // `gold_` is kept as a beginning.
    const [name, ...rest] = quoted.split('/').at(-1)!.split('${');
    // An empty beginning must stay out: every name starts with it, and the second test could then
    // never fail.
    if (!rest.length) names.add(name);
    else if (name && quoted.includes('/')) beginnings.add(name);
  }

test('whatever was made is asked for', () => {
  const exact = new Set<unknown>([...asked.map(([, asset]) => asset), ...references().map(({ name }) => name)]);
  // The closing slash keeps a figure `a/cat` from covering the pictures of `a/cattle`.
  const figures = allMade('skeleton').map(figure => `${figure}/`);
  const isAsked = (asset: string) => {
    // `samples/levels/X.scene` is looked up as `X`, the way code quotes it.
    const name = asset.split('/').at(-1)!.replace('.scene', '');
    return (
      exact.has(asset) ||
      names.has(name) ||
      [...beginnings].some(beginning => name.startsWith(beginning)) ||
      // a figure's own pictures come with it
      figures.some(figure => asset.startsWith(figure))
    );
  };
  expectOnly(
    all.filter(asset => !isAsked(asset)),
    {
      'the buttons come in every kind, size and state': /^skin\/buttons\//,
      'tests enter these levels by name': /^samples\/levels\/\w+\.scene$/,
    },
  );
});
