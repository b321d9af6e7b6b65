/*
 * Marks the running time when made and at each UserClick; the idle time is the distance to that
 * mark, so changing the device's date does not disturb it.
 */
import { EventSingleton } from '../core/EventSingleton.ts';
import { WEvent } from '../core/WEvent.ts';
import { TimeUtils } from './TimeUtils.ts';

/** How long the player has not touched anything. */
export class OperationLemb extends EventSingleton {
  #last = 0;

  onMade(): void {
    this.#mark();
    this.eventOn(WEvent.UserClick, this.#mark);
  }
  getNoOperationTimeSec(): number {
    return TimeUtils.getTotalTimeSec() - this.#last;
  }
  #mark(): void {
    this.#last = TimeUtils.getTotalTimeSec();
  }
}
