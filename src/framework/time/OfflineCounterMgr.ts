import { Log } from '../core/Log.ts';
import { qel } from '../core/qel.ts';
import { WEvent } from '../core/WEvent.ts';
import { DataLemb } from '../saves/DataLemb.ts';
import { TimeUtils } from './TimeUtils.ts';

/** Seconds away that are not worth telling. */
const shortest = 5;

/** Tells how long the game was away, once for each absence; one that ended with the page is told at the next start. */
export class OfflineCounterMgr extends DataLemb {
  #isReady = false;

  onMade(): void {
    this.init('OfflineCounter');
    this.eventOn(WEvent.GameHide, () => this.#noteHide(TimeUtils.getTimeSec()));
    this.eventOn(WEvent.GameShow, this.#report);
    this.eventOn(WEvent.GameInitReadyFinishLazy, () => {
      this.#isReady = true;
      this.#report();
    });
  }
  get #info() {
    return this.getValue('info', { lastHideTime: 0 });
  }

  #noteHide(time: number): void {
    this.#info.lastHideTime = time;
    this.saveData();
  }
  #report(): void {
    if (!this.#isReady || !this.#info.lastHideTime) return;
    const seconds = TimeUtils.getTimeSec() - this.#info.lastHideTime;
    this.#noteHide(0);
    if (seconds < shortest) Log.warn('OfflineCounterMgr 离线时间小于5秒,不处理');
    else qel.EventLemb.emit(WEvent.SyncOffLineTime, seconds);
  }
}
