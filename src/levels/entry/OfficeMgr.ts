/*
 * Keeps which office cases are open, entered and finished in one record, which is read when
 * `GameInitReadyFinish` fires. A case counts as open if a win opened it, if it was opened singly,
 * or while the count of videos reaches the configured number. When the record is read, a period
 * that is over is wiped, and one that still runs gets a timer. Changes that come from videos are
 * announced by the `OfficeConst` events, and the lookups at the end lead from level names to rows
 * and ids.
 */
import type { OfficeRow } from '#data';
import { clock } from '#engine';
import { DataLemb, fresh, listOf, maybe, qel, tbl } from '#framework';

declare global {
  interface GameEvents {
    OfficeConstChangUnLockLevelState: [id: number];
    OfficeConstChangAdUnLockLevelCount: [];
    OfficeConstUnLockLevelWithLimitedTime: [];
  }
}

export const OfficeConst = {
  Event: {
    ChangUnLockLevelState: 'OfficeConstChangUnLockLevelState',
    ChangAdUnLockLevelCount: 'OfficeConstChangAdUnLockLevelCount',
    UnLockLevelWithLimitedTime: 'OfficeConstUnLockLevelWithLimitedTime',
  },
  Panel: {
    OfficeUnLockLevelPnl: { name: 'OfficeUnLockLevelPnl', bundleName: 'AllView', path: 'OfficeUnLockLevelPnl' },
  },
} as const;

/**
 * With id 1 in `unLockArr` a new player has a case to begin with; winning it opens the next.
 */
const saved = {
  unLockArr: [1],
  /** Older records lack it; it is filled in when they are read. */
  enterArr: maybe(listOf(0))!,
  finishArr: listOf(0),
  /** `time` is the second in which all levels opened, `count` the videos toward that, `level` those opened singly. */
  adUnLock: { time: 0, count: 0, level: listOf(0) },
};
/**
 * Whole seconds, the unit in which `adUnLock.time` and the limited time are compared.
 */
const now = () => Math.floor(clock.now() / 1000);
/**
 * Index 0 holds the number of videos, index 1 the length of the open period; `usual` goes along as
 * 3 and 86400.
 */
const tunable = (index: number, usual: number) =>
  qel.PublicMgr.getConfigParam1WithIndex('OfficeAdUnLockLevelInfo', index, usual);

/** The office's cases, one after the other; videos open one of them for good, or all for a day. */
export class OfficeMgr extends DataLemb {
  /**
   * Stands for a new player until the handler below replaces it, so a reference to its lists taken
   * before that goes stale.
   */
  #info = fresh(saved);

  onMade(): void {
    this.eventOn('GameInitReadyFinish', () => {
      const info = (this.#info = this.init('OfficeMgr').getValue('info', saved));
      // Whoever finished a case has entered it, so these are not reported as begun again. The list
      // is copied, or a push into one would also land in the other.
      this.fixValue(info, 'enterArr', [...info.finishArr]);
      this.saveData();
      // Comes before the test for a timer: a period that ended while the game was closed has
      // `time` 0 afterwards and needs none.
      this.#expire();
      if (info.adUnLock.time) this.registerTimer(this.#expire, this, 1);
    });
  }
  #expire(): void {
    const { adUnLock } = this.#info;
    // If `begun` gives 1000 and the limit is 86400, second 87399 still belongs to the period and
    // 87400 ends it.
    if (!adUnLock.time || now() < this.begun(adUnLock, 'time', now()) + this.getAdLimitedTime()) return;
    // The count must fall together with the time, because `#isAllOpen` looks at the count alone.
    // Cases in `level` and `unLockArr` stay open.
    adUnLock.time = adUnLock.count = 0;
    this.saveData();
  }

  /**
   * `cb` hears whether this was the first win and what it paid. An unknown name gives `false, 0`
   * and changes nothing; a win of id 4 opens 4 and 5.
   */
  requireFinishedLevelCb(levelName: string, cb?: (isPaid: boolean, prestige: number) => void): void {
    const row = this.getVOByLevelName(levelName);
    if (!row) return cb?.(false, 0);
    const { finishArr, unLockArr } = this.#info;
    const isFirst = !finishArr.includes(row.id);
    // A row without `rewardNum` pays 1 on the first win; a repeated win pays 0.
    const prestige = isFirst ? (row.rewardNum ?? 1) : 0;
    // also while videos keep all open: what was won stays open after that day
    unLockArr.push(...[row.id, row.id + 1].filter(id => !unLockArr.includes(id)));
    if (isFirst) {
      qel.IQMgr.requireAddIQ(prestige);
      finishArr.push(row.id);
      qel.RecorderLemb.dotOfficeFinishGame(row.id);
    }
    // The record is complete before `cb` runs, so the callback can already ask which case is open.
    this.saveData();
    cb?.(isFirst, prestige);
  }
  /**
   * Reports the start of a case once, also across restarts, since the entered ids are saved.
   */
  requireDotEnterLevel(levelName: string): void {
    const id = this.getVOByLevelName(levelName)?.id;
    if (!id || this.#info.enterArr.includes(id)) return;
    this.#info.enterArr.push(id);
    this.saveData();
    qel.RecorderLemb.dotOfficeBeginGame(id);
  }
  requireUnLockLevel(id: number): void {
    if (id < 0) return;
    const { level } = this.#info.adUnLock;
    // A repeated id is not stored twice, but its event still goes out.
    if (!level.includes(id)) level.push(id);
    this.saveData();
    qel.EventLemb.emit(OfficeConst.Event.ChangUnLockLevelState, id);
  }
  requireUnLockAllLevelCount(videos = 1): void {
    this.#info.adUnLock.count += videos;
    // With 3 videos needed, the third one stamps `time`; a further one while the count stands
    // moves the stamp to the new moment.
    if (this.#isAllOpen) {
      this.#info.adUnLock.time = now();
      qel.EventLemb.emit(OfficeConst.Event.UnLockLevelWithLimitedTime);
    }
    this.saveData();
    qel.EventLemb.emit(OfficeConst.Event.ChangAdUnLockLevelCount);
  }

  get #isAllOpen(): boolean {
    return this.getUnLockAllLevelAdCount() >= this.getAdUnLockAllLevelCount();
  }
  isUnLockLevelById(id: number): boolean {
    return this.#isAllOpen || this.#info.adUnLock.level.includes(id) || this.#info.unLockArr.includes(id);
  }
  isUnLockLevelByName(levelName: string): boolean {
    const row = this.getVOByLevelName(levelName);
    return !!row && this.isUnLockLevelById(row.id);
  }
  isFinishedLevelById(id: number): boolean {
    return this.#info.finishArr.includes(id);
  }
  isFinishedLevelByName(levelName: string): boolean {
    const row = this.getVOByLevelName(levelName);
    return !!row && this.isFinishedLevelById(row.id);
  }
  /**
   * Relies on ids that follow each other by 1. An unknown name and a missing next row both end as
   * null, since `||` also turns the empty name into it.
   */
  getNextLevelName(levelName: string): string | null {
    const row = this.getVOByLevelName(levelName);
    return (row && this.getVOLevelNameById(row.id + 1)) || null;
  }

  /** The videos watched so far, and those that it takes. */
  getUnLockAllLevelAdCount(): number {
    return this.#info.adUnLock.count ?? 0;
  }
  /**
   * A second name for the same function; it reads `this`, so it has to be called on the manager.
   */
  getCurrAdUnLockAllLevelCount = this.getUnLockAllLevelAdCount;
  getAdUnLockAllLevelCount(): number {
    return tunable(0, 3);
  }
  getAdLimitedTime(): number {
    return tunable(1, 86400);
  }

  getOfficeVOList(): readonly OfficeRow[] {
    return tbl.OfficeTable.VOList;
  }
  /**
   * Gives a position in the list, not a row, and -1 when nothing matches.
   */
  getVOByLevelNameWithIndex(levelName?: string): number {
    return this.getOfficeVOList().findIndex(row => row.levelName === levelName);
  }
  getVOByIDWithIndex(id: number): number {
    return this.getOfficeVOList().findIndex(row => row.id === id);
  }
  /**
   * An index of -1 reads undefined from the list and so becomes null, on which the lookup by name
   * relies.
   */
  getVOByLevelIndex(index: number): OfficeRow | null {
    return this.getOfficeVOList()[index] ?? null;
  }
  getVOByLevelName(levelName: string): OfficeRow | null {
    return this.getVOByLevelIndex(this.getVOByLevelNameWithIndex(levelName));
  }
  getVOByLevelId(id: number): OfficeRow | null {
    return tbl.OfficeTable.findById(id) ?? null;
  }
  getVOLevelNameById(id: number): string {
    return this.getVOByLevelId(id)?.levelName ?? '';
  }
  getVOChineseNameById(id: number): string {
    return this.getVOByLevelId(id)?.name ?? '';
  }
}
