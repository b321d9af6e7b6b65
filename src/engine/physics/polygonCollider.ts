import { withSettings } from '../component.ts';
import type { Point } from '../geometry.ts';
import { Collider } from './collider.ts';

/** Any outline that doesn't cross itself, also a concave one. */
export class PolygonCollider extends withSettings(Collider, { points: [] as Point[] }) {
  get outlines(): Point[][] {
    const { x, y } = this.offset;
    return [this.points.map(point => ({ x: point.x + x, y: point.y + y }))];
  }
}
