import { clock } from '#engine';
import { Singleton } from '../core/Singleton.ts';
import { TimeLemb } from './TimeLemb.ts';

/** Timers apart from the registry's, which tick sixty times a second at most. */
export class TimeCtrl extends TimeLemb {
  #waited = 0;

  onTick(dt: number): void {
    this.#waited += dt;
    if (this.#waited < 1 / 60 - 1e-6) return;
    super.onTick(this.#waited);
    this.#waited = 0;
  }
}

export const TimeBreakName = { RoleClick: 'RoleClick' } as const;

/** Notes when each name was first touched. */
export class TimeBreakerCtrl extends Singleton {
  readonly #breaks = new Map<
    string,
    { name: string; breakTimeMil: number; timestamp: number; validTimestamp: number }
  >();

  touch(name: string, breakTimeMil: number): true | undefined {
    if (this.#breaks.has(name)) return;
    const timestamp = clock.now();
    this.#breaks.set(name, { name, breakTimeMil, timestamp, validTimestamp: timestamp + breakTimeMil });
    return true;
  }
}
