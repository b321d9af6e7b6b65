import { type Point, type Step, settings, to } from '#engine';
import { plus } from '../geometry/mathCore.ts';
import { AutoMotionWhenSeen } from './AutoMotion.ts';

/** Floats between where it stands when it appears and a point beside that. */
export class ComAutoFloat extends AutoMotionWhenSeen {
  static settings = settings('offsetPos', 'duration');

  offsetPos: Point = { x: 0, y: 10 };
  /** One way. */
  duration: number | null = 1;

  protected round(): Step[] {
    const { position } = this.node;
    const seconds = this.duration ?? 1;
    const far = plus(position, this.offsetPos);
    return [to(seconds, { position: far }, 'smooth'), to(seconds, { position }, 'smooth')];
  }
}
