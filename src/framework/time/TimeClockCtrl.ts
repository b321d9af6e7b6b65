/*
 * Collects subscribers from the start but lets time count once LoadLocalConfigFinish has come.
 * From then on one timer feeds the elapsed time of each clock type, and a type that is due calls
 * its subscribers in the order they came.
 */
import { guarded } from '#engine';
import { WEvent } from '../core/WEvent.ts';
import { DataLemb } from '../saves/DataLemb.ts';

export const ClockType = { Second: 1 } as const;
const periods: Record<number, number> = { [ClockType.Second]: 1 };

interface Subscriber {
  callback: () => void;
  target: unknown;
  type: number;
}

/** Shared clocks that call once for each elapsed period and carry the rest; they run as soon as the tables are there. */
export class TimeClockCtrl extends DataLemb {
  #subscribers: Subscriber[] = [];
  #elapsed: Record<number, number> = {};

  onMade(): void {
    this.eventOn(WEvent.LoadLocalConfigFinish, () => this.registerTimer(this.#tick, this));
  }

  registerClock(callback: () => void, target: unknown, type: number = ClockType.Second): void {
    const isKnown = this.#subscribers.some(own => own.callback === callback && own.target === target);
    // A type without a period is dropped silently. The pair of callback and target counts once,
    // even if it comes again with another type.
    if (periods[type] && !isKnown) this.#subscribers.push({ callback, target, type });
  }

  #tick(dt: number): void {
    for (const type of Object.values(ClockType)) {
      const elapsed = (this.#elapsed[type] ?? 0) + dt;
      // The small allowance catches sums of frame times that end just below a full period.
      const isDue = elapsed >= periods[type] - 1e-6;
      // Takes off one period per tick: after 3.5 seconds there is one call, and the remaining 2.5
      // are worked off in the following ticks.
      this.#elapsed[type] = isDue ? elapsed - periods[type] : elapsed;
      if (!isDue) continue;
      for (const own of this.#subscribers)
        if (own.type === type) guarded('TimeClockCtrl', () => own.callback.call(own.target));
    }
  }
}
