/*
 * Plays the level of the two princes from strings of sides, one letter for each thing in its fixed
 * order. Things with odd numbers belong on the left and even ones on the right, so 'LR' repeated
 * is a run without a mistake. The checks read animations, slots and the list of finished keys.
 */
import { expect, test } from 'vitest';
import { middleOf, touch } from '#engine';
import { TrackSkeleton } from '#engine/skeleton';
import { playMove } from '../../../../tests/office.ts';
import { playLevel } from '../../../../tests/play.ts';
import { run } from '../../../../tests/player.ts';
import type { LevelPirn3_44 } from './LevelPirn3_44.ts';

/** Gives the first things to these sides, and stops just after the last drop. */
const give = async (sides: string) => {
  const { level } = await playLevel<LevelPirn3_44>('LevelPirn3_44', { task: 40 });
  await run(5);
  for (const [i, side] of [...sides].entries()) {
    // Long enough for a line that holds back the next thing, and for that thing to rise.
    await run(3);
    await playMove({ drag: `level414_thing_${i + 1}`, onto: side === 'L' ? 'left' : 'right' });
  }
  return level;
};

// Thing 5 on the left takes his robes off and changes the names of the moves: with it on the
// right, thing 6 is still tossed by 'reng2', otherwise by 'reng1'. In the last row the tenth thing
// is wrong, so he laughs.
test.for([
  ['LL', 'reng2', 'dj-2', 'dj-6'],
  ['LRLRRL', 'reng2', 'dj-2', 'dj-4'],
  ['LRLRLL', 'reng1', 'dj-1', 'dj-4'],
  ['LRLRLRLRLL', 'xiao', 'dj-1', 'dj-2'],
])('after %s the false prince plays %s, and his hand %s holds %s', async ([sides, move, hand, held]) => {
  const taizi = (await give(sides)).taizi.getComponent(TrackSkeleton)!;
  const { attachment, opacity } = taizi.slot(hand)!;
  expect([taizi.animation, attachment, opacity]).toEqual([move, held, 255]);
});

// Things 1 and 4 go to the wrong side. After the ninth the level is lost without the tenth, which
// adds '-10'.
test('each mistake is hinted, play goes on, and the jade is never offered', async () => {
  const level = await give('RRLLLRLRL');
  await run(1.5);
  expect(level.getTaskList(false)).toEqual(['-1', '-111', '-4', '-111', '-10', '-111']);
  expect([level.gameOver, level.level414_thing_10.active]).toEqual([true, false]);
});

test('a thing that is caught on its way up still comes to rest', async () => {
  const level = await give('L');
  const thing = level.level414_thing_3;
  await run(1);
  touch.drag(level.level414_thing_2, level.right);
  // The rise takes 0.18 seconds, so the tap below meets the thing midway.
  await run(0.12, 0.02);
  touch.tap(middleOf(thing));
  await run(1);
  expect([thing.parent!.name, thing.y]).toEqual(['items', -300]);
});
