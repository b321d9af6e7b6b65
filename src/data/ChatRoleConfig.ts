/*
 * Gives each chat partner a name and an icon; `targetId` in `ChatConfig` points here. Row 8600,
 * marked 我 (me), is the player.
 */
import { rows } from './rows.ts';

export interface ChatRoleRow {
  id: number;
  name: string;
  icon: string;
}

export const ChatRoleConfig = rows<ChatRoleRow>()(
  ['id', 'name', 'icon'],
  [8600, '顾冬生（我）', 'npc_icon_001'],
  [1000, '小喇叭（广播站）', 'npc_icon_004'],
  [1001, '熊奎（对手）', 'npc_icon_002'],
  [1002, '耿大爷（村长）', 'npc_icon_006'],
  [1003, '姜小满（知己）', 'npc_icon_008'],
  [1004, '贺平（死对头）', 'npc_icon_003'],
  [1005, '秦掌柜（商人）', 'npc_icon_007'],
  [1006, '钱四海（交易所老板）', 'npc_icon_005'],
  [1007, '守炉人（神秘人）', 'npc_icon_013'],
);
