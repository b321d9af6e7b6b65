/*
 * Keeps the buttons of both bars in line with the place on show, from the house at the start
 * through each later ShowView event.
 */
import { assets } from '#engine';
import { BasePopup, qel, type UIData, ViewInfo, WEvent } from '#framework';
import { edition } from '#host';

const { HallHouseView, HallOutsideView, HallRichView } = ViewInfo;

/** The bars above and below every place of the hall. */
export class HallTopUIView extends BasePopup {
  declare dd: Nodes<'HallTopUIView'>;

  onStart(): void {
    this.autoSearchNode();
    this.eventOn(WEvent.ShowView, this.#showWays);
    this.#showWays(HallHouseView);
    // so that the first way out is short
    assets.afterLoads(() => qel.PopupLemb.preloadView(HallOutsideView));
    edition.onHallStart?.();
  }

  #showWays(place: UIData): void {
    // Rows are compared by identity. Other views, such as a popup over the street, leave the
    // buttons as they were.
    if (![HallHouseView, HallOutsideView, HallRichView].some(row => row === place)) return;
    const { btnBackHome, btnGoout, btnOutside, btnStoryLine, nodeRich } = this.dd;
    const isHome = place === HallHouseView;
    btnStoryLine.active = btnGoout.active = isHome;
    btnBackHome.active = !isHome;
    // At home both of these are off; otherwise exactly one is on, leading to the other map.
    nodeRich.active = place === HallOutsideView;
    btnOutside.active = place === HallRichView;
  }
}
