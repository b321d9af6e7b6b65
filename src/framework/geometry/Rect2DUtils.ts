/*
 * Joins two boxes through the engine, and tests a circle against a box by the distance from its
 * centre to the nearest point of the box.
 */
import { type Box, union } from '#engine';

export const Rect2DUtils = {
  union: (a: Box, b: Box): Box => union([a, b])!,
  isCircleCrossRectangle(centreX: number, centreY: number, radius: number, rect: Box): boolean {
    const nearestX = Math.min(Math.max(centreX, rect.x), rect.x + rect.width);
    const nearestY = Math.min(Math.max(centreY, rect.y), rect.y + rect.height);
    // A circle that just touches the box does not count.
    return Math.hypot(centreX - nearestX, centreY - nearestY) < radius;
  },
};
