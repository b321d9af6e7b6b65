/*
 * Replays the winning moves of the example and checks what happens around the last drop: one
 * verdict, a halted clock and her final clothes. A last test covers taps and drops that must not
 * cost a bundle.
 */
import { expect, test, vi } from 'vitest';
import { Sprite } from '#engine';
import example from '../../../../assets/LevelPirn1/LevelPirn1_45.example.ts';
import { playMove, playMoves } from '../../../../tests/office.ts';
import { playLevel } from '../../../../tests/play.ts';
import { WriteLevel_Utils_DragonBones as bones } from '../../mixins/skeletons/WriteLevel_Utils_DragonBones.ts';
import type { LevelPirn1_45 } from './LevelPirn1_45.ts';

const enter = () => playLevel<LevelPirn1_45>('LevelPirn1_45', { task: 40 });
/** With a pause before the last: each drop asks for the verdict a second later. */
const moves = example.wins['by its tips'];
/**
 * The method with returns a new array, so the shared example keeps its own moves.
 */
const byTips = moves.with(-2, { ...moves.at(-2)!, wait: 1 });

test('handing in right after the last drop is judged once', async () => {
  const { level, ...game } = await enter();
  const judged = vi.spyOn(level, 'showWinView');
  await playMoves([...byTips, { tap: 'btnCommit' }]);
  await game.run(3);
  // Both the last drop and the button ask for a verdict, and the three seconds leave time for the
  // later request to arrive.
  expect(judged).toHaveBeenCalledOnce();
  expect(game.text('SatisfiedLabel')).toBe('10/13');
  expect(level.barImg.getComponent(Sprite)!.fillStart).toBeCloseTo(-0.235);
  // her cheering has left the script's slots alone
  expect(['ren_1', 'yifu_1', 'yifu_1di', 'xie'].map(slot => bones.getSlotIndex(level.nv, slot))).toEqual([1, 0, 0, 0]);
});

test('the clock stands between the last drop and the verdict', async () => {
  const { level, ...game } = await enter();
  await playMoves(byTips.slice(0, -1));
  // One second is left at the last drop and one second is then played, so a clock that still ran
  // would reach zero.
  level.getTimeMgr().setInitTime(1);
  level.getTimeMgr().startCount();
  await playMove(byTips.at(-1)!);
  await game.run(1);
  expect([level.getTimeMgr().getCurTime(), game.isShown('MiniGameTimeOutPnl')]).toEqual([1, false]);
});

test('a tap on the money, and a second bundle for what is paid, cost nothing', async () => {
  const { level } = await enter();
  // This makes four drops, two on the carton and two on the wall. Only the first of each pair is
  // spent, which leaves 8 of 10 bundles and problems 5 and 6 solved.
  const twice = ['common_article_8', 'bareWall'].flatMap(onto => Array(2).fill({ drag: 'money', onto, wait: 0.1 }));
  await playMoves([{ tap: 'money' }, ...twice]);
  expect([level.getOtherMgr()._problemList, level.moneyBox.children.length]).toEqual([[5, 6], 8]);
  // those that are left have closed up around the middle
  expect(level.moneyBox.children.map(({ x }) => x)).toEqual([-70, -50, -30, -10, 10, 30, 50, 70]);
});
