import type { Made } from '#framework';

export { GuideConditionMgr } from './GuideConditionMgr.ts';
export { GuideCtrl } from './GuideCtrl.ts';
export { GuideShakeMgr } from './GuideShakeMgr.ts';

declare global {
  interface Members extends Made<typeof import('./members.ts')> {}
}
