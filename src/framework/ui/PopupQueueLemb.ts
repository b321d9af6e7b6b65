import { EventSingleton } from '../core/EventSingleton.ts';
import { qel } from '../core/qel.ts';
import { WEvent } from '../core/WEvent.ts';
import type { Opening } from './PopupLemb.ts';
import type { UIData } from './ViewInfo.ts';

type Request = [row: UIData, ...Opening<UIData>];

/** Views that wait for one another. */
export class PopupQueueLemb extends EventSingleton {
  #waiting: Request[] = [];
  #current: UIData | null = null;

  onMade(): void {
    this.eventOn(WEvent.CloseView, this.next);
  }

  showView<Row extends UIData>(row: Row, ...[args, extData]: Opening<Row>): void {
    const request: Request = [row, args, extData];
    if (this.#current) this.#waiting.push(request);
    else this.#show(request);
  }

  /** A view that a scene change takes away never closes. */
  clearUIData(): void {
    this.#waiting = [];
    this.#current = null;
  }

  #show(request: Request): void {
    this.#current = request[0];
    qel.PopupLemb.showView(...request);
  }

  /** For a view that has closed, or never came. */
  next(gone: UIData): void {
    if (this.#current && this.#current.name !== gone.name) return;
    this.#current = null;
    const next = this.#waiting.shift();
    if (next) this.#show(next);
  }
}
