import { animate, Graphics, screen, to } from '#engine';
import { BasePopup } from '../ui/BasePopup.ts';
import type { BlackHoleArgs } from './SceneTransformMgr.ts';

/** A round hole that closes to a point; the view goes with the scene that it covers. */
export class SceneTranformBlackHoleView extends BasePopup<BlackHoleArgs> {
  onStart(): void {
    const [onDone, delay = 0, duration = 0.5] = this.args;
    const hole = this.getC('hole')!;
    const side = 2 * Math.max(screen.width, screen.height);
    hole.setSize(side, side);
    this.getC('sprHole')!
      .getComponent(Graphics)!
      .rectangle(-side / 2, -side / 2, side, side)
      .fill();
    animate(hole, delay, to(duration, { width: 0, height: 0 }), onDone);
  }
}
