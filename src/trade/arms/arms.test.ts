/*
 * Plays the arms trade from the street to the sale and checks the money, the counts and the
 * screens. goOut starts a hall with seeded dice and four cheap bases; toBench goes on to buy the
 * first and fit some parts. Tests that need an exact outcome pin a draw with a spy, after the
 * set-up so that the set-up keeps its own dice. holdVideos keeps the answers back, which lets a
 * test act while a video is still awaited.
 */
import { expect, test, vi } from 'vitest';
import { middleOf, touch } from '#engine';
import { GBigNum, qel, Random2DUtils } from '#framework';
import { expectErrors } from '../../../tests/log.ts';
import { dice, Monkey } from '../../../tests/monkey.ts';
import { playHall, restart } from '../../../tests/play.ts';
import { find, isShown, press, run, text } from '../../../tests/player.ts';
import { type Point, record } from '../../../tests/saves.ts';
import { holdVideos } from '../../../tests/videos.ts';
import { CarModifyView } from './CarModifyView.ts';
import { assembleWeapon, fitParts } from './player.ts';

/**
 * The price must equal what cheap writes, 5 times ten to the 6th, because the sums below are
 * worked out from it.
 */
const [Gold, price, purse] = [1, 5e6, 1e9];
/**
 * The order matters: the test with six videos expects them to arrive in this sequence.
 */
const accessories = [547, 548, 549, 550, 551, 552];
const held = (id: number) => qel.ItemGameMgr.getItemAmount(id).getSimpleNumber();
const offers = () => [1, 2, 3, 4].map(pos => qel.CarModifyMgr.getCarInfoByPos(pos)!);
const stocked = (...carList: unknown[]) => ({ CarModify: record('info', { carList, hadGiveDefaultCars: true }) });
const cheap = (pos: number) => ({ pos, hadSell: false, price: { num: 5, pow: 6 } });

const goOut = async (point: Point = {}) => {
  vi.spyOn(Math, 'random').mockImplementation(dice(3));
  const storage = stocked(...[1, 2, 3, 4].map(cheap));
  // point is spread last, so a storage or items passed by a test replace the defaults whole and
  // are not merged with them.
  const game = await playHall({ task: 37, items: { [Gold]: purse }, storage, ...point });
  await press('btnGoout');
  return game;
};
/**
 * Costs one base, which leaves purse - price. Four parts end at the choice of a brand, none at the
 * first part.
 */
const toBench = async (parts: number, point?: Point) => {
  const game = await goOut(point);
  await press('btnFixCar', 'btnCar1', 'btnOk');
  await fitParts(parts);
  return game;
};

test('one weapon ends task 37; the offers and the count outlast a restart', async () => {
  const game = await goOut({ storage: {} });
  await assembleWeapon();
  expect(qel.MainTaskMgr.isTaskFinish(37)).toBe(true);
  // A deep copy, so the comparison is not made with objects the game may still change.
  const before = structuredClone(offers());
  expect(before.filter(car => car.hadSell)).toHaveLength(1);
  await restart(game);
  expect([offers(), qel.CarModifyMgr.getAddCarModifyTimes()]).toEqual([before, 1]);
});

test('six videos bring the six accessories of task 39, in their order', async () => {
  await goOut({ task: 39 });
  // Six weapons need more than the four bases, so assembleWeapon orders a delivery on the way.
  for (const i of accessories.keys()) {
    // Looked at before each round: for i = 2 the amounts are 1, 1, 0, 0, 0, 0. The sixth accessory
    // is covered by the finished task.
    expect(accessories.map(held)).toEqual(accessories.map((_, k) => +(k < i)));
    await assembleWeapon('btnBigBrand');
  }
  expect(qel.MainTaskMgr.isTaskFinish(39)).toBe(true);
}, 30_000);

test('an accessory that the plain draw names is given, unless the player has it', async () => {
  await toBench(4, { task: 39 });
  vi.spyOn(qel.CarModifyMgr, 'getRandomBrandId').mockReturnValue(52);
  await press('btnGoon');
  expect([text('labOverFinish'), held(549)]).toEqual(['组装成功，获得 狐狸配件', 1]);
  expect(text('CarMSelectView/labNum')).toBe('0/1');
  // The same brand is drawn once more, and the amount must stay at 1.
  qel.CarModifyMgr.requireCommonBrand();
  expect(held(549)).toBe(1);
});

const brand = (column?: 'adWeight') => () => qel.CarModifyMgr.getRandomBrandId(column);
const millions = () => GBigNum.initWithMathPowNumber(qel.CarModifyMgr.getRandomPricePowNum()).getSimpleNumber() / 1e6;
// Each row holds a name, the current task, the draw and the weight of every result that may come
// up.
test.for([
  ['prices', 37, millions, { 5: 20, 10: 10, 20: 5, 40: 1, 80: 2 }],
  ['plain brands', 37, brand(), { 1: 80, 2: 5, 3: 20, 4: 1, 5: 150, 7: 300 }],
  ['brands for a video', 37, brand('adWeight'), { 2: 50, 4: 10, 6: 2 }],
  ['brands of task 39', 39, brand('adWeight'), { 2: 50, 4: 10, 6: 2, 50: 5, 51: 5, 52: 5, 53: 5, 54: 5, 55: 5 }],
] as const)('%s come by their weights', async ([, task, draw, weights]) => {
  await goOut({ task });
  // Enough draws for the rarest result: weight 1 of 556 among the plain brands still comes about
  // 14 times.
  const drawn = Array.from({ length: 8000 }, draw);
  const total = Object.values<number>(weights).reduce((sum, weight) => sum + weight);
  // Equal sets mean that nothing unlisted was drawn and nothing listed was left out.
  expect(new Set(drawn)).toEqual(new Set(Object.keys(weights).map(Number)));
  // Compares shares: the price of 5 million has weight 20 of 38, so about 0.526 of the draws, give
  // or take 0.02.
  for (const [key, weight] of Object.entries<number>(weights))
    expect(Math.abs(drawn.filter(own => own === +key).length / drawn.length - weight / total)).toBeLessThan(0.02);
});

test('a base costs exactly its price, once', async () => {
  // One coin short, so the first try must leave the panel open and the base unsold.
  await goOut({ items: { [Gold]: price - 1 } });
  await press('btnFixCar', 'btnCar2', 'btnOk');
  expect([isShown('CarMBuyPanel'), offers()[1].hadSell]).toEqual([true, false]);
  qel.ItemGameMgr.requireAddItem(Gold, 1);
  await press('btnOk');
  expect([held(Gold), text('label_buying_price')]).toEqual([0, '成交价格：500万']);
  await press('CarModifyView/btnClose');
  expect(['CarMBuyPanel', 'btnCar2', 'sprSell2'].map(isShown)).toEqual([false, false, true]);
  qel.ItemGameMgr.requireAddItem(Gold, price);
  // Asks the manager directly for a base that is already sold. The gold must stay, and the count
  // is 0 because the weapon was left unfinished.
  qel.CarModifyMgr.requireBuyCar(2);
  expect([held(Gold), qel.CarModifyMgr.getAddCarModifyTimes()]).toEqual([price, 0]);
});

test('a delivery needs its video, and a panel that is open by then shows the new price', async () => {
  // Buying base 1 gives the test a sold place on which a delivery can be seen.
  await toBench(0);
  const videos = holdVideos();
  // Two presses put two videos on hold, one to fail and one to succeed, and btnCar2 leaves its
  // panel open meanwhile.
  await press('CarModifyView/btnClose', 'btnVideo', 'btnVideo', 'btnCar2');
  videos[0](false);
  expect(isShown('sprSell1')).toBe(true);
  // Every new price becomes 8 times ten to the 7th, shown as 8000万.
  vi.spyOn(qel.CarModifyMgr, 'getRandomPricePowNum').mockReturnValue({ num: 8, pow: 7 });
  videos[1](true);
  expect([isShown('sprSell1'), text('labCarPrice1')]).toEqual([false, '8000万']);
  expect(text('CarMBuyPanel/labDesc')).toContain('8000万');
});

test('a part moves only once it has come to rest, fits nearer than 300, and fits once', async () => {
  await toBench(0);
  const [part, weapon] = [find('btn_part')!, middleOf(find('icon_vehicle')!)];
  const dropAt = (distance: number) => touch.drag(part, { x: weapon.x, y: weapon.y - distance });
  // Dropped right on the weapon, but the pictures are still changing, so it must not count.
  dropAt(0);
  // Just past the 1.4 s that the seven pictures take.
  await run(1.5);
  touch.tap(part);
  dropAt(300);
  // At exactly 300 the piece is back at its starting height and nothing is fitted.
  expect([part.y, isShown('vehicle_part_1')]).toEqual([-480, false]);
  expect(isShown('CarModifyView/guideHand')).toBe(false);
  // A second finger rests on the piece while the first one fits it. Its later release must not fit
  // the next part.
  const second = touch.press(middleOf(part));
  dropAt(299);
  second.release();
  await run(3);
  expect([isShown('vehicle_part_1'), text('label_type')]).toEqual([true, '枪托']);
});

test.for([
  ['the plain sale', 1, ['btn_buy']],
  ['the video', 2, ['btn_video2', 'btn_video2']],
  ['the plain sale while a video is awaited', 1, ['btn_video2', 'btn_buy']],
  ['leaving while a video is awaited', 0, ['btn_video2', 'CarModifyView/btnClose']],
] as const)('%s brings %i times the worth of the brand', async ([, times, buttons]) => {
  await toBench(4);
  vi.spyOn(qel.CarModifyMgr, 'getRandomBrandId').mockReturnValue(7);
  // Taking the middle of the range fixes the factor of brand 7 at 0.25, so a base of 5,000,000 is
  // worth 1,250,000.
  vi.spyOn(Random2DUtils, 'randFloat').mockImplementation((low, high) => (low + high) / 2);
  await press('btnGoon');
  await fitParts(1);
  expect([text('label_buy'), qel.CarModifyMgr.getAddCarModifyTimes()]).toEqual(['125万卖出', 1]);
  const videos = holdVideos();
  await press(...buttons);
  // The answers come after all presses, also when the bench is already closed, and must then pay
  // nothing.
  for (const answer of videos) answer(true);
  await run(0.2);
  // Twice the worth gives purse - 5,000,000 + 2,500,000; leaving gives nothing back for the base.
  expect(held(Gold)).toBeCloseTo(purse - price + price * 0.25 * times, 0);
  expect(isShown('CarModifyView')).toBe(false);
});

test.for(['btnGoon', 'CarModifyView/btnClose'])('a video that answers after %s draws no brand', async button => {
  await toBench(4, { task: 39 });
  const [videos, draw] = [holdVideos(), vi.spyOn(qel.CarModifyMgr, 'requireBigBrand')];
  await press('btnBigBrand');
  // A failed video must leave the choice open, or the next press would do nothing.
  videos[0](false);
  await press('btnBigBrand', button);
  videos[1](true);
  expect(draw).not.toHaveBeenCalled();
});

test.for([
  ['while the parts rattle by', 1],
  ['just after a part was fitted', 0.2],
] as const)('a weapon that a video finishes %s counts once, and can be sold', async ([, seconds]) => {
  await toBench(0);
  await run(1.6);
  touch.drag(find('btn_part')!, find('icon_vehicle')!);
  // After 1 s the delay of 0.8 s is over and the second part rattles by; after 0.2 s that delay is
  // still pending.
  await run(seconds);
  const bench = find('CarModifyView')!.getComponent(CarModifyView)!;
  const videos = holdVideos();
  bench.finishByVideo();
  bench.finishByVideo();
  for (const answer of videos) answer(true);
  // Time for any timer left over to show itself, by opening a step or counting again.
  await run(3);
  await press('btn_buy');
  expect([isShown('CarModifyView'), qel.CarModifyMgr.getAddCarModifyTimes()]).toEqual([false, 1]);
  expect(held(Gold)).toBeGreaterThan(purse - price);
});

test('a base that a damaged record has lost is offered again', async () => {
  expectErrors(/held what doesn't fit/);
  // The second entry has an unusable place and the fourth is absent. Both must come back unsold,
  // while the third keeps its sold flag.
  await goOut({ storage: stocked(cheap(1), { pos: 'x' }, { ...cheap(3), hadSell: true }) });
  expect(offers().map(car => car.hadSell)).toEqual([false, false, true, false]);
});

test('the monkey finishes no more weapons than it pays for', async () => {
  // So much gold that the purchases of all rounds can be paid.
  await goOut({ task: 39, items: { [Gold]: 1e11 } });
  const [monkey, bought] = [new Monkey(dice(5)), vi.fn()];
  qel.EventLemb.eventOn('CarModifyBuyCarSucc', bought);
  const sold = vi.spyOn(qel.CarModifyMgr, 'requireSellWithPrice');
  // it is let loose at every stage of the work
  for (let parts = 0; parts <= 5; parts++) {
    // A delivery comes before each purchase, so that base 1 is on offer again in every round.
    await press('btnFixCar', 'btnVideo', 'btnCar1', 'btnOk');
    // The fifth part can be fitted only after a brand is drawn, so it is handled apart.
    await fitParts(Math.min(parts, 4));
    if (parts === 5) await press('btnGoon').then(() => fitParts(1));
    await monkey.play(60, 'btnClose');
    await monkey.leave();
  }
  expect(monkey.faults).toEqual([]);
  expect(sold).toHaveBeenCalled();
  // Together with the next check this forms a chain: sold is at most finished, and finished is at
  // most bought.
  expect(sold.mock.calls.length).toBeLessThanOrEqual(qel.CarModifyMgr.getAddCarModifyTimes());
  expect(qel.CarModifyMgr.getAddCarModifyTimes()).toBeLessThanOrEqual(bought.mock.calls.length);
}, 60_000);
