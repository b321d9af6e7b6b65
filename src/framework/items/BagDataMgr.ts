import { qel } from '../core/qel.ts';
import { WEvent } from '../core/WEvent.ts';
import { GBigNum } from '../utils/GBigNum.ts';
import { Item2DUtils } from './Item2DUtils.ts';
import { ItemConst } from './ItemConst.ts';

/** What the bag's items are worth, and selling them for mall points. */
export const BagDataMgr = {
  getItemPrice(id: number): GBigNum {
    const price = Item2DUtils.getConfig(id)?.price;
    return price ? GBigNum.initWithExcelStr(price) : new GBigNum();
  },
  sellItem(id: number, count: GBigNum | number): void {
    if (!qel.ItemGameMgr.requireRemoveItem(id, count)) return;
    const { Score } = ItemConst.ItemId;
    const pay = BagDataMgr.getItemPrice(id).mul(count);
    if (qel.ItemGameMgr.requireAddItem(Score, pay)) qel.EventLemb.emit(WEvent.ChatRewardItem, Score, pay);
  },
};
