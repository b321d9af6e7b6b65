/*
 * Fills a pot of gold from the income of the last level won, raised by the owned workers and by an
 * extra multiplier. `#setSpeed` caches the rate per second when the roles are ready, when a role
 * rises and when a level is won. `#tick` turns seconds, from the clock or from time away, into
 * gold until the time limit is near, and `requireFetchCurIncome` pays the pot out and empties it.
 * All of them share one saved `info` object, and `#changed` saves it before it tells the
 * listeners.
 */
import type { HungUpRow, TunableId } from '#data';
import {
  DataLemb,
  GBigNum,
  ItemConst,
  Log,
  type MathPowNumber,
  qel,
  RoleType,
  savedAmount,
  TipsUtils,
  tbl,
  WEvent,
} from '#framework';
import type { Role } from './Role.ts';

type Name =
  | 'HungUpGameWin'
  | 'HungUpGameLose'
  | 'HungUpFetchRewardSucc'
  | 'HungUpIncomeChange'
  | 'HungUpAddTimeLimitSucc'
  | 'HungUpFetchCurIncomeSucc'
  | 'HungUpAddMultiplySucc';

declare global {
  interface GameEvents extends Record<Name, []> {}
}

interface Info {
  /** The level to play next, and the last one won. */
  currentLevelId: number;
  maxWinLevelId: number;
  totalIncome: MathPowNumber;
  curIncome: MathPowNumber;
  /** Seconds that went into the pot. */
  curIncomeCostTime: number;
  /**
   * Seconds added to the limit so far. The sum may pass the highest limit, because getTimeLimitSec
   * cuts it off when it is read.
   */
  extAddLimitTimeSec: number;
  /**
   * What is added to 1 to get the factor: 0 is the plain speed, 2 is threefold.
   */
  extMultiply: number;
}
const fresh: Info = {
  currentLevelId: 1,
  maxWinLevelId: 0,
  totalIncome: savedAmount,
  curIncome: savedAmount,
  curIncomeCostTime: 0,
  extAddLimitTimeSec: 0,
  extMultiply: 0,
};

/** A pot that fills by itself, faster with each level won, until its time is up. */
export class HungUpMgr extends DataLemb {
  /**
   * Gold per second without extMultiply, which getCurSecIncomeSpeed puts on top at each reading. A
   * new multiplier therefore works without another #setSpeed.
   */
  #speed = new GBigNum();

  onMade(): void {
    this.init('HungUpMgr');
    // The workers' additions come from the role list, so the speed can be reckoned only once that
    // exists. It is set before the clock starts, since #tick adds nothing at speed zero.
    this.eventOn(WEvent.RoleInitFinish, () => {
      this.#setSpeed();
      qel.TimeClockCtrl.registerClock(this.#tick, this);
    });
    this.eventOn(WEvent.UpgradeRoleSuccess, this.#setSpeed);
    this.eventOn(WEvent.SyncOffLineTime, this.#tick);
  }
  get #info(): Info {
    return this.getValue('info', fresh);
  }
  #tunable(name: TunableId, index = 0): number {
    return qel.PublicMgr.getConfigParam1WithIndex(name, index);
  }

  /**
   * The table's income is per minute. With an income of 600 and worker additions of 0.5 in sum,
   * the speed is 600 * 1.5 / 60 = 15 a second.
   */
  #setSpeed(): void {
    this.#speed = this.getBaseIncome()
      .mul(1 + this.getWorkerIncomeAddition())
      .div(60);
    qel.EventLemb.emit(WEvent.RoleIncomeSpeedChange);
  }
  /** Time away counts like time spent watching, as far as the pot has room. */
  #tick(seconds = 1): void {
    const info = this.#info;
    const speed = this.getCurSecIncomeSpeed();
    const step = 1 + info.extMultiply;
    // The multiplier uses up the time as fast as it raises the gold. With a limit of 7200, 7190
    // used and a step of 2, room is ceil(5) - 1 = 4, which brings the time to 7198; the next call
    // finds room 0 and stops. Taking one off keeps the used time below the limit.
    const room = Math.ceil((this.getTimeLimitSec() - info.curIncomeCostTime) / step) - 1;
    const ticks = Math.min(Math.floor(seconds), room);
    // Nothing is saved or told when nothing is added, so a full pot stays quiet until it is
    // fetched or the limit grows.
    if (speed.sign() === 0 || ticks <= 0) return;
    info.curIncomeCostTime += ticks * step;
    info.curIncome = this.getCurIncome().add(speed.mul(ticks)).getMathPowNumber();
    this.#changed('HungUpIncomeChange');
  }
  #changed(event: Name): void {
    this.saveData();
    qel.EventLemb.emit(event);
  }

  getCurrentLevelVO(): HungUpRow | undefined {
    return tbl.HungUpTable.findById(this.#info.currentLevelId);
  }
  getCurrentLevelInfo(): { mySW: number; mySWSpeed: number; maxSW: number; otherSWSpeed: number; levelName: string } {
    const row = this.getCurrentLevelVO();
    if (!row) {
      Log.error('getCurrentLevelVO == null');
      return { mySW: 0, mySWSpeed: 0, maxSW: 0, otherSWSpeed: 0, levelName: '' };
    }
    const plain = (text: string) => GBigNum.initWithExcelStr(text).getSimpleNumber();
    return { mySW: 0, mySWSpeed: 5, maxSW: plain(row.maxSW), otherSWSpeed: plain(row.secSW), levelName: row.name };
  }
  hadPassOneLevel(): boolean {
    return this.#info.currentLevelId !== 1;
  }
  /**
   * Null after the last row of the table. With nothing won yet it asks for level 1.
   */
  getNextLevelId(): number | null {
    return tbl.HungUpTable.findById(this.#info.maxWinLevelId + 1)?.id ?? null;
  }
  requireGameWin(): void {
    const row = this.getCurrentLevelVO();
    if (!row) return Log.error('getCurrentLevelVO == null');
    // The won level must be noted before #setSpeed, which reads its income through getBaseIncome.
    // After the last level currentLevelId points past the table, and getCurrentLevelVO then finds
    // no row.
    this.#info.maxWinLevelId = row.id;
    this.#info.currentLevelId++;
    this.#setSpeed();
    this.#changed('HungUpGameWin');
  }
  requireGameLose(): void {
    qel.EventLemb.emit('HungUpGameLose');
  }
  fetchReward(multiple = 1): void {
    // Pays for the level that is current at the time of the call, and requireGameWin moves that
    // one on.
    const row = this.getCurrentLevelVO();
    if (!row) return Log.error('HungUpMgr VO == null == null');
    qel.ItemGameMgr.requireAddItemByExcelAndNotify(row.passReward, multiple);
    qel.EventLemb.emit('HungUpFetchRewardSucc');
  }

  getCurIncome(): GBigNum {
    return GBigNum.initWithMathPowNumber(this.#info.curIncome);
  }
  getCurIncomeCostTime(): number {
    return this.#info.curIncomeCostTime;
  }
  getCurSecIncomeSpeed(): GBigNum {
    return this.#speed.mul(1 + this.#info.extMultiply);
  }
  requireFetchCurIncome(multiple = 1): void {
    const { Gold } = ItemConst.ItemId;
    // The pot is emptied only if the gold was taken in. `multiple` raises this payment alone; the
    // longer limit and the multiplier stay for the next filling.
    if (!qel.ItemGameMgr.requireAddItemAndNotify(Gold, this.getCurIncome().mul(multiple))) return;
    Object.assign(this.#info, { curIncome: { num: 0, pow: 0 }, curIncomeCostTime: 0 });
    this.#changed('HungUpFetchCurIncomeSucc');
  }

  getTimeLimitSec(): number {
    // The first setting is in hours, the other two in minutes. With 2, 480 and 30 the limit starts
    // at 7200 seconds, grows by 1800 at a time and ends at 28800.
    return Math.min(this.#maxTimeLimitSec(), this.#tunable('HungUpTimeLimit') * 3600 + this.#info.extAddLimitTimeSec);
  }
  #maxTimeLimitSec(): number {
    return this.#tunable('HungUpTimeLimit', 1) * 60;
  }
  /** In minutes. */
  getAddTimeLimitMinOnce(): number {
    return this.#tunable('HungUpTimeLimit', 2);
  }
  isTimeLimitMax(): boolean {
    return this.getTimeLimitSec() >= this.#maxTimeLimitSec();
  }
  requireAddTimeLimit(): void {
    if (this.isTimeLimitMax()) return TipsUtils.showTips('时间不能再增加了');
    this.#info.extAddLimitTimeSec += this.getAddTimeLimitMinOnce() * 60;
    this.#changed('HungUpAddTimeLimitSucc');
  }
  getExtMultiply(): number {
    return this.#info.extMultiply;
  }
  getAddMultiplyOnce(): number {
    return this.#tunable('HungUpIncomeMultipleAddOnce');
  }
  isExtMultiplyMax(): boolean {
    return this.#info.extMultiply >= this.#tunable('HungUpIncomeMultipleMax') - 1;
  }
  requireAddMultiply(): void {
    const next = this.#info.extMultiply + this.getAddMultiplyOnce();
    // With a maximum of 5 and steps of 1, extMultiply may go from 3 to 4, which makes the factor
    // 5, but not from 4 to 5.
    if (next >= this.#tunable('HungUpIncomeMultipleMax')) return TipsUtils.showTips('倍数不能再增加了');
    this.#info.extMultiply = next;
    this.#changed('HungUpAddMultiplySucc');
  }

  getWorkerIncomeAddition(): number {
    return this.#sumOfWorkers(role => role.getIncomeAddition());
  }
  getWorkerIncomeAdditionByRoleId(id: number): number {
    const role = qel.RoleCtrl.getRoleListByType(RoleType.Worker).find(own => own.id === id);
    // Looks among all workers, owned or not, and takes level 0 as level 1, so a worker not yet
    // owned answers with what he would bring.
    return role?.getIncomeAdditionByLevel(qel.RoleLevelCtrl.getRoleLevel(id) || 1) ?? 0;
  }
  getWorkerTotalSW(): number {
    return this.#sumOfWorkers(role => role.getSW());
  }
  getClickAddSWOnce(): number {
    // The setting is a percentage: 200 in sum at a setting of 5 gives 10 for a click.
    return (this.getWorkerTotalSW() * this.#tunable('HungUpClickSWPrecent')) / 100;
  }
  getBaseIncome(): GBigNum {
    // Without a row for the last level won the income is zero, and #tick then leaves the pot
    // alone.
    const row = tbl.HungUpTable.findById(this.#info.maxWinLevelId);
    return row ? GBigNum.initWithExcelStr(row.income) : new GBigNum();
  }
  #sumOfWorkers(worth: (role: Role) => number): number {
    return qel.RoleCtrl.getOwnRoleListByType(RoleType.Worker).reduce((sum, role) => sum + worth(role), 0);
  }
}
