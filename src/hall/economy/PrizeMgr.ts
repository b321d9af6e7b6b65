import { DataLemb, idOf, listOf, qel, TipsUtils, ViewInfo, WEvent } from '#framework';
import type { Placement } from '#host';

const prize = { id: idOf('ItemTable'), num: 1 };
type Prize = typeof prize;

/** What a search or the ring toss has drawn. It is saved until it is paid, so that closing the page loses none. */
export class PrizeMgr extends DataLemb {
  /** Shows what was found while the player was in a level. */
  #showLater?: () => void;

  onMade(): void {
    this.init('PrizeMgr');
    this.eventOn(WEvent.ShowView, () => {
      if (!this.#showLater || qel.SceneLemb.isSceneInLevel() || qel.LevelResultMgr.isAway) return;
      const show = this.#showLater;
      this.#showLater = undefined;
      show();
    });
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
    const show = () => qel.PopupLemb.showView(ViewInfo.AcceptPropWithDoubleView, [prizes, double]);
    if (qel.SceneLemb.isSceneInLevel()) this.#showLater = show;
    else show();
  }
  markPaid(prizes: readonly object[]): void {
    this.#info.waiting = this.#info.waiting.filter(own => !prizes.includes(own));
    this.saveData();
  }

  /** Their popup went with the page, or never came. */
  #payForgotten(): void {
    const { waiting } = this.#info;
    if (!waiting.length || this.#showLater || qel.PopupLemb.isViewShowing(ViewInfo.AcceptPropWithDoubleView)) return;
    this.markPaid(waiting);
    qel.ItemGameMgr.requireAddItemList(waiting.map(({ id, num }) => ({ id, amount: num })));
    // the room comes a moment after its bars
    TipsUtils.showTips('上次获得的道具已放入背包', 4);
  }
}
