/*
 * Supplies the task types as classes over a plain, a shopping and a by-hand base. They mostly ask
 * a qel manager whether the condition holds at the moment of the call instead of storing progress,
 * and take ids and targets from the task's numbers and texts. Types that must react while they
 * wait subscribe in onMade, after the base's own onMade, and pass the change on to the task. Some
 * also start a chore when the task begins, or word their description with live numbers.
 */
import { GBigNum, GetPropUtils, ItemConst, Log, qel, RoleType, tbl, WEvent } from '#framework';
import { MiniTaskBase, MiniTaskByHand, MiniTaskShopping } from './MiniTaskBase.ts';

const { BabyBed, Gold, LightGlass } = ItemConst.ItemId;

/** A task that is done when something holds, and that may start a chore. */
export const waiting = (isDone: (task: MiniTaskBase) => boolean, begin?: (task: MiniTaskBase) => void) =>
  class extends MiniTaskBase {
    /**
     * The condition receives the task itself, so it can read that task's numbers at call time, as
     * MiniTask88 does for its target score.
     */
    isTaskCanFinish(): boolean {
      return isDone(this);
    }
    handlerTriggerTaskBegin(): void {
      // Without a begin function the start does nothing, and the base's handler isn't called
      // either way.
      begin?.(this);
    }
  };

/** The same for one that needs an item. */
const needing = (id: number, isDone: () => boolean, begin: () => void) =>
  class extends MiniTaskShopping {
    getNeeds() {
      return [{ id, amount: 1 }];
    }
    /**
     * Having the item doesn't end the task; the separate condition does, such as the lamp being
     * finished in MiniTask51.
     */
    isTaskCanFinish(): boolean {
      return isDone();
    }
    handlerTriggerTaskBegin(): void {
      begin();
    }
  };

/** Hands in an amount of an item. */
export class MiniTaskSubItem extends MiniTaskBase {
  onMade(): void {
    super.onMade();
    // Progress is the bag's own count, so each bag change counts as a change of the task.
    this.eventOn(WEvent.BagItemBNChange, () => this.handlerTaskChange());
  }
  get #item(): number {
    // The id comes as text and must become a number, or the === with Gold below would never match.
    return Number(this.texts[0]);
  }
  get #amount(): GBigNum {
    return GBigNum.initWithExcelStr(this.texts[1]);
  }
  isTaskCanFinish(): boolean {
    return qel.ItemGameMgr.isItemEngouht(this.#item, this.#amount);
  }
  getProgressStr(): string {
    return `${qel.ItemGameMgr.getItemAmount(this.#item).formatString()}/${this.#amount.formatString()}`;
  }
  /**
   * With enough in the bag, the answer is whatever the removal reports. Otherwise nothing is
   * removed, the player is shown where to get the item, and the answer is false. Either way the
   * callback is called once.
   */
  requireFinishSonTask(callback: (isDone: boolean) => void): void {
    if (this.isTaskCanFinish()) return callback(qel.ItemGameMgr.requireRemoveItem(this.#item, this.#amount));
    Log.log('MiniTaskSubItem 道具不足 ', JSON.stringify(this.texts));
    // A shortage of Gold is also announced, and GameTipsMgr turns that event into a tip.
    if (this.#item === Gold) qel.EventLemb.emit(WEvent.ItemNotEnough, Gold);
    GetPropUtils.showGetPropViewById({ itemIdData: this.#item, skipViewCallback() {} });
    callback(false);
  }
}

export class MiniTaskAddWorker extends MiniTaskByHand {
  onMade(): void {
    super.onMade();
    this.eventOn(WEvent.UpgradeRoleSuccess, () => this.handlerTaskChange());
  }
  isTaskCanFinish(): boolean {
    return this.getCurProgress() >= this.numbers[0];
  }
  getCurProgress(): number {
    // Counts the owned workers afresh, so workers from before the task count too.
    return qel.RoleCtrl.getOwnRoleListByType(RoleType.Worker).length;
  }
}

/** Level 1 means to have the role at all. */
export class MiniTask10OwnRoleLevel extends MiniTaskByHand {
  onMade(): void {
    super.onMade();
    this.eventOn(WEvent.UpgradeRoleSuccess, () => this.handlerTaskChange());
  }
  isTaskCanFinish(): boolean {
    return this.getCurProgress() >= this.getMaxProgress();
  }
  getMaxProgress(): number {
    return this.numbers[1];
  }
  getCurProgress(): number {
    const [role, level] = this.numbers;
    // For level 1 the progress is 0 or 1 by ownership. For numbers of [7, 3] it is the level of
    // role 7, and the task can finish from level 3 on.
    return level === 1 ? Number(qel.RoleCtrl.isRoleOwn(role)) : qel.RoleLevelCtrl.getRoleLevel(role);
  }
}

/** Only the office keeps its wins by the levels' names. */
export class MiniTaskFinishWordLevel extends MiniTaskBase {
  isTaskCanFinish(): boolean {
    return qel.OfficeMgr.isFinishedLevelByName(this.texts[0]);
  }
  /**
   * Answers with the condition alone and takes nothing: after a win of another level it is false,
   * after the named one true.
   */
  requireFinishSonTask(callback: (isDone: boolean) => void): void {
    callback(this.isTaskCanFinish());
  }
}

export const MiniTask51 = needing(
  LightGlass,
  () => qel.Home1Mgr.isLightFinish(),
  () => qel.Home1Mgr.requireTriggerChangeLight(),
);
export const MiniTask62 = needing(
  BabyBed,
  () => qel.Home1Mgr.isUseBabyBed(),
  () => qel.Home1Mgr.requireTriggerBuyBabyBed(),
);

export class MiniTask52 extends MiniTaskBase {
  /**
   * Lets a task whose chat has no row finish all the same, as there is nothing to play that could
   * end it.
   */
  canFinishForce = false;
  isTaskCanFinish(): boolean {
    return this.canFinishForce || qel.ChatMgr.isChatFinish(this.numbers[0]);
  }
  /**
   * The row is checked before the chat is triggered. With a row, the task waits until ChatMgr
   * reports that chat finished; without one, it can finish from here on.
   */
  handlerTriggerTaskBegin(): void {
    const [chat] = this.numbers;
    if (tbl.ChatTable.findById(chat)) return qel.ChatMgr.triggerChat(chat);
    Log.error('MiniTask52 配置表配置的聊天ID不存在,id=', chat);
    this.canFinishForce = true;
  }
}

/** One of each listed item. */
export class MiniTask54 extends MiniTaskShopping {
  getNeeds() {
    return this.numbers.map(id => ({ id, amount: 1 }));
  }
  isTaskCanFinish(): boolean {
    // Each item is tested for an amount of 1, the same as getNeeds asks for; an empty list can
    // finish at once.
    return this.numbers.every(id => qel.ItemGameMgr.isItemEngouht(id, 1));
  }
}
/**
 * Needs and condition are those of MiniTask54; the start alone differs.
 */
export class MiniTask56 extends MiniTask54 {
  handlerTriggerTaskBegin(): void {
    qel.Home1Mgr.requireTriggerChangeLight();
  }
}

export class MiniTask76 extends MiniTaskShopping {
  onMade(): void {
    super.onMade();
    // Unlocking a cell takes its item off the needs, so they are worked out and posted again.
    this.eventOn('MarketGridStateChange', () => this.postNeedsAgain());
  }
  getNeeds() {
    // An unlockList of [5, 3] needs three of item 5, and [5] needs one. Unlocked cells and cells
    // without a list give an empty array, which flatMap drops.
    return this.numbers.flatMap(grid => {
      const [id, amount = 1] = qel.MarketMgr.getMarketGridVOById(grid)?.unlockList ?? [];
      return id && !qel.MarketMgr.isUnlockGridById(grid) ? [{ id, amount }] : [];
    });
  }
  isTaskCanFinish(): boolean {
    // Looks at the cells and not at the items, so a cell that adds no need must still be unlocked.
    return this.numbers.every(grid => qel.MarketMgr.isUnlockGridById(grid));
  }
}

export class MiniTask78 extends waiting(() => qel.Home3Mgr.isCheckRoomFinish()) {
  destroy(): void {
    // The base is torn down first, then the manager is told to let the baby go.
    super.destroy();
    qel.Home3Mgr.requireLoseBaby();
  }
}

/** The emblems of car brands. What it put on the shopping list stays there. */
export class MiniTask100 extends MiniTaskBase {
  onMade(): void {
    super.onMade();
    qel.ShoppingListMgr.setShoppingList(
      'MiniTask100',
      this.#items.map(id => ({ id, amount: 1 })),
    );
  }
  get #items(): number[] {
    // A brand without a row or without an item is logged and left out, both of the shopping list
    // and of the condition, so it can't hold the task up.
    return this.numbers.flatMap(brandId => {
      const brand = tbl.CarBrandTable.findById(brandId);
      if (!brand) Log.warn('MiniTask100 没有找到这个品牌的数据 brandId = ', brandId);
      else if (!brand.itemId) Log.log('MiniTask100 任务,配置的车标,没有对应的道具ID');
      return brand?.itemId || [];
    });
  }
  isTaskCanFinish(): boolean {
    return this.#items.every(id => qel.ItemGameMgr.has(id));
  }
}

export class MiniTask88 extends waiting(task => qel.ComposeNumberMgr.getScore() >= task.numbers[0]) {
  getDesc(): string {
    // Reads the same score as the condition, so the text shows, say, 30/50 until the task can
    // finish at 50.
    return `合成积分达到 (${qel.ComposeNumberMgr.getScore()}/${this.numbers[0]}) 解锁`;
  }
}
/** Whoever asks for it also takes the Gold. */
export class MiniTask501 extends MiniTaskBase {
  isTaskCanFinish(): boolean {
    // This is a check alone; the cost comes from getCostInfo, which is also what the description
    // shows.
    return qel.ItemGameMgr.isItemEngouht(Gold, this.getCostInfo().cost);
  }
  getCostInfo() {
    return { itemId: Gold, cost: GBigNum.initWithExcelStr(this.texts[0]) };
  }
  getDesc(): string {
    return `消耗金钱 ${this.getCostInfo().cost.formatString(1)} 解锁`;
  }
}
export class MiniTask511 extends waiting(task => qel.GraduateSchoolMgr.getPassCount() >= task.numbers[0]) {
  getDesc(): string {
    // The count is read at call time, so the text has to be asked for again after another pass.
    return `完成 (${qel.GraduateSchoolMgr.getPassCount()}/${this.numbers[0]}) 次实验中心开启`;
  }
}
export class MiniTask512 extends waiting(task => qel.CarModifyMgr.getAddCarModifyTimes() >= task.numbers[0]) {
  getDesc(): string {
    // Shows the count that the condition compares with the first number, so 2/3 means one more is
    // needed.
    return `完成 (${qel.CarModifyMgr.getAddCarModifyTimes()}/${this.numbers[0]}) 次组装武器解锁 `;
  }
}
