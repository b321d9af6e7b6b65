import type { Brought, Made } from '#framework';
import { FishMgr, HuntingMgr, RubbishMgr, UnderWaterMgr } from './SearchMgr.ts';

export const members = { RubbishMgr, HuntingMgr, FishMgr, UnderWaterMgr } satisfies Brought;

declare global {
  interface Members extends Made<typeof members> {}
}
