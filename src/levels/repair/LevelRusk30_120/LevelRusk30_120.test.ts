/*
 * Plays the office cabin level through recorded moves and checks what the player would see. The
 * losses are played to their end and the captain's line is read; the wins are cut before their
 * last move, so that each test settles for itself how far the cabin is tidied.
 */
import { expect, test } from 'vitest';
import { Sprite } from '#engine';
import example from '../../../../assets/LevelPirn1/LevelRusk30_120.example.ts';
import { playMove, playMoves } from '../../../../tests/office.ts';
import { playLevel, until } from '../../../../tests/play.ts';
import { WriteLevel_Utils_DragonBones as bones } from '../../mixins/skeletons/WriteLevel_Utils_DragonBones.ts';
import type { LevelRusk30_120 } from './LevelRusk30_120.ts';

const enter = () => playLevel<LevelRusk30_120>('LevelRusk30_120', { task: 40 });
const tidying = example.wins['by its tips'].slice(0, -1);
const [her, scarf, him] = tidying;

test.for([
  ['with the locker open', '你们刚才在干什么！'],
  ['with a glass on the floor', '你们是不是偷偷喝酒了！'],
  ['with the seat broken', '你们是不是又在摸鱼！'],
])('the captain says what is wrong %s', async ([how, reproach]) => {
  const game = await enter();
  await playMoves(example.losses[how]);
  await game.run(0.6);
  expect([game.isShown('failNode/bubble'), game.text('failNode/bubbleLabel')]).toEqual([true, reproach]);
});

test('the time-out wins a tidy cabin, though the photo is left and the bar is a step short', async () => {
  const { level, ...game } = await enter();
  // Of the taps only those on the locker stay, so the photo's tap drops out. No check asks for the
  // photo, hence the win at 7/8.
  await playMoves(tidying.filter(move => !('tap' in move) || move.tap === 'boxGuiZiMen'));
  expect([level.barImg2.getComponent(Sprite)!.fillRange, game.isShown('huaOff')]).toEqual([7 / 8, false]);
  level.getTimeMgr().setInitTime(1);
  level.getTimeMgr().startCount();
  await until(() => game.isShown('MiniGameWinPnl'), 6);
  // No seconds left means a share of 0, and the head stands at the bar's width times that share.
  expect(level.head.x).toBe(0);
});

test('the scarf goes back to him until she is up, and then stays hers', async () => {
  const { level } = await enter();
  const worn = () => [bones.getSlotIndex(level.skeManStand, 'yan'), bones.getSlotIndex(level.skeGirlStand, 'weibo')];
  const early = { drag: 'boxYanZhao', onto: 'boxGirl' };
  await playMove(early);
  expect(bones.getSlotIndex(level.skeMan, 'yan')).toBe(0);
  // Even with him up, the scarf returns to him while she still naps.
  await playMoves([him, early, her]);
  expect(worn()).toEqual([1, -1]);
  await playMoves([scarf, scarf]);
  await playMove({ tap: 'boxYanZhao', wait: 1.5 });
  // Him, her and the scarf make three steps of eight; the repeated drag and the tap add none.
  expect([...worn(), level.barImg2.getComponent(Sprite)!.fillRange]).toEqual([-1, 0, 3 / 8]);
});
