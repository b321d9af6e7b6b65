import type { Brought, Made } from '#framework';
import { ComposeNumberMgr } from './ComposeNumberMgr.ts';
import { ComposeNumberSingleton } from './ComposeNumberSingleton.ts';

export const members = { ComposeNumberMgr, ComposeNumberSingleton } satisfies Brought;

declare global {
  interface Members extends Made<typeof members> {}
}
