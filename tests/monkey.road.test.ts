/*
 * First plays the road of tasks once, keeping saves along it and noting in which task each screen
 * or scene first came up. Then the monkey gets a day in the prologue, a day from each save, and a
 * minute in each screen first seen after task 0, to which the road's player brings it. Two hooks,
 * on the shown views and on the loop's step, serve both halves: they note first sightings and
 * break off the journey at the awaited screen.
 */
import { expect, test } from 'vitest';
import { assets, loop } from '#engine';
import { EventLemb, type UIData } from '#framework';
import { MiniGameConfig } from '#levels/entry/MiniGameConfig.ts';
import { allowErrors } from './log.ts';
import { Monkey } from './monkey.ts';
import { linesOf } from './office.ts';
import { play, startHall } from './play.ts';
import { gameDay } from './player.ts';
import { travel, untilUp } from './road/player.ts';
import { task } from './road/town.ts';
import { afterEachCall, playRoad, seedChance, soldAheadOfTheGuide } from './road/watch.ts';

class Arrived extends Error {}

test('senseless touches do no harm at any task of the road, nor in any screen on it', {
  timeout: 900_000,
}, async () => {
  const habits = { isEager: true };
  const monkey = new Monkey(seedChance());
  monkey.isCurious = true;
  const letLoose = async (where: string, seconds: number, spared?: string) => {
    await monkey.play(seconds, spared);
    await monkey.leaveAndCheck();
    expect.soft(monkey.faults.splice(0), where).toEqual([]);
  };

  /** Screens and scenes, each with the task in which it came first. */
  const firstSeen = new Map<string, number>();
  const shown = new Set<string>();
  let awaited = '';
  afterEachCall(
    EventLemb.prototype,
    'emit',
    (...[name, row]) => name === 'ShowView' && shown.add((row as UIData).name),
  );
  afterEachCall(loop, 'step', () => {
    if (loop.scene) shown.add(loop.scene.name);
    for (const name of shown) if (!firstSeen.has(name)) firstSeen.set(name, task());
    const isThere = shown.has(awaited);
    shown.clear();
    // Thrown out of the loop's step, so the journey breaks off with the screen just shown;
    // clearing `awaited` marks it as reached.
    if (isThere) throw new Arrived((awaited = ''));
  });
  allowErrors(soldAheadOfTheGuide, ...(await Promise.all(Object.keys(MiniGameConfig).map(linesOf))).flat());
  const road = await playRoad(habits);
  // A copy, as the hooks go on adding to the map during the monkey's days.
  const screens = [...firstSeen];

  await play();
  await untilUp();
  await letLoose('in the prologue', gameDay, 'btnFinishPlot');
  for (const { task, storage } of road) {
    await startHall(storage);
    await letLoose(`a day from task ${task}`, gameDay);
  }

  // it would not find its way into all of them: the road's player brings it there
  const missed: string[] = [];
  for (const [name, first] of screens.filter(([, first]) => first > 0)) {
    await assets.idle();
    // what a task's end brings is seen in the next one
    await play({ storage: road[road.findIndex(own => own.task === first) - 1].storage });
    awaited = name;
    // A screen first seen in task 8 is sought from the save before that one, up to task 9.
    await travel(habits, first + 1).catch(error => {
      if (!(error instanceof Arrived)) throw error;
    });
    // Still set, so the journey ended without meeting it.
    if (awaited) missed.push(awaited);
    awaited = '';
    await letLoose(`in ${name}`, 60, 'btnClose');
  }
  // these come by chance
  expect(missed.filter(name => !/StallEvent|GuEvent|SellOut|Revive|Secretary/.test(name))).toEqual([]);
});
