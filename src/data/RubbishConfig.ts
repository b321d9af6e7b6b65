/*
 * Gives the weights of what a search may yield, with rows from id 50 on bound to a running task.
 */
import type { DrawRow } from './cells.ts';
import { rows } from './rows.ts';

/**
 * Rows without a condition weigh 3450 in all, so during task 6 item 502, at 10000, far outweighs
 * them.
 */
export const RubbishConfig = rows<DrawRow>()(
  ['id', 'itemId', 'weight', 'adWeight', 'conditionList'],
  [1, 50, 100, 100, null],
  [2, 51, 100, 100, null],
  [3, 52, 100, 100, null],
  [4, 53, 500, 0, null],
  [5, 54, 1000, 0, null],
  [6, 55, 50, 50, null],
  [7, 56, 1000, 0, null],
  [8, 57, 25, 25, null],
  [9, 58, 10, 10, null],
  [10, 59, 25, 25, null],
  [11, 60, 10, 10, null],
  [12, 61, 5, 5, null],
  [13, 62, 25, 25, null],
  [14, 63, 500, 0, null],
  [50, 502, 10000, 1, ['正在进行任务6']],
  [51, 503, 2, 1, ['正在进行任务6']],
  [52, 509, 500, 1, ['正在进行任务13']],
  [53, 510, 2, 1, ['正在进行任务13']],
  [54, 511, 2, 1, ['正在进行任务13']],
);
