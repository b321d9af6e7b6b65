import { screen } from '#engine';
import { qel } from '../core/qel.ts';
import { BaseComponent } from '../ui/BaseComponent.ts';
import { Log } from '../utils/Log.ts';

/** The hall's root: its screens come with it. */
export class Main2Scene extends BaseComponent {
  onStart(): void {
    qel.HallViewMgr.requireShowHallView();
    qel.GuideCtrl.requireReportGuide(101);
    const main = this.getC('nodeMain');
    if (main) main.scale = Math.min(screen.height / main.height, screen.width / 750);
    else Log.warn('AdaptUtils adaptNodeUseMaxScaleToFullToScreen node == null');
    qel.RecorderLemb.reportScene({ sceneId: 7001 });
  }
}
