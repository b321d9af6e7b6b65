export { ShoppingListComp } from './shopping/ShoppingListComp.ts';
export { type Need, ShoppingListMgr } from './shopping/ShoppingListMgr.ts';
