export { ThrowCircleMgr } from './ThrowCircleMgr.ts';
