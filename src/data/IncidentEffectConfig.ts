import type { ItemPair } from './cells.ts';
import { rows } from './rows.ts';

export interface IncidentEffectRow {
  id: number;
  /** 1 takes the item of `paramStrList`, 2 starts the main task of `paramNumList`. */
  type: 1 | 2;
  paramNumList: number[] | null;
  paramStrList: ItemPair | null;
}

export const IncidentEffectConfig = rows<IncidentEffectRow>()(
  ['id', 'type', 'paramNumList', 'paramStrList'],
  [1, 1, null, ['1', '8000']],
  [2, 1, null, ['514', '1']],
  [3, 1, null, ['559', '1']],
  [4, 1, null, ['567', '1']],
);
