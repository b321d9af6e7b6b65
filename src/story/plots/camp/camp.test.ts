/*
 * Plays the camp plot by touch from the hall to the hall. The tests cover the cards, the four
 * steps in another order, hasty tapping, the two exits and a restart. Most of them start through
 * begin, which also counts the loads of the hall.
 */
import { expect, test, vi } from 'vitest';
import { scenes, touch } from '#engine';
import { PlotID, qel, SpineUtils } from '#framework';
import { type Game, playHall, restart, until } from '../../../../tests/play.ts';
import { campTaps, dragCard, placeEverybody, returnToCamp, silhouettes, tapThrough } from '../player.ts';
import { lines } from './lines.ts';

const goRich = async (game: Game) => {
  qel.HallViewMgr.requireGoRich();
  await game.run(2);
};
/**
 * Task 53 is the one that the plot completes; the tests wait for 54 as the sign that the story
 * went on.
 */
const begin = async () => {
  const game = await playHall({ task: 53 });
  await game.run(6);
  await goRich(game);
  await game.tap('btnHouseGu');
  await until(() => game.isShown('guideLabel1'));
  await game.run(0.5);
  // The spy still calls the real method, so the hall does load and can be waited for.
  return { ...game, hallLoads: vi.spyOn(qel.SceneMgr, 'loadHallScene') };
};
const isFinished = () => qel.StoryPlotDataMgr.isFinishPlot(PlotID.P201);

test('each card fits its own silhouette only, and the taps wait for the last', async () => {
  const game = await begin();
  // Twelve wrong drops, three for each card, must leave the four silhouettes standing.
  for (const [card, own] of silhouettes.entries())
    for (const other of silhouettes) if (other !== own) dragCard(card, other);
  expect(silhouettes.filter(game.isShown)).toEqual(silhouettes);
  for (const card of [3, 0, 2]) dragCard(card, silhouettes[card]);
  // Card 1, the lady, is still missing, so neither she nor a tap area may show.
  expect(['man', 'lady', 'girl', 'boy', ...campTaps].filter(game.isShown)).toEqual(['man', 'girl', 'boy']);
  dragCard(1, 'sprShadowLady');
  expect(['lady', 'guideLabel1', ...campTaps].filter(game.isShown)).toEqual(['lady', ...campTaps]);
  await game.tap('btnTips');
  // The sixth line has no tip, so the list ends at five.
  expect(game.text('labTips')).toMatch(/^1\.将四个人物拖到对应黑影处\n2.*贺平\n3.*白露\n4.*顾冬生\n5.*姜小满\n$/);
});

test('everybody is heard, the two leave, and the family goes home', async () => {
  const game = await begin();
  const hear = (bubble: string, id: 2 | 3 | 4 | 5 | 6) =>
    until(() => game.isShown(bubble) && game.text(bubble) === lines[id].text);
  await placeEverybody();
  const homes = ['boy', 'girl'].map(name => game.find(name)!.worldPosition);
  // After 0.1 seconds the girl is still acting, so the next tap must be refused.
  await tapThrough(['rBox104'], 0.1);
  await expect(game.tap('rBox101')).rejects.toThrow('gets no touch');
  await hear('girlBubble', 5);
  expect(game.find('tapAreas')!.opacity).toBe(255);
  expect(SpineUtils.getArmatureDisplay(game.find('man/ske'))!.slot('slot_bb')!.displayIndex).toBe(-1);
  for (const id of [4, 3, 2] as const) {
    await tapThrough([campTaps[id - 2]], 0);
    await hear(`${lines[id].role}Bubble`, id);
  }
  // Checked before the farewell moves them again; a step that left its role on another layer would
  // show here.
  expect(['boy', 'girl'].map(name => game.find(name)!.worldPosition)).toEqual(homes);
  await hear('boy2Bubble', 6);
  expect(['man', 'lady', 'boy', 'girl'].filter(game.isShown)).toEqual(['boy', 'girl']);
  expect(isFinished()).toBe(false);
  await until(() => game.isShown('Home5'));
  await until(() => qel.MainTaskMgr.isCurTaskId(54));
});

test('a finger that taps everything in every frame ends it once', async () => {
  const game = await begin();
  await placeEverybody();
  // At most 900 frames of a thirtieth, or 30 seconds; leaving the scene ends the loop sooner.
  for (let frame = 0; frame < 900 && scenes.current === 'StoryPlot201'; frame++) {
    // The exits join in once the plot is recorded, as an earlier tap on them would cut it short.
    for (const name of [...campTaps, ...(isFinished() ? ['btnFinishPlot', 'btnBack'] : [])])
      if (game.isShown(name)) touch.tap(game.find(name)!);
    await game.run(1 / 30);
  }
  expect(isFinished()).toBe(true);
  expect(game.hallLoads).toHaveBeenCalledOnce();
});

test.for([
  ['btnFinishPlot', 'btnBack', true],
  ['btnBack', 'btnFinishPlot', false],
] as const)('%s during the farewell is the one exit', async ([first, second, finishes]) => {
  const game = await begin();
  await placeEverybody();
  await tapThrough(campTaps);
  await until(() => !game.isShown('man'));
  for (const button of [first, second]) touch.tap(game.find(button)!);
  // Leaves the farewell's pending timers time to run out, so that a second load of the hall would
  // be counted.
  await game.run(12);
  // The first button decides: after going back, a late tap on the finish button must not record
  // the plot.
  expect([scenes.current, isFinished()]).toEqual(['Main2Scene', finishes]);
  expect(game.hallLoads).toHaveBeenCalledOnce();
});

test('after a reload it begins with the cards again', async () => {
  const game = await begin();
  await placeEverybody();
  // Three of the four steps are done, and none of them may survive the restart.
  await tapThrough(campTaps.slice(0, 3));
  const again = await restart(game);
  await again.run(6);
  await goRich(again);
  await returnToCamp();
  await until(() => qel.MainTaskMgr.isCurTaskId(54));
});
