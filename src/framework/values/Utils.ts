import { Log } from '../core/Log.ts';
import { Random2DUtils } from './Random2DUtils.ts';
import { RandomUtils } from './RandomUtils.ts';

export const Utils = {
  rand: Random2DUtils.rand,
  randFloat: RandomUtils.randFloat,
  isHitRate: (rate?: number | null): boolean => RandomUtils.isHitRate(rate, RandomUtils.rand),
  /** An id of the pairs [id, weight]. */
  randomInArrayByWeight<T>(pairs: readonly (readonly [T, number])[]): T | null {
    let left = Random2DUtils.rand(
      1,
      pairs.reduce((sum, [, weight]) => sum + weight, 0),
    );
    const pair = pairs.find(([, weight]) => (left -= weight) <= 0);
    if (pair) return pair[0];
    Log.error('Utils.61 出问题了，随不到东西');
    return null;
  },
  isColorEqual: (a: number, b: number): boolean => a === b,
  /** A build that runs outside a browser; this one never does. */
  isMobile: (): boolean => false,
};
