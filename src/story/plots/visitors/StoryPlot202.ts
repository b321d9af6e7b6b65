/*
 * Wires the plot to its script: the lines, the visitors in their order, and the component that
 * runs the play, which is added to this node and initialized with the plot itself.
 */
import { Adapt2DUtils } from '#framework';
import { ScriptedPlot } from '../stage/ScriptedPlot.ts';
import { lines } from './lines.ts';
import { StoryPlotGamePlayV202 } from './StoryPlotGamePlayV202.ts';
import { visitors } from './visitors.ts';

/** Three strangers in costume ask to be let into the company. */
export class StoryPlot202 extends ScriptedPlot {
  readonly lines = lines;

  createRoleInfoCfg(): typeof visitors {
    return visitors;
  }
  onInitLoad(): void {
    Adapt2DUtils.adaptSpecialNodeUseMaxScaleToFullToScreen(this.dd.topRect2);
  }
  showTitleTips(): void {}
  initGamePlayMgr(): void {
    this.node.addComponent(StoryPlotGamePlayV202).initialize(this);
  }
}
