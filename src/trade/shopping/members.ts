export { ShoppingListMgr } from './ShoppingListMgr.ts';
