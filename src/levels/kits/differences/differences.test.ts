/*
 * Plays two sample levels of finding differences, one with single boxes and one with pairs. Taps
 * go to the nodes directly, and time is run in measured steps because the result can depend on
 * when an animation ends.
 */
import { expect, test, vi } from 'vitest';
import { Sprite, touch } from '#engine';
import { Toast } from '#framework';
import type { LevelStrangers } from '../../../../assets/samples/levels/parts/LevelStrangers.ts';
import type { LevelTwins } from '../../../../assets/samples/levels/parts/LevelTwins.ts';
import { playLevel } from '../../../../tests/play.ts';
import { isShown, until } from '../../../../tests/player.ts';

test('a box counts once, and the third wins', async () => {
  const { level, run, text } = await playLevel<LevelStrangers>('LevelStrangers');
  const [a, b, c] = level.boxNodeArr;
  // The second tap on the same box must not count, so three taps give 2 of 3.
  for (const box of [a, a, b]) touch.tap(box);
  expect([text('labTask').slice(-3), level.playedResultType]).toEqual(['2/3', 'Playing']);
  // A found box spins for twice 0.8 before it is removed.
  await run(1.7);
  expect(a.parent).toBeNull();
  // The win comes with the tap, without waiting for the spin.
  touch.tap(c);
  expect(level.playedResultType).toBe('Win');
  await until(() => isShown('UserVictoryPlate'));
});

test('among boxes a miss loses at once', async () => {
  const { level, tap } = await playLevel<LevelStrangers>('LevelStrangers');
  await tap('bg/locked');
  expect(level.playedResultType).toBe('Lose');
  await until(() => isShown('FailPlate'));
});

test('either node of a pair shows both, a miss only hints, and the last wipe wins', async () => {
  const { level, run } = await playLevel<LevelTwins>('LevelTwins');
  const toast = vi.spyOn(Toast, 'show');
  const nodes = level.touchNodeArr;
  // The background only hints, the second node belongs to a pair already shown, and the fourth
  // opens the next pair.
  for (const node of [level.bg, nodes[0], nodes[1], nodes[3]]) touch.tap(node);
  await run(2.5);
  expect(toast.mock.calls.map(([words]) => words)).toEqual(['再仔细找找']);
  expect(level.iconArr.map(icon => icon.getComponent(Sprite)!.fillRange)).toEqual([1, 1, 1, 1, 0, 0]);
  touch.tap(nodes[5]);
  // A wipe adds 0.015 every 0.01: 66 steps reach 0.99, and the 67th fills the icon and wins.
  await run(0.66, 0.01);
  expect(level.playedResultType).toBe('Playing');
  await run(0.02, 0.01);
  expect(level.playedResultType).toBe('Win');
  await until(() => isShown('UserVictoryPlate'));
});

test("the title goes by the level's number", async () => {
  const { level, text } = await playLevel<LevelTwins>('LevelTwins');
  // The part after the first underscore counts: 12 leaves 2 when divided by the five titles, which
  // picks the third.
  level.className = 'Level3_12_4';
  level.set_title();
  expect(text('NodeHump/title')).toBe('只有1%的人能找出这处不同');
});
