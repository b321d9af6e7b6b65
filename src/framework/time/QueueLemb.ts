import { EventSingleton } from '../core/EventSingleton.ts';
import { Log } from '../core/Log.ts';
import { qel } from '../core/qel.ts';
import { Singleton } from '../core/Singleton.ts';

export const QueueConst = {
  /** The smaller number runs first. */
  Priority: { Default: 0, TaskDesc: 1, StoryTalk: 2, Incident: 3 },
} as const;

/** Something that wants to come before the player by itself. It is made with `new` and decides when it is done. */
export abstract class QueueBase extends EventSingleton {
  name = 'QueueBase';
  priority: number = QueueConst.Priority.Default;

  /** May be called more than once. */
  abstract do(): void;
  finish(): void {
    qel.QueueLemb.finish(this);
  }
}

/** Lets them take turns: one runs at a time, and a new one takes the place of the one with its priority. */
export class QueueLemb extends Singleton {
  actionList: QueueBase[] = [];
  #running: QueueBase | null = null;

  addQueue(item: QueueBase): void {
    const hasSame = this.isHasSamePriorityAction(item);
    if (hasSame) this.destroyTheSamePriorityAction(item.priority);
    this.actionList.push(item);
    // one that took another's place waits at the end until the next comes
    if (!hasSame) this.actionList.sort((a, b) => a.priority - b.priority);
    this.#next();
  }

  isHasSamePriorityAction(item: QueueBase): boolean {
    return this.actionList.some(own => own.priority === item.priority);
  }
  destroyTheSamePriorityAction(priority: number): void {
    const index = this.actionList.findIndex(own => own.priority === priority);
    if (index < 0) return;
    const [item] = this.actionList.splice(index, 1);
    if (this.#running === item) this.#running = null;
    item.destroy();
  }

  finish(item: QueueBase): void {
    if (!item) return Log.error('QueueLemb 没有传入完成的对象');
    if (item !== this.#running) return;
    this.destroyTheSamePriorityAction(item.priority);
    this.#next();
  }

  #next(): void {
    if (this.#running || !this.actionList.length) return;
    this.#running = this.actionList[0];
    this.#running.do();
  }

  destroy(): void {
    for (const item of this.actionList.splice(0)) item.destroy();
    this.#running = null;
  }
}
