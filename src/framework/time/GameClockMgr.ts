/*
 * Advances one saved record of day and time, and announces it in two ways: registered listeners
 * are called with the numbers, and events go out through EventLemb. Nothing moves until
 * GameInitReadyFinish loads the record and starts a one-second timer. A tick first checks the
 * pause flag and the level, then adds time, saves, settles day or night, calls the listeners and
 * ends with the sync event. So whoever hears that event comes after the listeners of the same
 * tick.
 */
import { Log } from '../core/Log.ts';
import { qel } from '../core/qel.ts';
import { WEvent } from '../core/WEvent.ts';
import { DataLemb } from '../saves/DataLemb.ts';
import { within } from '../saves/shape.ts';
import { SceneEvent } from '../scenes/SceneConst.ts';
import { TipsUtils } from '../ui/TipsUtils.ts';
import type { UIData } from '../ui/ViewInfo.ts';

export const GameDayType = { Light: 1, Night: 2 } as const;
type DayType = (typeof GameDayType)[keyof typeof GameDayType];

export interface GameDaysInfo {
  days: number;
  /** Game seconds since midnight. */
  time: number;
  daySec: number;
  type: DayType;
}

export const GameClockEvent = {
  SyncGameDayTime: 'SyncGameDayTime',
  SyncGameDayLightTime: 'SyncGameDayLightTime',
  SyncGameDayNightTime: 'SyncGameDayNightTime',
  SyncGameDayDayChange: 'SyncGameDayDayChange',
  SyncGameDayZero: 'SyncGameDayZero',
} as const;

declare global {
  interface GameEvents {
    SyncGameDayTime: [info: GameDaysInfo];
    SyncGameDayLightTime: [];
    SyncGameDayNightTime: [];
    SyncGameDayDayChange: [];
    /** Every midnight, also when the days are no longer counted. */
    SyncGameDayZero: [];
  }
}

type Listener = (addedSec: number, days: number, time: number) => void;

const hour = 3600;
const oneDay = 24 * hour;
const maxDay = 9999;
/** Game seconds that pass in a real one. */
const pace = 300;

/** The days of the hall: 288 real seconds each, standing still while certain screens are open. */
export class GameClockMgr extends DataLemb {
  #info = { days: 1, time: 0 };
  #type: DayType = GameDayType.Night;
  #isPaused = false;
  #listeners: { callback: Listener; target: any }[] = [];

  onMade(): void {
    this.init('GameClockMgr');
    this.eventOn(WEvent.GameInitReadyFinish, this.#start);
    this.eventOn(WEvent.ShowViewFinish, (row: UIData) => row.isPauseTime && this.pauseGameTime());
    this.eventOn(WEvent.CloseView, (row: UIData) => row.isPauseTime && this.resumeGameTime());
    // the screens of the old scene went without closing
    this.eventOn(SceneEvent.SceneLoad, this.resumeGameTime);
  }

  /**
   * The day or night event goes out here even though nothing has changed, so that listeners can
   * set themselves up for the saved hour.
   */
  #start(): void {
    this.#info = this.getValue('info', { days: within(1, maxDay), time: within(0, oneDay) });
    this.#sync();
    this.#setType();
    this.resumeGameTime();
    this.registerTimer(this.#tick, this, 1);
  }

  #tick(): void {
    // A skipped tick is lost, not made up later: neither the time nor the save changes.
    if (this.#isPaused || qel.LevelGameMgr.isInnerLevel()) return;
    this.#add(pace);
    this.saveData();
    // Emits at the turn alone. Counted from midnight, 5:00 is 18000 / 300 = tick 60, and 19:00 is
    // 68400 / 300 = tick 228.
    if (this.isLight() !== (this.#type === GameDayType.Light)) this.#setType();
    // one listener may end another's component
    for (const { callback, target } of [...this.#listeners])
      if (target && target.isValid !== false) callback.call(target, pace, this.#info.days, this.#info.time);
      else this.unregisterClock(callback, target);
    this.#sync();
  }

  /**
   * Carries full days over: 86100 + 300 = 86400 gives one day and leaves the time at 0. The day
   * count is raised before its event, so listeners already read the new day. A step over several
   * days still emits each event once.
   */
  #add(seconds: number): void {
    const info = this.#info;
    info.time += seconds;
    const days = Math.floor(info.time / oneDay);
    if (days < 1) return;
    info.time -= days * oneDay;
    // At 9999 the count stands still and its event stays away, while the time of day goes on.
    if (info.days < maxDay) {
      info.days += days;
      qel.EventLemb.emit(GameClockEvent.SyncGameDayDayChange);
    }
    qel.EventLemb.emit(GameClockEvent.SyncGameDayZero);
  }

  #setType(): void {
    this.#type = this.isLight() ? GameDayType.Light : GameDayType.Night;
    qel.EventLemb.emit(this.isLight() ? GameClockEvent.SyncGameDayLightTime : GameClockEvent.SyncGameDayNightTime);
  }
  #sync(): void {
    qel.EventLemb.emit(GameClockEvent.SyncGameDayTime, this.getGameDaysInfo());
  }

  /**
   * Builds a new object each time, so a caller that changes it does not touch the clock.
   */
  getGameDaysInfo(): GameDaysInfo {
    const { days, time } = this.#info;
    return { days, time, daySec: time % oneDay, type: this.#type };
  }
  /**
   * Daylight includes 5:00 and excludes 19:00.
   */
  isLight(): boolean {
    return this.#info.time >= 5 * hour && this.#info.time < 19 * hour;
  }

  registerClock(callback: Listener, target: unknown): void {
    this.#listeners.push({ callback, target });
  }
  /**
   * Takes away one entry at most, so a pair registered twice has to be unregistered twice.
   */
  unregisterClock(callback: Listener, target: unknown): void {
    const index = this.#listeners.findIndex(own => own.callback === callback && own.target === target);
    if (index >= 0) this.#listeners.splice(index, 1);
  }

  /** One flag: the first such screen that closes lets the time go on. */
  pauseGameTime(): void {
    this.#isPaused = true;
  }
  resumeGameTime(): void {
    this.#isPaused = false;
  }

  /** This and the next two are for testers. */
  _addHourTest(hours: number): void {
    Log.warn('GameClockMgr 使用测试接口, 增加小时:', hours);
    this.#jump(hours * hour);
  }
  /**
   * Moves within the current day by the difference, which may be negative: from 8:00 to 6:30 it
   * adds 23400 - 28800 = -5400, and the day count stays.
   */
  setTimeTest(hours: number, minutes: number): void {
    const seconds = hours * hour + minutes * 60;
    Log.warn('GameClockMgr 使用测试接口, 设置今天的秒数:', seconds);
    this.#jump(seconds - this.#info.time);
  }
  nextDaysTest(): void {
    this.#add(oneDay);
    this.saveData();
    if (this.#info.days >= maxDay) TipsUtils.showTips('超过最大天数，不增加天数');
  }
  #jump(seconds: number): void {
    this.#add(seconds);
    this.saveData();
    this.#sync();
  }
}
