/*
 * Compares boxes, builds them from two corners and keeps nodes within a world rectangle. A node
 * that sticks out gets a new start on each axis, worked out from its bounding box, and its anchor
 * offset is added to turn that start into a position.
 */
import type { Box, Node, Point } from '#engine';
import { NodeUtils } from '../nodes/NodeUtils.ts';

/**
 * Shared edges count as inside.
 */
export const isInside = (inner: Box, outer: Box): boolean =>
  inner.x >= outer.x &&
  inner.y >= outer.y &&
  outer.x + outer.width >= inner.x + inner.width &&
  outer.y + outer.height >= inner.y + inner.height;

/** Where a side can't fit, the far edge wins. */
const limit = (from: number, size: number, ownSize: number, low: number, high: number): number => {
  // The low edge is applied first: with size 10 in 0 to 100, a start of -5 becomes 0, while 95
  // would end at 105 and becomes 90.
  const start = Math.max(from, low);
  return start + size > high ? high - ownSize : start;
};

export const RectUtils = {
  limitNodeAtWorldRect(node: Node, worldRect: Box): void {
    const box = NodeUtils.getBoundingBox(node);
    if (isInside(box, worldRect)) return;
    const { x, y, width, height } = worldRect;
    NodeUtils.setWorldPos(node, {
      x: limit(box.x, box.width, node.width, x, x + width) + node.width * node.anchorX,
      y: limit(box.y, box.height, node.height, y, y + height) + node.height * node.anchorY,
    });
  },
  newRectByPoint: (p: Point, q: Point): Box => ({
    x: Math.min(p.x, q.x),
    y: Math.min(p.y, q.y),
    width: Math.abs(p.x - q.x),
    height: Math.abs(p.y - q.y),
  }),
  rectInsideRect: isInside,
};
