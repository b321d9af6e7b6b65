import type { Point } from '../node.ts';
import { Collider } from './collider.ts';

/** A rectangle around its node's anchor point, as large as the node unless it has a size of its own. */
export class BoxCollider extends Collider {
  static settings = { size: 'value' } as const;
  #size: { width: number; height: number } | null = null;

  get size(): { width: number; height: number } {
    return this.#size ?? { width: this.node.width, height: this.node.height };
  }
  set size(size: { width: number; height: number } | null) {
    this.#size = size;
    this.apply();
  }

  get outlines(): Point[][] {
    const { x, y } = this.offset;
    const [right, top] = [this.size.width / 2, this.size.height / 2];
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
