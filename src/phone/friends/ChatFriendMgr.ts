import { Log, qel, Singleton, tbl } from '#framework';
import { CHAT_DEFAULT_HAD_TRIGGLE_CHAT_ID_LIST } from '../chats/ChatConst.ts';

export interface FriendInfo {
  friendId: number;
  /** The chat that a tap on the friend opens. */
  lastChatId: number;
}

const chatsOf = (friendId: number): number[] => {
  const ids = tbl.ChatTable.findAll(chat => chat.targetId === friendId).map(chat => chat.id);
  if (!ids.length) Log.error('ChatFriendMgr list == null, getLastChatIdByFriendId,friendId = ', friendId);
  return ids;
};
const isOpen = (chatId: number): boolean => qel.ChatMgr.hadTriggerChat(chatId) && !qel.ChatMgr.isChatFinish(chatId);

/** Who has just written comes first, then who waits for an answer, then the others, and the guide last. */
const rankOf = ({ lastChatId }: FriendInfo): number =>
  CHAT_DEFAULT_HAD_TRIGGLE_CHAT_ID_LIST.includes(lastChatId)
    ? 4
    : (qel.ChatMgr.isChatFinish(lastChatId) ? 2 : 0) + (qel.ChatTriggerMgr.isNewTriggerChatId(lastChatId) ? 0 : 1);

/** The friends who have written, and each one's latest chat. */
export class ChatFriendMgr extends Singleton {
  getFriendInfoList(): FriendInfo[] {
    const chats = [...qel.ChatMgr.getFinishChatIdList(), ...qel.ChatMgr.getTriggerChatIdList()];
    const friends = new Set(chats.flatMap(id => this.getFriendIdByChatId(id) ?? []));
    return [...friends].map(friendId => ({ friendId, lastChatId: this.getLastChatIdByFriendId(friendId)! }));
  }
  sortFriendInfoList(friends: FriendInfo[]): FriendInfo[] {
    return friends.sort((a, b) => rankOf(a) - rankOf(b) || a.friendId - b.friendId);
  }
  getFriendName(friendId: number): string {
    return tbl.ChatRoleTable.findById(friendId)?.name ?? '未知';
  }
  getFriendIdByChatId(chatId: number): number | undefined {
    return tbl.ChatTable.findById(chatId)?.targetId;
  }
  getLastChatIdByFriendId(friendId: number): number | null {
    const chats = chatsOf(friendId);
    return chats.find(isOpen) ?? chats.findLast(id => qel.ChatMgr.isChatFinish(id)) ?? null;
  }
  /** The finished chats from the first on, and the open one that follows them. */
  getCurAllChatIdListByFriendId(friendId: number): number[] {
    const chats = chatsOf(friendId);
    const end = chats.findIndex(id => !qel.ChatMgr.hadTriggerChat(id) || isOpen(id));
    return end < 0 ? chats : chats.slice(0, isOpen(chats[end]) ? end + 1 : end);
  }
}
