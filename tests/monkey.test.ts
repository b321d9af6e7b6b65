import { expect, test, vi } from 'vitest';
import { clock } from '#engine';
import { dice, Monkey } from './monkey.ts';
import { type Game, startHall } from './play.ts';
import { savedAt } from './saves.ts';

/** What is held and what waits in the pots: all the game's amounts look alike in a save. */
const amountsOf = (game: Game): number[] =>
  [...game.storage.values()].flatMap(text => [...text.matchAll(/"num":([^,}]+)/g)].map(([, num]) => Number(num)));

test.for<[who: string, storage: Record<string, string>]>([
  ['a new player', {}],
  ['the buyer of the ice cave', savedAt({ task: 13, items: { 1: 3_000_000 } })],
  ['a guest of the rich', savedAt({ task: 40, items: { 1: 100_000_000, 553: 1 } })],
])('an hour of senseless touches does %s no harm', { timeout: 120_000 }, async ([, storage]) => {
  // SEED=7 npx vitest run tests/monkey.test.ts
  const random = dice(Number(process.env.SEED ?? 1));
  vi.spyOn(Math, 'random').mockImplementation(random);
  const monkey = new Monkey(random);

  let game = await startHall(storage, Date.UTC(2030, 0, 1));
  for (let minute = 1; minute <= 60; minute++) {
    // towards the end it may also begin anew
    monkey.mayReset = minute >= 55;
    await monkey.play(60);
    await monkey.leave();
    const places = ['HallHouseView', 'HallOutsideView', 'HallRichView'].filter(game.isShown);
    if (places.length !== 1) monkey.complain(`The player is at ${places.join(' and ') || 'no place'}`);
    if (amountsOf(game).some(amount => !(amount >= 0))) monkey.complain('An amount is negative');
    if (minute % 10) continue;

    const held = game.storage.get('ItemBNCtrl');
    game = await startHall(Object.fromEntries(game.storage), clock.now() + random() * 2e8);
    if (game.storage.get('ItemBNCtrl') !== held)
      monkey.complain(`Instead of ${held} there is ${game.storage.get('ItemBNCtrl')}`);
  }
  expect(monkey.faults).toEqual([]);
});
