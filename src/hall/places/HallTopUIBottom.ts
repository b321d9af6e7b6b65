/*
 * Wires the buttons of the lower bar and rocks the one that leads to a waiting talk. Taps that
 * matter to the guide are reported to it before the view opens or the place changes. Story events
 * start or stop the rocking, and a first check is scheduled at the start.
 */
import { type Node, stopAnimations } from '#engine';
import { Action2DUtils, BaseComponent, GuideConst, PlayerPlaceConst, PlotID, qel, ViewInfo } from '#framework';

/** The phone, the bag, and the way out or home. */
export class HallTopUIBottom extends BaseComponent {
  declare dd: Nodes<'HallTopUIBottom'>;

  onStart(): void {
    this.autoSearchNode();
    const { btnBackHome, btnBag, btnGoout, btnPhone } = this.dd;
    this.onClick(btnPhone, () => {
      this.emit('GuideClickGuideBtnWithID', GuideConst.ID.G301);
      qel.PopupLemb.showView(ViewInfo.PhoneView);
    });
    this.onClick(btnBag, () => qel.PopupLemb.showView(ViewInfo.BagView));
    this.onClick(btnGoout, () => {
      this.emit('GuideClickGuideBtnWithID', GuideConst.ID.G203);
      // One button serves two guide steps; the second is sent along with the button itself.
      this.emit('GuideClickGuideBtnWithID', GuideConst.ID.G304, btnGoout);
      // Once P201 is finished, the way out leads to the rich district instead of the street.
      if (qel.StoryPlotDataMgr.isFinishPlot(PlotID.P201)) qel.HallViewMgr.requireGoRich();
      else qel.HallViewMgr.requireGoOutside();
    });
    this.onClick(btnBackHome, () => {
      this.emit('GuideClickGuideBtnWithID', GuideConst.ID.G208);
      qel.HallViewMgr.requireBackHome();
    });
    this.eventOn('StoryExistStoryButSceneWrong', this.#pointToStory);
    this.eventOn('StoryExistStoryAndRight', () => {
      for (const button of [btnGoout, btnBackHome]) {
        stopAnimations(button);
        // Stopping in mid-swing would leave the button tilted.
        button.angle = 0;
      }
    });
    this.scheduleOnce(this.#pointToStory);
    qel.LevelResultMgr.reuqireCloseGameAfterCallback();
  }

  /** The way to where a talk waits rocks. */
  #pointToStory(): void {
    const { GuideShakeMgr, PlayerPlaceMgr, StoryTalkMgr } = qel;
    if (!GuideShakeMgr.checkCanShake() || !StoryTalkMgr.hasStory() || StoryTalkMgr.isStoryAtRightPlace()) return;
    // From home the way is out; from anywhere else it is back home first.
    const isHome = PlayerPlaceMgr.isPlace(PlayerPlaceConst.Place.Home);
    const way: Node = isHome ? this.dd.btnGoout : this.dd.btnBackHome;
    if (!GuideShakeMgr.checkNodeCanShake(way)) return;
    // Clears a rocking already under way, so repeated story events do not pile up.
    stopAnimations(way);
    Action2DUtils.shake(way, 0.1, 15);
  }
}
