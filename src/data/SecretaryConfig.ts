/*
 * Lists twelve secretaries, three for each of four businesses.
 */
import { rows } from './rows.ts';

export interface SecretaryRow {
  id: number;
  name: string;
  /**
   * Not unique: 1003 serves both secretary 1001 and secretary 1010. Names repeat too, so only `id`
   * identifies a row.
   */
  animation: number;
}

export const SecretaryConfig = rows<SecretaryRow>()(
  ['id', 'name', 'animation'],
  [1001, '套雪人秘书', 1003],
  [1002, '套雪人秘书', 1004],
  [1003, '套雪人秘书', 1005],
  [1004, '军工厂秘书', 1006],
  [1005, '军工厂秘书', 1007],
  [1006, '军工厂秘书', 1009],
  [1007, '打捞秘书', 1005],
  [1008, '打捞秘书', 1006],
  [1009, '打捞秘书', 1010],
  [1010, '鱼塘秘书', 1003],
  [1011, '鱼塘秘书', 1007],
  [1012, '鱼塘秘书', 1010],
);
