/*
 * Trades at the exchange through its buttons and checks purse, prices, trends and the profit
 * count. Most tests enter with goIn, which fixes the market at 90 and the rich buyer's markup at
 * 20 per cent, and then shift prices with moveTo, so that sums can be worked out by hand. Asset
 * 5000 has a base of 500 million, so it is bought at 450 million and leaves 550 million of the
 * starting billion. Draws that are left to chance run on seeded dice.
 */
import { expect, test, vi } from 'vitest';
import { qel, ViewInfo } from '#framework';
import { dice, Monkey } from '../../../tests/monkey.ts';
import { playHall, restart, until } from '../../../tests/play.ts';
import { press } from '../../../tests/player.ts';
import { holdVideos } from '../../../tests/videos.ts';
import { pricesOf } from './deals.ts';
import { trade, tradeAtExchange } from './player.ts';

const gold = () => qel.ItemGameMgr.getItemAmount(1).getSimpleNumber();
const asset = (id: number) => qel.ExchangeHallMgr.getExchangeHallListDataById(id)!;
/**
 * Gives the current price first and the price paid second, in the order in which pricesOf builds
 * them.
 */
const prices = (id: number) => Object.values(pricesOf(asset(id))).map(price => Math.round(price.getSimpleNumber()));
const trends = () => qel.ExchangeHallMgr.getExchangeHallInfo().descMap;
const seed = (value: number) => vi.spyOn(Math, 'random').mockImplementation(dice(value));

/** The property market moves to this percentage. */
const moveTo = (percent: number) => {
  const tables = qel.ExchangeHallTableCtrl;
  // Both replacements hold for one call, so just the update below is forced and later draws are
  // real again. The row supplies the text, falling below 100 and rising otherwise.
  vi.spyOn(tables, 'getEHPriceDataByWeight').mockReturnValueOnce(tables.getEHPriceDataById(percent < 100 ? 1 : 6));
  vi.spyOn(tables, 'getEHPPriceRangeById').mockReturnValueOnce(percent);
  qel.ExchangeHallMgr.updateExchangeHallInfo(50);
};
const goRich = async (money: number) => {
  const game = await playHall({ task: 47, items: { 1: money } });
  await press('btnGoout', 'btnRich');
  return game;
};
/** With ten 亿, in a market at 90. */
const goIn = async (offerChance = 0) => {
  const game = await goRich(1e9);
  await press('btnExchange');
  // With low and high both 20 the markup is certain; the chance decides whether an offer comes at
  // all.
  vi.spyOn(qel.ExchangeHallMgr, 'getExchangeHallSellOutRandomMarkup').mockReturnValue([offerChance, 20, 20]);
  moveTo(90);
  await game.run(0.2);
  return game;
};

test('twenty profits end task 47, with a restart in the middle of a holding', async () => {
  seed(3);
  let game = await goRich(4e9);
  await press('btnExchange');
  await trade(5000);
  // Cloned, because the stored records themselves may change while the game goes on.
  const held = structuredClone([asset(5000), trends()]);
  game = await restart(game);
  await press('btnGoout', 'btnRich');
  expect([asset(5000), trends()]).toEqual(held);
  await tradeAtExchange(19);
  expect(qel.MainTaskMgr.isTaskFinish(47)).toBe(false);
  await tradeAtExchange(20);
  await until(() => qel.MainTaskMgr.isTaskFinish(47));
});

// Arrow and look are independent: at 95 the market is falling, yet what was bought at 90 shows a
// gain. Selling at the price paid counts as no profit.
test.each([
  [120, 'btnHightSell', 'sprGain', 'arrowUp', '重大风口，市场火热，大涨20%', 1],
  [95, 'btnSell', 'sprGain', 'arrowDown', '金融风暴，市场惨淡，大跌-5%', 1],
  [90, 'btnSell', 'sprEven', 'arrowDown', '金融风暴，市场惨淡，大跌-10%', 0],
  [87, 'btnSell', 'sprLoss', 'arrowDown', '金融风暴，市场惨淡，大跌-13%', 0],
])('bought at 90 and sold at %i', async (percent, button, look, arrow, line, profits) => {
  const game = await goIn();
  await press('asset5000/btnLowBuy');
  moveTo(percent);
  await game.run(0.2);
  expect([`asset5000/${look}`, arrow, 'asset5001/labCost1'].map(game.isShown)).toEqual([true, true, false]);
  expect([game.text('labMarket'), game.text('asset5000/labCost2')]).toEqual([line, '4亿5000万']);
  await press(`asset5000/${button}`);
  // 1 billion less 450 million leaves 550 million, and the sale adds 5 million for each per cent:
  // at 120 that is 600 million.
  expect([Math.round(gold()), game.text('labExchangeNum')]).toEqual([5.5e8 + 5e6 * percent, `${profits}`]);
  // Once sold, both prices are the market's again, ready for the next purchase.
  expect([asset(5000).isHas, ...prices(5000)]).toEqual([0, 5e6 * percent, 5e6 * percent]);
});

test('what is too dear stays, and so does what the purse refuses to be paid for', async () => {
  const game = await goIn();
  await trade(5003);
  expect([gold(), asset(5003).isHas]).toEqual([1e9, 0]);
  await trade(5000);
  // If the purse takes no payment, sell has to stop before it gives the asset away.
  vi.spyOn(qel.ItemGameMgr, 'requireAddItem').mockReturnValue(false);
  await trade(5000);
  expect([asset(5000).isHas, game.isShown('asset5000/btnSell')]).toEqual([1, true]);
});

test('an offer that outlasts the day pays its own price and leaves the new one', async () => {
  const game = await goIn(101);
  const answers = holdVideos();
  await trade(5000);
  await trade(5000);
  await press('ExchangeHallSellOutView/btnVideo');
  // A video that was not watched to the end leaves the offer open and the asset unsold, so the
  // button can be pressed again.
  answers[0](false);
  expect([game.text('ExchangeHallSellOutView/labContent'), asset(5000).isHas]).toEqual(['20%', 1]);
  moveTo(125);
  await press('ExchangeHallSellOutView/btnVideo');
  answers[1](true);
  // The offer was made at 450 million, so it pays 450 × 1.2 = 540 million although the market now
  // stands at 125. The stored price stays at the new 625 million.
  expect([Math.round(gold()), qel.ExchangeHallMgr.getExchangeTime()]).toEqual([5.5e8 + 5.4e8, 1]);
  expect(prices(5000)).toEqual([6.25e8, 6.25e8]);
});

test('a video that answers after the plain sale sells nothing, not even what was bought again', async () => {
  await goIn(101);
  const answers = holdVideos();
  await trade(5000);
  await trade(5000);
  // The plain sale closes the offer while its video is still pending.
  await press('ExchangeHallSellOutView/btnVideo', 'ExchangeHallSellOutView/btnCancel');
  await trade(5000);
  answers[0](true);
  // The sale brought back 450 million and the second purchase spent it again. Selling at cost was
  // no profit, so the count is still 0.
  expect([Math.round(gold()), asset(5000).isHas, qel.ExchangeHallMgr.getExchangeTime()]).toEqual([5.5e8, 1, 0]);
});

test("four videos turn the tab's own market round, across restarts and days; later ones needn't", async () => {
  seed(1);
  const game = await goIn();
  await press('btnMine');
  expect(['asset5100', 'asset5000', 'btnMine/sprBgSelect'].map(game.isShown)).toEqual([true, false, true]);
  // The two other markets are cloned to show that videos on this tab leave them alone.
  const others = structuredClone([trends()[50], trends()[52]]);
  for (let i = 0; i < 4; i++) {
    const wasRising = game.isShown('arrowUp');
    await press('btnRefresh');
    expect(game.isShown('arrowUp')).toBe(!wasRising);
  }
  expect([trends()[50], trends()[52]]).toEqual(others);
  // what comes by itself is no video's
  qel.ExchangeHallMgr.updateExchangeHallInfo(50);
  expect(qel.ExchangeHallMgr.getChangeDescTime(50)).toBe(0);

  await restart(game);
  const draws = vi.spyOn(qel.ExchangeHallMgr, 'updateExchangeHallInfo');
  await game.run(288, 1);
  expect(draws.mock.calls).toEqual([[50], [51], [52]]);
  // The first market has used no video and the second all four; the count has outlived both the
  // restart and the new day's trend.
  expect([50, 51].map(type => qel.ExchangeHallMgr.isRandomChangeDesc(type))).toEqual([false, true]);
});

test('trends come by their weights, and prices stay within their ranges', async () => {
  await playHall({ task: 47 });
  seed(7);
  const seen: number[][] = [[], [], [], [], [], []];
  // The weights sum to 62, so 12,400 draws should give 200 for each unit of weight.
  for (let i = 0; i < 12_400; i++) {
    qel.ExchangeHallMgr.updateExchangeHallInfo(52);
    // The base of asset 5200 is 10^12, so dividing its price by 10^10 gives the percentage back.
    // Trend ids start at 1, hence the shift.
    seen[trends()[52].id - 1].push(Math.round(prices(5200)[0] / 1e10));
  }
  for (const [i, weight] of [1, 5, 25, 25, 5, 1].entries())
    expect(Math.abs(seen[i].length - 200 * weight)).toBeLessThan(3 * Math.sqrt(200 * weight));
  // Lowest and highest must equal the ends of each range, so both ends have to be drawn as well.
  expect(seen.map(all => `${Math.min(...all)}-${Math.max(...all)}`).join()).toBe(
    '85-90,90-95,95-99,101-110,110-120,120-130',
  );
});

test('the monkey trades', async () => {
  const game = await goRich(1e14);
  const monkey = new Monkey(dice(2));
  for (let round = 0; round < 8; round++) {
    // The monkey may have left the exchange in the round before, so it is opened again.
    if (!game.isShown('ExchangeHallView')) qel.PopupLemb.showView(ViewInfo.ExchangeHallView);
    await game.run(0.3);
    await monkey.play(20, 'btnClose');
  }
  await monkey.leave();
  // Makes sure that the random taps really led to profitable sales, as a run without faults alone
  // would not show that.
  expect(qel.ExchangeHallMgr.getExchangeTime()).toBeGreaterThan(0);
  expect(monkey.faults).toEqual([]);
});
