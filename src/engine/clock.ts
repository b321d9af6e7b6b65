import { guarded } from './log.ts';

interface Alarm {
  due: number;
  fn: () => void;
}

/** Where `elapsed` begins by hand: later than any page that is taken over so. */
const hour = 3_600_000;

/** The device's clock and timers; after `byHand()` they stand still and move only with `advance`. */
class Clock {
  #time: number | null = null;
  /** The time by hand at which `elapsed` was 0. */
  #begin = 0;
  #alarms: Alarm[] = [];

  /** Milliseconds since 1970, for dates and for what outlives a run. The player, or a correction, may set it back. */
  now(): number {
    return this.#time ?? Date.now();
  }
  /** Milliseconds that only go forward, for everything that measures a span. */
  elapsed(): number {
    return this.#time === null ? performance.now() : this.#time - this.#begin;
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
    this.#begin = start - hour;
    this.#time = start;
    this.#alarms = [];
  }
  /** Sets the device's date, by hand; what waits keeps waiting as long as before. */
  setDate(time: number): void {
    if (this.#time === null) return;
    const by = time - this.#time;
    this.#time = time;
    this.#begin += by;
    for (const alarm of this.#alarms) alarm.due += by;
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
