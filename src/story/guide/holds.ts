/*
 * Nothing is kept here: each call asks ItemGameMgr about one piece.
 */
import { ItemConst, qel } from '#framework';

export const holdsFirewood = (): boolean => qel.ItemGameMgr.isItemEngouht(ItemConst.ItemId.LightGlass, 1);
export const holdsWatch = (): boolean => qel.ItemGameMgr.isItemEngouht(ItemConst.ItemId.Vase, 1);
