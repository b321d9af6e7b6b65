/*
 * Runs animations on a node or a plain object and steps the loop by hand, so each test decides how
 * long its frames are. Callbacks push their names into a shared list, which shows what was called
 * and in which order. Loop, clock, list and node are set up afresh before each test, and
 * animations begin to move with the first step after they are added.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import {
  animate,
  blink,
  by,
  clock,
  easings,
  forever,
  loop,
  Node,
  parallel,
  repeat,
  report,
  stopAnimations,
  to,
} from './index.ts';

let node: Node;
let calls: string[];
const call = (name: string) => () => void calls.push(name);

beforeEach(() => {
  loop.reset();
  clock.byHand(0);
  calls = [];
  node = loop.root.addChild(new Node('moved'));
});

test('one very long frame ends every step once and leaves what many short ones leave', () => {
  const play = () =>
    animate(
      node,
      0.5,
      to(1, { x: 100, opacity: 0 }, 'backOut'),
      call('there'),
      repeat(2, by(0.25, { x: -10 })),
      call('end'),
    );
  const long = play();
  loop.step(3600);
  // x goes to 100 and then down by 10 twice. Each step hands the time it did not need to the next,
  // so one frame is enough for the whole list.
  expect([node.x, node.opacity, long.done, calls]).toEqual([80, 0, true, ['there', 'end']]);
  node.x = 0;
  play();
  // These 19 frames make 1.9 seconds: the wait and the move are over at 1.5, but the second repeat
  // ends only at 2.0.
  for (let i = 0; i < 19; i++) loop.step(0.1);
  expect(calls).toEqual(['there', 'end', 'there']);
  loop.step(0.1);
  loop.step(0.1);
  expect([node.x, calls.length]).toEqual([80, 4]);
});

test('an endless list goes round once a frame without a wait, and keeps its pace with one', () => {
  animate(node, forever(call('tick')));
  animate(node, forever(0.5, call('beat')));
  loop.step(0.2);
  loop.step(2);
  expect(calls.filter(name => name === 'tick')).toHaveLength(2);
  // The beats fall at 0.5, 1, 1.5 and 2 seconds, all within the second frame; the list without a
  // wait gets one round in each of the two.
  expect(calls.filter(name => name === 'beat')).toHaveLength(4);
});

test('a sleeping node waits, also when a step puts it to sleep; a destroyed one runs nothing more', () => {
  node.active = false;
  animate(
    node,
    to(1, { x: 10 }),
    call('moved'),
    () => (node.active = false),
    call('awake again'),
    () => node.destroy(),
    call('never'),
  );
  loop.step(5);
  expect(node.x).toBe(0);
  node.active = true;
  // Long enough for the whole list, yet the rest of the frame is dropped once a step has put the
  // node to sleep.
  loop.step(5);
  expect([node.x, calls]).toEqual([10, ['moved']]);
  node.active = true;
  loop.step(5);
  // One more frame, to show that the step after the destruction is not merely late.
  loop.step(5);
  expect(calls).toEqual(['moved', 'awake again']);
});

test('what starts during a frame moves from the next one on', () => {
  animate(node, 1, () => animate(node, to(1, { y: 10 })));
  // Nine seconds are left over when the inner animation is added, and it must get none of them.
  loop.step(10);
  expect(node.y).toBe(0);
  loop.step(0.5);
  expect(node.y).toBe(5);
});

test('stopping by target, tag or handle calls no end and gives a blinking node its opacity back', () => {
  node.opacity = 200;
  animate(node, blink(1, 5), call('blinked'));
  // A twentieth of the time with five blinks is a quarter of the first blink, and the first half
  // of a blink is hidden.
  loop.step(0.05);
  expect(node.opacity).toBe(0);
  stopAnimations(node);
  expect(node.opacity).toBe(200);
  animate(node, 1, call('tagged')).tag = 555;
  const third = animate(node, 1, call('third'));
  // Ends only the tagged one; the third still runs and is stopped by its handle halfway through
  // its wait.
  stopAnimations(node, 555);
  loop.step(0.5);
  third.stop();
  loop.step(5);
  expect(calls).toEqual([]);
});

test('one that throws ends alone, with one line', () => {
  const error = vi.spyOn(report, 'error').mockImplementation(() => {});
  // The object has no place to start from, so the first frame throws while mixing the points.
  animate({}, to(1, { place: { x: 1, y: 1 } }), call('never'));
  animate(node, to(1, { x: 10 }));
  loop.step(0.5);
  // A second frame would add a second error line if the failed animation were still played.
  loop.step(0.5);
  expect([node.x, calls, error.mock.calls.length]).toEqual([10, [], 1]);
  error.mockRestore();
});

test('parallel steps end with the longest; points and colours are mixed', () => {
  const lamp = { place: { x: 0, y: 0 }, color: 0xff0000 };
  animate(lamp, parallel(to(1, { color: 0x0000ff }), to(2, { place: { x: 4, y: 8 } })), 0.5, call('both'));
  // The colour is halfway, where 127.5 rounds to 128, or 0x80, in red and blue. The place takes
  // two seconds and is at a quarter.
  loop.step(0.5);
  expect(lamp).toEqual({ place: { x: 1, y: 2 }, color: 0x800080 });
  // Now at 2.4 seconds: the longer step ended at 2 and passed 0.4 on to the wait, which lacks
  // another 0.1.
  loop.step(1.9);
  expect(calls).toEqual([]);
  loop.step(0.1);
  expect([lamp.place, calls]).toEqual([{ x: 4, y: 8 }, ['both']]);
});

test('every easing begins at 0 and ends at 1', () => {
  for (const [name, ease] of Object.entries(easings)) {
    expect(ease(0), name).toBeCloseTo(0);
    expect(ease(1), name).toBeCloseTo(1);
  }
  // This curve has to overshoot its goal on the way, so values above 1 are no error.
  expect(easings.backOut(0.7)).toBeGreaterThan(1);
});
