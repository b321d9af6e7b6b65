/*
 * Draws point lists as separate line segments and simplifies them. Drawing leaves the list as it
 * is, whereas simplifying changes the caller's array and returns it.
 */
import type { Graphics, Point } from '#engine';
import { MathUtils, minus, PointUtils } from '#framework';

interface Drawing {
  ctx: Graphics;
  pathArr: readonly Point[];
  isWorldPoint?: boolean;
}

const drawByPath = (options: Drawing & { clear?: boolean; lastTwoPoint?: boolean }): void => {
  const { ctx, pathArr, isWorldPoint, clear, lastTwoPoint } = options;
  if (clear) ctx.clear();
  const points = pathArr.slice(lastTwoPoint ? -2 : 0).map(point => (isWorldPoint ? ctx.node.toLocal(point) : point));
  // Since the first point is sliced off, `points[i]` is the one before `x, y`. Three points give
  // two strokes, a single point none.
  for (const [i, { x, y }] of points.slice(1).entries()) ctx.moveTo(points[i].x, points[i].y).lineTo(x, y).stroke();
};

/** In degrees; standing still counts as a right angle. */
const turnAt = (a: Point, b: Point, c: Point): number =>
  MathUtils.Radian2Angle(
    Math.acos(MathUtils.fixNumberInRange(MathUtils.getVectorAngleCos(minus(b, a), minus(c, b)) || 0, [-1, 1])),
  );

/** Paths that a hand has drawn. */
export const WriteLevel_Utils_Ctx = {
  drawByPath,
  drawByTwoPoint: (drawing: Drawing): void => drawByPath({ ...drawing, pathArr: drawing.pathArr.slice(0, 2) }),

  /** Drops the slight bends and the short steps, in place. */
  optimizePath(path: Point[], maxTurn = 25, minStep = 5): Point[] {
    // After a removal `i` stays, because the same point now has a new successor to be tested. Both
    // end points survive this pass.
    for (let i = 0; i < path.length - 2; )
      if (turnAt(path[i], path[i + 1], path[i + 2]) <= maxTurn) path.splice(i + 1, 1);
      else i++;
    for (const [i, { x, y }] of path.entries()) path[i] = { x: Math.round(x), y: Math.round(y) };
    // Going backwards keeps the indices still to be visited valid; the first point always stays.
    for (let i = path.length - 1; i > 0; i--)
      if (PointUtils.getDisatance(path[i], path[i - 1]) <= minStep) path.splice(i, 1);
    return path;
  },
};
