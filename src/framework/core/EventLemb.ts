import { Events } from '#engine';
import { Log } from './Log.ts';
import { Singleton } from './Singleton.ts';
import type { EventName } from './WEvent.ts';

/** The one target that all buses subscribe on. */
const bus = new Events();

export type Handler<N extends EventName> = (...args: GameEvents[N]) => void;

interface Entry {
  name: EventName;
  func: (...args: any[]) => void;
  target: unknown;
}

/** The receiver of those who name none: name, function and receiver make a listener. */
const nobody = {};

/** The event bus. Each instance remembers its own subscriptions, so that an owner can drop exactly those. */
export class EventLemb extends Singleton {
  eventList: Entry[] = [];

  eventOn<N extends EventName>(name: N, func: Handler<N>, target: unknown = nobody): void {
    if (!name) return Log.error('EventLemb ------------ 20 eventName is null');
    this.eventList.push({ name, func, target });
    bus.on(name, func, target);
  }

  eventOff<N extends EventName>(name: N, func: Handler<N>, target: unknown = nobody): void {
    const isAsked = (entry: Entry) => entry.name === name && entry.func === func && entry.target === target;
    if (!this.eventList.some(isAsked)) return;
    this.eventList = this.eventList.filter(entry => !isAsked(entry));
    bus.off(name, func, target);
  }

  on = this.eventOn;
  off = this.eventOff;

  once<N extends EventName>(name: N, func: Handler<N>, target: unknown = nobody): void {
    bus.once(name, func, target);
  }

  /** Every listener has run when this returns. */
  emit<N extends EventName>(name: N, ...values: GameEvents[N]): void {
    if (!name) return Log.error('EventLemb eventName == null');
    bus.emit(name, ...values);
  }

  /** Drops every subscription made through this instance. */
  clearAllEvent(): void {
    for (const { name, func, target } of this.eventList.splice(0)) bus.off(name, func, target);
  }

  destroy(): void {
    this.clearAllEvent();
  }
}

/** For tests: nobody of an earlier game hears the next. */
export const forgetListeners = (): void => bus.clear();
