import type { Made } from '#framework';

export { CarModifyMgr } from './CarModifyMgr.ts';

declare global {
  interface Members extends Made<typeof import('./members.ts')> {}
}
