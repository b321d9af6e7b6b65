/*
 * Tells whether two nodes meet by comparing their bounding boxes; a gap along either x or y means
 * that they do not.
 */
import type { Box, Node } from '#engine';
import { NodeUtils } from './NodeUtils.ts';

/** Boxes that only touch count too. */
export const isCrossing = (a: Box, b: Box): boolean =>
  a.x <= b.x + b.width && b.x <= a.x + a.width && a.y <= b.y + b.height && b.y <= a.y + a.height;

export const LCollisionUtils = {
  isBoxCollision: (a: Node, b: Node): boolean => isCrossing(NodeUtils.getBoundingBox(a), NodeUtils.getBoundingBox(b)),
};
