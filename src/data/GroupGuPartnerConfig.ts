import type { Amount } from './cells.ts';
import { rows } from './rows.ts';

export interface GroupGuPartnerRow {
  id: number;
  name: string;
  icon: string;
  stockPrecent: number;
  /** The fee of a talk, and of each event bought in it. */
  talkPrice: Amount;
  /** What the player must own, in percent, before a talk. */
  minStockPrecent: number;
  /** The groups of `GroupGuEventConfig` that talks draw from. */
  eventGroupList: number[];
}

export const GroupGuPartnerConfig = rows<GroupGuPartnerRow>()(
  ['id', 'name', 'icon', 'stockPrecent', 'talkPrice', 'minStockPrecent', 'eventGroupList'],
  [1, '贺平', 'npc_icon_003', 31, '50|8', 60, [1, 2]],
  [2, '罗素琴', 'npc_icon_009', 24, '10|8', 40, [1]],
  [3, '方以宁', 'npc_icon_010', 20, '4|8', 10, [1]],
  [4, '沙曼云', 'npc_icon_012', 15, '2|8', 0, [1]],
  [5, '丁小禾', 'npc_icon_011', 10, '1|8', 0, [1]],
);
