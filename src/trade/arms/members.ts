import type { Brought, Made } from '#framework';

export const members = {
  // stands in until it is written
  CarModifyMgr: { getAddCarModifyTimes: (): number => 0 },
} satisfies Brought;

declare global {
  interface Members extends Made<typeof members> {}
}
