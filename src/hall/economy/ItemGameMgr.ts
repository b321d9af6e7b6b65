/*
 * Adds, checks and takes items for callers whose ids and amounts are still text from the tables.
 * The Excel variants turn a pair into a number and a GBigNum, then hand it to the add, remove and
 * enough calls inherited from ItemBNCtrl. The notifying variants also emit ChatRewardItem, and
 * removing a list checks it before taking anything.
 */
import { type ExcelItem, GBigNum, Log, qel, WEvent } from '#framework';
import { ItemBNCtrl } from './ItemBNCtrl.ts';

const read = ([id, amount]: ExcelItem): [number, GBigNum] => [Number(id), GBigNum.initWithExcelStr(amount)];

/** The player's belongings, for callers that hold amounts as tables write them. */
export class ItemGameMgr extends ItemBNCtrl {
  requireAddItemList(list: readonly { id: number; amount: GBigNum | number }[]): void {
    for (const { id, amount } of list) this.requireAddItem(id, amount);
  }
  /** The player is told what came. */
  requireAddItemAndNotify(id: number, amount: GBigNum): boolean {
    const isAdded = this.requireAddItem(id, amount);
    // A refused add emits nothing, so no reward is announced that was not credited.
    if (isAdded) qel.EventLemb.emit(WEvent.ChatRewardItem, id, amount);
    return isAdded;
  }
  requireAddItemByExcel(pair: ExcelItem): boolean {
    return this.requireAddItem(...read(pair));
  }
  requireAddItemByExcelAndNotify(pair: ExcelItem, multiple = 1): boolean {
    const [id, amount] = read(pair);
    return this.requireAddItemAndNotify(id, amount.mul(multiple));
  }
  requireRemoveItemByExcelFormat(pair: ExcelItem): boolean {
    if (pair) return this.requireRemoveItem(...read(pair));
    Log.error('ItemGameMgr excelItemConfig == null');
    return false;
  }
  isItemEoughtWithExcleFormat(pair: ExcelItem): boolean {
    return this.isItemEngouht(...read(pair));
  }
  isItemListEoughtWithExcleFormat(list: readonly ExcelItem[]): boolean {
    return list.every(pair => this.isItemEoughtWithExcleFormat(pair));
  }
  /** All of them or none. */
  requireRemoveItemListWithExcleFormat(list: readonly ExcelItem[]): boolean {
    // The whole list is asked first, because a shortage met halfway through the loop would leave
    // the earlier items already taken. An empty list passes and returns true.
    if (!this.isItemListEoughtWithExcleFormat(list)) {
      Log.error('ItemGameMgr 道具不足,无法扣除', list);
      return false;
    }
    for (const pair of list) this.requireRemoveItemByExcelFormat(pair);
    return true;
  }
}
