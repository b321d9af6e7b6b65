/*
 * Puts the methods of web storage over a map, so a caller who passes one in shares its contents.
 */
import type { storage } from '../src/engine/storage.ts';

/** A device whose storage holds these texts. */
export const deviceWith = (texts = new Map<string, string>()): NonNullable<typeof storage.place> => ({
  // With `??` a stored empty text stays a text; only a missing key gives null.
  getItem: key => texts.get(key) ?? null,
  setItem: (key, text) => void texts.set(key, text),
  removeItem: key => void texts.delete(key),
  clear: () => texts.clear(),
  key: index => [...texts.keys()][index] ?? null,
});
