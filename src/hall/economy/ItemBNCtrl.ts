/*
 * Keeps the player's items as saved num and power pairs and does the arithmetic on them in
 * GBigNum. Adding rounds the amount and refuses one that is too big; removing also feeds a running
 * total of what was taken. Both write through #store, which saves first and then announces the
 * change. GBigNum arithmetic can rewrite its operands, so values that are needed again are cloned
 * before it.
 */
import {
  DataLemb,
  GBigNum,
  idOf,
  Log,
  listOf,
  qel,
  savedNum,
  savedPower,
  TipsUtils,
  tbl,
  tupleOf,
  WEvent,
} from '#framework';

interface Entry {
  id: number;
  num: number;
  power: number;
}
/**
 * Saved by position: #count writes this order and hasRemoveItem reads it by index, so the two must
 * agree.
 */
type Removed = [id: number, num: number, power: number];

const entries = listOf<Entry>({ id: idOf('ItemTable'), num: savedNum, power: savedPower });
const removals = listOf(tupleOf<Removed>(idOf('ItemTable'), savedNum, savedPower));

/** The caller's own amount stays as it is: arithmetic would rewrite it. */
const copyOf = (amount: GBigNum | number): GBigNum =>
  typeof amount === 'number' ? new GBigNum(amount) : amount.clone();

/** Everything that the player owns: one amount for each item. */
export class ItemBNCtrl extends DataLemb {
  /**
   * Until the unit table is loaded, no finite power is refused.
   */
  #powerLimit = Number.POSITIVE_INFINITY;

  onMade(): void {
    this.init('ItemBNCtrl');
    this.eventOn(WEvent.LoadLocalConfigFinish, () => {
      // If the highest pow in the table were 12, the limit would be 16, and an amount of power 16
      // would be the first refused.
      this.#powerLimit = Math.max(...tbl.UnitTable.VOList.map(unit => unit.pow)) + 4;
    });
  }

  get #items(): Entry[] {
    return this.getValue('ItemList', entries);
  }
  get #removed(): Removed[] {
    return this.getValue('RemoveItemList', removals);
  }

  /**
   * Builds a new GBigNum on each call, so callers can calculate with it without touching the saved
   * entry. An item that isn't held gives a default one.
   */
  getItemAmount(id: number): GBigNum {
    const entry = this.#items.find(item => item.id === id);
    return new GBigNum(entry?.num, entry?.power);
  }
  isItemEngouht(id: number, amount: GBigNum | number): boolean {
    return !this.lessThan(id, amount);
  }
  /** The player is told what is missing. */
  isItemEngouhtAndNotify(id: number, amount: GBigNum | number): boolean {
    const isEnough = this.isItemEngouht(id, amount);
    if (!isEnough) qel.EventLemb.emit(WEvent.ItemNotEnough, id);
    return isEnough;
  }
  has(id: number): boolean {
    return this.getItemAmount(id).sign() > 0;
  }
  /**
   * warNum compares: a result below 0 means that the player holds less than the amount. Equal
   * amounts count as enough.
   */
  lessThan(id: number, amount: GBigNum | number): boolean {
    return this.getItemAmount(id).warNum(copyOf(amount)) < 0;
  }

  /** Rounds the given amount to whole units where it has any. Answers whether it was added. */
  requireAddItem(id: number, amount: GBigNum | number): boolean {
    // Both arguments are reported before the return, so a call that lacks both logs two errors.
    if (id == null) Log.error('[ItemGameMgr] itemId == null');
    if (amount == null) Log.error('[ItemGameMgr] num == null ');
    if (id == null || amount == null) return false;
    // A GBigNum is used without a copy, so the rounding below shows in the caller's own object.
    const added = typeof amount === 'number' ? new GBigNum(amount) : amount;
    // NaN or Infinity would spoil the saved amount for good, so it is refused before any
    // arithmetic.
    if (!Number.isFinite(added.getNum())) {
      Log.error('[ItemGameMgr] num is no number', id);
      return false;
    }
    added.std();
    added.toFixedPower();
    added.std();
    if (added.getPower() >= this.#powerLimit) {
      TipsUtils.showTips('超过最大数字');
      return false;
    }
    const from = this.getItemAmount(id);
    // The sum is made on a clone because #store still needs the old amount for the event.
    this.#store(id, from, from.clone().add(added.clone()));
    return true;
  }

  /** Takes all of it or nothing. */
  requireRemoveItem(id: number, amount: GBigNum | number): boolean {
    const from = this.getItemAmount(id);
    const removed = copyOf(amount);
    const to = from.clone().sub(removed.clone());
    // Written as a negated test so that a sign of NaN is refused too; to.sign() < 0 would let it
    // through.
    if (!(to.sign() >= 0)) {
      Log.error('[ItemBNCtrl] 删除道具失败,数量不足');
      return false;
    }
    // Zero isn't counted, so the running total grows with real removals only.
    if (removed.sign() > 0) this.#count(id, removed);
    this.#store(id, from, to, true);
    return true;
  }

  /**
   * Exactly one of the callbacks is due: onFail when the amount is short or can't be removed,
   * onSuccess once the new amount is stored.
   */
  requireCostItem(id: number, amount: GBigNum | number, onSuccess?: () => void, onFail?: () => void): void {
    const from = this.getItemAmount(id);
    if (!this.isItemEngouht(id, amount)) {
      const { _num, _power } = copyOf(amount);
      Log.warn('[ItemBNCtrl] 道具不足:', id, _num, _power, ',当前拥有:', from.formatString());
      return onFail?.();
    }
    if (!this.requireRemoveItem(id, amount)) {
      Log.error('[ItemBNCtrl] 扣除道具失败,原因未知');
      return onFail?.();
    }
    // Read before onSuccess, which may itself change the item; the event at the end then reports
    // this purchase alone.
    const to = this.getItemAmount(id);
    onSuccess?.();
    Log.info('[ItemBNCtrl] 成功购买道具:', id);
    this.#tell(id, from, to);
  }

  /** Counts everything that was ever taken. */
  hasRemoveItem(id: number, amount: GBigNum | number): boolean {
    // The total only grows, so once this answers true for an amount it stays true, even after the
    // item is gained again. An item never taken gives false, even for an amount of 0.
    const sum = this.#removed.find(([item]) => item === id);
    return !!sum && new GBigNum(sum[1], sum[2]).warNum(copyOf(amount)) >= 0;
  }
  /**
   * Empties what is held; the totals of what was taken remain.
   */
  clearAll(): void {
    this.setValue('ItemList', []);
  }

  /**
   * The amount goes into add without a copy, so the caller must not need it afterwards. Saving is
   * left to the #store that follows. A total of 100 and a removal of 30 give 130 in the same
   * triple.
   */
  #count(id: number, amount: GBigNum): void {
    const old = this.#removed.find(([item]) => item === id);
    const sum = new GBigNum(old?.[1], old?.[2]).add(amount);
    const triple: Removed = [id, sum.getNum(), sum.getPower()];
    if (old) Object.assign(old, triple);
    else this.#removed.push(triple);
  }

  /**
   * Updates the item's entry or adds one, so an item has a single entry. The event comes last, so
   * that listeners who ask for the amount get the new one.
   */
  #store(id: number, from: GBigNum, to: GBigNum, dropEmpty = false): void {
    const items = this.#items;
    const held = { id, num: to.getNum(), power: to.getPower() };
    const entry = items.find(item => item.id === id);
    if (entry) Object.assign(entry, held);
    else items.push(held);
    // Taking 5 of 5 leaves num 0, and the entry is dropped. The filter builds a new list, which
    // has to be handed over by setValue; the other branch changed the stored list in place and
    // only needs a save.
    if (dropEmpty)
      this.setValue(
        'ItemList',
        items.filter(item => item.num !== 0),
      );
    else this.saveData();
    this.#tell(id, from, to);
  }
  #tell(id: number, fromAmount: GBigNum, toAmount: GBigNum): void {
    // New minus old: from 10 to 4 gives −6. Both are cloned because the event carries them along
    // unchanged.
    const addAmount = toAmount.clone().sub(fromAmount.clone());
    qel.EventLemb.emit(WEvent.BagItemBNChange, { id, itemId: id, fromAmount, toAmount, addAmount });
  }
}
