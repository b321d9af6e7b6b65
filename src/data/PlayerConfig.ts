/*
 * Holds the player's numbers for click income and upgrade cost in a single row.
 */
import type { Amount } from './cells.ts';
import { rows } from './rows.ts';

export interface PlayerRow {
  id: number;
  type: number;
  clickIncomeBaseSE: Amount;
  clickIncomeFactor: number;
  clickIncomeAdditionPrecent: number;
  secIncome: number;
  /**
   * '10|0' is 10 × 10⁰, so 10; the factor beside it is a plain number.
   */
  upGradeCostBaseSE: Amount;
  upGradeCostFactor: number;
}

export const PlayerConfig = rows<PlayerRow>()(
  [
    'id',
    'type',
    'clickIncomeBaseSE',
    'clickIncomeFactor',
    'clickIncomeAdditionPrecent',
    'secIncome',
    'upGradeCostBaseSE',
    'upGradeCostFactor',
  ],
  [1, 1, '6|0', 2, 0, 0, '10|0', 1.05],
);
