/*
 * Adds to the spread-in helpers of Physical2DUtils the sizing of a node's box collider and a
 * steering step that sets a velocity towards a target.
 */
import type { Node, Point } from '#engine';
import { BoxCollider } from '#engine/physics';
import { length, minus, times } from '../geometry/mathCore.ts';
import { NodeUtils } from '../nodes/NodeUtils.ts';
import { found, Physical2DUtils } from './Physical2DUtils.ts';

type Size = { width: number; height: number };

export const PhysicalUtils = {
  ...Physical2DUtils,
  setBoxColliderParam(node: Node, size?: Size | null, offset?: Point | null, apply?: boolean): void {
    const collider = found(node.getComponent(BoxCollider));
    if (!collider) return;
    if (size) collider.size = size;
    if (offset) collider.offset = offset;
    if (apply) collider.changed();
  },
  /** Flies towards a point, slower within the last 100 units. */
  followWPos(node: Node, worldTarget: Point, maxSpeed = 1500): void {
    const way = minus(worldTarget, NodeUtils.getWorldPos(node));
    // The divisor is at least 100, so a target 50 units away gets 50 × 1500 / 100 = 750, one 300
    // away gets the full 1500, and one already reached gets 0 without a division by zero.
    Physical2DUtils.setLinearV(node, times(way, maxSpeed / Math.max(100, length(way))));
  },
};
