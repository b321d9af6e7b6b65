import type { Brought, Made } from '#framework';
import { OldStuffCheckUpMgr } from './OldStuffCheckUpMgr.ts';
import { OldStuffMgr } from './OldStuffMgr.ts';

export const members = { OldStuffMgr, OldStuffCheckUpMgr } satisfies Brought;

declare global {
  interface Members extends Made<typeof members> {}
}
