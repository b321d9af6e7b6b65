/*
 * Looks up rows for the chat classes and logs an id that has none, so that callers only have to
 * deal with undefined.
 */
import type { ChatContentRow, ChatRow, ItemPair } from '#data';
import { GBigNum, Log, tbl } from '#framework';

export const chatOf = (chatId?: number): ChatRow | undefined => {
  const row = tbl.ChatTable.findById(chatId!);
  if (!row) Log.error('ChatMgr config == null,', chatId);
  return row;
};
export const lineOf = (contentId?: number): ChatContentRow | undefined => {
  const row = tbl.ChatContentTable.findById(contentId!);
  if (!row) Log.error('ChatMgr config == null,', contentId);
  return row;
};
/**
 * A line without a row is left out, and the others keep their order; no list gives an empty one.
 */
export const linesOf = (contentIds: number[] = []): ChatContentRow[] => contentIds.flatMap(id => lineOf(id) ?? []);

export const itemOf = ([id, amount]: ItemPair): [id: number, amount: GBigNum] => [
  Number(id),
  GBigNum.initWithExcelStr(amount),
];
