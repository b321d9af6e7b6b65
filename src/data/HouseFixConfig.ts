/*
 * Prices the fixtures of all four houses in one run of ids, which `HouseConfig` splits among them.
 * The part of a price after the bar is the house's id, and the part before it counts up within the
 * house: row 7, the first of house 2, costs `1|2`.
 */
import type { Amount } from './cells.ts';
import { rows } from './rows.ts';

export interface HouseFixRow {
  id: number;
  price: Amount;
  /**
   * Not unique: `window` stands in rows 5, 7 and 24, so a fixture is known by its id.
   */
  fixRes: string;
}

export const HouseFixConfig = rows<HouseFixRow>()(
  ['id', 'price', 'fixRes'],
  [1, '1|1', 'leatheroid'],
  [2, '2|1', 'chair'],
  [3, '3|1', 'wall_1'],
  [4, '4|1', 'wall_2'],
  [5, '5|1', 'window'],
  [6, '6|1', 'light_2'],
  [7, '1|2', 'window'],
  [8, '2|2', 'light'],
  [9, '3|2', 'desk'],
  [10, '4|2', 'kettle'],
  [11, '5|2', 'cup'],
  [12, '6|2', 'fire'],
  [13, '7|2', 'bookcase'],
  [14, '8|2', 'poster'],
  [15, '1|3', 'light_1'],
  [16, '2|3', 'clock'],
  [17, '3|3', 'light_2'],
  [18, '4|3', 'photo'],
  [19, '5|3', 'heater'],
  [20, '6|3', 'sweeping_robot'],
  [21, '7|3', 'sofa'],
  [22, '8|3', 'desk'],
  [23, '9|3', 'cat'],
  [24, '1|4', 'window'],
  [25, '2|4', 'carpet'],
  [26, '3|4', 'bed'],
  [27, '4|4', 'light_1'],
  [28, '5|4', 'bedside_table'],
  [29, '6|4', 'laptop'],
  [30, '7|4', 'light_2'],
  [31, '8|4', 'sofa'],
  [32, '9|4', 'desk'],
  [33, '10|4', 'cat'],
  [34, '11|4', 'robot'],
);
