/*
 * Turns a size and an offset into one four-cornered outline, which serves both the body's shapes
 * and the geometric tests.
 */
import { withSettings } from '../component.ts';
import type { Point } from '../geometry.ts';
import { Collider } from './collider.ts';

/** A rectangle around its node's anchor point. */
export class BoxCollider extends withSettings(Collider, {
  /** By default the node's. */
  size: null as { width: number; height: number } | null,
}) {
  /**
   * Centred on the offset whatever the node's anchor: 100 by 40 without offset spans x -50 to 50,
   * y -20 to 20.
   */
  get outlines(): Point[][] {
    const { x, y } = this.offset;
    const { width, height } = this.size ?? this.node;
    const [right, top] = [width / 2, height / 2];
    return [
      [
        { x: x - right, y: y - top },
        { x: x + right, y: y - top },
        { x: x + right, y: y + top },
        { x: x - right, y: y + top },
      ],
    ];
  }
}
