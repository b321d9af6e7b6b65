import { expect, test, vi } from 'vitest';
import { assets, clock, loop, storage } from '#engine';
import { qel } from '#framework';
import { allowErrors } from './log.ts';
import { play } from './play.ts';
import { run } from './player.ts';
import { belongings, changesOf, openLedger } from './road/ledger.ts';
import { travel, untilUp } from './road/player.ts';
import { task } from './road/town.ts';
import { afterEachCall, seedChance, soldAheadOfTheGuide } from './road/watch.ts';

class PageClosed extends Error {}

const paidTwice = (ledger: string[]) => ledger.filter((entry, i) => ledger.indexOf(entry) < i);

/** Plays the road, and ends the game after frames that the dice choose: early in each task, later on, and around payments. */
const playWithRestarts = async (goal?: number) => {
  allowErrors(soldAheadOfTheGuide);
  const random = seedChance();
  const ledger = openLedger();
  const faults: string[] = [];
  /** The task in which each came. */
  const restarts: number[] = [];

  /** Frames until the end; none comes while the game starts. */
  let left = Number.POSITIVE_INFINITY;
  const endWithin = (frames: number) => (left = Math.min(left, Math.floor(random() * frames)));
  let seen = { task: 0, paid: 0 };
  let isPlaying = false;
  afterEachCall(loop, 'step', () => {
    if (!isPlaying) return;
    if (task() !== seen.task) endWithin(12);
    if (ledger.length > seen.paid) endWithin(random() < 0.5 ? 1 : 40);
    seen = { task: task(), paid: ledger.length };
    if (left-- <= 0) throw new PageClosed();
  });

  let game = await play();
  await untilUp();
  await run(0.6);
  while (!faults.length && !paidTwice(ledger).length) {
    // each run in a task may be longer than the last, so that its longest scene gets through at some time
    left = Number.POSITIVE_INFINITY;
    endWithin(restarts.includes(task()) ? 60 * 1.7 ** restarts.filter(own => own === task()).length : 12);
    try {
      isPlaying = true;
      await travel({ isEager: true }, goal);
      break;
    } catch (error) {
      if (!(error instanceof PageClosed)) throw new Error(`In task ${task()}: ${error}`, { cause: error });
    } finally {
      isPlaying = false;
    }
    restarts.push(task());
    const [before, paid, closedAt] = [belongings(), ledger.length, clock.now()];
    const start = async () => {
      await assets.idle();
      game = await play({ storage: Object.fromEntries(game.storage), now: clock.now() });
    };
    await start();
    // now and then it doesn't get through its start either
    if (random() < 0.2) await run(random() * 3).then(start);
    await untilUp();
    await run(0.6);
    // a task that was done but not yet seen to be is paid now
    if (ledger.length > paid) continue;
    const changes = changesOf(before, belongings(), (clock.now() - closedAt) / 1000);
    faults.push(...changes.map(change => `task ${restarts.at(-1)}: ${change}`));
  }
  return { ledger, faults, restarts };
};

test('with restarts in every task the road still ends, and nothing is paid twice', { timeout: 900_000 }, async () => {
  const { ledger, faults, restarts } = await playWithRestarts();
  expect([faults, paidTwice(ledger)]).toEqual([[], []]);
  expect(qel.MainTaskMgr.isEndTask()).toBe(true);

  const kinds: Record<string, number> = {};
  for (const [kind] of ledger.map(entry => entry.split(' '))) kinds[kind] = (kinds[kind] ?? 0) + 1;
  expect(kinds).toEqual({ reward: 4, incident: 4, set: 6, company: 8, partner: 5, target: 20, board: 20, industry: 5 });
  const tasks = Array.from({ length: 66 }, (_, id) => id).filter(id => id !== 25);
  expect(tasks.filter(id => !restarts.includes(id))).toEqual([]);
});

test.for([
  ['the first money', 'RoleCtrl', 2, /task 0: lost 1×500,/],
  ["the buyer's set", 'NPCCollectMgr', 14, /set 13/],
] as const)(
  'a game that forgets to save %s is found out',
  { timeout: 120_000 },
  async ([, record, goal, complaint]) => {
    const set = storage.set.bind(storage);
    vi.spyOn(storage, 'set').mockImplementation((key, text) => key === record || set(key, text));
    const { ledger, faults } = await playWithRestarts(goal);
    expect([...faults, ...paidTwice(ledger)].join()).toMatch(complaint);
  },
);
