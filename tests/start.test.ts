/*
 * Starts a game in Vitest and expects its Canvas to show.
 */
import { expect, test } from 'vitest';
import { play } from './play.ts';

test('the game starts without a screen', async () => {
  const game = await play();
  await game.run(1);
  expect(game.isShown('Canvas')).toBe(true);
});
