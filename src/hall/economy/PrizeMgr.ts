import type { Component } from '#engine';
import { DataLemb, idOf, listOf, qel, TipsUtils, ViewInfo, WEvent } from '#framework';
import type { Placement } from '#host';

const prize = { id: idOf('ItemTable'), num: 1 };
type Prize = typeof prize;

/** What a search or the ring toss has drawn. It is saved until it is paid, so that closing the page loses none. */
export class PrizeMgr extends DataLemb {
  /** One find is shown after the other, and none in a level. */
  #unseen: [prizes: Prize[], double: Placement][] = [];
  #search: Component | null = null;

  onMade(): void {
    this.init('PrizeMgr');
    this.eventOn(WEvent.ShowView, this.#showNext);
    this.eventOn(WEvent.CloseView, this.#showNext);
    this.eventOn(WEvent.PlayerPlaceChange, this.#payForgotten);
  }
  get #info(): { waiting: Prize[] } {
    return this.getValue('info', { waiting: listOf(prize) });
  }
  getWaiting(): readonly Prize[] {
    return this.#info.waiting;
  }

  /** The popup pays them, or twice as many for the video. */
  requireShow(ids: readonly number[], double: Placement): void {
    const prizes = ids.map(id => ({ id, num: 1 }));
    this.#info.waiting.push(...prizes);
    this.saveData();
    this.#unseen.push([prizes, double]);
    this.#showNext();
  }
  /** Nothing is shown while that screen plays a search: until it says null, or is gone. */
  waitFor(search: Component | null): void {
    this.#search = search;
    this.#showNext();
  }
  get #isShowing(): boolean {
    return !!qel.PopupLemb.isViewShowing(ViewInfo.AcceptPropWithDoubleView);
  }
  #showNext(): void {
    const isLater = this.#search?.isValid || qel.SceneLemb.isSceneInLevel() || qel.LevelResultMgr.isAway;
    if (isLater || this.#isShowing) return;
    const next = this.#unseen.shift();
    if (next) qel.PopupLemb.showView(ViewInfo.AcceptPropWithDoubleView, next);
  }
  markPaid(prizes: readonly object[]): void {
    this.#info.waiting = this.#info.waiting.filter(own => !prizes.includes(own));
    this.saveData();
  }

  /** Their popup went with the page, or never came. */
  #payForgotten(): void {
    const { waiting } = this.#info;
    if (!waiting.length || this.#unseen.length || this.#isShowing) return;
    this.markPaid(waiting);
    qel.ItemGameMgr.requireAddItemList(waiting.map(({ id, num }) => ({ id, amount: num })));
    // the room comes a moment after its bars
    TipsUtils.showTips('上次获得的道具已放入背包', 4);
  }
}
