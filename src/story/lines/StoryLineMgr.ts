/*
 * Answers questions about chapters from their table rows and the main task, and keeps a saved
 * countdown of one day. The state of a chapter is derived on each call, so nothing about it is
 * stored here.
 */
import type { StoryLineRow } from '#data';
import { DataLemb, Log, qel, tbl, WEvent } from '#framework';

const StoryLineConst = { State: { Todo: 1 } } as const;
const day = 86400;

/** The chapters of the story, and how long the hall still shows the way to their map. */
export class StoryLineMgr extends DataLemb {
  onMade(): void {
    this.init('StoryLineMgr');
    // Seconds count from the moment the game is ready, so time spent away is not taken off.
    this.eventOn(WEvent.GameInitReadyFinish, () => {
      this.registerTimer(this.#tick, this, 1);
    });
  }
  get #info(): { coundDown: number } {
    return this.getValue('info', { coundDown: day });
  }
  #tick(): void {
    if (this.#info.coundDown <= 0) return;
    this.#info.coundDown--;
    this.saveData();
  }

  getStoryLineCountDown(): number {
    return this.#info.coundDown;
  }
  isLineFinish(id: number): boolean {
    const row = this.getLineVO(id);
    return !!row && qel.MainTaskMgr.isTaskFinish(row.mainTaskId);
  }
  isLineTodo(id: number): boolean {
    return this.getLineVO(id)?.state === StoryLineConst.State.Todo;
  }
  getLineName(id: number): string {
    return this.getLineVO(id)?.name ?? '???';
  }
  /**
   * An unknown id is logged and gives null, which the callers above turn into false or ???.
   */
  getLineVO(id: number): StoryLineRow | null {
    const row = tbl.StoryLineTable.findById(id);
    if (!row) Log.error('StoryLineMgr VO == null,', id);
    return row ?? null;
  }
}
