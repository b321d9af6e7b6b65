import { qel } from '../core/qel.ts';
import { WEvent } from '../core/WEvent.ts';
import { GuideConst } from '../tasks/GuideConst.ts';
import { Adapt2DUtils } from '../ui/Adapt2DUtils.ts';
import { BaseComponent } from '../ui/BaseComponent.ts';
import { ViewInfo } from '../ui/ViewInfo.ts';

/** The hall's root: its screens come with it. */
export class Main2Scene extends BaseComponent {
  onStart(): void {
    // the launch picture would flash between two places, and under the first it only takes memory
    const hidePicture = () => (this.getC('nodeSprBgHall')!.active = false);
    this.eventOn(WEvent.CloseView, hidePicture);
    this.eventOn(WEvent.ShowViewFinish, row => row === ViewInfo.HallTopUIView && this.scheduleOnce(hidePicture, 1));
    qel.HallViewMgr.requireShowHallView();
    qel.GuideCtrl.requireReportGuide(GuideConst.ID.G101);
    Adapt2DUtils.adaptNodeUseMaxScaleToFullToScreen(this.getC('nodeMain'));
    qel.RecorderLemb.reportScene({ sceneId: 7001 });
  }
}
