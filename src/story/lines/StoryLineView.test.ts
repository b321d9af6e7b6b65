/*
 * Opens the chapter view late in the story and checks which of the two name labels each sampled
 * slot shows. The sampled slots stand for chapters 1, 8, 15 and 16.
 */
import { expect, test } from 'vitest';
import { ViewInfo } from '#framework';
import { playHall } from '../../../tests/play.ts';

test('the last chapter of each half has its name as a title, the others have it on a plate', async () => {
  const game = await playHall({ task: 40 });
  game.qel.PopupLemb.show(ViewInfo.StoryLineView);
  // Chapter 16 is filled after 0.64 seconds, so two are enough.
  await game.run(2);
  const shown = (slot: string) => ['labName', 'labGrandName'].filter(name => game.isShown(`${slot}/${name}`));
  expect(['item0/node1', 'item0/node8', 'item1/node7', 'item1/node8'].flatMap(shown)).toEqual([
    'labName',
    'labGrandName',
    'labName',
    'labGrandName',
  ]);
  expect(game.text('item0/node8/labGrandName')).toBe('三位怪客');
});
