import type { Brought, Made } from '#framework';
import { ShoppingListMgr } from './ShoppingListMgr.ts';

export const members = {
  ShoppingListMgr,
} satisfies Brought;

declare global {
  interface Members extends Made<typeof members> {}
}
