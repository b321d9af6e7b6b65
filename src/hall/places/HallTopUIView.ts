import { BasePopup, qel, type UIData, ViewInfo, WEvent } from '#framework';

const { HallHouseView, HallOutsideView, HallRichView } = ViewInfo;

/** The bars above and below every place of the hall. */
export class HallTopUIView extends BasePopup {
  onStart(): void {
    this.autoSearchNode();
    this.eventOn(WEvent.ShowView, this.#showWays);
    // so that the first way out is short
    qel.PopupLemb.preloadView(HallOutsideView);
  }

  #showWays(place: UIData): void {
    if (![HallHouseView, HallOutsideView, HallRichView].includes(place)) return;
    this.dd.btnStoryLine.active = place === HallHouseView;
    this.dd.nodeRich.active = place === HallOutsideView;
    this.dd.btnOutside.active = place === HallRichView;
  }
}
