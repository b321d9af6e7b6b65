/*
 * Lists three rewards of type 1, each an item and its amount.
 */
import type { ItemPair } from './cells.ts';
import { rows } from './rows.ts';

export interface RewardRow {
  id: number;
  type: number;
  /**
   * `['29', '50']` is 50 of item 29.
   */
  param1: ItemPair;
  param2: null;
}

export const RewardConfig = rows<RewardRow>()(
  ['id', 'type', 'param1', 'param2'],
  [100, 1, ['29', '50'], null],
  [101, 1, ['102', '1'], null],
  [102, 1, ['101', '1'], null],
);
