/*
 * Drives the list components without a screen: the loop is stepped by hand, fingers are simulated,
 * and the resulting nodes are checked. box makes sized nodes, write names a row after its item,
 * and names reads the active children back, so an expected list shows directly which items are
 * visible. Before each test the loop is reset and TimeLemb is made anew.
 */
import { beforeEach, expect, test } from 'vitest';
import { clock, loop, Node, PageView, ScrollView, touch } from '#engine';
import {
  ComPageViewHorizontalLoop,
  ComQScrollviewSplitFrame,
  ComScrollViewHorizontalLoop,
  LayoutSortBySlibling,
  MoreBelow,
  PageView2DUtils,
  qel,
  ScrollView2DUtils,
  TimeLemb,
} from '../index.ts';

const box = (name: string, width: number, height: number, parent: Node = loop.root): Node => {
  const node = parent.addChild(new Node(name));
  node.setSize(width, height);
  return node;
};
/**
 * The small slack keeps the rounding errors of the summed time from adding a frame: 0.5 seconds
 * are 30 steps.
 */
const run = (seconds: number) => {
  for (let time = 0; time < seconds - 1e-9; time += 1 / 60) loop.step(1 / 60);
};
const write = (row: Node, text: unknown) => {
  row.name = String(text);
};
const names = (parent: Node) => parent.children.filter(child => child.active).map(child => child.name);

beforeEach(() => {
  loop.reset();
  clock.byHand(0);
  qel.TimeLemb = new TimeLemb();
  qel.TimeLemb.onMade();
});

/** A window of 300 × 1000 over one row of 190. */
const scrollNode = (): { list: Node; content: Node; view: ScrollView } => {
  // The content hangs from its top edge, which lies at 500, the top of a window 1000 high around
  // 0. The row's centre is half its height, 95, below that.
  const list = box('list', 300, 1000);
  const content = box('content', 300, 190, box('view', 300, 1000, list));
  content.setAnchor(0.5, 1);
  content.y = 500;
  const row = box('row', 300, 190, content);
  row.y = -95;
  return { list, content, view: list.addComponent(ScrollView) };
};

test('500 rows scroll with a handful of nodes, each where it belongs', () => {
  const { list, content, view } = scrollNode();
  const rows = Array.from({ length: 500 }, (_, i) => i);
  const load = (items: number[]) => ScrollView2DUtils.loadAndShowInnerMask(list, items, write, false, 3, 10);
  const seen = () =>
    names(content)
      .map(Number)
      .sort((a, b) => a - b);
  load(rows);
  // A row of 190 and a gap of 10 take 200, so 500 rows make 100000. Five rows fill the window and
  // seven are kept.
  expect([seen(), content.height]).toEqual([[0, 1, 2, 3, 4, 5, 6], 100_000]);
  view.offset = { x: 0, y: 450 };
  // At 450 the window begins inside row 2, which covers 400 to 600, and ends at 1450 inside row 7.
  expect(seen()).toEqual([2, 3, 4, 5, 6, 7, 8]);
  const made = new Set<Node>();
  touch.drag(list, { x: 0, y: 450 }, 0.1);
  for (let i = 0; i < 200; i++) {
    loop.step(1 / 60);
    for (const row of content.children) made.add(row);
    // The distance scrolled so far. Each row covers 100 to both sides of its centre, gap included,
    // and together they must reach from the window's top to its bottom in every frame.
    const top = content.y - 500;
    const covered = content.children.map(row => [-row.y - 100, -row.y + 100]).sort(([a], [b]) => a - b);
    expect(covered[0][0] <= top && covered.at(-1)![1] >= top + 1000).toBe(true);
  }
  expect(view.offset.y).toBeGreaterThan(1500);
  // Nodes are gathered over all 200 frames, so a small set proves that rows leaving the window are
  // used again.
  expect(made.size).toBeLessThan(10);
  view.scrollToBottom();
  expect([seen().at(-1), ScrollView2DUtils.isContentAtBottom(list, 1)]).toEqual([499, true]);
  // A shorter list must also bring the view back to its start, since the old offset lies far
  // beyond three rows.
  load([7, 8, 9]);
  expect([seen(), view.offset.y]).toEqual([[7, 8, 9], 0]);
  load([]);
  expect([seen(), content.height]).toEqual([[], 0]);
  // Filling again after an empty list shows that the model of the rows has survived.
  load([5]);
  expect(seen()).toEqual([5]);
});

// The window is 1000 high: 30 hidden below it do not count as more, 50 do.
test.each([
  ['fits', 0, 900],
  ['hides only the edge of its last row', 0, 1030],
  ['goes on', 255, 1050],
])('a list that %s shows its sign for more with opacity %i', (_, opacity, height) => {
  const { list, content } = scrollNode();
  const more = box('nodeMore', 300, 72, list);
  more.addComponent(MoreBelow);
  // The height changes after the component was added and no frame is run, so the sign has to
  // follow the change at once.
  content.height = height;
  expect(more.opacity).toBe(opacity);
});

test('a container takes the length of its list; an empty one hides only the first row', () => {
  const container = box('container', 100, 100);
  box('model', 100, 20, container);
  ScrollView2DUtils.loadContent(container, ['a', 'b', 'c', 'd', 'e'], write);
  ScrollView2DUtils.loadContent(container, ['x', 'y', 'z'], write);
  expect(names(container)).toEqual(['x', 'y', 'z']);
  // With no items only the first row is switched off; y and z stay until a list with items is
  // loaded.
  ScrollView2DUtils.loadContent(container, [], write);
  expect(names(container)).toEqual(['y', 'z']);
  ScrollView2DUtils.loadContent(container, ['1'], write);
  expect(names(container)).toEqual(['1']);
});

test('a list that is filled row by row keeps what it can and drops the rest', () => {
  const { list, content } = scrollNode();
  const filler = list.addComponent(ComQScrollviewSplitFrame);
  filler.initialize(list, ['a', 'b', 'c'], write);
  loop.step(0.1);
  loop.step(0.1);
  // The third row is still to come, although each of the two steps lasted 0.1 seconds: a long
  // frame does not bring several rows.
  expect(content.children.length).toBe(2);
  run(0.1);
  filler.initialize(list, ['d'], write);
  run(0.1);
  expect(names(content)).toEqual(['d']);
});

test('pages come one by one, open at the chosen one, and turn by finger and by button', () => {
  const node = box('pages', 400, 300);
  const content = box('content', 400, 300, box('view', 400, 300, node));
  box('page', 400, 300, content);
  // The buttons lie at 400, outside the pages, which reach only to 150, so a tap on one cannot
  // land on a page.
  const [btnLeftNode, btnRightNode] = [box('left', 50, 50), box('right', 50, 50)];
  btnLeftNode.y = btnRightNode.y = 400;
  btnLeftNode.x = -200;
  const view = node.addComponent(PageView);
  const ended: number[] = [];
  const options = { selectIndex: 2, intervalTime: 1 / 30, btnLeftNode, btnRightNode };
  PageView2DUtils.initByQueue(node, ['a', 'b', 'c', 'd'], write, index => ended.push(index), options);
  loop.step(1 / 60);
  expect(names(content)).toEqual(['a']);
  run(0.5);
  // The callback reports only the page that was opened, not the ones before it.
  expect([names(content), view.currentPage, ended]).toEqual([['a', 'b', 'c', 'd'], 2, [2]]);
  // From page 2 the button leads to 3, the last, where the second tap changes nothing. The drag to
  // the right leads back to 2 and the left button to 1.
  touch.tap(btnRightNode);
  run(0.5);
  touch.tap(btnRightNode);
  run(0.5);
  touch.drag({ x: -100, y: 0 }, { x: 150, y: 0 }, 0.1);
  run(1);
  touch.tap(btnLeftNode);
  run(0.5);
  // The last value is the distance of page 1 from the middle of the view; 0 means that the page
  // came to rest exactly there.
  expect([view.currentPage, ended.at(-1), content.toLocal({ x: 0, y: 0 }).x - content.children[1].x]).toEqual([
    1, 1, 0,
  ]);
});

test('a ring of pages turns the short way round, snaps, and tells which one it shows', () => {
  const node = box('ring', 300, 100);
  const content = box('content', 300, 100, node);
  box('item', 100, 100, content);
  const indicator = box('indicator', 100, 10, node);
  const dot = box('dot', 10, 10, indicator);
  box('sprOn', 10, 10, dot);
  box('sprOff', 10, 10, dot);
  const chosen: number[] = [];
  const ring = node.addComponent(ComPageViewHorizontalLoop);
  const btnRight = box('btnRight', 50, 50, node);
  btnRight.y = 300;
  // The two shorter lists come first to show that a new list replaces items and dots alike.
  ring.initialize(['old'], write);
  ring.initialize(['old', 'older'], write);
  ring.initialize(['a', 'b', 'c', 'd', 'e'], write, index => chosen.push(index));
  // Adding 0 turns −0 into 0, which toEqual tells apart.
  const places = () => ring.itemArr.map(item => item.x + 0);
  const lit = () => indicator.children.findIndex(own => own.child('sprOn')!.active);
  // Item 0 is in the middle, and the last two items wait on its left, so the way from 0 to 4 is a
  // single step.
  expect([places(), lit()]).toEqual([[0, 100, 200, -200, -100], 0]);
  ring.scrollToLeft();
  run(0.5);
  expect([places(), ring.getCurrentIndex(), lit()]).toEqual([[100, 200, -200, -100, 0], 4, 4]);
  // A drag of 70 is more than half an item's width of 100, so the ring snaps on to the next item.
  // The tap at 90 then hits item 1, which stands at 100.
  touch.drag({ x: 0, y: 0 }, { x: -70, y: 0 });
  run(0.5);
  touch.tap({ x: 90, y: 0 });
  run(0.5);
  // The indexes reported are 0 on filling, 4 after the step to the left, 0 after the drag and 1
  // after the tap.
  expect([places(), chosen]).toEqual([
    [-100, 0, 100, 200, -200],
    [0, 4, 0, 1],
  ]);
  touch.tap(btnRight);
  run(0.5);
  expect(chosen.at(-1)).toBe(2);
});

test('a strip stops also where a frame ends exactly in the middle', () => {
  const node = box('strip', 300, 100);
  box('item', 100, 100, box('content', 300, 100, node));
  const strip = node.addComponent(ComScrollViewHorizontalLoop<string>, { centerScale: 1.2, minScale: 0.8 });
  strip.initialize(['a', 'b', 'c']);
  strip.scrollToRight();
  run(0.5);
  // The middle item has centerScale and its neighbours, a full width away, have minScale.
  expect([strip.getIsMoveingX(), strip.itemArr.map(item => [item.x, item.scale])]).toEqual([
    false,
    [
      [-100, 0.8],
      [0, 1.2],
      [100, 0.8],
    ],
  ]);
  strip.initialize([]);
  // With no items a tap must not start a movement.
  touch.tap({ x: 90, y: 0 });
  expect(strip.getIsMoveingX()).toBe(false);
});

test('a stack keeps its order and attaches only the newest', () => {
  const content = box('content', 400, 0);
  content.setAnchor(0.5, 1);
  const stack = content.addComponent(LayoutSortBySlibling, { paddingTop: 33, paddingBottom: 40, spacingY: 42 });
  stack.initialize(content, 1);
  // The keys come out of order on purpose: the stack has to sort by key, not by arrival.
  const entries = [501, 499, 500].map(key => {
    const node = new Node(String(key));
    node.setSize(100, 100);
    stack.addChild(node, key);
    return node;
  });
  stack.updateLayout();
  // Only one child may be visible, and it is the one with the highest key. The other two make the
  // answer true.
  expect([names(content), stack.isVisibleChildrenMoreThanChildren()]).toEqual([['501'], true]);
  stack.addVisibleChildrenCount(1);
  stack.updateLayout();
  // The first centre is 33 of padding and half of 100 below the top, −83. The next lies 100 and a
  // gap of 42 further down, −225.
  expect([names(content), content.height, entries[2].y, entries[0].y]).toEqual([['500', '501'], 1000, -83, -225]);
  content.destroy();
  // 499 is not among the content's visible children, yet it has to go with the stack.
  expect(entries.map(node => node.isValid)).toEqual([false, false, false]);
});
