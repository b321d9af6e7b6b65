/*
 * Gives eight markets an income and one item each; items 532 to 539 occur once each, not in `id`
 * order.
 */
import type { Amount, ItemCount } from './cells.ts';
import { rows } from './rows.ts';

export interface MarketRow {
  id: number;
  /**
   * Written without a `|`, so '3000' is simply 3000.
   */
  secIncome: Amount;
  unlockList: ItemCount;
}

export const MarketConfig = rows<MarketRow>()(
  ['id', 'secIncome', 'unlockList'],
  [1, '3000', [538, 1]],
  [2, '2400', [532, 1]],
  [3, '1200', [536, 1]],
  [4, '1500', [533, 1]],
  [5, '1800', [535, 1]],
  [6, '2700', [539, 1]],
  [7, '3300', [537, 1]],
  [8, '2100', [534, 1]],
);
