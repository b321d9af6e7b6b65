// How the road's player finds his way, and what he looks at.
import { ItemConst, qel } from '#framework';
import { isShown, press } from '../player.ts';

export interface Habits {
  /** He takes every video that brings his task nearer; the other one only those without which he would not get on. */
  isEager: boolean;
}
/** A short piece of play that begins and ends in the hall. */
export type Errand = (habits: Habits) => Promise<unknown>;

export const task = (): number => qel.MainTaskMgr?.getCurrMainTaskId() ?? 0;
export const gold = (): number => qel.ItemGameMgr.getItemAmount(ItemConst.ItemId.Gold).getSimpleNumber();

const views = { home: 'HallHouseView', street: 'HallOutsideView', city: 'HallRichView' };
export type Place = keyof typeof views;

/** Does something at a place. From elsewhere it takes one step on the way there, since a talk may wait behind it. */
export const at = async (place: Place, visit?: () => unknown): Promise<unknown> => {
  if (isShown(views[place])) return visit?.();
  if (place === 'home') return press('btnBackHome');
  return press(['btnGoout', 'btnOutside', 'btnRich'].find(isShown)!);
};
