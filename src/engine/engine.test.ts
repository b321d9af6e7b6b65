/*
 * Drives the engine's shared loop by hand and compares what nodes and components did with what was
 * expected. `Ear` components write their hooks into one list, `heard`, which a test empties before
 * the stretch that it wants to compare. Attaching, hiding and destroying call hooks at once, while
 * starts, updates, timers and the removal of destroyed nodes wait for `loop.step`.
 */
import { beforeEach, expect, test } from 'vitest';
import { Component, clock, copy, loop, Node, settings, withSettings } from './index.ts';

const heard: string[] = [];
class Ear extends Component {
  note = '';
  onMade() {
    heard.push('made');
  }
  onLoad() {
    heard.push(`load ${this.node.name}`);
  }
  onEnable() {
    heard.push(`enable ${this.node.name}`);
  }
  start() {
    heard.push(`start ${this.node.name}`);
  }
  update() {
    heard.push(`update ${this.node.name}`);
  }
  onDisable() {
    heard.push(`disable ${this.node.name}`);
  }
  onDestroy() {
    heard.push(`destroy ${this.node.name}`);
  }
}
const ear = (name: string, ...children: Node[]): Node => {
  const node = new Node(name);
  node.addComponent(Ear);
  for (const child of children) node.addChild(child);
  return node;
};

beforeEach(() => {
  loop.reset();
  clock.byHand(0);
  // Emptied after the reset, since destroying the nodes left by the test before can itself call
  // hooks.
  heard.length = 0;
});

test('hooks come once, in their order, parents before children', () => {
  const tree = ear('a', ear('b'), ear('c'));
  // Drops the three "made" entries that building the tree has left.
  heard.length = 0;
  loop.root.addChild(tree);
  expect(heard).toEqual(['load a', 'load b', 'load c', 'enable a', 'enable b', 'enable c']);
  // Each waking before the first frame queues the components again, so six entries wait for a
  // start; the loop skips those already started, and three starts remain.
  tree.active = false;
  tree.active = true;
  heard.length = 0;
  loop.step(0.1);
  expect(heard).toEqual(['start a', 'start b', 'start c', 'update a', 'update b', 'update c']);
  heard.length = 0;
  tree.active = false;
  tree.active = true;
  expect(heard).toEqual(['disable a', 'disable b', 'disable c', 'enable a', 'enable b', 'enable c']);
  heard.length = 0;
  tree.destroy();
  expect(heard).toEqual(['disable a', 'disable b', 'disable c', 'destroy a', 'destroy b', 'destroy c']);
  // A destroyed node stays in its parent's list until the next frame begins and clears the trash.
  expect(loop.root.children).toContain(tree);
  loop.step(0.1);
  expect(loop.root.children).toEqual([]);
  expect(heard).toHaveLength(6);
});

test('a node that is hidden while its parent loads stays asleep', () => {
  const child = ear('child');
  class Hides extends Component {
    onLoad() {
      // `activate` marks the whole tree awake before it calls the first load hook. The child is
      // therefore put to sleep here, which emits `false`, and is then passed over for both loading
      // and enabling.
      child.active = false;
    }
  }
  const parent = new Node('parent');
  parent.addComponent(Hides);
  parent.addChild(child);
  child.on('active-changed', isAwake => heard.push(`awake ${isAwake}`));
  loop.root.addChild(parent);
  expect(heard).toEqual(['made', 'awake false']);
});

test('timers keep the order asked, wait while asleep and end with their component', () => {
  const node = new Node();
  loop.root.addChild(node);
  const owner = node.addComponent(Component);
  const calls: string[] = [];
  owner.scheduleOnce(() => calls.push('first'), 1);
  owner.scheduleOnce(() => calls.push('second'), 1);
  owner.scheduleOnce(() => calls.push('soon'));
  loop.step(0.01);
  expect(calls).toEqual(['soon']);
  node.active = false;
  // Five seconds asleep count for nothing: the timers stand at 0.01 before and after, at 0.51
  // after the next step and at 1.01 after the one that fires them.
  loop.step(5);
  node.active = true;
  loop.step(0.5);
  expect(calls).toEqual(['soon']);
  loop.step(0.5);
  expect(calls).toEqual(['soon', 'first', 'second']);
  const tick = () => calls.push('tick');
  owner.schedule(tick, 0.25, 2);
  // Scheduling the same function again adds no second timer. One call and two repeats make three
  // ticks, though ten steps would leave room for more.
  owner.schedule(tick, 0.1);
  for (let i = 0; i < 10; i++) loop.step(0.25);
  expect(calls.slice(3)).toEqual(['tick', 'tick', 'tick']);
  owner.scheduleOnce(() => calls.push('never'));
  node.destroy();
  loop.step(1);
  expect(calls).toHaveLength(6);
});

test('a node keeps its place in the world under a turned, mirrored parent', () => {
  const [a, b, child] = [new Node('a'), new Node('b'), new Node('child')];
  loop.root.addChild(a);
  loop.root.addChild(b);
  b.position = { x: 100, y: 50 };
  b.angle = 30;
  // Mirrored, but by the same factor both ways: unequal factors under a turned child would need a
  // skew to keep its shape.
  b.scaleX = -2;
  b.scaleY = 2;
  a.addChild(child);
  child.position = { x: 10, y: 20 };
  child.angle = 45;
  child.setSize(10, 4);
  const before = child.worldBox;
  child.moveTo(b);
  expect(child.parent).toBe(b);
  for (const key of ['x', 'y', 'width', 'height'] as const) expect(child.worldBox[key]).toBeCloseTo(before[key]);
  expect(child.toLocal(child.toWorld({ x: 3, y: 4 })).y).toBeCloseTo(4);
});

test('a copy takes settings and points into itself, never run-time fields', () => {
  class Pointer extends Component {
    /**
     * `seen` isn't named here, so the copy begins with the class's own 0 instead of the 3 given
     * below.
     */
    static settings = settings('label', 'list', { target: 'node' });
    target: Node | null = null;
    label = '';
    list: number[] = [];
    seen = 0;
  }
  const tree = new Node('tree');
  const inner = new Node('inner');
  tree.addChild(inner);
  const pointer = tree.addComponent(Pointer, { target: inner, label: 'x', list: [1], seen: 3 });
  tree.zIndex = 2;
  const twin = copy(tree).getComponent('Pointer') as Pointer;
  // The target lies within the copied tree, so the twin must point to its own inner node.
  expect(twin.target).toBe(twin.node.children[0]);
  expect(twin.target).not.toBe(pointer.target);
  expect([twin.label, twin.seen, twin.node.zIndex]).toEqual(['x', 0, 2]);
  twin.list.push(2);
  expect(pointer.list).toEqual([1]);
});

test('a component hears of changed settings and shares no default', () => {
  class Lamp extends withSettings(Component, { colors: [1], power: 5 }) {
    changed() {
      heard.push(`power ${this.power}`);
    }
  }
  const [lamp, other] = [new Node().addComponent(Lamp), new Node().addComponent(Lamp)];
  // A change inside the array calls no `changed`, and the other lamp's default stays as it was.
  lamp.colors.push(2);
  expect([lamp.colors, other.colors]).toEqual([[1, 2], [1]]);
  // Setting 5 over 5 is silent, the first 7 is heard and the second isn't; `undefined` brings back
  // the default 5, which is heard as well.
  lamp.power = 5;
  lamp.power = 7;
  lamp.power = 7;
  Object.assign(lamp, { power: undefined });
  expect(heard).toEqual(['power 7', 'power 5']);
  expect(copy(lamp.node).getComponent(Lamp)).toMatchObject({ colors: [1, 2], power: 5 });
});

test('children keep their z-order over their sibling order', () => {
  const parent = new Node();
  const [a, b, c] = ['a', 'b', 'c'].map(name => parent.addChild(new Node(name)));
  a.zIndex = 5;
  c.siblingIndex = 0;
  expect(parent.children.map(node => node.name)).toEqual(['c', 'b', 'a']);
  // Up to 9 and back to 0, `b` returns to its place between `c` and `a`: equal z-values fall back
  // on the sibling order.
  b.zIndex = 9;
  b.zIndex = 0;
  expect(parent.children.map(node => node.name)).toEqual(['c', 'b', 'a']);
  expect(parent.view.children).toEqual(parent.children.map(node => node.view));
});
