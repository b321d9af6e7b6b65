import { Node, type Point, type TouchEvent } from '#engine';
import type { Class } from '../mixin.ts';
import type { GestureHost } from './touches.ts';

/** Where a mark goes: under a finger, on a node, on a point of the level's node, or in its middle. */
export type Where = TouchEvent | Node | Point | null;

const placeOf = (level: Node, where?: Where): Point => {
  if (where instanceof Node) return level.toLocal(where.worldPosition);
  return where && 'touch' in where ? level.toLocal(where.touch.current) : (where ?? { x: 0, y: 0 });
};

/** The tick and the cross, alone or with the level's result. */
export const Outcomes = <B extends Class<GestureHost>>(Base: B) =>
  class extends Base {
    rightIcon(where?: Where): void {
      this.showRightSprite(placeOf(this.node, where));
    }
    errorIcon(where?: Where): void {
      this.showErrorSprite(placeOf(this.node, where));
    }
    winOverEvent(delay?: number, where?: Where): void {
      this.rightIcon(where);
      this.win(delay);
    }
    loseOver(delay?: number, where?: Where): void {
      this.errorIcon(where);
      this.lose(delay);
    }
    loseOverEvent(delay?: number, where?: Where): void {
      this.loseOver(delay, where);
    }
  };
