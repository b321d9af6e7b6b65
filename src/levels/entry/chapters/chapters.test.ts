/*
 * Tests the progress of chapters, the bundles of scenes, the orders of levels and the weekly best
 * time. Progress and best time are tested in a played hall, with a restart or a clock set by hand;
 * the other two call their objects directly.
 */
import { expect, test } from 'vitest';
import { clock } from '#engine';
import { qel } from '#framework';
import { expectErrors } from '../../../../tests/log.ts';
import { playHall, restart } from '../../../../tests/play.ts';
import { BaseLevelCfg } from './BaseLevelCfg.ts';
import { JiSuDataLemb } from './JiSuDataLemb.ts';
import { LevelOrder } from './LevelOrder.ts';
import { LevelUtils } from './LevelUtils.ts';

test('each chapter keeps its own level', async () => {
  const game = await playHall();
  qel.LevelLemb.setCurLevel(7);
  qel.LevelLemb.setCurGameId(4076);
  await game.run(0.1);
  await restart(game);
  // Chapter 4076 was never given a level and so reads 0, while chapter 1 keeps its 7 over the
  // restart.
  expect([qel.LevelLemb.getCurGameId(), qel.LevelLemb.getCurLevel(), qel.LevelLemb.getCurLevelByGameId(1)]).toEqual([
    4076, 0, 7,
  ]);
});

test.each([
  ['Level', 'Level1'],
  ['Level_1', 'Level1'],
  ['Level_fenk3_12', 'LevelFenk3'],
  ['LevelOxlo34_5', 'LevelGeniusPlov34'],
  ['LevelOxlo34', 'LevelKresk34'],
  ['LevelPirn1_46', 'LevelPirn1'],
  ['levelzz', 'levelzz'],
  ['Shop_1', null],
])('the scene %s lies in %s', (name, bundle) => {
  if (!bundle) expectErrors('非关卡名字');
  expect(LevelUtils.getLevelSceneBundleName(name)).toBe(bundle);
});

test('orders: the usual one, and none with a gap', () => {
  // Level 10 is the last of `run(19, 448, 8)`, 36 is the last name, and 37 is the first blank.
  expect([10, 36, 37].map(LevelOrder.getLevelClassFileByLevel)).toEqual(['LevelRusk19_455', 'LevelRusk_Test', ' ']);
  const chapters = new BaseLevelCfg();
  // Both chapters expect two levels; the second order below has only level 1 and is dropped.
  chapters.setLevelCountsByObj({ 1: 2, 2: 2 });
  expectErrors(/game 2 .*2 shut/, 'Wrong sorting');
  chapters.setChapterOrders({ 1: { 1: 'a', 2: 'b' }, 2: { 1: 'c' } });
  expect(Object.keys(chapters.getChapterOrders())).toEqual(['1']);
});

// In the second row the 50 was set on a clock in February. On the 14th it still beats 60, and on
// the 19th it has lapsed, so it counts for the week that ends on the 18th.
test("Wednesday's best time holds until Sunday night", async () => {
  await playHall();
  const best = JiSuDataLemb.getInstance();
  const offer = (day: number, hour: number, time: number) => {
    // Month 0 is January: day 7 is a Wednesday, day 11 that week's Sunday, and day 50 runs over
    // into 19 February.
    clock.byHand(new Date(2026, 0, day, hour).getTime());
    return best.updateBestResult(time);
  };
  // 40 beats 50, and 60 loses to it on Sunday at 23:00; one hour later the 40 has lapsed and 60 is
  // the best.
  expect([offer(7, 12, 50), offer(7, 13, 40), offer(11, 23, 60), offer(12, 0, 60)]).toEqual([true, true, false, true]);
  // the clock ran a month ahead and is set right
  expect([offer(50, 0, 50), offer(14, 0, 60), offer(19, 0, 60)]).toEqual([true, false, true]);
});
