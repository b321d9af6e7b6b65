/*
 * Gathers plane geometry and number helpers on top of the shared core from mathCore. Polygons are
 * plain lists of points that close by themselves, and the area and the crossing tests both walk
 * them edge by edge.
 */
import type { Point } from '#engine';
import { MathLineUtils } from './MathLineUtils.ts';
import { dot, length, mathCore, type Range, slope } from './mathCore.ts';

const core = mathCore('MathUtils');
/**
 * Drops null and undefined but keeps 0.
 */
const present = (values: (number | null | undefined)[]) => values.filter(value => value != null);
const cross = (u: Point, v: Point): number => u.x * v.y - v.x * u.y;
/**
 * The remainder joins the last point to the first: three points give 0-1, 1-2 and 2-0.
 */
const edges = (points: Point[]): [Point, Point][] => points.map((point, i) => [point, points[(i + 1) % points.length]]);

/**
 * Each edge must have the other's ends on different sides or touch them. The last condition rules
 * out edges on one line, where every side is 0.
 */
const edgesCross = ([a, b]: [Point, Point], [c, d]: [Point, Point]): boolean => {
  const side = (p: Point, q: Point, r: Point) => cross({ x: q.x - p.x, y: q.y - p.y }, { x: r.x - p.x, y: r.y - p.y });
  return side(a, b, c) * side(a, b, d) <= 0 && side(c, d, a) * side(c, d, b) <= 0 && side(a, b, c) !== side(a, b, d);
};
/**
 * Counts the edges to the right of the point at its height; an odd number means inside.
 */
const isInside = (point: Point, polygon: Point[]): boolean =>
  edges(polygon).filter(([a, b]) => a.y > point.y !== b.y > point.y && point.x < a.x + (point.y - a.y) / slope(a, b))
    .length %
    2 ===
  1;

/** Angles, lines and clamping; angles in degrees, counter-clockwise. */
export const MathUtils = {
  ...core,
  // The range may be given in either order: 12 in [10, 0] gives 10.
  fixNumberInRange: (value: number, [a, b]: Range): number => Math.min(Math.max(value, Math.min(a, b)), Math.max(a, b)),
  /** The signed shortest turn from a to b. */
  StdSubAngleFindMinAngle(a: number, b: number): number {
    // From 350 to 10 the difference is -340, which becomes a turn of 20.
    const turn = core.StdAngle(b) - core.StdAngle(a);
    if (turn > 180) return turn - 360;
    return turn < -180 ? turn + 360 : turn;
  },
  calLineParam2: (p1: Point, p2: Point): [number, number] => [slope(p1, p2), p2.y - slope(p1, p2) * p2.x],
  calLineY: (p1: Point, p2: Point, x: number): number => slope(p1, p2) * (x - p2.x) + p2.y,
  dot,
  cross,
  getVectorAngleCos: (u: Point, v: Point): number => dot(u, v) / (length(u) * length(v)),
  /** Positive for counter-clockwise order. */
  getPolygonArea: (points: Point[]): number => edges(points).reduce((sum, [a, b]) => sum + cross(a, b), 0) / 2,
  // Zero counts as positive, unlike with Math.sign.
  signum: (x: number): number => (x < 0 ? -1 : 1),
  safeMin(...values: (number | null | undefined)[]): number | null {
    const list = present(values);
    // Math.min of nothing would be Infinity.
    return list.length ? Math.min(...list) : null;
  },
  safeMax(...values: (number | null | undefined)[]): number | null {
    const list = present(values);
    return list.length ? Math.max(...list) : null;
  },
  isLineSegmentCross: MathLineUtils.isLineSegmentCross,
  /** A closed ribbon along the points. */
  getPolyListByChainPosList: (points: Point[], thickness = 1): Point[] => [
    ...points,
    ...points.map(({ x, y }) => ({ x, y: y + thickness })).reverse(),
  ],
  isLineSegmentListCross(chainA: Point[], chainB: Point[]): boolean {
    const [a, b] = [chainA, chainB].map(chain => MathUtils.getPolyListByChainPosList(chain));
    // The inside tests catch a ribbon that lies wholly within the other, where no edges cross. As
    // ribbons are 1 high, chains that pass closer than that count as crossing.
    return (
      edges(a).some(edge => edges(b).some(other => edgesCross(edge, other))) || isInside(a[0], b) || isInside(b[0], a)
    );
  },
};
