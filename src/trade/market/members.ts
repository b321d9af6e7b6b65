import type { Brought, Made } from '#framework';
import { MarketMgr } from './MarketMgr.ts';

export const members = { MarketMgr } satisfies Brought;

declare global {
  interface Members extends Made<typeof members> {}
}
