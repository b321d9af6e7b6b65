/*
 * Turns a row of the sub-task table into a live object by looking up its type in a map of classes.
 * A counting class asks back here for its counter while it is constructed, and gets the one kept
 * under its id, so the count survives the sub-task. Main tasks use the strict way in, which gives
 * null for what it can't make; the other one falls back to an empty sub-task.
 */
import type { MiniTaskRow } from '#data';
import { ItemConst, Log, MiniTaskType, PlotID, qel, Singleton, tbl } from '#framework';
import { type MiniTaskBase, MiniTaskEmpty } from './MiniTaskBase.ts';
import { type Counted, counting, MiniTaskDataBase } from './MiniTaskCounter.ts';
import * as tasks from './miniTasks.ts';

const { waiting } = tasks;

/**
 * Each access to a manager stands inside a function, so loading this table touches none of them.
 * Conditions compare with the row's numbers; for GroupGuCtrlStock the row holds a percentage, so
 * 51 is compared as 0.51.
 */
const MiniTaskTypeMap: Record<number, new (row: MiniTaskRow) => MiniTaskBase> = {
  [MiniTaskType.SubItem]: tasks.MiniTaskSubItem,
  [MiniTaskType.AddWorker]: tasks.MiniTaskAddWorker,
  [MiniTaskType.FinishEchangeHallTimes]: counting({ events: ['ExchangeHallExchangeTimeChange'] }),
  [MiniTaskType.OwnRoleLevel]: tasks.MiniTask10OwnRoleLevel,
  [MiniTaskType.FinishWordLevel]: tasks.MiniTaskFinishWordLevel,
  [MiniTaskType.StoneDropItemTimes]: counting({ events: ['StoneDrop'] }),
  [MiniTaskType.ClickGetMoneyTimes]: counting({
    events: ['HallPlayerClickFlyMoney', 'TriggerOneAutoClick'],
    // One event may stand for several clicks: with a repeat count of 5 it adds 5, not 1.
    step: () => qel.RepeatClickMgr.getRepeatClickCount(),
  }),
  [MiniTaskType.PlayHallGameTimes]: counting({ events: ['GameHallEnterGame'] }),
  [MiniTaskType.ComposeDevTimes]: counting({ events: ['ClickComposeNumberFaPaiBtn'] }),
  [MiniTaskType.FishThrowTimes]: counting({ events: ['FishThrowRod'] }),
  [MiniTaskType.HomeWarming]: waiting(
    () => qel.Home1Mgr.isWarming(),
    () => qel.Home1Mgr.requireTriggerWarming(),
  ),
  [MiniTaskType.HomeChangeLamp]: tasks.MiniTask51,
  [MiniTaskType.FinishChat]: tasks.MiniTask52,
  [MiniTaskType.ToStreeShopSellTV]: waiting(
    () => qel.StreetStallMgr.getSellOutItemCountById(ItemConst.ItemId.Vase) > 0,
    () => qel.Home1Mgr.requireTriggerSellTV(),
  ),
  [MiniTaskType.GetItemList]: tasks.MiniTask54,
  [MiniTaskType.ChatWithMerchant]: waiting(task => qel.StoryTalkMgr.isStoryFinish(task.numbers[0])),
  [MiniTaskType.BaoZa1]: tasks.MiniTask56,
  [MiniTaskType.BaoZa2]: waiting(() => qel.Home2Mgr.isFinishBaoZa()),
  [MiniTaskType.BuyBabyBed]: tasks.MiniTask62,
  [MiniTaskType.DragMoney]: waiting(
    () => qel.Home3Mgr.isDragMoneyFinish(),
    () => qel.EventLemb.emit('Home3StartDragMoney'),
  ),
  [MiniTaskType.ModifyCarTimes]: counting({ events: ['CarModifyAddTimesSucc'], isQuiet: true }),
  [MiniTaskType.LegWashing]: waiting(() => qel.Home3Mgr.isFinishLegWashing()),
  [MiniTaskType.ContractBusiness]: waiting(
    task => qel.BuyCompanyMgr.hadBuyCompany(task.texts[0]),
    () => qel.EventLemb.emit('BuyCompanyTriggerBuyCompany'),
  ),
  [MiniTaskType.MarketUnLockGrid]: tasks.MiniTask76,
  [MiniTaskType.LoseBabyToCheckRoom]: tasks.MiniTask78,
  [MiniTaskType.ComposeToLevelScore]: tasks.MiniTask88,
  [MiniTaskType.ExchangeHallExchangeTime]: waiting(task => qel.ExchangeHallMgr.getExchangeTime() >= task.numbers[0]),
  [MiniTaskType.FinishStaffTraining]: waiting(() => qel.StoryPlotDataMgr.isFinishPlot(PlotID.P100)),
  [MiniTaskType.GraduateSchoolPassLevelTimes]: counting({ events: ['GraduateSchoolEventPassLevel'], isQuiet: true }),
  [MiniTaskType.ObtainCarBrands]: tasks.MiniTask100,
  [MiniTaskType.GroupGuCtrlStock]: waiting(task => qel.GroupGuMgr.getMyStockPrecent() >= task.numbers[0] / 100),
  [MiniTaskType.GroupLiUnlockCount]: waiting(task => qel.GroupLiMgr.getUnlockCount() >= task.numbers[0]),
  [MiniTaskType.StoryPlotFinished]: waiting(task => qel.StoryPlotDataMgr.isFinishPlot(task.numbers[0])),
  [MiniTaskType.CostGoldUnLockItem]: tasks.MiniTask501,
  [MiniTaskType.VeRuvArPassLevelTimes]: tasks.MiniTask511,
  [MiniTaskType.ModifyCarTotalTimes]: tasks.MiniTask512,
};

/** Makes sub-tasks, and keeps what they count for the whole run. */
export class MiniTaskFactory extends Singleton {
  /**
   * By sub-task id, not by type: two sub-tasks of the same type count apart.
   */
  #counters = new Map<number, MiniTaskDataBase>();

  createMainTaskById(miniTaskId: number): MiniTaskBase | null {
    const row = tbl.MiniTaskTable.findById(miniTaskId);
    const Type = row && MiniTaskTypeMap[row.type];
    // Two different gaps in the data: the id has no row, or the row's type has no class. Both are
    // logged and give null.
    if (!row) Log.error('MiniTaskFactory config == null ,id = ', miniTaskId);
    else if (!Type) Log.error('MiniTaskFactory task == null,type == ', row.type);
    if (!row || !Type) return null;
    const task = new Type(row);
    // Listening starts here and not in the constructor, when the fields of the subclass, such as
    // its counter, are already set. A sub-task made without this call would never hear that its
    // talk is over.
    task.onMade();
    return task;
  }

  /** The same, but a type without a class gives a sub-task that never ends. */
  createTaskById(miniTaskId: number): MiniTaskBase | null {
    const row = tbl.MiniTaskTable.findById(miniTaskId);
    // An unknown id still gives null, since the empty sub-task needs a row. It gets no onMade, so
    // it listens to nothing and has nothing to clean up.
    return this.createMainTaskById(miniTaskId) ?? (row ? new MiniTaskEmpty(row) : null);
  }

  /**
   * Counting starts with the first request for an id; events before that are not counted in this
   * run. Later requests get the same counter, and their `counted` is ignored.
   */
  getCounter(miniTaskId: number, counted: Counted): MiniTaskDataBase {
    let counter = this.#counters.get(miniTaskId);
    if (!counter) {
      counter = new MiniTaskDataBase(miniTaskId, counted);
      // Has to run before the counter is handed out: it names the saved record that getTimes reads
      // and starts the listening.
      counter.onMade();
      this.#counters.set(miniTaskId, counter);
    }
    return counter;
  }
  /** For a data reset. */
  destroy(): void {
    // The end of a sub-task leaves its counter running, so the counters are stopped here, after
    // their saved counts have been wiped.
    for (const counter of this.#counters.values()) {
      counter.__clearUserData();
      counter.destroy();
    }
  }
}
