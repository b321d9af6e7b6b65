/*
 * Checks the dice by drawing often and looking at which results occur, since single results cannot
 * be foreseen. Cases that log an error announce it through expectErrors before they run, and two
 * of them then compare the logged lines.
 */
import { expect, test } from 'vitest';
import { expectErrors, logged } from '../../../tests/log.ts';
import { Array2DUtils } from './Array2DUtils.ts';
import { Random2DUtils } from './Random2DUtils.ts';
import { RandomUtils } from './RandomUtils.ts';
import { Utils } from './Utils.ts';

/**
 * Returns the distinct results in sorted order. Even a result with a chance of one in ten is
 * missed by 500 draws with a probability of only about 10 to the power of -23.
 */
const drawn = (draw: () => unknown) => [...new Set(Array.from({ length: 500 }, draw))].sort();

test('fractions are spread evenly', () => {
  const tenths = new Array(10).fill(0);
  for (let i = 0; i < 20000; i++) tenths[Math.floor(RandomUtils.rand() * 10)]++;
  // About 2000 draws fall into a tenth, with a standard deviation near 42, so a margin of 300
  // leaves chance failures practically out.
  for (const count of tenths) expect(Math.abs(count - 2000)).toBeLessThan(300);
});

test('only the newer dice include the maximum', () => {
  expect(drawn(() => RandomUtils.randInt(0, 3))).toEqual([0, 1, 2]);
  expect(drawn(() => Random2DUtils.randInt(0, 3))).toEqual([0, 1, 2, 3]);
  // A single argument is the maximum, and the draw starts at 0.
  expect(drawn(() => Random2DUtils.randInt(2))).toEqual([0, 1, 2]);
  expect(drawn(() => RandomUtils.getRandIntInRange(5, 7))).toEqual([5, 6, 7]);
  // The text "2" excludes the number 2.
  expect(drawn(() => RandomUtils.getRandExclInt(1, 3, ['2']))).toEqual([1, 3]);
  expect(RandomUtils.getRandExclInt(1, 3, [1, 2, 3])).toBeNull();
  expect(drawn(() => Random2DUtils.randomArrayVal(['a', 'b'])[1])).toEqual(['a', 'b']);
});

test('weights decide, and a weight of 0 only fills up', () => {
  expectErrors('[RandomUtils] 失败');
  // Looks at the first index alone: index 1 has an empty span that no draw can hit.
  const first = drawn(() => Random2DUtils.randomListByWeightArray([3, 0, 2])[0]);
  expect(first).toEqual([0, 2]);
  // With a total of 0 no draw hits, and the result is filled from the front.
  expect(Random2DUtils.randomListByWeightArray([0, 0], 1)).toEqual([0]);
  expect(Random2DUtils.randomListByWeightArray([3, 0, 2], 3).sort()).toEqual([0, 1, 2]);
  // Asking for five out of two gives both indexes once.
  expect(Random2DUtils.randomListByWeightArray([1, 1], 5).sort()).toEqual([0, 1]);
  const pairs = [
    ['often', 9],
    ['never', 0],
    ['rarely', 1],
  ] as const;
  // Draws run from 1 to 10: 1 to 9 give the first id, 10 passes the weight of 0 and gives the
  // last.
  expect(drawn(() => Utils.randomInArrayByWeight(pairs))).toEqual(['often', 'rarely']);
  expect(RandomUtils.randomWeight([0, 0])).toBeNull();
  expect(logged).toEqual(['[RandomUtils] 失败']);
});

test('two different numbers', () => {
  expectErrors('max - min +1 < 2');
  // The bounds are given in reverse and sorted inside.
  expect(drawn(() => Random2DUtils.randTwoDifferentInt(4, 3).join())).toEqual(['3,4', '4,3']);
  expect(Random2DUtils.randTwoDifferentInt(4, 4)).toEqual([0, 0]);
  expect(logged).toEqual(['max - min +1 < 2 4 4']);
});

test('chances', () => {
  expect([1, 1.5, -0.1].map(rate => Utils.isHitRate(rate))).toEqual([true, true, false]);
  expect(drawn(() => RandomUtils.isHitRate(0.5))).toEqual([false, true]);
});

test('random lists have no repeats and a limit', () => {
  expectErrors('数组长度过长');
  const list = [1, 2, 3, 4];
  expect(Array2DUtils.randomValList(list).sort()).toEqual(list);
  // The elements differ, so three distinct values prove that no place was drawn twice.
  expect(new Set(Array2DUtils.randomValList(list, 3)).size).toBe(3);
  // 31 is the shortest length over the limit.
  expect(Array2DUtils.randomValList(new Array(31).fill(0), 1)).toEqual([]);
});
