/*
 * Answers questions about a condition by having a sub-task made from its id, asking it and
 * destroying it again. An id that yields no task is logged as an error and comes back with an
 * empty description and no cost.
 */
import { Log, qel, Singleton } from '#framework';

/** What a sub-task charges. */
export interface TaskCost {
  itemId: number;
  /**
   * Typed as unknown, so whoever reads it has to check or cast it first.
   */
  cost: unknown;
}
/**
 * The part of a task that is used here. The factory's result is cast to it, so the compiler won't
 * notice if a task lacks one of these methods.
 */
interface SubTask {
  isTaskCanFinish(): boolean;
  getDesc(): string | null | undefined;
  getCostInfo(): TaskCost | null | undefined;
  destroy(): void;
}

/** Conditions that are sub-tasks: could this one be finished now? One that nobody knows counts as met. */
export class ConditionEffectMgr extends Singleton {
  /**
   * The caller owns the task that it gets and has to destroy it.
   */
  getTaskById(id: number): SubTask | null {
    const task = qel.MiniTaskFactory.createMainTaskById(id) as SubTask | null | undefined;
    if (!task) Log.error('ConditionEffectMgr >>>>>>>> 检测不到任务条件, 默认为完成条件');
    return task ?? null;
  }
  isConditionEnoughtByTaskId(id: number): boolean {
    return this.getConditionEnoughtByTaskIdWithConditionDesc(id).isEnought;
  }
  getConditionEnoughtByTaskIdWithConditionDesc(id: number): {
    isEnought: boolean;
    desc: string;
    costInfo: TaskCost | null;
  } {
    const task = this.getTaskById(id);
    const isEnought = task?.isTaskCanFinish() ?? true;
    const desc = task?.getDesc() ?? '';
    const costInfo = task?.getCostInfo() ?? null;
    // Comes after the three questions, since the task may not answer once destroyed; without it
    // every question would leave a task behind.
    task?.destroy();
    return { isEnought, desc, costInfo };
  }
}
