import { Log } from '../core/Log.ts';
import { RandomUtils } from './RandomUtils.ts';

/** Without bounds a fraction, with one 0 to it, with two from one to the other, both included. */
const rand = (min?: number | null, max?: number | null): number => {
  if (min == null && max == null) return RandomUtils.rand();
  const [low, high] = max == null ? [0, min!] : [min ?? 0, max];
  if (!Number.isInteger(low) || !Number.isInteger(high)) Log.error(`错误的参数：min:${min} max:${max}`);
  return Math.floor(RandomUtils.rand() * (high - low + 1) + low);
};
const randomOneWord = (): string => String.fromCharCode((rand(0, 1) === 1 ? 'A' : 'a').charCodeAt(0) + rand(0, 25));

/** Distinct indexes, drawn by weight; one of weight 0 only fills up. */
const randomListByWeightArray = (weights: readonly number[], count = 1): number[] => {
  let end = 0;
  const spans = weights.map((weight, index) => ({ index, start: end, end: (end += weight) }));
  const taken: number[] = [];
  for (let tries = weights.length + 11; tries > 0 && taken.length < count; tries--) {
    const hit = RandomUtils.randFloat(0, end);
    const at = spans.findIndex(span => span.start < hit && hit < span.end);
    if (at >= 0) taken.push(spans.splice(at, 1)[0].index);
  }
  return [...taken, ...spans.slice(0, Math.max(0, count - taken.length)).map(span => span.index)];
};

/** The newer dice: bounds are included. */
export const Random2DUtils = {
  random: RandomUtils.rand,
  rand,
  randInt: rand,
  randFloat: RandomUtils.randFloat,
  randTwoDifferentInt(a: number, b: number): [number, number] {
    const [low, high] = [Math.min(a, b), Math.max(a, b)];
    if (high - low + 1 < 2) {
      Log.error('max - min +1 < 2', low, high);
      return [0, 0];
    }
    const first = rand(low, high);
    for (let tries = 0; tries <= 200; tries++) {
      const second = rand(low, high);
      if (second !== first) return [first, second];
    }
    Log.error('RandomUtils 随机200次都是重复,出错:', low, high);
    return [0, 0];
  },
  /** A value of the areas, each without its front and back ends. */
  randArea<T>(areas: readonly (readonly T[])[], [front, back]: readonly number[] = [0, 0]): T | null {
    const isWide = ([first, second]: readonly T[]) =>
      Math.abs(Number(first) - Number(second)) >= Math.abs(front - back);
    return RandomUtils.randArrayVal(areas.filter(isWide).flatMap(area => area.slice(front, area.length - back)));
  },
  randomWords: (minCount = 1, maxCount = 1): string =>
    Array.from({ length: rand(minCount, maxCount) }, randomOneWord).join(''),
  randomOneWord,
  randomArrayVal<T>(list?: readonly T[] | null): [number, T] | [null, null] {
    if (!list) {
      Log.error('[RandomUtils] arr == null');
      return [null, null];
    }
    const index = rand(0, list.length - 1);
    return [index, list[index]];
  },
  /** Rows drawn by the weight that they hold under a field. */
  randomVOListByVOList: <K extends string, T extends Record<K, number>>(rows: readonly T[], field: K, count = 1): T[] =>
    randomListByWeightArray(
      rows.map(row => row[field]),
      count,
    ).map(index => rows[index]),
  randomListByWeightArray,
};
