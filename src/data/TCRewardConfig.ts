/*
 * Lists eleven prizes, each with a weight and a range of price multipliers.
 */
import type { Range } from './cells.ts';
import { rows } from './rows.ts';

export interface TCRewardRow {
  id: number;
  name: string;
  /**
   * The number in the name does not follow `id`: prize 1 has `circles_article_6`.
   */
  icon: string;
  desc: string;
  /**
   * Null in all rows.
   */
  itemId: number | null;
  /**
   * Relative, not per cent: prizes 8 to 11 of container 8 weigh 340 together, so prize 8 has a
   * share of 60 in 340.
   */
  weight: number;
  /**
   * Prize 7 has the widest span, from 0.1 to 10.
   */
  priceMul: Range;
}

export const TCRewardConfig = rows<TCRewardRow>()(
  ['id', 'name', 'icon', 'desc', 'itemId', 'weight', 'priceMul'],
  [1, '摩托车模型', 'circles_article_6', '油门是画上去的', null, 100, [5.5, 6.5]],
  [2, '老式财神像', 'circles_article_4', '擦一擦，还在笑', null, 100, [2, 4]],
  [3, '小金猪', 'circles_article_1', '肚子里哗啦响', null, 100, [2, 3]],
  [4, '大元宝', 'circles_article_3', '沉得要两只手抱', null, 100, [1.5, 2.5]],
  [5, '仿青花瓷', 'circles_article_2', '底下印着“可微波”', null, 100, [1.5, 3]],
  [6, '可乐', 'circles_article_5', '冻成了冰沙', null, 100, [0.5, 1.5]],
  [7, '玩具车钥匙', 'circles_article_9', '也许真能开走一辆', null, 100, [0.1, 10]],
  [8, '小金砖', 'circles_article_7', '垫桌脚太可惜', null, 60, [2, 5]],
  [9, '泡面', 'circles_article_8', '雪夜里的硬通货', null, 100, [0.8, 1.5]],
  [10, '啤酒', 'circles_article_11', '不用冰镇', null, 100, [0.7, 1.4]],
  [11, '大西瓜', 'circles_article_10', '冬天里的稀罕物', null, 80, [1.5, 2]],
);
