import { EventSingleton } from '../core/EventSingleton.ts';
import { qel } from '../core/qel.ts';
import { WEvent } from '../core/WEvent.ts';
import type { ShowOptions } from './PopupLemb.ts';
import type { UIData } from './ViewInfo.ts';

type Request = [row: UIData, args?: unknown, extData?: ShowOptions];

/** Views that wait for one another. */
export class PopupQueueLemb extends EventSingleton {
  #waiting: Request[] = [];
  #current: UIData | null = null;

  onMade(): void {
    this.eventOn(WEvent.CloseView, this.#next);
  }

  showView(...request: Request): void {
    // a current view that a scene change took away never closes
    if (this.#current && qel.PopupLemb.isViewShowing(this.#current)) this.#waiting.push(request);
    else this.#show(request);
  }

  clearUIData(): void {
    this.#waiting = [];
  }

  #show(request: Request): void {
    this.#current = request[0];
    qel.PopupLemb.showView(...request);
  }

  #next(closed: UIData): void {
    if (this.#current && this.#current.name !== closed.name && qel.PopupLemb.isViewShowing(this.#current)) return;
    this.#current = null;
    const next = this.#waiting.shift();
    if (next) this.#show(next);
  }
}
