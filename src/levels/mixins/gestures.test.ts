/*
 * Plays touches on a running level and checks what the gesture mixins make of them: where the
 * thing ends up, which callbacks run and how often the level is lost. Each test gets a newly
 * entered level, a new `thing` in its middle and new mocks, binds a gesture and then moves
 * fingers, waiting with `run` where a timer or an animation has to finish.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Graphics, Node, type Point, type Touch, touch } from '#engine';
import { LineCollider } from '#engine/physics';
import { currentLevel, enterLevel } from '../../../tests/levels.ts';
import { playHall } from '../../../tests/play.ts';
import { run } from '../../../tests/player.ts';
import type { LevelJeftBase } from '../base/LevelJeftBase.ts';
import type { DragOptions } from './gestures/Drags.ts';

let level: LevelJeftBase;
let thing: Node;
let done = vi.fn();
let failed = vi.fn();

const add = (x = 0, y = 0, side = 400): Node =>
  level.level_mainLayer.addChild(Object.assign(new Node('thing'), { x, y, width: side, height: side }));
const at = (x: number, y = 0): Point => level.node.toWorld({ x, y });
const press = (x = 0, y = 0): Touch => touch.press(at(x, y));
/** Along the x axis. */
const stroke = (...xs: number[]): void => xs.reduce((finger, x) => finger.moveTo(at(x)), press()).release();

beforeEach(async () => {
  await playHall();
  await enterLevel('LevelParcel');
  level = currentLevel<LevelJeftBase>()!;
  thing = add();
  [done, failed] = [vi.fn(), vi.fn()];
});

const drag = (options: DragOptions) =>
  level.clickTarget({
    elementNode: thing,
    limitedRange: 'default',
    endType: 'crashCallbackNotClick',
    crashResultFun: () => thing.x > 100,
    endCallback: done,
    crashOtherEndCallback: (_, isTap) => failed(isTap),
    ...options,
  });

// Each row gives the end, the points after the press at 0, and the outcome; an empty way is a tap.
// A tap under `crashCallback` loses and reports true, whereas under `crashCallbackNotClick` it is
// judged like any drop and reports false.
test.each([
  ['errorBack', [50], { x: 0, lost: 1, done: 1, missed: [] }],
  ['error', [], { x: 0, lost: 1, done: 1, missed: [] }],
  ['error', [50], { x: 50, lost: 0, done: 0, missed: [] }],
  ['userCallback', [50], { x: 50, lost: 0, done: 1, missed: [] }],
  ['none', [150], { x: 150, lost: 0, done: 0, missed: [] }],
  ['crashCallback', [], { x: 0, lost: 1, done: 0, missed: [true] }],
  ['crashCallback', [50], { x: 0, lost: 1, done: 0, missed: [false] }],
  ['crashCallback', [150], { x: 150, lost: 0, done: 1, missed: [] }],
  ['crashCallbackNotBack', [50], { x: 50, lost: 1, done: 0, missed: [false] }],
  ['crashCallbackNotClick', [], { x: 0, lost: 0, done: 0, missed: [false] }],
  ['crashCallbackNotClick', [50], { x: 0, lost: 0, done: 0, missed: [false] }],
  ['crashCallbackNotClickAndBack', [50], { x: 50, lost: 0, done: 0, missed: [false] }],
] as const)('the end "%s" after the way %j', async (endType, way, expected) => {
  drag({ endType });
  stroke(...way);
  // The way home takes 0.12 seconds, so `x` is final by then.
  await run(0.3);
  const missed = failed.mock.calls.flat();
  expect({ x: thing.x, lost: level.loseTime, done: done.mock.calls.length, missed }).toEqual(expected);
});

// A step out of range is refused whole, not cut short: 'visible' keeps the 100 of the first step,
// and with `xMax` 50 neither step moves the thing, not even in y. Held on its side, the steps
// (100, 30) and (200, 0) become (-30, 100) and (0, 200).
test.each<[DragOptions, Point]>([
  [{ limitedRange: 'visible' }, { x: 100, y: 30 }],
  [
    { limitedRange: 'custom', limitedCustomArr: { xMax: 50 } },
    { x: 0, y: 0 },
  ],
  [{ moveX: false }, { x: 0, y: 30 }],
  [{ landscape: true }, { x: -30, y: 300 }],
  [{ twoFinger: true }, { x: 0, y: 0 }],
])('a thing follows as far as %j allows', (options, place) => {
  drag(options);
  press().moveTo(at(100, 30)).moveTo(at(300, 30));
  expect(thing.position).toEqual(place);
});

test('a second finger neither carries a thing nor drops it', () => {
  drag({});
  const [first, second] = [press(), press(20)];
  first.moveTo(at(150));
  // This finger's 70 would bring the thing to 220 if it were added.
  second.moveTo(at(90)).release();
  expect([thing.x, done.mock.calls.length]).toEqual([150, 0]);
  first.release();
  expect(done).toHaveBeenCalledOnce();
});

test('one finger at a time, also when its thing vanishes under it', () => {
  const other = add(0, -500, 100);
  for (const elementNode of [thing, other]) drag({ elementNode, singlePoint: true });
  const first = press(0, -500);
  stroke(50);
  expect(thing.x).toBe(0);
  other.destroy();
  // `other` no longer hears this release; the claim ends because the finger is not down any more.
  first.release();
  stroke(150);
  expect(done).toHaveBeenCalledOnce();
});

test('a blocker covers the screen, and a finger that is already down scores nothing', async () => {
  drag({});
  const finger = press().moveTo(at(150));
  level.add_BlockInput();
  // Blockers are counted: two are added, so the first close leaves the screen covered, the second
  // answers true and the third finds none.
  level.add_BlockInput();
  finger.release();
  await run(0.3);
  expect([thing.x, done.mock.calls.length, failed.mock.calls.length]).toEqual([0, 0, 1]);
  level.close_BlockInput();
  expect(touch.tap({ x: 5, y: 5 }).owners[0].name).toBe('blockInput<Script>');
  expect([level.close_BlockInput(), level.close_BlockInput()]).toEqual([true, false]);
  stroke(150);
  expect(done).toHaveBeenCalledOnce();
});

test('a rub has to be done in one stroke', () => {
  level.rubTarget({ elementNode: thing, maxCount: 4, rubCallback: done });
  stroke(-20, -40, 0);
  stroke(-20, 0);
  expect(done).not.toHaveBeenCalled();
  stroke(-20, 0, -20, 0, -20, 0);
  expect(done).toHaveBeenCalledOnce();
});

test('a tool wears a stain away only where it lies on it', async () => {
  const [tool, stain] = [add(0, 0, 60), add(200, 0, 60)];
  level.rubTargetCrash({ elementNode: tool, crashNode: stain, rubType: 'opacity', rubCallback: done });
  // Seventy points swinging between x and x + 10. From 20 the tool, 60 wide, stays short of the
  // stain at 200; from 190 it lies on it.
  const rubbing = (x: number) => Array.from({ length: 70 }, (_, i) => x + (i % 2) * 10);
  // The last 0 brings the finger back to where the next stroke goes down.
  stroke(...rubbing(20), 0);
  expect(stain.opacity).toBe(255);
  stroke(...rubbing(190));
  await run(0.4);
  expect([stain.opacity, done.mock.calls.length]).toEqual([0, 1]);
});

test('a slide counts in its direction, from its length on; a tap loses', () => {
  level.slideTarget({ elementNode: thing, direction: 'leftX', endCallback: (_, fingers) => done(fingers) });
  // 80 goes the wrong way, -40 is too short, -55 counts, and the empty way is the tap that loses.
  for (const way of [[80], [-40], [-55], []]) stroke(...way);
  expect([done.mock.calls, level.loseTime]).toEqual([[['one']], 1]);
});

test('a long press outlasts a second finger, and one that ends early loses', async () => {
  level.longPressTarget({ elementNode: thing, winCallback: done, endCallback: failed });
  const finger = press();
  await run(1);
  press(30).release();
  await run(0.6);
  finger.release();
  expect([done.mock.calls.length, failed.mock.calls.length]).toEqual([1, 0]);
  stroke();
  // Long enough for a leftover timer to call `failed` a second time.
  await run(2);
  expect([done.mock.calls.length, failed.mock.calls.length, level.loseTime]).toEqual([1, 1, 1]);
});

test('quick taps add up, a pause breaks them off', async () => {
  level.tapMoreTarget({ elementNode: thing, winCount: 3, endCallback: done, errorCallback: failed });
  // The 0.3 breaks off the first two taps and loses once; the next three, 0.1 apart, reach the 3.
  for (const pause of [0.1, 0.3, 0.1, 0.1, 0.5]) {
    stroke();
    await run(pause);
  }
  expect([done.mock.calls.length, failed.mock.calls.length, level.loseTime]).toEqual([1, 1, 1]);
});

// The split ends 260 apart, over the 250 wanted, and the pinch 180 apart, under its 200; each
// finger goes more than the 50 it has to.
test.each([
  ['splitTarget', 40, 130],
  ['pinchTarget', 190, 90],
] as const)('%s needs both fingers to move', (gesture, from, end) => {
  level[gesture]({ elementNode: thing, endCallback: done });
  const [left, right] = [press(-from), press(from)];
  left.moveTo(at(-end));
  expect(done).not.toHaveBeenCalled();
  right.moveTo(at(end));
  expect(done).toHaveBeenCalledOnce();
});

test('a finger at rest adds nothing to a scaling', () => {
  thing.scale = 0.5;
  level.scaleTarget({ elementNode: thing, scaleCallback: done });
  const [left, right] = [press(-40), press(40)];
  left.moveTo(at(-60));
  right.moveTo(at(40, 5));
  // From 80 to 100 apart the factor is 2 - 80 / 100, so 0.5 becomes 0.6; counting the left
  // finger's step again would give 0.72.
  expect(thing.scale).toBeCloseTo(0.6);
  // At 200 the scale meets its limit of 1 and the gesture is over, so 280 adds no second call.
  for (const x of [120, 200, 280]) right.moveTo(at(x));
  expect([thing.scale, done.mock.calls.length]).toEqual([1, 1]);
});

test('a turn keeps out of banned angles and is judged at the release', () => {
  const angles = { banRotationRangeArr: [100, 200], rotationRangeArr: [[80, 100]] } as const;
  level.rotateTarget({ elementNode: thing, ...angles, winCallback: done, errorCallback: failed });
  press(100).moveTo(at(100, 100)).release();
  // Goes on from the 45 degrees that just failed to 90; the next 45 would reach 135, which is
  // banned, so the thing stays at 90 and wins.
  press(100, 100).moveTo(at(0, 100)).moveTo(at(-100, 100)).release();
  expect([Math.round(thing.angle), failed.mock.calls.length, done.mock.calls.length]).toEqual([90, 1, 1]);
});

test.each(['pressAtTheSameTime', 'pressAtTheSameTime_2'] as const)('%s wants all at once', async gesture => {
  level[gesture]({ elementArr: [thing, add(0, -500, 100)], winCallback: done, errorCallback: failed });
  const alone = press();
  await run(0.3);
  alone.release();
  // The second gesture reports once for each node and the first once in all, so the exact count
  // differs.
  expect([done.mock.calls.length, failed.mock.calls.length > 0]).toEqual([0, true]);
  press();
  press(0, -500);
  await run(0.3);
  expect(done).toHaveBeenCalledOnce();
});

test('a drawn line keeps out of forbidden ground and becomes a body', () => {
  Object.assign(level, { path_graphics: add(0, 0, 0).addComponent(Graphics), layer: level.level_mainLayer });
  const points = [at(100, -50), at(120, -50), at(120, 50), at(100, 50)].map(point => thing.toLocal(point));
  level.drawn_physics_line_2({ ban_arr: [{ node: thing, points }] });
  stroke(5, 50, 200, 80);
  // 5 leaves no point of its own, and 200 lies beyond the strip from 100 to 120, so the line goes
  // on from 50 to 80.
  expect(level.path_graphics.getComponent(LineCollider)?.points.map(({ x }) => x)).toEqual([0, 50, 80]);
});

test('a line that a blocker interrupts counts for nothing', () => {
  Object.assign(level, { path_graphics: add(0, 0, 0).addComponent(Graphics), layer: level.level_mainLayer });
  level.drawn_physics_line(done);
  const finger = press().moveTo(at(50));
  level.add_BlockInput();
  finger.release();
  expect([level.points.length, done.mock.calls.length]).toEqual([2, 0]);
});

test('tilting', () => {
  // Only y differs, and the two events bring one win and one failure.
  for (const y of [0.5, 0.1])
    level.onGravity({ accEvent: { x: -0.9, y, z: 0 }, winCallback: done, failCallback: failed });
  expect([done.mock.calls.length, failed.mock.calls.length]).toEqual([1, 1]);
});
