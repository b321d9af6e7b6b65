/*
 * Spends all the gold on the second brick level and checks after a restart that the level is kept
 * and the gold is gone.
 */
import { expect, test } from 'vitest';
import { qel } from '#framework';
import { playHall, restart } from '../../../tests/play.ts';

test('a level that was paid for outlives a restart', async () => {
  const game = await playHall({ items: { 1: 5000 } });
  const { coin } = qel.BrickMgr.getBrickLevelData(2)!;
  // 5000 gold covers 5000 but not 5001.
  expect([coin, coin + 1].map(price => qel.BrickMgr.isEnoughtBuy(price))).toEqual([true, false]);
  qel.BrickMgr.requireSpendMoney(coin);
  qel.BrickMgr.setBrickLevel(2);
  await game.run(0.1);
  await restart(game);
  expect([qel.BrickMgr.getBrickLevel(), qel.BrickMgr.isEnoughtBuy(1)]).toEqual([2, false]);
});
