/*
 * Plays the rope level with a simulated finger. The first test follows each worn thing through a
 * press, a miss and a gift; the second gives all eleven things and looks at the rope and at the
 * figures in the end. `give` drags its things one after another, because their order decides the
 * order of the rope.
 */
import { expect, test } from 'vitest';
import { touch } from '#engine';
import { DBone2DUtils } from '#framework';
import { playMove } from '../../../../tests/office.ts';
import { playLevel, until } from '../../../../tests/play.ts';
import { isShown, run } from '../../../../tests/player.ts';
import type { LevelVosk2_5 } from './LevelVosk2_5.ts';

const enter = async () => (await playLevel<LevelVosk2_5>('LevelVosk2_5', { task: 40 })).level;
const give = async (...things: string[]) => {
  for (const drag of things) await playMove({ drag, onto: 'boxWoman' });
};

test.for([
  ['waitaoBox', 'skeMan', 'yifu'],
  ['hariBox', 'skeMan', 'toufa'],
  ['kuziBox', 'skeMan', 'kuzi'],
  ['xieziBox', 'skeWoman', 'xie'],
] as const)(
  '%s comes off in the hand, is worn again after a miss, and stays off once given',
  async ([box, who, slot]) => {
    const level = await enter();
    const thing = level[box];
    const state = () => [DBone2DUtils.getSlot(level[who], slot)!.displayIndex, thing.children[0].active, thing.angle];
    const worn = state();
    // The angle is not checked here, since it differs for the boot; it only has to come back after
    // the miss.
    expect(worn.slice(0, 2)).toEqual([0, false]);
    // Let go where it was pressed, the thing does not reach her box, which makes it a miss.
    const finger = touch.press(thing.worldPosition);
    expect(state()).toEqual([-1, true, 0]);
    finger.release();
    await run(0.5);
    expect(state()).toEqual(worn);
    await give(box);
    await run(3);
    expect(state()[0]).toBe(-1);
  },
);

test('the rope grows in the order of giving; then she is on top, and only there', async () => {
  const level = await enter();
  await give('net', 'brand_1', 'hariBox');
  // From top to bottom, as y grows upwards. Pieces not yet given are inactive and drop out.
  const hanging = level.ropes.children.filter(piece => piece.active).toSorted((a, b) => b.y - a.y);
  expect(hanging.map(({ name }) => name)).toEqual(['rope_12', 'rope_1', 'rope_8', 'handle']);

  // The other eight of the eleven, which fill the scene.
  await give('skePigeonBox', 'grass', 'map_3', 'skeSnakeBox', 'waitaoBox', 'kuziBox', 'paddle_2', 'xieziBox');
  await until(() => isShown('MiniGameWinPnl'));
  await run(5);
  expect(['ropes', 'skeWoman', 'skeWoman2'].map(name => isShown(name))).toEqual([false, false, true]);
});
