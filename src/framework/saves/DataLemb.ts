import { clock, storage } from '#engine';
import { EventSingleton } from '../core/EventSingleton.ts';
import { Log } from '../core/Log.ts';
import { qel } from '../core/qel.ts';
import { WEvent } from '../core/WEvent.ts';
import { parsed } from '../values/parsed.ts';
import { fresh, isRecord, mended } from './shape.ts';

export interface SaveRecord {
  original: Record<string, null> | null;
  secret: Record<string, unknown>;
}

export const isSaveRecord = (value: unknown): value is SaveRecord => isRecord(value) && isRecord(value.secret);

interface Call {
  callback: (...args: any[]) => void;
  target: unknown;
}

/** Whose record lies under each key. */
const owners = new Map<string, { name: string }>();

/**
 * A manager whose state outlives a run: one JSON record under its own key. It changes the objects that `getValue`
 * gives and calls `saveData`; the writing itself happens once, at the end of the frame.
 */
export class DataLemb extends EventSingleton {
  protected m_rootKeyStr: string | null = null;
  protected m_Data: SaveRecord | null = null;
  protected _isLoseData = false;
  #isCleared = false;
  /** Fields that were held against their shapes. */
  #checked = new Set<string>();
  #timers: Call[] = [];
  #clocks: Call[] = [];

  init(key: string): this {
    if (!this.m_rootKeyStr) {
      this.eventOn(WEvent.ClearCache, this.handlerClearCache);
      this.eventOn(WEvent.ClearUserData, this.__clearUserData);
      // now ids can be looked up
      this.eventOn(WEvent.LoadLocalConfigFinish, () => this.#checked.clear());
    }
    const owner = owners.get(key) ?? this.constructor;
    owners.set(key, owner);
    if (owner !== this.constructor)
      Log.error(`${owner.name} and ${this.constructor.name} both keep their record under "${key}"`);
    this.m_rootKeyStr = key;
    this.#checked.clear();
    const text = storage.get(key);
    this._isLoseData = !text;
    this.m_Data = (text && read(key, text)) || { original: {}, secret: {} };
    return this;
  }

  /**
   * The field's value: always the same object, so that changing it changes the record. What is absent, or doesn't fit
   * the default's shape (see shape.ts), gets the default.
   */
  getValue<T>(field: string, defaultVal: T): T {
    if (!field) {
      Log.error('DataLemb key == null');
      return fresh(defaultVal);
    }
    if (!this.m_Data) {
      Log.error(`DataLemb has no record, field = ${field}, key = ${this.m_rootKeyStr}`);
      return fresh(defaultVal);
    }
    const held = this.m_Data.secret[field];
    if (held != null) return this.#checked.has(field) ? (held as T) : this.#check(field, held, defaultVal);
    if (defaultVal == null) {
      Log.warn('DataHelper.getValue key = ', field, ',defaultVal = ', defaultVal);
      return null as T;
    }
    this._isLoseData = true;
    const value = fresh(defaultVal);
    this.setValue(field, value);
    return value;
  }
  #check<T>(field: string, held: unknown, shape: T): T {
    this.#checked.add(field);
    let isHurt = false;
    const value = mended(held, shape, () => (isHurt = true));
    if (!isHurt) return value;
    Log.error(`DataLemb "${this.m_rootKeyStr}" held what doesn't fit in "${field}"`);
    this.setValue(field, value);
    return value;
  }

  setValue(field: string, value: unknown): void {
    if (!this.m_Data) return;
    if (this.m_Data.original) this.m_Data.original[field] = null;
    this.m_Data.secret[field] = value;
    if (this.m_rootKeyStr) this.#write();
    else Log.error('DataLemb m_rootKeyStr == null');
  }

  saveData(save = true, force = false): void {
    if (this.#isCleared) return Log.warn('DataLemb 已经标记清理数据,不在保存');
    if (this.m_rootKeyStr && this.m_Data) this.#write(save, force);
  }

  /**
   * When something began, as the record holds it. A beginning that lies in the future, since the device's clock ran
   * ahead then, counts as now.
   */
  protected begun<K extends string>(times: Record<K, number>, name: K, now = clock.now()): number {
    if (times[name] > now) {
      times[name] = now;
      this.saveData();
    }
    return times[name];
  }

  /** For members that older records lack. */
  fixValue<T, K extends keyof T>(object: T, member: K, defaultVal: T[K]): void {
    object[member] ??= defaultVal;
  }

  registerTimer(callback: (dt: number) => void, target: unknown, interval?: number, repeat?: number): void {
    this.#timers.push({ callback, target });
    qel.TimeLemb.registerTimer(callback, target, interval, repeat);
  }

  registerGameClock(callback: (...args: any[]) => void, target: unknown): void {
    this.#clocks.push({ callback, target });
    qel.GameClockMgr.registerClock(callback, target);
  }

  eventOnEventList(names: Parameters<this['eventOn']>[0][], callback: () => void, target: unknown = this): void {
    for (const name of names) this.eventOn(name, callback, target);
  }

  handlerClearCache(): void {
    if (this.m_Data) this.m_Data = { original: {}, secret: {} };
    this.__clearUserData();
  }

  /** The record is blanked. The manager runs on with what it had, and saves nothing more until the next start. */
  __clearUserData(): void {
    this.#isCleared = true;
    if (!this.m_rootKeyStr || !this.m_Data) return;
    storage.set(this.m_rootKeyStr, '');
    for (const part of [this.m_Data.original, this.m_Data.secret])
      for (const field of Object.keys(part ?? {})) part![field] = null;
  }

  destroy(): void {
    super.destroy();
    for (const { callback, target } of this.#timers.splice(0)) qel.TimeLemb?.unRegisterTimer(callback, target);
    for (const { callback, target } of this.#clocks.splice(0)) qel.GameClockMgr?.unregisterClock(callback, target);
  }

  #write(save = true, force = false): void {
    if (this.#isCleared || qel.UserDataCtrl?.isImported(this.m_rootKeyStr!)) return;
    const record = this.m_Data!;
    storage.set(this.m_rootKeyStr!, () => JSON.stringify(record));
    qel.UserDataCtrl?.saveUserData(this.m_rootKeyStr!, record, save, force);
  }
}

const read = (key: string, text: string): SaveRecord | null => {
  const record = parsed(text);
  if (isSaveRecord(record))
    return { original: isRecord(record.original) ? record.original : null, secret: record.secret };
  Log.error(`DataLemb "${key}" cannot be read and starts anew`);
  return null;
};
