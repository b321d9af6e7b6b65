import { picturesOf } from '../../entry/levelFiles.ts';
import type { Layout } from './layout.ts';
import { folderOf, keysOf } from './pictures.ts';

export { field, type Layout, type PlankRow, plankOf } from './layout.ts';

const layouts = import.meta.glob<Layout>('./layouts/*.ts', { import: 'default' });

/** "LevelOxlo423_7_A" is `layouts/7.ts`, "LevelOxlo423_1_B" is `layouts/1_B.ts`. */
export const loadLayout = (board: string): Promise<Layout> =>
  layouts[`./layouts/${board.replace(/^LevelOxlo423_|_A$/g, '')}.ts`]();

const home = 'Yelk/Fenk/veRuvAr';

/** The addresses of a board's plank pictures, by their keys. */
export const picturesOfBoard = ({ layers, unused = [] }: Layout): Record<string, string> => {
  const names = [...layers.flat().map(([name]) => name), ...unused];
  return Object.assign({}, ...names.map(name => picturesOf(`${home}/${folderOf(name)}`, keysOf(name))));
};

/** What the table of every board but the first also holds. */
export const tipPicture = { L_P_TIP: picturesOf(`${home}/tips`, ['7-1'])['7-1'] };
