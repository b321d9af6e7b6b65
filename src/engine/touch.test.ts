/*
 * Checks which nodes hear a touch and in what order, with fingers driven by code instead of a real
 * pointer. Squares write what they hear into one shared list, which is compared as a joined
 * string; reading it empties it, so an expectation covers just what came since the last reading.
 * The last test collects points and finger counts instead.
 */
import { beforeEach, expect, test } from 'vitest';
import { Component, clock, loop, Node, type TouchEvent, touch } from './index.ts';

let heard: string[];
const phases = ['start', 'move', 'end', 'cancel'];

/** A square of 100 that writes down what it hears. */
const square = (name: string, x: number, parent = loop.root, capture = false): Node => {
  const node = parent.addChild(new Node(name));
  node.setSize(100, 100);
  // The box lies around this position: at x 0 it takes touches from -50 up to, but not including,
  // 50.
  node.x = x;
  for (const phase of phases) {
    node.on(`touch-${phase}`, () => heard.push(`${name} ${phase}`));
    if (capture) node.on(`touch-${phase}-capture`, () => heard.push(`${name} first ${phase}`));
  }
  return node;
};
const said = () => heard.splice(0).join(', ');

beforeEach(() => {
  loop.reset();
  clock.byHand(0);
  heard = [];
});

test('a touch belongs to the node where it began; capture, own, then the way up', () => {
  const outer = square('outer', 100, loop.root, true);
  // Doubled around x 100, both squares now reach from 0 to just under 200, so a press at 199 still
  // hits and 400 lies outside.
  outer.scale = 2;
  const inner = square('inner', 0, outer);
  square('other', 400);
  touch.press({ x: 100, y: 0 }).moveTo({ x: 400, y: 0 }).release();
  const each = (phase: string) => `outer first ${phase}, inner ${phase}, outer ${phase}`;
  expect(said()).toBe(['start', 'move', 'cancel'].map(each).join(', '));
  inner.on('touch-end', (event: TouchEvent) => event.stopPropagation());
  inner.on('touch-start', () => inner.setSize(0, 0));
  const finger = touch.press({ x: 199, y: 99 });
  // Whether a release is an end or a cancel depends on the box at that moment: left at zero size,
  // inner would hear a cancel.
  inner.setSize(100, 100);
  finger.release();
  expect(said()).toBe(`${each('start')}, outer first end, inner end`);
  inner.setSize(0, 0);
  touch.tap({ x: 100, y: 0 });
  expect(said()).toBe('outer first start, outer start, outer first end, outer end');
});

test('the topmost takes it, unless it lets it through, also when it decides that at the start', () => {
  const below = square('below', 0);
  const cover = square('cover', 0);
  touch.tap(below);
  expect(said()).toBe('cover start, cover end');
  cover.once('touch-start', () => (cover.letsTouchesThrough = true));
  const finger = touch.press({ x: 0, y: 0 });
  // Too late to matter: the owners were settled at the press, so below still hears the end.
  cover.letsTouchesThrough = false;
  finger.release();
  expect(said()).toBe('cover start, below start, cover end, below end');
  cover.isTouchable = false;
  touch.tap(below);
  below.zIndex = 1;
  cover.isTouchable = true;
  touch.tap(cover);
  expect(said()).toBe('below start, below end, below start, below end');
  below.active = false;
  // A destroyed owner is passed over at the release, so no end follows.
  cover.once('touch-start', () => cover.destroy());
  touch.tap(cover);
  expect(said()).toBe('cover start');
});

test('what lies outside its mask takes no touch', () => {
  class Half extends Component {
    /**
     * Found by its name alone on any enabled component of the node or its ancestors, and asked
     * with a world point.
     */
    shows(point: { x: number }) {
      return point.x < 0;
    }
  }
  square('below', 0);
  const window = loop.root.addChild(new Node('window'));
  window.addComponent(Half);
  square('masked', 0, window);
  touch.tap({ x: 10, y: 0 });
  touch.tap({ x: -10, y: 0 });
  expect(said()).toBe('below start, below end, masked start, masked end');
});

test('a view that takes a touch over cancels what held it inside, once, and hears the rest alone', () => {
  const view = square('view', 0);
  view.setSize(300, 300);
  const row = square('row', 0, view);
  const watcher = square('watcher', 0);
  watcher.letsTouchesThrough = true;
  const deltas: number[] = [];
  view.on('touch-move-capture', (event: TouchEvent) => {
    deltas.push(event.touch.delta.y);
    event.takeOver();
  });
  const finger = touch.press({ x: 0, y: 0 });
  said();
  finger.moveTo({ x: 0, y: 30 });
  // The takeover stops this event on its way down, so row gets a cancel in place of the move, and
  // view hears its own moves from the next one on.
  expect(said()).toBe('watcher move, row cancel');
  finger.moveTo({ x: 0, y: 40 }).release();
  expect(said()).toBe('watcher move, view move, watcher end, view end');
  expect([deltas, row.isValid]).toEqual([[30, 10], true]);
});

test('several fingers at once, each with its points; a drag takes its time', () => {
  const board = square('board', 0);
  const seen: number[][] = [];
  board.on('touch-move', ({ touch, touches }: TouchEvent) => {
    seen.push([touches.length, touch.start.x, touch.previous.x, touch.current.x]);
  });
  // what has moved is no tap, however short its way
  const ends: number[][] = [];
  board.on('touch-end', ({ touch }: TouchEvent) => ends.push([touch.start.x, touch.previous.x]));
  const first = touch.press({ x: 1, y: 0 });
  touch.drag({ x: 10, y: 0 }, { x: 20, y: 0 }, 1);
  // Half of the second's drag: from 10 to 15, with both fingers down.
  loop.step(0.5);
  first.moveTo({ x: 2, y: 0 }).release();
  loop.step(0.5);
  expect(seen).toEqual([
    [2, 10, 10, 15],
    [2, 1, 1, 2],
    [1, 10, 15, 20],
  ]);
  // A release first sets the previous point to the current one, hence 2 and 20, not 1 and 15.
  expect(ends).toEqual([
    [1, 2],
    [10, 20],
  ]);
  expect(touch.down).toEqual([]);
});
