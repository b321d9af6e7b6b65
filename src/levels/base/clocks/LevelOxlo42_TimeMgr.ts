/*
 * Puts one countdown clock behind a small set of calls and ties it to the level's events.
 * `setConfig` has to come before `initMain`, which hands the starting seconds to the clock and
 * listens to its ticks; `addEventListener` lets the host pause, resume and lengthen that same
 * clock. When the seconds run out, the tick leads through `timeOverCb` to the time-out event.
 */
import type { Node } from '#engine';
import { MathUtils } from '#framework';
import { LOEventName } from '../../entry/LevelOutside_Const.ts';
import type { TimeCfg } from '../../entry/MiniGameConst.ts';
import type { ClockOwner } from './LevelClock.ts';
import { LevelNeft34TimeEvent } from './LevelNeft34TimeEvent.ts';
import { LevelQEL_TimeMgr } from './LevelQEL_TimeMgr.ts';

/** A board's whole timer: its seconds, the host's requests and the time-out. */
export class LevelOxlo42_TimeMgr {
  readonly level: ClockOwner;
  /**
   * Changed in place, since `follow` keeps this very object.
   */
  readonly timeCfg: TimeCfg = { init: 180, video: 120 };
  readonly #clock: LevelQEL_TimeMgr;

  constructor(level: ClockOwner, timeLabelNode: Node) {
    this.level = level;
    this.#clock = new LevelQEL_TimeMgr(level, timeLabelNode);
  }

  timePerSecondCb(_secondsLeft: number, _share: number): void {}
  timeOverCb(): void {
    this.level.emit(LOEventName.LevelTimeOut);
  }

  /** 0 changes nothing. */
  setConfig({ init, video }: Partial<TimeCfg>): void {
    if (init) this.timeCfg.init = init;
    if (video) this.timeCfg.video = video;
  }
  initMain(): void {
    this.#clock.setNeedFormat(true);
    this.#clock.setInitTime(this.timeCfg.init);
    this.#clock.setCountDownCallback((finished, seconds) => {
      // The share is measured against the starting seconds: 90 of 180 gives 0.5, while 240 after
      // added time would give 1.33 and is held to the range's end, 1.
      this.timePerSecondCb(seconds, MathUtils.fixNumberInRange(seconds / this.timeCfg.init, [0, 1]));
      if (finished) this.timeOverCb();
    });
  }
  addEventListener(): void {
    new LevelNeft34TimeEvent(this.level).follow(() => this.#clock, this.timeCfg);
  }
  emitEventListener(): void {
    this.level.emit(LOEventName.LevelNeedAddTimeBtn);
  }

  startTimer(): void {
    this.#clock.startCount();
    this.level.emit(LOEventName.LevelRequireGoOn);
  }
  stopCount(): void {
    this.#clock.stopCount();
  }
  forbiddenTimeMgr(): void {
    this.#clock.forbiddenTimeMgr();
  }
  hide(): void {
    this.#clock.hide();
  }
  getTimeMgr(): LevelQEL_TimeMgr {
    return this.#clock;
  }
}
