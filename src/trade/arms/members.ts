import type { Brought, Made } from '#framework';
import { CarModifyMgr } from './CarModifyMgr.ts';

export const members = { CarModifyMgr } satisfies Brought;

declare global {
  interface Members extends Made<typeof members> {}
}
