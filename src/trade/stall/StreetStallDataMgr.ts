/*
 * Holds the grids of one visit in memory: the good on each, the price of one piece and how often
 * that price was raised. A grid is first selected, then a good is listed on it; unlocks and sales
 * are passed on to StreetStallMgr, whose saved state decides which grids are open. A sale takes
 * pieces out of the bag but leaves the grid filled, so updateGridMap has to run afterwards.
 * Amounts are not kept here but read from the bag when they are needed.
 */
import type { ItemRow } from '#data';
import { BagDataMgr, GBigNum, Item2DUtils, ItemConst, Log, qel, Singleton, TipsUtils, WEvent } from '#framework';
import { type Placement, watchVideo } from '#host';

export interface Grid {
  /**
   * Null marks an empty grid; #listed goes by that alone.
   */
  itemId: number | null;
  isUnlock: boolean;
  /** Of one piece. */
  price: GBigNum;
  addPriceTimes: number;
}
type Offer = { itemId: number; price: GBigNum };
type Sold = (total: GBigNum) => void;

const raise = { factor: 1.5, mostTimes: 5 };
/**
 * A function, so that no two cleared grids share one price object. It leaves isUnlock out, and so
 * an open grid stays open when it is cleared.
 */
const empty = () => ({ itemId: null, price: new GBigNum(), addPriceTimes: 0 });

/** What lies on the stall's grids and at which price. Nothing stays listed between two visits. */
export class StreetStallDataMgr extends Singleton {
  #grids: Grid[] = [];
  #selected: number | null = null;

  initStreetStallData(): void {
    this.#selected = null;
    this.#grids = Array.from({ length: qel.StreetStallMgr.getGridCount() }, (_, index) => ({
      ...empty(),
      isUnlock: qel.StreetStallMgr.isUnLockGridByIndex(index),
    }));
  }
  /** For what is listed. A video that outlasts the visit finds it on its grids again, unless other goods lie there. */
  watchVideo(video: Placement, reward: () => void): void {
    // Holds on to the present array, because initStreetStallData puts a new one in its place when
    // the visit ends. The copy made below takes goods and prices from the old grids but isUnlock
    // from the present ones, so a grid opened in the meantime stays open.
    const asked = this.#grids;
    watchVideo(video, () => {
      if (!this.#listed.length) this.#grids = this.#grids.map(({ isUnlock }, i) => ({ ...asked[i], isUnlock }));
      reward();
    });
  }
  getGridMap(): readonly Grid[] {
    return this.#grids;
  }
  /** Clears the grids whose good is gone. */
  updateGridMap(): void {
    // #listed is a filtered copy, so clearing a grid inside the loop skips none of the others.
    for (const grid of this.#listed) if (Item2DUtils.isZeroToItemNum(grid.itemId)) Object.assign(grid, empty());
  }
  /**
   * Filtered anew at each read, but the entries are the grid objects themselves: writing to one
   * changes the stall.
   */
  get #listed() {
    return this.#grids.filter((grid): grid is Grid & Offer => grid.itemId !== null);
  }

  /** All goods that the player holds. */
  getGoodsStoreListArr(): ItemRow[] {
    return Item2DUtils.getItemConfigByTypeWithHasOne(ItemConst.ItemType.Goods, 1).sort((a, b) => a.id - b.id);
  }
  /** Those of them that lie on no grid. */
  getStoreListArr(): ItemRow[] {
    return this.getGoodsStoreListArr().filter(good => !this.isItemOnStoreById(good.id));
  }
  getItemIdArrOnStore(): number[] {
    return this.#listed.map(grid => grid.itemId);
  }
  getGridIndexByItemId(itemId: number): number | null {
    const index = this.#grids.findIndex(grid => grid.itemId === itemId);
    return index < 0 ? null : index;
  }
  isItemOnStoreById(itemId: number | null): boolean {
    return this.#listed.some(grid => grid.itemId === itemId);
  }
  getGridItemId(index: number): number | null {
    const grid = this.#tapped(index);
    // Null stands for an empty grid, -1 for an index without a grid; requireFinishedRoleDemand
    // turns both away.
    return grid ? grid.itemId : -1;
  }
  #tapped(index: number): Grid | undefined {
    if (!this.#grids[index]) Log.error('StreetStallView - handlerClickSellItem >>>>>>>> 没有找到摊位数据');
    return this.#grids[index];
  }

  setSelectGridIndex(index: number | null = 0): void {
    this.#selected = index;
  }
  getSelectGridIndex(): number | null {
    return this.#selected;
  }
  /** On the selected grid. */
  requireListingOfitems(itemId: number): void {
    const index = this.#selected ?? -1;
    if (index < 0) return Log.error('StreetStallView - requireListingOfitems >>>>>>>> 没有选择摊位');
    if (!this.#grids[index]) return Log.error('StreetStallView - requireListingOfitems >>>>>>>> 没有找到摊位数据');
    Object.assign(this.#grids[index], { itemId, price: BagDataMgr.getItemPrice(itemId) });
    // A selection serves one listing. Another call without a new selection stops at the first
    // check.
    this.#selected = null;
  }
  requireUnlockGridIndex(index: number, done?: (grid: Grid) => void): void {
    const grid = this.#grids[index];
    if (!grid) return;
    // Opened in the saved state first and then read back, so the grid shows what was really
    // stored.
    qel.StreetStallMgr.requireUnLockGrid(index);
    grid.isUnlock = qel.StreetStallMgr.isUnLockGridByIndex(index);
    done?.(grid);
  }

  get #raisable(): Grid[] {
    return this.#listed.filter(grid => grid.isUnlock && grid.addPriceTimes < raise.mostTimes);
  }
  /** Against its name: true when no price can be raised. */
  isCanAddPrice(): boolean {
    return !this.#raisable.length;
  }
  requireUpdateCurrItemPriceByAd(): void {
    if (this.isCanAddPrice()) return TipsUtils.showTips('摊位货物售价已达到最大值');
    // Raises compound on the price already raised: 100 becomes 150, then 225. A grid that has had
    // its five drops out while the others go on rising.
    for (const grid of this.#raisable) {
      grid.price = grid.price.mul(raise.factor);
      grid.addPriceTimes++;
    }
  }

  requireClickSellItem(index: number): void {
    const grid = this.#tapped(index);
    if (grid?.isUnlock && grid.itemId) qel.StreetStallMgr.requireSellOutItemWithCount(grid.itemId, grid.price);
  }
  requireSellAllGridItem(done: Sold): void {
    done(sellOut(this.#listed));
  }
  requireSellAllStoreItemIgnoreGridItem(done: Sold): void {
    // These goods lie on no grid, so they go at the bag's plain price, without any raise.
    done(sellOut(this.getStoreListArr().map(({ id }) => ({ itemId: id, price: BagDataMgr.getItemPrice(id) }))));
  }
  requireSellAllItem(): void {
    // The second sale runs inside the callback of the first, so that one notice can name the sum
    // of both.
    this.requireSellAllGridItem(listed =>
      this.requireSellAllStoreItemIgnoreGridItem(rest =>
        qel.EventLemb.emit(WEvent.ChatRewardItem, ItemConst.ItemId.Gold, listed.add(rest)),
      ),
    );
  }
}

/** Sells every piece of these goods, and answers what they brought. */
const sellOut = (offers: Offer[]): GBigNum => {
  // The callback below runs before requireSellOutItemWithNoTips returns, so the total is complete
  // when the loop ends.
  let total = new GBigNum();
  for (const { itemId, price } of offers)
    qel.StreetStallMgr.requireSellOutItemWithNoTips(itemId, price, qel.ItemGameMgr.getItemAmount(itemId), gold => {
      total = total.add(gold);
    });
  return total;
};
