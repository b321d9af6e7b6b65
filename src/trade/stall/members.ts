export { StreetStallDataMgr } from './StreetStallDataMgr.ts';
export { StreetStallMgr } from './StreetStallMgr.ts';
