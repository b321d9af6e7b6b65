import type { Made } from '#framework';

export { FishMgr, HuntingMgr, RubbishMgr, UnderWaterMgr } from './SearchMgr.ts';

declare global {
  interface Members extends Made<typeof import('./members.ts')> {}
}
