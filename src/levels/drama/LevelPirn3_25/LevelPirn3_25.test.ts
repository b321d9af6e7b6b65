/*
 * Plays the ladder level through the shared test helpers and checks its clock, its drag feedback,
 * the mending of a floor and the view on a tall screen. Most tests enter the level anew, act by
 * touch or by host events, let game time pass with run and then read nodes and labels. The waits
 * are matched to the level's own delays and moves, so a change of those times can break a test
 * whose rule still holds.
 */
import { afterEach, expect, test } from 'vitest';
import { design, middleOf, Sprite, screen, touch } from '#engine';
import { SlotSkeleton } from '#engine/skeleton';
import { qel } from '#framework';
import { enterLevel } from '../../../../tests/levels.ts';
import { playMove } from '../../../../tests/office.ts';
import { playHall, playLevel } from '../../../../tests/play.ts';
import { run, text } from '../../../../tests/player.ts';
import type { LevelPirn3_25 } from './LevelPirn3_25.ts';

/**
 * The 3.5 seconds cover the half second before the opening line and the line itself; until that is
 * over, taskMain has offered nothing to drag.
 */
const enter = async () => {
  const { level } = await playLevel<LevelPirn3_25>('LevelPirn3_25', { task: 40 });
  await run(3.5);
  return level;
};
// The last test resizes the screen, which would otherwise stay so for whatever runs next.
afterEach(() => screen.resize(design.width, design.height));

test('the clock waits for the first touch, and obeys the host', async () => {
  const level = await enter();
  // Emits the events in order and reads the clock 2.1 seconds later, so a running clock has lost
  // two seconds by then.
  const after = async (...events: ('LevelRequirePause' | 'LevelRequireGoOn' | 'LevelRequireAddTime')[]) => {
    for (const event of events) qel.EventLemb.emit(event);
    await run(2.1);
    return text('timeLabelNode');
  };
  expect(await after('LevelRequirePause', 'LevelRequireGoOn')).toBe('3:00');
  touch.tap(level.role);
  expect(await after()).toBe('2:58');
  qel.EventLemb.emit('LevelRequirePause');
  touch.tap(level.role);
  expect(await after()).toBe('2:58');
  // A minute on top of 2:58, less the two seconds that pass, is 3:56: the event also sets the
  // paused clock going again.
  expect(await after('LevelRequireAddTime')).toBe('3:56');
});

test.for([
  [120, '2:00'],
  [Number.NaN, '3:00'],
] as const)('a host that answers %d seconds gets %s', async ([seconds, shown]) => {
  await playHall({ task: 40 });
  // The answer has to be registered before the level is entered. A number that is no time falls
  // back to three minutes.
  qel.EventLemb.eventOn('GetWenZiTimeData', answer => answer(seconds, 30), {});
  await enterLevel('LevelPirn3_25');
  expect(text('timeLabelNode')).toBe(shown);
});

test('back from a wrong drop a thing shakes its head', async () => {
  const { level89_mop: mop } = await enter();
  touch.drag(mop, { x: 700, y: 900 });
  let widest = 0;
  // Fifteen samples of 0.04 seconds follow the shake for 0.6 seconds; by then the pivot must be
  // back at 0.
  for (let left = 15; left--; await run(0.04)) widest = Math.max(widest, mop.view.pivot.x);
  expect([widest > 1, mop.view.pivot.x]).toEqual([true, expect.closeTo(0)]);
});

test('a thing that misses is back with its owner, and an opened window stays open', async () => {
  const level = await enter();
  const seen = () => [level.man1.getComponent(SlotSkeleton)!.animation, level.barbell.getComponent(Sprite)!.enabled];
  const finger = touch.press(middleOf(level.barbell));
  await run(1);
  expect(seen()).toEqual(['idle_2', true]);
  finger.release();
  await run(1);
  expect(seen()).toEqual(['idle', false]);

  const shut = level.level89_map_1.find('level89_windows_2')!;
  // The second tap shows that a window, once opened, is not shut again.
  for (const _ of [1, 2]) touch.tap(shut);
  const open = level.getLevelPirnMgr().getNodeByName('level89_windows_1');
  expect([shut.active, ...open.filter(({ active }) => active).map(({ parent }) => parent === shut.parent)]).toEqual([
    false,
    true,
  ]);
});

test('stairs fill the gap from below, and a second finger cannot build while she climbs', async () => {
  const level = await enter();
  const [lower, upper] = level.scene1.children.map(({ y }) => y);
  // The second finger already holds the barbell over the gap when the mop is dropped, and lets go
  // during the climb.
  const other = touch.press(middleOf(level.barbell)).moveTo(middleOf(level.scene1));
  touch.drag(level.level89_mop, level.scene1);
  other.release();
  await run(1);
  expect([level.level89_stairs_2.active, level.level89_stairs_4.y, text('labFound')]).toEqual([false, lower, '1/12']);
  await playMove({ drag: 'barbell', onto: 'scene1', wait: 4 });
  expect([level.level89_stairs_2.y, level.level89_map_1_2.y]).toEqual([upper, 0]);
});

test('on a tall screen the next floor is seen, but out of reach', async () => {
  screen.resize(900, 2200);
  const level = await enter();
  const { x, y } = level.level89_foot.worldBox;
  expect(y + 5).toBeLessThan(screen.height - 104);
  expect(touch.tap({ x: x + 50, y: y + 5 }).owners).not.toContain(level.level89_foot);
});
