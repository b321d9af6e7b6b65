/*
 * Assigns containers to nine places, all of which list only container 8.
 */
import { rows } from './rows.ts';

export interface TCPlaceRow {
  id: number;
  containerIdList: number[];
}

export const TCPlaceConfig = rows<TCPlaceRow>()(
  ['id', 'containerIdList'],
  [1, [8]],
  [2, [8]],
  [3, [8]],
  [4, [8]],
  [5, [8]],
  [6, [8]],
  [7, [8]],
  [8, [8]],
  [9, [8]],
);
