import type { Made } from '#framework';

export { Home1Mgr } from './Home1Mgr.ts';
export { Home2Mgr } from './Home2Mgr.ts';
export { Home3Mgr } from './Home3Mgr.ts';
export { HomeMgr } from './HomeMgr.ts';

declare global {
  interface Members extends Made<typeof import('./members.ts')> {}
}
