import { picturesOf } from '../../entry/levelFiles.ts';

const prefab = (name: string) => `Prefab/LevelOxlo81/Kestra/${name}`;

/** What a board loads before it is built. */
export const prefabs = {
  moveItem: prefab('LVOxlo81_96_moveItem'),
  gridItem: prefab('LVOxlo81_96_gridItem'),
  gridItemCondition: prefab('LVOxlo81_96_gridItemFS'),
  goal: prefab('LVOxlo81_96_curLv_jindu'),
  targets: prefab('LVOxlo81_96_curLv_jindu_FS'),
  superFaPai: prefab('LVOxlo81_96_superFaPaiBtn'),
  lvShowTips: prefab('LVOxlo81_96_lvShowTips'),
  guideShowTips: prefab('LVOxlo81_96_guide_showTips'),
};
export const gridPlistPath = 'picture/LevelOxlo81_96/LVOxlo81_96_Kestra';

/** Nodes of these names get their pictures from the board. */
export const mergeGameImage = picturesOf('Yelk/Fenk/Grom', [
  'sdl_game_baseplate',
  'sdl_game_icon_mark1',
  'sdl_game_replenish',
  ...Array.from({ length: 10 }, (_, i) => `sdl_game_beans${i + 1}_1`),
]);
