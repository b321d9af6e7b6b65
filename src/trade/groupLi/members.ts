import type { Made } from '#framework';

export { GroupLiMgr } from './GroupLiMgr.ts';

declare global {
  interface Members extends Made<typeof import('./members.ts')> {}
}
