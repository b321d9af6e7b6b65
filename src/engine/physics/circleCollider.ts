import { CircleShape, type Shape } from 'planck';
import type { Point } from '../node.ts';
import type { Body } from './body.ts';
import { Collider } from './collider.ts';

/** A circle around its node's anchor point, as wide as the node unless it has a radius of its own. */
export class CircleCollider extends Collider {
  static settings = { radius: 'value' } as const;
  #radius: number | null = null;

  get radius(): number {
    return this.#radius ?? this.node.width / 2;
  }
  set radius(radius: number | null) {
    this.#radius = radius;
    this.apply();
  }

  get outlines(): Point[][] {
    const { offset, radius } = this;
    const corners = Array.from({ length: 64 }, (_, i) => (i / 32) * Math.PI);
    return [corners.map(turn => ({ x: offset.x + radius * Math.cos(turn), y: offset.y + radius * Math.sin(turn) }))];
  }

  protected shapes(body: Body): Shape[] {
    return [new CircleShape(body.toBody(this.offset), this.radius * body.scale)];
  }
}
