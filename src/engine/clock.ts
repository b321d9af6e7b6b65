import { guarded } from './log.ts';

interface Alarm {
  due: number;
  fn: () => void;
}

/** The device's clock and timers; after `byHand()` they stand still and move only with `advance`. */
class Clock {
  #time: number | null = null;
  #alarms: Alarm[] = [];

  /** Milliseconds since 1970. */
  now(): number {
    return this.#time ?? Date.now();
  }

  /** Calls once, after so many milliseconds, also while the page is hidden. Answers how to call it off. */
  after(ms: number, call: () => void): () => void {
    const fn = () => guarded('A delayed call', call);
    if (this.#time === null) {
      const id = setTimeout(fn, ms);
      return () => clearTimeout(id);
    }
    const alarm = { due: this.#time + Math.max(0, ms), fn };
    const later = this.#alarms.findIndex(other => other.due > alarm.due);
    this.#alarms.splice(later < 0 ? this.#alarms.length : later, 0, alarm);
    return () => {
      this.#alarms = this.#alarms.filter(other => other !== alarm);
    };
  }

  get isByHand(): boolean {
    return this.#time !== null;
  }

  byHand(start = Date.now()): void {
    this.#time = start;
    this.#alarms = [];
  }

  /** Moves the time on and calls what falls due, each at its own moment. */
  advance(ms: number): void {
    if (this.#time === null) return;
    const end = this.#time + ms;
    while (this.#alarms.length && this.#alarms[0].due <= end) {
      const { due, fn } = this.#alarms.shift()!;
      this.#time = Math.max(this.#time, due);
      fn();
    }
    this.#time = end;
  }
}

export const clock = new Clock();
