import { Log } from '#framework';
import { LOEventName } from '../../entry/LevelOutside_Const.ts';
import type { Tick } from '../../mixins/components/WriteLevel_CountDown.ts';
import { LevelClock } from './LevelClock.ts';

/** The clock that tells the host itself when the time is up. */
export class LevelQEL30ZhaoCha_TimeMgr extends LevelClock {
  protected tick(finished: boolean): void {
    if (!finished) return;
    Log.pLog('>>>>>>>> 时间到');
    this.level.emit(LOEventName.LevelTimeOut);
  }
  /** Hears the ticks instead. */
  setCountDownCb(tick: Tick): void {
    this.count.countDownCallback = tick;
  }

  subTime(seconds: number): void {
    this.count.subTime(seconds);
  }
  /** A penalty that takes the last second ends the time at once. */
  subTimeSafe(seconds: number): void {
    if (this.isOver || this.getCurTime() <= 0) return;
    this.stopCount();
    this.subTime(seconds);
    this.resumeCountDown();
    this.tick(this.getCurTime() === 0);
  }

  setIsForbidden(isForbidden: boolean): void {
    this.isForbidden = isForbidden;
  }
  getIsForbidden(): boolean {
    return this.isForbidden;
  }
}
