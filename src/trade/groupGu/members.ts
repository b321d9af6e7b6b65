export { GroupGuMgr } from './GroupGuMgr.ts';
