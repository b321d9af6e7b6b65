/*
 * Tests the stage by playing the real prologue: `begin` starts the game, waits for the guide's
 * hand and hands out the running plot with a log of callbacks. The tests then call the plot's
 * methods or touch its nodes, let time pass with `run`, and compare what is shown and what the log
 * holds. Numerals, tips and the length of the voices are checked without a game.
 */
import { expect, test, vi } from 'vitest';
import { loop, Node, touch } from '#engine';
import { voicesOf } from '../../../../assets/StoryScene/parts/voices.ts';
import { play, until } from '../../../../tests/play.ts';
import { lines as camp } from '../camp/lines.ts';
import { lines as prologue } from '../prologue/lines.ts';
import { lines as visitors } from '../visitors/lines.ts';
import { typingPace } from './ComBubbleText.ts';
import type { AnswerCfg } from './configs.ts';
import { spoken } from './lines.ts';
import { StoryPlotPnlInfo } from './StoryPlotConst.ts';
import { StoryPlotCrossSceneCtrl } from './StoryPlotCrossSceneCtrl.ts';
import { StoryPlotGamePlayBase } from './StoryPlotGamePlayBase.ts';
import { StoryPlotGuideCtr } from './StoryPlotGuideCtr.ts';
import { StoryPlotUtils } from './StoryPlotUtils.ts';

/** The prologue lends its stage. */
const begin = async () => {
  // `note('x')` builds a callback that adds 'x' to `heard` when it is called, so the order of
  // entries is the order of the calls.
  const game = await play();
  await until(() => game.isShown('guideHand'));
  const heard: string[] = [];
  const plot = loop.scene!.getComponent(StoryPlotGamePlayBase)!;
  return { ...game, plot, heard, note: (what: string) => () => void heard.push(what) };
};

// What remains of a clip after its text has been typed is the time for reading it. The limit of
// 1.49 leaves a hundredth of a second for rounding.
test.for([
  ['prologue', prologue],
  ['camp', camp],
  ['visitors', visitors],
] as const)('in the %s every line stands for 1.5 s once it is written', ([, lines]) => {
  const clips = voicesOf(lines);
  for (const { clip, text } of spoken(lines))
    expect(clips[clip].seconds - text.length * typingPace, text).toBeGreaterThan(1.49);
});

test('numerals', () => {
  // Covers zero itself, zeros inside a number, which are read once, and zeros at its end, which
  // aren't read.
  const numbers = [0, 1, 10, 11, 100, 101, 110, 1005, 1010, 10_001, 20_300];
  expect(numbers.map(StoryPlotUtils.getZhNumTextWithNum).join(' ')).toBe(
    '零 一 一十 一十一 一百 一百零一 一百一十 一千零五 一千零一十 一万零一 二万零三百',
  );
});

test('tips are numbered anew in each act, up to the first that is missing', () => {
  const tips = { 4: { tips: '甲' }, 6: { tips: '乙' }, x: { tips: '丙' } };
  // Key 6 is written before 4, yet 4 is numbered first, since whole-number keys are enumerated in
  // ascending order. The undefined third act ends the list, so the tip of the fourth doesn't
  // appear.
  const answers: AnswerCfg = [{ 6: {}, 4: {} }, { 1: { tipsKey: 'x' } }, undefined, { 4: {} }];
  expect(StoryPlotUtils.getAllTipsTextWithAnswer(tips, answers)).toBe('1.甲\n2.乙\n1.丙\n');
  expect(StoryPlotUtils.getAllTipsTextWithAnswerAndCurtain(tips, answers)).toBe(
    '第一幕\n  1.甲\n  2.乙\n第二幕\n  1.丙\n',
  );
});

test('every line calls back once: replaced in its own frame, in a list, or at its end', async () => {
  const { plot, heard, note, run, isShown } = await begin();
  plot.sayById('1', note('replaced'));
  plot.sayBySayList(['2', '3'], note('list'));
  plot.sayById('4', note('last'));
  // No time has passed yet: a line or list that is replaced calls back at once, and only the last
  // one is still waiting for its end.
  expect(heard).toEqual(['replaced', 'list']);
  // the first line's fade must not take the last one's bubble, which is the same
  await run(2);
  expect(isShown('ladyBubble')).toBe(true);
  await run(8);
  expect(heard).toEqual(['replaced', 'list', 'last']);
  expect(isShown('ladyBubble')).toBe(false);
});

test('a line that may not be cut keeps the taps away while it lasts', async () => {
  const { plot, run, tap } = await begin();
  // The line is copied with `isBreak` false, so that playing it puts up the touch block.
  plot.makeCurrSayingList({ ...plot.ctrl.getSayDataById('2')!, isBreak: false });
  // The tap is refused while the line lasts; the same tap after 4 s must go through.
  await expect(tap('rBox101')).rejects.toThrow('gets no touch');
  await run(4);
  await tap('rBox101');
});

test('a card is dragged onto its own target, and goes back from anywhere else', async () => {
  const { plot, find, run } = await begin();
  // The enemy stands in `showNodeArr`, so its appearing proves that the drop was accepted.
  const [card, target, enemy] = [find('iLayer102')!.children[0], find('rBox101')!, find('enemy')!];
  const icon = card.find('sprIcon')!;
  const row = { ...plot.cardFace('熊奎', 'start_one_button_11'), targetBoxItem: target, showNodeArr: [enemy] };
  plot.dragItemTouchCb = vi.fn();
  plot.showOrHideIconItemData(true, card);
  plot.initDragItemAll(card, row);
  await run(0.5);
  const place = icon.worldPosition;
  // The girl isn't the target, so the icon must return to its place and the card must stay
  // unfinished.
  touch.drag(icon, find('girl')!);
  expect([icon.worldPosition, plot.checkIsFinishedDrapItem([row])]).toEqual([place, false]);
  touch.drag(icon, target);
  expect([icon.active, enemy.active, plot.checkIsFinishedDrapItem([row])]).toEqual([false, true, true]);
  expect(plot.dragItemTouchCb).toHaveBeenCalledExactlyOnceWith(row);
});

test('a full scene leads to the next behind the curtain, and the last one to the win', async () => {
  const { plot, find, run, isShown, heard, note } = await begin();
  // Has 'scene' in its name, so `onQStart` takes it as the scene with id 1. It and the mocked
  // answers must be there before `initialize`.
  find('sceneLayer')!.addChild(new Node('scene2'));
  vi.spyOn(plot.level, 'createAnswerCfg').mockReturnValue([{ 1: {} }, { 1: {}, 2: {} }]);
  const two = plot.node.addComponent(StoryPlotGamePlayBase);
  Object.assign(two, { initScene2: note('second'), showWin: note('win') });
  two.initialize(plot.level);

  two.oneAnswerClickCb(0, '1');
  // The change waits 0.1 s and the curtain takes 1.2 s, so the swap comes at about 1.3 s. At 1.2 s
  // the first scene still shows behind the curtain; at 2.4 s the curtain, which needs another 0.7
  // s to go, has left.
  await run(1.2);
  expect(['scene1', 'scene2', 'BlackPagePnl'].map(isShown)).toEqual([true, false, true]);
  await run(1.2);
  expect(['scene1', 'scene2', 'BlackPagePnl'].map(isShown)).toEqual([false, true, false]);
  // One of two answers doesn't fill the scene, so no win is noted yet.
  two.oneAnswerClickCb(1, '2');
  expect(heard).toEqual(['second']);
  two.oneAnswerClickCb(1, '1');
  // Repeating the answer must not bring a second win.
  two.oneAnswerClickCb(1, '1');
  expect(heard).toEqual(['second', 'win']);
});

test('a step of the guide waits for those before it, and for all its taps', async () => {
  const { plot, run, heard, note } = await begin();
  const steps = { a: { times: 2, clickCb: note('a') }, b: { preGuideArr: ['a'], beforeCb: note('b') } };
  const guide = new StoryPlotGuideCtr(steps, plot);
  guide.showGuideStep('a');
  // In the first round step a has one tap of two, so b is refused and nothing is heard. The second
  // tap finishes a and lets b show. Its `beforeCb` runs at once while the `clickCb` of a is put
  // off, hence b before a.
  for (const expected of [[], ['b', 'a']]) {
    guide.requireClickFinishedGuide('a');
    guide.showGuideStep('b');
    await run(0.1);
    expect(heard).toEqual(expected);
  }
});

test('the iris closes before it opens again', async () => {
  const { plot, find, run, isShown, heard, note } = await begin();
  const iris = new StoryPlotCrossSceneCtrl(plot.level, find('maxTopLayer')!, StoryPlotPnlInfo.BlackHolePnl);
  // The iris has its own panel, which must have been loaded before it can be told to close.
  await until(() => find('BlackHolePnl'));
  iris.showCrossSceneAnim(1, () => heard.push(`shut to ${find('blackHole')!.width}`));
  // Asked for while the iris is still closing, so it must wait. Closing takes 1 s and opening 0.5
  // s, which fits into the 2 s that follow.
  iris.hideCrossSceneAnim(0.5, 0, note('open'));
  await run(2);
  expect(heard).toEqual(['shut to 0', 'open']);
  expect(isShown('BlackHolePnl')).toBe(false);
});
