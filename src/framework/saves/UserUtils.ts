/*
 * Keeps texts, numbers, flags and JSON values in the device's storage under plain keys. The typed
 * readers go through getVal and treat an empty text like a missing one, so the fallback answers
 * for both.
 */
import { storage } from '#engine';
import { Log } from '../core/Log.ts';

/** The device's storage of texts. Flags are "true" and "false". */
export const UserUtils = {
  setVal(key: string, text: string): void {
    if (key) storage.set(key, text);
  },
  getVal(key: string): string | null {
    if (key != null) return storage.get(key);
    Log.warn('UserUtils getVal key == null , 返回空字符串');
    return '';
  },
  clearKey: (key: string): void => storage.remove(key),
  clearAll: (): void => storage.clear(),
  getFloatVal(key: string, fallback = 0): number {
    // The text is tested before it is converted: "0" gives 0, while "abc" becomes NaN and yields
    // the fallback.
    const value = Number(UserUtils.getVal(key) || fallback);
    return Number.isFinite(value) ? value : fallback;
  },
  setFloatVal(key: string, value: number): void {
    if (key == null || value == null) Log.warn('key == null or val == null,', key, ' ,', value);
    else storage.set(key, String(value));
  },
  getBool<T extends boolean | undefined>(key: string, fallback?: T): boolean | T {
    const text = UserUtils.getVal(key);
    // Without a fallback a missing flag is undefined, not false.
    return text ? text === 'true' : (fallback as T);
  },
  setBool: (key: string, flag: boolean): void => UserUtils.setVal(key, String(!!flag)),
  /** Empty when nothing readable is stored. */
  getObjVal(key: string): unknown {
    try {
      // A stored "null" parses to null, so callers can't count on an object.
      return JSON.parse(UserUtils.getVal(key) || '{}');
    } catch (error) {
      Log.error('UserUtils getObjVal', key, error);
      return {};
    }
  },
  setObjVal: (key: string, value: unknown): void => UserUtils.setVal(key, JSON.stringify(value)),
};
