/*
 * Plays the animal level through real drags and checks the tray count, what is shown and the
 * level's own state. A fresh level is loaded before each test, so nothing placed in one test
 * reaches the next. The seconds given to a drop decide whether its glide has ended when the result
 * is read.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { FrameAnimation, touch } from '#engine';
import type { LevelAnimals } from '../../../../assets/samples/levels/parts/LevelAnimals.ts';
import { untilPlayable } from '../../../../tests/levels.ts';
import { playLevel } from '../../../../tests/play.ts';
import { find, isShown, run, text } from '../../../../tests/player.ts';
import { place } from './player.ts';

let level: LevelAnimals;
beforeEach(async () => {
  ({ level } = await playLevel<LevelAnimals>('LevelAnimals'));
});

test('six animals that share no side win; only a free block takes one', async () => {
  // State runs on from row to row: six animals wait at first, and a drop that holds takes one off
  // the count.
  const moves: [animal: number, cell: string, left: string][] = [
    [0, '0_2', 'x6'], // no block
    [0, '0_1', 'x5'],
    [1, '0_1', 'x5'], // taken
    [0, '0_1', 'x6'], // its own: back to the tray
    [0, '0_1', 'x5'],
    [0, '0_0', 'x5'], // beside the block that it leaves
  ];
  for (const [animal, cell, left] of moves) {
    await place(animal, cell);
    expect(text('step_count')).toBe(left);
  }
  // Animal 0 already stands on 0_0, so i + 1 brings in animals 1 to 5.
  for (const [i, cell] of ['1_1', '1_3', '2_0', '2_2', '3_1'].entries()) {
    expect(level.gameOver).toBe(false);
    await place(i + 1, cell);
  }
  await run(1.5);
  expect(isShown('UserVictoryPlate')).toBe(true);
});

test('an animal between two others fights with both, and the level begins anew', async () => {
  const fights = vi.spyOn(level, 'fight_animation');
  await place(0, '0_1');
  await place(1, '1_0');
  // 1_1 touches 0_1 above it and 1_0 to its left, hence two fights.
  await place(2, '1_1', 0.8);
  expect(fights).toHaveBeenCalledTimes(2);
  expect([0, 1, 2, 3].map(k => isShown(`animal_${k}`))).toEqual([false, false, false, true]);
  expect(level.fight_1.getComponent(FrameAnimation)).toMatchObject({ isPlaying: true, frames: { length: 3 } });
  await untilPlayable(level);
  expect(text('step_count')).toBe('x6');
});

test('by numbers, only those that differ by 1 fight', async () => {
  level.check_win = level.check_win_2;
  for (const [k, { animal_node }] of level.animals_arr.entries()) animal_node.data.number = k;
  await place(0, '0_1');
  await place(4, '1_0');
  await place(2, '1_1');
  expect(level.loseTime).toBe(0);
  // 0_0 touches 0_1 and 1_0: 3 and 0 differ by 3 and keep the peace, 3 and 4 differ by 1 and both
  // go.
  await place(3, '0_0', 0.8);
  expect([level.loseTime, ...[0, 3, 4].map(k => isShown(`animal_${k}`))]).toEqual([1, true, false, false]);
});

test('a finger that comes while an animal glides picks nothing up', async () => {
  await place(0, '0_0');
  // After 0.1 seconds instead of the usual 0.4, animal 1 is still on its way.
  await place(1, '2_2', 0.1);
  const finger = touch.press(find('animal_0')!.worldPosition);
  await run(0.4);
  finger.moveTo(find('colorBlock_0_3')!.worldPosition).release();
  await run(0.4);
  expect([text('step_count'), level.get_colorBlock({ i: 0, j: 3 }).idle]).toEqual(['x4', false]);
});
