/*
 * Says what each event of a find does, by how much and with which text. The ids are those of
 * `PlantTreeEventType` and the types those of `PlantTreeEventAffectType`, so the tables and the
 * constants change together.
 */
import { rows } from './rows.ts';

export interface GodTreeEventRow {
  id: number;
  /**
   * Counts against the other events of the same find: 6 with 60 and 7 with 100 make 60 of 160 for
   * event 6.
   */
  weight: number;
  icon: string;
  desc: string;
  /** 1 pays money, 2 costs money, 3 gives power, 4 takes power, 5 speeds up, 6 gives a tool. */
  type: number;
  /**
   * Its meaning hangs on `type`: 30 in row 1 is power taken, 3 in row 7 is money paid.
   */
  effectValue: number;
}

export const GodTreeEventConfig = rows<GodTreeEventRow>()(
  ['id', 'weight', 'icon', 'desc', 'type', 'effectValue'],
  [1, 100, 'article_5', '', 4, 30],
  [2, 60, '', '', 3, 40],
  [3, 100, '', '', 3, 40],
  [4, 40, '', '', 3, 40],
  [5, 100, 'article_1', '挖到一块金子，卖了个好价钱。', 1, 2],
  [6, 60, 'shijian_9', '挖断了邻居的水管，赔了一笔修理费。', 2, 2],
  [7, 100, 'shijian_10', '失主亲自上门道谢，留下一个厚厚的红包。', 1, 3],
  [9, 100, 'article_9', '挖到一节加速电池，铲子转得飞快。', 5, 3],
  [10, 50, 'shijian_4', '挖到一坛老酒，喝完全队拉肚子，付了医药费。', 2, 4],
  [11, 50, 'shijian_5', '挖到一尊飞天石像，博物馆给了奖金。', 1, 5],
  [12, 100, 'article_4', '石头里裹着一块玉，当场就有人买走。', 1, 6],
  [13, 50, 'shijian_8', '挖到一瓶过期药丸，有人嘴馋，又付了一笔医药费。', 2, 6],
  [14, 50, 'shijian_3', '挖到一瓶大力丸，药店老板抢着收购。', 1, 7],
  [15, 50, 'article_7', '挖到一只青铜宝鼎，上交后得到嘉奖。', 1, 8],
  [16, 50, 'article_3', '挖到一副兽骨，学校买去做了标本。', 1, 3],
  [17, 100, 'article_3', '挖到一块动物化石，研究所付了酬金。', 1, 4],
  [18, 100, 'shijian_6', '挖到半张藏宝图，收藏家出高价买下。', 1, 10],
  [19, 100, 'shijian_7', '挖到一箱宝藏，这个冬天不愁了。', 1, 15],
  [20, 100, 'shijian_2', '挖到一颗怪蛋，半夜孵出来拆了仓库。', 2, 10],
  [21, 100, 'shijian_1', '挖到一桶放射废料，请人处理花了一大笔钱。', 2, 15],
);
