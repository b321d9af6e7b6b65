/*
 * Stores each request in `LevelTmpDataMgr` and then emits its event, in that order, so that a
 * listener reading back gets the new value.
 */
import { qel, Singleton } from '#framework';
import { LevelEvent } from './MiniGameConst.ts';

/** Requests to a countdown, and what was last asked of it. */
export class LevelCountdownMgr extends Singleton {
  requireStopCountDown(): void {
    qel.LevelTmpDataMgr.setVal('isCountDownStart', false);
    qel.EventLemb.emit(LevelEvent.LevelStopCountDown);
  }
  requireStartCountDown(): void {
    qel.LevelTmpDataMgr.setVal('isCountDownStart', true);
    qel.EventLemb.emit(LevelEvent.LevelStartCountDown);
  }
  requireSetCountDown(seconds: number): void {
    qel.LevelTmpDataMgr.setVal('countDownTime', seconds);
    qel.EventLemb.emit(LevelEvent.LevelSetCountDown, seconds);
  }
  isCountDownStart(): boolean | undefined {
    return qel.LevelTmpDataMgr.getVal('isCountDownStart');
  }
  /**
   * The seconds last set through `requireSetCountDown`, not the time remaining: starting and
   * stopping leave them as they are.
   */
  getCountDownTime(): number | undefined {
    return qel.LevelTmpDataMgr.getVal('countDownTime');
  }
}
