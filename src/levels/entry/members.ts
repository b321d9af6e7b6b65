/*
 * Gathers the classes and objects of the level managers as exports of one module and makes a
 * global type from them. Adding an export line is enough for a new manager to appear in `Members`.
 */
import type { Made } from '#framework';

export { LevelCurPlayingLemb } from './chapters/LevelCurPlayingLemb.ts';
export { LevelLemb, LevelOrderManager } from './chapters/LevelLemb.ts';
export { LevelTipsLemb } from './chapters/LevelTipsLemb.ts';
export { GraduateSchoolMgr } from './GraduateSchoolMgr.ts';
export { LevelAssetsReleaseLemb } from './LevelAssetsReleaseLemb.ts';
export { LevelContentLemb } from './LevelContentLemb.ts';
export { LevelCountdownMgr } from './LevelCountdownMgr.ts';
export { LevelGameMgr } from './LevelGameMgr.ts';
export { LevelResultMgr } from './LevelResultMgr.ts';
export { LevelStateMgr } from './LevelStateMgr.ts';
export { LevelTipsMgr } from './LevelTipsMgr.ts';
export { LevelTmpDataLemb } from './LevelTmpDataLemb.ts';
export { LevelTmpDataMgr } from './LevelTmpDataMgr.ts';
export { LevelTopBarData } from './LevelTopBarData.ts';
export { MiniGameConfigMgr } from './MiniGameConfig.ts';
export { MiniGameJobMgr } from './MiniGameJobMgr.ts';
export { MiniGameMgr } from './MiniGameMgr.ts';
export { OfficeMgr } from './OfficeMgr.ts';

declare global {
  // The module refers to its own exports, but only as a type, so nothing of this import is left at
  // run time.
  interface Members extends Made<typeof import('./members.ts')> {}
}
