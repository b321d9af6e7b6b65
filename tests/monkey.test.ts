import { expect, test, vi } from 'vitest';
import { clock } from '#engine';
import { Log } from '#framework';
import { dice, leave, monkey, unreadableTexts } from './monkey.ts';
import { play } from './play.ts';
import { savedAt } from './saves.ts';

const seed = Number(process.env.SEED ?? 1);

test.for<[who: string, storage: Record<string, string>]>([
  ['a new player', {}],
  ['a buyer of companies', savedAt(13, { 1: 3_000_000 })],
  ['a guest of the rich', savedAt(40, { 1: 100_000_000, 553: 1 })],
])('%s is a monkey for an hour', async ([, storage]) => {
  const random = dice(seed);
  vi.spyOn(Math, 'random').mockImplementation(random);
  const { play: fool, trail } = monkey(random);
  const faults: string[] = [];
  const fault = (what: string) => {
    faults.push(`${what}   after ${trail.join(', ')}`);
    process.stdout.write(`FAULT ${faults.at(-1)}\n`);
  };
  Log.sink = (level, args) => void (/error/i.test(level) && fault(args.map(a => a instanceof Error ? a.stack : typeof a === 'object' ? JSON.stringify(a) : a).join(' ')));
  let game = await play({ storage, now: 1e12 });
  await game.run(6);
  for (let minute = 1; minute <= 60; minute++) {
    await fool(60, minute < 55 ? 'btnDataReset' : '');
    for (const text of unreadableTexts()) fault(text);
    if (!(await leave())) fault('stuck');
    const places = ['HallHouseView', 'HallOutsideView', 'HallRichView'].filter(game.isShown);
    if (places.length !== 1) fault(`places ${places}`);
    if (minute % 10 === 0) {
      const held = game.storage.get('ItemBNCtrl');
      game = await play({ storage: Object.fromEntries(game.storage), now: clock.now() });
      await game.run(6);
      if (game.storage.get('ItemBNCtrl') !== held) fault(`lost ${held} now ${game.storage.get('ItemBNCtrl')}`);
    }
  }
  process.stdout.write(`STATE task ${game.qel.MainTaskMgr.getCurrMainTaskId()} ${game.storage.get('ItemBNCtrl')} ${game.storage.get('BuyCompanyMgr')} ${game.storage.get('SecretaryMgr')}\n`);
  expect(faults).toEqual([]);
});
