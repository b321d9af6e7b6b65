/*
 * Keeps a saved count of extra taps between 0 and a configured maximum, and tells listeners either
 * that it grew or that it was full already.
 */
import { DataLemb, Log, qel, WEvent } from '#framework';

/** For how many taps one tap in the hall counts. */
export class RepeatClickMgr extends DataLemb {
  onMade(): void {
    this.init('RepeatClickMgr');
  }
  get #info(): { count: number } {
    return this.getValue('info', { count: 0 });
  }
  get #limits(): number[] {
    return qel.PublicMgr.getConfigParam1('RepeatClickMaxAddition', [0, 10]);
  }

  getRepeatClickCount(): number {
    return this.#info.count;
  }
  getAddOnceAutoClickNum(): number {
    return this.#limits[0];
  }
  isRepeatReachMaxCount(): boolean {
    return this.#info.count >= this.#limits[1];
  }
  requireAddRepeatClickTime(): void {
    this.requireAddRepeatClickMoreTime(this.getAddOnceAutoClickNum());
  }
  requireAddRepeatClickMoreTime(charges: number): void {
    // An addition of 0, as in the fallback setting, ends here without an event.
    if (!charges) return;
    if (this.isRepeatReachMaxCount()) {
      Log.warn('RepeatClickMgr has all its charges');
      return qel.EventLemb.emit(WEvent.RepeatReachMaxCount);
    }
    // A count of 9 with 3 more stops at a maximum of 10.
    this.#info.count = Math.min(this.#info.count + charges, this.#limits[1]);
    this.saveData();
    qel.EventLemb.emit(WEvent.RepeatReachChange);
  }
}
