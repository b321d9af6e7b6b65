/*
 * Turns neighbouring pairs of points into four-cornered outlines, worked out anew at each reading.
 */
import { withSettings } from '../component.ts';
import type { Point } from '../geometry.ts';
import { Collider } from './collider.ts';

/** A thick line through some points: a box for each stretch. Its offset doesn't count. */
export class LineCollider extends withSettings(Collider, { points: [] as Point[], lineWidth: 5 }) {
  get outlines(): Point[][] {
    return this.points.slice(1).flatMap((to, i) => {
      const from = this.points[i];
      const length = Math.hypot(to.x - from.x, to.y - from.y);
      // Two equal points in a row give no direction: dividing by 0 would make the corners NaN.
      if (!length) return [];
      const [x, y] = [(from.x + to.x) / 2, (from.y + to.y) / 2];
      const [cos, sin] = [(to.x - from.x) / length, (to.y - from.y) / length];
      // Half the length is rounded up, so a stretch of 5 reaches 3 each way from its middle.
      const [along, across] = [Math.ceil(length / 2), this.lineWidth / 2];
      const corner = (u: number, v: number) => ({ x: x + u * cos - v * sin, y: y + u * sin + v * cos });
      return [[corner(-along, -across), corner(along, -across), corner(along, across), corner(-along, across)]];
    });
  }
}
