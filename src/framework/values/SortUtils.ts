import { Array2DUtils } from './Array2DUtils.ts';

export const SortUtils = {
  /** Compares every pair, the earlier element first. */
  BubbleSort<T>(list: T[], shouldSwap: (a: T, b: T) => boolean): void {
    for (let i = 0; i < list.length; i++)
      for (let j = i + 1; j < list.length; j++) if (shouldSwap(list[i], list[j])) Array2DUtils.swap(list, i, j);
  },
};
