import { type Node, stopAnimations } from '#engine';
import { Action2DUtils, BaseComponent, PlayerPlaceConst, qel, ViewInfo } from '#framework';

const guideStep = { goOut: 203, goHome: 208, phone: 301, goToStall: 304 };
const plotOfTheReturn = 201;

/** The phone, the bag, and the way out or home. */
export class HallTopUIBottom extends BaseComponent {
  declare dd: Nodes<'HallTopUIBottom'>;

  onStart(): void {
    this.autoSearchNode();
    const { btnBackHome, btnBag, btnGoout, btnPhone } = this.dd;
    this.onClick(btnPhone, () => {
      this.emit('GuideClickGuideBtnWithID', guideStep.phone);
      qel.PopupLemb.showView(ViewInfo.PhoneView);
    });
    this.onClick(btnBag, () => qel.PopupLemb.showView(ViewInfo.BagView));
    this.onClick(btnGoout, () => {
      this.emit('GuideClickGuideBtnWithID', guideStep.goOut);
      this.emit('GuideClickGuideBtnWithID', guideStep.goToStall, btnGoout);
      if (qel.StoryPlotDataMgr.isFinishPlot(plotOfTheReturn)) qel.HallViewMgr.requireGoRich();
      else qel.HallViewMgr.requireGoOutside();
    });
    this.onClick(btnBackHome, () => {
      this.emit('GuideClickGuideBtnWithID', guideStep.goHome);
      qel.HallViewMgr.requireBackHome();
    });
    this.eventOn('StoryExistStoryButSceneWrong', this.#pointToStory);
    this.eventOn('StoryExistStoryAndRight', () => {
      for (const button of [btnGoout, btnBackHome]) {
        stopAnimations(button);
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
    const isHome = PlayerPlaceMgr.isPlace(PlayerPlaceConst.Place.Home);
    const way: Node = isHome ? this.dd.btnGoout : this.dd.btnBackHome;
    if (!GuideShakeMgr.checkNodeCanShake(way)) return;
    stopAnimations(way);
    Action2DUtils.shake(way, 0.1, 15);
  }
}
