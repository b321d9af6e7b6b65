/*
 * Loads the tips panel once, on construction, and passes show and hide on to it.
 */
import type { Node } from '#engine';
import { Loader2DUtils, Log } from '#framework';
import { StoryPlotPnlInfo } from './StoryPlotConst.ts';
import { StoryTipPnl } from './StoryTipPnl.ts';

export class StoryPlotTipsCtr {
  #panel: StoryTipPnl | null = null;

  /**
   * The panel is hung up hidden and initialized in the load's callback. Until that has run,
   * showing it only logs a warning and hiding it does nothing.
   */
  constructor(parent: Node) {
    const { bundleName, path } = StoryPlotPnlInfo.StoryTipPnl;
    const hang = (panel: Node) => {
      Object.assign(panel, { active: false, parent });
      this.#panel = panel.getComponent(StoryTipPnl);
      this.#panel?.initTipsPnl();
    };
    Loader2DUtils.loadPrefabSucCallbackNode(bundleName, path, hang, parent);
  }

  showTipsPnl(): void {
    if (this.#panel) this.#panel.showTipsPnl();
    else Log.warn('StoryPlotTipsCtr >>>>>>>> 没有找到提示界面');
  }
  hideTipsPnl(): void {
    this.#panel?.hideTipsPnl();
  }
}
