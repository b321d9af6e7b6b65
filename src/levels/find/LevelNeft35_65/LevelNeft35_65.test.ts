/*
 * Follows the level from the old man's first line to the figures at the end. The numbers passed to
 * giving are the indices, from 0, of the props that go to the wrong side, and the tests compare
 * texts, panels and the skins of whichever figures are left active.
 */
import { expect, test } from 'vitest';
import { TrackSkeleton } from '#engine/skeleton';
import { giving } from '../../../../assets/LevelPirn1/LevelNeft35_65.example.ts';
import { playMoves } from '../../../../tests/office.ts';
import { playLevel, until } from '../../../../tests/play.ts';
import { isShown, run } from '../../../../tests/player.ts';
import type { LevelNeft35_65 } from './LevelNeft35_65.ts';
import { lines } from './words.ts';

const enter = () => playLevel<LevelNeft35_65>('LevelNeft35_65', { task: 40 });

test('the old man speaks, the caption is typed, and only then a prop is offered', async () => {
  const game = await enter();
  await run(0.2);
  expect(game.text('bubble/bubbleLabel')).toBe(lines[0].bubbleText);
  await until(() => isShown('mubu'));
  // The last character is typed about 2.2 seconds into the curtain, and the curtain hides at 2.8,
  // so the checks at 2.5 and 2.9 fall on either side.
  await run(2.5);
  expect([game.text('mubu/caption'), isShown('level399_daoju_1')]).toEqual(['二十年后...', false]);
  await run(0.4);
  expect([isShown('mubu'), isShown('level399_daoju_1')]).toEqual([false, true]);
});

test('the three refusals cost their answers, but not the win', async () => {
  const game = await enter();
  await playMoves(giving(2, 3, 9));
  // Ten props less the three refused ones make 7/10.
  expect([game.text('labFound'), game.text('bubbleMan/bubbleLabel')]).toEqual(['7/10', lines.at(-1)!.bubbleText]);
  expect(game.text('labProp')).toBe('');
  await until(() => isShown('MiniGameWinPnl'));
});

test.for([
  [[], 'skeNvLeftFei fujianv-binghaofu', 'skeNvRight gongzhuqun'],
  [[0], 'skeNvLeftShou fujianvbinghaofu-duan', 'skeNvRight gongzhuqun'],
  [[4], 'skeNvLeftFei fujianv-binghaofu2', 'skeNvRight2 02'],
  [[0, 4, 8, 9], 'skeNvLeftShou default', 'skeNvRight2 01'],
] as const)('with the steps %j wrong they end as %s and %s, and the braid stays cut', async ([wrong, ...ends]) => {
  const { level } = await enter();
  await playMoves(giving(...wrong));
  const figures = [level.skeNvLeftShou, level.skeNvLeftFei, level.skeNvRight, level.skeNvRight2]
    .filter(({ active }) => active)
    .map(node => node.getComponent(TrackSkeleton)!);
  expect(figures.map(({ node, skins }) => `${node.name} ${skins}`)).toEqual(ends);
  // The list above puts the left woman first, so index 1 is the right one; the scissors and the
  // prop at index 7 went to her in all four rows.
  expect(['braid', 'shu'].map(slot => figures[1].slot(slot)!.attachment)).toEqual([null, 'shu']);
});
