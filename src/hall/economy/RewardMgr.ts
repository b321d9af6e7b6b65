/*
 * Looks up each reward id and credits the item pair in its param1; an unknown id or another type
 * is logged and skipped, and the loop goes on.
 */
import { Log, qel, Singleton, tbl } from '#framework';

const RewardConst = { Type: { RewardItem: 1 } } as const;

/** Pays rewards of the reward table. */
export class RewardMgr extends Singleton {
  requireFetchTaskReward(ids: readonly number[] = []): void {
    for (const id of ids) {
      const row = tbl.RewardTable.findById(id);
      if (!row) Log.warn('RewardMgr VO == null,id = ', id);
      else if (row.type !== RewardConst.Type.RewardItem) Log.error('RewardMgr 未支持类型', row.type);
      else qel.ItemGameMgr.requireAddItemByExcelAndNotify(row.param1);
    }
  }
}
