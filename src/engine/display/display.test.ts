/*
 * Checks what nodes show and how they get their size, mostly without drawing: texts, sprites,
 * masks, particles and blends are set up on nodes and read back as numbers. Steps of the loop
 * stand for frames where something settles or moves only with time. Expected heights of texts rest
 * on a line being 1.25 times as high as its largest letter, unless a line height is given.
 */
import { updateRenderGroupTransforms } from 'pixi.js';
import { beforeEach, expect, test, vi } from 'vitest';
import { copy, Label, loop, Mask, Node, Particles, RichText, report, Sprite } from '../index.ts';
import { make } from '../prefab.ts';

beforeEach(() => loop.reset());

const put = (width = 0, height = 0): Node => {
  const node = new Node();
  node.setSize(width, height);
  return loop.root.addChild(node);
};
const frame = (width: number, height: number) => ({ assetPath: '', width, height, texture: null });

test('a text has its size as soon as it is read, and its node tells of it once a frame', () => {
  const node = put();
  const label = node.addComponent(Label, { text: '一二', size: 20 });
  expect([node.width, node.height]).toEqual([40, 25]);
  const sizes: number[] = [];
  node.on('size-changed', () => sizes.push(node.width));
  label.text = '一二三';
  label.size = 30;
  loop.step(0.1);
  // Two changes before the step make one event, which finds the final width: 3 letters of 30 are
  // 90.
  expect(sizes).toEqual([90]);
  const twin = copy(node);
  twin.getComponent(Label)!.text = '一';
  // The copy's box still follows its text, as the original's does; the copied size doesn't count
  // as one that was given.
  expect(twin.width).toBe(30);
  node.setAnchor(0, 1);
  label.text = '一二三四';
  expect(node.width).toBe(120);
});

test('lines break at words and signs, never before a full stop, and the node grows with them', () => {
  // With letters of 20, a width of 100 holds five, so the sixth sign opens a second line. An empty
  // text still takes one line, and so does the gap between two breaks.
  const cases: [text: string, width: number, lines: number][] = [
    ['一二三四五六', 100, 2],
    ['一二三四五。', 100, 2],
    ['一二三四。五六七八。', 80, 3],
    ['a bc def', 60, 2],
    ['abcdefghijkl', 60, 3],
    ['一\n\n二', 100, 3],
    ['', 100, 1],
  ];
  for (const [text, width, lines] of cases) {
    const node = put(width, 10);
    node.addComponent(Label, { text, size: 20, lineHeight: 30, overflow: 'grow' });
    expect([text, node.height / 30]).toEqual([text, lines]);
    expect(node.width).toBe(width);
  }
});

test('no letter stays alone on the last line, unless more are being typed', () => {
  const node = new Node();
  node.width = 120;
  const text = '<size=40>一二三</size>四。';
  const label = node.addComponent(RichText, { text, size: 20, overflow: 'grow' });
  loop.step(0);
  // a large letter makes the line higher that it comes to
  expect(node.height).toBe(100);
  label.isTyped = true;
  loop.step(0);
  // While typing, 三 stays above, so the second line has only small letters: 50 + 25.
  expect(node.height).toBe(75);
});

test.for([
  ['是顾氏/集团的。', 5],
  ['🙂快修/收音机', 5],
  ['那是/（集团的。', 5],
  // a lone letter above is no better
  ['修收音/机吧', 4],
  ['嗯，收音/机吧', 5],
  // the whole word would be too wide with what follows
  ['去修收音/机吧？！', 5],
] as const)('the word before a lone letter comes down whole: %s', ([text, letters]) => {
  // The slash marks the expected break and is not part of the text.
  const [above, below] = text.split('/');
  // larger letters make a line higher: only one is, when the text breaks just there
  for (const marked of [`<size=21>${above}</size>${below}`, `${above}<size=21>${below}</size>`]) {
    // Half a letter to spare gives the slightly larger letters room without letting one more into
    // the line.
    const node = put(letters * 20 + 10);
    node.addComponent(RichText, { text: marked, size: 20, overflow: 'grow' });
    // 20 and 21 times 1.25. A break at any other place would put larger letters into both lines,
    // 26.25 each.
    expect(node.height).toBe(25 + 26.25);
  }
});

test('a box that was given stays, whatever the text', () => {
  const node = put(50, 20);
  node.addComponent(Label, { text: 'much too long for it', overflow: 'shrink' });
  expect([node.width, node.height]).toEqual([50, 20]);
  const later = put();
  const label = later.addComponent(Label, { text: 'abc' });
  // Setting the size by hand ends the growing with the text, even after the label has already
  // sized the node.
  later.setSize(200, 50);
  label.text = 'abcdef';
  expect(later.width).toBe(200);
});

test('marks of rich texts take no room; what is no mark is text', () => {
  const width = (text: string) => {
    const node = put();
    node.addComponent(RichText, { text, size: 20 });
    return [Math.round(node.width), node.height];
  };
  expect(width('<color=602400>一<b>二</b></color>')).toEqual(width('一二'));
  expect(width('一<br/>二')).toEqual(width('一\n二'));
  // The widths add up, 40 + 20, while the largest letter alone decides the height: 40 times 1.25.
  expect(width('<size=40>一</size>二')).toEqual([60, 50]);
  expect(width('1 < 2')).toEqual([56, 25]);
});

test('a sprite takes the size of each picture until someone sets it', () => {
  const free = put();
  const sprite = free.addComponent(Sprite, { frame: frame(30, 40) });
  expect(free.height).toBe(40);
  sprite.frame = frame(10, 12);
  expect(free.height).toBe(12);
  // From here on the size counts as given, so the next picture no longer changes it.
  free.setSize(80, 80);
  sprite.frame = frame(30, 40);
  expect(free.height).toBe(80);
  const fixed = put(96, 96);
  fixed.addComponent(Sprite, { frame: frame(30, 40) });
  expect(fixed.width).toBe(96);
});

test('a picture can give way to a text, also on a node that never woke', () => {
  const error = vi.spyOn(report, 'error');
  const node = new Node();
  node.addComponent(Sprite, { frame: frame(30, 40) }).destroy();
  node.addComponent(Label, { text: '一二', size: 20 });
  // A width of 40 shows that the label took over a box which the sprite had sized to 30 before.
  expect([node.width, error.mock.calls]).toEqual([40, []]);
  error.mockRestore();
});

test('a mask shows its box, its holes or what lies around them, and everything when it is off', () => {
  const node = put(100, 100);
  node.position = { x: 200, y: 200 };
  const mask = node.addComponent(Mask);
  const shown = (x: number, y = 200) => mask.shows({ x, y });
  // The box reaches 50 to each side of 200, so its right edge lies at 250.
  expect([shown(249), shown(251)]).toEqual([true, false]);
  mask.ellipse = true;
  // The point 45 to the right and 45 up is inside the box, but about 64 from the middle and so
  // outside the circle of 50.
  expect([shown(249), shown(245, 245)]).toEqual([true, false]);
  // Shapes are placed from the node's own middle: 240 falls into the circle at 40, 185 into the
  // triangle to the left, and 220 between them.
  mask.shapes = [
    { x: 40, y: 0, radius: 5 },
    [
      { x: 0, y: 0 },
      { x: -20, y: 10 },
      { x: -20, y: -10 },
    ],
  ];
  expect([shown(240), shown(185), shown(220)]).toEqual([true, true, false]);
  mask.inverted = true;
  expect([shown(240), shown(185), shown(220)]).toEqual([false, false, true]);
  mask.shapes = [];
  // Without shapes there is no hole to leave out, so the point that was hidden shows again
  // although the mask is still inverted.
  expect(shown(240)).toBe(true);
});

test('particles end: a burst after its life, a stream after it was stopped', () => {
  const burst = put().addComponent(Particles, { burst: 5, rate: 0, seconds: 0.1, life: [1, 1] });
  const stream = put().addComponent(Particles, { rate: 10, life: [1, 1] });
  loop.step(0.5);
  expect([burst.isFlying, stream.isFlying]).toEqual([true, true]);
  stream.stop();
  // The last particle was born by 0.5 and lives 1 second, so all are gone by 1.5; the two steps
  // reach 1.7.
  loop.step(0.6);
  loop.step(0.6);
  expect([burst.isFlying, stream.isFlying]).toEqual([false, false]);
});

test("a prefab's blend reaches the renderer for all that lies inside, also in a copy, and spares its neighbours", () => {
  const leaf = { components: [], children: [] };
  const light = { ...leaf, blend: 'multiply' as const, children: [leaf, { ...leaf, blend: 'add' as const }] };
  const room = copy(make({ ...leaf, children: [light, leaf] }));
  room.view.enableRenderGroup();
  // The blend that a node inherits is worked out here, without drawing; before this the views
  // don't have it yet.
  updateRenderGroupTransforms(room.view.renderGroup);
  const drawn: string[] = [];
  room.walk(node => drawn.push(node.view.groupBlendMode));
  // The room itself is not among them: first the light, then its two children, of which the second
  // keeps its own blend, and last the neighbour.
  expect(drawn).toEqual(['multiply', 'multiply', 'add', 'normal']);
});
