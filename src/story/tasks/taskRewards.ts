// A task's reward as an object that pays without a word. The chain itself pays through `TaskRewardMgr`.
import type { TaskRewardRow } from '#data';
import { DataLemb, Log, qel, tbl } from '#framework';

export class TaskRewardIBase extends DataLemb {
  readonly VO: TaskRewardRow;

  constructor(rewardId: number) {
    super();
    this.VO = tbl.TaskRewardTable.findById(rewardId)!;
  }
  requireFetchReward(): void {
    Log.warn('TaskRewardIBase 子类重写');
  }
}

export class TaskRewardItem extends TaskRewardIBase {
  requireFetchReward(): void {
    qel.ItemGameMgr.requireAddItemByExcel(this.VO.param1);
  }
}

export class TaskRewardWorker extends TaskRewardIBase {
  requireFetchReward(): void {
    qel.RoleLevelCtrl.requireAddRole(this.VO.param2![0]);
  }
}
