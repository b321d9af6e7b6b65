/*
 * Lists the weapon variants a sale can involve, each with a price range and two separate weights.
 * Rows 1 to 7 need neither task nor item; rows 50 to 55 name task 39 and an item of their own.
 */
import type { Range } from './cells.ts';
import { rows } from './rows.ts';

export interface CarBrandRow {
  id: number;
  name: string;
  icon: string;
  /** The sale pays the weapon's price times a number from this range. */
  priceParam: Range;
  /**
   * Row 6 has 0 here but 2 in `adWeight`, so a draw by this column can't give it.
   */
  weight: number;
  adWeight: number;
  taskId: number | null;
  itemId: number | null;
}

export const CarBrandConfig = rows<CarBrandRow>()(
  ['id', 'name', 'icon', 'priceParam', 'weight', 'adWeight', 'taskId', 'itemId'],
  [1, 'M4A1常规型', '7', [0.3, 0.6], 80, 0, null, null],
  [2, 'M4A1改进型', '1', [1.2, 1.5], 5, 50, null, null],
  [3, 'M4A1加强型', '2', [0.8, 1.1], 20, 0, null, null],
  [4, 'M4A1未来战士', '3', [1.4, 1.7], 1, 10, null, null],
  [5, 'M4A1陆地战士', '4', [0.2, 0.5], 150, 0, null, null],
  [6, 'M4A1火龙', '5', [1.7, 2], 0, 2, null, null],
  [7, 'M4A1丛林之王', '6', [0.1, 0.4], 300, 0, null, null],
  [50, '玫瑰配件', '50', [1.2, 1.5], 1, 5, 39, 547],
  [51, '鲨鱼配件', '51', [1.3, 1.6], 1, 5, 39, 548],
  [52, '狐狸配件', '52', [1.4, 1.7], 1, 5, 39, 549],
  [53, '骑士配件', '53', [1.5, 1.8], 1, 5, 39, 550],
  [54, '骷髅王配件', '54', [1.6, 1.9], 1, 5, 39, 551],
  [55, '骰子配件', '55', [1.7, 2], 1, 5, 39, 552],
);
