import { NumUtils } from '#framework';

/** Levels are counted in bands of fifty. */
const size = 50;
const bandOf = (level: number): number => Math.floor((level - 1) / size);
const rangeOf = (level: number): string => `${size * bandOf(level) + 1}_${size * (bandOf(level) + 1)}`;

/** From 1 to 50 within the band. */
export const stepOf = (level: number): number => level % size || size;

/** EnterGame3 for the first band, then EnterGame3_51_100. */
export const getReportStageModuleName = (gameId: number, level: number, prefix = ''): string =>
  `${prefix}${gameId}${bandOf(level) ? `_${rangeOf(level)}` : ''}`;

/** 3_1_50_LevelAdShow_V2. */
export const getDotGameLevelModuleName = (gameId: number, level: number, suffix: string): string =>
  `${gameId}_${rangeOf(level)}_${suffix}`;

/** Game 3, level 7 gives 3007; the first game's levels keep their numbers. */
export const stageNumber = (gameId: number, level: number): number =>
  gameId === 1 ? level : Number(`${gameId}${NumUtils.formatOccupyPlace(level, 3)}`);
