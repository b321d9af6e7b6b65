export { OldStuffCheckUpMgr } from './OldStuffCheckUpMgr.ts';
export { OldStuffMgr } from './OldStuffMgr.ts';
