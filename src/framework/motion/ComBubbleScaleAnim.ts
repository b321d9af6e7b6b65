/*
 * Scales its node to `endScale` and back for as long as it is shown.
 */
import { type Step, settings, to } from '#engine';
import { AutoMotionWhenSeen } from './AutoMotion.ts';

export class ComBubbleScaleAnim extends AutoMotionWhenSeen {
  static settings = settings('startSacle', 'endScale', 'duration');

  startSacle = 1;
  endScale = 0;
  /** One way. */
  duration = 1;

  protected round(): Step[] {
    const { duration, startSacle, endScale } = this;
    // Each appearance begins here, even if the last one broke off midway.
    this.node.scale = startSacle;
    return [to(duration, { scale: endScale }, 'smooth'), to(duration, { scale: startSacle }, 'smooth')];
  }
}
