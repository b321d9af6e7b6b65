/*
 * Two popups share a phone that rises into view: one opens the messenger with its list of friends,
 * the other goes straight to a single chat. Both reach the app through PhoneAppMgr and then follow
 * the chat by events on the bus.
 */
import { animate, to } from '#engine';
import { BasePopup, qel, WEvent } from '#framework';
import { chatOf } from '../chats/chatRows.ts';
import { PhoneAppMgr } from './PhoneAppMgr.ts';
import { ChatAppPnl, PhoneApp } from './prefabs.ts';

/** A phone that is lifted into view. */
class Phone<Args> extends BasePopup<Args> {
  declare dd: Nodes<'Phone'>;

  fload(): void {
    this.autoSearchNode();
    // Starts 90 below its place and rises to 0 in a quarter of a second.
    this.dd.nodeHeld.y = -90;
    animate(this.dd.nodeHeld, to(0.25, { y: 0 }, 'cubicOut'));
  }
  fstart(): void {
    // Has to come before openApp, which places the app in the phone registered here.
    PhoneAppMgr.getInstance().initPhone(this.node);
  }
}

export class PhoneView extends Phone<unknown> {
  declare dd: Nodes<'PhoneView'>;

  onStart(): void {
    const { nodeTop } = this.dd;
    this.eventOn('PhoneShowDialogPnl', panel => {
      // Other panels leave nodeTop as it is; it comes back with PhoneChatShowFinishWord.
      if (panel === ChatAppPnl.Dialog) nodeTop.active = false;
    });
    this.eventOn('PhoneChatShowFinishWord', () => (nodeTop.active = true));
    PhoneAppMgr.getInstance().openApp(PhoneApp.ChatApp);
    qel.ChatMgr.markNewChatHadRead();
  }
  /** What came and was read meanwhile is no news in the hall. */
  onHide(): void {
    qel.ChatMgr.markNewChatHadRead();
  }
}

/** The phone with a single chat on it, whose id it is opened with. */
export class PhoneQuickChatView extends Phone<number> {
  declare dd: Nodes<'PhoneQuickChatView'>;

  repliesLeft = 0;
  repliesSent = 0;

  onStart(): void {
    const chat = chatOf(this.args);
    if (!chat) return;
    // The two counters always add up to this amount: of 3 replies, one sent leaves 2 and 1.
    this.repliesLeft = qel.ChatMgr.getMyWordAmountByDialogId(chat.id);
    this.eventOn(WEvent.ChatReplayWord, () => {
      this.repliesLeft--;
      this.repliesSent++;
    });
    PhoneAppMgr.getInstance().openApp(PhoneApp.ChatApp, ChatAppPnl.DialogPush, chat.targetId, chat.id);
    this.dd.nodeDestopLayer.active = false;
    this.eventOn(WEvent.PhoneAppExit, () => (this.dd.nodeDestopLayer.active = true));
  }
}
