/*
 * Plays the block level to a win, a loss and a drop on a cleared block, and tries out the contact
 * script with two real bodies. The first three tests go through burst, which uses the animals in
 * order, one for each cell. They depend on which blocks each cross takes, so changing a cell
 * changes the outcome.
 */
import { expect, test } from 'vitest';
import { Node } from '#engine';
import { Body, BoxCollider } from '#engine/physics';
import { SlotSkeleton } from '#engine/skeleton';
import { PhysicalSwitch } from '#framework';
import type { LevelBlocks } from '../../../../assets/samples/levels/parts/LevelBlocks.ts';
import { untilPlayable } from '../../../../tests/levels.ts';
import { playLevel } from '../../../../tests/play.ts';
import { find, isShown, run, text, until } from '../../../../tests/player.ts';
import { place } from '../animals/player.ts';

const fish = () => find('78_fish_ske')!.getComponent(SlotSkeleton)!.animation;
/**
 * The k-th cell gets animal k. The 1.3 seconds cover the animal's animation and the explosion,
 * after which the next drop can be made.
 */
const burst = async (...cells: string[]) => {
  for (const [k, cell] of cells.entries()) await place(k, cell, 1.3);
};

test('the last animal clears the last block, and the fish gets its water', async () => {
  await playLevel('LevelBlocks');
  // 1_3 has already taken 0_3 and 1_4, so the last burst at 0_4 clears just that block.
  await burst('0_1', '1_3', '2_0', '3_2', '3_4', '0_4');
  await until(() => isShown('UserVictoryPlate'));
  expect(fish()).toBe('win_2');
});

test('a burst clears a cross, where no animal goes any more', async () => {
  const { level } = await playLevel<LevelBlocks>('LevelBlocks');
  const corner = find('colorBlock_3_4')!.position;
  // The first burst takes 1_1 with it, so the second animal finds no block there and the count
  // stays at x5.
  await burst('0_1', '1_1');
  const gone = level.colorBlocks.children.filter(block => !block.active).map(({ name }) => name.slice(-3));
  expect(gone).toEqual(['0_0', '0_1', '0_2', '1_1']);
  expect([text('step_count'), find('colorBlock_3_4')!.position]).toEqual(['x5', corner]);
});

test('with a block left over the fish dies, and the level begins anew', async () => {
  const { level } = await playLevel<LevelBlocks>('LevelBlocks');
  // These crosses leave out 1_1, 1_3, 3_1 and 3_3 while using up the tray.
  await burst('0_0', '0_2', '0_4', '2_0', '2_2', '2_4');
  await run(0.5);
  expect([fish(), level.gameReplay]).toEqual(['die', true]);
  await untilPlayable(level);
  expect(text('step_count')).toBe('x6');
});

test('a script that is added hears its contacts, and the first brings the script itself', async () => {
  const { level } = await playLevel<LevelBlocks>('LevelBlocks');
  level.node.addComponent(PhysicalSwitch);
  // The boxes are 50 high with centres 60 apart, so the dynamic one falls through a gap of 10
  // before they touch.
  const [node] = (['dynamic', 'static'] as const).map((type, i) => {
    const box = Object.assign(new Node(), { y: -60 * i, width: 50, height: 50 });
    box.addComponent(Body, { type });
    box.addComponent(BoxCollider);
    return level.layer.addChild(box);
  });
  // A set keeps the order of first arrival and drops the repeats that a lasting contact brings.
  const heard = new Set<unknown>();
  const script = level.addScriptV2({
    node,
    onBeginContact: (_contact, _own, _other, relay) => heard.add(relay === script),
    onPreSolve: () => heard.add('pre'),
    onPostSolve: () => heard.add('post'),
    onEndContact: () => heard.add('end'),
  });
  await run(1);
  // Lifting the box far away ends the contact.
  node.y = 500;
  await run(0.1);
  expect([...heard]).toEqual([true, 'pre', 'post', 'end']);
});
