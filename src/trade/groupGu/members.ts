import type { Made } from '#framework';

export { GroupGuMgr } from './GroupGuMgr.ts';

declare global {
  interface Members extends Made<typeof import('./members.ts')> {}
}
