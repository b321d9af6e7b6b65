/*
 * Turns its node by 360 degrees every 8 seconds, without end.
 */
import { animate, by, type Step, to } from '#engine';
import { AutoMotion } from './AutoMotion.ts';

/** Fades in and turns. */
export class ComAutoCircle extends AutoMotion {
  resume(): void {
    super.resume();
    // Must follow `super.resume()`, whose stop would end this fade too.
    animate(this.node, to(0.5, { opacity: 255 }));
  }
  protected round(): Step[] {
    return [by(8, { angle: 360 })];
  }
}

export class ComAutoRotationLight extends ComAutoCircle {}
