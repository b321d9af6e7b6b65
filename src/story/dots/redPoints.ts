/*
 * Decides when the red dots on buttons show. A component listens for its events, and on one of
 * them asks itself and its neighbours on the same node whether something can be done, then
 * switches the dot. The base class holds this whole path; the others name their events, answer
 * from the managers, and may let the dot swing. No answer is stored, so a change that comes
 * without a listed event leaves the dot as it was until the next one that is listed.
 */
import type { Conditions, MarketRow } from '#data';
import { type Node, settings } from '#engine';
import {
  Action2DUtils,
  BaseComponent,
  type EventName,
  Log,
  MainTaskConst,
  qel,
  RoleEnum,
  RoleType,
  type Table,
  tbl,
  WEvent,
} from '#framework';

/** Marks a place where something can be done. Several of them may share one dot: it shows while any asks for it. */
export class RedPointBase extends BaseComponent {
  static settings = settings({ sprRedPoint: 'node' });
  sprRedPoint: Node | null = null;

  /** After these it decides again. */
  get events(): readonly EventName[] {
    // Read once, in onStart. A list that changed later would not be noticed.
    return [];
  }
  isAsking(): boolean {
    return false;
  }
  /** Whether it swings, to draw the eye. */
  canSwing(): boolean {
    return false;
  }

  /**
   * The dot is set once before any event comes, so it is right from the start. Whether it swings
   * is also settled here and not asked again; later checks only show or hide it.
   */
  onStart(): void {
    this.checkRedPoint();
    if (this.sprRedPoint && this.canSwing()) Action2DUtils.shakeOutSideRedpoint(this.sprRedPoint);
    for (const name of this.events) this.eventOn(name, () => this.checkRedPoint());
  }
  checkRedPoint(): void {
    if (!this.sprRedPoint) return;
    // Asks the neighbours too, so the order in which they hear events doesn't matter: if one asks
    // and another doesn't, both arrive at a visible dot. Only components of this node are looked
    // at, so those that share a dot must sit on the same node.
    this.sprRedPoint.active = this.node.components.some(
      other => other instanceof RedPointBase && other.sprRedPoint === this.sprRedPoint && other.isAsking(),
    );
  }
}

/** The guide may be shaking the button itself. */
class RedPointSwinging extends RedPointBase {
  canSwing(): boolean {
    return qel.GuideShakeMgr.checkNodeCanShake(this.node);
  }
}

export class RedPointCompanyCanBuy extends RedPointSwinging {
  static settings = settings('viewName');
  viewName = '';
  get events(): readonly EventName[] {
    return ['BuyCompanySignSuc', 'BuyCompanyTriggerBuyCompany'];
  }
  isAsking(): boolean {
    return qel.BuyCompanyMgr.isForSale(this.viewName);
  }
}

export class RedPointCurTaskId extends RedPointBase {
  static settings = settings('taskIdList');
  taskIdList: number[] = [];
  get events(): readonly EventName[] {
    return ['StoryTalkFinishLazy', 'MainTaskNextTask', WEvent.BagItemBNChange];
  }
  isAsking(): boolean {
    // One match is enough; an empty list never asks.
    return this.taskIdList.some(id => qel.MainTaskMgr.isCurTaskId(id));
  }
}

export class RedPointTopUIBtnGoout extends RedPointBase {
  get events(): readonly EventName[] {
    return [WEvent.MainTaskTaskFinish, 'MainTaskNextTask'];
  }
  isAsking(): boolean {
    const { TaskIdChangeLight } = MainTaskConst.TaskId;
    // The task must be the current one and still undone. The dot goes out when the task is
    // finished, even before the next one begins, which is why both events are listened to.
    return qel.MainTaskMgr.isCurTaskId(TaskIdChangeLight) && !qel.MainTaskMgr.isTaskFinish(TaskIdChangeLight);
  }
}

/**
 * Needed and not yet held in sufficient number. An id of null or 0 means no item and is never
 * missing, so table rows without one drop out here.
 */
const isMissing = (id: number | null): boolean =>
  !!id && qel.ShoppingListMgr.isItemNeeded(id) && !qel.ShoppingListMgr.isItemEnough(id);

/** Something on the shopping list can be had here. */
export class RedPointNeedShoppingListItem extends RedPointSwinging {
  static settings = settings('tableName');
  tableName = '';
  get events(): readonly EventName[] {
    return ['StoryTalkFinishLazy', WEvent.BagItemBNChange, 'ShoppingListRefresh'];
  }
  isAsking(): boolean {
    // The table is picked by the name set on the node, so the compiler can't check it: its rows
    // must have itemId and conditionList. A name that fits no table is logged and the dot stays
    // off.
    const table = (tbl as Record<string, unknown>)[this.tableName] as
      | Table<{ itemId: number; conditionList: Conditions }>
      | undefined;
    if (!table) Log.warn('RedPointOutsideNeedShoppingListItem 没有这个表：', this.tableName);
    const isOffered = (names: Conditions) => qel.ConditionMgr.isConditionEnoughAnyOnetWithConditionList(names);
    // The item is tested first, so conditions are only evaluated for rows whose item is missing.
    return !!table?.findFirst(row => isMissing(row.itemId) && isOffered(row.conditionList));
  }
}

/**
 * Shares the events of the dots below, which differ only in where they look for a missing item.
 * Unlike the dot above, those that read a table don't ask whether a row's conditions are met.
 */
class RedPointNeeds extends RedPointSwinging {
  get events(): readonly EventName[] {
    return ['MainTaskNextTask', 'StoryTalkFinishLazy', WEvent.BagItemBNChange];
  }
}
export class RedPointNeedShoppingListItemForCar extends RedPointNeeds {
  isAsking(): boolean {
    return tbl.CarBrandTable.VOList.some(row => isMissing(row.itemId));
  }
}
export class RedPointNeedShoppingListItemForCircle extends RedPointNeeds {
  isAsking(): boolean {
    return tbl.ThrowCircleTable.VOList.some(row => isMissing(row.itemId));
  }
}
export class RedPointNeedShoppingListItemForStore extends RedPointNeeds {
  isAsking(): boolean {
    // Only the first entry of itemParam is taken as the item's id.
    return tbl.StoreTable.VOList.some(row => isMissing(row.itemParam[0]));
  }
}
export class RedPointNeedShoppingListFromTblAndMgr extends RedPointNeeds {
  static settings = settings('mgrName');
  mgrName = '';
  isAsking(): boolean {
    // Here the shopping list itself is asked what it wants from the named manager, instead of
    // going through a table.
    return qel.ShoppingListMgr.getShoppingListFrom(this.mgrName).length > 0;
  }
}

/** A machine of the factory could be started. */
export class RedPointMarket extends RedPointBase {
  get events(): readonly EventName[] {
    return [WEvent.BagItemBNChange];
  }
  canSwing(): boolean {
    return true;
  }
  isAsking(): boolean {
    const { BuyCompanyMgr, MarketMgr } = qel;
    // Asks for a cell that is still locked and whose unlocking can be paid for. The cells don't
    // matter until the company behind MarketView has been bought.
    const canOpen = (row: MarketRow) => !MarketMgr.isUnlockGridById(row.id) && MarketMgr.isEngouhtResUnlockGrid(row);
    return BuyCompanyMgr.hadBuyCompany('MarketView') && MarketMgr.getMarketGridListArr().some(canOpen);
  }
}

/** The buyer has a request that the player hasn't seen. */
export class RedPointNPCHasNeededItem extends RedPointBase {
  get events(): readonly EventName[] {
    // the list changes whenever a request opens or closes
    return ['ShoppingListRefresh', 'NPCCollectBtnClick'];
  }
  canSwing(): boolean {
    return true;
  }
  isAsking(): boolean {
    // Goes out on the click even though the request is still open.
    return qel.NPCCollectMgr.hasNeededItem() && !qel.NPCCollectMgr.isBtnNPCClick();
  }
}
const NPCCollectConst = { OldStuff: 7 };
export class RedPointNPCHasNeededItemWithOldStuff extends RedPointNPCHasNeededItem {
  isAsking(): boolean {
    // Narrows the parent's answer, so a click puts out this dot as well.
    return super.isAsking() && qel.NPCCollectMgr.isCurCollect(NPCCollectConst.OldStuff);
  }
}

export class RedPointPhoneHasChat extends RedPointBase {
  get events(): readonly EventName[] {
    return [WEvent.ChatTriggerNewChat, WEvent.ChatNewChatMarkOld, WEvent.ChatFinish];
  }
  isAsking(): boolean {
    return qel.ChatMgr.hasHadTriggerChatButNotFinish();
  }
}
export class RedPointHasOldStuff extends RedPointBase {
  get events(): readonly EventName[] {
    return [
      WEvent.OldStuffClearStuff,
      WEvent.OldStuffRefreshOldStuff,
      WEvent.OldStuffFastBuy,
      WEvent.OldStuffAmountChange,
    ];
  }
  isAsking(): boolean {
    return qel.OldStuffMgr.hasOldStuff();
  }
}
export class RedPointRepeatClick extends RedPointBase {
  get events(): readonly EventName[] {
    return [WEvent.RepeatReachChange];
  }
  isAsking(): boolean {
    return qel.RepeatClickMgr.getRepeatClickCount() > 0;
  }
}
export class RedPointLockRegion extends RedPointBase {
  get events(): readonly EventName[] {
    return [WEvent.JobRequireUpgradeSuccess];
  }
  isAsking(): boolean {
    // The other way round from most dots: it shows while the function is closed and goes out once
    // it is open.
    return !qel.FunctionStatusMgr.isFunctionOpen('RegionOpen');
  }
}

class RedPointRole extends RedPointBase {
  get events(): readonly EventName[] {
    return [WEvent.UpgradeRoleSuccess, WEvent.BagItemBNChange];
  }
}
export class RedPointHallUpgrade extends RedPointRole {
  isAsking(): boolean {
    const { ItemGameMgr, RoleClickIncomeCtrl, RoleLevelCtrl } = qel;
    // The cost item is found by the role's type, but the top level by the role's id. RoleType and
    // RoleEnum are not interchangeable in these calls.
    const item = RoleLevelCtrl.getUpgradeCostItemId(RoleType.Player);
    return (
      !RoleLevelCtrl.isRoleMaxLevel(RoleEnum.Player) &&
      ItemGameMgr.isItemEngouht(item, RoleClickIncomeCtrl.getUpgradeClickLevelCost())
    );
  }
}
export class RedPointHallWorker extends RedPointRole {
  isAsking(): boolean {
    const { RoleCtrl, RoleLevelCtrl } = qel;
    // One worker that can be upgraded is enough. It must be owned or no longer wait for a task, be
    // below its top level, and meet both the conditions and the cost.
    return RoleCtrl.getRoleListByType(RoleType.Worker).some(
      ({ id }) =>
        (RoleCtrl.isRoleOwn(id) || !RoleLevelCtrl.isRoleUnlockNeedTask(id)) &&
        !RoleLevelCtrl.isRoleMaxLevel(id) &&
        RoleLevelCtrl.isRoleUpgradeConditionEnought(id) &&
        RoleLevelCtrl.isRoleUpgradeEnoughtResource(id),
    );
  }
}
