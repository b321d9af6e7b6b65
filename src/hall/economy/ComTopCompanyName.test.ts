/*
 * Starts the hall with company 5 already bought, opens the view of a bought and of an unbought
 * company, and checks the owner's name and the income in their headers.
 */
import { expect, test } from 'vitest';
import { ViewInfo } from '#framework';
import { playHall } from '../../../tests/play.ts';
import { record } from '../../../tests/saves.ts';

test('a company shows whose it is and what it earns with its secretaries, as long as it is the player’s', async () => {
  const game = await playHall({ storage: { BuyCompanyMgr: record('info', { hadBuyCompanyIdList: [5] }) } });
  // Has to come before the view opens: the header works out its income once, in onStart.
  game.qel.SecretaryMgr.requireAddSecretary('FishView', 1010);
  for (const [name, isShown] of [
    ['FishView', true],
    ['UnderWaterView', false],
  ] as const) {
    game.qel.PopupLemb.showView(ViewInfo[name]);
    await game.run(1);
    expect(game.isShown(`${name}Owner`)).toBe(isShown);
    // Only the bought company's income is checked.
    if (isShown) expect(game.text(`${name}Income`)).toBe('收益:4000/秒');
    await game.tap(`${name}/btnClose`);
    await game.run(1);
  }
});
