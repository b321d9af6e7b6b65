import { Adapt2DUtils } from '#framework';
import { ScriptedPlot } from '../stage/ScriptedPlot.ts';
import { lines } from './lines.ts';
import { StoryPlotGamePlayV201 } from './StoryPlotGamePlayV201.ts';

/** The return: the hero takes back the camp, the child and his father's brass plate. */
export class StoryPlot201 extends ScriptedPlot {
  readonly lines = lines;

  onInitLoad(): void {
    for (const strip of [this.dd.topRect1, this.dd.topRect2])
      Adapt2DUtils.adaptSpecialNodeUseMaxScaleToFullToScreen(strip);
  }
  showTitleTips(): void {}
  initGamePlayMgr(): void {
    this.node.addComponent(StoryPlotGamePlayV201).initialize(this);
  }
}
