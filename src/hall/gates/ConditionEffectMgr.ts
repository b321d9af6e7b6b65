import { Log, qel, Singleton } from '#framework';

/** Conditions that are sub-tasks: could this one be finished now? One that nobody knows counts as met. */
export class ConditionEffectMgr extends Singleton {
  getTaskById(id: number) {
    const task = qel.MiniTaskFactory.createMainTaskById(id);
    if (!task) Log.error('ConditionEffectMgr >>>>>>>> 检测不到任务条件, 默认为完成条件');
    return task;
  }
  isConditionEnoughtByTaskId(id: number): boolean {
    return this.getConditionEnoughtByTaskIdWithConditionDesc(id).isEnought;
  }
  getConditionEnoughtByTaskIdWithConditionDesc(id: number) {
    const task = this.getTaskById(id);
    const isEnought = task?.isTaskCanFinish() ?? true;
    const desc = task?.getDesc() ?? '';
    const costInfo = task?.getCostInfo() ?? null;
    task?.destroy();
    return { isEnought, desc, costInfo };
  }
}
