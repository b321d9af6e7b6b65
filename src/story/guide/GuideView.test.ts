/*
 * Plays the guide from outside: playHall starts the game from a save that names a guide step, taps
 * drive the screens, and the expectations read the screen and the managers. followHand answers the
 * name of what took the tap at the hand, so one comparison checks both where the hand points and
 * that a touch gets through there. The waits with run matter, because popups take time to open and
 * close and the guide looks at its target once a frame.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { searchForTheList } from '#activities/searches/player.ts';
import { middleOf, screen, touch } from '#engine';
import { ItemConst, qel, ViewInfo } from '#framework';
import { listAtStall } from '#trade/stall/player.ts';
import { expectErrors } from '../../../tests/log.ts';
import { playHall, restart, until } from '../../../tests/play.ts';
import { find, isShown, run, tap, text } from '../../../tests/player.ts';
import { followHand } from './player.ts';

const { LightGlass, Vase } = ItemConst.ItemId;
const toStore = { task: 2, guide: 203 };
/**
 * The watch must be in the save: at step 304 without it the hand goes back to btnVase, as a case
 * below shows.
 */
const toStall = { task: 4, guide: 304, items: { [Vase]: 1 } };

test('the cover lets only the target be touched, and says why', async () => {
  await playHall(toStore);
  expect(touch.tap(find('btnBag')!).owners[0].name).toBe('sprTouchBlack');
  await run(0.3);
  expect(isShown('BagView')).toBe(false);
  expect(text('Toast')).toContain('购买柴火');
  expect(qel.GuideShakeMgr.checkNodeCanShake(find('btnGoout')!)).toBe(false);
  expect(await followHand()).toBe('btnGoout');
  // The tap ends the step, and guideStopShake sets the angle back to 0; a button left tilted would
  // show here.
  expect(find('btnGoout')!.angle).toBe(0);
});

test('the hand stays on its target when the window changes', async () => {
  const { width, height } = screen;
  onTestFinished(() => screen.resize(width, height));
  await playHall(toStore);
  await followHand();
  await run(1);
  for (const [width, height] of [
    [390, 844],
    [820, 1180],
  ]) {
    screen.resize(width, height);
    // Some frames must pass first, since the hand is moved only in lateUpdate.
    await run(0.1);
    const [hand, door] = [find('guideHand')!.worldPosition, middleOf(find('btnStore')!)];
    expect(Math.hypot(hand.x - door.x, hand.y - door.y)).toBeLessThan(1);
  }
  expect(await followHand()).toBe('btnStore');
});

test('the cover makes way for a popup, comes back after it, and goes with a hidden target', async () => {
  await playHall(toStore);
  qel.PopupLemb.show(ViewInfo.StoryTipView, '');
  await run(0.5);
  tap('StoryTipView/btnSure');
  await run(0.6);
  expect(isShown('sprTouchBlack')).toBe(true);
  // An inactive target makes the next playGuide close the popup, which also takes the button off
  // the shaken list.
  find('btnGoout')!.active = false;
  await run(0.1);
  expect(isShown('GuideView')).toBe(false);
  expect(qel.GuideShakeMgr.checkCanShake()).toBe(true);
});

test('who thinks better of buying the firewood is led to it again', async () => {
  await playHall(toStore);
  // Three taps: btnGoout (203), btnStore (204), then the firewood on the shelf (205), which opens
  // StoreBuyGoodView.
  for (let step = 0; step < 3; step++) await followHand();
  tap('StoreBuyGoodView/btnClose');
  await run(0.5);
  await followHand();
  expect(text('StoreBuyGoodView/labName')).toBe('柴火');
});

test('a new start with the firewood counts as the way home', async () => {
  // Step 207 aims at the store's close button, but a new start puts the player in the house.
  // Holding firewood there counts 208 and reports 209, so the hand can go on to btnPhone, step
  // 301.
  await playHall({ task: 2, guide: 207, items: { [LightGlass]: 1 } });
  tap('btnChangeLight');
  await run(5);
  expect(await followHand()).toBe('btnPhone');
});

test('the way out counts once, however often the hand was interrupted, and goes on after a new start', async () => {
  const game = await playHall(toStall);
  for (let time = 0; time < 2; time++) {
    tap('btnBag');
    await run(0.5);
    expect(isShown('GuideView')).toBe(false);
    tap('BagView/btnClose');
    await run(0.6);
  }
  expect(await followHand()).toBe('btnGoout');
  tap('btnBackHome');
  await run(0.5);
  tap('btnGoout');
  await run(0.5);
  // Step 304 takes two counts. The first tap on btnGoout gives 1 and moves the aim to
  // btnStreetStall, so the second tap on btnGoout is not the target's and is left out.
  expect(qel.GuideCtrl.getGuideMapDataById(304)).toBe(1);
  await restart(game);
  expect(await followHand()).toBe('btnGoout');
  expect(await followHand()).toBe('btnStreetStall');
  expect(qel.GuideCtrl.isFinisedGuide(304)).toBe(true);
});

// The last name is not the aim's own: sprBg0 is what takes the tap at guideClickNode, the target
// of step 305.
test.for([
  ['tapped, but not taken', { task: 4, guide: 304 }, ['btnVase']],
  ['brought to the stall', { ...toStall, guide: 305 }, ['btnGoout', 'btnStreetStall', 'sprBg0']],
] as const)('the hand goes on after a new start with the watch %s', async ([, save, targets]) => {
  await playHall(save);
  for (const target of targets) expect(await followHand()).toBe(target);
});

test('the hand finds the watch when the player comes home', async () => {
  await playHall({ task: 4, guide: 303 });
  tap('btnGoout');
  await run(0.5);
  expect(isShown('GuideView')).toBe(false);
  tap('btnBackHome');
  expect(await followHand()).toBe('btnVase');
});

test('a button that rocked in a screen that is gone keeps no other from rocking', async () => {
  await playHall();
  const button = find('btnBag')!;
  qel.GuideShakeMgr.guideShake(button);
  expect(qel.GuideShakeMgr.checkCanShake()).toBe(false);
  button.destroy();
  expect(qel.GuideShakeMgr.checkCanShake()).toBe(true);
});

test('a step that shows nothing closes the popup', async () => {
  expectErrors('GuideView task == null');
  await playHall();
  // Step 206 has a number to report but no entry in GuideTaskMap, so the view logs the expected
  // error and closes itself.
  qel.PopupLemb.show(ViewInfo.GuideView, { id: 206 });
  await run(0.3);
  expect(isShown('GuideView')).toBe(false);
});

test('the hand leads through the first sale and out of the stall', async () => {
  await playHall(toStall);
  await followHand();
  await followHand();
  expect(await followHand()).toBe('sprBg0');
  tap('StreetStallStoreView/btnClose');
  await run(0.5);
  await listAtStall(Vase);
  await until(() => isShown('GuideView'), 30);
  // the hand stays while the first who wants the watch is still on his way
  const sold = () => qel.StreetStallMgr.getSellOutItemCountById(Vase);
  // The sale is looked up before each tap, since one tap too many would go to btnClose, where the
  // hand turns afterwards.
  for (let taps = 0; taps < 10 && !sold(); taps++) await followHand();
  expect(sold()).toBe(1);
  expect(await followHand()).toBe('btnClose');
  expect(isShown('GuideView')).toBe(false);
  expect(qel.GuideCtrl.isFinisedGuide(307)).toBe(true);
  expect(qel.MainTaskMgr.getCurrMainTaskId()).toBe(5);
});

test('the hand of the sale does not follow into the street', async () => {
  await playHall({ ...toStall, guide: 306 });
  tap('btnGoout');
  await run(0.5);
  tap('btnStreetStall');
  await run(0.6);
  await listAtStall(Vase);
  await until(() => isShown('GuideView'), 30);
  await run(0.2);
  tap('StreetStallView/btnClose');
  await run(0.5);
  expect(isShown('GuideView')).toBe(false);
});

test('a player who has sold a watch already is not led to the stall', async () => {
  expectErrors(/引导 303 /, /引导 304 .*并出售了/, /引导 305 /, /引导 306 /);
  await playHall({ ...toStall, guide: 302 });
  // The sale is faked before 302 is reported, so that both calls below find it: 303 to 306 then
  // finish without a tap, and 307 stays open.
  vi.spyOn(qel.StreetStallMgr, 'getSellOutItemCountById').mockReturnValue(1);
  qel.GuideCtrl.requireReportGuide(302);
  qel.GuideConditionMgr.playGuideFinishedTask3ClickVase();
  await run(0.3);
  expect(isShown('GuideView')).toBe(false);
  expect([303, 304, 305, 306, 307].filter(id => !qel.GuideCtrl.isFinisedGuide(id))).toEqual([307]);
});

test('the arrow shows the list at the rubbish until its task is done', async () => {
  await playHall({ task: 6, guide: 401 });
  tap('btnGoout');
  await run(0.5);
  await searchForTheList('Rubbish');
  await run(0.3);
  expect(isShown('GuideView/sprArrow')).toBe(true);
  tap('RubbishView/btnClose');
  await run(0.5);
  expect(isShown('GuideView')).toBe(false);
  // Step 402 is reported when the screen stands, 401 and 404 come with the finished task, and 405
  // still waits for a tap on btnTask.
  expect([401, 402, 403, 404, 405].filter(id => !qel.GuideCtrl.isFinisedGuide(id))).toEqual([405]);
});

test('the task button ends the guide', async () => {
  const game = await playHall({ task: 9, guide: 405 });
  expect(await followHand()).toBe('btnTask');
  await restart(game);
  expect(qel.GuideCtrl.isFinishedAll()).toBe(true);
  expect(isShown('GuideView')).toBe(false);
});
