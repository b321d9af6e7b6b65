/*
 * Opens JobView from the hall, expects the title that ComingView's name table holds for it, and
 * closes it by its button.
 */
import { expect, test } from 'vitest';
import { playHall } from '../../../tests/play.ts';
import { ViewInfo } from '../index.ts';

test('a screen that is not there yet says so under its own name, and closes', async () => {
  const game = await playHall();
  game.qel.PopupLemb.showView(ViewInfo.JobView);
  await game.run(0.5);
  expect(game.text('JobView/labTitle')).toBe('工作');
  await game.tap('JobView/btnClose');
  await game.run(0.5);
  expect(game.find('JobView')).toBeNull();
});
