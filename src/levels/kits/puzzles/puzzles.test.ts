/*
 * Plays six small levels from the outside: taps, drags and elapsed time go in, and progress,
 * positions, labels and the win and loss counters are checked. Each test starts its own level with
 * playLevel, directly or through clearBricks, and mixes input with run, which lets seconds pass,
 * or until, which waits for a condition. Inputs with no run between them fall into the same
 * moment, and several tests rely on this to probe a state before the level's timers move on.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { Label, type Node, ProgressBar, touch } from '#engine';
import { physics } from '#engine/physics';
import { plus } from '#framework';
import type { LevelBricks } from '../../../../assets/samples/levels/parts/LevelBricks.ts';
import type { LevelLetters } from '../../../../assets/samples/levels/parts/LevelLetters.ts';
import type { LevelMakeUp } from '../../../../assets/samples/levels/parts/LevelMakeUp.ts';
import type { LevelOddOne } from '../../../../assets/samples/levels/parts/LevelOddOne.ts';
import type { LevelPump } from '../../../../assets/samples/levels/parts/LevelPump.ts';
import type { LevelWipe } from '../../../../assets/samples/levels/parts/LevelWipe.ts';
import { playLevel } from '../../../../tests/play.ts';
import { isShown, run, tap, text, until } from '../../../../tests/player.ts';

// a panel that is still being loaded would arrive in the next game
afterEach(() => run(0.2));

test('a bar sinks when the taps stop, and quick ones fill it', async () => {
  const { level } = await playLevel<LevelPump>('LevelPump');
  const bar = level.bar.getComponent(ProgressBar)!;
  for (let taps = 0; taps < 3; taps++) tap('pump');
  await run(0.9);
  const sunk = bar.progress;
  expect([sunk > 0.1, sunk < 0.3]).toEqual([true, true]);
  // One tap adds a tenth that is still whole after 5/30 of a second, so a bar that had sunk to 0.2
  // must read 0.3. Two idle seconds then empty it.
  tap('pump');
  await run(5 / 30);
  expect(bar.progress).toBeCloseTo(sunk + 0.1);
  await run(2);
  expect(bar.progress).toBe(0);
  // Ten taps of a tenth each fill the bar because no time passes between them. The extra second
  // after the win shows that a full bar no longer sinks.
  for (let taps = 0; taps < 10; taps++) tap('pump');
  await until(() => level.winTime);
  await run(1);
  expect(bar.progress).toBe(1);
});

test('each mark takes ten turns of one stroke, and a tap loses', async () => {
  const { level } = await playLevel<LevelWipe>('LevelWipe');
  const marks = level.marks.children;
  const rub = async (mark: Node, turns: number) => {
    const finger = touch.press(level.cloth.worldPosition);
    // Turn 0 goes 20 units right of the mark, turn 1 goes 20 left, and so on, so each further move
    // reverses the stroke across the mark.
    for (let turn = 0; turn < turns; turn++) finger.moveTo(plus(mark.worldPosition, { x: turn % 2 ? -20 : 20, y: 0 }));
    finger.release();
    await run(0.3);
  };
  tap('cloth');
  // Nine and nine make 18, yet the mark stays: turns don't add up over two presses. The single
  // loss comes from the tap above, so short rubs cost nothing.
  for (const turns of [9, 9]) await rub(marks[1], turns);
  expect([marks[1].active, level.loseTime]).toEqual([true, 1]);
  await rub(marks[1], 10);
  expect([marks.map(({ active }) => active), level.winTime]).toEqual([[true, false], 0]);
  await rub(marks[0], 11);
  expect(level.winTime).toBe(1);
});

test('pieces go home from outside the frame, and snap together when they lie close', async () => {
  const { level } = await playLevel<LevelMakeUp>('LevelMakeUp');
  const { sun, moon } = level;
  const lay = (piece: Node, x: number) => touch.drag(piece, level.paper.toWorld({ x, y: 30 }));
  lay(sun, 200);
  await run(0.3);
  // A place 200 from the paper's middle counts as outside, so the sun is back in its box at the
  // small scale.
  expect([sun.parent === level.boxNodeArr[1], sun.x, sun.scale]).toEqual([true, 0, 0.7]);
  // At −130 and 90 the pieces lie 220 apart and submitting loses. Moved to −90, the sun is 180
  // from the moon, which is near enough to win and to be drawn to −70 and 70.
  lay(sun, -130);
  lay(moon, 90);
  tap('btnSubmit');
  expect([sun.scale, level.loseTime]).toEqual([1, 1]);
  lay(sun, -90);
  tap('btnSubmit');
  await run(0.3);
  // Adding 0 turns a −0 from Math.round into 0, since toEqual tells the two apart.
  expect([level.winTime, ...[sun.x, moon.x, moon.y].map(v => Math.round(v) + 0)]).toEqual([1, -70, 70, 0]);
});

test('a wrong word is shown a moment and cleared, and the right one wins when it is whole', async () => {
  const { level } = await playLevel<LevelLetters>('LevelLetters');
  // A sign's index in btText is also the index of its button, so the two lists must keep the same
  // order.
  const enter = (word: string) => [...word].map(sign => touch.tap(level.inputBoxArr[level.btText.indexOf(sign)]));
  const shown = () =>
    level.answerLayer
      .getComponentsInChildren(Label)
      .map(({ text }) => text)
      .join('');
  // The word is whole at four signs. While the wrong one is on show, the fifth tap and the erasing
  // together leave the same four, and the loss counts once.
  enter('雪上送花火');
  tap('btnErase');
  expect([shown(), level.loseTime]).toEqual(['雪上送花', 1]);
  await run(1.3);
  enter('雪中火');
  tap('btnErase');
  enter('送');
  expect([shown(), level.winTime]).toEqual(['雪中送', 0]);
  enter('炭');
  expect(level.winTime).toBe(1);
});

test('the odd item wins and another loses, once all stand', async () => {
  const { level } = await playLevel<LevelOddOne>('LevelOddOne');
  const items = level.all_item_arr;
  // Collecting the remaining matches in others, which must be empty, proves that exactly one item
  // is odd.
  const [odd, ...others] = items.filter(({ name }) => name === 'odd');
  // This tap comes before the items may be tapped, so it must not win, although their positions
  // are already the final ones.
  touch.tap(odd);
  expect([level.winTime, others, items[0].position, items[19].position]).toEqual([
    0,
    [],
    { x: -231, y: 292 },
    { x: 231, y: -292 },
  ]);
  await run(0.7);
  touch.tap(items.find(item => item !== odd)!);
  // The odd item still wins after a loss, so a wrong tap does not end the level.
  touch.tap(odd);
  expect([level.loseTime, level.winTime]).toEqual([1, 1]);
});

const push = async (brick: Node, x: number, seconds: number) => {
  touch.drag(brick, plus(brick.worldPosition, { x, y: 0 }), seconds);
  // The wait covers the drag itself and leaves 1.5 seconds for the bricks and the figure to
  // settle.
  await run(seconds + 1.5);
};
const clearBricks = async () => {
  const { level } = await playLevel<LevelBricks>('LevelBricks');
  await push(level.brik_arr[1], 300, 0.2);
  expect(text('labLeft')).toBe('1');
  await push(level.brik_arr[0], -300, 0.2);
  expect([text('labLeft'), isShown('time_Node')]).toEqual(['0', true]);
  return level;
};

test('the figure outlasts the countdown after the last brick', async () => {
  const level = await clearBricks();
  // The spy looks at the last picture set, so it doesn't matter that the countdown has already
  // begun.
  const shown = vi.spyOn(level, 'setSpriteFrameByResUtilsName');
  await until(() => level.winTime, 3);
  expect([shown.mock.lastCall?.[1], physics.isOn, isShown('time_Node')]).toEqual(['count_1', false, false]);
});

test('a fall loses, also during the countdown', async () => {
  const late = await clearBricks();
  // Putting the figure far down stands in for a fall; time_num above 0 shows that the loss came
  // before the countdown ran out.
  late.icon.position = { x: 250, y: -500 };
  await run(4);
  expect([late.playedResultType, late.time_num > 0]).toEqual(['Lose', true]);

  const { level } = await playLevel<LevelBricks>('LevelBricks');
  await push(level.brik_arr[0], 150, 1);
  await until(() => isShown('FailPlate'));
});
