/*
 * Searches, trims, chunks, sorts and draws from lists. Lookups and duplicate checks go through
 * keyOf, so they share one loose idea of equality. Where the whole contents of a list are
 * replaced, splice writes them into the same array, so other holders of that array see the change.
 * Random picks rest on the dice of the neighbouring modules.
 */
import { Log } from '../core/Log.ts';
import { looseEqual } from './looseEqual.ts';
import { Random2DUtils } from './Random2DUtils.ts';
import { RandomUtils } from './RandomUtils.ts';
import { Utils } from './Utils.ts';

/**
 * Absence is null and not -1. Compare the result with null, since 0 is a valid place and falsy.
 */
const keyOf = (list: readonly unknown[], value: unknown): number | null => {
  const index = list.findIndex(other => looseEqual(other, value));
  return index < 0 ? null : index;
};
const isInside = (list: readonly unknown[], value: unknown): boolean => keyOf(list, value) !== null;
const swap = (list: unknown[], i: number, j: number): void => {
  if (i !== j) [list[i], list[j]] = [list[j], list[i]];
};
/**
 * The other list must not be the list itself: the loop would also visit what it has just pushed.
 */
const merge = <T>(list: T[], other?: readonly T[] | null): void => {
  for (const value of other ?? []) list.push(value);
};
const pushNoRepeat = <T>(list: T[], value: T): void => {
  if (!isInside(list, value)) list.push(value);
};

/** Lists; elements are compared loosely. */
export const Array2DUtils = {
  keyOf,
  isInside,
  swap,
  merge,
  pushNoRepeat,
  filter: <T>(list: readonly T[], keep: (value: T, index: number) => boolean): T[] => list.filter(keep),
  filterFirst: <T>(list: readonly T[], keep: (value: T, index: number) => boolean): T | undefined => list.find(keep),
  /** Removes all that match, in place. */
  safeRemove<T>(list: T[] | null | undefined, drop: (index: number, value: T) => boolean): void {
    // The filter has finished before splice empties the list, so drop sees the indexes of the
    // untouched list.
    if (list) list.splice(0, list.length, ...list.filter((value, index) => !drop(index, value)));
    else Log.error('[ArrayUtils] array == null');
  },
  /** The ids of the pairs [id, chance in ten-thousandths] that came out. */
  caculateFinalId: <T>(pairs: readonly (readonly [T, number])[]): T[] =>
    pairs.filter(([, chance]) => chance / 10000 > Utils.rand()).map(([id]) => id),
  concat: <T>(list: readonly T[], ...more: (readonly T[])[]): T[] => list.concat(...more),
  // Copies from the first list into the second. Repeats within the source fall out too, because
  // each push is seen by the next check.
  concatNoRepeat<T>(source: readonly T[], target: T[]): void {
    for (const value of source) pushNoRepeat(target, value);
  },
  insert<T>(list: T[], index: number, value: T): void {
    list.splice(index, 0, value);
  },
  // Returns the elements taken out, not what is left.
  remove: <T>(list: T[], index: number, count = 1): T[] => list.splice(index, count),
  removeVal<T>(list: T[], value: T): void {
    // Removes the first match; later equal elements stay, and an absent value changes nothing.
    const index = keyOf(list, value);
    if (index !== null) list.splice(index, 1);
  },
  /** Keeps only what lies between the two places, both included; negative ones count from the end. */
  removeFronIndex(list: unknown[], from: number, to = list.length): void {
    // For five elements, from 1 and to -2 become 1 and 3, and slice(1, 4) keeps the middle three.
    // The default end lies past the list, which slice cuts off.
    const place = (index: number) => (index < 0 ? list.length + index : index);
    list.splice(0, list.length, ...list.slice(place(from), place(to) + 1));
  },
  swap2<T>(grid: T[][], row1: number, col1: number, row2: number, col2: number): void {
    [grid[row1][col1], grid[row2][col2]] = [grid[row2][col2], grid[row1][col1]];
  },
  /** Deep, through JSON. */
  clone<T>(list?: readonly T[] | null): T[] {
    // JSON turns undefined elements into null and dates into texts, and it throws on circular
    // references.
    if (list) return JSON.parse(JSON.stringify(list));
    Log.warn('[ArrayUtils] array == null');
    return [];
  },
  sort: <T>(list: T[], compare: (a: T, b: T) => number): T[] => list.sort(compare),
  bubbleSort<T>(list: T[], shouldSwap: (left: T, right: T) => boolean): T[] {
    // A pass carries the element that belongs last up to end, so the next pass can stop one place
    // earlier.
    for (let end = list.length - 1; end > 0; end--)
      for (let i = 0; i < end; i++) if (shouldSwap(list[i], list[i + 1])) swap(list, i, i + 1);
    return list;
  },
  Max<T>(list: readonly T[] | null | undefined, replace: (best: T, candidate: T) => boolean): T | null {
    // The first element starts as best, and a candidate takes over when replace returns true. With
    // a strict comparison the earliest of equal elements wins.
    if (list?.length) return list.reduce((best, candidate) => (replace(best, candidate) ? candidate : best));
    Log.error(list ? 'arr.length === 0' : 'arr == null');
    return null;
  },
  /** Chunks of one size, the last one filled up. A size of 1 gives the list itself. */
  splitArray<T>(list: T[], size = 1): T[] | (T | undefined)[][] {
    if (size === 1) return list;
    return Array.from({ length: Math.ceil(list.length / size) }, (_, chunk) =>
      Array.from({ length: size }, (_, i) => list[chunk * size + i]),
    );
  },
  randomListByWeightArray: Random2DUtils.randomListByWeightArray,
  /** An id of the pairs [id, weight]. */
  getNumByWeight<T>(pairs: readonly (readonly [T, number])[]): T | undefined {
    let left = pairs.reduce((sum, [, weight]) => sum + weight, 0);
    const hit = Utils.rand(left);
    return pairs.find(([, weight]) => hit >= (left -= weight))?.[0];
  },
  removeRepeat(list: unknown[]): void {
    // The first of equal elements survives, in the old order: 1, "1", 2 becomes 1, 2.
    const firsts: unknown[] = [];
    for (const value of list) pushNoRepeat(firsts, value);
    list.splice(0, list.length, ...firsts);
  },
  /** Shuffles in place. */
  randomIndex: RandomUtils.randSortArray,
  // The older randInt leaves out its maximum, so the length is the right bound here. An empty list
  // gives undefined.
  randomVal: <T>(list: readonly T[]): T | undefined => list[RandomUtils.randInt(0, list.length)],
  /** Some elements in random order; without a count all. */
  randomValList<T>(list: readonly T[], count = 0): T[] {
    // The limit concerns the length of the list, not the count: 31 elements give an empty result
    // even when one is wanted.
    if (list.length > 30) {
      Log.error('ArrayUtils 数组长度过长');
      return [];
    }
    // The shuffle works in place, so a copy protects the caller's order.
    const shuffled = [...list];
    RandomUtils.randSortArray(shuffled);
    return shuffled.slice(0, count || list.length);
  },
  /** Exchanges a value with the first one. */
  frontVal<T>(list: T[], value: T): void {
    // An absent value falls back to place 0, and the swap of 0 with 0 does nothing.
    swap(list, keyOf(list, value) ?? 0, 0);
  },
};
