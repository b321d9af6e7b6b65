/*
 * Pairs five prices with weights that sum to 38, of which the lowest price has 20.
 */
import type { Amount } from './cells.ts';
import { rows } from './rows.ts';

export interface CarPriceRow {
  id: number;
  price: Amount;
  weight: number;
}

export const CarPriceConfig = rows<CarPriceRow>()(
  ['id', 'price', 'weight'],
  [1, '500|4', 20],
  [2, '1000|4', 10],
  [3, '2000|4', 5],
  [4, '4000|4', 1],
  [5, '8000|4', 2],
);
