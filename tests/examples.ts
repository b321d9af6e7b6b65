import type { ArgsOf, UIData, ViewInfo, ViewKey } from '#framework';
import type { Point } from './saves.ts';

/** How a screen is shown filled: the default export of `X.example.ts`, beside the prefab `X.tsx`. */
export type Example<Key extends ViewKey | undefined = undefined> = Point & {
  args?: Key extends ViewKey ? ArgsOf<(typeof ViewInfo)[Key]> : unknown;
  /** What happens in the hall before the screen opens, and what the player does once it stands. */
  before?: () => unknown;
  after?: () => unknown;
};

const all = import.meta.glob<Example>('../assets/**/*.example.ts', { import: 'default' });

/** Of the prefab `<bundle>/<path>`, or of a level by its name; one without an example is shown as it is. */
export const exampleOf = async (prefab: string): Promise<Example> =>
  (await Object.entries(all).find(([file]) => file.endsWith(`/${prefab}.example.ts`))?.[1]()) ?? {};
export const prefabOf = (row: UIData): string => `${row.bundleName}/${row.path}`;
