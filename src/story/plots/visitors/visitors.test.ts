/*
 * Plays the plot in a running game, from the hall through the visitors and out again. The tests
 * check that right verdicts carry the story to the next task, that a wrong one wrecks the company
 * and starts the scene over, that early or double presses do not count, and that leaving midway
 * takes one exit. The helpers enter and begin bring a test to DaYe's arrival, and it takes over
 * from there.
 */
import { expect, test, vi } from 'vitest';
import { scenes, touch } from '#engine';
import { PlotID, qel, SpineUtils } from '#framework';
import { type Game, playHall, restart, until } from '../../../../tests/play.ts';
import { agree, handItem, judgeVisitor, meetVisitors, unmaskVisitors } from '../player.ts';
import { visitors } from './visitors.ts';

const enter = async (game: Game) => {
  await game.run(6);
  qel.HallViewMgr.requireGoRich();
  await game.run(2);
  await meetVisitors();
  await until(() => game.isShown('DaYe'));
  // Spied on only from here, so loads of the hall on the way into the plot are not counted.
  return { ...game, hallLoads: vi.spyOn(qel.SceneMgr, 'loadHallScene') };
};
const begin = async () => enter(await playHall({ task: 64 }));
const isFinished = () => qel.StoryPlotDataMgr.isFinishPlot(PlotID.P202);

test('after a reload three impostors are shut out, and the story goes on in the rich district', async () => {
  const first = await begin();
  await judgeVisitor(1, 'btnNo');
  // One visitor was already shut out, yet after the restart all three must be unmasked again: the
  // count is not saved.
  const game = await enter(await restart(first));
  await unmaskVisitors();
  await until(() => game.isShown('HallRichView'));
  expect(game.isShown('btnBackHome')).toBe(true);
  await until(() => qel.MainTaskMgr.isCurTaskId(65));
});

test.for([
  [0, 0, 'btnNo'],
  [1, 1, 'btnYes'],
  [2, 0, 'btnYes'],
] as const)('visitor %i with item %i and %s wrecks the company, and all begins again', async ([turn, item, button]) => {
  const game = await begin();
  // Earlier visitors are dealt with rightly, by item 1 and btnNo, so that turn 2 reaches the third
  // visitor.
  for (let i = 0; i < turn; i++) await judgeVisitor(1, 'btnNo');
  await judgeVisitor(item, button);
  await until(() => game.isShown('ComfirmView'));
  expect(game.text('ComfirmView/labDesc')).toBe('公司被破坏，\n请重新来。');
  // The turn counts from 0 and the animations from 1: visitor 2 wrecks with play3.
  expect(SpineUtils.getRunAnimation(game.find('TuLian')!)).toBe(`play${turn + 1}`);
  await agree();
  await until(() => game.isShown('DaYe'));
  expect([game.isShown('TuLian'), isFinished()]).toEqual([false, false]);
  await unmaskVisitors();
});

test('the buttons wait for the end of the line, and judge once', async () => {
  const game = await begin();
  await until(() => game.isShown('iconItem'), 20);
  await game.tap('btnYes');
  await handItem(1);
  await game.run(1);
  // The line is still being spoken a second after the item was handed over, so this press must not
  // judge either.
  await game.tap('btnYes');
  await until(() => game.isShown('verdictHint'));
  // this finger lands before the block does
  const second = touch.press(game.find('btnYes')!.worldPosition);
  await game.tap('btnNo');
  second.release();
  await expect(game.tap('btnYes')).rejects.toThrow('gets no touch');
  await game.run(10);
  // NvGui alone shows that btnNo counted; had the late btnYes been heard too, the wreck would have
  // brought up ComfirmView.
  expect(['LaoRen', 'NvGui', 'YaoJing', 'ComfirmView'].filter(game.isShown)).toEqual(['NvGui']);
});

test('the tips name the item that unmasks each', async () => {
  const game = await begin();
  await game.tap('btnTips');
  expect(game.text('labTips')).toMatch(/^1.*匕首.*红色按钮\n2.*镜子.*红色按钮\n3.*玉玺.*红色按钮\n$/);
});

test('of two items that are held, only the first let go is handed over', async () => {
  const game = await begin();
  await until(() => game.isShown('iconItem'), 20);
  const [sword, dagger] = game.find('iconItem')!.children.map(card => touch.press(card.worldPosition));
  dagger.release();
  sword.release();
  await game.run(10);
  await game.tap('btnNo');
  // The dagger was let go first and unmasks, so the gate holds and NvGui comes; the sword would
  // have led to the wreck.
  await until(() => game.isShown('NvGui'));
});

test('the dossier is that of whoever stands at the window', async () => {
  const game = await begin();
  await game.tap('btnInfo');
  expect(game.isShown('EmployeesInfoPnl')).toBe(false);
  for (const { card, items } of visitors) {
    await until(() => game.isShown('iconItem'), 20);
    expect(game.text('iconItem/labName')).toBe(items[1].label);
    await game.tap('btnInfo');
    expect(visitors.map(visitor => visitor.card).filter(game.isShown)).toEqual([card]);
    await game.tap('sprPnlBlack');
    await judgeVisitor(1, 'btnNo');
  }
});

test.for([
  ['btnFinishPlot', 'btnBack', true],
  ['btnBack', 'btnFinishPlot', false],
] as const)('%s during a wrong verdict is the one exit', async ([first, second, finishes]) => {
  const game = await begin();
  await judgeVisitor(0, 'btnYes');
  // Both taps land before the game runs on, so the second meets an exit already taken.
  for (const button of [first, second]) touch.tap(game.find(button)!);
  await game.run(8);
  if (finishes) {
    expect([game.isShown('TuLian'), game.text('ComfirmView/labDesc')]).toEqual([
      false,
      expect.stringContaining('村长'),
    ]);
    await agree();
    await game.run(3);
  }
  expect([scenes.current, game.isShown('HallRichView'), isFinished()]).toEqual(['Main2Scene', true, finishes]);
  expect(game.hallLoads).toHaveBeenCalledOnce();
});
