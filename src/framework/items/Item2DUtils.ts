/*
 * Reads names, tips, prices and type lists from the item table. Lookups by id go through one
 * finder, and a logging wrapper around it serves the functions that must return something even for
 * an unknown id. Prices are computed as GBigNum and summed over lists, while questions about what
 * the player owns go to the item manager.
 */
import type { ItemRow } from '#data';
import { Log } from '../core/Log.ts';
import { qel } from '../core/qel.ts';
import { tbl } from '../core/tbl.ts';
import { GBigNum } from '../money/GBigNum.ts';
import { type ExcelItem, ItemConst } from './ItemConst.ts';

interface Counted {
  id?: number;
  itemId?: number;
  num?: GBigNum | number;
  amount?: GBigNum | number;
}

const { All, AllIgnoreCurrency, Currency, None, Other } = ItemConst.ItemType;
const getConfig = (id: number | string): ItemRow | undefined => tbl.ItemTable.findById(Number(id));
/**
 * Use this where a missing row deserves an error in the log; getConfig stays silent and leaves
 * that to its caller.
 */
const known = (id: number | string): ItemRow | undefined => {
  const row = getConfig(id);
  if (!row) Log.error('Item2DUtils 找不到这个道具:', id);
  return row;
};
const getName = (id: number | string): string => known(id)?.name ?? '???';
const getSellPrice = (id: number, count: GBigNum | number = 1): GBigNum => {
  const row = known(id);
  // An unknown item or one without a price is worth a fresh GBigNum, so callers can go on adding
  // without a null check.
  return row?.price ? GBigNum.initWithExcelStr(row.price).mul(count) : new GBigNum();
};
const getItemConfigByType = (type?: number): ItemRow[] => {
  // A type of 0 is treated like a missing one.
  if (!type) return [];
  if (type === Other || type === None) {
    Log.log('Item2DUtils 背包的其他类型,暂定返回[]');
    return [];
  }
  // A row is kept for one of three reasons: all are wanted, its type matches, or all but currency
  // are wanted and it is not currency.
  return tbl.ItemTable.findAll(
    row => type === All || row.type === type || (type === AllIgnoreCurrency && row.type !== Currency),
  );
};

/** What the item table says. */
export const Item2DUtils = {
  getConfig,
  getName,
  getNameByExcelConfig: ([id]: ExcelItem): string => getName(id),
  getTips: (id: number): string => known(id)?.tips ?? '???',
  getSellPrice,
  // Entries may use either pair of names; id and num win when both are present. A num of 0 is
  // kept, since ?? replaces just null and undefined, and a missing count is worth nothing.
  getItemListSellPrice: (list: readonly Counted[]): GBigNum =>
    list.reduce(
      (sum, { id, itemId, num, amount }) => sum.add(getSellPrice(id ?? itemId ?? 0, num ?? amount ?? 0)),
      new GBigNum(),
    ),
  isGoldByExcelItemConfig: ([id]: ExcelItem): boolean => Number(id) === ItemConst.ItemId.Gold,
  isZeroToItemNum: (id: number): boolean => qel.ItemGameMgr.lessThan(id, 1),
  getItemConfigByType,
  getItemConfigByTypeWithHasOne: (type: number, amount = 0): ItemRow[] =>
    getItemConfigByType(type).filter(({ id }) => qel.ItemGameMgr.isItemEngouht(id, amount)),
};
