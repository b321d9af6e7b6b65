import type { Brought, Made } from '#framework';
import { LevelCurPlayingLemb } from './chapters/LevelCurPlayingLemb.ts';
import { LevelLemb, LevelOrderManager } from './chapters/LevelLemb.ts';
import { LevelTipsLemb } from './chapters/LevelTipsLemb.ts';
import { GraduateSchoolMgr } from './GraduateSchoolMgr.ts';
import { LevelAssetsReleaseLemb } from './LevelAssetsReleaseLemb.ts';
import { LevelContentLemb } from './LevelContentLemb.ts';
import { LevelCountdownMgr } from './LevelCountdownMgr.ts';
import { LevelGameMgr } from './LevelGameMgr.ts';
import { LevelResultMgr } from './LevelResultMgr.ts';
import { LevelStateMgr } from './LevelStateMgr.ts';
import { LevelTipsMgr } from './LevelTipsMgr.ts';
import { LevelTmpDataLemb } from './LevelTmpDataLemb.ts';
import { LevelTmpDataMgr } from './LevelTmpDataMgr.ts';
import { LevelTopBarData } from './LevelTopBarData.ts';
import { MiniGameConfigMgr } from './MiniGameConfig.ts';
import { MiniGameJobMgr } from './MiniGameJobMgr.ts';
import { MiniGameMgr } from './MiniGameMgr.ts';
import { OfficeMgr } from './OfficeMgr.ts';

export const members = {
  LevelOrderManager,
  LevelLemb,
  LevelCurPlayingLemb,
  LevelTipsLemb,
  MiniGameConfigMgr,
  GraduateSchoolMgr,
  LevelAssetsReleaseLemb,
  LevelContentLemb,
  LevelCountdownMgr,
  LevelGameMgr,
  LevelResultMgr,
  LevelStateMgr,
  LevelTipsMgr,
  LevelTmpDataLemb,
  LevelTmpDataMgr,
  LevelTopBarData,
  MiniGameJobMgr,
  MiniGameMgr,
  OfficeMgr,
} satisfies Brought;

declare global {
  interface Members extends Made<typeof members> {}
}
