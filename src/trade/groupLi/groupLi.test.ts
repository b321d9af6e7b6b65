/*
 * Plays the Li group's screen in a running game with presses and held fingers, and checks ranks,
 * Gold, buttons and the pot. goRich starts a hall with the given Gold and ranks, and goIn opens
 * the screen as well; the tests then act and read the outcome from the managers or from the nodes.
 * Where the end of a video matters, holdVideos keeps the answers back, so that a test can give
 * them when it likes.
 */
import { expect, test, vi } from 'vitest';
import { middleOf, ProgressBar, touch } from '#engine';
import { TrackSkeleton } from '#engine/skeleton';
import { qel, ViewInfo } from '#framework';
import { dice, Monkey } from '../../../tests/monkey.ts';
import { type Game, playHall, restart, until } from '../../../tests/play.ts';
import { press } from '../../../tests/player.ts';
import { record } from '../../../tests/saves.ts';
import { hearToasts } from '../../../tests/toasts.ts';
import { holdVideos } from '../../../tests/videos.ts';
import { GroupLiConst } from './GroupLiConst.ts';
import { pressIndustry, unlockIndustries } from './player.ts';

const gold = () => qel.ItemGameMgr.getItemAmount(1).getSimpleNumber();
const pot = () => qel.GroupLiMgr.getTotalSecIncome().getSimpleNumber();
const rank = (id = 1) => qel.GroupLiMgr.getRankById(id);
const buttons = (game: Game) =>
  ['btnTouZi', 'btnUpgrade', 'btnAdUpgrade', 'btnUpGrow'].filter(name => game.isShown(`industry1/${name}`)).join();

/**
 * With iq at 0 the prestige leaves incomes as they are, so the amounts expected below are plain
 * multiples of each industry's base.
 */
const goRich = async (money: number, rankMap = {}, task = 62) => {
  const storage = {
    GroupLiMgr: record('info', { rankMap }),
    IQMgr: record('info', { iq: 0 }),
    // all that the industries ask for but Gold
    CarModify: record('info', { modifyTimes: 30 }),
    ComposeNumberMgr: record('info', { score: 40 }),
    GraduateSchoolMgr: record('info', { passArr: [], passCount: 20 }),
  };
  const game = await playHall({ task, items: { 1: money }, storage });
  await press('btnGoout');
  return game;
};
const goIn = async (money: number, rankMap = {}) => {
  const game = await goRich(money, rankMap);
  await press('btnGroupLi');
  return game;
};
/**
 * The short run after the release gives the rows time to refill, as each starts a little later
 * than the one above it.
 */
const hold = async (game: Game, seconds: number) => {
  const finger = touch.press(middleOf(game.find('industry1/btnUpgrade')!));
  await game.run(seconds);
  finger.release();
  await game.run(0.2);
};

test('one 兆 buys the group, which ends task 60; its bookkeeper has not come yet', async () => {
  const game = await goRich(1e12, {}, 60);
  await press('btnGroupLi', 'btnSign');
  await until(() => qel.MainTaskMgr.isTaskFinish(60));
  qel.PopupLemb.showView(ViewInfo.GroupLiView);
  await game.run(0.5);
  expect(['GroupLiView', 'GroupLiView/woman'].map(game.isShown)).toEqual([true, false]);
});

// A score of 39, one below what is asked, keeps industry 4 shut, while the other four use up the
// 7e12 Gold exactly. Their ranks have to outlive the restart, for afterwards there is no Gold to
// buy them again, and the one missing point opens the last.
test('each industry opens by its own condition, and all five end task 62', async () => {
  const game = await goRich(7e12);
  qel.ComposeNumberMgr.setScore(39);
  await unlockIndustries();
  expect([gold(), ...[1, 2, 3, 4, 5].map(id => rank(id))]).toEqual([0, 1, 1, 1, 0, 1]);
  await restart(game);
  await press('btnGoout');
  expect(qel.MainTaskMgr.isTaskFinish(62)).toBe(false);
  qel.ComposeNumberMgr.addScore(1);
  await unlockIndustries();
  await until(() => qel.MainTaskMgr.isTaskFinish(62));
});

// One Gold below the price of 2e12. The single Gold added later reaches the padlock through the
// bag's event, without a press.
test('a locked button wears its padlock until the price is there, and says what is short', async () => {
  const game = await goIn(2e12 - 1);
  const toasts = hearToasts();
  await pressIndustry(1, 'btnTouZi');
  expect([toasts().length, rank(), game.isShown('industry1/nodeLocked')]).toEqual([1, 0, true]);
  qel.ItemGameMgr.requireAddItem(1, 1);
  await game.run(0.5);
  expect(game.isShown('industry1/nodeLocked')).toBe(false);
});

// Industry 3 costs no Gold and earns 5e7 a second, which is the 5000万 in the label. Industry 2
// asks for more than the 4.5e12 at hand and stays shut; industry 1 takes 2e12 and leaves 2.5e12.
test('an unlock wakes the picture, writes the income anew, and is paid once', async () => {
  const game = await goIn(4.5e12);
  const works = () => game.find('CheLiangGaiZhuang')!;
  const looks = () => [works().color, works().getComponent(TrackSkeleton)!.time > 0, game.text('labTopIncome')];
  expect(looks()).toEqual([0x404040, false, '收益:0/秒']);
  await pressIndustry(3, 'btnTouZi');
  expect(looks()).toEqual([0xffffff, true, '收益:5000万/秒']);
  await pressIndustry(2, 'btnTouZi');
  await pressIndustry(1, 'btnTouZi');
  expect([gold(), rank(1), rank(2), game.isShown('woman')]).toEqual([2.5e12, 1, 0, true]);
});

test('promotions multiply the income, and prestige reaches it with the next rank', async () => {
  await goRich(0);
  const { GroupLiMgr } = qel;
  // Each promotion multiplies what was reached one rank before: 19 × 5 = 95, 114 × 10 = 1140, 1159
  // × 20 = 23,180. The plain ranks between add 1 each, as from 20 to 39: 95 + 19 = 114.
  const factors = { 1: 1, 19: 19, 20: 95, 39: 114, 40: 1140, 60: 23_180, 80: 927_960, 99: 927_979, 100: 74_238_320 };
  // Industry 1 has a base of 1e7, so the division leaves its bare factor. Industry 2 has twice
  // that base and starts at 2.
  const factor = (id: number) => Math.round(GroupLiMgr.getSecIncomeById(id).getSimpleNumber() / 1e7);
  for (const [reached, wanted] of Object.entries(factors)) {
    GroupLiMgr.upgradeSuccess(1, Number(reached) - rank());
    expect(factor(1)).toBe(wanted);
  }
  GroupLiMgr.requireUnlock(2);
  vi.spyOn(qel.IQMgr, 'getCurrAdditionWithSelfRadio').mockReturnValue(3);
  // The tripled prestige is not seen yet, as the income was reckoned at the unlock. The next rank
  // reckons it again: base 2 × rank 2 × prestige 3 = 12.
  expect(factor(2)).toBe(2);
  GroupLiMgr.upgradeSuccess(2);
  expect(factor(2)).toBe(12);
});

// From rank 1 the next rank costs 4e11. With one Gold less the video gives the same rank and
// leaves the purse alone, and so does the promotion at 19, however much Gold there is. Rank 100 is
// the highest here and has no button.
test.each([
  [1, 4e11, 'btnUpgrade', 2, 0],
  [1, 4e11 - 1, 'btnAdUpgrade', 2, 4e11 - 1],
  [19, 1e15, 'btnUpGrow', 20, 1e15],
  [100, 1e15, '', 100, 1e15],
])('at rank %i with %d Gold there is "%s"', async (from, money, button, to, left) => {
  const game = await goIn(money, { 1: from });
  expect(buttons(game)).toBe(button);
  if (button) await pressIndustry(1, button);
  expect([game.text('industry1/labRank'), gold()]).toEqual([`等级${to}/100`, left]);
  expect(game.find('industry1/sprProRank')!.getComponent(ProgressBar)!.progress).toBe(to / 100);
});

// A short press buys one rank. A hold of a second waits 0.3 and then buys every 0.1, about seven
// ranks, with some room for timing. Four seconds would be enough for over thirty, but the
// promotion at 20 ends it at 19.
test('holding buys rank after rank, up to the promotion', async () => {
  const game = await goIn(1e15, { 1: 1 });
  touch.drag(game.find('industry1/btnUpgrade')!, { x: 0, y: 0 });
  await game.run(1);
  await hold(game, 0.2);
  expect(rank()).toBe(2);
  await hold(game, 1);
  expect(rank()).toBeOneOf([8, 9, 10]);
  await hold(game, 4);
  expect([rank(), buttons(game), game.text('industry1/labGrowMul')]).toEqual([19, 'btnUpGrow', '收益永久提升5倍']);
  await press('industry1/btnUpGrow');
  expect(rank()).toBe(20);
});

// 1e12 Gold pays for exactly two ranks, 4e11 and 6e11. The six seconds outlast the pause of three
// after a video, so it is the flag for the spent Gold that keeps a second video from being asked
// for.
test('a hold that ran out of Gold is over when more comes', async () => {
  const game = await goIn(1e12, { 1: 1 });
  const answers = holdVideos();
  await hold(game, 6);
  expect([rank(), gold(), answers.length < 2]).toEqual([3, 0, true]);
  qel.ItemGameMgr.requireAddItem(1, 1e13);
  await game.run(1);
  expect(rank()).toBe(3);
  await hold(game, 0.7);
  expect(rank()).toBeGreaterThan(4);
});

// The mocked answer claims a video without playing one, and Gold is plentiful, so nothing but the
// pause can stop the buying. The second press clears the flag of the first, yet still falls within
// the three seconds; the last hold starts after them.
test('for three seconds after a hold led to a video, holding buys nothing', async () => {
  const game = await goIn(1e15, { 1: 1 });
  vi.spyOn(qel.GroupLiMgr, 'requireUpgradeGoldWithAd').mockReturnValueOnce(GroupLiConst.UpgradeUseResource.Ad);
  for (let i = 0; i < 2; i++) await hold(game, 1);
  expect(rank()).toBe(1);
  await game.run(1.5);
  await hold(game, 1);
  expect(rank()).toBeGreaterThan(2);
});

// Three videos are asked for before any has ended. The first late answer raises the rank, and the
// second finds that the next rank is of the other kind, or that there is none, and does nothing.
// Both arrive with the screen closed, as the manager handles them and not the row.
test.each([
  [18, 'btnAdUpgrade', 19],
  [19, 'btnUpGrow', 20],
  [99, 'btnUpGrow', 100],
])('at rank %i a refused video brings nothing, and two late ones a single rank', async (from, button, to) => {
  await goIn(0, { 1: from });
  const answers = holdVideos();
  for (let i = 0; i < 3; i++) await pressIndustry(1, button);
  answers[0](false);
  expect(rank()).toBe(from);
  await press('GroupLiView/btnClose');
  for (const answer of answers.slice(1)) answer(true);
  expect(rank()).toBe(to);
});

// Industry 1 earns 2 × 1e7 and industry 2 earns 2e7, together 4e7 for the one tick that follows
// the hour. The purse refuses once, and the pot has to be whole for the tap that comes next.
test('the pot grows by a second after a long sleep, and is emptied only into the purse', async () => {
  const game = await goRich(0, { 1: 2, 2: 1 });
  const before = pot();
  await game.run(3600, 3600);
  expect(Math.round(pot() - before)).toBe(4e7);
  vi.spyOn(qel.ItemGameMgr, 'requireAddItem').mockReturnValueOnce(false);
  qel.GroupLiMgr.requireAcceptTotalSecIncome();
  const waiting = pot();
  expect(waiting).toBeGreaterThan(0);
  await game.tap('btnGroupLiSecIncome');
  expect([gold(), pot()]).toEqual([waiting, 0]);
});

// Rank 17 lies shortly before the promotion at 20, so random touches can meet both plain upgrades
// and a promotion. The screen is opened again whenever a touch has closed it.
test('the monkey invests', async () => {
  const game = await goRich(4e13, { 1: 17 });
  const monkey = new Monkey(dice(5));
  // one touch at a time, so that it doesn't stray into the hall
  for (let round = 0; round < 120; round++) {
    if (!game.isShown('GroupLiView')) await press('btnGroupLi');
    await monkey.play(0.001, 'btnSure');
    await game.run(0.4);
  }
  await monkey.leave();
  expect(rank()).toBeGreaterThan(17);
  expect(monkey.faults).toEqual([]);
});
