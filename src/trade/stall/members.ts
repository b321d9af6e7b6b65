import type { Brought, Made } from '#framework';
import { StreetStallDataMgr } from './StreetStallDataMgr.ts';
import { StreetStallMgr } from './StreetStallMgr.ts';

export const members = { StreetStallMgr, StreetStallDataMgr } satisfies Brought;

declare global {
  interface Members extends Made<typeof members> {}
}
