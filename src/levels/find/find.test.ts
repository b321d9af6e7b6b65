/*
 * Plays levels by touch and by direct calls, lets time pass with `run`, and checks what is shown,
 * scored and reported. Where a delay matters, a test looks once just before it ends and once just
 * after. Some tests change records, fields or methods of the level in play to reach a case that
 * its own data does not offer, and they do so before the step that reads them.
 */
import { expect, test, vi } from 'vitest';
import { assets, Component, middleOf, Node, Sprite, touch } from '#engine';
import { qel } from '#framework';
import example from '../../../assets/LevelPirn1/LevelVosk2_7.example.ts';
import type { LevelRooms } from '../../../assets/samples/levels/parts/LevelRooms.ts';
import { currentLevel, enterLevel } from '../../../tests/levels.ts';
import { expectErrors } from '../../../tests/log.ts';
import { playMove, playMoves } from '../../../tests/office.ts';
import { playHall, playLevel } from '../../../tests/play.ts';
import { measure } from '../../engine/textures.ts';
import { Subscriptions } from '../mixins/Subscriptions.ts';
import { LevelVosk1MoreSZhaoChaV3_Parent_autoPlay } from './drag/LevelVosk1MoreSZhaoChaV3_Parent_autoPlay.ts';
import { LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag2 } from './drag/LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag2.ts';
import { LevelQEL30ZhaoCha_MapMgr } from './LevelQEL30ZhaoCha_MapMgr.ts';
import type { LevelVosk2_7 } from './LevelVosk2_7/LevelVosk2_7.ts';
import { LevelQEL30MoreSZhaoChaV3_Parent } from './scenes/LevelQEL30MoreSZhaoChaV3_Parent.ts';

const office1 = () => playLevel<LevelVosk2_7>('LevelVosk2_7');
const pay = (onto: string) => playMove({ drag: 'moneyDragBox', onto });

test('a full strip fades to the next scene, and the last one wins', async () => {
  const { level, run, tap, text, isShown } = await playLevel<LevelRooms>('LevelRooms');
  const circle = (node: Node) => node.find('circleTip')!;
  // Gives false while the circle is hidden, and otherwise the path of its picture, so one value
  // tells both whether it is shown and which kind it is.
  const shownOn = (node: Node) => circle(node).active && circle(node).getComponent(Sprite)!.frame!.assetPath;
  await tap('phone');
  // The tap has already scored the phone. Reporting the same answer again must leave the count at
  // 1/2.
  level.getMapOtherImg()!.autoShowRightCircleByS1('phone');
  expect([text('labFound'), text('answer1/frameName'), shownOn(level.bag)]).toEqual(['1/2', 'phone', false]);
  qel.EventLemb.emit('LevelShowAnswerTips');
  expect(`${shownOn(level.phone)} ${shownOn(level.bag)}`).toMatch(/circleRight.*circleTip/);
  expect(circle(level.bag).width).toBe(150);

  await tap('bag');
  // The change of scene has to fall between 3.7 s and 3.9 s after the tap: the old background goes
  // in the same short span in which the new one and its second slot appear.
  await run(3.7);
  expect([isShown('beiJin1'), isShown('answer2')]).toEqual([true, false]);
  await run(0.2);
  expect([isShown('beiJin1'), isShown('beiJin2'), isShown('answer2')]).toEqual([false, true, true]);
  await run(1.1);
  await tap('mail');
  await run(2.1);
  expect(isShown('MiniGameWinPnl')).toBe(false);
  await run(0.5);
  expect(isShown('MiniGameWinPnl')).toBe(true);
});

// biome-ignore format: a case a line
test.for([
  [1704, 1000, 0.5], [600, 750, 1], [4000, 750, 0.4],
])('a single picture %i wide on a screen %i wide begins at the scale %f', async ([width, screenWidth, scale]) => {
  const { level } = await playLevel<LevelRooms>('LevelRooms');
  level.node.width = screenWidth;
  level.beiJinScaleNode.width = width;
  level.setMapBgData(0.4, 1);
  // Building the manager applies the window width and the scale, so the widths and the limits must
  // be set before it. The window is as wide as the screen, up to 852. Then 852 / 1704 gives 0.5;
  // 750 / 600 would be 1.25 and is held at 1; 750 / 4000 would be about 0.19 and is raised to 0.4.
  new LevelQEL30ZhaoCha_MapMgr(Object.assign(level, { mapBg: level.beiJinScaleNode }));
  expect([level.bgMaskNode.width, level.beiJinScaleNode.scale]).toEqual([Math.min(screenWidth, 852), scale]);
});

test('the clock waits for the first touch, rests under the tips, and stays stopped after the win', async () => {
  const { level, run } = await office1();
  // The event goes out first, then the time passes, and the clock is read last, so each result
  // includes the effect of its own event.
  const after = async (seconds: number, event?: 'LevelRequirePause' | 'LevelRequireGoOn' | 'LevelRequireAddTime') => {
    if (event) qel.EventLemb.emit(event);
    await run(seconds);
    return level.getTimeMgr().getCurTime();
  };
  // Going on is no first touch: the clock must still show its full 180 after 3 s.
  expect(await after(3, 'LevelRequireGoOn')).toBe(180);
  touch.tap(level.boxFire);
  expect([await after(2.1), await after(3, 'LevelRequirePause')]).toEqual([178, 178]);
  // Added time also ends the pause: 178 + 60 is 238, and the 1.1 s that follow take one off, which
  // leaves 237.
  expect(await after(1.1, 'LevelRequireAddTime')).toBe(237);
  level.showWinView(9);
  // After the win the clock neither takes the extra time nor starts again.
  expect([await after(2, 'LevelRequireAddTime'), await after(2, 'LevelRequireGoOn')]).toEqual([237, 237]);
});

test('office 1: a spot takes one note, all of a wall is one spot, and the window is behind the curtain', async () => {
  const { level, text } = await office1();
  const dropAt = (spot: Node) => playMove({ slide: 'moneyDragBox', by: between(level.moneyDragBox, spot) });
  const between = (from: Node, to: Node) => ({
    x: middleOf(to).x - middleOf(from).x,
    y: middleOf(to).y - middleOf(from).y,
  });
  await pay('boxLowWall');
  expect(text('bubble1')).toMatch('墙不透风');
  // The low wall is already paid for, and the lintel and the side wall belong to the same answer.
  // These three drops must cost nothing, so 13 of the 14 notes are left and the count stays at 1.
  for (const spot of [level.boxLowWall, level.boxLintel, level.boxSideWall]) await dropAt(spot);
  expect([text('labFound'), level.moneyBox.children.length]).toEqual(['1/14', 13]);

  await dropAt(level.boxSanLun);
  await dropAt(level.boxSanLun);
  await playMove({ slide: 'slideChuangLianBox', by: { x: 100, y: 0 } });
  expect([level.getItemIsComplete(['10']), level.window_1.active, level.curtain_4.active]).toEqual([
    true,
    false,
    false,
  ]);
  expect(level.getCurrNewTipsInfo()).toMatch('木板床');
});

test('office 1: a tap on any corner of the pile spends nothing', async () => {
  const { level, run } = await office1();
  // The box is read once, before the taps, so the four points stay the same even if a tap moves
  // the pile. Each lies one unit inside a corner.
  const { x, y, width, height } = level.moneyDragBox.worldBox;
  for (const dx of [1, width - 1]) for (const dy of [1, height - 1]) touch.tap({ x: x + dx, y: y + dy });
  await run(0.5);
  expect([level.moneyBox.children.length, level.moneyDragBox.worldBox.x]).toEqual([14, x]);
});

test('office 1 ends with nothing old in sight', async () => {
  const { isShown } = await office1();
  await playMoves(example.wins.backwards);
  const old = 'bed_1 mat_1 bk_1 bk_3 oldDoor door_6 quilt_1 skeMan skeFire shoes_1 poster_1 oldChuangLian curtain_3';
  const fresh = 'bed_2 mat_2 bk_2 bk_4 door_7 quilt_2 man warmer2 shoes_2 poster_2 curtain_4 window_1 lamp_2';
  // The filter keeps the order of the names, so the result equals `fresh` only if each new node is
  // shown and no old one is. On a failure the difference names the wrong nodes.
  expect(`${old} ${fresh}`.split(' ').filter(isShown).join(' ')).toBe(fresh);
});

test('without one of its pictures a level starts, and the next entry asks again', async () => {
  await playHall();
  // Kept before the spy takes its place, because the mock passes the other pictures on to it and
  // would otherwise call itself.
  const real = measure.picture;
  const offline = vi.spyOn(measure, 'picture');
  offline.mockImplementation(url => (url.endsWith('/bed_1.png') ? Promise.reject(new Error('offline')) : real(url)));
  expectErrors('因图片请求连续多次失败');
  await enterLevel('LevelVosk2_7');
  offline.mockRestore();
  const { bed_1, resUtils } = currentLevel<LevelVosk2_7>()!;
  // The node keeps its width of 370 although its picture is null, so the layout does not depend on
  // the download.
  expect([bed_1.width, assets.picture(resUtils.LevelVosk2_7.bed_1)]).toEqual([370, null]);
  await enterLevel('LevelVosk2_7');
  expect(assets.picture(resUtils.LevelVosk2_7.bed_1)).toBeTruthy();
});

test('it is lost when nothing is left to do, and not all was done', async () => {
  const { level, run, isShown } = await office1();
  const lost = vi.fn();
  level.checkFail(false, lost);
  expect(lost).not.toHaveBeenCalled();
  // All answers are now both disabled and complete. Even a forced check must not report a loss
  // then, since `force` skips only the test for disabled records.
  level.onItemDisabled(Object.keys(level.getDaAnCfg()[0]), true);
  level.checkFail(true, lost);
  expect(lost).not.toHaveBeenCalled();
  // Without the second argument this sets `isComplete` back to false and leaves the record
  // disabled. Nothing is left to do and one answer is not done, which is a loss without force.
  level.onItemDisabled(['2']);
  level.checkFail();
  await run(1.5);
  expect(isShown('MiniGameFailPnl')).toBe(true);
});

test('the bar of satisfaction follows the answers', async () => {
  const { level, run, text } = await office1();
  // The progress methods return at once on a level without these nodes, so other nodes of the
  // level are lent to them, and initProgress has to run again afterwards.
  Object.assign(level, { ProgressBar: level.foot, satisfaction: level.title, bar2: level.bar1 });
  level.getOneDaAnCfg(0, '1')!.satisfaction = 30;
  level.initProgress();
  for (const spot of ['boxBed', 'boxMat']) await pay(spot);
  await run(1);
  // One answer is worth 30 and the other 13 count 10 each, which makes 160. Bed and mat bring 10 +
  // 30 = 40, and 40 / 160 fills a quarter of the bar once its tween of 1 s is over.
  expect([text('title'), level.bar1.getComponent(Sprite)!.fillRange]).toEqual(['40/160', 0.25]);
});

test('the second kind of drag level counts an answer after its line, and at once without one', async () => {
  const { level, run, text } = await office1();
  const { showAnswer } = LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag2.prototype as any;
  // As the level's own property the borrowed method hides the one of its class, and `this` is
  // still the level.
  Object.assign(level, { showAnswer });
  level.getOneDaAnCfg(0, '1')!.soundID = '-1';
  for (const spot of ['boxBed', 'boxMat']) await pay(spot);
  // Both answers are complete at once, but only the mat, whose line was taken away, is counted.
  // The bed follows when its line has ended.
  expect([level.getItemIsComplete(['0', '1']), text('labFound')]).toEqual([true, '1/14']);
  await run(level.getSayTime('0')!);
  expect(text('labFound')).toBe('2/14');
});

test.for([
  [undefined, []],
  [false, ['normal 1', 'special -1']],
] as const)('a level plays itself only when the host says so: %s', async ([isNormal, expected]) => {
  const { run, find } = await playHall();
  const moves: string[] = [];
  class Quiz extends LevelVosk1MoreSZhaoChaV3_Parent_autoPlay(Subscriptions(Component)) {
    normalProcessing = (answer: number) => moves.push(`normal ${answer}`);
    specialProcessing = (answer: number) => moves.push(`special ${answer}`);
  }
  const quiz = find('Canvas')!.addChild(new Node()).addComponent(Quiz);
  // Without a listener nobody answers the question, `isNormal` stays true, and openAi changes
  // nothing. With one, the 0 for the time falls back to an interval of 1 s.
  if (isNormal === false) quiz.eventOn('GetDataFromChoose', answer => answer(isNormal, true, 0));
  quiz.initGetDataFromChoose();
  // `wins` is true here, so the answers are [1, -1]: an ordinary move for question 0 and the
  // special one for question 1.
  quiz.openAi(wins => [+wins, -1]);
  for (const question of [0, 1]) quiz.aiProcessing(question);
  await run(0.9);
  expect(moves).toEqual([]);
  await run(0.2);
  expect(moves).toEqual(expected);
});

test.for([undefined, '-1'])('an answer with the line %s is scored in silence', async soundID => {
  const { level, text } = await office1();
  const spoken = vi.spyOn(level.saySystemWrapper, 'sayById');
  level.getOneDaAnCfg(0, '0')!.soundID = soundID;
  await pay('boxBed');
  expect([text('labFound'), spoken.mock.calls]).toEqual(['1/14', []]);
});

/**
 * Methods taken from here run as the base class has them, past any override in the class of the
 * level they are used on.
 */
const unhosted = LevelQEL30MoreSZhaoChaV3_Parent.prototype;

// biome-ignore format: a case a line
test.for([
  [700, 1400, 510], [700, 1000, 700], [2000, 1000, 852],
])('outside the host a picture of %i × %i gets a window %i wide', async ([width, height, expected]) => {
  const { level } = await playLevel<LevelRooms>('LevelRooms');
  // Set before initDataMember is called, so that the width is worked out under the base class's
  // rule.
  level.getCanReturnAutoResetMapMaxWidth = unhosted.getCanReturnAutoResetMapMaxWidth;
  level.bgMaskNode.height = 1000;
  level.beiJinScaleNode.setSize(width, height);
  unhosted.initDataMember.call(level);
  // In a window 1000 high the picture of 700 × 1000 fits as it is and gives 700, while one 2000
  // wide is held at 852.
  expect(level.getMapMaxWidth()).toBe(expected);
});

test.for([
  ['showWinView', 'LevelGameWin', 2.2],
  ['showFailView', 'LevelGameFail', 3.5],
] as const)('outside the host %s stops the clock, and tells %s after %f s', async ([end, report, seconds]) => {
  const { level, run } = await playLevel<LevelRooms>('LevelRooms');
  const told = vi.fn();
  qel.EventLemb.on(report, told);
  // The clock has to be running first, or a reading of 180 at the end would not show that the
  // ending stopped it.
  level.getTimeMgr().fristTouch();
  unhosted[end].call(level);
  await run(seconds - 0.1);
  expect(told).not.toHaveBeenCalled();
  await run(1);
  expect([told.mock.calls.length, level.getTimeMgr().getCurTime()]).toEqual([1, 180]);
});

test('tips that close after the time has run out bring no second time-out', async () => {
  const { level, run } = await office1();
  const out = vi.fn();
  qel.EventLemb.on('LevelTimeOut', out);
  // One second on the clock and two seconds of waiting bring the first time-out. The pause and the
  // going on come after it, and the last two seconds would be enough for a second one.
  level.getTimeMgr().setInitTime(1);
  level.getTimeMgr().fristTouch();
  await run(2);
  for (const event of ['LevelRequirePause', 'LevelRequireGoOn'] as const) qel.EventLemb.emit(event);
  await run(2);
  expect(out).toHaveBeenCalledOnce();
});
