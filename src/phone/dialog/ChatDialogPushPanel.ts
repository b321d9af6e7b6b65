/*
 * Plays one chat through the base panel's course: the chat is marked as read at the start, and the
 * finish callback closes the panel after 1.2 and records a finished guide chat.
 */
import { qel } from '#framework';
import { CHAT_DELAY_TIME, type ChatCommand, GUIDE_CHAT_ID_2, GUIDE_FIRST_CHAT_ID } from '../chats/ChatConst.ts';
import { ChatDialogPanelBase } from './ChatDialogPanelBase.ts';
import { ChatDialogPanelDataMgr } from './ChatDialogPanelDataMgr.ts';

/** One chat of the guide, always line by line, and without a finish button. */
export class ChatDialogPushPanel extends ChatDialogPanelBase {
  onPnlStart(): void {
    super.onPnlStart();
    qel.ChatMgr.requireMarkChatHadRead(this._lastChatId);
  }
  getFriendCommandList(): ChatCommand[] {
    return ChatDialogPanelDataMgr.getNormalConmandListByChatId(this._lastChatId).map((command, i, list) => {
      // With lines A, PlayerWordReply, B, C the delays are 0, CHAT_DELAY_TIME, 0, CHAT_DELAY_TIME.
      // A reply that opens the list doesn't count, so the line after it still waits.
      const isJustSent = i > 1 && list[i - 1].type === 'PlayerWordReply';
      return { ...command, delay: i === 0 || isJustSent ? 0 : CHAT_DELAY_TIME };
    });
  }
  handlerFinishCommandListCallback(): void {
    this.delayClose(1.2);
    qel.ChatMgr.requireFinishChatTmp(this._lastChatId === GUIDE_CHAT_ID_2 ? GUIDE_CHAT_ID_2 : GUIDE_FIRST_CHAT_ID);
  }
}
