/*
 * Fills its label anew at each opening, so the text fits the plot now running, and closes by
 * either button. `initTipsPnl` must run first, as it looks up the nodes.
 */
import { BaseComponent, LabelUtils } from '#framework';
import { StoryPlotCtrl } from './StoryPlotCtrl.ts';

/** All tips of the running plot, found or not. */
export class StoryTipPnl extends BaseComponent {
  declare dd: Nodes<'StoryTipPnl'>;

  initTipsPnl(): void {
    this.autoSearchNode();
    this.onClick(this.dd.btnClose, this.hideTipsPnl);
    this.onClick(this.dd.btnSure, this.hideTipsPnl);
  }
  showTipsPnl(): void {
    this.node.active = true;
    LabelUtils.setString(this.dd.labTips, StoryPlotCtrl.getInstance().getTipsTextWithAnswer());
  }
  hideTipsPnl(): void {
    this.node.active = false;
  }
}
