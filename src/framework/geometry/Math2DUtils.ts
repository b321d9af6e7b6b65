import type { Point } from '#engine';
import { Log } from '../core/Log.ts';
import { mathCore, type Range, slope } from './mathCore.ts';
import { PointUtils } from './PointUtils.ts';

/** The newer twin of `MathUtils`: it refuses a range whose bounds are swapped. */
export const Math2DUtils = {
  ...mathCore('Math2DUtils'),
  fixNumberInRange(value: number, [low, high]: Range): number {
    if (low > high) {
      Log.warn('[Math2DUtils] range[0] > range[1]');
      return value;
    }
    return Math.min(Math.max(value, low), high);
  },
  vector2Radian: (v: Point): number => Math.atan2(v.y, v.x),
  vector2Angle: PointUtils.getAngleByVector,
  vectorToVectorUnit: PointUtils.vectorToVectorUnit,
  extendVectorToLen: PointUtils.extendVectorToLen,
  /** The height at x of the line through two points. */
  line: (x: number, p1: Point, p2: Point): number => slope(p1, p2) * (x - p1.x) + p1.y,
};
