import { qel, Singleton, type UIData, ViewDisplaySttgRightNow, ViewInfo } from '#framework';

const { HallHouseView, HallOutsideView, HallRichView, HallTopUIView } = ViewInfo;

/** One place of the hall is shown at a time, under the bars. */
export class HallViewMgr extends Singleton {
  requireShowHallView(): void {
    this.requireBackHome();
    qel.PopupLemb.showView(HallTopUIView, null, { sttg: new ViewDisplaySttgRightNow() });
  }
  requireBackHome(): void {
    this.#go(HallHouseView);
  }
  requireGoOutside(): void {
    this.#go(HallOutsideView);
  }
  requireGoRich(): void {
    this.#go(HallRichView);
  }

  #go(goal: UIData): void {
    for (const place of [HallHouseView, HallOutsideView, HallRichView])
      if (place === goal) qel.PopupLemb.showView(place);
      else if (qel.PopupLemb.isViewShowing(place)) qel.PopupLemb.closeView(place);
  }
}
