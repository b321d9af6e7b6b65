/*
 * Works out for each task the next one that can be played and keeps the answers in a map until the
 * next GameInitReadyFinishLazy. A task that becomes disabled later in the run therefore stays a
 * successor. Ids without an entry lead to the end task.
 */
import type { MainTaskRow } from '#data';
import { EventSingleton, Log, MainTaskConst, qel, tbl, WEvent } from '#framework';

const { EndTaskId } = MainTaskConst.TaskId;

/** Which task follows which, decided once a run. */
export class MainTaskNextTaskMgr extends EventSingleton {
  #next = new Map<number, number>();

  onMade(): void {
    this.eventOn(WEvent.GameInitReadyFinishLazy, () => {
      this.#next = new Map(tbl.MainTaskTable.VOList.map(row => [row.id, findNext(row)]));
    });
  }

  getNextTaskIdByMap(taskId: number): number {
    const next = this.#next.get(taskId);
    if (next === undefined)
      Log.error('MainTaskNextMgr getNextTaskIdByMap nextTaskId == null, 返回最后一个任务', taskId);
    return next ?? EndTaskId;
  }
}

/** The first that can be played from where the row leads on. */
const findNext = ({ id, nextTask }: MainTaskRow): number => {
  // -1 means the id that follows: task 12 searches from 13, while a nextTask of 20 searches from
  // 20. If 13 is disabled and 14 is open, the answer is 14.
  const from = nextTask === -1 ? id + 1 : nextTask;
  const rows = tbl.MainTaskTable.findAll(row => row.id >= from && row.id <= EndTaskId).sort((a, b) => a.id - b.id);
  const next = rows.find(row => !qel.MainTaskMgr.isTaskDisabled(row.id));
  if (!next) Log.error('MainTaskNextMgr 没法找到正确的下一个任务ID,返回最后的任务ID', id);
  return next?.id ?? EndTaskId;
};
