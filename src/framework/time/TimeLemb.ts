import { clock, guarded, loop } from '#engine';
import { Singleton } from '../core/Singleton.ts';

/** Gets the seconds since its last call, and the frame's time in milliseconds. */
type Tick = (elapsed: number, now: number) => void;

interface Timer {
  callback: Tick;
  target: unknown;
  /** 0: every frame. */
  dt: number;
  curDt: number;
  /** Calls left; -1 for ever. */
  repeatTimes: number;
}

const frame = 1 / 60;

/** The one tick of all managers: timers in the order of their registration. A long frame gives each one call. */
export class TimeLemb extends Singleton {
  #timers: Timer[] = [];
  #now = 0;
  #stop?: () => void;

  onMade(): void {
    this.refreshTimestamp();
    this.#stop = loop.everyFrame(dt => this.onTick(dt));
  }

  /** Without a number of repeats it goes on for ever. */
  registerTimer(callback: Tick, target?: unknown, dt = frame, repeatTimes = -1): void {
    this.#timers.push({ callback, target, dt, curDt: 0, repeatTimes: repeatTimes > 0 ? repeatTimes : -1 });
  }
  unRegisterTimer(callback: Tick, target?: unknown): void {
    const timer = this.#timers.find(own => own.callback === callback && own.target === target && own.repeatTimes);
    if (timer) timer.repeatTimes = 0;
  }
  delayCallback(callback: () => void, delay = frame, times = 1): void {
    this.registerTimer(() => callback(), undefined, delay, times);
  }

  /** The time of this frame. */
  getTimeMill(): number {
    return this.#now;
  }
  getTimeSec(): number {
    return this.#now / 1000;
  }
  refreshTimestamp(): void {
    this.#now = clock.now();
  }

  onTick(dt: number): void {
    this.refreshTimestamp();
    // by index, since a callback may add timers that belong to this frame already
    for (let i = 0; i < this.#timers.length; i++) {
      const timer = this.#timers[i];
      timer.curDt += dt;
      // sixty sixtieths are a little less than one
      if (!timer.repeatTimes || timer.curDt < timer.dt - 1e-6) continue;
      if (timer.repeatTimes > 0) timer.repeatTimes--;
      const elapsed = timer.curDt;
      timer.curDt = 0;
      guarded('A timer', () => timer.callback.call(timer.target, elapsed, this.#now));
    }
    this.clearNoRepeatTimer();
  }
  clearNoRepeatTimer(): void {
    if (this.#timers.some(timer => !timer.repeatTimes)) this.#timers = this.#timers.filter(timer => timer.repeatTimes);
  }

  /** Ends the ticking. */
  finalize(): void {
    this.#stop?.();
  }
  destroy(): void {
    this.finalize();
  }
}
