/*
 * Pays ingots to single spots and reads the display indexes of skeleton slots, to check how the
 * figures react and that no reaction spoils a finished costume.
 */
import { expect, test } from 'vitest';
import { DBone2DUtils } from '#framework';
import { playMove } from '../../../../tests/office.ts';
import { playLevel } from '../../../../tests/play.ts';
import { run } from '../../../../tests/player.ts';
import type { LevelVosk1_108 } from './LevelVosk1_108.ts';

const enter = async () => (await playLevel<LevelVosk1_108>('LevelVosk1_108', { task: 40 })).level;
const pay = (onto: string) => playMove({ drag: 'moneyDragBox', onto });

test('the women are amazed for a moment, until they have had their own ingot', async () => {
  const level = await enter();
  const faces = () => [
    DBone2DUtils.getSlot(level.skeGirl2, 'lian_1')!.displayIndex,
    DBone2DUtils.getSlot(level.skeWoman, 'lian')!.displayIndex,
  ];
  await pay('boxStove');
  // The values are bride and matchmaker: 2 and 0 are the amazed faces, and half a second later 0
  // and -1 are the usual ones.
  expect(faces()).toEqual([2, 0]);
  await run(0.5);
  expect(faces()).toEqual([0, -1]);
  for (const spot of ['boxGirl', 'boxWoman']) await pay(spot);
  await run(0.5);
  await pay('boxCrock');
  expect(faces()).toEqual([0, -1]);
});

test('the groom stays in his wedding robe when he gets it while he claps', async () => {
  const level = await enter();
  for (const spot of ['boxStove', 'skeManBox']) await pay(spot);
  // The stove sets him clapping, and his own ingot arrives during that. Three seconds let the
  // clapping end and its callback choose the next loop, which must keep the robe's slot on display
  // 0.
  await run(3);
  expect(DBone2DUtils.getSlot(level.skeMan, 'outfit2_top')!.displayIndex).toBe(0);
});
