/*
 * Plays the level by dropping notes on numbered steps and then reads what the player would see.
 * The first table checks where the carer appears for steps 1, 2 and 9, 10 in either order, the
 * second that the lad reaches the roof in either order, and the last test times the win panel.
 */
import { expect, test } from 'vitest';
import { hangRope, pay } from '../../../../assets/LevelPirn1/LevelNeft35_25.example.ts';
import { playMoves } from '../../../../tests/office.ts';
import { playLevel } from '../../../../tests/play.ts';
import { isShown, run } from '../../../../tests/player.ts';
import { WriteLevel_Utils_DragonBones as bones } from '../../mixins/skeletons/WriteLevel_Utils_DragonBones.ts';
import type { LevelNeft35_25 } from './LevelNeft35_25.ts';

const enter = () => playLevel<LevelNeft35_25>('LevelNeft35_25', { task: 40 });

test.for([
  [[1, 2], -1, false],
  [[9, 10], -1, true],
  [[1, 2, 9, 10], 0, false],
  [[9, 10, 1, 2], 0, false],
] as const)('after the steps %j the carer is seen once at most', async ([steps, behindChair, standsInYard]) => {
  const { level } = await enter();
  await playMoves(pay(...steps));
  const armchair = level['2882_people_ske'];
  // An inactive armchair reads as -1 in the three slots, so a row that expects -1 holds whether
  // the chair is gone or its slots are empty.
  const slots = ['ren', 'shou_1', 'shou_2'].map(slot => (armchair.active ? bones.getSlotIndex(armchair, slot) : -1));
  expect([slots, isShown('level7110_nvPu')]).toEqual([Array(3).fill(behindChair), standsInYard]);
});

const [cared, ladder] = [pay(1, 2, 8, 9, 10), [hangRope, ...pay(11)]];
test.for([
  ['before', ladder, cared],
  ['after', cared, ladder],
] as const)('with the ladder %s he comes, the lad ends on the roof', async ([, first, second]) => {
  const { level } = await enter();
  const lad = level['2883_man_ske'];
  await playMoves(first);
  await run(6);
  expect(lad.y).toBeLessThan(level.position1.y);
  await playMoves(second);
  await run(6);
  expect([lad.active, isShown('2879_woman_ske'), lad.position]).toEqual([true, false, level.position3.position]);
});

test('the last answer ends the play at once, and the win comes four seconds later', async () => {
  const { level } = await enter();
  await playMoves([hangRope, ...pay(1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12)]);
  expect(level.isGameFinish()).toBe(true);
  // Three seconds and then 2.5 more bracket the panel between 3 and 5.5 seconds, which leaves room
  // around the expected four.
  await run(3);
  expect(isShown('MiniGameWinPnl')).toBe(false);
  await run(2.5);
  expect(isShown('MiniGameWinPnl')).toBe(true);
});
