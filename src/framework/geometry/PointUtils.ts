/*
 * Converts between angles, radians and vectors, and measures points. Angles in degrees pass
 * through radians to a unit vector, which is then scaled to the wanted length; the way back uses
 * atan2. The remaining functions work on point differences or whole lists of points, and the
 * inputs are left unchanged.
 */
import type { Box, Point } from '#engine';
import { Log } from '../core/Log.ts';
import { dot, length, minus, times } from './mathCore.ts';

const angle2Radian = (degrees: number): number => (degrees / 180) * Math.PI;
const craeteVectorByRadian = (radians: number): Point => ({ x: Math.cos(radians), y: Math.sin(radians) });
const angle2VectorUnit = (degrees: number): Point => craeteVectorByRadian(angle2Radian(degrees));
/**
 * The vector must not be zero: its length is the divisor, and both parts would become NaN. (3, 4)
 * stretched to 10 is multiplied by 10 / 5 and gives (6, 8).
 */
const extendVectorToLen = (v: Point, len: number): Point => times(v, len / length(v));

export const PointUtils = {
  angle2Radian,
  // The result lies between -180 and 180, so a vector pointing along negative y gives -90, not
  // 270.
  getAngleByVector: (v: Point): number => (180 * Math.atan2(v.y, v.x)) / Math.PI,
  getUnitVectorByAngle: angle2VectorUnit,
  angle2VectorUnit,
  craeteVectorByRadian,
  getVectorByAngleAndLen: (degrees: number, len: number): Point => times(angle2VectorUnit(degrees), len),
  getVector: (a: Point, b: Point): Point => minus(b, a),
  extendVector: times,
  vectorToVectorUnit: (v: Point): Point => extendVectorToLen(v, 1),
  extendVectorToLen,
  getDisatance: (a: Point, b: Point): number => length(minus(b, a)),
  // This is the squared distance, which saves the root: (0, 0) to (3, 4) gives 25. Compare it with
  // squared limits.
  calSimpleDisatance: (a: Point, b: Point): number => dot(minus(b, a), minus(b, a)),
  calMidPoint: (points: Point[]): Point => ({
    x: points.reduce((sum, point) => sum + point.x, 0) / points.length,
    y: points.reduce((sum, point) => sum + point.y, 0) / points.length,
  }),
  getMaxRectFromPointList(points: Point[]): Box {
    const [xs, ys] = [points.map(point => point.x), points.map(point => point.y)];
    // The list needs at least one point, because the minimum of nothing is Infinity.
    const [x, y] = [Math.min(...xs), Math.min(...ys)];
    return { x, y, width: Math.max(...xs) - x, height: Math.max(...ys) - y };
  },
  /** From the right, counter-clockwise. */
  getCirclePointsList: (centre: Point, radius: number, count: number): Point[] =>
    Array.from({ length: count }, (_, i) => {
      // The index stops before count, so the first point is not repeated at the end: a count of 4
      // gives 0, 90, 180 and 270 degrees.
      const { x, y } = craeteVectorByRadian((2 * Math.PI * i) / count);
      return { x: centre.x + x * radius, y: centre.y + y * radius };
    }),
  // Vectors at a right angle give 0 and do not count; a smaller angle between them does.
  isSameDirection: (u: Point, v: Point): boolean => dot(u, v) > 0,
  /** How far p has come on its way from start to end; the axis that lags behind counts. */
  getCurPosPercent(p: Point, start: Point, end: Point): number | null {
    const way = minus(end, start);
    if (!way.x && !way.y) {
      Log.error('getCurPosPercent-direction为none');
      return null;
    }
    // An axis without any way to go gets Infinity, so the minimum below ignores it. The share is
    // not clamped: a point past the end gives more than 1, one before the start less than 0.
    const x = way.x ? (p.x - start.x) / way.x : Number.POSITIVE_INFINITY;
    const y = way.y ? (p.y - start.y) / way.y : Number.POSITIVE_INFINITY;
    return Math.min(x, y);
  },
};
