import { rows } from './rows.ts';

export interface SysCostRow {
  id: number;
  /** The item it charges; 0 for none. */
  cost: number;
  /** The item it pays; 0 for none. */
  output: number;
}

export const SysCostConfig = rows<SysCostRow>()(
  ['id', 'cost', 'output'],
  [1, 1, 1],
  [2, 1, 0],
  [3, 0, 1],
  [4, 1, 1],
  [5, 1, 1],
  [6, 1, 1],
  [7, 1, 1],
  [8, 0, 1],
  [9, 1, 1],
  [10, 1, 1],
);
