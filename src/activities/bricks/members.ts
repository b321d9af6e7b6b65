import type { Made } from '#framework';

export { BrickMgr } from './BrickMgr.ts';

declare global {
  interface Members extends Made<typeof import('./members.ts')> {}
}
