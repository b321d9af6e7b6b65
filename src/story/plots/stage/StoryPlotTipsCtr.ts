import type { Node } from '#engine';
import { Log } from '#framework';
import { loadPanel } from './loadPanel.ts';
import { StoryPlotPnlInfo } from './StoryPlotConst.ts';
import { StoryTipPnl } from './StoryTipPnl.ts';

export class StoryPlotTipsCtr {
  #panel: StoryTipPnl | null = null;

  constructor(parent: Node) {
    loadPanel(StoryPlotPnlInfo.StoryTipPnl, parent, 'StoryPlotTipsCtr 加载提示界面失败', panel => {
      this.#panel = panel.getComponent(StoryTipPnl);
      this.#panel?.initTipsPnl();
    });
  }

  showTipsPnl(): void {
    if (this.#panel) this.#panel.showTipsPnl();
    else Log.warn('StoryPlotTipsCtr >>>>>>>> 没有找到提示界面');
  }
  hideTipsPnl(): void {
    this.#panel?.hideTipsPnl();
  }
}
