/*
 * Keeps the current task, the last finished one and all finished ids in saved data, and the live
 * sub-tasks in memory. #take saves and announces a task, builds its sub-tasks, then starts its
 * talk or says that there is none. Events from play lead to #check, which ends the task once every
 * sub-task can finish: it records, pays, clears and moves on. At start #restore goes on from the
 * saved state, and may need the successors that MainTaskNextTaskMgr works out on the same event.
 */
import type { MainTaskRow } from '#data';
import { guarded } from '#engine';
import {
  DataLemb,
  type EventName,
  idOf,
  Log,
  listOf,
  MainTaskConst,
  MiniTaskType,
  maybe,
  qel,
  tbl,
  WEvent,
} from '#framework';
import { reportActivity } from '../reportActivity.ts';
import type { MiniTaskBase } from './MiniTaskBase.ts';

declare global {
  interface GameEvents {
    /** A task became current; what it asks for doesn't exist yet. */
    MainTaskAcceptMainTask: [taskId: number];
    /** It begins without a talk. */
    MainTaskNoStroyTalk: [];
    MainTaskNextTask: [];
    MainTaskNoNextTask: [];
    MainTaskTaskOverTime: [];
    PlotEventStoryPlotFinished: [plotId: number];
    GraduateSchoolEventPassLevel: [count: number];
  }
}

/** After these a task may be done. */
const CheckMiniTaskFinishEventList: EventName[] = [
  'Home1ChangeLight',
  'Home2FinishBaoZhaLazy',
  'StoryTalkFinishLazy',
  'Home1ShowGoodBed',
  'Home1FixChairSuc',
  'Home1CloseWindow',
  'Home1UseBabyBed',
  'Home3CheckRoomFinish',
  'Home3AllReplaceFunitureSuc',
  'Home3FinishLegWashing',
  'BuyCompanySignSuc',
  'PlotEventStoryPlotFinished',
  'InvestmentItemsUnlock',
  'GraduateSchoolEventPassLevel',
];

/**
 * taskInfo is null between tasks, and lastTaskId is null until a first task has ended; the two
 * together tell a new player from one whose chain has stopped.
 */
const saved = {
  lastTaskId: maybe(idOf('MainTaskTable')),
  taskInfo: maybe({ id: idOf('MainTaskTable') }),
  finishIdList: listOf(idOf('MainTaskTable')),
  finishSonTaskInfoList: listOf({ taskId: 0, miniTaskId: 0 }),
};
/** A table may have these columns too. */
type TaskRow = MainTaskRow & { icon?: string; bubbleDesc?: string; taskSkin?: number; taskFinishSkin?: number };
type TaskInfo = Pick<TaskRow, 'id' | 'icon' | 'name' | 'desc' | 'bubbleDesc'> & { isOverTime: boolean };

const { TaskId, TakState } = MainTaskConst;
const lastFirstTask = 199;

/**
 * A null id is looked up as 0, so callers can pass the current id without asking first whether
 * there is a task.
 */
const rowOf = (taskId: number | null): TaskRow | undefined => tbl.MainTaskTable?.findById(taskId ?? 0);

/** The spine of the game: one task after another, each done when all its sub-tasks are. */
export class MainTaskMgr extends DataLemb {
  #subTasks: MiniTaskBase[] = [];
  /** Any number of wishes make one check a tick. */
  #isCheckAsked = false;

  onMade(): void {
    this.init('MainTaskMgr');
    this.eventOn(WEvent.GameInitReadyFinishLazy, this.#restore);
    // A shown view only asks for a check, which the timer makes later; a closing view and the
    // listed events check at once.
    this.eventOn(WEvent.ShowViewFinish, () => {
      this.#isCheckAsked = true;
    });
    this.eventOn(WEvent.CloseViewBefore, () => {
      if (!qel.PopupLemb.isHadLevel2ViewIgnoreSomeView()) this.#check();
    });
    this.eventOnEventList(CheckMiniTaskFinishEventList, () => this.#check());
  }

  /**
   * Callers change the returned record in place and then call saveData themselves.
   */
  get #info(): typeof saved {
    return this.getValue('info', saved);
  }

  /**
   * The sub-tasks are dropped, not destroyed: their destroy may carry effects that belong to a
   * task's end, such as clearing a shopping list, and here no task has ended.
   */
  destroy(): void {
    super.destroy();
    for (const task of this.#subTasks) task.drop();
  }

  /** Only for a player who never had a task. */
  requireTriggerFirstTask(): void {
    if (!this.isNoFirstTask()) return;
    const first = tbl.MainTaskTable.findFirst(({ id }) => id > 0 && id <= lastFirstTask && !this.isTaskFinish(id));
    if (first) this.#take(first.id);
  }
  triggerMainTask(taskId: number): void {
    if (this.hasTask()) return Log.error('MainTaskMgr 任务已经存在，无法触发,mainTaskId = ', taskId);
    if (this.isTaskFinish(taskId)) return Log.warn('MainTaskMgr 主线任务已经完成,无法触发,mainTaskId = ', taskId);
    this.#take(taskId);
  }
  /** All earlier tasks count as finished; nothing is paid for them. */
  debugChangeTaskInfoById(taskId: number): void {
    // Goes through #record, so each skipped task still sends its finish event. With taskId 5, the
    // unfinished ids below 5 are recorded and 5 becomes current, even if it was finished before.
    for (const { id } of tbl.MainTaskTable.VOList) if (id < taskId && !this.isTaskFinish(id)) this.#record(id);
    this.#take(taskId);
  }
  debugRequireFinishAllTask(): void {
    Log.warn('MainTaskMgr 完成所有任务,设置为结束任务 2001');
    // Ids that were finished already get in twice, which the searches in this list don't mind.
    this.#info.finishIdList.push(...tbl.MainTaskTable.VOList.map(row => row.id));
    this.#info.lastTaskId = TaskId.EndTaskId;
    this.#info.taskInfo = { id: TaskId.EndTaskId };
    this.saveData();
    qel.EventLemb.emit('MainTaskNextTask');
    qel.ShortcutAutoLemb.autoAddShortcutOrCommonUse();
  }
  clearCurTaskTest(): void {
    this.#info.taskInfo = null;
    this.saveData();
  }

  requireFetchCurTaskReward(multiple = 1): void {
    const row = this.#row;
    if (!row) return Log.error('MainTaskMgr config == null');
    // Pay is given only for a recorded task, so #check has to call #record before it comes here.
    if (!this.isTaskFinish(row.id)) return Log.error('MainTaskMgr 任务未完成 ', row.id);
    if (!row.finishRewardIdList) Log.log('MainTaskMgr 此任务没有奖励');
    for (const reward of row.finishRewardIdList ?? []) qel.TaskRewardMgr.fetchRewardById(reward, multiple);
  }
  requireRefreshTaskTime(): void {
    if (!this.hasTask()) return Log.error('MainTaskMgr taskInfo == null');
    if (!this.#row) return Log.warn('MainTaskMgr config == null 任务id : ', this.getCurrMainTaskId());
    this.saveData();
    qel.EventLemb.emit('MainTaskTaskOverTime');
  }

  getCurrMainTaskId(): number | null {
    return this.#info.taskInfo?.id ?? null;
  }
  isCurTaskId(taskId: number): boolean {
    // An id of 0 never matches, not even if 0 were current.
    return !!taskId && this.getCurrMainTaskId() === taskId;
  }
  hasTask(): boolean {
    return !!this.#info.taskInfo;
  }
  isExistTask(): boolean {
    return this.hasTask();
  }
  isNoTask(): boolean {
    return !this.hasTask();
  }
  isNoFirstTask(): boolean {
    // A player who stands between two tasks has a lastTaskId and doesn't count as new.
    return this.#info.lastTaskId === null && this.isNoTask();
  }
  isEndTask(): boolean {
    return this.isCurTaskId(TaskId.EndTaskId);
  }
  isTaskIdMoreThan(taskId: number): boolean {
    return this.hasTask() && this.getCurrMainTaskId()! > taskId;
  }
  isLastFinishTaskIdMoreEqualThan(taskId: number): boolean {
    return (this.#info.lastTaskId ?? 0) >= taskId;
  }
  isTaskFinish(taskId: number): boolean {
    return this.#info.finishIdList.includes(taskId);
  }
  isNotFinishAnyTask(): boolean {
    return !this.#info.finishIdList.length;
  }
  /** Of the tasks that can be played now. */
  getMaxFinishTaskId(): number {
    // The leading 0 is the answer for an empty list, where Math.max alone would give -Infinity.
    // With 1, 2 and 3 finished and 3 disabled, the result is 2.
    return Math.max(0, ...this.#info.finishIdList.filter(id => !this.isTaskDisabled(id)));
  }
  isTaskDisabled(taskId: number): boolean {
    const row = rowOf(taskId);
    if (!row) Log.error('MainTaskMgr config == null', taskId);
    // ExDisable closes a task only while isElderIn() holds, so the same id can be open for one
    // player and closed for another. An unknown id is logged and counts as not disabled.
    return row?.state === TakState.Disable || (row?.state === TakState.ExDisable && qel.ServerLemb.isElderIn());
  }
  isCurTaskDisabled(): boolean {
    return this.hasTask() && this.isTaskDisabled(this.getCurrMainTaskId()!);
  }

  getCurTaskName(): string | undefined {
    return this.#known?.name;
  }
  getCurTaskDesc(): string | undefined {
    return this.#known?.desc;
  }
  getCurTaskStoryId(): number {
    return this.#row?.storyId ?? 0;
  }
  isCurTaskHasStory(): boolean {
    return this.getCurTaskStoryId() !== 0;
  }
  getCurrentTaskInfo(): TaskInfo | null {
    if (this.isNoTask()) Log.warn('MainTaskMgr taskInfo == null');
    const row = this.hasTask() && this.#known;
    if (!row) return null;
    const { id, icon, name, desc, bubbleDesc } = row;
    return { id, icon, isOverTime: false, name, desc, bubbleDesc };
  }
  getTaskSkinID(taskId: number): number {
    return rowOf(taskId)?.taskSkin ?? -1;
  }
  getTaskFinishSkinID(taskId: number): number {
    return rowOf(taskId)?.taskFinishSkin ?? -1;
  }
  /** Such a task waits for a part of the game that is still to come. */
  getTaskIsBanFinish(taskId: number): boolean {
    // The first sub-task alone decides; later ones of that type are not looked at.
    const [first] = rowOf(taskId)?.miniTaskIdList ?? [];
    return tbl.MiniTaskTable.findById(first)?.type === MiniTaskType.Incomplete;
  }

  getMiniTaskById(miniTaskId: number): MiniTaskBase | undefined {
    return this.#subTasks.find(task => task.id === miniTaskId);
  }
  isMiniTaskCanFinish(miniTaskId: number): boolean | undefined {
    const task = this.getMiniTaskById(miniTaskId);
    if (!task) Log.error('MainTaskMgr task == null,id = ', miniTaskId);
    return task?.isTaskCanFinish();
  }
  isMiniTaskFinish(taskId: number, miniTaskId: number): boolean {
    return this.#info.finishSonTaskInfoList.some(own => own.taskId === taskId && own.miniTaskId === miniTaskId);
  }
  isTaskAllMiniTaskFinish(taskId: number): boolean {
    // A task that is unknown or has no sub-tasks counts as complete here, because every() is true
    // for an empty list.
    return (rowOf(taskId)?.miniTaskIdList ?? []).every(id => this.isMiniTaskFinish(taskId, id));
  }

  get #row(): MainTaskRow | undefined {
    return rowOf(this.getCurrMainTaskId());
  }
  /**
   * The same row as #row, but a missing one is logged; for callers that expect a task to be there.
   */
  get #known(): TaskRow | undefined {
    const row = this.#row;
    if (!row) Log.error('MainTaskMgr config == null');
    return row;
  }

  #restore(): void {
    // Thirty times a second at most, the wishes gathered since the last tick become one check.
    this.registerTimer(() => this.#isCheckAsked && this.#check(), this, 1 / 30);
    // The table can set the ids that the code knows by name. This has to come before isEndTask
    // below, which compares with one of them.
    for (const { id, taskIdForClient } of tbl.MainTaskTable.VOList)
      if (taskIdForClient) TaskId[taskIdForClient as keyof typeof TaskId] = id;
    // A new player gets nothing here; the first task waits for requireTriggerFirstTask.
    if (this.isNoFirstTask() && this.isNotFinishAnyTask()) return;
    const { lastTaskId } = this.#info;
    const next = qel.MainTaskNextTaskMgr;
    if (this.isNoTask()) {
      const last = rowOf(lastTaskId);
      // the chain has stopped, and waits to be triggered
      if (last && !last.nextTask) return;
      // the record named a task that doesn't exist
      const open = tbl.MainTaskTable.findFirst(({ id }) => !this.isTaskFinish(id) && !this.isTaskDisabled(id));
      // When every task is finished or disabled, the end task becomes current.
      this.#take(open?.id ?? TaskId.EndTaskId);
    } else if (this.isEndTask()) {
      // there may be more of the story by now
      if (lastTaskId === null) Log.error('MainTaskMgr 当前任务是[敬请期待任务],但是上一个任务是空');
      else this.#take(next.getNextTaskIdByMap(lastTaskId));
    } else if (this.isCurTaskDisabled()) this.#take(next.getNextTaskIdByMap(this.getCurrMainTaskId()!));
    else {
      // A task under way is only rebuilt: it isn't announced again and its talk isn't started
      // again. The check is asked for because its conditions may hold already.
      this.#build();
      this.#isCheckAsked = true;
    }
  }

  #take(taskId: number): void {
    this.#accept(taskId);
    this.#begin();
  }
  #accept(taskId: number): void {
    if (!rowOf(taskId)) return Log.warn('MainTaskMgr config == null 任务id : ', taskId);
    this.#info.taskInfo = { id: taskId };
    this.#isCheckAsked = true;
    // Guarded, so that a failing report can't keep the task from being saved and announced below.
    guarded('The report of a task', () => {
      reportActivity('100004', 'show', taskId);
      qel.RecorderLemb.dotTaskBegin(taskId);
    });
    this.saveData();
    qel.EventLemb.emit('MainTaskAcceptMainTask', taskId);
  }
  #begin(): void {
    // The sub-tasks must exist before the talk or the event that replaces it: they begin their
    // chore on StoryTalkFinish or MainTaskNoStroyTalk, and one built later would miss the signal.
    guarded('The sub-tasks', () => this.#build());
    const row = this.#row;
    if (!row) Log.warn('MainTaskMgr VO == null 任务id : ', this.getCurrMainTaskId());
    else if (row.storyId) guarded('The talk', () => qel.StoryTalkMgr.requireTriggerStoryTalk(row.storyId));
    else qel.EventLemb.emit('MainTaskNoStroyTalk');
    qel.EventLemb.emit('MainTaskNextTask');
  }
  #build(): void {
    // splice(0) empties the list before the first destroy runs, so a check set off by a destroy
    // finds no old sub-tasks.
    for (const task of this.#subTasks.splice(0)) task.destroy();
    for (const id of this.#row?.miniTaskIdList ?? []) {
      const task = qel.MiniTaskFactory.createMainTaskById(id);
      if (!task) return Log.error('MainTaskMgr task == null', id);
      this.#subTasks.push(task);
    }
  }

  /** What fails at a task's end costs neither its pay nor the next task. */
  #check(): void {
    this.#isCheckAsked = false;
    // The length is tested apart because every() is true for an empty list; without it a task with
    // no sub-tasks would end at the first check.
    if (!this.#subTasks.length || !this.#subTasks.every(task => task.isTaskCanFinish())) return;
    const id = this.getCurrMainTaskId()!;
    // emptied first: what a sub-task does at its end may ask for the next check
    for (const task of this.#subTasks.splice(0)) guarded('The end of a sub-task', () => task.destroy());
    // The order matters from here on. The record comes before the pay, which refuses an unfinished
    // task, and the row is read while taskInfo still names this task.
    this.#record(id);
    guarded('The pay of a task', () => this.requireFetchCurTaskReward());
    const row = this.#row;
    this.#info.lastTaskId = id;
    this.#info.taskInfo = null;
    // Saved before the next task is accepted. If the game stops in between, #restore finds no task
    // but a last one with a successor, and takes the first open task.
    this.saveData();
    if (row?.nextTask) this.#accept(qel.MainTaskNextTaskMgr.getNextTaskIdByMap(id));
    else {
      Log.warn('MainTaskMgr没有下一个任务了,当前任务ID = ', id);
      qel.EventLemb.emit('MainTaskNoNextTask');
    }
    this.#begin();
  }
  /**
   * The id is saved before the event goes out, so listeners already see the task as finished.
   */
  #record(taskId: number): void {
    Log.log('MainTaskMgr 完成任务 ', taskId);
    this.#info.finishIdList.push(taskId);
    this.saveData();
    qel.EventLemb.emit(WEvent.MainTaskTaskFinish, taskId);
    guarded('The shortcut', () => qel.ShortcutAutoLemb.autoAddShortcutOrCommonUse());
  }
}
