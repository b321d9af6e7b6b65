import type { Made } from '#framework';

export { ThrowCircleMgr } from './ThrowCircleMgr.ts';

declare global {
  interface Members extends Made<typeof import('./members.ts')> {}
}
