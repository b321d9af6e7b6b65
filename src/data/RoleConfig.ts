/*
 * Names the player, twelve workers and nine rivals, told apart by `type` and by separate id
 * ranges.
 */
import { rows } from './rows.ts';

export interface RoleRow {
  /**
   * Workers 1000 to 1011 have their numbers in `WorkerConfig` under the same ids, so both tables
   * must change together.
   */
  id: number;
  /** 1 the player, 10 a worker, 41 a rival. */
  type: number;
  name: string;
  adType: number;
  /**
   * For workers it is `industry_icon_h` followed by the id; the player and the rivals have empty
   * text.
   */
  icon: string;
}

export const RoleConfig = rows<RoleRow>()(
  ['id', 'type', 'name', 'adType', 'icon'],
  [1, 1, '阿强', 0, ''],
  [1000, 10, '雨佳', 0, 'industry_icon_h1000'],
  [1001, 10, '丛丛', 0, 'industry_icon_h1001'],
  [1002, 10, '小麦', 0, 'industry_icon_h1002'],
  [1003, 10, '大麦', 0, 'industry_icon_h1003'],
  [1004, 10, '安娜', 0, 'industry_icon_h1004'],
  [1005, 10, '明月', 0, 'industry_icon_h1005'],
  [1006, 10, '亚琪', 0, 'industry_icon_h1006'],
  [1007, 10, '雪洛', 0, 'industry_icon_h1007'],
  [1008, 10, '艾希', 0, 'industry_icon_h1008'],
  [1009, 10, '妮卡', 0, 'industry_icon_h1009'],
  [1010, 10, '冬雨', 0, 'industry_icon_h1010'],
  [1011, 10, '云华', 0, 'industry_icon_h1011'],
  [4000, 41, '红拂', 0, ''],
  [4001, 41, '柳青', 0, ''],
  [4002, 41, '冰华', 0, ''],
  [4003, 41, '丽影', 0, ''],
  [4004, 41, '可儿', 0, ''],
  [4005, 41, '雪琦', 0, ''],
  [4006, 41, '若彤', 0, ''],
  [4007, 41, '静静', 0, ''],
  [4008, 41, '雨熙', 0, ''],
);
