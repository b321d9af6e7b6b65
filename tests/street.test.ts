/** The street's tasks that lead through several doors: find, sell, buy the next company. */
import { expect, test, vi } from 'vitest';
import type { Place } from '#activities/searches/places.ts';
import { searchForTheList } from '#activities/searches/player.ts';
import { qel } from '#framework';
import { shopForTheList } from '#hall/screens/player.ts';
import { hearTalk } from '#story/talks/player.ts';
import { sellToBuyer } from '#trade/collector/player.ts';
import { dice } from './monkey.ts';
import { playHall, until } from './play.ts';
import { isShown, press, run } from './player.ts';

/**
 * Opens the hall at a task and leaves by its door. The dice are set before the game starts, so
 * whatever it draws on the way comes from the same row of numbers in every run; the spy is undone
 * by `restoreAllMocks` in the setup.
 */
const goOut = async (task: number, items?: Record<number, number>) => {
  vi.spyOn(Math, 'random').mockImplementation(dice(5));
  await playHall({ task, items });
  await press('btnGoout');
};

// The first three values also fill the title, in this order; a row without a purse passes no
// items.
test.for<[task: number, place: Place, door: string, purse?: Record<number, number>]>([
  [13, 'Rubbish', 'btnUnderWater'],
  [19, 'Hunting', 'btnFish'],
  [22, 'Fish', 'btnCircle'],
  [27, 'UnderWater', 'btnGameList'],
  // three of the boards cost 70,000 at the store
  [35, 'Fish', 'btnFixCar', { 1: 70_000 }],
])('task %i: what is found at the place %s is sold to the buyer, and buys %s', async ([task, place, door, purse]) => {
  await goOut(task, purse);
  await searchForTheList(place);
  await press(`${place}View/btnClose`);
  await shopForTheList();
  await sellToBuyer(5);
  expect(isShown('btnNPCCollect')).toBe(false);
  await press(door, 'BuyCompanyView/btnSign');
  await until(() => qel.MainTaskMgr.isTaskFinish(task));
});

test('what is found in the rubbish is handed back in the street, which ends tasks 6 and 7', async () => {
  // Only task 6 is set up, yet the test waits for 7: one search, and the talk that opens after the
  // place is closed, must carry the player through both.
  await goOut(6);
  await searchForTheList('Rubbish');
  await press('RubbishView/btnClose');
  await until(() => isShown('StoryTalkRes'));
  await run(0.3);
  await hearTalk();
  await until(() => qel.MainTaskMgr.isTaskFinish(7));
});
