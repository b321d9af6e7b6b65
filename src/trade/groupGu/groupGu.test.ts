/*
 * Plays the negotiation through the game's own screens and checks it against the manager's record,
 * the purse and the texts shown. Most tests start from a saved record handed to goIn or midTalk,
 * which open the boardroom or a running talk, so a state deep in a talk needs no play to reach.
 * Time is moved by game.run, and videos are held back where the moment of their answer matters.
 * Amounts are counted in yi.
 */
import { expect, test, vi } from 'vitest';
import { clock } from '#engine';
import { GBigNum, qel, TipsUtils, tbl, ViewInfo } from '#framework';
import { expectErrors } from '../../../tests/log.ts';
import { dice, Monkey } from '../../../tests/monkey.ts';
import { type Game, playHall, restart, until } from '../../../tests/play.ts';
import { press } from '../../../tests/player.ts';
import { record } from '../../../tests/saves.ts';
import { holdVideos } from '../../../tests/videos.ts';
import { inRowOf, raiseStakes, startTalk, takeOver } from './player.ts';

const Gold = 1;
/**
 * A hundred million, the unit 亿 in which the screens write large sums.
 */
const yi = 1e8;
const gold = () => qel.ItemGameMgr.getItemAmount(Gold).getSimpleNumber();
const pot = () => qel.GroupGuMgr.getTotalSecIncome().getSimpleNumber();
const progress = (id: number) => qel.GroupGuMgr.getProgressByPartnerId(id);
const events = () => qel.GroupGuMgr.getEventTextConfigList();
const shown = (game: Game, ...paths: string[]) => paths.filter(game.isShown);

/**
 * Each button is pressed only if it shows, so this works from the home screen, from halfway, or
 * from the district itself.
 */
const toDistrict = async (game: Game) => {
  if (game.isShown('btnGoout')) await press('btnGoout');
  if (game.isShown('btnRich')) await press('btnRich');
  return game;
};
const goIn = async (info: object = {}, money = 100 * yi) => {
  const storage = { GroupGuMgr: record('info', info) };
  const game = await toDistrict(await playHall({ task: 49, items: { [Gold]: money }, storage }));
  await press('btnGroupGu');
  return game;
};
/** In a talk with partner 5 whose free events are over: a fall, a rumour, and the newest a rise. */
const midTalk = async (more: object = {}, money?: number) => {
  const curTalkingEventInfoList = [
    [104, -3.456, 0],
    [162, 0, 1],
    [135, 5, 2],
  ];
  // At 110 seconds with all three free events counted, the talk has 70 of its 180 seconds left and
  // brings nothing unasked.
  const talk = { talkingIdList: [5], talkingTime: 110, freeEventTimes: 3, talkingProgress: [[5, 50]] };
  const game = await goIn({ ...talk, curTalkingEventInfoList, ...more }, money);
  await press(inRowOf(5, 'nodeTalking'));
  return game;
};

test('four talks end task 49, and the group earns by the share', async () => {
  const game = await toDistrict(await playHall({ task: 49, items: { [Gold]: 17 * yi } }));
  await takeOver(60);
  await until(() => qel.MainTaskMgr.isTaskFinish(49));
  // The rate isn't saved, so after the restart it can be right only if it was worked out again
  // from the saved share.
  await restart(game);
  expect(qel.GroupGuMgr.getMyStockPrecent()).toBe(0.69);
  expect(qel.GroupGuMgr.getSecIncomeCache().getSimpleNumber()).toBeCloseTo(0.69 * yi);
});

// With no partner left to lead, the top of the boardroom has to show the player as chairman with
// the whole group and its full income.
test('the chairman falls last, which ends task 51', async () => {
  const game = await toDistrict(await playHall({ task: 51, items: { [Gold]: 50 * yi } }));
  await takeOver(100);
  await until(() => qel.MainTaskMgr.isTaskFinish(51));
  qel.PopupLemb.showView(ViewInfo.GroupGuView);
  await game.run(0.6);
  expect(['labLeaderName', 'labTopStockPrecent', 'labTopCtrlPrecent', 'labTopIncome'].map(game.text)).toEqual([
    '董事长:顾冬生',
    '100%',
    '(控股:100%)',
    '收益:1亿/秒',
  ]);
  expect(shown(game, 'nodeLeaderMy', 'nodeLeaderOther', 'btnTopCtrl', 'btnTopTalk')).toEqual([
    'nodeLeaderMy',
    'btnTopCtrl',
  ]);
});

// Each row gives the partner, the saved record, the money in yi and the one toast expected. The
// last shows the order of the tests: partner 3 is also short of share, as in the first row, but
// the running talk is named first. In the third, 1 yi falls short of partner 4's fee of 2.
test.each([
  [3, {}, 100, '股权达到10%，可对该股东发起谈判'],
  [1, { controlIdList: [2, 3, 4] }, 100, '股权达到60%，可对该股东发起谈判'],
  [4, {}, 1, '钱不够，可以去资产交易所看看'],
  [3, { talkingIdList: [5] }, 100, '正在和其他股东谈判，专注些吧'],
])('a refused talk with partner %i costs nothing: %j', async (id, info, money, toast) => {
  const game = await goIn(info, money * yi);
  const tips = vi.spyOn(TipsUtils, 'showTips');
  await startTalk(id);
  expect([tips.mock.calls, gold(), game.isShown('GroupGuView')]).toEqual([[[toast]], money * yi, true]);
});

test('a fee is saved with its talk, which brings three free events across a restart and runs out', async () => {
  const first = await goIn({ talkingProgress: [[4, 50]] });
  await first.tap(inRowOf(4, 'btnTalk'));
  const game = await toDistrict(await restart(first));
  // The fee of 2 yi is gone, the talk is still on, and the event due at second 0 has already come.
  expect([gold(), qel.GroupGuMgr.isTalking(4), events().length]).toEqual([98 * yi, true, 1]);
  await press('btnGroupGu');
  expect(game.text(inRowOf(4, 'labCountDown'))).toMatch(/^02:5\d$/);
  await press(inRowOf(4, 'nodeTalking'));
  // The second and third events come at 50 and 100 seconds; the next 50 bring none. The 30 seconds
  // that follow complete the 180 and end the talk.
  for (const count of [2, 3, 3]) {
    await game.run(50, 1);
    expect(events().length).toBe(count);
  }
  const reached = progress(4);
  await game.run(30, 1);
  expect(shown(game, 'btnPay', 'btnAd', 'btnAction', 'btnFinish')).toEqual(['btnFinish']);
  expect(game.text('labRemainTime')).toBe('0秒');
  await press('btnFinish');
  // The progress made outlives the lost talk, and the partner can be approached again.
  expect([progress(4), qel.GroupGuMgr.isControl(4), game.isShown(inRowOf(4, 'btnTalk'))]).toEqual([
    reached,
    false,
    true,
  ]);
});

test('a won talk waits past its end for the takeover', async () => {
  const game = await midTalk({ talkingProgress: [[5, 90]] });
  await raiseStakes();
  // From 110 this goes far past 180, where a talk short of the goal would have been cleared away.
  await game.run(200, 1);
  expect([progress(5), shown(game, 'btnPay', 'labRemainTime', 'btnFinish')]).toEqual([100, ['btnFinish']]);
  await press('GroupGuTalkView/btnClose');
  await press(inRowOf(5, 'btnFinish'), 'GroupGuTalkView/btnFinish', 'WarnView/btnSure');
  expect([game.isShown(inRowOf(5, 'nodeCtrl')), game.text(inRowOf(5, 'labStockPrecent'))]).toEqual([true, '0%']);
  // Partner 5 holds 10%, and a tenth of the 1亿 that the whole group earns is 1000万.
  expect(game.text('labTopIncome')).toBe('收益:1000万/秒');
});

test('events read newest first, and a rumour pays once, for a watched video', async () => {
  const game = await midTalk();
  expect(game.text('labRichCommonFirst')).toContain('<color=#de5a39>(完成进度+5.00)');
  expect(game.text('labRichCommon')).toContain('<color=#5fb858>(完成进度-3.46)');
  expect(game.find('labNewMess')!.parent).toBe(game.find('GroupGuTalkView/content')!.children[0]);
  const answers = holdVideos();
  // Three taps on the held dialog ask for three videos. The first is refused and changes nothing,
  // the second resolves the rumour for 6 to 8, and the third finds it resolved, so 50 becomes
  // about 57 and not 64.
  await press('btnAction', 'btnSure', 'btnSure', 'btnSure');
  answers[0](false);
  expect(progress(5)).toBe(50);
  answers[1](true);
  answers[2](true);
  await game.run(0.6);
  expect(Math.abs(progress(5) - 57)).toBeLessThanOrEqual(1);
  expect(shown(game, 'GroupGuEventView', 'btnAction', 'labNewMess')).toEqual([]);
  // Videos bring only events that add, so the one rumour from the start stays the only one.
  for (let i = 0; i < 9; i++) qel.GroupGuMgr.requirePayEventAd();
  expect(events().filter(event => event.isActionBtn)).toHaveLength(1);
});

test('videos that answer after their talk change nothing, not even the next talk', async () => {
  const game = await midTalk();
  const answers = holdVideos();
  await press('btnAd', 'btnAction', 'btnSure');
  // 80 seconds on from 110 the talk has run out, with both videos still unanswered.
  await game.run(80, 1);
  for (const answer of answers) answer(true);
  expect(progress(5)).toBe(50);
  await press('btnFinish');
  await startTalk(5);
  // Lets the new talk's first free event come before the state is noted, so that a difference
  // could come only from the late answers. The partner is the same on purpose: his id couldn't
  // tell the two talks apart.
  await game.run(1);
  const before = [progress(5), events()];
  for (const answer of answers) answer(true);
  expect([progress(5), events()]).toEqual(before);
});

test('a bought event costs the fee: not in haste, not on credit, not without a talk', async () => {
  const game = await midTalk({}, 2.5 * yi);
  const tips = vi.spyOn(TipsUtils, 'showTips');
  await game.tap('btnPay');
  // This tap follows the paid one too closely and costs nothing, so one fee of 1 yi is gone from
  // 2.5.
  await press('btnPay');
  expect([tips.mock.calls, gold()]).toEqual([[['别急，再等一会就好']], 1.5 * yi]);
  clock.setDate(clock.now() - 3_600_000);
  // The date has gone back an hour, yet the first tap pays. The second finds 0.5 yi, less than the
  // fee. Three events from the start and two bought ones make five.
  await press('btnPay', 'btnPay');
  expect([events().length, gold()]).toEqual([5, 0.5 * yi]);
  await game.run(80, 1);
  // Brings the purse to 1.5 yi, enough for the fee, so that only the missing talk can be the
  // reason for the refusal.
  qel.ItemGameMgr.requireAddItem(Gold, yi);
  expectErrors(/没有在和该股东谈判/);
  qel.GroupGuMgr.requirePayEvent(5);
  expect(gold()).toBe(1.5 * yi);
});

// The weights are summed by event type, in the order 1, 2, 3. For partner 5 they total 190, so
// about 0.342, 0.342 and 0.316 of the events should be of each type.
test.each([
  [5, [65, 65, 60]],
  [1, [80, 80, 60]],
])('the events of partner %i come by their weights', async (id, weights) => {
  await goIn({ talkingIdList: [id] });
  vi.spyOn(Math, 'random').mockImplementation(dice(3));
  for (let i = 0; i < 10_000; i++) qel.GroupGuMgr._triggerRandomEventByEventTypeList([1, 2, 3]);
  const rows = events().map(event => tbl.GroupGuEventTable.findById(event.id)!);
  const total = weights[0] + weights[1] + weights[2];
  for (const [i, weight] of weights.entries())
    expect(Math.abs(rows.filter(row => row.eventType === i + 1).length / rows.length - weight / total)).toBeLessThan(
      0.025,
    );
  // Group 2 is among the chairman's event groups and not among partner 5's.
  expect(rows.some(row => row.groupId === 2)).toBe(id === 1);
});

test('steps shrink toward the goal, except those of videos', async () => {
  await goIn();
  vi.spyOn(Math, 'random').mockImplementation(dice(5));
  // Gives the smallest and largest of 200 steps, rounded, as one short text.
  const spanOf = (event: number, at: number, isRewarded = false) => {
    const row = tbl.GroupGuEventTable.findById(event)!;
    const steps = Array.from({ length: 200 }, () => qel.GroupGuMgr.getEventWillChangeProcess(row, at, isRewarded));
    return [Math.min(...steps), Math.max(...steps)].map(Math.round).join(' ');
  };
  expect([29.9, 30, 60, 90].map(at => spanOf(131, at))).toEqual(['4 6', '3 5', '1 4', '1 2']);
  // A progress below 0 takes the lowest band, here with the sign of a fall. At 95 a video's event
  // and a rumour both get 6 to 8, where an ordinary step would be 1 to 2.
  expect([spanOf(100, -1), spanOf(131, 95, true), spanOf(161, 95)]).toEqual(['-6 -4', '6 8', '6 8']);
});

test('the pot grows by the second, not by a sleep, and stays when the purse refuses it', async () => {
  const game = await goIn({ controlIdList: [5, 4] }, 0);
  const before = pot();
  // One tick of an hour and three of a second make four ticks. Partners 4 and 5 hold 25% together,
  // so the pot gains 4 × 0.25 yi.
  await game.run(3600, 3600);
  await game.run(3, 1);
  expect(pot() - before).toBeCloseTo(4 * 0.25 * yi);
  const full = pot();
  qel.GroupGuMgr.requireAcceptTotalSecIncome();
  expect([gold(), pot()]).toEqual([full, 0]);

  // A pot too large for the purse: the payment is refused, so the gold stays at 0 and the pot
  // compares equal to what it was.
  await goIn({ secIncome: { num: 1, pow: 900 } }, 0);
  qel.GroupGuMgr.requireAcceptTotalSecIncome();
  expect([gold(), qel.GroupGuMgr.getTotalSecIncome().warNum(new GBigNum(1, 900))]).toEqual([0, 0]);
});

test('the monkey negotiates', async () => {
  const game = await goIn({
    talkingProgress: [
      [4, 90],
      [5, 90],
    ],
  });
  const monkey = new Monkey(dice(2));
  for (let round = 0; round < 12; round++) {
    // Opens the boardroom again whenever the random taps have left both negotiation screens.
    if (!shown(game, 'GroupGuView', 'GroupGuTalkView').length) qel.PopupLemb.showView(ViewInfo.GroupGuView);
    await game.run(0.5);
    await monkey.play(25, round % 3 ? 'btnClose' : '');
  }
  await monkey.leave();
  // Partners 4 and 5 start at 90, so a few rises win them, and at least one takeover has to come
  // of it.
  expect(qel.GroupGuMgr.getMyStockPrecent()).toBeGreaterThan(0);
  expect(monkey.faults).toEqual([]);
});
