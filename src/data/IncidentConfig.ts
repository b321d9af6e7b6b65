/*
 * Lists four incidents, each tied to one finished-task condition and one effect, with `rows`
 * checking the cell types against the field order.
 */
import type { ConditionId } from './cells.ts';
import { rows } from './rows.ts';

export interface IncidentRow {
  id: number;
  conditionList: ConditionId[];
  desc: string;
  /**
   * Equals an `id` of `IncidentEffectConfig`: effect 1 takes 8000 of item 1, the sum named in
   * `desc`.
   */
  effect: number;
}

export const IncidentConfig = rows<IncidentRow>()(
  ['id', 'conditionList', 'desc', 'effect'],
  [1, ['完成任务4'], '卖表的钱还没捂热，你就拿8000给村里的老人买了煤，全村从此记住了你的名字。', 1],
  [2, ['完成任务17'], '你把三件玉交给村长，玉镯上还冻着只U盘。他揉着眼睛说是雪迷的，只收下玉戒指，剩下的塞给了你。', 2],
  [3, ['完成任务42'], '你把极品茯苓整块下了锅，别的药各切几片，全村喝得直皱眉，第二天谁也不咳了。', 3],
  [4, ['完成任务58'], '你和小满把大麦种子分给各家试种，没过几天，家家窗台上都冒出一截绿芽。', 4],
);
