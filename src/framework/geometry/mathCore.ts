import type { Point } from '#engine';
import { Log } from '../core/Log.ts';

/** Low and high, or a start and an end. */
export type Range = readonly number[];

const std = (value: number, turn: number): number =>
  value < 0 ? (value % turn) + turn : value > turn ? value % turn : value;
const inOrder = (a: number, b: number): [number, number] => (a < b ? [a, b] : [b, a]);

const Radian2Angle = (radians: number): number => (radians * 180) / Math.PI;
const Angle2Radian = (degrees: number): number => (degrees * Math.PI) / 180;
const StdAngle = (degrees: number): number => std(degrees, 360);
const StdRadian = (radians: number): number => std(radians, 2 * Math.PI);
const smoothClose = (a: number | null | undefined, b: number | null | undefined, k: number): number =>
  a == null || b == null ? 0 : a + (b - a) * k;

/** What `MathUtils` and `Math2DUtils` share; their messages bear their own names. Angles are degrees. */
export const mathCore = (name: string) => ({
  Radian2Angle,
  Angle2Radian,
  StdAngle,
  StdRadian,
  smoothClose,
  /** Above −180, up to 180. */
  StdSignAngle(degrees: number): number {
    const angle = StdAngle(degrees);
    return angle > 180 ? angle - 360 : angle;
  },
  /** Folded onto the right half-plane. */
  StdAngleRight(degrees: number): number {
    const angle = StdAngle(degrees);
    if (angle <= 90) return angle;
    if (angle > 270) return angle - 360;
    if (angle > 90) return 180 - angle;
    Log.warn(`[${name}] 未考虑情况,angle = `, degrees);
    return degrees;
  },
  StdAngleRange: ([a, b]: Range): [number, number] => inOrder(StdAngle(a), StdAngle(b)),
  StdRadianRange: ([a, b]: Range): [number, number] => inOrder(StdRadian(a), StdRadian(b)),
  pointRoundPoint(point: Point, centre: Point, radians: number): Point {
    const [x, y] = [point.x - centre.x, point.y - centre.y];
    const [cos, sin] = [Math.cos(radians), Math.sin(radians)];
    return { x: x * cos - y * sin + centre.x, y: x * sin + y * cos + centre.y };
  },
  smoothClosePos: (p: Point, q: Point, k: number): Point => ({
    x: smoothClose(p.x, q.x, k),
    y: smoothClose(p.y, q.y, k),
  }),
  /** Slope and intercept of the line through (x1, y1) and (x2, y2). */
  calLineParam([x1, x2]: Range, [y1, y2]: Range): [number, number] | null {
    if (x1 === x2) {
      Log.error(`${name} 线性方程两个点的参数不对:range1[0] == range1[1] `);
      return null;
    }
    const slope = (y2 - y1) / (x2 - x1);
    return [slope, y2 - slope * x2];
  },
  /** The turn from a to b in the given direction; a full one when they are equal. */
  diffAngle(a: number, b: number, clockwise = false): number {
    const [from, to] = [StdAngle(a), StdAngle(b)];
    if (clockwise) return from > to ? to - from : to - from - 360;
    return to > from ? to - from : to + 360 - from;
  },
  /** A high of −1 means no upper limit. */
  isNumberInRange001(value: number, [low, high]: Range): boolean {
    if (low > high) {
      Log.warn(`[${name}] isNumberInRange001 range[0] > range[1]`);
      return false;
    }
    return value >= low && (high === -1 || value <= high);
  },
});

export const length = ({ x, y }: Point): number => Math.hypot(x, y);
export const plus = (a: Point, b: Point): Point => ({ x: a.x + b.x, y: a.y + b.y });
export const minus = (a: Point, b: Point): Point => ({ x: a.x - b.x, y: a.y - b.y });
export const times = ({ x, y }: Point, k: number): Point => ({ x: x * k, y: y * k });
export const dot = (u: Point, v: Point): number => u.x * v.x + u.y * v.y;
export const slope = (a: Point, b: Point): number => (b.y - a.y) / (b.x - a.x);
