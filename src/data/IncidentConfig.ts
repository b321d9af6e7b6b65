import type { ConditionId } from './cells.ts';
import { rows } from './rows.ts';

export interface IncidentRow {
  id: number;
  conditionList: ConditionId[];
  desc: string;
  effect: number;
}

export const IncidentConfig = rows<IncidentRow>()(
  ['id', 'conditionList', 'desc', 'effect'],
  [1, ['完成任务4'], '卖表的钱还没捂热，你拿出8000钞票给村里的老人买了煤，全村就此记住了你的名字。', 1],
  [2, ['完成任务17'], '你把玉戒指还给了村长，他揉着眼睛说是雪迷的，又把首饰盒里多出来的一只U盘塞给了你。', 2],
  [3, ['完成任务42'], '你把极品茯苓和别的药一起下了锅，全村喝得直皱眉，第二天谁也不咳了。', 3],
  [4, ['完成任务58'], '你把大麦种子分给各家试种，没过几天，家家窗台上都冒出一截绿芽。', 4],
);
