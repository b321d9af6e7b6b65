import type { Brought, Made } from '#framework';
import { IncidentEffectMgr } from './incidents/IncidentEffectMgr.ts';
import { IncidentMgr } from './incidents/IncidentMgr.ts';
import { StoryLineMgr } from './lines/StoryLineMgr.ts';
import { StoryTalkMgr } from './talks/StoryTalkMgr.ts';
import { MainTaskDescMgr } from './tasks/MainTaskDescMgr.ts';
import { MainTaskDescTaskIdMgr } from './tasks/MainTaskDescTaskIdMgr.ts';
import { MainTaskMgr } from './tasks/MainTaskMgr.ts';
import { MainTaskNextTaskMgr } from './tasks/MainTaskNextTaskMgr.ts';
import { MiniTaskFactory } from './tasks/MiniTaskFactory.ts';
import { TaskRewardMgr } from './tasks/TaskRewardMgr.ts';
import { GameTipsMgr } from './tips/GameTipsMgr.ts';

export const members = {
  GameTipsMgr,
  TaskRewardMgr,
  MiniTaskFactory,
  MainTaskNextTaskMgr,
  MainTaskDescTaskIdMgr,
  MainTaskMgr,
  MainTaskDescMgr,
  StoryTalkMgr,
  StoryLineMgr,
  IncidentMgr,
  IncidentEffectMgr,
} satisfies Brought;

declare global {
  interface Members extends Made<typeof members> {}
}
