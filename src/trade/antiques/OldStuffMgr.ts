/*
 * Keeps the saved state of the antiques shop and moves it between two phases: a shelf with
 * something on it, and an empty shelf whose countdown runs. A purchase blanks one slot and sets
 * the countdown to full, but the timer lowers it only once nothing is left. Two lists go side by
 * side: the saved shelf, where sold slots turn null, and an unsaved copy that still knows what
 * stood there. Views learn of refills and purchases through events and read the state back from
 * here.
 */
import {
  Array2DUtils,
  DataLemb,
  GBigNum,
  idOf,
  Log,
  listOf,
  maybe,
  qel,
  SysCostSysName,
  tbl,
  WEvent,
  within,
} from '#framework';

export const slots = [0, 1, 2] as const;

const rowOf = (id: number | null | undefined) => tbl.OldStuffTable.findById(id ?? 0);

/** The shelf of the antiques shop: three on offer, and new ones a while after the last was bought. */
export class OldStuffMgr extends DataLemb {
  /** The shelf as it was filled, with what has been bought since. */
  #offers: (number | null)[] = [];

  onMade(): void {
    this.init('OldStuffMgr');
    // A copy, so that blanking a sold slot on the shelf leaves its id here for the price lookups.
    this.#offers = [...this.#shelf];
    this.eventOn(WEvent.GameInitReadyFinish, () => this.registerTimer(this.#countDown, this, 1));
  }
  get #info() {
    return this.getValue('OldStuffMgr_info', {
      coolDownRemainTimeOnlineTick: maybe(0),
      selectOldStuffIdList: listOf(maybe(idOf('OldStuffTable'))),
      selectIndex: maybe(0),
      lastSelectTime: 0,
      selectOldStuffId: maybe(idOf('OldStuffTable')),
      selectOldStuffPriceList: listOf(0),
      finishOldStuffTimes: within(0, Number.MAX_SAFE_INTEGER),
    });
  }
  get #shelf(): (number | null)[] {
    return this.#info.selectOldStuffIdList;
  }

  getAllOldStuffIdList(): number[] {
    return tbl.OldStuffTable.VOList.map(row => row.id);
  }
  getCareItemIdList(): number[] {
    return tbl.OldStuffTable.VOList.map(row => row.realRewardItem[0]);
  }
  /**
   * An empty list and a list of nulls both count as an empty shelf.
   */
  hasOldStuff(): boolean {
    return this.#shelf.some(id => id !== null);
  }
  getStuffInfoList(): { id: number | null }[] {
    return this.#shelf.map(id => ({ id }));
  }
  getCheckUpStuffIdByIndex(index: number): number | null {
    const id = this.#shelf[index] ?? null;
    if (id === null) Log.error('OldStuffMgr 找不到古董,index = ', index);
    return id;
  }

  /** The shop is entered. */
  requireOldStuffInfo(): void {
    // Fills the shelf only if no countdown is pending, so entering the shop cannot cut the wait
    // short.
    if (!this.hasOldStuff() && this.isStuffCoolDownFinish()) this.refreshOldStuff();
    qel.EventLemb.emit(WEvent.OldStuffInfo, { isCoolDownFinish: this.hasOldStuff() });
  }
  refreshOldStuff(): void {
    this.#clear();
    this.#offers = Array2DUtils.randomValList(this.getAllOldStuffIdList(), slots.length);
    // Copied again: sharing one array would wipe the sold id from both lists.
    this.#info.selectOldStuffIdList = [...this.#offers];
    Log.log('OldStuffMgr 刷新id = ', this.#offers);
    this.saveData();
    qel.EventLemb.emit(WEvent.OldStuffRefreshOldStuff);
  }
  requireOldStuffFastBuy(): void {
    this.#clear();
    this.refreshOldStuff();
    qel.EventLemb.emit(WEvent.OldStuffFastBuy);
  }
  #clear(): void {
    this.#info.selectOldStuffIdList = [];
    this.#offers = [];
    qel.EventLemb.emit(WEvent.OldStuffClearStuff);
  }

  getRemainCoolDownTime(): number | null {
    return this.#info.coolDownRemainTimeOnlineTick;
  }
  isOldStuffCooldowning(): boolean {
    return (this.getRemainCoolDownTime() ?? 0) > 0;
  }
  isStuffCoolDownFinish(): boolean {
    return !this.isOldStuffCooldowning();
  }
  resetCoolDown(): void {
    const seconds = tbl.PublicTable.findById('OldStuffCoolDown')?.param1?.[0];
    if (seconds === undefined) Log.error('OldStuffMgr 公共配置表,找不到冷却配置 OldStuffCoolDown,使用默认300秒');
    this.#info.coolDownRemainTimeOnlineTick = seconds ?? 300;
    this.saveData();
  }
  /**
   * Null means that no wait is pending. From 1 the value goes to 0, and the tick after that sets
   * null and refills, so a wait of 1200 takes 1201 ticks.
   */
  #countDown(): void {
    const left = this.getRemainCoolDownTime();
    // One unsold antique is enough to hold the time still.
    if (left === null || this.hasOldStuff()) return;
    this.#info.coolDownRemainTimeOnlineTick = left < 1 ? null : left - 1;
    if (left < 1) this.refreshOldStuff();
    this.saveData();
  }

  getOldStuffCostItemId(): number {
    return qel.SysCostMgr.getSysCostItemId(SysCostSysName.OldStuff);
  }
  /**
   * Reads the copy, so a slot sold since the last refill keeps its price; without a row the price
   * is 0.
   */
  getStuffBuyPriceByIndex(index: number): GBigNum {
    return GBigNum.initWithExcelStr(rowOf(this.#offers[index])?.priceBase ?? 0);
  }
  getOldStuffPriceByIndex(index: number): GBigNum {
    return this.getStuffBuyPriceByIndex(index);
  }
  /** What the market would give at best; the step makes no difference. */
  getOldStuffPriceByStepAndReal(index: number, _step: number, isReal: boolean): GBigNum {
    // the shelf may have been refilled since the purchase
    const id = index === this.getSelectOldStuffIndex() ? this.getSelectOldStuffId() : this.#offers[index];
    const [row, last] = [rowOf(id), tbl.OldStuffStepTable.findById(4)];
    const range = isReal ? last?.perfactRange : last?.fakeRange;
    // The upper end of the range is used: a base price of 1亿 with an upper factor of 2 gives 2亿.
    if (row && range) return GBigNum.initWithExcelStr(row.priceBase).mul(range[1]);
    if (id == null) Log.error('OldStuffMgr 找不到古董,index = ', index);
    else Log.error('OldStuffMgr VO == null');
    return new GBigNum();
  }

  canAfford(index: number): boolean {
    return qel.ItemGameMgr.isItemEngouht(this.getOldStuffCostItemId(), this.getStuffBuyPriceByIndex(index));
  }
  requireRemoveGold(amount: GBigNum): void {
    qel.ItemGameMgr.requireRemoveItem(this.getOldStuffCostItemId(), amount);
  }
  /** It has been paid for. */
  requireSelectOldStuff(index: number): void {
    this.#info.selectIndex = index;
    // The id has to be read before the next line blanks the slot.
    this.#info.selectOldStuffId = this.getCheckUpStuffIdByIndex(index);
    this.#shelf[index] = null;
    // Each purchase starts the wait from full again, so what counts is the last one.
    this.resetCoolDown();
    // Counted on payment, before any appraisal.
    this.addExchangeOldStuffTimes();
    qel.EventLemb.emit(WEvent.OldStuffAmountChange);
    qel.EventLemb.emit(WEvent.OldStuffSelectOldStuff);
  }
  requireGiveUpSelectOldStuff(): void {
    Log.log('OldStuffMgr 请求放弃选择古董--不做任何操作');
  }
  getSelectOldStuffId(): number | null {
    return this.#info.selectOldStuffId;
  }
  getSelectOldStuffIndex(): number | null {
    return this.#info.selectIndex;
  }

  addExchangeOldStuffTimes(times = 1): void {
    this.#info.finishOldStuffTimes += times;
    this.saveData();
  }
  getFinishOldStuffTimes(): number {
    return this.#info.finishOldStuffTimes;
  }
  getSelectOldStuffTimes(): number {
    return this.getFinishOldStuffTimes();
  }
}
