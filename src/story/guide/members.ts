import type { Brought, Made } from '#framework';
import { GuideConditionMgr } from './GuideConditionMgr.ts';
import { GuideCtrl } from './GuideCtrl.ts';
import { GuideShakeMgr } from './GuideShakeMgr.ts';

export const members = { GuideShakeMgr, GuideConditionMgr, GuideCtrl } satisfies Brought;

declare global {
  interface Members extends Made<typeof members> {}
}
