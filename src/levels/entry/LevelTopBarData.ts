/*
 * Stores values by key and brings them to readers, whichever comes first. setData stores the value
 * and then emits an event, whose handler serves the readers waiting for that key, once each.
 * LevelEnter drops both values and readers, so nothing passes from one level to the next.
 */
import { type EventName, EventSingleton, qel } from '#framework';

declare global {
  interface GameEvents {
    'LevelTopBarData.setData': [key: string, value: unknown];
  }
}

/** What a level tells before its bar is there to hear it. */
export class LevelTopBarData extends EventSingleton {
  #values = new Map<string, unknown>();
  #waiting: { key: string; read: (value: unknown) => void }[] = [];

  onMade(): void {
    this.eventOn('LevelEnter', () => {
      this.#waiting = [];
      this.#values.clear();
    });
    this.eventOn('LevelTopBarData.setData', (key, value) => {
      const served = this.#waiting.filter(reader => reader.key === key);
      // The served readers leave the list before they are called, so one that asks again from its
      // handler isn't lost.
      this.#waiting = this.#waiting.filter(reader => reader.key !== key);
      for (const { read } of served) read(value);
    });
  }

  setData(key: string, value: unknown): void {
    this.#values.set(key, value);
    qel.EventLemb.emit('LevelTopBarData.setData', key, value);
  }
  getData(key: string): unknown {
    return this.#values.get(key);
  }
  /** At once, or when the value comes. */
  getAsynData(key: string, handler: (value: unknown) => void, target?: unknown): void {
    const value = this.getData(key);
    if (value) handler.call(target, value);
    else this.#waiting.push({ key, read: handler.bind(target) });
  }
  addDataSourcesEvent(name: EventName, key: string): void {
    // Only the event's first argument is kept.
    this.eventOn(name, (...[value]: unknown[]) => this.setData(key, value));
  }
}
