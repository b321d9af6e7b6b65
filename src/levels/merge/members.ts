export { ComposeNumberMgr } from './ComposeNumberMgr.ts';
export { ComposeNumberSingleton } from './ComposeNumberSingleton.ts';
