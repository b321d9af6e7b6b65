/*
 * Lets the monkey loose for a game day in each listed level, then has it return to the hall and
 * fails on any fault it noted.
 */
import { expect, test } from 'vitest';
import { MiniGameConfig } from '#levels/entry/MiniGameConfig.ts';
import { enterLevel } from './levels.ts';
import { allowErrors } from './log.ts';
import { Monkey } from './monkey.ts';
import { linesOf } from './office.ts';
import { playHall } from './play.ts';
import { gameDay } from './player.ts';
import { seedChance } from './road/watch.ts';

const levels = Object.keys(MiniGameConfig);
// from the office a touch may lead into any other level
const known = (await Promise.all(levels.map(linesOf))).flat();

test.for(levels)('senseless touches do no harm in %s', { timeout: 120_000 }, async name => {
  const monkey = new Monkey(seedChance());
  monkey.isCurious = true;
  await playHall({ task: 62, items: { 1: 1e11 } });
  // Said anew in each test, because judging the log empties the list.
  allowErrors(...known);
  await enterLevel(name);
  // Sparing the close button keeps it from walking straight out.
  await monkey.play(gameDay, 'btnClose');
  await monkey.leaveAndCheck();
  expect(monkey.faults).toEqual([]);
});
