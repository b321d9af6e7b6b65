/*
 * Works out the wait in seconds before a step is played: either 0 or CHAT_DELAY_TIME.
 * getChatItemShowDelay picks the rule by the command's type; lines of the table go on to
 * getDelayTimeByVOContent, which asks how far the chat has got and whether the line was seen.
 * Nothing is kept here, so the same step can get another answer a moment later.
 */
import { Log, qel, Singleton } from '#framework';
import { CHAT_DELAY_TIME, CHAT_OVER_TIME_FOR_COMMAND, type ChatCommand } from './ChatConst.ts';

/** So long the player's last word, or his transfer, counts as just sent. */
const sendingSeconds = 3;
const pauseUnless = (isOld: boolean): number => (isOld ? 0 : CHAT_DELAY_TIME);

/** The seconds before a step of a dialog: what is new is paused for, what is history is not. */
export class ChatDelayTimeMgr extends Singleton {
  getDelayTimeByVOContent(contentId: number): number {
    const { ChatMgr, ChatFriendChatContentMgr: contents } = qel;
    const chatId = contents.getChatIdByContentId(contentId)!;
    if (ChatMgr.isChatTmpFinish(chatId)) return 0;
    // isChatFinish is also true for a temporary finish, so that case has to be answered before.
    // From here a finished chat goes by the time since its end, whether or not this line was seen.
    if (ChatMgr.isChatFinish(chatId)) return this.getDelayTimeByChatFinishWordStr(chatId);
    if (qel.ChatContentShowMgr.hadShowContentId(contentId)) return 0;
    if (!ChatMgr.isChatDefriend(chatId)) return CHAT_DELAY_TIME;
    // An unseen give-up line gets 0.5 when the block is 0.2 seconds old, and 0 when it is 0.4
    // seconds old.
    if (contents.isContentIdAtStage(contentId, 'GiveUp')) return this.getDelayTimeByChatDefriendWordStr(chatId);
    return pauseUnless(contents.isContentIdAtStage(contentId, 'Base'));
  }
  getDelayTimeByChatFinishWordStr(chatId: number): number {
    return pauseUnless(qel.ChatMgr.isChatFinishMoreThanSec(chatId, CHAT_OVER_TIME_FOR_COMMAND));
  }
  getDelayTimeByChatDefriendWordStr(chatId: number): number {
    return pauseUnless(qel.ChatMgr.isChatDefriendMoreThanSec(chatId, CHAT_OVER_TIME_FOR_COMMAND));
  }

  getChatItemShowDelay(command: ChatCommand): number {
    switch (command.type) {
      case 'End':
      case 'ReplayForSelect':
      case 'PlayerWordReply':
      case 'ReplayForDefriend':
        return 0;
      case 'VOContent':
        return this.getDelayTimeByVOContent(command.contentId!);
      case 'PlayerChatUploadItem':
        // Two seconds after the finish the transfer still gets its pause, four seconds after it
        // none.
        return pauseUnless(qel.ChatMgr.isChatFinishMoreThanSec(command.chatId!, sendingSeconds));
      case 'StringContent': {
        const contents = qel.ChatFriendChatContentMgr;
        const word = command.contentStr!;
        const chatId = contents.getChatIdByWordString(word)!;
        if (contents.isContentStringAtStage(word, 'Finish')) return this.getDelayTimeByChatFinishWordStr(chatId);
        if (contents.isContentStringAtStage(word, 'GiveUp'))
          return pauseUnless(qel.ChatMgr.isChatDefriendMoreThanSec(chatId, sendingSeconds));
        Log.warn('ChatDelayTimeMgr 未知命令 = ', JSON.stringify(command));
        return CHAT_DELAY_TIME;
      }
      default:
        Log.error('ChatDelayTimeMgr 未知命令2', JSON.stringify(command));
        return CHAT_DELAY_TIME;
    }
  }
}
