/*
 * Lists the companies for sale, with their price, their income and the condition that makes them
 * available. Rows with an income of 0 have no secretaries, and the others have three each.
 */
import type { Amount, ConditionId } from './cells.ts';
import { rows } from './rows.ts';

export interface BuyCompanyRow {
  id: number;
  name: string;
  /** The place it owns: a key of `FunctionStatusConfig`. */
  viewName: string;
  /**
   * Kept apart from the door's own condition: for `FixCarView` it is task 33 here and task 34 in
   * `FunctionStatusConfig`.
   */
  activeCondition: ConditionId;
  price: Amount;
  secIncome: Amount;
  secretaryIdList: number[] | null;
}

export const BuyCompanyConfig = rows<BuyCompanyRow>()(
  ['id', 'name', 'viewName', 'activeCondition', 'price', 'secIncome', 'secretaryIdList'],
  [1, '机器工厂', 'MarketView', '完成任务26', '1200|4', '0', null],
  [2, '套雪人', 'ThrowCircleView', '完成任务21', '600|4', '5000', [1001, 1002, 1003]],
  [3, '军工厂', 'FixCarView', '完成任务33', '8888|4', '5|4', [1004, 1005, 1006]],
  [4, '废弃冰洞', 'UnderWaterView', '完成任务12', '50|4', '1000', [1007, 1008, 1009]],
  [5, '鱼塘', 'FishView', '完成任务18', '250|4', '2000', [1010, 1011, 1012]],
  [7, '科研中心', 'ComposeNumber', '完成任务43', '88|8', '0', null],
  [8, '李氏集团', 'GroupLiView', '完成任务59', '1|12', '0', null],
  [9, '实验中心', 'GraduateSchool', '完成任务54', '2000|8', '0', null],
);
