/*
 * Stores the level of each role and raises it for a price, a video or as a gift. On RoleInitFinish
 * `#fillLevels` gives every role its base level, on which the later answers build. The methods
 * that answer what was paid with go through `#payOr`, which looks at the role, its highest level,
 * its conditions and the purse, in that order, and then buys or takes the other way it was given.
 * All ways that raise a level meet in `upgradeRoleSuccess`, which stores the level first and then
 * tells the others, HungUpMgr among them.
 */
import type { TunableId, WorkerRow } from '#data';
import {
  DataLemb,
  GBigNum,
  ItemConst,
  idOf,
  Log,
  listOf,
  qel,
  RandomUtils,
  RoleEnum,
  RoleType,
  RoleUpgradeUseResource,
  RoleUtils,
  SysCostSysName,
  tbl,
  WEvent,
} from '#framework';
import type { Role } from './Role.ts';

/** The levels of the player and the workers, and what raises them. */
export class RoleLevelCtrl extends DataLemb {
  /**
   * Gold only until the game is ready; then SysCostMgr names the item that workers are paid with.
   */
  #workerCostItem: number = ItemConst.ItemId.Gold;

  onMade(): void {
    this.init('RoleLevelCtrl');
    this.eventOn(WEvent.RoleInitFinish, this.#fillLevels);
    this.eventOn(WEvent.GameInitReadyFinish, () => {
      this.#workerCostItem = qel.SysCostMgr.getSysCostItemId(SysCostSysName.Workder);
    });
  }
  get #levels(): { id: number; level: number }[] {
    return this.getValue('RoleLevelList', listOf({ id: idOf('RoleTable'), level: 0 }));
  }

  #fillLevels(): void {
    qel.RoleCtrl.foreachRole(role => {
      // The base level is written onto the role itself, where getRoleLevel looks for it.
      role.attribute.baseLevel = this.#limits(role.VO.type)?.[1];
      // A stored 0 counts like no entry, so a role saved at 0 still gets a base level that the
      // table grants it later.
      if (!this.#stored(role.id)) this.setRoleLevel(role, role.attribute.baseLevel ?? 0);
    });
  }
  /** [kind, base level, highest level] */
  #limits(type: number | undefined): number[] | undefined {
    const limits = tbl.PublicTable.findById('RoleTypeBaseLevel')?.param3 as number[][] | undefined;
    return limits?.find(([kind]) => kind === type);
  }
  #stored(id: number): number {
    return this.#levels.find(entry => entry.id === id)?.level ?? 0;
  }

  getRoleLevel(id: number): number {
    // The higher one wins: stored 3 with a base of 5 counts as 5, and the next upgrade stores 6. A
    // raised base therefore reaches old saves without rewriting them.
    return Math.max(this.#stored(id), qel.RoleCtrl.getRoleById(id)?.attribute.baseLevel ?? 0);
  }
  getRoleMaxLevel(id: number): number {
    const role = qel.RoleCtrl.getRoleById(id);
    const limits = this.#limits(role?.VO.type);
    if (!role) Log.error('getRoleMaxLevel role is null');
    else if (!limits) Log.error('RoleLevelCtrl 找不到这个觉得的最大等级');
    // An unknown role or kind gets 0, which makes it count as fully raised, so nothing can be
    // bought for it.
    return limits?.[2] ?? 0;
  }
  isRoleLevelMax(role: Role, level: number): boolean {
    return level >= this.getRoleMaxLevel(role.id);
  }
  isRoleLevelMaxById(id: number): boolean {
    return this.getRoleLevel(id) >= this.getRoleMaxLevel(id);
  }
  isRoleMaxLevel(id: number): boolean {
    return this.isRoleLevelMaxById(id);
  }
  isUnlock(id: number): boolean {
    return this.getRoleLevel(id) > 0;
  }
  isUnlockAnyOneWorker(): boolean {
    return qel.RoleCtrl.getOwnRoleListByType(RoleType.Worker).length > 0;
  }
  setRoleLevel({ id }: Role, level: number): void {
    // Changes the entry in place if there is one, which keeps one entry for each id.
    const entry = this.#levels.find(own => own.id === id);
    if (entry) entry.level = level;
    else this.#levels.push({ id, level });
    this.saveData();
  }

  /**
   * The price of the next level. A zero also stands for an unknown role or one at its highest
   * level, so the buying methods take zero as a refusal and not as free.
   */
  getUpgradeRoleNeedResAmountById(id: number): GBigNum {
    const role = qel.RoleCtrl.getRoleById(id);
    if (!role) Log.error('requireUpgradeRoleById role is null');
    else if (this.isRoleLevelMaxById(id)) Log.error('requireUpgradeRoleById role level is max');
    else return role.getUpgradeRoleNeedResAmountByLevel(this.getRoleLevel(id) + 1);
    return new GBigNum();
  }
  isRoleUpgradeConditionEnought(id: number): boolean {
    const role = this.#roleOrTell(id);
    return !!role && isAllowed(role);
  }
  getRoleUpgradeCostResByRoleId(id: number): number {
    // Every id other than the player's is taken for a worker, without looking it up.
    return this.getUpgradeCostItemId(id === RoleEnum.Player ? RoleType.Player : RoleType.Worker);
  }
  getRoleUpgradeCostResByRole(role: Role): number {
    return this.getRoleUpgradeCostResByRoleId(role.id);
  }
  getUpgradeCostItemId(type: number): number {
    return type === RoleType.Player ? ItemConst.ItemId.Gold : this.#workerCostItem;
  }
  isRoleUpgradeEnoughtResource(id: number): boolean {
    const cost = this.getUpgradeRoleNeedResAmountById(id);
    return qel.ItemGameMgr.isItemEngouht(this.getRoleUpgradeCostResByRoleId(id), cost);
  }
  isRoleUpgradeCanUseAd(id: number): boolean {
    return qel.RoleCtrl.getRoleById(id)?.attribute.isAdCanUpgrade === 1;
  }
  isRoleNeedAdComfirm(role: Role): boolean {
    return RoleUtils.isRoleNeedAdComfirm(role);
  }
  isRoleUnlockNeedAd(id: number): boolean {
    return this.#workerRow(id)?.isLevel0To1ForceAdUnlock === 1;
  }
  getTaskIdToRoleUnlock(id: number): number {
    // Holds the id of a task, not a yes or no as the name suggests; -1 is for a worker without a
    // row or without a task.
    return this.#workerRow(id)?.isLevel0To1ForceTask ?? -1;
  }
  isRoleUnlockNeedTask(id: number): boolean {
    return this.getTaskIdToRoleUnlock(id) > 0;
  }
  #workerRow(id: number): WorkerRow | undefined {
    const row = tbl.WorkerTable.findById(id);
    if (!row) Log.error('RoleLevelCtrl 拿不到角色名称:', id);
    return row;
  }

  requireUpgradeRole(id: number): void {
    const role = this.#upgradable(id);
    if (!role) return;
    const cost = this.getUpgradeRoleNeedResAmountById(id);
    const item = this.getRoleUpgradeCostResByRole(role);
    if (cost.sign() === 0) return Log.error('RoleLevelCtrl 获得升级金币为0,异常');
    if (!qel.ItemGameMgr.isItemEngouht(item, cost)) {
      Log.error('RoleLevelCtrl 金币不足');
      return this.#tellLack(id);
    }
    // The level rises only if the item was really taken.
    if (qel.ItemGameMgr.requireRemoveItem(item, cost)) this.upgradeRoleSuccess(id);
  }
  /** As many levels as the player can pay, each at its own price. */
  requireUpgradeRoleWithMulLevel(id: number, count = 1): void {
    const role = this.#upgradable(id);
    if (!role) return;
    const level = this.getRoleLevel(id);
    const item = this.getRoleUpgradeCostResByRole(role);
    // At level 8 of 10 with a count of 5 this is 2, and the loop asks the prices of levels 9 and
    // 10.
    const most = Math.min(count, this.getRoleMaxLevel(id) - level);
    let bought = 0;
    while (bought < most) {
      // The stored level stays as it was during the loop, so the levels already paid for have to
      // be added here. The purse is looked at again for every level, since the one before has just
      // been taken from it.
      const price = role.getUpgradeRoleNeedResAmountByLevel(level + bought + 1);
      if (price.sign() === 0) Log.error('RoleLevelCtrl 获得升级金币为0,异常');
      if (price.sign() === 0 || !qel.ItemGameMgr.isItemEngouht(item, price)) break;
      qel.ItemGameMgr.requireRemoveItem(item, price);
      bought++;
    }
    // All levels are stored in one go, so listeners hear of the purchase once and not for each
    // level.
    this.upgradeRoleSuccess(id, bought);
  }
  upgradeRoleSuccess(id: number, levels = 1): void {
    const role = qel.RoleCtrl.getRoleById(id);
    if (!role) return;
    const level = this.getRoleLevel(id) + levels;
    // Must come before the event: HungUpMgr answers it by reckoning its speed from the new levels.
    this.setRoleLevel(role, level);
    Log.log('RoleLevelCtrl 升级成功 ', level);
    qel.EventLemb.emit(WEvent.UpgradeRoleSuccess, id);
  }
  /** A gift: the first level. */
  requireAddRole(id: number): void {
    // Neither price nor conditions are asked here, and a role that is owned already gains nothing
    // from a second gift.
    if (this.isUnlock(id)) Log.warn('RoleLevelCtrl level > 0,已经拥有了');
    else this.upgradeRoleSuccess(id);
  }
  requireAdUnlockRole(id: number): void {
    if (this.isUnlock(id)) Log.warn('RoleLevelCtrl 角色已经解锁,业务逻辑错误');
    else this.upgradeRoleSuccess(id);
  }
  /** A level for a video. */
  requireAdUpgradeRole(id: number, delay = 0): void {
    // Expects that the highest level and the conditions were looked at before, as #payOr does.
    // Past this line the role is known to exist, because an unknown id can't use videos.
    if (!this.isRoleUpgradeCanUseAd(id))
      return Log.error('RoleLevelCtrl requireAdUpgradeRole 角色不能使用广告升级:', id);
    // Handed on to RoleUtils and not called here, so the level hasn't risen yet when this method
    // returns.
    const raise = () => {
      this.upgradeRoleSuccess(id);
      qel.EventLemb.emit(
        id === RoleEnum.Player ? WEvent.GameTipsAdTipsUpgradeTips : WEvent.GameTipsAdTipsWorkerUpgradeTips,
      );
    };
    // Roles that need a confirmation are asked at once and `delay` plays no part; for the others
    // the video waits for it.
    if (this.isRoleNeedAdComfirm(qel.RoleCtrl.getRoleById(id)!))
      RoleUtils.showAdComfirm2ReplaceUseRes(id, raise, undefined, () => this.#tellLack(id));
    else qel.TimeLemb.delayCallback(() => RoleUtils.showAd2ReplaceUseRes(id, raise), delay);
  }
  isHitRandomPacketRate(): boolean {
    return isHit('PlayerUpdateGoldNotEnoughtShowRedPecketRate');
  }
  isHitRandomPacketRateByWorkerUpdate(): boolean {
    return isHit('WorkerUpdateGoldNotEnoughtShowRedPecketRate');
  }

  requireAdUpgradeRoleForOnlyUseRes(id: number): void {
    this.requireAdUpgradeRolewithMulLevelOnlyUseRes(id, 1);
  }
  /** This and the next three answer what was paid with. */
  requireAdUpgradeRolewithMulLevelOnlyUseRes(id: number, count: number): number {
    // With no other way given, a short purse ends in the ItemNotEnough event.
    return this.#payOr(id, count);
  }
  requireAdUpgradeRoleForceAdOrUseRes(id: number, delay = 0): number {
    return this.requireAdUpgradeRolewithMulLevelForceAdOrUseRes(id, 1, delay);
  }
  requireAdUpgradeRolewithMulLevelForceAdOrUseRes(id: number, count: number, delay = 0): number {
    return this.#payOr(id, count, () => this.#byVideo(id, delay));
  }
  requireAdUpgradeRolewithMulLevelRandomRedPacketOrUseRes(id: number, count: number, delay = 0): number {
    return this.#payOr(id, count, () => {
      // The player and the workers have separate chances. A miss falls back to the video, so a
      // short purse still leads somewhere.
      const isLucky =
        id === RoleEnum.Player ? this.isHitRandomPacketRate() : this.isHitRandomPacketRateByWorkerUpdate();
      if (!isLucky) return this.#byVideo(id, delay);
      qel.PopupLemb.showByName('RedPacketRandomView', id);
      return RoleUpgradeUseResource.RandomPacket;
    });
  }
  /**
   * The answer says that the video was chosen, not that it was watched or that the level has come.
   */
  #byVideo(id: number, delay: number): number {
    this.requireAdUpgradeRole(id, delay);
    return RoleUpgradeUseResource.Ad;
  }
  /** `instead` is for a short purse, where the role takes videos. */
  #payOr(id: number, count: number, instead?: () => number): number {
    const role = this.#roleOrTell(id);
    if (!role) return RoleUpgradeUseResource.None;
    // The highest level has to be ruled out before the purse is looked at, because asking the
    // price there logs an error.
    if (this.isRoleLevelMaxById(id)) Log.warn('RoleLevelCtrl 角色已经满级');
    else if (!isAllowed(role)) qel.EventLemb.emit(WEvent.ConditionNotEnough, role.attribute.upGradeCondition ?? null);
    else if (this.isRoleUpgradeEnoughtResource(id)) {
      // The purse was tested for one level only. With a count of 10 and money for 3, three are
      // bought and the answer is still Item.
      this.requireUpgradeRoleWithMulLevel(id, count);
      return RoleUpgradeUseResource.Item;
    } else if (instead && this.isRoleUpgradeCanUseAd(id)) return instead();
    else this.#tellLack(id);
    return RoleUpgradeUseResource.None;
  }
  #tellLack(id: number): void {
    qel.EventLemb.emit(WEvent.ItemNotEnough, this.getRoleUpgradeCostResByRoleId(id));
  }

  /**
   * Besides the log an event goes out, so the missing role can be shown to the player.
   */
  #roleOrTell(id: number): Role | null {
    const role = qel.RoleCtrl.getRoleById(id);
    if (!role) {
      Log.error('requireUpgradeRoleById role is null');
      qel.EventLemb.emit(WEvent.RoleNotFind);
    }
    return role;
  }
  /** The role, unless something other than its price stands in the way. */
  #upgradable(id: number): Role | null {
    const role = this.#roleOrTell(id);
    if (!role) return null;
    const level = this.getRoleLevel(id);
    // Conditions guard only the first level here, while #payOr asks them at every level.
    if (level === 0 && !isAllowed(role)) {
      const conditions = role.attribute.upGradeCondition ?? null;
      Log.error('requireUpgradeRoleById 条件未满足', conditions);
      qel.EventLemb.emit(WEvent.ConditionNotEnough, conditions);
      return null;
    }
    if (!this.isRoleLevelMax(role, level)) return role;
    Log.warn('角色的等级已经达到最大:', id, level);
    return null;
  }
}

/**
 * Declared below the class that uses it, which works because the methods run only after the whole
 * module has been evaluated.
 */
const isAllowed = (role: Role): boolean =>
  qel.ConditionMgr.isConditionEnoughtWithConditionList(role.attribute.upGradeCondition);

/**
 * Reads the first number of the setting as the chance; without a setting the chance is 0.
 */
const isHit = (tunable: TunableId): boolean => RandomUtils.isHitRate(qel.PublicMgr.getConfigParam1(tunable, [0])[0]);
