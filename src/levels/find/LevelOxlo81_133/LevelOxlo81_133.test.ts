/*
 * Plays the level with moves from its example of a win, the first five of which are unpacked by
 * name in the order they are made. Checked are the paper in the nurse's hand, the order of the
 * youth's purchases and the side on which the bubbles stand.
 */
import { expect, test } from 'vitest';
import { screen, touch } from '#engine';
import { exampleOf } from '../../../../tests/examples.ts';
import { type OfficeExample, playMove, playMoves, wayOf } from '../../../../tests/office.ts';
import { playLevel } from '../../../../tests/play.ts';
import { find, isShown, run } from '../../../../tests/player.ts';
import { WriteLevel_Utils_DragonBones as bones } from '../../mixins/skeletons/WriteLevel_Utils_DragonBones.ts';
import type { LevelOxlo81_133 } from './LevelOxlo81_133.ts';
import { lines } from './words.ts';

const [listen, handOver, books, toys, spoil] = ((await exampleOf('LevelOxlo81_133')) as OfficeExample).wins[
  'by its tips'
];
/**
 * A slot shows its picture at index 0 and is hidden at -1.
 */
const shownIn = (figure: string, slot: string) => bones.getSlotIndex(find(figure)!, slot) === 0;

test('the nurse has the certificate again after a miss, and none after the hit', async () => {
  await playLevel('LevelOxlo81_133');
  await playMove(listen);
  const hasIt = () => shownIn('3525_people_ske', 'zhengming');
  // Pressed and moved by hand, because the slot is also checked in the middle of the drag, before
  // the miss.
  const finger = touch.press(wayOf(handOver)[0]);
  finger.moveTo({ x: 60, y: 900 });
  expect(hasIt()).toBe(false);
  finger.release();
  expect(hasIt()).toBe(true);
  await playMove({ ...handOver, wait: 0, logs: undefined });
  expect([hasIt(), isShown('level110_paper1Touch')]).toEqual([false, false]);
});

test('his stacks buy one thing after the other', async () => {
  await playLevel('LevelOxlo81_133');
  await playMoves([listen, handOver, books, toys]);
  for (const count of [1, 2, 3]) {
    await playMove(spoil);
    // One more thing is owned after each stack: at count 2 the row is true, true, false.
    const owned = [isShown('level110_desk'), ...['ren_2', 'yaoshi'].map(slot => shownIn('3524_boy_ske', slot))];
    expect(owned).toEqual([true, count > 1, count > 2]);
  }
});

test('what is said in one life stays on its side', async () => {
  const { level } = await playLevel<LevelOxlo81_133>('LevelOxlo81_133');
  const middle = screen.width / 2;
  const astray: string[] = [];
  // the first two and the last are said where there is but one room
  for (const { id, bubble, bubbleText } of lines.slice(2, -1)) {
    level.sayById(id);
    await run(0.3);
    const { x, width } = find(`${bubble}/bubbleGround`)!.worldBox;
    // The room between a bubble and the middle: with the middle at 500, a left bubble at x 200
    // that is 280 wide ends 20 short of it, which is enough.
    const fromMiddle = /Father|Boy/.test(bubble) ? middle - x - width : x - middle;
    if (fromMiddle < 10) astray.push(bubbleText);
  }
  expect(astray).toEqual([]);
});
