/*
 * Lists ten red packets, each with its own condition, an amount of item 1 and a multiplier range.
 */
import type { Conditions, ItemPair, Range } from './cells.ts';
import { rows } from './rows.ts';

export interface RedPacketRow {
  id: number;
  conditionList: Conditions;
  /**
   * '6000|8' is 6 × 10¹¹ and the next, '1000|12', is 10¹⁵.
   */
  itemList: ItemPair;
  /**
   * Both ends rise by one a row up to packet 5, then stay at 5 and 7.
   */
  multiple: Range;
}

export const RedPacket = rows<RedPacketRow>()(
  ['id', 'conditionList', 'itemList', 'multiple'],
  [1, ['红包1激活条件'], ['1', '20|4'], [1, 3]],
  [2, ['红包2激活条件'], ['1', '50|4'], [2, 4]],
  [3, ['红包3激活条件'], ['1', '600|4'], [3, 5]],
  [4, ['红包4激活条件'], ['1', '5|8'], [4, 6]],
  [5, ['红包5激活条件'], ['1', '6000|8'], [5, 7]],
  [6, ['红包6激活条件'], ['1', '1000|12'], [5, 7]],
  [7, ['红包7激活条件'], ['1', '150|16'], [5, 7]],
  [8, ['红包8激活条件'], ['1', '20|20'], [5, 7]],
  [9, ['红包9激活条件'], ['1', '3|24'], [5, 7]],
  [10, ['红包10激活条件'], ['1', '5000|24'], [5, 7]],
);
