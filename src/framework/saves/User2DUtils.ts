import { storage } from '#engine';
import { UserUtils } from './UserUtils.ts';

/** The newer twin of `UserUtils`: it checks no key, and a flag stored as an empty text is false. */
export const User2DUtils = {
  setVal: (key: string, text: string): void => storage.set(key, text),
  getVal: (key: string): string | null => storage.get(key),
  clearKey: UserUtils.clearKey,
  clearAll: UserUtils.clearAll,
  getFloatVal: UserUtils.getFloatVal,
  setFloatVal: UserUtils.setFloatVal,
  getBool(key: string, fallback = false): boolean {
    const text = storage.get(key);
    return text === null ? fallback : text === 'true';
  },
  setBool: (key: string, flag: boolean): void => storage.set(key, String(!!flag)),
};
