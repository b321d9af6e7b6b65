/*
 * Checks the rope level as a whole: strokes are drawn by strokeThrough, time passes, and the
 * sides, the clock and the outcome are read from the level. Every test gets a fresh level from
 * beforeEach, which matters because a level accepts just one rope. The cases cover a win from
 * either direction, a loss by the hunt, a loss by the clock, strokes that are refused or cut
 * short, and the contact handlers of the role.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { touch } from '#engine';
import { Body, CircleCollider } from '#engine/physics';
import type { LevelRope } from '../../../../assets/samples/levels/parts/LevelRope.ts';
import { untilPlayable } from '../../../../tests/levels.ts';
import { playLevel } from '../../../../tests/play.ts';
import { isShown, run, text, until } from '../../../../tests/player.ts';
import { WriteLevel_Utils_Contact } from '../../mixins/physics/WriteLevel_Utils_Contact.ts';
import { strokeThrough } from './player.ts';
import { letLoose } from './RopeBoard.ts';

let level: LevelRope;
beforeEach(async () => {
  ({ level } = await playLevel<LevelRope>('LevelRope'));
});

// With −1 the stroke is mirrored and starts on the right, so the rope's ends must swap; the
// outcome has to be the same.
test.each([1, -1])('a rope under the sheep pulls them up, away from the boars (direction %i)', async side => {
  strokeThrough([-250 * side, 150], [-180 * side, -80], [0, -140], [180 * side, -80], [250 * side, 150]);
  expect([level.is_change_head_or_tail_pos, level.remnantNodeArr]).toEqual([side < 0, []]);
  await until(() => level.isOver);
  expect(level.showingFail).toBe(false);
  for (const sheep of level.enemies) expect(sheep.y).toBeGreaterThan(100);
  await until(() => isShown('UserVictoryPlate'));
});

test('sheep that are left out are hunted, but not in the first four seconds', async () => {
  strokeThrough([-200, 200], [0, 150], [200, 200]);
  expect([level.remnantNodeArr.length, level.failTime]).toEqual([2, 2.5]);
  await run(3.9);
  // Sheep left outside put the clock back to 10, and after 3.9 seconds it shows 7. The sides are
  // told at 4 seconds, so nothing can have been hunted yet.
  expect([level.isOver, text('timeLabel')]).toEqual([false, '7']);
  await until(() => level.isOver, 5);
  // One fight hides a pair, a sheep and a boar, and ends the level before another can start.
  expect(level.enemy_or_barrier_arr.filter(animal => !animal.active)).toHaveLength(2);
  expect(isShown('alertBox')).toBe(true);
  await untilPlayable(level);
});

test('without a hunt the time runs out', async () => {
  for (const boar of level.barriers) {
    // Without can_move a chase returns at once. Moving the boars outwards as well matters because
    // a touch that ends would also start a fight.
    boar.data.can_move = false;
    boar.x *= 1.7;
  }
  strokeThrough([-200, 200], [0, 150], [200, 200]);
  // The two waits lie either side of the ten seconds: 9.5 is too early for the loss, 10.2 is past
  // it.
  await run(9.5);
  expect(level.isOver).toBe(false);
  await run(0.7);
  expect(level.gameReplay).toBe(true);
});

test('a tap draws nothing, and a stroke does not pass through an animal', () => {
  touch.tap(level.mainLayer.worldPosition);
  expect(level.canDraw).toBe(true);
  strokeThrough([-280, 40], [280, 40]);
  // The finger goes on to 280, but the path ends in front of the first animal, since the finger
  // never returns to where the stroke broke off.
  expect(level.draw_path_arr.at(-1)!.x).toBeLessThan(-125);
  const { nodeArr } = level;
  strokeThrough([-200, 200], [200, 200]);
  // The same array, not just an equal one, shows that the second stroke built nothing.
  expect(level.nodeArr).toBe(nodeArr);
});

test('a sheep is glad while it touches the role; a boar is not', async () => {
  const { role } = level;
  // The role gets a sensor here, so the test can route its contacts to the handlers without
  // anything being pushed away.
  role.addComponent(Body, { type: 'static' });
  role.addComponent(CircleCollider, { radius: 40, sensor: true });
  role.addComponent(WriteLevel_Utils_Contact, {
    onBeginContact: level.onBeginContact_role.bind(level),
    onEndContact: level.onEndContact_role.bind(level),
  });
  const [glad, left] = [vi.spyOn(level, 'playWinOneEnemy'), vi.spyOn(level, 'playGameOneEnemy')];
  const [[sheep], [boar]] = [level.enemies, level.barriers];
  // Without gravity the sheep doesn't fall away from the place it is put.
  letLoose(sheep, 0);
  for (const animal of [boar, sheep]) {
    const home = animal.position;
    animal.position = role.position;
    await run(0.2);
    expect(sheep.data.contactArr!.length).toBe(animal === sheep ? 1 : 0);
    animal.position = home;
    await run(0.2);
  }
  // Each spy must have been called once and with the sheep, so the boar's visit triggered neither.
  expect([glad, left].map(spy => spy.mock.calls.map(([animal]) => animal === sheep))).toEqual([[true], [true]]);
  expect(sheep.data.contactArr).toHaveLength(0);
});
