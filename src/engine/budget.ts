/** Something that takes memory. What can't be freed still counts. */
export interface Costly {
  readonly bytes: number;
  free?(): void;
}

/** Keeps things within a number of bytes by freeing those that were used longest ago. */
export class Budget {
  readonly limit: number;
  bytes = 0;
  /** The one used longest ago is the first. */
  #things = new Set<Costly>();
  #holds = new WeakMap<Costly, number>();

  constructor(limit: number) {
    this.limit = limit;
  }

  add(thing: Costly): void {
    this.remove(thing);
    this.#things.add(thing);
    this.bytes += thing.bytes;
  }
  /** For what its owner has freed. */
  remove(thing: Costly): void {
    if (this.#things.delete(thing)) this.bytes -= thing.bytes;
  }

  /** All that is in use right now: it stays, also beyond the limit, and the rest makes room. */
  use(needed: ReadonlySet<Costly>): void {
    for (const thing of needed) this.add(thing);
    if (this.bytes <= this.limit) return;
    const spare = [...this.#things].filter(thing => thing.free && !needed.has(thing));
    const isHeld = (thing: Costly) => Number(!!this.#holds.get(thing));
    for (const thing of spare.sort((a, b) => isHeld(a) - isHeld(b))) if (this.bytes > this.limit) this.#free(thing);
  }

  /** What is held goes only when nothing else is left to free. Answers how to release it. */
  hold(thing: Costly): () => void {
    const count = (more: number) => this.#holds.set(thing, (this.#holds.get(thing) ?? 0) + more);
    let isHeld = true;
    count(1);
    return () => {
      if (isHeld) count(-1);
      isHeld = false;
    };
  }

  freeAll(): void {
    for (const thing of this.#things) if (thing.free) this.#free(thing);
  }

  #free(thing: Costly): void {
    this.remove(thing);
    thing.free!();
  }
}

// phones end a page at about twice the two together
/** Textures of all kinds, and pictures that are unpacked to become one. */
export const pictureBudget = new Budget(92e6);
/** Decoded sound. */
export const soundBudget = new Budget(48e6);
