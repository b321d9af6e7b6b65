import type { Brought, Made } from '#framework';
import { BrickMgr } from './BrickMgr.ts';

export const members = { BrickMgr } satisfies Brought;

declare global {
  interface Members extends Made<typeof members> {}
}
