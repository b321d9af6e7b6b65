/*
 * Describes five old pieces, each with three lists of word ids, the name of its fake, a base
 * price, a rate and a reward item.
 */
import type { Amount, ItemCount } from './cells.ts';
import { rows } from './rows.ts';

export interface OldStuffRow {
  id: number;
  name: string;
  /**
   * The three lists keep to separate bands: below 100 here, from 100 for defects and from 200 for
   * fakes. Seven ids are common to all rows, and the last is the row's own.
   */
  perfactWordIdList: number[];
  defectWordIdList: number[];
  /**
   * The first four are common to all rows; the last two belong to one row, as 204 and 205 to row
   * 1.
   */
  fakeWordIdList: number[];
  fakeName: string;
  /**
   * '8000|4' is 8 × 10⁷ and the next, '1|8', is 10⁸, so prices still rise there.
   */
  priceBase: Amount;
  realRate: number;
  /**
   * Items 560 to 564, the set that row 7 of `NPCCollectConfig` asks for.
   */
  realRewardItem: ItemCount;
}

export const OldStuffConfig = rows<OldStuffRow>()(
  [
    'id',
    'name',
    'perfactWordIdList',
    'defectWordIdList',
    'fakeWordIdList',
    'fakeName',
    'priceBase',
    'realRate',
    'realRewardItem',
  ],
  [
    1,
    '钻石',
    [1, 2, 3, 4, 5, 6, 7, 8],
    [100, 101, 102, 103, 104, 105, 106, 107],
    [200, 201, 202, 203, 204, 205],
    '烟灰缸',
    '4000|4',
    0.25,
    [560, 1],
  ],
  [
    2,
    '琉璃灯',
    [1, 2, 3, 4, 5, 6, 7, 9],
    [100, 101, 102, 103, 104, 105, 106, 108],
    [200, 201, 202, 203, 206, 207],
    '玩具灯',
    '6000|4',
    0.25,
    [561, 1],
  ],
  [
    3,
    '宝石球',
    [1, 2, 3, 4, 5, 6, 7, 10],
    [100, 101, 102, 103, 104, 105, 106, 109],
    [200, 201, 202, 203, 208, 209],
    '电灯泡',
    '8000|4',
    0.25,
    [562, 1],
  ],
  [
    4,
    '玉如意',
    [1, 2, 3, 4, 5, 6, 7, 11],
    [100, 101, 102, 103, 104, 105, 106, 110],
    [200, 201, 202, 203, 210, 211],
    '牙刷',
    '1|8',
    0.25,
    [563, 1],
  ],
  [
    5,
    '金币',
    [1, 2, 3, 4, 5, 6, 7, 12],
    [100, 101, 102, 103, 104, 105, 106, 111],
    [200, 201, 202, 203, 212, 213],
    '巧克力',
    '2|8',
    0.25,
    [564, 1],
  ],
);
