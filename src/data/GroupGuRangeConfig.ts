import type { Range } from './cells.ts';
import { rows } from './rows.ts';

export interface GroupGuRangeRow {
  id: number;
  /** The least progress for this row; 8888 is the row for what the player earned. */
  precent: number;
  range: Range;
}

export const GroupGuRangeConfig = rows<GroupGuRangeRow>()(
  ['id', 'precent', 'range'],
  [1, 0, [4, 6]],
  [2, 30, [3, 5]],
  [3, 60, [1, 4]],
  [4, 90, [1, 2]],
  [8888, 0, [6, 8]],
);
