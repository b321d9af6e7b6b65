/*
 * Gathers the story's managers and adds their types to the global Members interface.
 */
import type { Made } from '#framework';

export { IncidentEffectMgr } from './incidents/IncidentEffectMgr.ts';
export { IncidentMgr } from './incidents/IncidentMgr.ts';
export { StoryLineMgr } from './lines/StoryLineMgr.ts';
export { StoryTalkMgr } from './talks/StoryTalkMgr.ts';
export { MainTaskDescMgr } from './tasks/MainTaskDescMgr.ts';
export { MainTaskDescTaskIdMgr } from './tasks/MainTaskDescTaskIdMgr.ts';
export { MainTaskMgr } from './tasks/MainTaskMgr.ts';
export { MainTaskNextTaskMgr } from './tasks/MainTaskNextTaskMgr.ts';
export { MiniTaskFactory } from './tasks/MiniTaskFactory.ts';
export { TaskRewardMgr } from './tasks/TaskRewardMgr.ts';
export { GameTipsMgr } from './tips/GameTipsMgr.ts';

/**
 * Interfaces of one name merge, so this adds to Members declared elsewhere. The module names
 * itself as a type, so a new export above joins without another edit here.
 */
declare global {
  interface Members extends Made<typeof import('./members.ts')> {}
}
