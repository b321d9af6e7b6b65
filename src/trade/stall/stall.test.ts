/*
 * Plays the stall in the running game: goOut and openStall start it with a given bag, taps do what
 * a player would, and the tests check bag, gold, grids and nodes. Customers need game time to come
 * and ask, so the tests wait with run and until. Videos pay out by themselves unless holdVideos
 * collects their answers, which lets a test choose when each one comes and whether it is a
 * refusal. Mocks are restored after each test, so that a pinned demand cannot reach the next.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { loop, middleOf, type Point, screen, touch } from '#engine';
import { type GBigNum, Item2DUtils, ItemConst, qel, ScrollView2DUtils, TipsUtils } from '#framework';
import { dice, Monkey } from '../../../tests/monkey.ts';
import { type Game, playHall, restart, until } from '../../../tests/play.ts';
import { press } from '../../../tests/player.ts';
import { holdVideos } from '../../../tests/videos.ts';
import { ComStreetStallRole } from './ComStreetStallRole.ts';
import { listAtStall, sellAtStall, stallBubbles } from './player.ts';
import { StreetStallRoleCtrl } from './StreetStallRoleCtrl.ts';

const [Gold, watch, noodles, pan, sausage] = [1, 20, 21, 23, 24];
const held = (id: number) => qel.ItemGameMgr.getItemAmount(id).getSimpleNumber();
/**
 * One number for each grid, in order; an empty grid gives 0.
 */
const prices = () => qel.StreetStallDataMgr.getGridMap().map(grid => grid.price.getSimpleNumber());
const customers = (game: Game) => game.find('roleLayer')!.getComponentsInChildren(ComStreetStallRole);

afterEach(() => vi.restoreAllMocks());

const goOut = async (point: Parameters<typeof playHall>[0]) => {
  // Set before playHall, so that draws made while the game starts come from the dice too.
  vi.spyOn(Math, 'random').mockImplementation(dice(3));
  const game = await playHall(point);
  await game.tap('btnGoout');
  await game.run(0.6);
  return game;
};
const openStall = async (items: Record<number, number>, ...listed: number[]) => {
  // Gold starts at 0, so what is held later is what the sales brought. A test can still override
  // it, as its items are spread last.
  const game = await goOut({ task: 6, items: { [Gold]: 0, ...items } });
  await game.tap('btnStreetStall');
  await game.run(0.3);
  // Each good takes the first free grid, so the order of the arguments is the order on the stall.
  for (const good of listed) await listAtStall(good);
  return game;
};
test('selling the watch ends task 4, also after a restart', async () => {
  let game = await goOut({ task: 4, items: { [watch]: 1 } });
  const gains = vi.fn();
  qel.EventLemb.eventOn('ChatRewardItem', (id, amount) => gains(id, (amount as GBigNum).formatString()));
  await sellAtStall(watch);
  // Exactly one notice, and for gold: 1万 is 10,000, the price of a single watch.
  expect(gains.mock.calls).toEqual([[Gold, '1万']]);
  // After this, amount and count can only come from what was saved.
  game = await restart(game);
  expect([held(watch), qel.StreetStallMgr.getSellOutItemCountById(watch)]).toEqual([0, 1]);
  expect(game.qel.MainTaskMgr.getCurrMainTaskId()).toBe(5);
});

test('the guide points at a free grid, at the watch and at the way out', async () => {
  const game = await goOut({ task: 4, guide: 305, items: { [watch]: 1 } });
  const pointsAt = async (path: string) => {
    await until(() => game.isShown('GuideView/guideHand'), 15);
    const [hand, target] = [game.find('GuideView/guideHand')!.worldPosition, middleOf(game.find(path)!)];
    expect(Math.hypot(hand.x - target.x, hand.y - target.y)).toBeLessThan(60);
  };
  await press('btnStreetStall');
  await pointsAt('sprBg0');
  await listAtStall(watch);
  await pointsAt('sprBg0');
  await until(() => stallBubbles().length > 1);
  await press('sprBg0');
  await game.run(0.5);
  expect(game.isShown('GuideView/guideMove')).toBe(true);
  await press('StreetStallView/btnClose');
  // The view reports the last two steps, one when the watch is sold and one from btnClose, so both
  // presses above are needed.
  expect([305, 306, 307].map(step => !!qel.GuideCtrl.isFinisedGuide(step))).toEqual([true, true, true]);
});

test('task 4 also ends when the first customer wants something else, and no hand points at the watch', async () => {
  const game = await goOut({ task: 4, guide: 305, items: { [watch]: 1, [pan]: 1 } });
  // Pins what customers want: first the pan, which uses up the view's first demand, and further
  // down the watch.
  const demand = vi.spyOn(StreetStallRoleCtrl.prototype, 'getRoleDemand').mockReturnValue(pan);
  const hand = vi.spyOn(qel.GuideConditionMgr, 'playStreeStallClickSellGood');
  await press('btnStreetStall');
  for (const good of [watch, pan]) await listAtStall(good);
  await until(() => stallBubbles().length, 15);
  demand.mockReturnValue(watch);
  // Somebody who asked for the pan may still stand there, so the wait is for a bubble that wants
  // the watch.
  await until(() => customers(game).some(own => own.isShowingBubble() && own.getDemandWithItemId() === watch), 15);
  await game.run(2);
  // The watch was listed first and so lies on grid 0.
  await press('sprBg0', 'StreetStallView/btnClose');
  await until(() => qel.MainTaskMgr.isTaskFinish(4));
  expect(hand).not.toHaveBeenCalled();
});

test('only somebody who waits buys, one piece each, and the last piece clears its grid', async () => {
  const game = await openStall({ [pan]: 2 }, pan);
  expect(game.isShown('StreetStallStoreView')).toBe(false);
  // Nobody is waiting yet, so a tap on the grid must bring no gold.
  await press('sprBg0');
  expect(held(Gold)).toBe(0);
  for (const left of [1, 0]) {
    expect(game.text('labIconLayer')).toBe(`平底锅x${left + 1}`);
    await until(() => stallBubbles().length, 15);
    await game.run(0.3);
    const bubble = stallBubbles().at(-1)!;
    touch.tap(bubble);
    // A pan costs 100: with one left the gold is 100, with none left 200. The bubble has to go in
    // the same step as the sale.
    expect([held(pan), held(Gold), bubble.active]).toEqual([left, 200 - left * 100, false]);
  }
  expect(qel.StreetStallDataMgr.getItemIdArrOnStore()).toEqual([]);
  // Gives those who had already asked time to leave. From then on nobody may ask, as nothing is
  // listed.
  await game.run(5);
  for (let i = 0; i < 20; i++) {
    await game.run(0.5);
    expect(stallBubbles()).toEqual([]);
  }
});

test('a long list of goods scrolls to its end, and marks only the one that was picked', async () => {
  const game = await openStall({});
  // Sorted by id like the store list, so that the last entry here is also the last card there.
  const goods = Item2DUtils.getItemConfigByType(ItemConst.ItemType.Goods).toSorted((a, b) => a.id - b.id);
  for (const { id } of goods) qel.ItemGameMgr.requireAddItem(id, 1);
  await press('sprBg2');
  await game.run(0.6);
  ScrollView2DUtils.scrollToBottom(game.find('StreetStallStoreView/scrollView')!, 0.3);
  await game.run(1.5);
  // Line nodes are used again while scrolling, so their order among the children says nothing
  // about their place. Sorted by height, the bottom line comes last.
  const lines = game.find('StreetStallStoreView/content')!.children.toSorted((a, b) => b.y - a.y);
  // A line that is not full keeps the parts of its spare cards inactive; these must not count as
  // goods.
  const shown = (name: string) => lines.flatMap(line => line.children.filter(own => own.active && own.name === name));
  touch.tap(shown('sprNode').at(-1)!);
  await game.run(1);
  expect(shown('sprSelect').length).toBe(1);
  await press('btnListing');
  // The list was opened from sprBg2, so the good has to land on grid 2.
  expect(qel.StreetStallDataMgr.getGridItemId(2)).toBe(goods.at(-1)!.id);
});

test('a customer whose good has left the bag goes away empty-handed', async () => {
  const game = await openStall({ [pan]: 1 }, pan);
  const toast = vi.spyOn(TipsUtils, 'showTipsWithAnim');
  await until(() => stallBubbles().length, 15);
  await game.run(0.3);
  // Taken from the bag without the stall being told, so the grid still lists the pan.
  qel.ItemGameMgr.requireRemoveItem(pan, 1);
  const bubble = stallBubbles().at(-1)!;
  touch.tap(bubble);
  expect(toast).toHaveBeenCalledWith('货品已卖完');
  // No gold, yet the bubble is gone: the customer is sent off before the amount is checked.
  expect([held(Gold), bubble.active]).toEqual([0, false]);
});

test('prices compound five times for each grid, and sell-all takes only what is listed', async () => {
  await openStall({ [noodles]: 1, [pan]: 4, [sausage]: 1 }, pan);
  const toast = vi.spyOn(TipsUtils, 'showTips');
  // Two raises take the pan from 100 to 150 and 225.
  await press('btnAddPrice', 'btnAddPrice');
  // Listed after those raises, the sausage starts at its plain price of 300.
  await listAtStall(sausage);
  expect(prices().slice(0, 3)).toEqual([225, 300, 0]);
  // The pan takes three of these and reaches its five; the sausage takes five, from 300 to
  // 2278.125. The sixth finds nothing to raise and only shows the tip.
  await press(...Array(6).fill('btnAddPrice'));
  expect(toast).toHaveBeenLastCalledWith('当前已经超过了涨价次数');
  expect(prices()[0]).toBeCloseTo(759.375);
  expect(prices()[1]).toBeCloseTo(2278.125);
  await press('btnSellAll');
  // Four pans at 759.375 make 3037.5, and the sausage adds 2278.125: 5315.625 in all.
  expect(Math.abs(held(Gold) - 5315.6)).toBeLessThan(2);
  // The noodles were in the bag but on no grid, so they stay.
  expect([noodles, pan, sausage].map(held)).toEqual([1, 0, 0]);
  expect(qel.StreetStallMgr.getSellOutItemCountById(pan)).toBe(4);
  expect(prices()).toEqual([0, 0, 0, 0, 0, 0]);
});

test('refused videos change nothing; those that answer after the visit count once', async () => {
  let game = await openStall({ [pan]: 2 }, pan);
  const answers = holdVideos();
  await press('sprBg4', 'btnAddPrice', 'btnSellAll');
  // splice empties the array, so that it later holds just the answers of the second round.
  for (const answer of answers.splice(0)) answer(false);
  expect([held(pan), prices()[0], qel.StreetStallMgr.isUnLockGridByIndex(4)]).toEqual([2, 100, false]);

  // Sell-all is asked for twice. The first answer sells two pans at the raised 150, which makes
  // 300; the second finds none left and adds nothing.
  await press('sprBg4', 'btnAddPrice', 'btnSellAll', 'btnSellAll', 'StreetStallView/btnClose');
  for (const answer of answers) answer(true);
  await game.run(0.5);
  game = await restart(game);
  expect([held(pan), held(Gold)]).toEqual([0, 300]);
  // Builds the grids from the saved state: grid 4, opened by the video, is open beside the first
  // three.
  qel.StreetStallDataMgr.initStreetStallData();
  expect(qel.StreetStallDataMgr.getGridMap().map(grid => +grid.isUnlock)).toEqual([1, 1, 1, 0, 1, 0]);
});

// In the first case the pan is listed again before the videos answer; in the second the grids are
// bare, and a video has to put it back. Both must end alike.
test.each([
  ['show on its grids', [pan]],
  ['bring back what was listed', []],
])('videos that answer during the next visit %s', async (_, listed) => {
  const game = await openStall({ [pan]: 2 }, pan);
  const answers = holdVideos();
  // Leaves and comes back with three videos unanswered; they are answered below in the order of
  // these presses.
  await press('sprBg4', 'btnAddPrice', 'btnSellAll', 'StreetStallView/btnClose', 'btnStreetStall');
  for (const good of listed) await listAtStall(good);
  const isShown = (layer: string, grid: number) => game.find(layer)!.children[grid].active;
  answers[0](true);
  expect(isShown('sprVideoLayer', 4)).toBe(false);
  answers[1](true);
  expect(game.text('labCostLayer')).toBe('150');
  answers[2](true);
  // Two pans at 150 make 300, and the grid in view is free again.
  expect([held(Gold), isShown('sprAddLayer', 0)]).toEqual([300, true]);
});

test('the tycoon buys the whole bag, even when his video outlasts his popup', async () => {
  const game = await openStall({ [noodles]: 3, [pan]: 2 }, pan);
  await press('btnAddPrice');
  const answers = holdVideos();
  await until(() => game.isShown('StreetStallEventView'), 16);
  await game.run(0.5);
  await press('btnVideo');
  // As long as the bar takes to run out, so the popup closes while the video is still unanswered.
  await game.run(5);
  expect(game.isShown('StreetStallEventView')).toBe(false);
  // Opens the store list, so that its refill after the sale can be seen.
  await press('sprBg1');
  await game.run(0.6);
  answers[0](true);
  await game.run(6);
  // Two pans at the raised 150 and three noodles at 30 make 390: goods off the grids go at their
  // plain price.
  expect([noodles, pan, Gold].map(held)).toEqual([0, 0, 390]);
  expect(game.isShown('StreetStallStoreView/nodeEmpty')).toBe(true);
  expect(customers(game).some(customer => customer.isKorvin())).toBe(false);
});

// The ticks are the counts of requireCreateRole calls at which he shows up. Undisturbed he comes
// at 10, then 20 and 25 later. Left at 5, the game plans him for 5 + 20 = 25, and then for 50.
// With nothing outside the grids he stays away.
test.for<[when: string, items: Record<number, number>, hidesAt: number, ticks: number[]]>([
  ['with more in the bag', { [pan]: 1, [noodles]: 1 }, 0, [10, 30, 55]],
  ['after the game was left', { [pan]: 1, [noodles]: 1 }, 5, [25, 50]],
  ['when all is listed', { [pan]: 1 }, 0, []],
])('the tycoon keeps his turns %s', async ([, items, hidesAt, ticks]) => {
  // A spy without a replacement: the real method still runs, and its calls serve as the clock.
  const tick = vi.spyOn(StreetStallRoleCtrl.prototype, 'requireCreateRole');
  const game = await openStall(items, pan);
  const came: number[] = [];
  let wasThere = false;
  while (tick.mock.calls.length < 60) {
    await game.run(0.5);
    const now = tick.mock.calls.length;
    // Zero means that the game is not left; it is set back to 0 below so that this happens once.
    if (now === hidesAt && hidesAt) {
      loop.events.emit('hide');
      loop.events.emit('show');
      hidesAt = 0;
    }
    const isThere = customers(game).some(customer => customer.isKorvin());
    // He stays for several rounds of this loop, so only the change from absent to present counts
    // as an arrival.
    if (isThere && !wasThere) came.push(now);
    wasThere = isThere;
  }
  expect(came).toEqual(ticks);
});

test('all eight kinds of people come, all dressed differently, want each good equally often, and ask side by side', async () => {
  const game = await openStall({ [noodles]: 1, [pan]: 1, [sausage]: 1 }, noodles, pan, sausage);
  const [kinds, bubbleXs] = [new Set<string>(), [] as number[]];
  let [twins, covered] = [0, 0];
  for (let second = 0; second < 200; second++) {
    await game.run(1, 0.25);
    expect(customers(game).length).toBeLessThanOrEqual(10);
    for (const { node } of customers(game)) kinds.add(node.name);
    const looks = customers(game).map(customer => `${customer.node.name} ${customer.getOutfit()}`);
    // Two of one kind in the same outfit give the same text, which makes the set smaller than the
    // list.
    if (new Set(looks).size < looks.length) twins++;
    bubbleXs.push(...stallBubbles().map(bubble => Math.abs(bubble.worldPosition.x - screen.width / 2)));
    const places = stallBubbles().map(bubble => bubble.worldPosition);
    const covers = (one: Point, other: Point) => Math.hypot(one.x - other.x, one.y - other.y) < 80;
    if (places.some((place, i) => places.slice(0, i).some(other => covers(place, other)))) covered++;
    // A negative value means that the icon is mirrored, which must not happen whichever way its
    // customer faces.
    expect(stallBubbles().filter(bubble => bubble.find('sprIcon')!.worldMatrix.a < 0)).toEqual([]);
  }
  // with one outfit for each kind, and places by chance, it is 187 and 69 of these 200 seconds
  expect(twins).toBeLessThan(25);
  expect(covered).toBeLessThan(12);
  expect(kinds.size).toBe(8);
  expect(Math.max(...bubbleXs) + 66).toBeLessThan(375);
  // These controllers need no initRoleCtrl, as getRoleDemand reads nothing but the listed goods.
  // Each share may miss a third by less than 0.05.
  const demands = Array.from({ length: 3000 }, () => new StreetStallRoleCtrl().getRoleDemand());
  for (const good of [noodles, pan, sausage])
    expect(demands.filter(demand => demand === good).length / 3000).toBeCloseTo(1 / 3, 1);
});

test('the monkey neither makes nor loses goods at the stall', async () => {
  const goods = Array.from({ length: 15 }, (_, i) => 21 + i);
  const game = await openStall(Object.fromEntries(goods.map(good => [good, 5])));
  const monkey = new Monkey(dice(5));
  // Counts every piece ever put in the bag. What is held and what was sold must add up to it after
  // each round.
  const stock = goods.map(() => 5);
  for (let round = 0; round < 12; round++) {
    if (!game.isShown('StreetStallView')) await press('btnStreetStall');
    await monkey.play(25, 'btnClose');
    for (const [i, good] of goods.entries()) {
      expect(held(good) + qel.StreetStallMgr.getSellOutItemCountById(good)).toBe(stock[i]);
      // Fresh pieces each round give the monkey something to sell; the stock grows by the same
      // two.
      qel.ItemGameMgr.requireAddItem(good, 2);
      stock[i] += 2;
    }
    await monkey.leave();
  }
  // Shows that goods were really sold; without a sale the sums above would hold by themselves.
  expect(held(Gold)).toBeGreaterThan(0);
  expect(monkey.faults).toEqual([]);
}, 60_000);
