/*
 * Four boards that differ in name, index, follower and pictures; how they play comes from their
 * common parent. The first names the second in nextSceneName, and the A and B forms inherit all of
 * this and add only their pictures.
 */
import { picturesOf } from '../../entry/levelFiles.ts';
import { LevelOxlo42_Parent_veRuvArGame001 } from './LevelOxlo42_Parent_veRuvArGame001.ts';

const home = 'Yelk/Fenk/veRuvAr';
const file = (folder: string, name: string) => picturesOf(folder, [name])[name];
/**
 * Both ends are included: first 9 and last 12 with the stem "common_metal" ask for common_metal_9
 * to common_metal_12.
 */
const numbered = (folder: string, stem: string, first: number, last: number) =>
  picturesOf(
    folder,
    Array.from({ length: last - first + 1 }, (_, i) => `${stem}_${first + i}`),
  );

/** The two boards that a level plays when it names none: for prefabs that bring their own pictures, */
export class LevelOxlo42_115_1 extends LevelOxlo42_Parent_veRuvArGame001 {
  sceneName = 'LevelOxlo42_115_1';
  nextSceneName: string | null = 'LevelOxlo42_115_2';
  sceneIndex = 1;
}
export class LevelOxlo42_115_2 extends LevelOxlo42_Parent_veRuvArGame001 {
  sceneName = 'LevelOxlo42_115_2';
  sceneIndex = 2;
}

/** and for those whose pictures lie on a server. */
export class LevelOxlo42_115_A extends LevelOxlo42_115_1 {
  static resUtils = {
    ...numbered('Gusk/Fenk/veRuvAr/29_30', 'level29_meta', 1, 4),
    L_P_TIP: file(`${home}/tips`, '115_A'),
  };
}
export class LevelOxlo42_115_B extends LevelOxlo42_115_2 {
  /**
   * The keys are the names under which the pictures are used, which can differ from the file
   * names: common_nail_1 takes the file common_scrwe_1.
   */
  static resUtils = {
    ...numbered(home, 'common_metal', 1, 8),
    ...numbered(`${home}/30`, 'common_metal', 9, 12),
    ...numbered(`${home}/3`, 'level3_board', 1, 4),
    common_metal_1_1: file(home, 'common_metal_1_1'),
    common_nail_1: file(home, 'common_scrwe_1'),
    common_nail_2: file(home, 'common_scrwe_2'),
    L_P_TIP2: file(`${home}/newTips`, 'level30_tips'),
  };
}
