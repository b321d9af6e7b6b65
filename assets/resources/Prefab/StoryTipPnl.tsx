/*
 * Puts the story's script into the shared tips panel, pinned to all edges.
 */
import { Widget } from '#engine';
import { StoryTipPnl } from '#story/plots/stage/StoryTipPnl.ts';
import { TipsPanel } from './parts/TipsPanel.tsx';

export default (
  <TipsPanel name="StoryTipPnl">
    <StoryTipPnl />
    <Widget left={0} right={0} top={0} bottom={0} />
  </TipsPanel>
);
