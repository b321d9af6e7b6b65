/*
 * Reads and writes single storage keys as text, numbers or JSON objects, through UserUtils.
 * Defaults are registered first by initString or initObject and held in memory; a typed read that
 * finds nothing usable stores the default and returns it. Number reads build on the text read, so
 * they share its fallback. The plain getItem knows no defaults.
 */
import { EventSingleton } from '../core/EventSingleton.ts';
import { Log } from '../core/Log.ts';
import { UserUtils } from './UserUtils.ts';

const LocalStoragePrefix = 'Zavel_Qel';

/** Plain keys with defaults. A default that is read is also stored. */
export class LocalStorageLemb extends EventSingleton {
  readonly #defaults = new Map<string, unknown>();

  static addDefaultPrefix(keys: Record<string, string>, group = ''): void {
    // With the group "chat" the key "seen" becomes "Zavel_Qelchat_seen". The freeze below makes a
    // second call with a group throw instead of adding the prefix twice.
    if (group) for (const name in keys) keys[name] = `${LocalStoragePrefix}${group}_${keys[name]}`;
    Object.freeze(keys);
  }

  getItem(key: string): string | null {
    if (key != null) return UserUtils.getVal(key);
    Log.error('LocalStorageLemb key == null');
    return '';
  }
  readonly setItem = UserUtils.setVal;
  readonly removeItem = UserUtils.clearKey;

  initString(key: string, fallback: string | number): void {
    this.#defaults.set(key, fallback);
  }
  initObject(key: string, fallback: unknown): void {
    // A refused default is only logged, so the key then has none.
    if (this.isObject(fallback)) this.#defaults.set(key, fallback);
    else Log.error('Type error: ', key, fallback);
  }
  getDefaultValue(key: string): unknown {
    return this.#defaults.get(key);
  }

  getStringItem(key: string): string | undefined {
    const fallback = this.getDefaultValue(key);
    // An empty text counts as absent. The test against null lets a default of 0 through, which is
    // stored as "0".
    if (!this.getItem(key) && fallback != null) this.setItem(key, `${fallback}`);
    return this.getItem(key) ?? undefined;
  }
  getIntItem(key: string): number {
    return Math.trunc(this.getFloatItem(key));
  }
  getFloatItem(key: string): number {
    // A key with neither value nor default gives the text "undefined" and so NaN, which getIntItem
    // passes on.
    return Number.parseFloat(`${this.getStringItem(key)}`);
  }
  getObjectItem(key: string): unknown {
    try {
      // An absent or empty item becomes null, which is no object, so it reaches the default
      // without an error. Broken JSON is logged and gets there too.
      const stored = JSON.parse(this.getItem(key) || 'null');
      if (this.isObject(stored)) return stored;
    } catch (error) {
      Log.error('JSON analysis: ', error);
    }
    const fallback = this.getDefaultValue(key);
    if (fallback != null) this.setObjectItem(key, fallback);
    // This is the registered object itself, not a copy: a caller who changes it changes the
    // default for later reads.
    return fallback;
  }

  setCommonItem(key: string, value: unknown): void {
    // A boolean, null or an empty text passes neither test and is logged instead of stored.
    if (this.isString(value) || this.isNumber(value)) this.setItem(key, `${value}`);
    else Log.error('非string|number type ', key, value);
  }
  setObjectItem(key: string, value: unknown): void {
    if (!this.isObject(value)) return Log.error('非object type ', key, value);
    try {
      UserUtils.setObjVal(key, value);
    } catch (error) {
      Log.error('setObjectItem: ', error);
    }
  }

  isString(value: unknown): boolean {
    return typeof value === 'string' && value !== '';
  }
  isNumber(value: unknown): boolean {
    // A leading number is enough, so "12px" counts as one.
    return !Number.isNaN(Number.parseFloat(`${value}`));
  }
  isObject(value: unknown): boolean {
    // Arrays and plain objects pass; null, functions, dates and maps have other tags and don't.
    return Array.isArray(value) || Object.prototype.toString.call(value) === '[object Object]';
  }
}
