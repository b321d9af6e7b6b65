import { qel } from '../core/qel.ts';
import type { GBigNum } from '../money/GBigNum.ts';
import { Item2DUtils } from './Item2DUtils.ts';
import { ItemConst } from './ItemConst.ts';

/** What the bag's items are worth, and selling them for mall points. */
export const BagDataMgr = {
  getItemPrice: (id: number): GBigNum => Item2DUtils.getSellPrice(id),
  sellItem(id: number, count: GBigNum | number): void {
    if (!qel.ItemGameMgr.requireRemoveItem(id, count)) return;
    const { Score } = ItemConst.ItemId;
    qel.ItemGameMgr.requireAddItemAndNotify(Score, Item2DUtils.getSellPrice(id, count));
  },
};
