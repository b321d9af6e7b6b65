import type { Range } from './cells.ts';
import { rows } from './rows.ts';

export interface EHPriceRow {
  id: number;
  weight: number;
  /** In per cent of the base price. */
  priceRange: Range;
  desc: string;
  /** 1 a falling market, 2 a rising one. */
  type: 1 | 2;
}

export const EHPriceConfig = rows<EHPriceRow>()(
  ['id', 'weight', 'priceRange', 'desc', 'type'],
  [1, 1, [85, 90], '金融风暴，市场惨淡，大跌N%', 1],
  [2, 5, [90, 95], '消费饱和，市场遇冷，小跌N%', 1],
  [3, 25, [95, 99], '消费饱和，市场遇冷，小跌N%', 1],
  [4, 25, [101, 110], '环境好转，市场复苏，小涨N%', 2],
  [5, 5, [110, 120], '环境好转，市场复苏，小涨N%', 2],
  [6, 1, [120, 130], '重大风口，市场火热，大涨N%', 2],
);
