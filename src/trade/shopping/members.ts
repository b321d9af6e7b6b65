import type { Made } from '#framework';

export { ShoppingListMgr } from './ShoppingListMgr.ts';

declare global {
  interface Members extends Made<typeof import('./members.ts')> {}
}
