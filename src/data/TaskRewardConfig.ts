import type { ItemPair } from './cells.ts';
import { rows } from './rows.ts';

export interface TaskRewardRow {
  id: number;
  /** 1: an item. */
  type: 1;
  param1: ItemPair;
  /** The role that a reward of a worker gives. */
  param2: [roleId: number] | null;
}

export const TaskRewardConfig = rows<TaskRewardRow>()(
  ['id', 'type', 'param1', 'param2'],
  [101, 1, ['1', '5|4'], null],
  [102, 1, ['516', '1'], null],
  [103, 1, ['553', '1'], null],
  [104, 1, ['518', '1'], null],
);
