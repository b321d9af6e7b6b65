/*
 * Compares upright boxes by their edges.
 */
import type { Box, Node, Point } from '#engine';
import { NodeUtils } from '../nodes/NodeUtils.ts';

/** Boxes that only touch count too. */
export const isCrossing = (a: Box, b: Box): boolean =>
  a.x <= b.x + b.width && b.x <= a.x + a.width && a.y <= b.y + b.height && b.y <= a.y + a.height;

/**
 * The point becomes a box without size, so x 10 still lies in a box from 0 to 10.
 */
export const isInBox = (point: Point, box: Box): boolean => isCrossing({ ...point, width: 0, height: 0 }, box);

export const LCollisionUtils = {
  // Rotations and the parents' scales don't count.
  isBoxCollision: (a: Node, b: Node): boolean => isCrossing(NodeUtils.getBoundingBox(a), NodeUtils.getBoundingBox(b)),
};
