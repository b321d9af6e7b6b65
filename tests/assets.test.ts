import bundles from 'virtual:bundles';
import { expect, test } from 'vitest';
import { Bundle } from '#engine';
import type { Tree } from '../src/engine/jsx.ts';
import { assetsOf } from '../src/engine/prefab.ts';

test('every asset that a prefab names was made', async () => {
  const made = new Map<string, Bundle>();
  for (const [name, load] of Object.entries(bundles)) made.set(name, new Bundle(name, (await load()).default, {}));
  const missing: string[] = [];
  for (const [name, { manifest }] of made)
    for (const [path, load] of Object.entries(manifest.prefabs))
      for (const [asset, kind] of assetsOf((await load()).default as Tree)) {
        const [bundle, ...rest] = asset.split('/');
        if (!made.get(bundle)?.has(rest.join('/'), kind))
          missing.push(`${name}/${path} asks for the ${kind} "${asset}"`);
      }
  expect([...new Set(missing)]).toEqual([]);
});
