/*
 * Puts the story tip script into the shared tips panel.
 */
import { StoryTipView } from '#story/tips/StoryTipView.ts';
import { TipsPanel } from '../../../resources/Prefab/parts/TipsPanel.tsx';

export default (
  <TipsPanel name="StoryTipView">
    <StoryTipView />
  </TipsPanel>
);
