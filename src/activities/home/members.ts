export { Home1Mgr } from './Home1Mgr.ts';
export { Home2Mgr } from './Home2Mgr.ts';
export { Home3Mgr } from './Home3Mgr.ts';
export { HomeMgr } from './HomeMgr.ts';
