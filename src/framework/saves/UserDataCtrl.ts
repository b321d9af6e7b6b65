import { loop, scenes, storage } from '#engine';
import { qel } from '../core/qel.ts';
import { Singleton } from '../core/Singleton.ts';
import { SceneEvent } from '../scenes/SceneConst.ts';
import { TimeUtils } from '../time/TimeUtils.ts';
import { TipsUtils } from '../ui/TipsUtils.ts';
import type { SaveRecord } from './DataLemb.ts';

type Records = Record<string, SaveRecord>;

/** Seconds between two passes over the whole save. */
const passGap = 60;

/** The save in memory: the very records that the managers write, under their keys. It is never uploaded. */
export class UserDataCtrl extends Singleton {
  #records: Records = {};
  #imported = new Set<string>();
  #lastPass = TimeUtils.getTimeSec();

  onMade(): void {
    const warn = () => TipsUtils.showTips('进度没能存进手机\n请清理空间，或退出无痕浏览', 5);
    loop.events.on('storage-full', () => {
      // a toast would go with the launch picture
      if (scenes.current === 'MainScene') qel.EventLemb.once(SceneEvent.SceneLoad, warn);
      else warn();
    });
  }

  saveUserData(key: string, record: SaveRecord, save = true, force = false): void {
    if (!key) return;
    this.#records[key] = record;
    const now = TimeUtils.getTimeSec();
    if (!force && now - this.#lastPass < passGap) return;
    this.#lastPass = now;
    if (save) this.requireSaveAllData();
  }
  /** Drops the lists of changed fields, which only grow. A copy from elsewhere may have empty places. */
  requireSaveAllData(): void {
    for (const record of Object.values(this.#records)) if (record) record.original = null;
  }
  /** Where there is no service, the player is told. */
  requireSaveAllDataForSetting(): void {
    this.requireSaveAllData();
    if (qel.Platform.isDebug()) TipsUtils.showTips('数据保存成功');
  }

  /** The copy that the publisher's service keeps takes the place of everything here. */
  setUserData(asset: { ext?: Records | null } | null | undefined): void {
    this.#records = asset?.ext ?? {};
    this.#imported.clear();
    this.#lastPass = TimeUtils.getTimeSec();
  }
  /** A tester's records are stored for the next start. Their managers run on with what they had, and save no more. */
  setUserDataByGm(records: Records): void {
    for (const [key, record] of Object.entries(records)) {
      this.#records[key] = record;
      this.#imported.add(key);
      storage.set(key, JSON.stringify(record));
    }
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
