import bundles from 'virtual:bundles';
import { expect } from 'vitest';
import { type AssetKind, Bundle } from '#engine';

/** Every bundle of the game by its name, as it was packed. */
export const made = new Map<string, Bundle>();
for (const [name, load] of Object.entries(bundles)) made.set(name, new Bundle(name, (await load()).default, {}));

/** All that was made of a kind, as `<bundle>/<path>`. */
export const allMade = (kind: AssetKind): string[] =>
  [...made.values()].flatMap(bundle => bundle.list('', kind).map(path => `${bundle.name}/${path}`));

export const isMade = (assetPath: string, kind: AssetKind): boolean => {
  const [bundle, ...path] = assetPath.split('/');
  return !!made.get(bundle)?.has(path.join('/'), kind);
};

/** Fails for each line that no reason excuses, and for each reason that excuses nothing any more. */
export const expectOnly = (lines: string[], reasons: Record<string, RegExp>): void => {
  const isExcused = (line: string) => Object.values(reasons).some(reason => reason.test(line));
  const isNeeded = (name: string) => lines.some(line => reasons[name].test(line));
  expect({
    faults: [...new Set(lines)].filter(line => !isExcused(line)),
    'reasons to take off the list': Object.keys(reasons).filter(name => !isNeeded(name)),
  }).toEqual({ faults: [], 'reasons to take off the list': [] });
};
