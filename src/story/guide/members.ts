export { GuideConditionMgr } from './GuideConditionMgr.ts';
export { GuideCtrl } from './GuideCtrl.ts';
export { GuideShakeMgr } from './GuideShakeMgr.ts';
