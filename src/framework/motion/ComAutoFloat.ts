import { type Point, type Step, settings, to } from '#engine';
import { AutoMotionWhenSeen } from './AutoMotion.ts';

/** Floats between where it stands when it appears and a point beside that. */
export class ComAutoFloat extends AutoMotionWhenSeen {
  static settings = settings('offsetPos', 'duration');

  offsetPos: Point = { x: 0, y: 10 };
  /** One way. */
  duration: number | null = 1;

  protected round(): Step[] {
    const { x, y } = this.node;
    const seconds = this.duration ?? 1;
    const far = { x: x + this.offsetPos.x, y: y + this.offsetPos.y };
    return [to(seconds, { position: far }, 'smooth'), to(seconds, { position: { x, y } }, 'smooth')];
  }
}
