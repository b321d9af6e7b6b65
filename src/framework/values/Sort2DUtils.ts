export const Sort2DUtils = {
  /** In place; with a strict comparison equal elements keep their order. */
  insertionSort<T>(list: T[], shouldShift: (previous: T, current: T) => boolean): T[] {
    for (let i = 1; i < list.length; i++) {
      const current = list[i];
      let at = i;
      for (; at > 0 && shouldShift(list[at - 1], current); at--) list[at] = list[at - 1];
      list[at] = current;
    }
    return list;
  },
};
