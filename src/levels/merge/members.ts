import type { Made } from '#framework';

export { ComposeNumberMgr } from './ComposeNumberMgr.ts';
export { ComposeNumberSingleton } from './ComposeNumberSingleton.ts';

declare global {
  interface Members extends Made<typeof import('./members.ts')> {}
}
