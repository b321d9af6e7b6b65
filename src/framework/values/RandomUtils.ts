/*
 * Draws fractions, whole numbers, list elements and weighted indexes. They build on one fraction
 * taken from a sine, while isHitRate uses Math.random unless it is given another draw. Whole
 * numbers come from randInt, whose excluded maximum lets a list's length serve directly as the
 * bound.
 */
import { type Box, clock, type Point } from '#engine';
import { Log } from '../core/Log.ts';
import { looseEqual } from './looseEqual.ts';

/** From 0 up to 1: the later digits of a sine of the time. */
const rand = (): number => Number(`0.${String(Math.sin(clock.now() + 100 * Math.random())).slice(6)}`);
/** The maximum never comes out; `Random2DUtils` includes it. */
const randInt = (min: number, max: number): number => Math.floor(min + (max - min) * rand());
/**
 * The added 1 brings the maximum into reach: 5 and 7 draw from 5, 6 and 7.
 */
const getRandIntInRange = (min: number, max: number): number => randInt(min, max + 1);

/** The older dice. */
export const RandomUtils = {
  rand,
  randInt,
  getRandIntInRange,
  // The bounds may come in either order.
  randFloat: (a: number, b: number): number => Math.min(a, b) + rand() * Math.abs(a - b),
  /** A colour whose absent channels are drawn. */
  randC3b: (red = 0, green = 0, blue = 0): number =>
    [red, green, blue].reduce((color, channel) => color * 256 + (channel || randInt(0, 255)), 0),
  /** Shuffles in place. */
  randSortArray(list: unknown[]): void {
    if (!Array.isArray(list)) return;
    for (let i = 0; i < list.length; i++) {
      // The partner is drawn from the whole list and may be the element itself, which then stays
      // for this step.
      const other = randInt(0, list.length);
      [list[i], list[other]] = [list[other], list[i]];
    }
  },
  // An empty list gives null, and so does a drawn element that is undefined.
  randArrayVal: <T>(list: readonly T[]): T | null => list[randInt(0, list.length)] ?? null,
  randDicVal: <T>(dict: Record<string, T>): T | null => RandomUtils.randArrayVal(Object.values(dict)),
  /** An index, drawn by weight. */
  randomWeight<T>(items: readonly T[], weightOf: (item: T) => number = Number): number | null {
    const weights = items.map(weightOf);
    const total = weights.reduce((sum, weight) => sum + weight, 0);
    const hit = rand();
    let sum = 0;
    // Weights 3, 0, 2 reach 0.6, 0.6 and 1 of the total, so a hit of 0.7 gives index 2. A weight
    // of 0 adds nothing and is passed over. If the total is 0, the division gives NaN, no
    // comparison holds, and the error path returns null.
    const index = weights.findIndex(weight => (sum += weight) / total > hit);
    if (index >= 0) return index;
    Log.error('[RandomUtils] 失败');
    return null;
  },
  isHitRandom: (chance: number): boolean => rand() <= chance,
  getRandExclInt(min: number, max: number, excluded?: readonly unknown[] | null): number | null {
    if (!Array.isArray(excluded) || !excluded.length) return getRandIntInRange(min, max);
    // Lists the whole range first, so a single draw is enough; with everything excluded the result
    // is null.
    const left = Array.from({ length: max - min + 1 }, (_, i) => min + i);
    return RandomUtils.randArrayVal(left.filter(value => !excluded.some(other => looseEqual(other, value))));
  },
  // Offsets are whole numbers below a whole width and height, so the far edges do not come out.
  randomPosAtRect: ({ x, y, width, height }: Box): Point => ({ x: x + randInt(0, width), y: y + randInt(0, height) }),
  isHitRate: (rate?: number | null, draw: () => number = Math.random): boolean => {
    if (rate == null) Log.info('RandomUtils.lua rate = nil');
    const chance = rate ?? 0;
    // Above 1 it hits without drawing, below 0 it misses without drawing.
    return chance > 1 || (chance >= 0 && draw() <= chance);
  },
};
