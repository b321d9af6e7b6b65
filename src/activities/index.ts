export { Home1Mgr } from './home/Home1Mgr.ts';
export { Home2Mgr } from './home/Home2Mgr.ts';
export { Home3Mgr } from './home/Home3Mgr.ts';
export { HomeConst, type HomeInfo } from './home/HomeConst.ts';
export { HomeMgr } from './home/HomeMgr.ts';
export { Home1 } from './home/home1/Home1.ts';
