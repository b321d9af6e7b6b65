/*
 * Walks from task 1 to the end task and numbers each step, so that ids 1, 2, 5 become 1, 2, 3.
 * MainTaskNextTaskMgr must have filled its map first, or the walk would jump from 1 to the end.
 */
import { EventSingleton, Log, MainTaskConst, qel, WEvent } from '#framework';

/** Tasks as the player counts them: along the chain, without holes. */
export class MainTaskDescTaskIdMgr extends EventSingleton {
  #numbers = new Map<number, number>();

  onMade(): void {
    this.eventOn(WEvent.GameInitReadyFinishLazy, () => {
      this.#numbers = new Map();
      for (let id = 1; ; id = qel.MainTaskNextTaskMgr.getNextTaskIdByMap(id)) {
        if (this.#numbers.has(id)) return Log.error('MainTaskDescTaskIdMgr: the tasks lead back to', id);
        this.#numbers.set(id, this.#numbers.size + 1);
        if (id === MainTaskConst.TaskId.EndTaskId) return;
      }
    });
  }

  getDescTaskId(taskId: number): number | undefined {
    return taskId === 0 ? 0 : this.#numbers.get(taskId);
  }
}
