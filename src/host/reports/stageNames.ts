import { NumUtils } from '#framework';

export type LevelName = (gameId: number, level: number) => string;

/** Levels are counted in bands of fifty. */
const size = 50;
const bandOf = (level: number): number => Math.floor((level - 1) / size);
const rangeOf = (level: number): string => `${size * bandOf(level) + 1}_${size * (bandOf(level) + 1)}`;

/** From 1 to 50 within the band. */
export const stepOf = (level: number): number => level % size || size;

/** EnterGame3 for the first band, then EnterGame3_51_100. */
export const getReportStageModuleName = (gameId: number, level: number, prefix = ''): string =>
  `${prefix}${gameId}${bandOf(level) ? `_${rangeOf(level)}` : ''}`;
export const getStayWinStageReportModuleName: LevelName = (gameId, level) =>
  getReportStageModuleName(gameId, level, 'StayWinGame');
export const getStayNoWinStageReportModuleName: LevelName = (gameId, level) =>
  getReportStageModuleName(gameId, level, 'StayFailExitGame');

/** 3_1_50_LevelAdShow_V2: here the first band is named too. */
export const getDotGameLevelModuleName = (gameId: number, level: number, prefix = '', suffix = ''): string =>
  [prefix, `${gameId}_${rangeOf(level)}`, suffix].filter(Boolean).join('_');
export const bandName =
  (suffix: string): LevelName =>
  (gameId, level) =>
    getDotGameLevelModuleName(gameId, level, '', suffix);
export const getDotGameLevelAdShowV2ModuleName = bandName('LevelAdShow_V2');
export const getDotGameLevelAdShowedV2ModuleName = bandName('LevelAdShowed_V2');
export const getDotGameLevelSeeAdModuleName = bandName('level_see_ad');

/** Game 3, level 7 gives 3007; the first game's levels keep their numbers. */
export const stageNumber = (gameId: number, level: number): number =>
  gameId === 1 ? level : Number(`${gameId}${NumUtils.formatOccupyPlace(level, 3)}`);
