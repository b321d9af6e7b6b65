import { withSettings } from '../component.ts';
import type { Point } from '../geometry.ts';
import { Collider } from './collider.ts';

/** A circle around its node's anchor point. */
export class CircleCollider extends withSettings(Collider, {
  /** By default half the node's width. */
  radius: null as number | null,
}) {
  get reach(): number {
    return this.radius ?? this.node.width / 2;
  }

  get outlines(): Point[][] {
    const { x, y } = this.offset;
    const corners = Array.from({ length: 64 }, (_, i) => (i / 32) * Math.PI);
    return [corners.map(turn => ({ x: x + this.reach * Math.cos(turn), y: y + this.reach * Math.sin(turn) }))];
  }
}
