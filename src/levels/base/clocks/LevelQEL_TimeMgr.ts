/*
 * Passes ticks to a single listener, a later one replacing the former, until the clock is
 * forbidden. From then on ticks, added seconds and `show` have no effect, while `hide` still
 * works.
 */
import type { Tick } from '../../mixins/components/WriteLevel_CountDown.ts';
import { LevelClock } from './LevelClock.ts';

/** The clock that hands each tick to its owner. */
export class LevelQEL_TimeMgr extends LevelClock {
  #heard?: Tick;

  protected tick(finished: boolean, secondsLeft: number): void {
    if (!this.isForbidden) this.#heard?.(finished, secondsLeft);
  }
  setCountDownCallback(tick: Tick): void {
    this.#heard = tick;
  }

  refreshInitTime(): void {
    this.setInitTime(this.initTime);
  }
  addTime(seconds: number): void {
    if (!this.isForbidden) super.addTime(seconds);
  }

  /** For good. */
  forbiddenTimeMgr(): void {
    this.isForbidden = true;
  }
  hide(): void {
    this.count.hide();
  }
  show(): void {
    if (!this.isForbidden) this.count.show();
  }
}
