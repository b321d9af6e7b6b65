/*
 * Tests the widgets from outside, through simulated touches and hand-made loop steps. Each test
 * builds a small tree of nodes under the loop's root, moves a finger or changes a size, lets time
 * pass with `run`, and compares places, sizes and the events gathered in `heard`. The loop, the
 * clock and `heard` are shared by the tests, so they are set back before each one.
 */
import { beforeEach, expect, test } from 'vitest';
import {
  Button,
  clock,
  copy,
  EditBox,
  Label,
  Layout,
  loop,
  Node,
  PageView,
  ProgressBar,
  ScrollView,
  Slider,
  Sprite,
  type SpriteFrame,
  screen,
  Toggle,
  ToggleGroup,
  touch,
  Widget,
} from '../index.ts';

let heard: string[];
/**
 * The default parent is read at each call, so it is the root as the last reset left it.
 */
const box = (name: string, width: number, height: number, parent: Node = loop.root): Node => {
  const node = new Node(name);
  node.setSize(width, height);
  return parent.addChild(node);
};
const listen = (node: Node, ...names: string[]) => {
  // The listener looks up `heard` when the event comes, so a test may put a new array there and
  // still hear everything.
  for (const name of names) node.on(name, () => heard.push(name));
};
const run = (seconds: number) => {
  // The tiny allowance keeps a rounded sum of 0.05s that falls just short of `seconds` from adding
  // a step; `run(0.2)` makes four.
  for (let time = 0; time < seconds - 1e-9; time += 0.05) loop.step(0.05);
};

beforeEach(() => {
  loop.reset();
  clock.byHand(0);
  heard = [];
});

/** A window of 200 × 400 over rows of 100. */
const list = (rows: number): ScrollView => {
  const window = box('list', 200, 400);
  const content = box('content', 200, 0, window);
  // Anchored at its top, the content grows downwards when the layout gives it the height of its
  // rows.
  content.setAnchor(0.5, 1);
  content.addComponent(Layout, { kind: 'column' });
  for (let i = 0; i < rows; i++) listen(box(`row${i}`, 200, 100, content), 'touch-end', 'touch-cancel');
  listen(window, 'bounce-top', 'bounce-bottom', 'scroll-ended');
  // Comes last, since the view finds its content by name when it loads and listens to it and its
  // parent when enabled.
  return window.addComponent(ScrollView);
};

test('a list follows the finger, taps no row while it scrolls, and comes to rest within its ends', () => {
  const view = list(10);
  expect(view.offset).toEqual({ x: 0, y: 0 });
  // 5 units stay under the slop of 10, so the row gets its tap. `splice(0)` also empties `heard`,
  // which leaves only new events for the next check.
  touch.drag({ x: 0, y: 0 }, { x: 0, y: 5 });
  expect([view.offset.y, heard.splice(0)]).toEqual([0, ['touch-end']]);
  // Without a duration no time passes between the moves, so there is no speed to throw with and
  // the list rests at exactly 150.
  touch.drag({ x: 0, y: 0 }, { x: 0, y: 150 });
  expect([view.offset.y, heard.splice(0)]).toEqual([150, ['touch-cancel', 'scroll-ended']]);

  // 100 units in 0.2 seconds are 500 a second, so the glide aims at 250 + 500 × 1.5 / 5 = 400.
  touch.drag({ x: 0, y: 0 }, { x: 0, y: 100 }, 0.2);
  run(0.2);
  const released = view.offset.y;
  expect(released).toBeCloseTo(250);
  run(0.3);
  const thrown = view.offset.y;
  expect(thrown).toBeGreaterThan(released + 30);
  heard = [];
  // More than the slop is still left of the glide here, so the touch stops the list and no row
  // hears of it.
  touch.tap({ x: 0, y: 0 });
  run(1);
  expect(view.offset.y).toBeCloseTo(thrown);
  expect(heard.splice(0)).toEqual(['scroll-ended']);

  // Pulls the list far beyond its top, where the content follows at half the finger's way: from
  // about 350, 1100 units down would be -750 and show as about -375.
  touch.drag({ x: 0, y: 100 }, { x: 0, y: -1000 });
  expect(view.offset.y).toBeLessThan(-100);
  run(1);
  expect(view.offset.y).toBeCloseTo(0);
  expect(heard).toEqual(['touch-cancel', 'bounce-top', 'scroll-ended']);
});

test('a list scrolls to where it is told, also to rows that were just added, and shrinks without a hole', () => {
  const view = list(2);
  const content = view.content!;
  // Two rows fill 200 of 400, and content smaller than its window isn't pulled at all.
  touch.drag({ x: 0, y: 100 }, { x: 0, y: 0 });
  expect(view.offset.y).toBe(0);
  for (let i = 0; i < 6; i++) box('new', 200, 100, content);
  // No loop step is needed after adding rows, because the view refreshes the layout before it
  // measures: 8 × 100 - 400 = 400.
  view.scrollToBottom();
  expect(view.offset.y).toBe(400);
  view.scrollToTop(0.25);
  run(0.25);
  expect(view.offset.y).toBeCloseTo(0);
  view.scrollToOffset({ x: 0, y: 9999 });
  while (content.children.length > 5) content.children[0].removeFromParent();
  // The step lets the layout notice the missing rows; its new height of 500 makes the view clamp
  // the offset from 400 to 100.
  loop.step(0.1);
  expect(view.offset.y).toBe(100);
});

test('pages turn by a flick or past their half, one list inside another keeps its own direction', () => {
  const window = box('pages', 300, 400);
  const content = box('content', 0, 400, window);
  const view = window.addComponent(PageView);
  for (let i = 0; i < 3; i++) view.addPage(new Node(`page${i}`));
  const inner = list(10);
  view.pages[1].addChild(inner.node);
  listen(window, 'scroll-ended');
  const turn = (from: number, to: number, seconds: number) => {
    touch.drag({ x: from, y: 0 }, { x: to, y: 0 }, seconds);
    // The turn takes 0.3 seconds after the finger has left, so 0.4 more is enough for it to end.
    run(seconds + 0.4);
    return [view.currentPage, Math.round(content.x)];
  };
  // The same third of a page, slow and then quick: 100 units a second fall back to page 0, 1000
  // count as a flick. The content is 900 wide, so its middle lies at 300 for page 0 and at 0 for
  // page 1.
  expect(turn(100, 0, 1)).toEqual([0, 300]);
  expect(turn(100, 0, 0.1)).toEqual([1, 0]);
  touch.drag({ x: 0, y: 0 }, { x: 0, y: 100 });
  expect([inner.offset.y, Math.round(content.x)]).toEqual([100, 0]);
  // 200 of 300 units are past the half, so this turns although it is slower than a flick. The
  // flick after it finds no further page and stays on the last.
  expect(turn(100, -100, 1)).toEqual([2, -300]);
  expect(turn(0, -200, 0.1)).toEqual([2, -300]);
  view.currentPage = 1;
  expect(content.x).toBeCloseTo(0);
  // The page in view stays the same while its offset grows from 300 to 400, the window's new
  // width.
  window.setSize(400, 400);
  expect([view.pages[2].x, view.offset.x]).toEqual([400, 400]);
});

test('a button shrinks while pressed, clicks inside only, and never when it is off', () => {
  const node = box('button', 100, 100);
  // A mirrored node has to keep its sign while it shrinks: -2 × 0.92 = -1.84.
  node.scaleX = -2;
  const button = node.addComponent(Button);
  listen(node, 'click');
  const finger = touch.press({ x: 0, y: 0 });
  run(0.1);
  expect(node.scaleX).toBeCloseTo(-1.84);
  finger.moveTo({ x: 500, y: 0 }).release();
  run(0.1);
  expect([node.scaleX, node.scaleY, heard]).toEqual([-2, 1, []]);
  touch.tap(node);
  touch.press({ x: 0, y: 0 });
  run(0.05);
  // Switched off in the middle of the press, the node must come back at its full scale and without
  // a click.
  node.active = false;
  node.active = true;
  expect([node.scaleX, heard]).toEqual([-2, ['click']]);
  button.interactable = false;
  touch.tap(node);
  expect(heard).toHaveLength(1);
});

test('a pressed button shows its second picture, and afterwards its own or the one that the click gave it', () => {
  // The widths differ because `toEqual` compares contents, and equal frames would pass for each
  // other.
  const [own, pressed, other] = [10, 20, 30].map(width => ({ width, height: 10 }) as SpriteFrame);
  const node = box('button', 100, 100);
  const sprite = node.addComponent(Sprite, { frame: own });
  const button = node.addComponent(Button, { pressedFrame: pressed });
  const press = () => {
    const finger = touch.press({ x: 0, y: 0 });
    run(0.1);
    expect(sprite.frame).toBe(button.pressedFrame);
    finger.release();
    run(0.1);
    return sprite.frame;
  };
  expect(press()).toBe(own);
  // The click changes both pictures, so the next press has to show the new pressed one and then
  // return to `other`, not to `own`.
  node.on('click', () => {
    sprite.frame = other;
    button.pressedFrame = own;
  });
  expect([press(), press()]).toEqual([other, other]);
});

test('of a group one toggle is on; a copied one groups with its new neighbours', () => {
  const group = box('group', 0, 0);
  group.addComponent(ToggleGroup);
  const marks = ['a', 'b'].map((name, i) => {
    const node = box(name, 50, 50, group);
    node.x = i * 100;
    const checkMark = box('mark', 10, 10, node);
    node.addComponent(Toggle, { checkMark, isChecked: i === 0 });
    listen(node, 'toggle');
    return checkMark;
  });
  // The first tap switches `b` on and `a` off, which emits nothing for `a`. The second does
  // nothing, since the group doesn't allow none, so "toggle" is heard once.
  touch.tap(group.children[1]);
  touch.tap(group.children[1]);
  expect([marks.map(mark => mark.active), heard]).toEqual([[false, true], ['toggle']]);
  // The copy is made from a toggle that is on. Toggles look up their group through the parent each
  // time, so tapping `a` switches the copy off as well.
  const third = copy(group.children[1]);
  third.x = 200;
  group.addChild(third);
  touch.tap(group.children[0]);
  expect(group.getComponent(ToggleGroup)!.checked!.node.name).toBe('a');
  expect(third.getComponent(Toggle)!.isChecked).toBe(false);
});

test('a slider in a list keeps its finger; the bar shows its share', () => {
  const view = list(10);
  const row = view.content!.children[0];
  const handle = box('handle', 20, 20, row);
  const slider = row.addComponent(Slider, { handle });
  const bar = box('bar', 80, 10);
  const progress = bar.addComponent(ProgressBar, { bar });
  row.on('slide', () => {
    progress.progress = slider.progress;
  });
  // The finger lands on the first row, whose middle is at 150, and also moves 100 up, which would
  // scroll the list if the slider didn't take the touch. At x 50 the share is (50 + 100) / 200 =
  // 0.75, and 0.75 × 80 makes the bar 60.
  touch.press({ x: 0, y: 150 }).moveTo({ x: 50, y: 250 }).release();
  expect([slider.progress, handle.x, bar.width, view.offset.y]).toEqual([0.75, 50, 60, 0]);
});

test("a slider's handle can be grabbed at either end, wherever it is seen", () => {
  const node = box('slider', 200, 40);
  const slider = node.addComponent(Slider, { handle: box('handle', 40, 40, node) });
  let slides = 0;
  node.on('slide', () => slides++);
  // At either end the handle reaches 20 beyond the node's edge at 100, so 115 hits the handle
  // alone.
  for (const [end, outside] of [
    [0, -115],
    [1, 115],
  ]) {
    slider.progress = end;
    touch.press({ x: outside, y: 0 }).moveTo({ x: 0, y: 0 }).release();
    expect(slider.progress).toBe(0.5);
  }
  // the start and the move of either touch
  expect(slides).toBe(4);
});

test('layouts count what is active, at its size', () => {
  const node = box('grid', 330, 0);
  const layout = node.addComponent(Layout, {
    kind: 'grid',
    spacingX: 10,
    spacingY: 20,
    paddingTop: 5,
    paddingLeft: 10,
  });
  const cells = Array.from({ length: 5 }, () => box('cell', 100, 50, node));
  // The second step checks that the layout's own change of height doesn't upset the result.
  loop.step(0.1);
  loop.step(0.1);
  // Three cells need 3 × 100 + 2 × 10 = 320, just the room beside the left padding, so five make
  // two rows: 5 + 50 + 20 + 50 = 125.
  expect(node.height).toBe(125);
  expect(cells.map(cell => [cell.x, cell.y])).toEqual([
    [-105, 32.5],
    [5, 32.5],
    [115, 32.5],
    [-105, -37.5],
    [5, -37.5],
  ]);
  cells[0].active = false;
  layout.kind = 'row';
  // `kind` isn't among the values that the layout watches, so the change has to be told. Four
  // cells then take 10 + 4 × 100 + 3 × 10 = 440.
  layout.updateLayout();
  expect([node.width, cells[1].x, cells[4].x]).toEqual([440, -160, 170]);
  layout.enabled = false;
  cells[1].active = false;
  loop.step(0.1);
  // An enabled layout would have closed the gap and moved this cell to 115.
  expect(cells[4].x).toBe(170);
});

test('a widget holds its margins when the screen changes, a stretched one fills', () => {
  const canvas = box('canvas', 750, 1334);
  const top = box('top', 100, 50, canvas);
  top.addComponent(Widget, { top: 20, right: 10 });
  const full = box('full', 1, 1, canvas);
  full.addComponent(Widget, { top: 0, bottom: 100, left: 0, right: 0 });
  const onScreen = box('on screen', 100, 50, top);
  onScreen.addComponent(Widget, { bottom: 0, centerX: 0, to: 'screen' });
  // `top` moves with the canvas and emits "placed", upon which its child `onScreen` aligns itself
  // again; otherwise it would be carried away from the screen's middle.
  canvas.setSize(1000, 1334);
  expect([top.x, top.y, full.width, full.height, full.y]).toEqual([440, 622, 1000, 1234, 50]);
  expect(onScreen.worldBox).toMatchObject({ x: screen.width / 2 - 50, y: 0 });
  screen.resize(375, 800);
  expect(onScreen.worldBox).toMatchObject({ x: screen.width / 2 - 50, y: 0 });
  screen.resize(750, 1334);
});

test('an edit box tells what is written, up to its length', () => {
  const node = box('edit', 300, 60);
  const edit = node.addComponent(EditBox, { placeholder: 'name', maxLength: 3 });
  listen(node, 'text-changed', 'editing-return', 'editing-did-ended');
  const label = edit.label!.getComponent(Label)!;
  expect(label.text).toBe('name');
  // No field is open, so the return itself ends the editing and all three events come at once.
  edit.type('12345');
  expect([edit.text, label.text, heard]).toEqual([
    '123',
    '123',
    ['text-changed', 'editing-return', 'editing-did-ended'],
  ]);
  // a pasted save has millions of signs, which would be laid out one by one
  edit.maxLength = Number.POSITIVE_INFINITY;
  edit.type('1'.repeat(1e6));
  // The text keeps every sign, while the label gets only the first 1000.
  expect([edit.text.length, label.text.length < 1e4]).toEqual([1e6, true]);
});
