import { qel, Singleton, ViewInfo } from '#framework';
import { GUIDE_CHAT_ID_2 } from './ChatConst.ts';

/** Puts the guide's second chat on the screen, as soon as nothing else is open. */
export class ChatPushForGuide2 extends Singleton {
  /** The seconds that each push still has to wait. */
  #waits: number[] = [];

  requireShowPush(delay: number): void {
    if (!this.#waits.length) qel.TimeLemb.registerTimer(this.onTick, this, 0.5);
    qel.PopupLemb.preloadView(ViewInfo.PhoneQuickChatView);
    this.#waits.push(delay);
  }
  onTick(dt: number): void {
    this.#waits = this.#waits.map(left => left - dt);
    const due = this.#waits.findIndex(left => left <= 0);
    if (due < 0 || qel.PopupLemb.isHadLevel2View()) return;
    this.#waits.splice(due, 1);
    if (!this.#waits.length) qel.TimeLemb.unRegisterTimer(this.onTick, this);
    qel.PopupLemb.show(ViewInfo.PhoneQuickChatView, GUIDE_CHAT_ID_2);
  }
}
