/*
 * Fades its node out and in again in an endless round, with a wait at both ends.
 */
import { type Step, settings, to } from '#engine';
import { AutoMotion } from './AutoMotion.ts';

export class ComAutoOpacity extends AutoMotion {
  static settings = settings('minOpacity', 'maxOpacity', 'duration', 'maxDelayTime', 'minDelayTime');

  minOpacity = 0;
  maxOpacity = 255;
  /** Of each fade. */
  duration = 1;
  /** How long it stays at either end. */
  maxDelayTime = 1;
  minDelayTime = 0;

  protected round(): Step[] {
    const { duration, minOpacity, maxOpacity } = this;
    // The last fade ends at this opacity too, so the next round joins without a jump.
    this.node.opacity = maxOpacity;
    return [
      this.maxDelayTime,
      to(duration, { opacity: minOpacity }),
      this.minDelayTime,
      to(duration, { opacity: maxOpacity }),
    ];
  }
}
