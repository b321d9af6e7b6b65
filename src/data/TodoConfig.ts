/*
 * Lists one to-do level, `LevelRusk30_60`, with the condition that the player is at level 40.
 */
import type { Conditions } from './cells.ts';
import { rows } from './rows.ts';

export interface TodoRow {
  id: number;
  name: string;
  levelName: string;
  conditionList: Conditions;
}

export const TodoConfig = rows<TodoRow>()(
  ['id', 'name', 'levelName', 'conditionList'],
  [1, '大营救', 'LevelRusk30_60', ['主角等级40级']],
);
