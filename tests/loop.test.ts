import { expect, test } from 'vitest';
import { touch } from '#engine';
import { type Game, startHall } from './play.ts';
import { savedAt } from './saves.ts';

const begin = async (storage: Record<string, string>): Promise<Game> => {
  const game = await startHall(storage);
  return game;
};
/** Each button opens or closes something; that takes its time. */
const go = async (game: Game, ...buttons: string[]) => {
  for (const button of buttons) {
    await game.tap(button);
    await game.run(0.8);
  }
};

test('a company is bought, earns, and pays for goods; a reload finds it all again', async () => {
  let game = await begin(savedAt({ task: 13, items: { 1: 500_000 } }));
  const money = () => game.text('HallTopUIView/labMoney');
  const pot = () => game.qel.SecIncomeMgr.getTotalSecIncome('UnderWaterView').getSimpleNumber();
  /** What the next second brings. */
  const earned = async () => {
    const before = pot();
    for (let frame = 0; frame < 40 && pot() === before; frame++) await game.run(1 / 30);
    return pot() - before;
  };
  expect(money()).toBe('50万');

  await go(game, 'btnGoout', 'btnUnderWater');
  expect(game.text('BuyCompanyView/labDesc')).toContain('废弃冰洞');
  await go(game, 'btnSign');
  await game.run(1);
  expect([game.isShown('BuyCompanyView'), money()]).toEqual([false, '0']);
  expect(await earned()).toBe(1000);

  await game.run(6);
  const collected = pot();
  await game.tap('btnUnderWaterSecIncome');
  expect(game.find('nodeMid')!.children.filter(note => note.active)).toHaveLength(36);
  await game.run(0.1);
  expect(Number(money())).toBeGreaterThan(0);
  expect(Number(money())).toBeLessThan(collected);
  await game.run(1);
  expect(Number(money())).toBe(collected);

  await go(game, 'btnUnderWater', 'UnderWaterViewBtnSecretary', 'btnAd');
  expect(game.isShown('SecretaryView/labOwnSecretary')).toBe(true);
  // the town's clock stands still meanwhile
  expect(await earned()).toBe(2000);
  await go(game, 'SecretaryView/btnClose', 'UnderWaterView/btnClose');

  await go(game, 'btnStore');
  const noodles = game.qel.StoreMgr.getCurrGoodList().findIndex(good => good.id === 21);
  touch.tap(game.find('StoreView/content')!.children[noodles]);
  await game.run(0.5);
  await go(game, 'btnAdd', 'btnBuy', 'StoreView/btnClose');
  expect(Number(money())).toBe(collected - 40);

  const lookIntoBag = async () => {
    await go(game, 'btnBag', 'BagView/sprNode');
    return ['labName', 'labAmount', 'labPrice'].map(name => game.text(`description/${name}`));
  };
  expect(await lookIntoBag()).toEqual(['方便面', 'x2', '30']);

  const left = pot();
  game = await begin(Object.fromEntries(game.storage));
  expect(Number(money())).toBe(collected - 40);
  expect(pot()).toBeGreaterThanOrEqual(left);
  expect(await earned()).toBe(2000);
  // at home she hears of the purchase first
  for (let taps = 0; taps < 9 && game.isShown('StoryTalkRes'); taps++) await go(game, 'btnFast');
  expect(await lookIntoBag()).toEqual(['方便面', 'x2', '30']);
});
