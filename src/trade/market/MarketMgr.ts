/*
 * Turns opened market stalls into income that piles up until it is collected.
 * `requireUnlockGridWithRes` adds a stall to the saved map, a one-second timer raises its income
 * by the table rate times the prestige factor, and `requireAcceptTotalSecIncome` pays the sum out
 * as gold and sets the stalls back to zero. Both the timer and the payment call the registered
 * watchers, so a screen needn't poll. The timer starts at `GameInitReadyFinish`, not when the
 * manager is made.
 */
import type { MarketRow } from '#data';
import { DataLemb, GBigNum, ItemConst, mapOf, qel, savedAmount, sum, tbl, WEvent } from '#framework';
import type { SecIncomeProvider } from '#hall/economy/SecIncomeMgr.ts';

declare global {
  interface GameEvents {
    /** A stall was opened. */
    MarketGridStateChange: [];
    MarketTotalSecInome: [perSecond: GBigNum];
  }
}

/** The state of an open stall; a closed one isn't stored. */
const Finished = 2;
/**
 * Asked anew on each call, so a changed factor acts on the seconds to come, while income already
 * stored keeps its value.
 */
const prestige = (): number => qel.IQMgr.getCurrAdditionWithSelfRadio();

interface Watcher {
  callback: () => void;
  target: { isValid: boolean };
}

/** The factory's eight stalls: a battery opens each, and from then on it earns into the common pot. */
export class MarketMgr extends DataLemb implements SecIncomeProvider {
  #watchers: Watcher[] = [];

  onMade(): void {
    this.init('MarketMgr');
    this.eventOn(WEvent.GameInitReadyFinish, () => {
      this.registerTimer(this.#tick, this, 1);
      qel.SecIncomeMgr.registerSecIncomeReflex('MarketView', this);
    });
  }
  /**
   * Keyed by row id, and a key exists only once its stall is open; `isUnlockGridById` relies on
   * that. Callers change the returned map in place and then call `saveData`.
   */
  get #stalls() {
    return this.getValue('info', { marketMap: mapOf({ state: Finished, income: savedAmount }) }).marketMap;
  }
  get #openRows(): MarketRow[] {
    return tbl.MarketTable.findAll(({ id }) => this.isUnlockGridById(id));
  }

  /**
   * Adds one second to each running stall: at a rate of 400 and a factor of 1.25 it gains 500. The
   * result goes back as a plain num/pow pair, the form the map stores.
   */
  #tick(): void {
    const earning = this.#openRows.filter(({ id }) => this.isBuildFinishedGridBuId(id));
    for (const { id } of earning)
      this.#stalls[id].income = this.getOneGridTotalSecIncome(id).add(this.getOneGridSecIncome(id)).getMathPowNumber();
    if (earning.length) this.saveData();
    this.#tellWatchers();
    qel.EventLemb.emit('MarketTotalSecInome', this.getTotalSecIncomeSec());
  }

  getMarketGridListArr(): readonly MarketRow[] {
    return tbl.MarketTable.VOList;
  }
  getMarketGridVOById(id: number): MarketRow | null {
    return tbl.MarketTable.findById(id) ?? null;
  }
  /**
   * Bound to the method when the object is made: replacing one of the two names on the instance
   * later leaves the other as it was.
   */
  getMarketGridById = this.getMarketGridVOById;
  getMarketGridByIndex(index: number): MarketRow | null {
    return this.getMarketGridListArr()[index] ?? null;
  }
  /**
   * -1 for an id that isn't in the table.
   */
  getMarketGridIndexById(id: number): number {
    return this.getMarketGridListArr().findIndex(row => row.id === id);
  }

  getCurrUnlockGridNum(): number {
    return Object.keys(this.#stalls).length;
  }
  isNoUnLockAnyOne(): boolean {
    return !this.getCurrUnlockGridNum();
  }
  isUnlockGridById(id: number): boolean {
    return id in this.#stalls;
  }
  isBuildFinishedGridBuId(id: number): boolean {
    return this.#stalls[id]?.state === Finished;
  }
  isEngouhtResUnlockGrid(row?: MarketRow | null): boolean {
    return !!row && qel.ItemGameMgr.isItemEngouht(row.unlockList[0], row.unlockList[1] ?? 1);
  }
  /** It has opened its stall, and a second one would be of no use. */
  isItemSpent(itemId: number): boolean {
    return this.#openRows.some(row => row.unlockList[0] === itemId);
  }
  /** The caller has asked whether the player holds the item. */
  requireUnlockGridWithRes(id: number, itemId: number, count: GBigNum): void {
    // A second opening would set the stall's income back to zero and take the item again.
    if (this.isUnlockGridById(id)) return;
    this.#stalls[id] = { state: Finished, income: { num: 0, pow: 0 } };
    this.saveData();
    qel.EventLemb.emit('MarketGridStateChange');
    qel.ItemGameMgr.requireRemoveItem(itemId, count);
  }

  // What is earned a second.
  getTotalSecIncomeSecWithNoAnyAddition(): GBigNum {
    return sum(this.#openRows.map(row => GBigNum.initWithExcelStr(row.secIncome)));
  }
  getTotalSecIncomeSec(): GBigNum {
    return this.getTotalSecIncomeSecWithNoAnyAddition().mul(prestige());
  }
  getSecIncomePerSec = this.getTotalSecIncomeSec;
  getOneGridSecIncome(id: number): GBigNum {
    return GBigNum.initWithExcelStr(this.getMarketGridVOById(id)?.secIncome ?? 0).mul(prestige());
  }

  // What waits in the pot.
  getTotalSecIncome(): GBigNum {
    return sum(Object.values(this.#stalls).map(({ income }) => GBigNum.initWithMathPowNumber(income)));
  }
  getOneGridTotalSecIncome(id: number): GBigNum {
    return GBigNum.initWithMathPowNumber(this.#stalls[id]?.income);
  }
  /**
   * The whole pot is emptied whatever `amount` the caller passes; left out, it is the pot's sum at
   * the time of the call.
   */
  requireAcceptTotalSecIncome(_viewName: string, amount = this.getTotalSecIncome()): void {
    // a pot that can't be paid stays full
    if (!qel.ItemGameMgr.requireAddItemAndNotify(ItemConst.ItemId.Gold, amount)) return;
    for (const stall of Object.values(this.#stalls)) stall.income = { num: 0, pow: 0 };
    this.saveData();
    this.#tellWatchers();
  }

  /** To be called whenever the pot has changed, for as long as the target exists. */
  registerCalculateSecIncomeList(callback: Watcher['callback'], target: Watcher['target']): void {
    // Keeps a pair that registers twice from being called twice per change. Function and target
    // must both match, since all views of one class share the same method.
    this.removeCalculateSecIncomeList(callback, target);
    this.#watchers.push({ callback, target });
  }
  addCalculateSecIncomeList = this.registerCalculateSecIncomeList;
  removeCalculateSecIncomeList(callback: Watcher['callback'], target: Watcher['target']): void {
    this.#watchers = this.#watchers.filter(own => own.callback !== callback || own.target !== target);
  }
  resetCalculateSecIncomeListArr(): void {
    this.#watchers = [];
  }
  #tellWatchers(): void {
    // Builds a new array, as registering and removing do too, so a callback may do either without
    // upsetting the loop. One that is removed during a round is still called in that round.
    this.#watchers = this.#watchers.filter(({ target }) => target.isValid);
    // A view hands its method over unbound, so the target has to be put in as `this`.
    for (const { callback, target } of this.#watchers) callback.call(target);
  }
}
