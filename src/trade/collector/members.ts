export { NPCCollectMgr } from './NPCCollectMgr.ts';
