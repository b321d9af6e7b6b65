import { type Game, until } from '../../../tests/play.ts';
import { type Place, places } from './places.ts';

const reward = 'AcceptPropWithDoubleView';

/** From the street, through the place's door. */
export const enterSearch = async (game: Game, place: Place): Promise<void> => {
  await game.tap(`HallOutsideView/btn${place}`);
  await until(() => game.isShown(`${place}View`));
  await game.run(0.6);
};

/** Waits for the find, and takes it. */
export const takeFind = async (game: Game, button: 'btnSure' | 'btnDouble' = 'btnSure'): Promise<void> => {
  await until(() => game.isShown(reward));
  await game.run(0.6);
  await game.tap(`${reward}/${button}`);
  await until(() => !game.isShown(reward));
  await game.run(0.2);
};

/** At the place: searches once, and takes what is found. */
export const search = async (game: Game, place: Place, way: 'one' | 'five' = 'one'): Promise<void> => {
  await game.tap(`${place}View/${places[place][way].button}`);
  await takeFind(game);
};

/** From the street: watches videos until the shopping list lacks nothing of this place. The screen stays open. */
export const searchForTheList = async (game: Game, place: Place): Promise<void> => {
  const list = game.qel.ShoppingListMgr;
  const isShort = () => list.getShoppingListFrom(`${place}Mgr`).some(({ id }) => !list.isItemEnough(id));
  await enterSearch(game, place);
  for (let videos = 0; isShort(); videos++) {
    if (videos === 20) throw new Error(`${place} doesn't give what the list asks of it`);
    await search(game, place, 'five');
  }
};
