/*
 * Gives the weights of what a ring toss may yield, with rows from id 50 on bound to task 24 or 29.
 */
import type { DrawRow } from './cells.ts';
import { rows } from './rows.ts';

/**
 * After a video, ids 2, 3, 5 and 8 weigh nothing and the other unconditional rows weigh double.
 */
export const ThrowCircleConfig = rows<DrawRow>()(
  ['id', 'itemId', 'weight', 'adWeight', 'conditionList'],
  [1, 170, 10, 20, null],
  [2, 171, 2000, 0, null],
  [3, 172, 200, 0, null],
  [4, 173, 50, 100, null],
  [5, 174, 2000, 0, null],
  [6, 175, 5, 10, null],
  [7, 176, 20, 40, null],
  [8, 177, 2000, 0, null],
  [9, 178, 10, 20, null],
  [10, 179, 10, 20, null],
  [50, 517, 500, 1, ['正在进行任务24']],
  [51, 532, 500, 1, ['正在进行任务29']],
  [52, 533, 2, 1, ['正在进行任务29']],
  [53, 534, 2, 1, ['正在进行任务29']],
  [54, 535, 2, 1, ['正在进行任务29']],
);
