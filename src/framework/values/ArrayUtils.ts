import { Array2DUtils } from './Array2DUtils.ts';

/** The older list tools: those of `Array2DUtils` and some more. */
export const ArrayUtils = {
  ...Array2DUtils,
  removeFromLast: <T>(list: T[], count = 1): T[] => list.splice(Math.max(0, list.length - count)),
  isArrayValInsideOtherArray: (list: readonly unknown[], other: readonly unknown[]): boolean =>
    list.every(value => Array2DUtils.isInside(other, value)),
  clone1: <T>(list: readonly T[]): T[] => [...list],
  /** Chunks of one size without absent entries, the last one shorter. A size of 1 gives the list itself. */
  splitArray<T>(list: T[], size = 1): T[] | T[][] {
    if (size === 1) return list;
    return Array.from({ length: Math.ceil(list.length / size) }, (_, chunk) =>
      list.slice(chunk * size, (chunk + 1) * size).filter(value => value != null),
    );
  },
  /** Two elements are equal when their JSON is. */
  removeRepeatObj(list: unknown[]): void {
    const seen = new Set<string>();
    Array2DUtils.safeRemove(list, (_, value) => seen.size === seen.add(JSON.stringify(value)).size);
  },
  flip: <T>(list: readonly T[]): T[] => [...list].reverse(),
  arrayMultiConvertArrayOne: <T>(lists: readonly (readonly T[])[]): T[] => lists.flat() as T[],
  /** Takes the first element, not the last. */
  pop: <T>(list: T[]): T | undefined => list.shift(),
  /** The end is excluded. */
  createNumArr: (from: number, to: number): number[] =>
    Array.from({ length: Math.max(0, to - from) }, (_, i) => from + i),
  createSameValueArr: <T>(n: number, value: T): T[] => new Array<T>(n).fill(value),
  forEachList<T extends object>(
    list: readonly T[],
    onEntry?: ((index: number, key: string, value: unknown) => void) | null,
    onItem?: (index: number, item: T) => void,
  ): void {
    list.forEach((item, index) => {
      onItem?.(index, item);
      if (onEntry) for (const [key, value] of Object.entries(item)) onEntry(index, key, value);
    });
  },
};
