/*
 * Sets a base price for nine click levels, 150 apart from 300 on.
 */
import type { Amount } from './cells.ts';
import { rows } from './rows.ts';

export interface TCPriceRow {
  id: number;
  clickLevel: number;
  /**
   * '2000|4' is 2 × 10⁷ and the next, '700|8', is 7 × 10¹⁰.
   */
  priceBase: Amount;
}

export const TCPriceConfig = rows<TCPriceRow>()(
  ['id', 'clickLevel', 'priceBase'],
  [1, 1, '100|4'],
  [2, 300, '2000|4'],
  [3, 450, '700|8'],
  [4, 600, '100|12'],
  [5, 750, '15|16'],
  [6, 900, '2|20'],
  [7, 1050, '4000|20'],
  [8, 1200, '500|24'],
  [9, 1350, '60|28'],
);
