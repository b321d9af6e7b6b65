/*
 * Plane geometry helpers built on the shared core: the object spreads in the functions made for
 * the name 'MathUtils', then adds line, vector, polygon and null-tolerant min and max functions.
 * Two chains of points are compared by turning both into closed ribbons and giving those to the
 * engine's polygon test.
 */
import { type Point, polygonsMeet } from '#engine';
import { MathLineUtils } from './MathLineUtils.ts';
import { dot, length, mathCore, type Range, slope } from './mathCore.ts';

const core = mathCore('MathUtils');
const present = (values: (number | null | undefined)[]) => values.filter(value => value != null);
const cross = (u: Point, v: Point): number => u.x * v.y - v.x * u.y;

/** Angles, lines and clamping; angles in degrees, counter-clockwise. */
export const MathUtils = {
  ...core,
  // The bounds may come in either order: 50 in [10, 0] gives 10, because the smaller bound is
  // taken as the floor and the larger as the ceiling.
  fixNumberInRange: (value: number, [a, b]: Range): number => Math.min(Math.max(value, Math.min(a, b)), Math.max(a, b)),
  /** The signed shortest turn from a to b. */
  StdSubAngleFindMinAngle(a: number, b: number): number {
    // Both angles are first brought into 0 to 360, so one correction by 360 is enough: 10 to 350
    // gives 340, then -20. Exactly 180 keeps its sign.
    const turn = core.StdAngle(b) - core.StdAngle(a);
    if (turn > 180) return turn - 360;
    return turn < -180 ? turn + 360 : turn;
  },
  // The two points must differ in x, since the slope divides by that difference.
  calLineParam2: (p1: Point, p2: Point): [number, number] => [slope(p1, p2), p2.y - slope(p1, p2) * p2.x],
  calLineY: (p1: Point, p2: Point, x: number): number => slope(p1, p2) * (x - p2.x) + p2.y,
  dot,
  cross,
  // Both vectors need a length above zero, or the division gives NaN.
  getVectorAngleCos: (u: Point, v: Point): number => dot(u, v) / (length(u) * length(v)),
  /** Positive for counter-clockwise order. */
  getPolygonArea: (points: Point[]): number =>
    points.reduce((sum, point, i) => sum + cross(point, points[(i + 1) % points.length]), 0) / 2,
  // Zero counts as positive, so the result is 1 or -1 and can be used as a factor.
  signum: (x: number): number => (x < 0 ? -1 : 1),
  safeMin(...values: (number | null | undefined)[]): number | null {
    const list = present(values);
    // Math.min of nothing is Infinity, so a list without numbers gives null instead.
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
  // The ribbons use the default thickness of 1 towards higher y, so chains closer than that in y
  // can meet without their lines crossing.
  isLineSegmentListCross: (chainA: Point[], chainB: Point[]): boolean =>
    polygonsMeet(MathUtils.getPolyListByChainPosList(chainA), MathUtils.getPolyListByChainPosList(chainB)),
};
