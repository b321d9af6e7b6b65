/*
 * Plays the office through simulated drags and slides and checks the state it leaves: solved
 * problems by index, cards left, skeleton slots and bubbles. Each test enters a fresh level.
 */
import { expect, test } from 'vitest';
import { middleOf, touch } from '#engine';
import { playMove, playMoves } from '../../../../tests/office.ts';
import { playLevel } from '../../../../tests/play.ts';
import { WriteLevel_Utils_DragonBones as bones } from '../../mixins/skeletons/WriteLevel_Utils_DragonBones.ts';
import type { LevelPirn1_40 } from './LevelPirn1_40.ts';

const enter = () => playLevel<LevelPirn1_40>('LevelPirn1_40', { task: 40 });
const pay = (...things: string[]) => playMoves(things.map(onto => ({ drag: 'card', onto })));

test('what is paid off, and money that is still hidden, take no card', async () => {
  const { level } = await enter();
  expect(bones.getSlotIndex(level.nv, '1')).toBe(0);
  // Four of these five drops aim at only two targets and the fifth at the picture in front of the
  // money, so two cards go and 10 of 12 stay. The slide to the right must not uncover the money
  // either.
  await pay('level67_floor_1', 'level67_floor_1', 'nv', 'nv', 'level67_draw');
  await playMove({ slide: 'level67_draw', by: { x: 60, y: 0 } });
  await pay('level67_draw');
  expect([level.getOtherMgr()._problemList, level.moneyBox.children.length]).toEqual([[6, 1], 10]);
  expect(['ren', '1'].map(slot => bones.getSlotIndex(level.nv, slot))).toEqual([1, 1]);
});

test('a card that is held by its corner pays for what the finger is on', async () => {
  const { level, ...game } = await enter();
  const [card, wok] = [level.moneyBox.children.at(-1)!, level.level67_wok_1].map(middleOf);
  // The finger ends 50 from the wok's middle, inside its half width of 78. Had the card kept its
  // offset of 45, its middle would land 95 away and miss.
  touch.drag({ x: card.x - 45, y: card.y }, { x: wok.x + 50, y: wok.y });
  await game.run(0.2);
  expect(level.getOtherMgr()._problemList).toEqual([9]);
});

test('her bubble lies over the room until the later of two lines is over', async () => {
  const { level, ...game } = await enter();
  const home = level.bubble.parent;
  const first = level.getLevelPirnMgr().getDuration('3537_Z');
  await pay('level67_fan_1');
  await game.run(first - 1);
  await pay('level67_plane');
  await game.run(0.8);
  expect(game.text('bubble/bubbleLabel')).toContain('骑车');
  expect([level.bubble.active, level.viewBG.children.at(-1) === level.bubble]).toEqual([true, true]);
  await game.run(4);
  expect([level.bubble.active, level.bubble.parent === home]).toEqual([false, true]);
  // His line comes first and hers second, so her bubble must have put his away.
  await pay('nan', 'level67_table_1');
  expect([level.bubble.active, level.bubble2.active]).toEqual([true, false]);
});
