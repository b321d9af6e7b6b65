import { qel } from '#framework';
import { find, isShown, run, tap, until } from '../../../tests/player.ts';
import { type Place, places } from './places.ts';

const reward = 'AcceptPropWithDoubleView';

/** From the street, through the place's door. */
export const enterSearch = async (place: Place): Promise<void> => {
  tap(`HallOutsideView/btn${place}`);
  await until(() => isShown(`${place}View`));
  await run(0.6);
};

/** Waits for the find, and takes it. */
export const takeFind = async (button: 'btnSure' | 'btnDouble' = 'btnSure'): Promise<void> => {
  await until(() => isShown(reward));
  await run(0.6);
  // another may follow at once
  const popup = find(reward)!;
  tap(`${reward}/${button}`);
  await until(() => !popup.isValid);
  await run(0.2);
};

/** At the place: searches once, and takes what is found. */
export const search = async (place: Place, way: 'one' | 'five' = 'one'): Promise<void> => {
  tap(`${place}View/${places[place][way].button}`);
  await takeFind();
};

/** From the street: watches videos until the shopping list lacks nothing of this place. The screen stays open. */
export const searchForTheList = async (place: Place): Promise<void> => {
  const list = qel.ShoppingListMgr;
  const isShort = () => list.getShoppingListFrom(`${place}Mgr`).some(({ id }) => !list.isItemEnough(id));
  await enterSearch(place);
  for (let videos = 0; isShort(); videos++) {
    if (videos === 20) throw new Error(`${place} doesn't give what the list asks of it`);
    await search(place, 'five');
  }
};
