import { GBigNum, Log, qel, Singleton, tbl, WEvent } from '#framework';

const MainTaskRewardType = { Item: 1 } as const;

/** Pays what a finished task promises. */
export class TaskRewardMgr extends Singleton {
  fetchRewardById(rewardId: number, multiple = 1): void {
    const row = tbl.TaskRewardTable.findById(rewardId);
    if (!row) return Log.error('MainTaskMgr VO == null', rewardId);
    if (row.type !== MainTaskRewardType.Item) return Log.error('MainTaskMgr 未知类型 TODO ,id = ', rewardId);
    const itemId = Number(row.param1[0]);
    const amount = GBigNum.initWithExcelStr(row.param1[1]).mul(multiple);
    // only what was added is told
    if (!qel.ItemGameMgr.requireAddItem(itemId, amount)) return;
    qel.EventLemb.emit(WEvent.ChatRewardItem, itemId, amount);
    qel.EventLemb.emit(WEvent.HallTopUIFlyMoney);
  }
}
