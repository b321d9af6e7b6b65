/*
 * Lists the houses with their price and fixtures. The fixtures are ids of `HouseFixConfig`, in
 * runs that don't overlap: 1 to 6, 7 to 14, 15 to 23 and 24 to 34.
 */
import type { Amount, ItemCount } from './cells.ts';
import { rows } from './rows.ts';

export interface HouseRow {
  id: number;
  name: string;
  itemList: ItemCount;
  price: Amount;
  fixturesList: number[];
  desc: string;
}

export const HouseConfig = rows<HouseRow>()(
  ['id', 'name', 'itemList', 'price', 'fixturesList', 'desc'],
  [1, '破屋', [1, 1], '1|1', [1, 2, 3, 4, 5, 6], '地方1'],
  [2, '老破小', [29, 5], '2|2', [7, 8, 9, 10, 11, 12, 13, 14], '地方2'],
  [3, '住宅', [20, 10], '2|3', [15, 16, 17, 18, 19, 20, 21, 22, 23], '地方3'],
  [4, '别墅', [28, 10], '2|4', [24, 25, 26, 27, 28, 29, 30, 31, 32, 33, 34], '地方4'],
);
