import type { Brought, Made } from '#framework';
import { NPCCollectMgr } from './NPCCollectMgr.ts';

export const members = { NPCCollectMgr } satisfies Brought;

declare global {
  interface Members extends Made<typeof members> {}
}
