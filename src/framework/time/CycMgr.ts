/*
 * Holds callbacks in a list and offers each one the current second of the day whenever the game
 * clock calls. The type of a cycle picks the function that decides; a type without one is logged
 * at each call instead of being run.
 */
import { Log } from '../core/Log.ts';
import { DataLemb } from '../saves/DataLemb.ts';
import { UuidUtils } from '../values/UuidUtils.ts';

export const CycConst = { type: { Day: 1 } } as const;

interface Cycle {
  callback: () => void;
  target: unknown;
  cycType: number;
  dayBeginSec: number;
  uid: number;
}
type Tick = (cycle: Cycle, daySec: number) => void;

/**
 * The second must match exactly. A clock that goes from midnight in steps of 300 meets 3600 at its
 * twelfth step, but would pass over 3700 without a call.
 */
const CycDay: Tick = ({ callback, target, dayBeginSec }, daySec) => daySec === dayBeginSec && callback.call(target);
const CycNone: Tick = ({ cycType }) => Log.warn('CycMgr has no such cycle', cycType);
const CycClassConst: Record<number, Tick | undefined> = { [CycConst.type.Day]: CycDay };

/** Calls back at a time of each day of the hall. */
export class CycMgr extends DataLemb {
  #cycles: Cycle[] = [];

  onMade(): void {
    this.registerGameClock((_added, _days, daySec) => {
      // Walks a copy, so a cycle registered by a callback waits for the next call of the clock.
      for (const cycle of [...this.#cycles]) (CycClassConst[cycle.cycType] ?? CycNone)(cycle, daySec);
    }, this);
  }

  registerCyc(callback: () => void, target: unknown, cycType: number, dayBeginSec = 0): number {
    const uid = UuidUtils.getAutoUuid();
    this.#cycles.push({ callback, target, cycType, dayBeginSec, uid });
    return uid;
  }
  /**
   * All four values must match those given at registration, the same function object included;
   * duplicates go together.
   */
  removeCyc(callback: () => void, target: unknown, cycType: number, dayBeginSec = 0): void {
    this.#cycles = this.#cycles.filter(
      own =>
        own.callback !== callback ||
        own.target !== target ||
        own.cycType !== cycType ||
        own.dayBeginSec !== dayBeginSec,
    );
  }
  removeCycByUid(uid: number): void {
    this.#cycles = this.#cycles.filter(own => own.uid !== uid);
  }
}
