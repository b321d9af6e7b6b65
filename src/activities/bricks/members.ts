export { BrickMgr } from './BrickMgr.ts';
