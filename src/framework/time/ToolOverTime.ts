import { Log } from '../core/Log.ts';
import { TimeUtils } from './TimeUtils.ts';

/** A deadline that can arm itself again. */
export class ToolOverTime {
  #limit = 0;
  #deadline: number | null = null;

  setTimeout(sec: number): this {
    this.#limit = sec;
    this.resetTime();
    return this;
  }
  resetTime(): void {
    this.#deadline = TimeUtils.getTotalTimeSec() + this.#limit;
  }
  isOverTime(): boolean {
    if (this.#deadline === null) {
      Log.warn('ToolOverTime 需要先设置超时时间');
      return true;
    }
    return this.getRemainTime() > 0;
  }
  /** True at most once a period. */
  isOverTimeAndIfTrueThenAutoReset(): boolean {
    const isOver = this.isOverTime();
    if (isOver) this.resetTime();
    return isOver;
  }
  /** Below 0 while time remains. */
  getRemainTime(): number {
    return TimeUtils.getTotalTimeSec() - (this.#deadline ?? 0);
  }
}
