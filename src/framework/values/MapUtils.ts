export const MapUtils = {
  getKeyCount: (object: object): number => Object.keys(object).length,
  /** Puts B into A; B's values win. */
  merge<K, V>(mapA: Map<K, V>, mapB: ReadonlyMap<K, V>): void {
    for (const [key, value] of mapB) mapA.set(key, value);
  },
};
