import type { Component } from '#engine';
import { EventLemb, type EventName } from '#framework';
import type { Class } from './mixin.ts';

/** A level or a board, as its tools see it: what they listen to through it ends with it. */
export interface Subscriber {
  eventOn<N extends EventName>(name: N, handler: (...args: GameEvents[N]) => void, target?: unknown): void;
  emit<N extends EventName>(name: N, ...args: GameEvents[N]): void;
}

/** The event bus, for as long as the component lives. */
export const Subscriptions = <B extends Class<Component>>(Base: B) =>
  class extends Base implements Subscriber {
    readonly #events = new EventLemb();

    eventOn<N extends EventName>(name: N, handler: (...args: GameEvents[N]) => void, target: unknown = this): void {
      this.#events.eventOn(name, handler, target);
    }
    emit<N extends EventName>(name: N, ...args: GameEvents[N]): void {
      this.#events.emit(name, ...args);
    }
    destroyEvent(): void {
      this.#events.clearAllEvent();
    }
    /** The engine's: it also comes when an `onDestroy` forgets its base. */
    end(): void {
      super.end();
      this.destroyEvent();
    }
  };
