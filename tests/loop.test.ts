/*
 * Plays one round of the game's economy: buy a company, wait for its income, collect it, double it
 * with a secretary, spend some in the shop, look into the bag. Then the game starts again from its
 * own storage, and money, income and bag must read as before. The helpers look up `game` at each
 * call, so after the restart they speak of the new one.
 */
import { expect, test } from 'vitest';
import { touch } from '#engine';
import { startHall } from './play.ts';
import { press } from './player.ts';
import { savedAt } from './saves.ts';

test('a company is bought, earns, and pays for goods; a reload finds it all again', async () => {
  let game = await startHall(savedAt({ task: 13, items: { 1: 500_000 } }));
  const money = () => game.text('HallTopUIView/labMoney');
  const pot = () => game.qel.SecIncomeMgr.getTotalSecIncome('UnderWaterView').getSimpleNumber();
  /** What the next second brings. */
  const earned = async () => {
    // 40 frames of 1/30 second make 1.33 seconds, enough for one payment; if none comes the result
    // is 0.
    const before = pot();
    for (let frame = 0; frame < 40 && pot() === before; frame++) await game.run(1 / 30);
    return pot() - before;
  };
  expect(money()).toBe('50万');

  await press('btnGoout', 'btnUnderWater');
  expect(game.text('BuyCompanyView/labDesc')).toContain('废弃冰洞');
  await press('btnSign');
  await game.run(1);
  // The price was the whole 500,000.
  expect([game.isShown('BuyCompanyView'), money()]).toEqual([false, '0']);
  expect(await earned()).toBe(1000);

  await game.run(6);
  // Read before the tap, as this is what the notes then carry to the purse: partly after 0.1
  // seconds, wholly a second later.
  const collected = pot();
  await game.tap('btnUnderWaterSecIncome');
  expect(game.find('nodeMid')!.children.filter(note => note.active)).toHaveLength(36);
  await game.run(0.1);
  expect(Number(money())).toBeGreaterThan(0);
  expect(Number(money())).toBeLessThan(collected);
  await game.run(1);
  expect(Number(money())).toBe(collected);

  await press('btnUnderWater', 'UnderWaterViewBtnSecretary', 'btnAd');
  expect(game.isShown('SecretaryView/labOwnSecretary')).toBe(true);
  // the town's clock stands still meanwhile
  expect(await earned()).toBe(2000);
  await press('SecretaryView/btnClose');
  expect(game.text('UnderWaterViewSeconds')).toMatch(/^00:59/);
  await press('UnderWaterView/btnClose');

  await press('btnStore');
  const noodles = game.qel.StoreMgr.getCurrGoodList().findIndex(good => good.id === 21);
  touch.tap(game.find('StoreView/content')!.children[noodles]);
  await game.run(0.5);
  await press('btnAdd', 'btnBuy', 'StoreView/btnClose');
  // The tap on btnAdd makes it two packs, so 40 is 20 for each.
  expect(Number(money())).toBe(collected - 40);

  const lookIntoBag = async () => {
    await press('btnBag');
    // goods stand before the things of earlier tasks
    touch.tap(game.find('BagView/content')!.find('sprNode')!);
    await game.run(0.5);
    return ['labName', 'labAmount', 'labPrice'].map(name => game.text(`description/${name}`));
  };
  expect(await lookIntoBag()).toEqual(['方便面', 'x2', '30']);

  const left = pot();
  game = await startHall(Object.fromEntries(game.storage));
  expect(Number(money())).toBe(collected - 40);
  // The pot may go on filling but must not lose anything over the restart.
  expect(pot()).toBeGreaterThanOrEqual(left);
  expect(await earned()).toBe(2000);
  // at home she hears of the purchase first
  for (let taps = 0; taps < 9 && game.isShown('StoryTalkRes'); taps++) await press('btnFast');
  expect(await lookIntoBag()).toEqual(['方便面', 'x2', '30']);
});
