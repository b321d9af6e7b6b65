/*
 * Lists 22 levels, each with a title, the name of its level and the prestige it pays.
 */
import { rows } from './rows.ts';

export interface OfficeRow {
  id: number;
  name: string;
  /**
   * Cannot be derived from `id`: row 1 has `LevelVosk2_7` and row 2 `LevelVosk2_5`. No two rows
   * share a level.
   */
  levelName: string;
  /**
   * Empty text in all rows, not null.
   */
  icon: string;
  /** Prestige for the first win. */
  rewardNum: number;
}

/**
 * Each row pays 1, so first wins in all 22 levels add up to 22 prestige.
 */
export const OfficeConfig = rows<OfficeRow>()(
  ['id', 'name', 'levelName', 'icon', 'rewardNum'],
  [1, '照顾孤寡老人', 'LevelVosk2_7', '', 1],
  [2, '救助美女游客1', 'LevelVosk2_5', '', 1],
  [3, '救助美女游客2', 'LevelVosk1_192', '', 1],
  [4, '帮助妹子打扮', 'LevelVosk2_8', '', 1],
  [5, '帮孩子重回正轨1', 'LevelNeft35_65', '', 1],
  [6, '还清欠条', 'LevelVosk1_91', '', 1],
  [7, '搬砖挑毛病', 'LevelPirn1_46', '', 1],
  [8, '帮妹子减肥变美', 'LevelRusk30_99', '', 1],
  [9, '乡村自驾游', 'LevelNeft35_49', '', 1],
  [10, '帮助妹子回家', 'LevelPirn3_25', '', 1],
  [11, '帮忙生活变好', 'LevelOxlo81_123', '', 1],
  [12, '照顾孤寡老人2', 'LevelNeft35_25', '', 1],
  [13, '机长回来了', 'LevelRusk30_120', '', 1],
  [14, '美女白日梦', 'LevelPirn1_45', '', 1],
  [15, '找新娘', 'LevelPirn3_34', '', 1],
  [16, '信用卡抵债', 'LevelPirn1_40', '', 1],
  [17, '小剧场：找宫女', 'LevelVosk1_67', '', 1],
  [18, '小剧场：重生保姆', 'LevelNeft35_84', '', 1],
  [19, '帮忙赶走软饭男', 'LevelVosk2_25', '', 1],
  [20, '帮孩子重回正轨2', 'LevelOxlo81_133', '', 1],
  [21, '小剧场：武大郎娶亲', 'LevelVosk1_108', '', 1],
  [22, '小剧场：真假太子', 'LevelPirn3_44', '', 1],
);
