import type { Made } from '#framework';

export { OldStuffCheckUpMgr } from './OldStuffCheckUpMgr.ts';
export { OldStuffMgr } from './OldStuffMgr.ts';

declare global {
  interface Members extends Made<typeof import('./members.ts')> {}
}
