/*
 * Swings its node between two angles without end.
 */
import { type Step, settings, to } from '#engine';
import { AutoMotion } from './AutoMotion.ts';

export class ComAutoShake extends AutoMotion {
  static settings = settings('animTime', 'minAngle', 'maxAngle');

  /** Of each swing. */
  animTime = 0.5;
  minAngle = -10;
  maxAngle = 10;

  protected round(): Step[] {
    const { animTime, minAngle, maxAngle } = this;
    // The round also ends at this angle, so it repeats without a jump.
    this.node.angle = minAngle;
    return [to(animTime, { angle: maxAngle }), to(animTime, { angle: minAngle })];
  }
}
