/*
 * Lists the five branches of the group, each with its income and upgrade cost. `upgradeCostParams`
 * is the same in all five, so they differ in base cost and income; `param1` is 1000 plus the row's
 * id.
 */
import type { Amount } from './cells.ts';
import { rows } from './rows.ts';

export interface GroupLiRow {
  id: number;
  name: string;
  prefabName: string;
  secIncomeSE: Amount;
  upGradeCostBaseSE: Amount;
  upgradeCostParams: number[];
  /** The row of `MiniTaskConfig` that unlocks it. */
  param1: number;
}

export const GroupLiConfig = rows<GroupLiRow>()(
  ['id', 'name', 'prefabName', 'secIncomeSE', 'upGradeCostBaseSE', 'upgradeCostParams', 'param1'],
  [1, '物流', 'WuLiuYunShu', '1000|4', '2000|8', [1, 1, 100], 1001],
  [2, '影视', 'YingShiYuLe', '2000|4', '5000|8', [1, 1, 100], 1002],
  [3, '新能源', 'CheLiangGaiZhuang', '5000|4', '1|12', [1, 1, 100], 1003],
  [4, '科学研究', 'HuaXueZhiZuo', '1|8', '2|12', [1, 1, 100], 1004],
  [5, 'AI智能', 'AIXinPian', '2|8', '4|12', [1, 1, 100], 1005],
);
