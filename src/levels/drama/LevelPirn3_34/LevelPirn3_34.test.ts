/*
 * Plays the level of the veiled brides and checks how the crowd shrinks, how a failed pull or drop
 * is undone, and that deeds cannot overlap or repeat. Moves are looked up by tip number in the
 * level's stored example, so a test can choose their order. Numbers such as the shares of the
 * crowd and the resting sizes mirror the level's code and have to change with it.
 */
import { expect, test } from 'vitest';
import { middleOf, type Node, Sprite, touch } from '#engine';
import { SlotSkeleton } from '#engine/skeleton';
import { exampleOf } from '../../../../tests/examples.ts';
import { type OfficeExample, playMove } from '../../../../tests/office.ts';
import { playLevel } from '../../../../tests/play.ts';
import { run, text } from '../../../../tests/player.ts';
import type { LevelPirn3_34 } from './LevelPirn3_34.ts';

/**
 * Just past the 0.5 seconds after which taskMain makes the offers.
 */
const enter = async () => {
  const { level } = await playLevel<LevelPirn3_34>('LevelPirn3_34', { task: 40 });
  await run(0.6);
  return level;
};

test('each deed sends its share away, and the last woman is unveiled even if the tape comes last', async () => {
  const level = await enter();
  const { wins } = (await exampleOf('LevelPirn3_34')) as OfficeExample;
  const women = () => level.nvBox.children.filter(({ active }) => active);
  const left = [women().length];
  // The tape is kept for last because its deed sets the crowd back to 'idle' at the end, which
  // must not undo the bride's own pose. The shares in this order are 4, 2, 1, 1, 2, 4, 2 and 1,
  // which takes 18 down to 1.
  for (const tip of [1, 2, 3, 5, 6, 7, 8, 4]) {
    await playMove(wins.backwards.find(move => move.tip === tip)!);
    left.push(women().length);
  }
  expect(left).toEqual([18, 14, 12, 11, 10, 8, 4, 2, 1]);
  expect([level.labTask.active, level.labMoral.active]).toEqual([false, true]);
  const clock = text('timeLabelNode');
  // More than a second passes, so a clock that still ran would show it.
  await run(1.1);
  expect(text('timeLabelNode')).toBe(clock);
  const [bride] = women();
  expect(bride.position).toEqual({ x: 10.405, y: 146.623 });
  expect(bride.getComponentInChildren(SlotSkeleton)!.animation).toBe('idle_4');
});

test('those who are left come nearer, each at the x that decides to which side she leaves', async () => {
  const level = await enter();
  // Size is read from scaleY, as the sign of scaleX tells which way she faces.
  const seen = (woman: Node) => ({ x: woman.x, y: woman.y, size: woman.child('nvSke')!.scaleY });
  const before = new Map(level.nvBox.children.map(woman => [woman, seen(woman)]));
  const { wins } = (await exampleOf('LevelPirn3_34')) as OfficeExample;
  // The seventh deed sends four away, hence the 14 below.
  await playMove(wins.backwards.find(({ tip }) => tip === 7)!);
  const left = level.nvBox.children.filter(({ active }) => active);
  expect(left).toHaveLength(14);
  for (const woman of left) {
    const [{ x, y, size }, now] = [before.get(woman)!, seen(woman)];
    expect([now.x, now.y <= y, now.size > size]).toEqual([x, true, true]);
  }
});

test('what is stretched beside its target snaps back', async () => {
  const level = await enter();
  const { level388_foot_2: leg, level388_mouth_2: tube } = level;
  // Each is pulled to the other's target, so both pulls end on something real that is still wrong.
  touch.drag(level.level388_foot_1, level.nvBoxClick);
  touch.drag(level.level388_mouth_2Click, level.level388_Tofu_1);
  await run(0.3);
  const isSeen = (node: Node) => node.getComponent(Sprite)!.enabled;
  expect([leg.height, leg.angle, isSeen(leg), tube.width, tube.angle, isSeen(tube)]).toEqual([
    10,
    0,
    false,
    1,
    0,
    false,
  ]);
  expect(text('labFound')).toBe('0/8');
});

test('a thing dropped beside the groom flies home, and nothing more is seen', async () => {
  const { level388_garlic: garlic } = await enter();
  const home = garlic.position;
  touch.drag(garlic, { x: 700, y: 1000 });
  await run(0.2);
  // Ten samples after the flight home; a pivot that leaves 0 would be the head-shake that things
  // in other levels show.
  for (let left = 10; left--; await run(0.04)) expect([garlic.position, garlic.view.pivot.x]).toEqual([home, 0]);
});

test('no deed counts twice, or while another is played out', async () => {
  const level = await enter();
  // The points are taken beforehand, since the shoe's node is hidden by its first tap and is to be
  // tapped again later.
  const [shoe, foot] = [level.nanClick, level.level388_foot_1].map(middleOf);
  const other = touch.press(foot).moveTo(middleOf(level.level388_Tofu_1));
  touch.tap(shoe);
  // The foot is let go over the tofu while the shoe's deed is under way, so it must not count.
  other.release();
  await run(2.6);
  // The first deed is still being played out here; the garlic is refused as well.
  touch.drag(level.level388_garlic, level.nan);
  await run(3);
  touch.tap(shoe);
  await run(1);
  expect(level.taskFinishList).toEqual([1]);
});
