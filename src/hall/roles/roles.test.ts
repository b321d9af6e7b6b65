/*
 * Checks upgrade prices and the idle pot in a hall that starts with 500 Gold, reading the results
 * through the qel managers. The steps within a test build on each other, as Gold, levels and the
 * pot carry over from one expectation to the next.
 */
import { expect, test } from 'vitest';
import { ItemConst, qel, RoleUpgradeUseResource, WEvent } from '#framework';
import { playHall } from '../../../tests/play.ts';

const { Gold } = ItemConst.ItemId;
const gold = () => qel.ItemGameMgr.getItemAmount(Gold).getSimpleNumber();
const begin = async () => {
  const game = await playHall({ items: { 1: 500 } });
  return game;
};

test('upgrades cost what the kind asks, level by level, and stop at the purse', async () => {
  await begin();
  const [player, worker] = [1, 1000].map(id => qel.RoleCtrl.getRoleById(id)!);
  const cost = (role: typeof player, level: number) => role.getUpgradeRoleNeedResAmountByLevel(level).getSimpleNumber();
  expect([cost(player, 1), cost(worker, 1)]).toEqual([0, 1000]);
  expect(cost(player, 2)).toBeCloseTo(13.05, 2);
  expect(cost(player, 10)).toBeCloseTo(470.77, 2);
  expect(cost(worker, 2)).toBeCloseTo(1000 * (1.15 ** 2 + 1), 6);
  expect([1, 2, 10].map(level => player.getClickIncomeByLevel(level)?.getSimpleNumber())).toEqual([100, 110, 1000]);
  expect([0, 1, 2].map(level => worker.getSWByLevel(level))).toEqual([0, 100, 105]);

  const levels = qel.RoleLevelCtrl;
  let missing = 0;
  qel.EventLemb.eventOn(WEvent.ItemNotEnough, () => void missing++);
  // The first level costs 1000 and the purse holds 500, so nothing is bought, and the shortage is
  // reported once for the whole request.
  expect(levels.requireAdUpgradeRolewithMulLevelOnlyUseRes(1000, 5)).toBe(RoleUpgradeUseResource.None);
  expect([missing, gold(), levels.getRoleLevel(1000)]).toEqual([1, 500, 0]);

  qel.ItemGameMgr.requireAddItem(Gold, 3000);
  expect(levels.requireAdUpgradeRolewithMulLevelOnlyUseRes(1000, 5)).toBe(RoleUpgradeUseResource.Item);
  // Five levels were asked for, but after 1000 and 2322.5 only 177.5 is left, so it stops at level
  // 2.
  expect([levels.getRoleLevel(1000), gold()]).toEqual([2, 3500 - 1000 - 2322.5]);
  expect(qel.RoleCtrl.isRoleOwn(1000)).toBe(true);
});

test('the idle pot fills for an hour, faster with a multiplier, and is paid once', async () => {
  const game = await begin();
  const idle = qel.HungUpMgr;
  await game.run(10, 1);
  expect(idle.getCurIncome().sign()).toBe(0);
  idle.requireGameWin();
  await game.run(4000, 1);
  // Of the 4000 seconds played only 3599 count, at one Gold a minute.
  expect(idle.getCurIncome().getSimpleNumber()).toBeCloseTo(3599 / 60, 6);
  idle.requireFetchCurIncome();
  idle.requireFetchCurIncome();
  expect(gold()).toBe(560);
  for (let i = 0; i < 12; i++) idle.requireAddMultiply();
  for (let i = 0; i < 14; i++) idle.requireAddTimeLimit();
  expect([idle.getExtMultiply(), idle.getTimeLimitSec()]).toEqual([9, 18_000]);
  await game.run(60, 1);
  // Nine extra on top of the single rate make ten a minute.
  expect(idle.getCurIncome().getSimpleNumber()).toBeCloseTo(10, 6);
  // time away fills it too, up to the same brim
  const potAfter = (seconds: number) => {
    qel.EventLemb.emit('SyncOffLineTime', seconds);
    return Math.round(6 * idle.getCurIncome().getSimpleNumber());
  };
  // At ten a minute, six times the income gives seconds: the 60 already in the pot and 120 more
  // make 180, the half second not counting. The third call finds the pot full and changes nothing.
  expect([120.5, 86_400, 60].map(potAfter)).toEqual([180, 1799, 1799]);
});
