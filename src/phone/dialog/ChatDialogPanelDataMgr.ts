/*
 * Turns chat rows and the player's progress into lists of steps, without showing or saving
 * anything. commandsOfLine makes the steps of one line; waiting, finished and defriended build a
 * chat from them, and history joins the chats of a friend. The append functions push onto the
 * caller's list, while the getters return a new one. Delays are fixed when a list is built, so it
 * fits the state of that moment.
 */
import type { ChatContentRow, ChatRow } from '#data';
import { Log, qel } from '#framework';
import { CHAT_DELAY_TIME, type ChatCommand } from '../chats/ChatConst.ts';
import { chatOf, linesOf } from '../chats/chatRows.ts';

const replyDelay = 0.02;

const commandsOfLine = ({ id: contentId, isMe, word, reward }: ChatContentRow, waitForTap: boolean): ChatCommand[] => {
  const isShown = qel.ChatContentShowMgr.hadShowContentId(contentId);
  // His own unseen line becomes two steps: the offer of its word, and the line itself, which
  // follows without delay once he has sent it. When the list is built again after that, the line
  // counts as shown and is a single step with delay 0.
  if (waitForTap && isMe && !isShown)
    return [
      { type: 'PlayerWordReply', contentStr: word, delay: replyDelay },
      { type: 'VOContent', contentId, delay: 0 },
    ];
  const delay = isShown ? 0 : qel.ChatDelayTimeMgr.getDelayTimeByVOContent(contentId);
  const line: ChatCommand = { type: 'VOContent', contentId, delay };
  // The gift takes over the delay of its line: a new one comes 0.5 seconds after it, an old one at
  // once.
  return reward ? [line, { ...line, type: 'OtherChatUploadItem' }] : [line];
};
const commandsOf = (contentIds: number[] | undefined, waitForTap: boolean): ChatCommand[] =>
  linesOf(contentIds).flatMap(line => commandsOfLine(line, waitForTap));
const paused = (type: ChatCommand['type'], chatId?: number): ChatCommand => ({ type, chatId, delay: CHAT_DELAY_TIME });

/** The player's unsent lines wait for his tap. */
const waiting = (chatId: number) => commandsOf(chatOf(chatId)?.chatIdList, true);
/**
 * Here his own lines come by themselves, also those that he has not seen.
 */
const finished = (chatId: number) => commandsOf(chatOf(chatId)?.chatIdList, false);
const defriended = (chatId: number) => [...finished(chatId), paused('PlayerFinishWordLastReplay', chatId)];
/** All of a friend's chats so far; one of them may be played otherwise than as finished. */
const history = (friendId: number, chatId?: number, play = finished) =>
  qel.ChatFriendMgr.getCurAllChatIdListByFriendId(friendId).flatMap(id => (id === chatId ? play : finished)(id));

/** Turns chats, as far as the player has got in them, into the steps that a dialog plays. */
export const ChatDialogPanelDataMgr = {
  /** The friend's chats up to this one, the oldest first. */
  getLastChatVOList(friendId: number, chatId: number, count = 2): ChatRow[] {
    // A chat without a row counts as 0, so the loop does not run and the list stays empty.
    const last = chatOf(chatId)?.sortId ?? 0;
    const chats: ChatRow[] = [];
    // With a count of 5, sortId 7 gives the chats 3 to 7, and sortId 2 gives 1 and 2. A gap in the
    // numbers is logged and passed over, so there may be fewer.
    for (let sortId = Math.max(1, last - count + 1); sortId <= last; sortId++) {
      const chat = qel.ChatFriendChatContentMgr.getChatVOByFriendSortId(friendId, sortId);
      if (chat) chats.push(chat);
      else Log.error('ChatDialogPanelDataMgr VO == null,sortId = ', sortId, ',friendId = ', friendId);
    }
    return chats;
  },
  appendCommandListByChatVO({ id }: ChatRow, list: ChatCommand[]): void {
    // The finish is asked before the block: a chat that was blocked and is finished now plays as
    // finished.
    const play = qel.ChatMgr.isChatFinish(id) ? finished : qel.ChatMgr.isChatDefriend(id) ? defriended : waiting;
    list.push(...play(id));
  },
  appendPlayerFinishWordLastReplayCommandList(chatId: number, list: ChatCommand[]): void {
    list.push(paused('PlayerFinishWordLastReplay', chatId));
  },
  appendReplayForSelectCommandIntoList(chatId: number, list: ChatCommand[]): void {
    const chat = chatOf(chatId);
    if (chat?.finishWord || chat?.finishChatList) list.push(paused('ReplayForSelect', chatId));
    else Log.log('ChatDialogPanelDataMgr 这个对话没有完成');
  },
  // push returns the new length, which void drops.
  appendCommandEndCommand: (list: ChatCommand[]): void => void list.push(paused('CommandListEnd')),
  appendDialogFinishCommand: (list: ChatCommand[]): void => void list.push(paused('DialogEnd')),

  getNormalConmandListByChatId: waiting,
  getFinishConmandListByChatId: finished,
  getDefriendConmandListByChatId: defriended,
  getNormalChatCommandList: (friendId: number, chatId: number) => history(friendId, chatId, waiting),
  getFinishCommandList: (friendId: number) => history(friendId),
  getDefriendCommandList: (friendId: number, chatId: number) => history(friendId, chatId, defriended),
  // The give-up word comes first and at once, as a StringContent because it has no row. The
  // give-up lines follow, and his own among them wait for a tap only if waitForTap is set.
  getPlayerSelectDefriendCommandList(chatId: number, waitForTap = false): ChatCommand[] {
    const chat = chatOf(chatId);
    return [
      { type: 'StringContent', contentStr: chat?.giveUpWord, chatId, delay: 0 },
      ...commandsOf(chat?.giveUpChatIdList, waitForTap),
      paused('ReplayForDefriend', chatId),
    ];
  },
  isChatHasUploadItem: (chatId: number): boolean => !!chatOf(chatId)?.finishRemoveItem,
};
