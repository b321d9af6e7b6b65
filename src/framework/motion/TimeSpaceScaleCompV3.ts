/*
 * Pulses with a bubble whose text its owner writes, usually from `updateAnimData` through
 * `replayOutAndShowBubbleLabStr`. `init` sets the rest, starts the pulse and then asks for the
 * text once.
 */
import { settings, stopAnimations } from '#engine';
import { Label2DUtils } from '../nodes/Label2DUtils.ts';
import { TimeSpaceScaleCompWithBubble } from './TimeSpaceScaleComp.ts';

/** Its bubble tells what its owner says. */
export class TimeSpaceScaleCompV3 extends TimeSpaceScaleCompWithBubble {
  static settings = settings('maxStringLen');

  /** Longer texts end in dots; Chinese letters count two. */
  maxStringLen = 16;

  /** The owner's `updateAnimData` writes the bubble's text. */
  init(timeSpace = 22, showBubble?: () => unknown, updateAnimData?: () => void): void {
    this.timeSpace = timeSpace;
    if (updateAnimData) this.updateAnimData = updateAnimData;
    // The answer can only turn the bubble off; a true one leaves the setting as it was.
    if (showBubble && !showBubble()) this.isShowBubble = false;
    this.playAnim();
    this.updateAnimData();
  }
  updateAnimData(): void {}
  setTimeSpace(seconds: number): void {
    // A running pulse keeps its old rest, since `pulse` reads the number when it builds the steps.
    this.timeSpace = seconds;
  }
  setBackTime(seconds: number): void {
    this.backTime = seconds;
  }
  replayOutAndShowBubbleLabStr(text = ''): void {
    this.say(text, (label, whole) => Label2DUtils.setStringPPPByStrLength(label, whole, this.maxStringLen));
  }
  stopAmination(): void {
    const { target } = this;
    stopAnimations(target);
    // The stop can come in mid-pulse, so the resting scale is set by hand.
    target.scale = this.scaleFrom;
    this.initBubble(false);
  }
}
