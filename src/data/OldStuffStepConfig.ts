/*
 * Sets a defect rate and number ranges for four steps.
 */
import type { Range } from './cells.ts';
import { rows } from './rows.ts';

export interface OldStuffStepRow {
  id: number;
  /**
   * Zero in steps 1 and 2, although their `defectiveRange` is filled.
   */
  defectiveRate: number;
  perfactRange: Range;
  defectiveRange: Range;
  /**
   * Null before step 4, so a reader must allow for that.
   */
  fakeRange: Range | null;
}

export const OldStuffStepConfig = rows<OldStuffStepRow>()(
  ['id', 'defectiveRate', 'perfactRange', 'defectiveRange', 'fakeRange'],
  [1, 0, [0.8, 1], [0.2, 0.3], null],
  [2, 0, [1, 1.2], [0.4, 0.5], null],
  [3, 0.5, [1.2, 1.4], [0.9, 1.1], null],
  [4, 0.7, [1.7, 2], [1.5, 1.8], [0.01, 0.02]],
);
