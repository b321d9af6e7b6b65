import { scenes } from '#engine';
import { looseEqual, qel, ScenePlotConst, Singleton, ViewInfo } from '#framework';
import { PlatformUtils } from '../PlatformUtils.ts';

/** When feedback is offered. */
export class FeedBackLemb extends Singleton {
  /** On the plain page, asking also brings the floating button. */
  isFeedBackVisible(): boolean {
    if (PlatformUtils.isWebMobile()) return this.showFlyBtn();
    const { ServerLemb } = qel;
    return (
      !ServerLemb.isElderIn() &&
      looseEqual(ServerLemb.getConfigLastValueBy2Key('game_control', 'feedback_show_tongyong'), 1)
    );
  }
  isCanFeedVisibleWithScene(): boolean {
    return Object.values(ScenePlotConst).every(plot => plot.name !== scenes.current);
  }
  /** Once in a scene. False where the scene has none. */
  showFlyBtn(): boolean {
    if (!this.isCanFeedVisibleWithScene()) return false;
    if (!qel.PopupLemb.isViewShowing(ViewInfo.FeedBackFlyBtnView)) qel.PopupLemb.showView(ViewInfo.FeedBackFlyBtnView);
    return true;
  }

  feedBack(): void {
    qel.TorvaLemb.feedBack();
  }
}
