export { CarModifyMgr } from './CarModifyMgr.ts';
