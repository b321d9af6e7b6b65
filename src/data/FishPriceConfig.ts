/*
 * Sets a base price for each step of the click level. From row 2 on, the level is the row's id
 * times 150: row 12 has 1800.
 */
import type { Amount } from './cells.ts';
import { rows } from './rows.ts';

export interface FishPriceRow {
  id: number;
  clickLevel: number;
  priceBase: Amount;
}

export const FishPriceConfig = rows<FishPriceRow>()(
  ['id', 'clickLevel', 'priceBase'],
  [1, 1, '5|4'],
  [2, 300, '1000|4'],
  [3, 450, '150|8'],
  [4, 600, '300|12'],
  [5, 750, '4|16'],
  [6, 900, '5000|16'],
  [7, 1050, '1000|20'],
  [8, 1200, '100|24'],
  [9, 1350, '20|28'],
  [10, 1500, '30|32'],
  [11, 1650, '4000|32'],
  [12, 1800, '500|36'],
);
