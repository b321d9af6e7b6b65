/*
 * Sets the income, speed and upgrade numbers of twelve workers, along with the conditions on them.
 * The ids are those of the workers in `RoleConfig`, which holds their names.
 */
import type { Amount, Conditions, Flag } from './cells.ts';
import { rows } from './rows.ts';

export interface WorkerRow {
  id: number;
  clickIncomeAdditionPrecent: number;
  /**
   * Begins with the worker's own id, so a new worker needs a condition of its own.
   */
  additionCondition: Conditions;
  /**
   * '5|4' is 50000 while '50|0' is 50, so amounts must be compared by value, not by their first
   * number.
   */
  secIncomeSE: Amount;
  incomeAdditionBase: number;
  swSpeedBase: number;
  isLevel0To1ForceAdUnlock: Flag;
  /**
   * Set to 1 for 1008 to 1011, whereas the flag above is set for 1001 and 1003; no row sets both.
   */
  isLevel0To1ForceTask: number;
  upGradeCostBaseSE: Amount;
  upGradeCostFactor: number;
  /**
   * Links workers into a chain: 1004 asks for worker 1002 at level 10, and 1005 to 1007 each ask
   * the same of the worker before. Null sets no condition.
   */
  upGradeCondition: Conditions;
}

export const WorkerConfig = rows<WorkerRow>()(
  [
    'id',
    'clickIncomeAdditionPrecent',
    'additionCondition',
    'secIncomeSE',
    'incomeAdditionBase',
    'swSpeedBase',
    'isLevel0To1ForceAdUnlock',
    'isLevel0To1ForceTask',
    'upGradeCostBaseSE',
    'upGradeCostFactor',
    'upGradeCondition',
  ],
  [1000, 0.3, ['1000收益加成激活'], '5|0', 0.01, 100, 0, 0, '1000', 1.15, null],
  [1001, 0.5, ['1001收益加成激活'], '5|4', 0.01, 200, 1, 0, '10|4', 1.15, null],
  [1002, 0.7, ['1002收益加成激活'], '50|0', 0.01, 400, 0, 0, '50|4', 1.15, ['1000等级10']],
  [1003, 1, ['1003收益加成激活'], '1000|0', 0.01, 800, 1, 0, '250|4', 1.15, null],
  [1004, 1.5, ['1004收益加成激活'], '50|4', 0.02, 2000, 0, 0, '2000|4', 1.15, ['1002等级10']],
  [1005, 2, ['1005收益加成激活'], '5|4', 0.02, 4000, 0, 0, '1|8', 1.15, ['1004等级10']],
  [1006, 3, ['1006收益加成激活'], '300|4', 0.02, 8000, 0, 0, '5|8', 1.15, ['1005等级10']],
  [1007, 4, ['1007收益加成激活'], '4|8', 0.02, 20000, 0, 0, '40|8', 1.15, ['1006等级10']],
  [1008, 7, ['1008收益加成激活'], '500|8', 0.03, 40000, 0, 1, '200|8', 1.15, null],
  [1009, 10, ['1009收益加成激活'], '1000|12', 0.03, 80000, 0, 1, '1000|8', 1.15, null],
  [1010, 15, ['1010收益加成激活'], '1500|16', 0.03, 200000, 0, 1, '8000|8', 1.15, null],
  [1011, 20, ['1011收益加成激活'], '2500|20', 0.03, 400000, 0, 1, '4|12', 1.15, null],
);
