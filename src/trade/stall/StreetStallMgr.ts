/*
 * Keeps the state that outlives a visit and books each sale: gold in, sold count up, pieces out of
 * the bag. Price and count are taken as the caller gives them.
 */
import { DataLemb, type GBigNum, ItemConst, mapOf, qel, tupleOf, WEvent } from '#framework';

type Count = GBigNum | number;

const { Gold } = ItemConst.ItemId;

/** What the stall remembers: which grids are open, and how much of each good was ever sold. */
export class StreetStallMgr extends DataLemb {
  onMade(): void {
    this.init('StreetStallMgr');
  }
  /**
   * The methods below write into this object and then call saveData, so they count on getting the
   * kept object, not a copy. At first the first three grids are open.
   */
  get #info() {
    return this.getValue('info', { unLockArr: tupleOf<number[]>(1, 1, 1, 0, 0, 0), sellMap: mapOf(0) });
  }

  getGridCount(): number {
    return 6;
  }
  isUnLockGridByIndex(index: number): boolean {
    return this.#info.unLockArr[index] === 1;
  }
  requireUnLockGrid(index: number): void {
    // Written as a negated range so that NaN is turned away too.
    if (!(index >= 0 && index < this.getGridCount())) return;
    this.#info.unLockArr[index] = 1;
    this.saveData();
  }

  requireSellOutItemWithCount(itemId: number, price: GBigNum, count: Count = 1, showsNotice = true): void {
    const gold = price.mul(count);
    qel.ItemGameMgr.requireAddItem(Gold, gold);
    if (showsNotice) qel.EventLemb.emit(WEvent.ChatRewardItem, Gold, gold);
    // sellMap holds plain numbers, so a GBigNum is converted first.
    this.requireAddSellSellOutItemCount(itemId, typeof count === 'number' ? count : count.getSimpleNumber());
    qel.ItemGameMgr.requireRemoveItem(itemId, count);
  }
  requireSellOutItemWithNoTips(itemId: number, price: GBigNum, count: Count = 1, done?: (gold: GBigNum) => void): void {
    this.requireSellOutItemWithCount(itemId, price, count, false);
    // Answers the sum just credited: 4 pieces at 100 give 400.
    done?.(price.mul(count));
  }

  getSellOutItemCountById(itemId: number): number {
    return this.#info.sellMap[itemId] ?? 0;
  }
  requireAddSellSellOutItemCount(itemId: number, count = 1): void {
    this.#info.sellMap[itemId] = this.getSellOutItemCountById(itemId) + count;
    this.saveData();
  }
}
