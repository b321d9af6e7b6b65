import type { Made } from '#framework';

export { MarketMgr } from './MarketMgr.ts';

declare global {
  interface Members extends Made<typeof import('./members.ts')> {}
}
