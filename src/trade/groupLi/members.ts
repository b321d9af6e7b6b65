import { type Brought, GBigNum, type Made } from '#framework';

export const members = {
  // stands in until it is written
  GroupLiMgr: {
    getUnlockCount: (): number => 0,
    getTotalSecIncome: (): GBigNum => new GBigNum(),
    requireAcceptTotalSecIncome(): void {},
  },
} satisfies Brought;

declare global {
  interface Members extends Made<typeof members> {}
}
