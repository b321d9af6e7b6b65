import { type Node, stopAnimations } from '#engine';
import { ComBubbleText, typingPace } from './ComBubbleText.ts';
import type { Done, SayEntry } from './configs.ts';
import { StoryPlotActionUtils } from './StoryPlotActionUtils.ts';

/** A bubble has one fade at a time, so that an earlier line's never takes a later line away. */
const holdFor = (bubble: Node, seconds: number): void => {
  stopAnimations(bubble);
  StoryPlotActionUtils.playFadeOutAnim(bubble, 0.12, seconds, undefined, 215);
};

export const StoryPlotBubbleCtrl = {
  showBubbleText({ bubbleText = '', soundTime }: SayEntry, bubble: Node): void {
    holdFor(bubble, soundTime + 0.02);
    StoryPlotBubbleCtrl.showBubbleTextWithComp(bubble.getComponent(ComBubbleText), bubbleText);
  },
  showBubbleTextWithComp(bubble: ComBubbleText | null, text: string, done?: Done): void {
    bubble?.showBubbleTextWithDaZi(text, typingPace, done);
  },
  /** A line that is cut short stands whole for a moment. */
  cutBubbleText({ bubble, bubbleText }: SayEntry): void {
    if (!bubble || !bubbleText) return;
    holdFor(bubble, 0.6);
    bubble.getComponent(ComBubbleText)?.showBubbleText(bubbleText);
  },
};
