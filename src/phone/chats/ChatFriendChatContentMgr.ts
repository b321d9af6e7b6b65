/*
 * Finds the chat that a line or a word belongs to by walking ChatTable from its end; there is no
 * index. stageIn tells the stage within one chat, ownerOf takes the last chat that has one, and
 * the stage queries use both.
 */
import type { ChatRow } from '#data';
import { Singleton, tbl } from '#framework';
import type { ChatStageType } from './ChatConst.ts';

/** A line's id, or a word that has no row. */
type Content = number | string;

const stageIn = (chat: ChatRow, content: Content): ChatStageType | undefined => {
  const isAmong = (word: string | undefined, lines: Content[] = []) => word === content || lines.includes(content);
  // The order settles a content that one chat names more than once: give-up goes before finish,
  // and finish before base.
  if (isAmong(chat.giveUpWord, chat.giveUpChatIdList)) return 'GiveUp';
  if (isAmong(chat.finishWord, chat.finishChatList)) return 'Finish';
  return isAmong(undefined, chat.chatIdList) ? 'Base' : undefined;
};
const lastChat = (test: (chat: ChatRow) => unknown) => tbl.ChatTable.VOList.findLast(test);
const ownerOf = (content: Content) => lastChat(chat => stageIn(chat, content));

/** Where lines and chats belong. Of two rows that name the same, the later holds. */
export class ChatFriendChatContentMgr extends Singleton {
  getChatVOByFriendSortId(friendId: number, sortId: number): ChatRow | null {
    return lastChat(chat => chat.targetId === friendId && chat.sortId === sortId) ?? null;
  }
  getChatIdByContentId(contentId: number): number | undefined {
    return ownerOf(contentId)?.id;
  }
  getChatIdByWordString(word: string): number | undefined {
    // A finish word wins even when a later row has the same word at another stage.
    return (lastChat(chat => chat.finishWord === word) ?? ownerOf(word))?.id;
  }
  isContentIdAtStage(content: Content, stage: ChatStageType): boolean {
    const chat = ownerOf(content);
    return !!chat && stageIn(chat, content) === stage;
  }
  isContentStringAtStage(word: string, stage: ChatStageType): boolean {
    return this.isContentIdAtStage(word, stage);
  }
  isMyChatContent(contentId: number): boolean {
    return !!tbl.ChatContentTable.findById(contentId)?.isMe;
  }
}
