/*
 * Weighs the numbers 1 to 7, the small ones more: 1 has 20 of 119.
 */
import { rows } from './rows.ts';

export interface ComposeNumberNumRow {
  id: number;
  weightNum: number;
  weight: number;
}

export const ComposeNumberNumConfig = rows<ComposeNumberNumRow>()(
  ['id', 'weightNum', 'weight'],
  [1, 1, 20],
  [2, 2, 19],
  [3, 3, 18],
  [4, 4, 17],
  [5, 5, 16],
  [6, 6, 15],
  [7, 7, 14],
);
