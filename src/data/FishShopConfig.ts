/*
 * Prices three goods, each a single item, in plain numbers and not as an `Amount`.
 */
import type { ItemCount } from './cells.ts';
import { rows } from './rows.ts';

export interface FishShopRow {
  id: number;
  item: ItemCount;
  price: number;
}

export const FishShopConfig = rows<FishShopRow>()(
  ['id', 'item', 'price'],
  [1, [31, 1], 20],
  [2, [32, 1], 40],
  [3, [33, 1], 100],
);
