/*
 * Weighs three fish box results: row 3 has 99 of 101.
 */
import { rows } from './rows.ts';

export interface FishBoxRow {
  id: number;
  type: number;
  param1: number[];
  weight: number;
}

export const FishBoxConfig = rows<FishBoxRow>()(
  ['id', 'type', 'param1', 'weight'],
  [1, 1, [1, 10], 1],
  [2, 1, [21, 1], 1],
  [3, 2, [1], 99],
);
