export { GroupLiMgr } from './GroupLiMgr.ts';
