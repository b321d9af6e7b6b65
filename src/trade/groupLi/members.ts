import type { Brought, Made } from '#framework';
import { GroupLiMgr } from './GroupLiMgr.ts';

export const members = { GroupLiMgr } satisfies Brought;

declare global {
  interface Members extends Made<typeof members> {}
}
