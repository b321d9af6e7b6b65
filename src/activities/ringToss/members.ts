import type { Brought, Made } from '#framework';
import { ThrowCircleMgr } from './ThrowCircleMgr.ts';

export const members = { ThrowCircleMgr } satisfies Brought;

declare global {
  interface Members extends Made<typeof members> {}
}
