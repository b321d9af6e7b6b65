/*
 * Checks the training puzzle from both ends: as a step of task 45, reached on foot through the
 * district, and as a screen opened directly for single rules. The shares are built by slicing two
 * lists of five targets, one per trainee. Several tests close the screen around the verdict, which
 * comes a second after the second finish button, to see that a win stays and a failure does no
 * harm.
 */
import { expect, test, vi } from 'vitest';
import { middleOf, touch } from '#engine';
import { PlotID, SpineUtils, TipsHelper, ViewInfo } from '#framework';
import { type Game, playHall, restart, until } from '../../../tests/play.ts';
import { enterTraining, fairShares, finishBoth, notesLeft, pay, takeVerdict, trainStaff, view } from './player.ts';
import type { Target } from './trainees.ts';

const his: Target[] = ['boxLeftHouse', 'food11', 'fence11', 'floor11', 'boxBoy'];
const hers: Target[] = ['boxRightHouse', 'food21', 'fence21', 'floor21', 'boxGirl'];

const isWon = (game: Game) => game.qel.StoryPlotDataMgr.isFinishPlot(PlotID.P100);
const acting = (game: Game) => ['skeBoy', 'skeGirl'].map(name => SpineUtils.getRunAnimation(game.find(name)!));
const goRich = async (game: Game) => {
  await game.tap('btnGoout');
  await game.run(1);
  await game.tap('btnRich');
};
const opened = async () => {
  const game = await playHall({ task: 45 });
  game.qel.PopupLemb.showView(ViewInfo.DragMoneyStaffTrainingView);
  await game.run(1);
  return game;
};

test('task 45, with a restart and unequal shares on the way', async () => {
  const first = await playHall({ task: 45 });
  await goRich(first);
  await enterTraining();
  await pay(his);

  const game = await restart(first);
  await goRich(game);
  await enterTraining();
  const places = notesLeft().map(middleOf);
  // Five for him and three for her use up all eight notes. His five can be paid again because the
  // restart kept nothing of the first attempt.
  await pay([...his, ...hers.slice(2)]);
  await finishBoth();
  await takeVerdict();
  // The failed verdict has reset the screen, so all eight notes lie where they did before.
  expect(notesLeft().map(middleOf)).toEqual(places);
  expect([notesLeft().length, game.isShown('house12'), game.isShown('btnFinishBoy')]).toEqual([8, false, false]);
  expect(acting(game)).toEqual(['idle4', 'idle2']);
  // Seven of eight notes, so no finish button appears. trainStaff must then find a fresh screen,
  // or it would run out of notes.
  await pay(fairShares.slice(1));
  await game.tap(`${view}/btnClose`);
  await trainStaff();
  expect(game.isShown(view)).toBe(false);
  await until(() => game.qel.MainTaskMgr.isCurTaskId(46));
});

test.for([
  [4, 4, ['idle2', 'idle3'], '招募到合适的员工了，可以开始研究了'],
  [5, 3, ['idle3', 'idle2'], '这种员工完全没用，重新培养吧'],
  [3, 5, ['idle4', 'idle4'], '这种员工完全没用，重新培养吧'],
] as const)('%i notes for him and %i for her', async ([left, right, animations, verdict]) => {
  const game = await opened();
  await pay([...his.slice(0, left), ...hers.slice(0, right)]);
  await game.run(0.5);
  // The beam's angle is positive when he has more, negative when she has, and 0 when they are
  // equal.
  expect(Math.sign(game.find('nodeBeam')!.angle)).toBe(Math.sign(left - right));
  await game.tap('btnFinishGirl');
  await game.run(2);
  // One finished trainee decides nothing, however long one waits.
  expect([isWon(game), game.isShown('ComfirmView')]).toEqual([false, false]);
  await game.tap('btnFinishBoy');
  expect([isWon(game), acting(game)]).toEqual([left === right, animations]);
  await game.run(1.6);
  expect([game.text('ComfirmView/labDesc'), game.isShown('ComfirmView/btnNo')]).toEqual([verdict, false]);
});

test('a note that meets nothing unpaid goes back, and of two targets the earlier is paid', async () => {
  const game = await opened();
  for (const note of notesLeft()) touch.tap(note);
  await pay(['boxLeftHouse']);
  const [note] = notesLeft();
  const origin = middleOf(note);
  await pay(['boxLeftHouse']);
  // The house box is already paid, so the second note finds no target and returns to its origin.
  expect([notesLeft().length, middleOf(note)]).toEqual([7, origin]);
  touch.drag(note, game.find('boxBoy')!);
  // boxBoy stands before the other two in the targets, so it alone is paid.
  expect(['boxBoy', 'fence11', 'floor11'].map(game.isShown)).toEqual([false, true, true]);
});

// Both moments lie within the second that the verdict waits, so closing the screen cancels it.
test.for([0, 0.9])('closed %f s after the win, it shows no verdict and stays won', async seconds => {
  const game = await opened();
  await pay(fairShares);
  await finishBoth();
  await game.run(Math.max(0, seconds - 0.1));
  await game.tap(`${view}/btnClose`);
  await game.run(2);
  expect([game.find('ComfirmView'), isWon(await restart(game))]).toEqual([null, true]);
});

test('a failure that is confirmed after the screen has closed harms nothing', async () => {
  const game = await opened();
  const verdicts = vi.spyOn(TipsHelper, 'showConfirmViewQueue');
  await pay([...his, ...hers.slice(2)]);
  await finishBoth();
  // Waits until the verdict has been requested, as closing any earlier would cancel it.
  await until(() => verdicts.mock.calls.length);
  game.qel.PopupLemb.closeView(ViewInfo.DragMoneyStaffTrainingView);
  await game.run(1);
  // Its button now belongs to a screen that is gone, so confirming may not reset anything.
  await takeVerdict();
  expect([game.isShown('ComfirmView'), isWon(game)]).toEqual([false, false]);
});
