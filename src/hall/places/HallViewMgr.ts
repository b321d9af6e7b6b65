import { keepLastPicture } from '#engine';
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

  /** The player stays where he is until the other place has come. */
  #go(goal: UIData): void {
    const places: UIData[] = [HallHouseView, HallOutsideView, HallRichView];
    const close = (its: UIData[]) => {
      for (const place of its) if (qel.PopupLemb.isViewShowing(place)) qel.PopupLemb.closeView(place);
    };
    const at = places.indexOf(goal);
    const isSomewhere = places.some(place => qel.PopupLemb.isViewShowing(place));
    qel.PopupLemb.showView(goal, null, {
      isNeeded: !isSomewhere,
      readyCb: () => {
        keepLastPicture();
        close(places.slice(0, at));
      },
      loadFinishCb: () => close(places.slice(at + 1)),
    });
  }
}
