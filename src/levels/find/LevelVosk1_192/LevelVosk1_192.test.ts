/*
 * Plays the quicksand level along the moves of its example and checks that doors open in order,
 * score once and lower the sand by a fixed step, and that the girl is out at the end.
 */
import { expect, test, vi } from 'vitest';
import { touch } from '#engine';
import example from '../../../../assets/LevelPirn1/LevelVosk1_192.example.ts';
import { playMove, playMoves } from '../../../../tests/office.ts';
import { playLevel, until } from '../../../../tests/play.ts';
import { isShown, run } from '../../../../tests/player.ts';
import type { LevelVosk1_192 } from './LevelVosk1_192.ts';

const moves = example.wins['by its tips'];
const enter = async () => (await playLevel<LevelVosk1_192>('LevelVosk1_192', { task: 40 })).level;

test.for([
  ['skeGroundhogBox', 1, 0],
  ['skeGroundhogBox', 1, 0.9],
  ['skeHammerBox', 3, 0.3],
] as const)('%s, dropped again while at work, opens and scores its door once', async ([box, door, wait]) => {
  const level = await enter();
  const sand = level.quicksand.y;
  await playMoves([...moves.slice(0, door), { ...moves[door], wait }]);
  const say = vi.spyOn(level, 'sayById');
  // The tap must really reach the thing, or the checks below would pass without a second drop. The
  // spy is set after the first hit, so a call it sees would come from a repeat.
  expect(touch.tap(level[box].worldPosition).owners).toContain(level[box]);
  await run(5);
  expect(say, 'it began anew').not.toHaveBeenCalled();
  expect(level.getMSceneMgr().getCurDaAnIdx()).toBe(door + 1);
  // Doors 0 up to this one have each lowered the sand by 22: 44 for the groundhog at door 1, 88
  // for the hammer at door 3.
  expect(sand - level.quicksand.y).toBeCloseTo(22 * (door + 1));
  expect(level.boxLayer.children.filter(spot => spot.active)).toHaveLength(1);
  expect(isShown(box)).toBe(false);
});

test('a thing opens nothing before its door is in front', async () => {
  const level = await enter();
  const home = level.c4.worldPosition;
  await playMove({ drag: 'c4', onto: 'boxDoor1', wait: 3 });
  // The c4 belongs to door 2, so on the first spot it scores nothing and returns to where it was.
  expect([level.getItemAmountByCompletType(), level.c4.worldPosition]).toEqual([0, home]);
});

test('in the end the sand is down to her feet, and she is out of it', async () => {
  const level = await enter();
  const sand = level.quicksand.y;
  await playMoves(moves);
  await until(() => isShown('MiniGameWinPnl'), 20);
  // Eight doors at 22 each make 176, as the love door is not among them.
  expect(sand - level.quicksand.y).toBeCloseTo(176);
  // The further 5 seconds would reveal a late callback that brings one of her earlier figures
  // back.
  await run(5);
  expect(['skeGirl', 'skeGirl2', 'skeGirl3'].map(name => isShown(name))).toEqual([false, false, true]);
});
