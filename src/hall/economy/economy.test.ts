/*
 * Plays the economy through a started hall: money, companies, secretaries, the bag, the amount
 * label and the store. Each test begins with empty storage; begin starts a hall and reload starts
 * another from what the last one stored, which shows what survives. Events are collected by heard,
 * which has to be called before the action it watches.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { tables } from '#data';
import { Label, loop, Node } from '#engine';
import { GBigNum, ItemConst, qel, ViewInfo, WEvent } from '#framework';
import { expectErrors } from '../../../tests/log.ts';
import { type Game, startHall } from '../../../tests/play.ts';
import { ItemAmountComp } from './itemWidgets.ts';
import type { Good } from './StoreMgr.ts';

const { Gold, Score } = ItemConst.ItemId;
const gold = () => qel.ItemGameMgr.getItemAmount(Gold).getSimpleNumber();
/** Everything that one event brings from now on. */
const heard = <N extends keyof GameEvents>(name: N): GameEvents[N][] => {
  const list: GameEvents[N][] = [];
  qel.EventLemb.eventOn(name, (...args: any) => void list.push(args));
  return list;
};

let game: Game;
const begin = async (storage: Record<string, string> = {}) => {
  game = await startHall(storage);
};
/**
 * The storage is copied into a plain object before the new hall replaces game.
 */
const reload = () => begin(Object.fromEntries(game.storage));
beforeEach(async () => {
  // Spies go first, or the new hall would start with the tables and tasks that the last test
  // faked.
  vi.restoreAllMocks();
  await begin();
});

test('a new player gets money and prestige, once', async () => {
  expect([gold(), qel.IQMgr.getIQ()]).toEqual([500, 10]);
  expect(game.text('HallTopUIView/labIQ')).toBe('10');
  expect(qel.RoleLevelCtrl.getRoleLevel(1)).toBe(1);
  await reload();
  expect([gold(), qel.IQMgr.getIQ()]).toEqual([500, 10]);

  // the tunables may give another prestige
  const { PublicConfig } = tables;
  const values = [...PublicConfig.values, ['WorkerInitializeRes', [25], null, null]];
  vi.spyOn(PublicConfig, 'values', 'get').mockReturnValue(values);
  // It begins with empty storage, not with a reload, because the starting prestige is given only
  // once.
  await begin();
  expect([gold(), qel.IQMgr.getIQ()]).toEqual([500, 25]);
});

test.each(['MarketView', 'OfficeView', 'GroupGuView', 'GroupLiView'] as const)(
  'the header of %s shows the prestige as it grows',
  async name => {
    qel.PopupLemb.showView(ViewInfo[name]);
    await game.run(1);
    qel.IQMgr.requireAddIQ(3);
    await game.run(0.1);
    expect(game.text(`${name}/labPrestige`)).toBe('13');
  },
);

test('a company is bought, fills its pot every second and pays it out; a reload keeps all', async () => {
  const signed = heard('BuyCompanySignSuc');
  qel.ItemGameMgr.requireAddItem(Gold, 1_000_000);
  qel.BuyCompanyMgr.requireBuyCompany('UnderWaterView');
  qel.BuyCompanyMgr.requireBuyCompany('UnderWaterView');
  // The second purchase changes nothing: 500 + 1,000,000 - 500,000 leaves 500,500, and the signing
  // is heard once.
  expect([gold(), signed]).toEqual([500_500, [[4]]]);
  await game.run(3);
  qel.SecretaryMgr.requireAddSecretary('UnderWaterView', 1007);
  await game.run(2);
  const pot = () => qel.SecIncomeMgr.getTotalSecIncome('UnderWaterView').getSimpleNumber();
  // Three seconds at 1000 make 3000, and two at the doubled 2000 make 4000.
  expect(pot()).toBe(7000);

  await reload();
  // The pot grows on across the reload, so its exact content is read afterwards, into full.
  expect(pot()).toBeGreaterThan(7000);
  expect(qel.SecretaryMgr.getSecretaryMultiple('UnderWaterView')).toBe(2);
  const full = pot();
  qel.SecIncomeMgr.requireAcceptTotalSecIncome('UnderWaterView');
  // The second call finds an empty pot, so the gold below rises by full only once.
  qel.SecIncomeMgr.requireAcceptTotalSecIncome('UnderWaterView');
  expect([gold(), pot()]).toEqual([500_500 + full, 0]);
  await game.run(0.1);
  await reload();
  expect(gold()).toBe(500_500 + full);
});

test('secretaries leave together, and the income falls back', async () => {
  qel.SecretaryMgr.requireAddSecretary('FishView', 1010);
  await game.run(600, 1);
  qel.SecretaryMgr.requireAddSecretary('FishView', 1011);
  // Each hire brings 3600 seconds here: 3600 - 600 + 3600 = 6600, and two secretaries give 2 ** 2
  // = 4.
  expect([qel.SecretaryMgr.getValidSec('FishView'), qel.SecretaryMgr.getSecretaryMultiple('FishView')]).toEqual([
    6600, 4,
  ]);
  await game.run(40, 1);
  await reload();
  // The count-down is written at every thirtieth tick, so of these 40 seconds at least 30 survive
  // the reload: 6570 at most.
  expect(qel.SecretaryMgr.getValidSec('FishView')).toBeLessThan(6600 - 29);
  await game.run(6600, 1);
  expect(qel.SecretaryMgr.getSecretaryMultiple('FishView')).toBe(1);
});

test('a refusal takes nothing and tells nobody of a change', () => {
  // These are the log texts that the refusals below are expected to cause.
  expectErrors('数量不足', '道具不足,无法扣除', 'num is no number', '金币不足');
  const bag = qel.ItemGameMgr;
  const changes = heard(WEvent.BagItemBNChange);
  const missing = heard(WEvent.ItemNotEnough);
  const failed = vi.fn();
  expect(bag.requireRemoveItem(Gold, 501)).toBe(false);
  expect(bag.requireRemoveItem(Gold, Number.NaN)).toBe(false);
  expect(
    bag.requireRemoveItemListWithExcleFormat([
      ['1', '5|1'],
      ['2', '1'],
    ]),
  ).toBe(false);
  bag.requireCostItem(Gold, 501, undefined, failed);
  expect(bag.requireAddItem(Gold, new GBigNum(1, 100))).toBe(false);
  expect(bag.requireAddItem(Gold, Number.NaN)).toBe(false);
  qel.BuyCompanyMgr.requireBuyCompany('FishView');
  qel.RoleLevelCtrl.requireUpgradeRole(1000);
  // The gold is still 500 and no change was sent. The shortage is announced twice only, so not
  // every refusal emits ItemNotEnough.
  expect([gold(), changes, missing, failed.mock.calls.length]).toEqual([500, [], [[Gold], [Gold]], 1]);
});

test('amounts are exact to the unit, whatever is added and taken', async () => {
  expectErrors('数量不足');
  const bag = qel.ItemGameMgr;
  let held = 0;
  for (let i = 1; i <= 2000; i++) {
    // The modulus runs from 10 to 10 ** 11, which mixes small and large amounts. The first steps
    // add 77 and 554; the third would take 9331 from 631 and is refused. The sums stay far below
    // the limit of exact integers in a plain number, so held can serve as the measure.
    const amount = (i * 7_919_777) % 10 ** (1 + (i % 11));
    if (i % 3) held += amount;
    else if (amount <= held) held -= amount;
    const isDone = i % 3 ? bag.requireAddItem(Score, amount) : bag.requireRemoveItem(Score, amount);
    if (isDone) expect(bag.getItemAmount(Score).getSimpleNumber()).toBe(held);
  }
  await game.run(0.1);
  await reload();
  expect(qel.ItemGameMgr.getItemAmount(Score).getSimpleNumber()).toBe(held);
  qel.ItemGameMgr.requireRemoveItem(Score, held);
  // An item whose amount falls to zero no longer counts as held.
  expect(qel.ItemGameMgr.has(Score)).toBe(false);
  expect(qel.ItemGameMgr.hasRemoveItem(Score, held)).toBe(true);
});

test('whole units are credited, and the caller can report them', () => {
  const amount = new GBigNum(2.5);
  qel.ItemGameMgr.requireAddItem(Score, amount);
  // The passed amount itself is rounded from 2.5 to 3, so the caller's object tells what was
  // credited.
  expect([amount.getSimpleNumber(), qel.ItemGameMgr.getItemAmount(Score).getSimpleNumber()]).toEqual([3, 3]);
});

test('the counter rolls to what is held', async () => {
  const node = new Node('labGold');
  const label = node.addComponent(Label);
  node.addComponent(ItemAmountComp);
  loop.scene!.addChild(node);
  await game.run(0.1);
  expect(label.text).toBe('500');
  qel.ItemGameMgr.requireAddItem(Gold, 1500);
  // This stops about halfway through the roll of 0.25 seconds, which climbs from 500 to 2000 in 15
  // steps of 100.
  await game.run(0.12, 1 / 60);
  expect(Number(label.text)).toBeGreaterThan(500);
  expect(Number(label.text)).toBeLessThan(2000);
  // This change comes in the middle of the roll, so the old animations must stop and the label
  // must still end at 500 + 1500 - 1000.
  qel.ItemGameMgr.requireRemoveItem(Gold, 1000);
  // The beat takes 0.5 seconds, longer than the roll, so both are over and the scale is back at 1.
  await game.run(0.6);
  expect([label.text, node.scale]).toEqual(['1000', 1]);
});

test('the store sells what it has, and a delivery brings what the task needs', async () => {
  const ids = () => qel.StoreMgr.getCurrGoodList().map(good => good.id);
  // The shelf is drawn in random order, hence the sorting.
  expect(ids().sort()).toEqual([21, 22, 23, 24, 25, 501, 504, 505, 506]);
  const noodles = qel.StoreMgr.getCurrGoodList().find(good => good.id === 21) as Good;
  expect(qel.StoreMgr.isEnoughtBuyAndNotify(noodles, 26)).toBe(false);
  qel.StoreMgr.requireBuyGoods(noodles, 12);
  // Noodles cost 20 each, so 26 would need 520. Of the 12 asked for only 10 are left, which costs
  // 200. The good is the shelf's own object, so its times falls to 0 here too.
  expect([gold(), qel.ItemGameMgr.getItemAmount(21).getSimpleNumber(), noodles.times]).toEqual([300, 10, 0]);

  vi.spyOn(qel.MainTaskMgr, 'getCurrMainTaskId').mockReturnValue(9 as never);
  qel.StoreMgr.requireUpdateGoodList(true);
  // Specials are drawn before ordinary goods, so 507 stands first and the rest fill up to nine.
  expect([ids()[0], ids().length]).toEqual([507, 9]);
  qel.ItemGameMgr.requireAddItem(507, 1);
  qel.StoreMgr.requireUpdateGoodList(true);
  // With one 507 in the bag the player no longer lacks it, and an ordinary good takes its place.
  // The set shows that none is drawn twice.
  expect([ids().includes(507), ids().length, new Set(ids()).size]).toEqual([false, 9, 9]);
});
