import { clock, loop, scenes, storage } from '#engine';
import { Log } from '../core/Log.ts';
import { qel } from '../core/qel.ts';
import { Singleton } from '../core/Singleton.ts';
import { SceneEvent } from '../scenes/SceneConst.ts';
import { TipsUtils } from '../ui/TipsUtils.ts';
import { isSaveRecord, type SaveRecord } from './DataLemb.ts';
import { mapOf, maybe, mended, where } from './shape.ts';

type Records = Record<string, SaveRecord>;

/** Milliseconds between two passes over the whole save. */
const passGap = 60_000;

/** The save in memory: the very records that the managers write, under their keys. It is never uploaded. */
export class UserDataCtrl extends Singleton {
  #records: Records = {};
  #imported = new Set<string>();
  #lastPass = clock.elapsed();

  onMade(): void {
    const warn = () => TipsUtils.showTips('进度没能存进手机\n请清理空间，或退出无痕浏览', 5);
    const tell = () => {
      // a toast would go with the launch picture
      if (scenes.current === 'MainScene') qel.EventLemb.once(SceneEvent.SceneLoad, warn);
      else warn();
    };
    loop.events.on('storage-full', tell);
    if (storage.isRefused) tell();
  }

  saveUserData(key: string, record: SaveRecord, save = true, force = false): void {
    if (!key) return;
    this.#records[key] = record;
    const now = clock.elapsed();
    if (!force && now - this.#lastPass < passGap) return;
    this.#lastPass = now;
    if (save) this.requireSaveAllData();
  }
  /** Drops the lists of changed fields, which only grow. */
  requireSaveAllData(): void {
    for (const record of Object.values(this.#records)) record.original = null;
  }
  /** Where there is no service, the player is told. */
  requireSaveAllDataForSetting(): void {
    this.requireSaveAllData();
    if (qel.Platform.isDebug()) TipsUtils.showTips('数据保存成功');
  }

  /** The copy that the publisher's service keeps takes the place of everything here. */
  setUserData(asset: unknown): void {
    const copy = { ext: maybe(mapOf(where<SaveRecord>(isSaveRecord))) };
    const tell = () => Log.warn("The service's copy of the save held what is no record");
    this.#records = mended(asset ?? {}, copy, tell).ext ?? {};
    this.#imported.clear();
    this.#lastPass = clock.elapsed();
  }
  /**
   * A tester's records are stored for the next start. Their managers run on with what they had, and save no more.
   * False when the device has no room for them: then nothing has changed.
   */
  setUserDataByGm(records: Records): boolean {
    const entries = Object.entries(records);
    if (!storage.setAll(Object.fromEntries(entries.map(([key, record]) => [key, JSON.stringify(record)]))))
      return false;
    for (const [key, record] of entries) {
      this.#records[key] = record;
      this.#imported.add(key);
    }
    return true;
  }
  isImported(key: string): boolean {
    return this.#imported.has(key);
  }
  getUserData(): Records {
    return this.#records;
  }
  getUserConfigByKey(key: string): SaveRecord | undefined {
    return this.#records[key];
  }
  deleteData(key: string): void {
    delete this.#records[key];
  }
}
