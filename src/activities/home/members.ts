import type { Brought, Made } from '#framework';
import { Home1Mgr } from './Home1Mgr.ts';
import { Home2Mgr } from './Home2Mgr.ts';
import { Home3Mgr } from './Home3Mgr.ts';
import { HomeMgr } from './HomeMgr.ts';

export const members = {
  HomeMgr,
  Home1Mgr,
  Home2Mgr,
  Home3Mgr,
} satisfies Brought;

declare global {
  interface Members extends Made<typeof members> {}
}
