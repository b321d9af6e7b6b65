import type { Point } from '#engine';
import { slope } from './mathCore.ts';
import { PointUtils } from './PointUtils.ts';

export const Vector2DUtils = {
  getVector: PointUtils.getVector,
  getTwoPosDistance: PointUtils.getDisatance,
  /** The direction from a to b in degrees. */
  getAngle: (a: Point, b: Point): number => PointUtils.getAngleByVector(PointUtils.getVector(a, b)),
  /** The steepness of the line, whichever way it runs. */
  getTwoPosRadian: (a: Point, b: Point): number => Math.atan(slope(a, b)),
};
