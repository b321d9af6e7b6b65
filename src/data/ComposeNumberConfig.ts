/*
 * Sets the reward and score for each target number. Targets skip 9, and the last, 10, scores 6
 * where the others score 1.
 */
import type { ItemPair } from './cells.ts';
import { rows } from './rows.ts';

export interface ComposeNumberRow {
  id: number;
  targetNum: number;
  /** Paid when the target is reached. */
  param1: ItemPair;
  score: number;
}

export const ComposeNumberConfig = rows<ComposeNumberRow>()(
  ['id', 'targetNum', 'param1', 'score'],
  [1, 5, ['1', '10|8'], 1],
  [2, 6, ['1', '20|8'], 1],
  [3, 7, ['1', '50|8'], 1],
  [4, 8, ['1', '100|8'], 1],
  [5, 10, ['1', '500|8'], 6],
);
