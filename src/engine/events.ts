import { guarded } from './log.ts';

type Listener = (...args: any[]) => void;

interface Subscription {
  fn: Listener;
  receiver: unknown;
  once: boolean;
  gone: boolean;
}

/** Synchronous events: listeners run in the order in which they came, an emit may nest, a removed one hears no more. */
export class Events {
  #lists = new Map<string, Subscription[]>();

  on(name: string, fn: Listener, receiver?: unknown, once = false): void {
    const list = this.#lists.get(name);
    const entry = { fn, receiver, once, gone: false };
    // a new list, so that an emit under way keeps the one it began with
    this.#lists.set(name, list ? [...list, entry] : [entry]);
  }

  once(name: string, fn: Listener, receiver?: unknown): void {
    this.on(name, fn, receiver, true);
  }

  /** Without a function: all listeners of the name, or those of the receiver. */
  off(name: string, fn?: Listener, receiver?: unknown): void {
    this.#drop(name, entry => (!fn || entry.fn === fn) && (receiver === undefined || entry.receiver === receiver));
  }

  /** Drops everything that a receiver listens to. */
  offReceiver(receiver: unknown): void {
    for (const name of [...this.#lists.keys()]) this.#drop(name, entry => entry.receiver === receiver);
  }

  has(name: string): boolean {
    return this.#lists.has(name);
  }

  emit(name: string, ...args: any[]): void {
    for (const entry of this.#lists.get(name) ?? []) {
      if (entry.gone) continue;
      if (entry.once) this.#drop(name, other => other === entry);
      guarded(`A listener of "${name}"`, () => entry.fn.apply(entry.receiver, args));
    }
  }

  clear(): void {
    for (const name of [...this.#lists.keys()]) this.#drop(name, () => true);
  }

  #drop(name: string, test: (entry: Subscription) => boolean): void {
    const kept = this.#lists.get(name)?.filter(entry => !(test(entry) && (entry.gone = true)));
    if (kept?.length) this.#lists.set(name, kept);
    else this.#lists.delete(name);
  }
}
