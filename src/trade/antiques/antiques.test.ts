/*
 * Plays the antiques shop and the appraisal through the real screens, mostly by pressing buttons
 * and reading labels, and checks the managers' state beside them. The helpers prepare a saved game
 * with a known shelf and purse, so that prices and payouts can be stated exactly. Appraisal tests
 * also fix whether the piece is real and hold back the video callbacks, which lets a test answer
 * them late, twice or with a refusal. Later tests compare thousands of draws with expected ranges
 * and let random play look for faults.
 */
import { expect, test, vi } from 'vitest';
import { GBigNum, GMOldStuffChanceType, qel, TipsUtils, tbl, WEvent } from '#framework';
import { AdConst } from '#host';
import { dice, Monkey } from '../../../tests/monkey.ts';
import { type Game, playHall, restart } from '../../../tests/play.ts';
import { isShown, press, run, text } from '../../../tests/player.ts';
import { record } from '../../../tests/saves.ts';
import { sellToBuyer } from '../collector/player.ts';
import { brushAntique, buyAntique, collectAntiques } from './player.ts';

const Gold = 1;
const { Real, Fake } = GMOldStuffChanceType;
const held = (id = Gold) => qel.ItemGameMgr.getItemAmount(id).getSimpleNumber();
const shelf = () => qel.OldStuffMgr.getStuffInfoList().map(({ id }) => id);
/**
 * Steps count from 1 and sides from 0, so bid(3, 0) is the first appraiser's second offer.
 */
const bid = (step: number, side: number) =>
  GBigNum.initWithMathPowNumber(qel.OldStuffCheckUpMgr.getCheckUpStuffInfo()!.goodInfoList[step - 1][side].price);

const enter = async (gold: number, selectOldStuffIdList?: (number | null)[]): Promise<Game> => {
  // Without a list there is no record to load, and the shop fills its own shelf on entry.
  const storage = selectOldStuffIdList && { OldStuffMgr: record('OldStuffMgr_info', { selectOldStuffIdList }) };
  const game = await playHall({ task: 44, items: { [Gold]: gold }, storage });
  await press('btnGoout', 'btnRich', 'btnOldStuff');
  return game;
};
/** With the last Gold, 1亿 for the sceptre. Videos wait for their answers. */
const appraise = async (chance: number) => {
  // Antique 4 costs exactly the 1e8 in the purse, which leaves 0, so whatever is held later is the
  // payout.
  await enter(1e8, [4, 1, 2]);
  vi.spyOn(qel.GMCtrl, 'getVal').mockReturnValue(chance);
  // The video request is swallowed and its callback stays in the recorded calls, for answer to
  // invoke.
  const videos = vi.spyOn(qel.AdLemb, 'requireShowVideoAd').mockImplementation(() => {});
  await buyAntique(0);
  const answer = async (isRewarded = true, index = -1) => {
    // An index of -1 picks the latest request; 0 and up pick them in the order they were made.
    videos.mock.calls.at(index)![0].callback!(isRewarded);
    await run(1);
  };
  return { answer, lastVideo: () => videos.mock.lastCall![0].type };
};

test('the five antiques are found by touch, and pay for the research centre of task 44', async () => {
  vi.spyOn(Math, 'random').mockImplementation(dice(5));
  await playHall({ task: 44, items: { [Gold]: 3e9 } });
  await press('btnGoout', 'btnRich');
  await collectAntiques();
  // One of each antique must be in the bag, since the sale below hands over all five.
  expect([560, 561, 562, 563, 564].map(held)).toEqual([1, 1, 1, 1, 1]);
  await press('btnOutside');
  await sellToBuyer(5);
  expect(held()).toBeGreaterThan(88e8);
}, 60_000);

test('a new shelf has three different ones; the keeper answers each look, and too little Gold buys nothing', async () => {
  await enter(1);
  const before = shelf();
  // Sold slots would be null and are dropped, so a size of 3 proves a full shelf without
  // duplicates.
  expect(new Set(before.filter(Boolean)).size).toBe(3);
  expect(text('labWord')).toBe('诚信经营，童叟无欺！');
  await press('btnSelectStuff3');
  expect(text('labWord')).toBe('不买就不要乱摸！');
  expect([0, 1, 2].map(i => isShown(`stuffPos${i}/sprOutLine`))).toEqual([false, false, true]);
  const short = vi.fn();
  qel.EventLemb.eventOn(WEvent.GoldNotEnough, short);
  // Pressing the buy button also moves the selection to the second slot, which is why the keeper's
  // words change although nothing is sold.
  await buyAntique(1);
  expect([text('labWord'), shelf(), held(), short.mock.calls.length]).toEqual(['这个好，买个试试嘛！', before, 1, 1]);
});

test('the time runs only for an empty shelf, survives a restart, and refills the open shop', async () => {
  const game = await enter(1e8, [null, 1, 2]);
  // Slot 0 is empty, so the selection starts at slot 1 and the keeper opens with his second line.
  expect([isShown('stuffBtn0'), text('stuffBtn1'), text('labWord')]).toEqual([false, '4000万', '这个好，买个试试嘛！']);
  await buyAntique(1);
  await press('OldStuffCheckUpView/btnClose');
  await run(30, 1);
  // 1e8 less 4000万 leaves 6e7. The 30 seconds took nothing off the 1200, because antique 2 still
  // stands there.
  expect([shelf(), held(), qel.OldStuffMgr.getRemainCoolDownTime()]).toEqual([[null, null, 2], 6e7, 1200]);
  await buyAntique(2);
  await run(100, 1);
  await restart(game);
  await press('btnGoout', 'btnRich', 'btnOldStuff');
  const left = qel.OldStuffMgr.getRemainCoolDownTime()!;
  // 1200 less the 100 seconds played is 1100; the margin, 1091 to 1099, leaves room for the
  // seconds spent on restarting and walking back.
  expect(Math.abs(left - 1095)).toBeLessThan(5);
  await run(left - 10, 1);
  // The label has its own one-second schedule and may trail the manager by a tick.
  expect(['10', '11']).toContain(text('labTime'));
  await run(10, 1);
  // The count has reached 0 here, but the refill belongs to the next tick.
  expect(qel.OldStuffMgr.hasOldStuff()).toBe(false);
  await run(1, 1);
  expect([isShown('labTime'), isShown('stuffBtn0'), qel.OldStuffMgr.getRemainCoolDownTime()]).toEqual([
    false,
    true,
    null,
  ]);
});

// Both refills come before any antique has loaded, so loads of the first shelf end after the
// second one is set.
test('two refills at once leave one antique on each stand', async () => {
  const game = await enter(0);
  qel.OldStuffMgr.requireOldStuffFastBuy();
  qel.OldStuffMgr.requireOldStuffFastBuy();
  await run(1);
  const standing = [0, 1, 2].map(i => game.find(`stuffPos${i}`)!.children.map(node => node.name));
  expect(standing).toEqual(shelf().map(id => [`OldStuff${id}`]));
});

test('the appraisers take turns; a tap in between only asks to wait', async () => {
  await appraise(Real);
  const tips = vi.spyOn(TipsUtils, 'showTips');
  const { wordIdList } = qel.OldStuffCheckUpMgr.getCheckUpStuffInfo()!;
  expect([text('labBuyPrice'), text('labPrice')]).toEqual(['1亿', '0']);
  for (const step of [1, 2, 3, 4]) {
    // The sides alternate 0, 1, 0, 1 over the four steps.
    const side = (step - 1) % 2;
    expect([isShown('btnPreResult'), isShown(`nodeCenter/spr${step}`)]).toEqual([step > 2, true]);
    await press('btnClickWash', 'btnClickWash');
    await run(0.6);
    expect(text(`People${side + 1}/labTalk`)).toBe(tbl.OldStuffWordTable.findById(wordIdList[step - 1][side])!.word);
    await press('btnClickWash');
    await run(0.3);
    expect(text(`People${side + 1}/labTalk`)).toBe(`出价:${bid(step, side).formatString()}`);
    expect([isShown('sprUp') !== isShown('sprDown'), isShown(`nodeCenter/spr${step}`)]).toEqual([true, false]);
    // The first bid has nothing before it and counts as a rise; later ones compare with the other
    // appraiser's bid, for example step 3 side 0 with step 2 side 1.
    expect(isShown('sprUp')).toBe(step === 1 || bid(step, side).warNum(bid(step - 1, 1 - side)) > 0);
    await run(2.5);
    // After the fourth bid the result opens instead, and its own label is checked at the end.
    if (step < 4) expect(text('labPrice')).toBe(bid(step, side).formatString());
  }
  // Twelve taps over the four steps must produce exactly four tips.
  expect(tips.mock.calls.map(([tip]) => tip)).toEqual(Array(4).fill('请等待专家完成鉴定，再进行操作'));
  expect(text('labUpPrice')).toBe(bid(4, 1).formatString());
});

const { OldStuffRealSell, OldStuffFakeSell } = AdConst.Type;
// The columns are name, layers brushed, button, multiple of the last bid, real or fake, the offer
// shown, and the video needed, null for none. The last row settles a fake after three layers, and
// it still sells like a real one.
test.each([
  ['玉如意', 4, 'btnGetIt', 1, Real, '3倍收益', null],
  ['玉如意', 4, 'btnDouble', 3, Real, '3倍收益', OldStuffRealSell],
  ['玉如意', 2, 'btnInBag', 0, Real, '3倍收益', null],
  ['牙刷', 4, 'btnDouble', 100, Fake, '百倍赔偿', OldStuffFakeSell],
  ['牙刷', 3, 'btnDouble', 3, Fake, '3倍收益', OldStuffRealSell],
])('%s after %i steps: %s pays %i times the last bid', async (name, steps, button, times, chance, offer, video) => {
  const { answer, lastVideo } = await appraise(chance);
  await brushAntique(steps);
  // the estimate stays this antique's
  vi.spyOn(qel.OldStuffMgr, 'getAllOldStuffIdList').mockReturnValue([1, 2, 3]);
  if (steps < 4) {
    await press('btnPreResult');
    // A refused video must leave the result closed; the same request is then answered again with a
    // reward.
    await answer(false);
    expect(isShown('labUpPrice')).toBe(false);
    // The new shelf is drawn from 1, 2 and 3, so antique 4 is gone from it while its result is
    // still to be shown.
    qel.OldStuffMgr.requireOldStuffFastBuy();
    await answer();
  }
  const isReal = chance === Real;
  // Base price 1亿: a real one is estimated at twice that, 2亿, a fake at 0.02 of it, 200万.
  expect(
    ['labName', 'labMarketPrice', 'labMultipleIncome'].map(label => text(`OldStuffCheckUpResultUI/${label}`)),
  ).toEqual([name, isReal ? '2亿' : '200万', offer]);
  expect(['btnInBag', 'sprLightReal', 'nodeCenter/sprReal', 'nodeCenter/spr4'].map(isShown)).toEqual([
    isReal,
    isReal,
    isReal,
    false,
  ]);
  await press(button);
  if (video) {
    expect(lastVideo()).toBe(video);
    await answer();
  }
  // A precision of -3 tolerates a difference below 500, enough for rounding in the big numbers.
  expect(held()).toBeCloseTo(bid(steps, (steps - 1) % 2).getSimpleNumber() * times, -3);
  // A multiple of 0 means the piece was kept, so one of item 563 is expected then and none
  // otherwise.
  expect([held(563), isShown('OldStuffCheckUpView'), isShown('stuffBtn1')]).toEqual([+!times, false, true]);
});

test.each(['btnGetIt', 'btnInBag', 'OldStuffCheckUpView/btnClose'])(
  'videos that answer after %s change nothing',
  async button => {
    const { answer } = await appraise(Real);
    await brushAntique(2);
    await press('btnPreResult');
    await brushAntique(2);
    await press('btnDouble', button);
    // Pays for the 4000万 antique in slot 1, so a second appraisal is open when the old videos
    // answer.
    qel.ItemGameMgr.requireAddItem(Gold, 4e7);
    await buyAntique(1);
    const gold = held();
    // Request 0 was for the early result, request 1 for the multiplied sale; both belong to the
    // appraisal already closed.
    await answer(true, 0);
    await answer(true, 1);
    expect([held(), isShown('btnClickWash'), isShown('labUpPrice')]).toEqual([gold, true, false]);
  },
);

test('one in four is real, and bids and remarks follow the tables', async () => {
  await playHall({ storage: { OldStuffMgr: record('OldStuffMgr_info', { selectOldStuffId: 4 }) } });
  vi.spyOn(Math, 'random').mockImplementation(dice(1));
  const all = Array.from({ length: 3000 }, () => {
    qel.OldStuffCheckUpMgr.requireCheckUpInfo();
    return qel.OldStuffCheckUpMgr.getCheckUpStuffInfo()!;
  });
  const [real, fake] = [true, false].map(isReal => all.filter(info => info.isReal === isReal));
  // With 3000 draws the standard deviation of the share is about 0.008, so 0.03 leaves ample room.
  expect(Math.abs(real.length / all.length - 0.25)).toBeLessThan(0.03);
  for (const [infos, step, isDefective, share, low, high, firstWord] of [
    [all, 1, false, 1, 0.8, 1, 0],
    [all, 2, false, 1, 1, 1.2, 0],
    [all, 3, true, 0.5, 0.9, 1.1, 100],
    [real, 4, true, 0.7, 1.5, 1.8, 100],
    [real, 4, false, 0.3, 1.7, 2, 0],
    [fake, 4, true, 1, 0.01, 0.02, 200],
  ] as const) {
    const hits = infos.filter(info => info.goodInfoList[step - 1][0].isDefective === isDefective);
    expect(hits.length / infos.length).toBeCloseTo(share, 1);
    const factors = hits.flatMap(info =>
      info.goodInfoList[step - 1].map(({ price }) => price.num * 10 ** (price.pow - 8)),
    );
    // Dividing by the bound makes the tolerance relative, so it is as strict for 0.01 as for 1.8.
    expect(Math.min(...factors) / low).toBeCloseTo(1, 1);
    expect(Math.max(...factors) / high).toBeCloseTo(1, 1);
    const words = hits.map(info => info.wordIdList[step - 1]);
    // Collects offenders: pairs with the same remark twice, or an id outside its block of a
    // hundred, as 157 belongs to 100.
    expect(words.filter(([a, b]) => a === b || [a, b].some(id => id - (id % 100) !== firstWord))).toEqual([]);
  }
});

test('the monkey buys and appraises, and finds its way out', async () => {
  vi.spyOn(Math, 'random').mockImplementation(dice(3));
  await enter(5e9);
  const monkey = new Monkey(dice(3));
  await monkey.play(400, 'btnClose');
  // Purchases count as soon as they are paid, so this proves that more than two went through.
  expect(qel.OldStuffMgr.getFinishOldStuffTimes()).toBeGreaterThan(2);
  await monkey.play(30);
  await monkey.leave();
  expect(monkey.faults).toEqual([]);
}, 60_000);
