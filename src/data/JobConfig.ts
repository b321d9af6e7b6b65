/*
 * Ranks ten titles by player level: 1, then 20 to 180 in steps of 20.
 */
import type { Conditions, ItemPair } from './cells.ts';
import { rows } from './rows.ts';

export interface JobRow {
  id: number;
  name: string;
  condition: Conditions;
  /**
   * Null for the first title. '1|4' in row 2 is 1 × 10⁴, so 10000 of item 1.
   */
  reward: ItemPair | null;
}

export const JobConfig = rows<JobRow>()(
  ['id', 'name', 'condition', 'reward'],
  [1, '小摊贩', ['主角等级1级'], null],
  [2, '个体户', ['主角等级20级'], ['1', '1|4']],
  [3, '创业先锋', ['主角等级40级'], ['1', '5|4']],
  [4, '致富标兵', ['主角等级60级'], ['1', '10|4']],
  [5, '商业大亨', ['主角等级80级'], ['1', '20|4']],
  [6, '城市首富', ['主角等级100级'], ['1', '40|4']],
  [7, '全省首富', ['主角等级120级'], ['1', '60|4']],
  [8, '全国首富', ['主角等级140级'], ['1', '80|4']],
  [9, '亚洲首富', ['主角等级160级'], ['1', '100|4']],
  [10, '全球首富', ['主角等级180级'], ['1', '200|4']],
);
