/*
 * Plays touches and animations on a loop and a clock that move only when a test moves them, so
 * results don't depend on real time. `box` puts nodes of 100 by 100 into the tree, `run` steps the
 * loop by sixtieths of a second, and `touch` acts as the finger. Loop, clock, listeners and event
 * hub are shared by the tests and are therefore renewed before each one.
 */
import { beforeEach, expect, test } from 'vitest';
import { clock, Label, loop, Node, screen, touch } from '#engine';
import { forgetListeners } from '../core/EventLemb.ts';
import {
  Action2DUtils,
  ActionUtilsExt,
  ComAutoFloat,
  ComAutoShake,
  ComCloseToScreenLeftRightEdgeAtNoTouch,
  ComTouchLongTouchDelayRepeatTrigger,
  ComTouchMoveIsClickWithinSomePix,
  ComTouchMoveIsMoveMoreThanSomePix,
  EventLemb,
  GBigNum,
  LTouchUtils,
  NodeUtils,
  qel,
  TimeSpaceScaleComp,
  TouchUtils,
} from '../index.ts';

const box = (name: string, x = 0, parent: Node = loop.root): Node => {
  const node = parent.addChild(new Node(name));
  node.setSize(100, 100);
  node.x = x;
  return node;
};
const run = (seconds: number) => {
  // The small margin keeps rounding errors in the summed sixtieths from adding a frame.
  for (let time = 0; time < seconds - 1e-9; time += 1 / 60) loop.step(1 / 60);
};

beforeEach(() => {
  loop.reset();
  clock.byHand(0);
  forgetListeners();
  qel.EventLemb = new EventLemb();
});

test('a thing dropped beside its target goes back to its first place, one on the target stays', () => {
  const [thing, target] = [box('thing'), box('target', 300)];
  const heard: string[] = [];
  const hear = (word: string) => () => heard.push(word);
  LTouchUtils.touchMoveCollisionIfNotAndResetPosition(thing, target, hear('hit'), hear('miss'));
  // At 150 the thing reaches to 200 and the target begins at 250, so they miss; at 260 they
  // overlap.
  touch.drag(thing, { x: 150, y: 0 });
  expect(thing.x).toBe(0);
  touch.drag(thing, { x: 260, y: 0 });
  expect(thing.x).toBe(260);
  // This drag starts from 260, yet a miss leads back to 0, the first place and not the latest.
  touch.drag(thing, { x: 700, y: 0 });
  expect([thing.x, heard]).toEqual([0, ['miss', 'hit', 'miss']]);
});

test('a thing on its drag layer lies over everything and finds its way home', () => {
  const shelf = box('shelf', 50);
  shelf.scale = 0.5;
  const [thing, layer, target] = [box('thing', 20, shelf), box('layer', 400), box('target', 300)];
  const hits: Node[] = [];
  LTouchUtils.touchDragItem(thing, target, layer, node => hits.push(node));
  // On the half-size shelf at 50, the thing's 20 lies at 50 + 20 × 0.5 = 60 in the world. The
  // change of parent must keep that place.
  const finger = touch.press({ x: 60, y: 0 });
  expect([thing.parent, thing.worldPosition]).toEqual([layer, { x: 60, y: 0 }]);
  finger.moveTo({ x: 90, y: 0 }).release();
  expect([thing.parent, thing.x, hits]).toEqual([shelf, 20, []]);
  // A hit leaves the thing on the layer, while the miss before it went back to the shelf.
  touch.drag({ x: 60, y: 0 }, { x: 300, y: 0 });
  expect([thing.parent, hits]).toEqual([layer, [thing]]);
});

test.each([
  ['a pair', [0, 0.15], 1],
  ['too slow, then a pair', [0, 0.3, 0.4], 1],
  ['three quick ones are one pair', [0, 0.1, 0.2], 1],
])('double click: %s', (_, times, expected) => {
  const node = box('node');
  let count = 0;
  // A pair uses up both its taps, so the third of three quick ones finds no partner.
  TouchUtils.doubleClick(node, () => count++);
  let now = 0;
  for (const time of times) {
    // The times are seconds from the start, so the clock moves by the difference, in milliseconds.
    clock.advance((time - now) * 1000);
    now = time;
    touch.tap(node);
  }
  expect(count).toBe(expected);
});

// Each pause comes before its click. After 1600 the window of 1500 is over and the late click only
// closes it: four more clicks are too few in the third row, five are enough in the fourth.
test.each([
  ['five quick ones, and never again', Array<number>(10).fill(100), 1],
  ['four are too few', [100, 100, 100, 100], 0],
  ['the click that comes too late opens no new window', [0, 0, 0, 0, 1600, 0, 0, 0, 0], 0],
  ['the one after it does', [0, 1600, 0, 0, 0, 0, 0], 1],
])('a burst of clicks: %s', (_, pauses, expected) => {
  const node = box('node');
  let count = 0;
  TouchUtils.crazyClick(node, 5, 1500, undefined, () => count++);
  for (const pause of pauses) {
    clock.advance(pause);
    touch.tap(node);
  }
  expect(count).toBe(expected);
});

test('a button that is held repeats until it is let go or a video opens; a tap is one tap', () => {
  const node = box('button');
  let [taps, repeats] = [0, 0];
  node.addComponent(ComTouchLongTouchDelayRepeatTrigger).initialize(
    0.3,
    0.1,
    () => repeats++,
    undefined,
    () => taps++,
  );
  run(0.1);
  const short = touch.press(node.position);
  // Shorter than the delay of 0.3, so it counts as a tap and not as a hold.
  run(0.15);
  short.release();
  expect([taps, repeats]).toEqual([1, 0]);
  const long = touch.press(node.position);
  run(1);
  // After the delay of 0.3, one second has room for about 7 repeats; 6 allows for whole frames.
  expect(repeats).toBeGreaterThanOrEqual(6);
  // The finger is still down here, so only the event can end the repeating.
  qel.EventLemb.emit('ShowRewardVideo');
  const before = repeats;
  run(1);
  long.release();
  run(1);
  expect([taps, repeats]).toEqual([1, before]);
});

test('the floating button is tapped, dragged, and glides to the nearer side', () => {
  const node = box('button', 300);
  node.y = 500;
  let taps = 0;
  node.addComponent(ComTouchMoveIsClickWithinSomePix).initialize(node, 30, () => taps++);
  node.addComponent(ComTouchMoveIsMoveMoreThanSomePix).initialize(node, 30);
  node.addComponent(ComCloseToScreenLeftRightEdgeAtNoTouch).initialize(node, 2.5);
  run(1);
  // Half the box's width and the gap of 2.5 make 52.5.
  expect(node.x).toBeCloseTo(52.5, 3);
  // The finger moves about 21, less than the allowed 30: that is a tap, and the button stays where
  // it is.
  touch.press(node.position).moveTo({ x: 70, y: 511 }).release();
  expect([taps, node.y]).toEqual([1, 500]);
  const finger = touch.press(node.position).moveTo({ x: 400, y: 700 });
  // As long as the finger holds the button, it must not glide away.
  run(0.2);
  expect(node.position).toEqual({ x: 400, y: 700 });
  finger.release();
  run(1);
  expect([taps, Math.round(screen.width - node.x)]).toEqual([1, 53]);
});

test('decorations move as set, from where they are', () => {
  const [shaken, pulsing, floating] = [box('a'), box('b'), box('c')];
  shaken.addComponent(ComAutoShake);
  pulsing.addComponent(TimeSpaceScaleComp, { backTime: 3 });
  floating.addComponent(ComAutoFloat);
  // A step without time lets the components start, so their first pose can be seen.
  loop.step(0);
  expect(shaken.angle).toBe(-10);
  loop.step(0.5);
  // Half a second is one whole swing of the shake but only half of the float's way of 10.
  expect([shaken.angle, floating.y]).toEqual([10, 5]);
  // Appearing again starts a new round from the present y of 5, so the far point is now 15.
  floating.active = false;
  floating.active = true;
  loop.step(1);
  expect(floating.y).toBe(15);
  // By now 7.5 seconds have passed: 10 - 3 of rest and the first half of the pulse.
  loop.step(6);
  expect(pulsing.scale).toBeCloseTo(1.1);
  loop.step(0.5);
  expect(pulsing.scale).toBe(1);
});

test('an amount rolls to its end, a word is typed, a shaken thing stands straight again', () => {
  const node = box('label');
  const label = node.addComponent(Label);
  const heard: string[] = [];
  // 1000 runs down to 500, with the number rising from 1 to 5 while the power falls from 3 to 2.
  const [from, end] = [new GBigNum(1, 3), new GBigNum(5, 2)];
  Action2DUtils.runLabForGBNum(node, from, end, 0.25, 1 / 30, () => heard.push(label.text));
  run(0.2);
  expect(Number(label.text)).toBeGreaterThan(500);
  run(5);
  ActionUtilsExt.speakWords(node, '下雪了', 0.1, () => heard.push(label.text));
  // Two waits of 0.1 fit in, so two of the three letters are there.
  run(0.25);
  expect(label.text).toBe('下雪');
  run(0.2);
  expect(heard).toEqual(['500', '下雪了']);
  node.angle = 3;
  const angles: number[] = [];
  ActionUtilsExt.shakeNode(node, 10, -10, 5, 3, () => angles.push(node.angle));
  // One step covers all five turns of 1 second; only the three swings report an angle, and the
  // last turn leads back to 3.
  loop.step(5);
  expect([angles, Math.round(node.angle)]).toEqual([[-10, 10, -10], 3]);
});

test('a picture of another size cannot change a fixed node, and boxes count what lies inside', () => {
  const outer = box('outer', 100);
  outer.scale = 2;
  const inner = box('inner', 50, outer);
  NodeUtils.setNodeSizeAndSizeChangeProhibited(inner, 40, 40);
  // This and the later `scaleX` come after the fixing calls and must leave no trace.
  inner.setSize(300, 300);
  NodeUtils.setNodeScaleFixed(inner, 1);
  inner.scaleX = 3;
  expect([inner.width, inner.scaleX]).toEqual([40, 1]);
  expect(NodeUtils.getNodeWordPosMaxBoundingBox(outer)).toEqual({ x: 0, y: -100, width: 220, height: 200 });
});
