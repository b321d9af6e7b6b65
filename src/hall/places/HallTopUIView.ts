import { BasePopup, qel, type UIData, ViewInfo, WEvent } from '#framework';

const { HallHouseView, HallOutsideView, HallRichView } = ViewInfo;

/** The bars above and below every place of the hall. */
export class HallTopUIView extends BasePopup {
  onStart(): void {
    this.autoSearchNode();
    this.eventOn(WEvent.ShowView, this.#showWays);
    this.#showWays(HallHouseView);
    // so that the first way out is short
    qel.PopupLemb.preloadView(HallOutsideView);
  }

  #showWays(place: UIData): void {
    if (![HallHouseView, HallOutsideView, HallRichView].includes(place)) return;
    const { btnBackHome, btnGoout, btnOutside, btnStoryLine, nodeRich } = this.dd;
    const isHome = place === HallHouseView;
    btnStoryLine.active = btnGoout.active = isHome;
    btnBackHome.active = !isHome;
    nodeRich.active = place === HallOutsideView;
    btnOutside.active = place === HallRichView;
  }
}
