import type { Made } from '#framework';

export { NPCCollectMgr } from './NPCCollectMgr.ts';

declare global {
  interface Members extends Made<typeof import('./members.ts')> {}
}
