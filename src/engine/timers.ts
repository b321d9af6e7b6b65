import type { Component } from './component.ts';
import { guarded } from './log.ts';

export interface Timer {
  owner: Component;
  fn: (dt: number) => void;
  interval: number;
  repeat: number;
  /** Seconds until the next call; what is below 0 tells who was due first. */
  left: number;
  /** Seconds since the last call. */
  elapsed: number;
  gone: boolean;
}

/** The timers of all components, in the order asked. */
class Timers {
  #list: Timer[] = [];
  #paused = new WeakSet<Component>();
  #ready = 0;

  /** Called when a frame begins: what is asked for during the frame counts from the next one on. */
  begin(): void {
    this.#ready = this.#list.length;
  }

  add(owner: Component, fn: Timer['fn'], interval: number, repeat: number, delay: number): Timer {
    const pending = this.#list.find(timer => timer.owner === owner && timer.fn === fn && !timer.gone);
    if (pending) return pending;
    const timer = { owner, fn, interval, repeat, left: delay, elapsed: 0, gone: !owner.isValid };
    if (!timer.gone) this.#list.push(timer);
    return timer;
  }

  remove(owner: Component, fn?: Timer['fn']): void {
    for (const timer of this.#list) if (timer.owner === owner && (!fn || timer.fn === fn)) timer.gone = true;
  }

  /** For tests: the next game begins without any. */
  clear(): void {
    this.#list = [];
  }

  pause(owner: Component): void {
    this.#paused.add(owner);
  }
  resume(owner: Component): void {
    this.#paused.delete(owner);
  }

  step(dt: number): void {
    const due: Timer[] = [];
    let gone = 0;
    for (const timer of this.#list.slice(0, this.#ready)) {
      if (timer.gone) gone++;
      else if (timer.owner.isRunning && !this.#paused.has(timer.owner)) {
        timer.left -= dt;
        timer.elapsed += dt;
        if (timer.left <= 1e-9) due.push(timer);
      }
    }
    if (gone) this.#list = this.#list.filter(timer => !timer.gone);
    if (due.length > 1) due.sort((a, b) => a.left - b.left);
    for (const timer of due) {
      if (timer.gone || !timer.owner.isRunning) continue;
      const { elapsed } = timer;
      timer.elapsed = 0;
      // a frame longer than the interval counts once; the rest is carried, so that short intervals keep their pace
      timer.left = Math.max(0, timer.left + timer.interval);
      // gone before the call, so that the function may ask for itself again
      if (timer.repeat-- <= 0) timer.gone = true;
      guarded('A timer', () => timer.fn.call(timer.owner, elapsed));
    }
  }
}

export const timers = new Timers();
