/*
 * Queues a description when a task begins, and remembers its id so that the same task isn't
 * described twice by itself. The memory is emptied on GameInitReadyFinishLazy, so a restart
 * describes the current task again when asked. Closing the shop with the item in hand bypasses the
 * memory.
 */
import { EventSingleton, ItemConst, Log, MainTaskConst, qel, tbl, ViewInfo, WEvent } from '#framework';
import { QueueMainTaskDesc } from '../queue.ts';

/** Has the hall unfold what a new task asks for, once. */
export class MainTaskDescMgr extends EventSingleton {
  #shown: (number | null)[] = [];

  onMade(): void {
    this.eventOn(WEvent.GameInitReadyFinishLazy, () => {
      this.#shown = [];
    });
    this.eventOn('MainTaskNextTask', () => this.tryTriggerMainTaskDesc());
    this.eventOn(WEvent.CloseView, row => {
      const { TaskIdChangeLight } = MainTaskConst.TaskId;
      // back from the shop with the firewood: where to take it?
      if (
        row === ViewInfo.StoreView &&
        qel.MainTaskMgr.isCurTaskId(TaskIdChangeLight) &&
        qel.ItemGameMgr.has(ItemConst.ItemId.LightGlass)
      )
        this.tryTriggerMainTaskDesc(true);
    });
  }

  /**
   * With force the id is pushed even if it is there already; duplicates do no harm, since the list
   * is only searched. Without a task the id is null, which is remembered like any other.
   */
  tryTriggerMainTaskDesc(force = false): void {
    const id = qel.MainTaskMgr.getCurrMainTaskId();
    if (!force && this.#shown.includes(id)) return Log.log('MainTaskDescMgr 任务已经显示过描述');
    Log.log('MainTaskDescMgr 显示任务描述,id = ', id);
    this.#shown.push(id);
    qel.QueueLemb.addQueue(new QueueMainTaskDesc());
  }
  /** The player has read it already. */
  removeShowTaskDescMark(): void {
    this.#shown.push(qel.MainTaskMgr.getCurrMainTaskId());
  }
  isCurTaskShowTaskDesc(): boolean {
    if (qel.MainTaskMgr.isNoTask()) return false;
    const id = qel.MainTaskMgr.getCurrMainTaskId()!;
    const row = tbl.MainTaskTable.findById(id);
    if (!row) Log.warn('MainTaskMgr config == null 任务id : ', id);
    return row?.showDesc === 1;
  }
  needToWaitStory(): boolean {
    return qel.MainTaskMgr.isCurTaskHasStory() && !qel.StoryTalkMgr.isCurTaskStoryFinish();
  }
}
