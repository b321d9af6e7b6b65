import { qel, Singleton, ViewDisplaySttgRightNow, ViewInfo } from '#framework';

const { HallHouseView, HallOutsideView, HallRichView, HallTopUIView } = ViewInfo;

/** One place of the hall is shown at a time, under the bars. */
export class HallViewMgr extends Singleton {
  requireShowHallView(): void {
    this.requireBackHome();
    qel.PopupLemb.showView(HallTopUIView, null, { sttg: new ViewDisplaySttgRightNow() });
  }
  requireBackHome(): void {
    qel.PopupLemb.showView(HallHouseView);
    qel.PopupLemb.closeView(HallOutsideView);
    qel.PopupLemb.closeView(HallRichView);
  }
  requireGoOutside(): void {
    qel.PopupLemb.closeView(HallHouseView);
    qel.PopupLemb.showView(HallOutsideView);
    qel.PopupLemb.closeView(HallRichView);
  }
  requireGoRich(): void {
    qel.PopupLemb.closeView(HallHouseView);
    qel.PopupLemb.closeView(HallOutsideView);
    qel.PopupLemb.showView(HallRichView);
  }
}
