/*
 * Keeps a saved entry for each star and lets its earnings pile up until they are collected.
 * #addStars creates the entries once the local config is loaded, #earn refreshes curIncome on
 * clock ticks, and collecting pays it out, adds it to totalIncome and starts the count afresh. A
 * nonzero ownTimestamp is what marks a star as owned, while beginEarnTimeStamp moves on with each
 * collection. Incomes are stored in the form getMathPowNumber gives, and read turns them back for
 * arithmetic.
 */
import { clock } from '#engine';
import { GBigNum, idOf, Log, listOf, maybe, qel, savedAmount, sum, WEvent } from '#framework';
import { Holdings } from './Holdings.ts';
import { RoleStar } from './kinds.ts';

const star = {
  id: idOf('RoleTable'),
  curIncome: maybe(savedAmount),
  totalIncome: maybe(savedAmount),
  ownTimestamp: 0,
  beginEarnTimeStamp: 0,
};
type Star = typeof star;
const { initWithMathPowNumber: read } = GBigNum;

/** Roles whose earnings wait to be collected. */
export class StarCtrl extends Holdings {
  onMade(): void {
    this.init('StarCtrl');
    this.eventOn(WEvent.LoadLocalConfigFinishLazy, this.#addStars);
    qel.TimeClockCtrl.registerClock(this.#earn, this);
  }
  get #stars(): Star[] {
    return this.getValue('StarData', { starInfoList: listOf(star) }).starInfoList;
  }
  #find(id: number): Star | undefined {
    return this.#stars.find(own => own.id === id);
  }

  #addStars(): void {
    const blank = { curIncome: null, totalIncome: null, ownTimestamp: 0, beginEarnTimeStamp: 0 };
    qel.RoleCtrl.foreachRole(role => {
      // Entries already there are left alone, so purchases and incomes survive when the event
      // comes again.
      if (role instanceof RoleStar && !this.#find(role.id)) this.#stars.push({ id: role.id, ...blank });
    });
    this.saveData();
  }
  #earn(): void {
    for (const own of this.#stars.filter(({ ownTimestamp }) => ownTimestamp)) {
      const seconds = this.secondsSince(own, 'beginEarnTimeStamp');
      // Worked out anew from the start time and not added to, so an extra or a missed tick does no
      // harm: 5 a second gives 20 after 4 seconds, however often this ran.
      own.curIncome = this.amountOf(own.id, 'secIncomeSE').mul(seconds).getMathPowNumber();
    }
    this.saveData();
    qel.EventLemb.emit(WEvent.RefreshStarIncome);
  }

  isOwn(id: number): boolean {
    return !!this.#find(id)?.ownTimestamp;
  }
  isGoldEnough(id: number): boolean {
    return this.canPay(id);
  }
  getStarPriceById(id: number): GBigNum {
    return this.amountOf(id, 'priceSE');
  }
  getStarCurIncomeById(id: number): GBigNum {
    return read(this.#find(id)?.curIncome);
  }
  getAllStarCurIncome(): GBigNum {
    return sum(this.#stars.map(own => read(own.curIncome)));
  }
  getAllStarTotalIncome(): GBigNum {
    return sum(this.#stars.map(own => read(own.totalIncome)));
  }

  requireBuyStarById(id: number): void {
    const own = this.#find(id);
    if (!own) return Log.error('StarCtrl has no star', id);
    this.buy(id, () => {
      own.ownTimestamp = own.beginEarnTimeStamp = clock.now();
      qel.EventLemb.emit(WEvent.BuyStarSuccess, id);
      this.saveData();
    });
  }
  requireCollectIncome(id: number): void {
    const own = this.#find(id);
    if (!own?.ownTimestamp) return Log.log('StarCtrl: the star is not owned', id);
    // Pays what the last tick stored. When pay answers false, the entry is unchanged and can be
    // collected later.
    if (!this.pay(read(own.curIncome))) return;
    own.totalIncome = read(own.totalIncome).add(read(own.curIncome)).getMathPowNumber();
    own.curIncome = null;
    // Without a new start the next tick would count the seconds just paid for again.
    own.beginEarnTimeStamp = clock.now();
    this.saveData();
    qel.EventLemb.emit(WEvent.StarCollectSuccess);
  }
  requireCollectAllIncome(): void {
    for (const { id } of this.#stars) this.requireCollectIncome(id);
  }
}
