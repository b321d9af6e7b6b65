/*
 * Passes on two helpers of NumUtils and adds a range check that includes both ends.
 */
import type { Range } from '../geometry/mathCore.ts';
import { NumUtils } from './NumUtils.ts';

export const Num2DUtils = {
  isInteger: NumUtils.isInteger,
  formatOccupyPlace: NumUtils.formatOccupyPlace,
  isInRange: (value: number, [low, high]: Range): boolean => low <= value && value <= high,
};
