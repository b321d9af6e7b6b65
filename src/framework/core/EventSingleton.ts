/*
 * Gives a singleton its own `EventLemb`, so that `destroy` drops its subscriptions and nobody
 * else's. The instance is the default receiver, for `eventOn` and `eventOff` alike. A subclass
 * with its own `destroy` must call this one too.
 */
import { EventLemb, type Handler } from './EventLemb.ts';
import { Singleton } from './Singleton.ts';
import type { EventName } from './WEvent.ts';

/** A singleton that listens: its subscriptions end with it. */
export class EventSingleton extends Singleton {
  #events = new EventLemb();

  eventOn<N extends EventName>(name: N, func: Handler<N>, target: unknown = this): void {
    this.#events.eventOn(name, func, target);
  }
  eventOff<N extends EventName>(name: N, func: Handler<N>, target: unknown = this): void {
    this.#events.eventOff(name, func, target);
  }

  destroy(): void {
    this.#events.clearAllEvent();
  }
}
