import type { MarketRow } from '#data';
import { type Brought, type GBigNum, type Made, tbl } from '#framework';

export const members = {
  // stands in until it is written
  MarketMgr: {
    isUnlockGridById: (_grid: number): boolean => false,
    requireUnlockGridWithRes(_grid: number, _item: number, _amount: GBigNum): void {},
    getMarketGridVOById: (id: number): MarketRow | undefined => tbl.MarketTable.findById(id),
  },
} satisfies Brought;

declare global {
  interface Members extends Made<typeof members> {}
}
