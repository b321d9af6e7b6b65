/*
 * Pins the edge cases of the geometry helpers with small numbers that can be checked by hand:
 * angles at full and half turns, unusual range bounds, crossing lines, and points on their way or
 * turned about a centre. The tests share just the point builder and keep no state between them.
 */
import { expect, test } from 'vitest';
import { MatrixUtils } from '../values/MatrixUtils.ts';
import { Math2DUtils } from './Math2DUtils.ts';
import { MathLineUtils } from './MathLineUtils.ts';
import { MathUtils } from './MathUtils.ts';
import { PointUtils } from './PointUtils.ts';

const p = (x: number, y: number) => ({ x, y });

test('angles', () => {
  // A negative angle gets a full turn added to its remainder, so -360 ends at 360, and 360 itself
  // stays because it is not above the turn. 720 is reduced to 0.
  expect([-30, -360, 0, 360, 370, 720].map(MathUtils.StdAngle)).toEqual([330, 360, 0, 360, 10, 0]);
  expect([270, 180].map(MathUtils.StdSignAngle)).toEqual([-90, 180]);
  // Angles on the left are mirrored across the vertical axis: 200 gives 180 - 200 = -20. Those
  // above 270 just lose a turn.
  expect([90, 100, 200, 300, -45].map(MathUtils.StdAngleRight)).toEqual([90, 80, -20, -60, -45]);
  // Equal angles mean a full turn, not none, with the sign showing the direction.
  expect([MathUtils.diffAngle(30, 30), MathUtils.diffAngle(30, 30, true)]).toEqual([360, -360]);
  expect([MathUtils.diffAngle(350, 10), MathUtils.diffAngle(10, 350, true)]).toEqual([20, -20]);
  const turns = [
    [10, 30],
    [30, 10],
    [10, 350],
    [0, 180],
    [350, 10],
  ].map(([a, b]) => MathUtils.StdSubAngleFindMinAngle(a, b));
  expect(turns).toEqual([20, -20, -20, 180, 20]);
});

test('ranges: only the older twin mends swapped bounds', () => {
  expect(MathUtils.fixNumberInRange(50, [10, 0])).toBe(10);
  expect(Math2DUtils.fixNumberInRange(50, [10, 0])).toBe(50);
  expect(MathUtils.isNumberInRange001(7, [-1, -1])).toBe(true);
  // The order of the bounds is checked before -1 is read as no limit, so a low of 0 is refused,
  // while [-1, -1] above passes.
  expect(MathUtils.isNumberInRange001(7, [0, -1])).toBe(false);
  expect([MathUtils.safeMin(null, 3, 1), MathUtils.safeMax(null)]).toEqual([1, null]);
});

test('segments and polygons', () => {
  expect(MathLineUtils.getCrossPoint(p(0, 0), p(10, 10), p(0, 10), p(10, 0))).toEqual(p(5, 5));
  expect(MathLineUtils.getCrossPoint(p(0, 0), p(22, 0), p(15, -5), p(15, 5))).toEqual(p(15, 0));
  expect(MathLineUtils.isLineSegmentCross(p(0, 0), p(2, 0), p(5, 0), p(7, 0))).toBe(true);
  expect(MathLineUtils.isLineSegmentCross(p(0, 0), p(10, 0), p(0, 5), p(10, 5))).toBe(false);
  // The corners run counter-clockwise, so the cross products 0, 1, 1 and 0 add up to 2, and half
  // of that is positive.
  expect(MathUtils.getPolygonArea([p(0, 0), p(1, 0), p(1, 1), p(0, 1)])).toBe(1);
  expect(MathUtils.isLineSegmentListCross([p(0, 0), p(9, 9)], [p(0, 9), p(9, 0)])).toBe(true);
  // The ribbons cover y from 0 to 1 and from 5 to 6, so they stay apart.
  expect(MathUtils.isLineSegmentListCross([p(0, 0), p(9, 0)], [p(0, 5), p(9, 5)])).toBe(false);
  // The chain has one right-angled corner, which lies between the limits 91 and 89.
  expect(MathLineUtils.isLineAllChangeAngleLessThan([p(0, 0), p(1, 0), p(1, 1)], 91)).toBe(true);
  expect(MathLineUtils.isLineAllChangeAngleLessThan([p(0, 0), p(1, 0), p(1, 1)], 89)).toBe(false);
});

test('points', () => {
  expect(PointUtils.getCurPosPercent(p(5, 0), p(0, 0), p(10, 0))).toBe(0.5);
  expect(PointUtils.getCurPosPercent(p(5, 5), p(0, 0), p(10, 20))).toBe(0.25);
  expect(PointUtils.extendVectorToLen(p(3, 4), 10)).toEqual(p(6, 8));
  const turned = MathUtils.pointRoundPoint(p(2, 1), p(1, 1), Math.PI / 2);
  // Rounding is needed because the cosine of a quarter turn is not exactly 0 in floating point.
  expect([turned.x, turned.y].map(Math.round)).toEqual([1, 2]);
  // Columns become rows with the lower entry first: 1 over 4 turns into [4, 1].
  expect(
    MatrixUtils.eyeMatToOpenGLMat([
      [1, 2, 3],
      [4, 5, 6],
    ]),
  ).toEqual([
    [4, 1],
    [5, 2],
    [6, 3],
  ]);
});
