import type { ChatContentRow, ChatRow } from '#data';
import { Table, tbl } from '#framework';

/** Gives the running game one more chat, of a friend who has none; its lines are numbered as the real ones are. */
export const addTestChat = (chat: Partial<ChatRow>, lines: Partial<ChatContentRow>[]): ChatRow => {
  const { id = 20001 } = chat;
  const plain = { isMe: 0, word: '……', reward: null, imageName: '', isNeedAd: 0 } as const;
  const rows = lines.map((line, i) => ({ id: id * 100 + i + 1, ...plain, ...line }));
  const row = {
    id,
    targetId: 1006,
    sortId: 1,
    triggerConditionList: [],
    chatIdList: rows.map(line => line.id),
    ...chat,
  };
  tbl.ChatContentTable = new Table('ChatContentConfig', [...tbl.ChatContentTable.VOList, ...rows]);
  tbl.ChatTable = new Table('ChatConfig', [...tbl.ChatTable.VOList, row]);
  return row;
};
