import type { GBigNum } from '../money/GBigNum.ts';

/** An item's id and an amount, as tables hold them: ["1", "5|4"]. */
export type ExcelItem = readonly [id: number | string, amount: number | string];

export interface ItemChange {
  id: number;
  itemId: number;
  fromAmount: GBigNum;
  toAmount: GBigNum;
  /** Below 0 when something was taken. */
  addAmount: GBigNum;
}

const ItemType = {
  Currency: 1,
  Goods: 2,
  TaskItem: 3,
  // filters only
  AllIgnoreCurrency: 77,
  All: 88,
  None: 100,
  Other: 999,
} as const;

/** The items that code names. */
export const ItemConst = {
  ItemId: {
    Gold: 1,
    /** Mall points, which the bag's goods are sold for. */
    Score: 2,
    Vase: 20,
    LightGlass: 501,
    Task504Item01: 502,
    Task504Item02: 503,
    HillCat: 508,
    BabyBed: 512,
  },
  ItemType,
  FishItemId: { FishBox: 23 },
  /** The tabs of the bag. */
  BagConfig: [
    { type: ItemType.AllIgnoreCurrency, name: '全部' },
    { type: ItemType.Goods, name: '物品' },
    { type: ItemType.TaskItem, name: '道具' },
    { type: ItemType.Other, name: '其他' },
  ],
} as const;
