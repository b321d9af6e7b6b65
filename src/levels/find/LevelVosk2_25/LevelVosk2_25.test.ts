/*
 * Pays for disguises in a chosen order and checks what the door and the wall spot then allow.
 */
import { expect, test } from 'vitest';
import { touch } from '#engine';
import { playMove, wayOf } from '../../../../tests/office.ts';
import { playLevel } from '../../../../tests/play.ts';
import { isShown, run, until } from '../../../../tests/player.ts';
import type { LevelVosk2_25 } from './LevelVosk2_25.ts';

const start = async () => {
  const { level } = await playLevel<LevelVosk2_25>('LevelVosk2_25');
  // Waits out the opening lines, since no stack can be dragged before they end.
  await run(5);
  return level;
};
const pay = (onto: string) => ({ drag: 'moneyLayer/money', onto });

test('behind a door opened too early no money moves, and he takes what was not disguised', async () => {
  const level = await start();
  await playMove(pay('boxSofa'));
  // A second finger holds a stack over the car while the door is paid for; letting go afterwards
  // must buy nothing.
  const finger = touch.press(wayOf(pay('boxCar'))[0]);
  finger.moveTo(wayOf(pay('boxCar'))[1]);
  await playMove(pay('boxDoor'));
  finger.release();
  await playMove(pay('boxTree'));
  // The two answers are the sofa and the door.
  expect([level.getItemAmountByCompletType(), level.moneyLayer.children.length]).toEqual([2, 9]);
  await until(() => isShown('MiniGameFailPnl'), 15);
  const shown = (['bed1', 'car', 'tyre', 'tree', 'kitchen2', 'bj3'] as const).filter(name => level[name].active);
  // Car and tree are carried off without a substitute, while kitchen and room turn poor.
  expect(shown).toEqual(['bed1', 'kitchen2', 'bj3']);
});

test('the wall behind the fish takes no money once the room is done', async () => {
  const level = await start();
  await playMove(pay('boxFloor'));
  await playMove(pay('boxFish'));
  expect(level.boxWall.active).toBe(false);
});
