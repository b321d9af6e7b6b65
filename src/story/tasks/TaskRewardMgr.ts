/*
 * Turns a reward id into items in the bag: it looks the row up, pays rows of the item type alone,
 * and announces flying money when the add reports success.
 */
import { Log, qel, Singleton, tbl, WEvent } from '#framework';

const MainTaskRewardType = { Item: 1 } as const;

/** Pays what a finished task promises. */
export class TaskRewardMgr extends Singleton {
  fetchRewardById(rewardId: number, multiple = 1): void {
    const row = tbl.TaskRewardTable.findById(rewardId);
    if (!row) return Log.error('MainTaskMgr VO == null', rewardId);
    if (row.type !== MainTaskRewardType.Item) return Log.error('MainTaskMgr 未知类型 TODO ,id = ', rewardId);
    if (qel.ItemGameMgr.requireAddItemByExcelAndNotify(row.param1, multiple))
      qel.EventLemb.emit(WEvent.HallTopUIFlyMoney);
  }
}
