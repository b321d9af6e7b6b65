/** The street's tasks that lead through several doors: find, sell, buy the next company. */
import { expect, test, vi } from 'vitest';
import type { Place } from '#activities/searches/places.ts';
import { searchForTheList } from '#activities/searches/player.ts';
import { touch } from '#engine';
import { qel } from '#framework';
import { sellToBuyer } from '#trade/collector/player.ts';
import { dice } from './monkey.ts';
import { playHall, until } from './play.ts';
import { find, isShown, run, tap } from './player.ts';

const press = async (...buttons: string[]) => {
  for (const button of buttons) {
    tap(button);
    await run(1);
  }
};
const goOut = async (task: number, items?: Record<number, number>) => {
  vi.spyOn(Math, 'random').mockImplementation(dice(5));
  const game = await playHall({ task, items });
  await press('btnGoout');
  return game;
};

/** From the street and back to it: has the store restocked until it has sold what the list asks of it. */
const shopForTheList = async () => {
  const list = qel.ShoppingListMgr;
  const lacks = (id: number) => list.isItemNeeded(id) && !list.isItemEnough(id);
  const isShort = () => qel.StoreMgr.getCareItemIdList().some(lacks);
  if (!isShort()) return;
  await press('btnStore');
  for (let videos = 0; isShort(); videos++) {
    if (videos === 10) throw new Error("The store doesn't sell what the list asks of it");
    await press('StoreView/btnRefresh');
    for (const [i, { id }] of qel.StoreMgr.getCurrGoodList().entries()) {
      if (!lacks(id)) continue;
      touch.tap(find('StoreView/content')!.children[i]);
      await run(1);
      await press('StoreBuyGoodView/btnBuy');
    }
  }
  await press('StoreView/btnClose');
};

test.for<[task: number, place: Place, door: string, purse?: Record<number, number>]>([
  [13, 'Rubbish', 'btnUnderWater'],
  [19, 'Hunting', 'btnFish'],
  [22, 'Fish', 'btnCircle'],
  [27, 'UnderWater', 'btnGameList'],
  // three of the boards cost 70,000 at the store
  [35, 'Fish', 'btnFixCar', { 1: 70_000 }],
])('task %i: what is found at the place %s is sold to the buyer, and buys %s', async ([task, place, door, purse]) => {
  const game = await goOut(task, purse);
  await searchForTheList(game, place);
  await press(`${place}View/btnClose`);
  await shopForTheList();
  await sellToBuyer(5);
  expect(isShown('btnNPCCollect')).toBe(false);
  await press(door, 'BuyCompanyView/btnSign');
  await until(() => qel.MainTaskMgr.isTaskFinish(task));
});

test('what is found in the rubbish is handed back in the street, which ends tasks 6 and 7', async () => {
  const game = await goOut(6);
  await searchForTheList(game, 'Rubbish');
  await press('RubbishView/btnClose');
  await until(() => isShown('StoryTalkRes'));
  for (let taps = 0; taps < 40 && isShown('StoryTalkRes'); taps++) await press('StoryTalkRes/btnFast');
  await until(() => qel.MainTaskMgr.isTaskFinish(7));
});
