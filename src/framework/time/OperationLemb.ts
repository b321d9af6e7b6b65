import { EventSingleton } from '../core/EventSingleton.ts';
import { qel } from '../core/qel.ts';
import { WEvent } from '../core/WEvent.ts';

/** How long the player has not touched anything. */
export class OperationLemb extends EventSingleton {
  #last = 0;

  onMade(): void {
    this.#mark();
    this.eventOn(WEvent.UserClick, this.#mark);
  }
  getNoOperationTimeSec(): number {
    return qel.TimeLemb.getTimeSec() - this.#last;
  }
  #mark(): void {
    this.#last = qel.TimeLemb.getTimeSec();
  }
}
