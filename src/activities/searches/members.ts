export { FishMgr, HuntingMgr, RubbishMgr, UnderWaterMgr } from './SearchMgr.ts';
