/*
 * Supplies defaults, deep copies of plain data, and text packing that is handed on to Hauffman.
 */
import { Hauffman } from '../words/Hauffman.ts';

export const Data2DUtils = {
  /** The default for what is absent or not a number; 0, false and "" stay. */
  getSafeValue: <T>(value: T | null | undefined, fallback: T): T =>
    value == null || Number.isNaN(value) ? fallback : value,
  deepCopy<T>(value: T): T {
    if (typeof value !== 'object' || value === null) return value;
    if (Array.isArray(value)) return value.map(Data2DUtils.deepCopy) as T;
    // Own enumerable entries go into a new plain object, so class instances lose their prototype
    // and a Map comes out empty. Circular data would recurse without end.
    return Object.fromEntries(Object.entries(value).map(([key, own]) => [key, Data2DUtils.deepCopy(own)])) as T;
  },
  rleCompress: (text: string): string => new Hauffman().compress(text),
  rleDecompress: (text: string): string => new Hauffman().decompress(text),
};
