/*
 * Groups the rewards of `TCRewardConfig` into containers: 1 to 7 hold one each, 8 holds four.
 */
import { rows } from './rows.ts';

export interface TCContainerRow {
  id: number;
  rewardIdList: number[];
  weight: number;
}

export const TCContainerConfig = rows<TCContainerRow>()(
  ['id', 'rewardIdList', 'weight'],
  [1, [1], 1],
  [2, [2], 1],
  [3, [3], 1],
  [4, [4], 1],
  [5, [5], 1],
  [6, [6], 1],
  [7, [7], 1],
  [8, [8, 9, 10, 11], 1],
);
