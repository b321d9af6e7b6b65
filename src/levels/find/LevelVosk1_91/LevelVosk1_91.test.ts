/*
 * Drops IOUs on spots and reads the result from the number left in the pile and from the couple's
 * outfits.
 */
import { expect, test } from 'vitest';
import { touch } from '#engine';
import { DBone2DUtils } from '#framework';
import { expectErrors } from '../../../../tests/log.ts';
import { playMove } from '../../../../tests/office.ts';
import { playLevel } from '../../../../tests/play.ts';
import { run } from '../../../../tests/player.ts';
import type { LevelVosk1_91 } from './LevelVosk1_91.ts';

const enter = async () => {
  // The level has an empty list of spoken lines, so asking for one logs this error, which is
  // expected here.
  expectErrors('sayByID ==> id 错误');
  const { level } = await playLevel<LevelVosk1_91>('LevelVosk1_91', { task: 40 });
  /** Answers how many IOUs are left. */
  const drop = async (spot: 'box4_1' | 'box4_4' | 'box11' | 'box12_1' | 'box12_2' | 'box5' | 'box6') => {
    touch.drag(level.moneyDragBox.worldPosition, level[spot].worldPosition, 0.2);
    await run(0.4);
    return level.moneyBox.children.length;
  };
  return { level, drop };
};

test('the watch takes an IOU only once it has fallen, and a thing with several spots takes one', async () => {
  const { level, drop } = await enter();
  // The spot is still off, so the IOU returns and all 14 remain.
  expect(await drop('box11')).toBe(14);
  await playMove({ tap: 'shoubiBox' });
  expect(level.box11.active).toBe(false);
  await run(0.3);
  expect(level.watch.y).toBeCloseTo(level.box11.y);
  expect([await drop('box11'), level.watch.active]).toEqual([13, false]);
  // box12_1 and box12_2 share answer 12, so the second drop costs nothing.
  expect([await drop('box12_2'), await drop('box12_1')]).toEqual([12, 12]);
  expect([await drop('box4_4'), await drop('box4_1')]).toEqual([11, 11]);
});

test('each changes clothes alone, and stays so through their reactions', async () => {
  const { level, drop } = await enter();
  // One slot stands for the whole outfit, because dress gives all clothing slots the same index.
  const worn = () => [level.skeMan, level.skeWoman].map(who => DBone2DUtils.getSlot(who, 'ren_1')!.displayIndex);
  expect(worn()).toEqual([1, 2]);
  await drop('box5');
  expect(worn()).toEqual([0, 2]);
  await drop('box6');
  // Time for the reactions to end and the resting loops to begin, which must not bring the old
  // clothes back.
  await run(3);
  expect(worn()).toEqual([0, 0]);
});
