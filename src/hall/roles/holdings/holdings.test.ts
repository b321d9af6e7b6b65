/*
 * Plays the holdings with role kinds that the role table leaves unused, by turning the worker with
 * id 1000 into one of them. begin swaps the prototype and sets round prices; the tests then buy,
 * let time pass with run and compare Gold, income or level with figures worked out by hand. The id
 * and the role type stay those of the worker, so what goes by type still finds it under Worker.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { clock } from '#engine';
import { ItemConst, qel, RoleType, RoleUpgradeUseResource, roleAdTypes } from '#framework';
import { AdConst } from '#host';
import { expectErrors } from '../../../../tests/log.ts';
import { playHall } from '../../../../tests/play.ts';
import { run } from '../../../../tests/player.ts';
import { holdVideos } from '../../../../tests/videos.ts';
import type { Role } from '../Role.ts';
import { FixAssetsCtrl } from './FixAssetsCtrl.ts';
import { RoleCity, RoleHouse, RoleStar } from './kinds.ts';
import { StarCtrl } from './StarCtrl.ts';

const id = 1000;
const gold = () => qel.ItemGameMgr.getItemAmount(ItemConst.ItemId.Gold).getSimpleNumber();

/** The first worker becomes a role of this kind. */
const begin = async (Kind: typeof Role, money: number): Promise<Role> => {
  await playHall({ items: { 1: money } });
  const role: Role = Object.setPrototypeOf(qel.RoleCtrl.getRoleById(id), Kind.prototype);
  Object.assign(role.attribute, { priceSE: '300', increIncomeSE: '2', secIncomeSE: '5', upGradeCondition: null });
  return role;
};

// 1000 less 300 leaves 700, and the second purchase only logs the announced error. Ten whole
// seconds at 2 make the sale worth 320, hence 1020, and the second sale finds nothing owned.
test('an asset is bought once, gains by the second, and is sold once', async () => {
  const house = await begin(RoleHouse, 1000);
  const assets = FixAssetsCtrl.getInstance();
  expectErrors("can't buy");
  for (const _ of [1, 2]) assets.requireBuyRoleById(id);
  expect([house.isOwn(), gold()]).toEqual([true, 700]);
  await run(10.5, 0.5);
  for (const _ of [1, 2]) assets.requireSellAllRoleByType(RoleType.Worker);
  expect([house.isOwn(), gold()]).toEqual([false, 1020]);
});

test("a star's earnings are collected once, and add up", async () => {
  await begin(RoleStar, 300);
  const stars = StarCtrl.getInstance();
  // The role became a star only after the hall was set up, so the event is sent by hand to give it
  // an entry. Without one the purchase would end in an error.
  qel.EventLemb.emit('LoadLocalConfigFinishLazy');
  stars.requireBuyStarById(id);
  await run(4, 1);
  for (const _ of [1, 2]) stars.requireCollectAllIncome();
  expect([gold(), stars.getAllStarTotalIncome().getSimpleNumber()]).toEqual([20, 20]);
});

test('what was bought by a clock that ran ahead earns from the moment it is set right', async () => {
  await begin(RoleStar, 600);
  const [assets, stars] = [FixAssetsCtrl.getInstance(), StarCtrl.getInstance()];
  qel.EventLemb.emit('LoadLocalConfigFinishLazy');
  assets.requireBuyRoleById(id);
  stars.requireBuyStarById(id);
  // One day back, so both purchase times now lie ahead of the clock.
  clock.setDate(clock.now() - 86_400_000);
  await run(1, 1);
  const earned = () => [assets.getFixAssetsIncome(id), stars.getAllStarCurIncome()].map(own => own.getSimpleNumber());
  expect(earned()).toEqual([0, 0]);
  await run(10, 1);
  expect(earned()).toEqual([20, 50]);
});

test('with a short purse a watched video raises the level, where the role takes one', async () => {
  const { attribute } = await begin(RoleCity, 0);
  const videos = holdVideos();
  vi.spyOn(qel.RoleLevelCtrl, 'isHitRandomPacketRateByWorkerUpdate').mockReturnValue(false);
  const ask = () => qel.RoleLevelCtrl.requireAdUpgradeRolewithMulLevelRandomRedPacketOrUseRes(id, 3, 1);
  expect(ask()).toBe(RoleUpgradeUseResource.None);
  attribute.isAdCanUpgrade = 1;
  roleAdTypes.Role10CoinNotEnough = AdConst.Type.GroupLiItemUpgrade;
  onTestFinished(() => void delete roleAdTypes.Role10CoinNotEnough);
  for (const isWatched of [false, true]) {
    expect(ask()).toBe(RoleUpgradeUseResource.Ad);
    await run(0.9);
    // The request answers at once, but the video turns up only between 0.9 and 1.1 seconds later.
    // pop empties the list for the next round; the unwatched video leaves level 0, the watched one
    // gives 1.
    expect(videos).toEqual([]);
    await run(0.2);
    videos.pop()!(isWatched);
    expect(qel.RoleLevelCtrl.getRoleLevel(id)).toBe(Number(isWatched));
  }
});
