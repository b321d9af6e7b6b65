import type { Made } from '#framework';

export { StreetStallDataMgr } from './StreetStallDataMgr.ts';
export { StreetStallMgr } from './StreetStallMgr.ts';

declare global {
  interface Members extends Made<typeof import('./members.ts')> {}
}
