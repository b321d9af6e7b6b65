/*
 * Looks up tunables in the public table by id and parameter, and limits times spent away by one of
 * them. The getters all go through one private lookup, which logs a missing row or cell and
 * returns nothing, so that the caller's default can take its place. The limit is read once loading
 * has finished.
 */
import type { PublicRow, TunableId } from '#data';
import { EventSingleton } from '../core/EventSingleton.ts';
import { Log } from '../core/Log.ts';
import { tbl } from '../core/tbl.ts';
import { WEvent } from '../core/WEvent.ts';

type Param = 'param1' | 'param2' | 'param3';
type Cells<P extends Param> = NonNullable<PublicRow[P]>;

/** The tunables, with the caller's own default where there is none. */
export class PublicMgr extends EventSingleton {
  /**
   * Until loading has finished there is no upper limit, and it stays that way if the table has no
   * value.
   */
  #maxOfflineSec = Number.POSITIVE_INFINITY;

  onMade(): void {
    this.eventOn(WEvent.LoadingFinish, () => {
      this.#maxOfflineSec = this.getConfigParam1WithIndex('MaxTimestamp', 0, this.#maxOfflineSec);
    });
  }

  getConfigParam1(id: TunableId, defaultVal: Cells<'param1'>): Cells<'param1'> {
    return this.#param(id, 'param1') ?? defaultVal;
  }
  getConfigParam1WithIndex(id: TunableId, index = 0, defaultVal = 0): number {
    return this.getConfigParamWithIndex(id, 'param1', index, defaultVal);
  }
  getConfigParam2(id: TunableId, defaultVal: Cells<'param2'>): Cells<'param2'> {
    return this.#param(id, 'param2') ?? defaultVal;
  }
  getConfigParam2WithIndex<T>(id: TunableId, index: number, defaultVal: T): Cells<'param2'>[number] | T {
    return this.getConfigParamWithIndex(id, 'param2', index, defaultVal);
  }
  /** Absent past the end of the list. */
  getConfigParamWithIndex<P extends Param, T>(
    id: TunableId,
    param: P,
    index = 0,
    defaultVal?: T,
  ): Cells<P>[number] | T {
    // A missing list is replaced by an object that holds the default at the wanted index. A list
    // that is merely too short gives undefined: for [5], index 1 and default 3 the result is not
    // 3.
    return (this.#param(id, param) ?? { [index]: defaultVal })[index] as Cells<P>[number] | T;
  }

  #param<P extends Param>(id: TunableId, param: P): PublicRow[P] | undefined {
    const row = tbl.PublicTable.findById(id);
    if (!row) Log.error('PublicMgr config ==null', id);
    else if (!row[param]) Log.error('PublicMgr config[paramStr] == null,', id, param);
    // Both failures are logged above and end as an empty result here, never as an exception.
    return row?.[param];
  }

  /** Nobody is away for less than nothing or for more than the tunables allow. */
  fixOffLineTimeSec(seconds: number): number {
    // With a limit of 3600, -5 becomes 0 and 5000 becomes 3600.
    return Math.min(this.#maxOfflineSec, Math.max(0, seconds));
  }
  fixOffLineTimeMill(ms: number): number {
    // The limit is in seconds, so the time is converted and back: 5,000,000 ms are cut to
    // 3,600,000 under a limit of 3600.
    return 1000 * this.fixOffLineTimeSec(ms / 1000);
  }
}
