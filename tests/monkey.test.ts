/*
 * Gives the monkey sixty minutes of play from each of three saves, going back to the hall after
 * each minute to check the state. Every tenth minute the game restarts from its own storage, and
 * the items held must read the same afterwards.
 */
import { expect, test } from 'vitest';
import { clock } from '#engine';
import { Monkey } from './monkey.ts';
import { startHall } from './play.ts';
import { seedChance } from './road/watch.ts';
import { savedAt } from './saves.ts';

test.for<[who: string, storage: Record<string, string>]>([
  ['a new player', {}],
  ['the buyer of the ice cave', savedAt({ task: 13, items: { 1: 3_000_000 } })],
  ['a guest of the rich', savedAt({ task: 40, items: { 1: 100_000_000, 553: 1 } })],
])('an hour of senseless touches does %s no harm', { timeout: 120_000 }, async ([, storage]) => {
  const random = seedChance();
  const monkey = new Monkey(random);

  let game = await startHall(storage);
  for (let minute = 1; minute <= 60; minute++) {
    // towards the end it may also begin anew
    monkey.mayReset = minute >= 55;
    await monkey.play(60);
    await monkey.leaveAndCheck();
    if (minute % 10) continue;

    const held = game.storage.get('ItemBNCtrl');
    // The new start lies up to 2e8 milliseconds later, about 55 hours, so absences of many lengths
    // are tried.
    game = await startHall(Object.fromEntries(game.storage), clock.now() + random() * 2e8);
    if (game.storage.get('ItemBNCtrl') !== held)
      monkey.complain(`Instead of ${held} there is ${game.storage.get('ItemBNCtrl')}`);
  }
  expect(monkey.faults).toEqual([]);
});
