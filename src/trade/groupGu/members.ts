import type { Brought, Made } from '#framework';
import { GroupGuMgr } from './GroupGuMgr.ts';

export const members = { GroupGuMgr } satisfies Brought;

declare global {
  interface Members extends Made<typeof members> {}
}
