import type { Point } from '#engine';
import { Log } from '../core/Log.ts';
import { dot, length, minus } from './mathCore.ts';

const side = (a: Point, b: Point, p: Point): number => a.x * (p.y - b.y) + b.x * (a.y - p.y) + p.x * (b.y - a.y);
/** By the sign of the whole part, 0 counting as positive; two zeros lie on the line itself. */
const isOneSide = (s: number, t: number): boolean => (s ^ t) >= 0 && !(s === 0 && t === 0);

export const MathLineUtils = {
  /** Segments on one line always count as crossing. */
  isLineSegmentCross: (a: Point, b: Point, c: Point, d: Point): boolean =>
    !isOneSide(side(a, b, c), side(a, b, d)) && !isOneSide(side(c, d, a), side(c, d, b)),
  /** Rounded down to whole numbers; nothing for segments on one line. */
  getCrossPoint(a: Point, b: Point, c: Point, d: Point): Point | null {
    const [u, v] = [minus(b, a), minus(d, c)];
    const area = u.x * v.y - u.y * v.x;
    if (area === 0 || !MathLineUtils.isLineSegmentCross(a, b, c, d)) return null;
    // divided last, so that a whole number stays one
    const part = (c.x - a.x) * v.y - (c.y - a.y) * v.x;
    return { x: Math.floor(a.x + (part * u.x) / area), y: Math.floor(a.y + (part * u.y) / area) };
  },
  /** Only asks for the box that the segment spans. */
  isPointOnSegment: (p: Point, a: Point, b: Point): boolean =>
    p.x >= Math.min(a.x, b.x) && p.x <= Math.max(a.x, b.x) && p.y >= Math.min(a.y, b.y) && p.y <= Math.max(a.y, b.y),
  isLineSegCrossLineSegList: (a: Point, b: Point, points: Point[]): boolean =>
    points.some((point, i) => i > 0 && MathLineUtils.isLineSegmentCross(a, b, points[i - 1], point)),
  /** Sums how far a polyline turns. */
  isLineAllChangeAngleLessThan(points: Point[], maxDegrees: number): boolean {
    if (points.length < 2) {
      Log.error('LineUtils 点的数量太少了');
      return true;
    }
    let turned = 0;
    for (let i = 2; i < points.length; i++) {
      const [u, v] = [minus(points[i - 1], points[i - 2]), minus(points[i], points[i - 1])];
      const lengths = length(u) * length(v);
      if (lengths) turned += Math.acos(Math.min(1, Math.max(-1, dot(u, v) / lengths)));
    }
    return (turned * 180) / Math.PI < maxDegrees;
  },
};
