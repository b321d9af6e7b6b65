/*
 * Names the conditions that other tables refer to by id, each with a type and its parameters. An
 * id is plain text, so a renamed row must be renamed wherever it is used.
 */
import type { ConditionId } from './cells.ts';
import { rows } from './rows.ts';

export interface ConditionRow {
  id: ConditionId;
  type: number;
  param1: number[] | null;
  param2: null;
  param3: null;
}

/**
 * Makes 60 rows for a name: 完成任务 with type 9 gives 完成任务26 the parameter [26]. The tuple type keeps
 * each cell's type tied to its column.
 */
const forEachTask = (name: string, type: number) =>
  Array.from({ length: 60 }, (_, i): [string, number, number[], null, null] => [
    name + (i + 1),
    type,
    [i + 1],
    null,
    null,
  ]);

export const ConditionConfig = rows<ConditionRow>()(
  ['id', 'type', 'param1', 'param2', 'param3'],
  ['1000等级10', 1, [1000, 10], null, null],
  ['身份1需要条件', 2, [1], null, null],
  ['完成聊天13010', 4, [13011], null, null],
  ['完成聊天13018', 4, [13014], null, null],
  ['完成聊天13031', 4, [13031], null, null],
  ['秘书2解锁条件1', 5, [4000, 1], null, null],
  ['完成主线任务2', 6, [2], null, null],
  ['完成主线任务3', 6, [3], null, null],
  ['完成待办关卡1', 7, [1], null, null],
  ...forEachTask('正在进行任务', 8),
  ...forEachTask('完成任务', 9),
  ['收购钓鱼', 10, [11], null, null],
  ['预览错', 1000, null, null, null],
  ['预览对', 1001, null, null, null],
  ['玩法待更新', 2000, null, null, null],
);
