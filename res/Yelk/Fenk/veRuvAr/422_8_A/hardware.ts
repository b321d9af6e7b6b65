/** Screws, holes and boxes, each around its own middle. */
import {
  at,
  box,
  clip,
  crescent,
  dark,
  dot,
  down,
  each,
  fill,
  form,
  line,
  oval,
  pale,
  part,
  poly,
  spot,
  star,
} from '#art/brush.ts';
import { type Picture, picture } from '#art/picture.ts';
import { boxHoles } from '#levels/screws/measures.ts';

/**
 * Lets a body be drawn around 0, 0: in a picture of 168 by 170 it is moved by 84, 85.
 */
export const centred = (width: number, height: number, body: string | string[]): Picture =>
  picture(width, height, at(width / 2, height / 2, body));

// biome-ignore format: one outline
export const plus = (arm: number, half: number) => poly([[-half, -arm], [half, -arm], [half, -half], [arm, -half], [arm, half], [half, half], [half, arm], [-half, arm], [-half, half], [-arm, half], [-arm, -half], [-half, -half]], half / 2);

/**
 * The mark is a path around 0, 0. isPale is for light colours, on which a white mark would hardly
 * show.
 */
export type Kind = readonly [colour: string, mark: string, isPale?: boolean];
/** Ten colours and ten marks: either one alone tells a screw from the others. */
// biome-ignore format: one a line
export const kinds: Kind[] = [
  ['#ff8616', poly([0, -16, 15, 10, -15, 10], 4)],
  ['#9440e6', 'M4 -14A14 14 0 1 0 14 5A11 11 0 0 1 4 -14Z'],
  ['#19d2d2', star(0, 0, 3, 14, 14, 2), true],
  ['#f0383c', plus(14, 4)],
  ['#ffd51e', star(0, 1, 5, 17, 8, 2), true],
  ['#2a66f0', poly([0, -17, 13, 0, 0, 17, -13, 0], 3)],
  ['#3cbc3c', box(-15, -4.5, 30, 9, 3)],
  ['#ff6cc0', 'M0 14C-26 -4 -8 -21 0 -7C8 -21 26 -4 0 14Z'],
  ['#96582c', box(-10.5, -10.5, 21, 21, 3)],
  ['#eef2fa', `${oval(0, 0, 13.5)}M-6 0a6 6 0 1 0 12 0a6 6 0 1 0 -12 0Z`, true],
];

/**
 * Two copies of the mark, the lower one peeping out beneath. Pale kinds get a dark mark with a
 * white edge, which looks pressed in; the others get a cream mark over a dark edge.
 */
const stamped = ([colour, mark, isPale]: Kind) =>
  isPale
    ? at(0, 1.6, fill(mark, '#ffffff')) + fill(mark, dark(colour, 0.66))
    : at(0, 2.2, fill(mark, dark(colour, 0.55))) + fill(mark, '#fffdf4');

export const head = (kind: Kind) => {
  const [colour] = kind;
  // Both start at -28, but the side reaches 34 and the top only 28, so 6 of the side shows below
  // as the head's thickness.
  const [top, side] = [oval(0, 0, 28), box(-28, -28, 56, 62, 28)];
  const body = [
    line(side, dark(colour, 0.68), 5),
    fill(side, dark(colour, 0.38)),
    fill(top, down(pale(colour), colour, dark(colour, 0.08))),
    clip(top, crescent(top, 1.5, 3, pale(colour, 0.75), 0.9)),
    dot(0, 0, 21.5, down(dark(colour, 0.14), pale(colour, 0.1))),
    stamped(kind),
    at(-15, -18, fill(oval(0, 0, 7, 3.2), '#ffffff', 0.95), -38),
  ];
  return at(0, -2.5, body, 0, 0.87);
};
/**
 * Shadow, steel washer, then head. At 0.87 the head's radius is about 24 against the washer's
 * 31.5, which leaves a ring of steel around it.
 */
export const screw = (kind: Kind) =>
  spot(1, 4, 38, 37, '#1c1650', 0.6) +
  form(oval(0, 1, 31.5), '#e4ecf8', '', { by: [2, -3], w: 1.5, lean: '#46507e' }) +
  head(kind);
/** Out of its hole. */
export const longScrew = (kind: Kind) => {
  // The head, painted last, reaches down to about 27, and the first turn rises from 34 to 28, so
  // the thread begins just below it.
  const turns = each(7, i => line(`M-12 ${34 + i * 7}l24 -6`, '#56628a', 3));
  return form('M-11 10H11V64L0 80L-11 64Z', '#d4deee', turns, { by: [-5, 0], lean: '#46507e' }) + head(kind);
};

/**
 * The last disc is moved down by 0.36 of the radius and clipped, 7.2 for a radius of 20. The
 * darker crescent left at the top reads as depth.
 */
export const hole = (radius: number, colour: string) =>
  dot(0, 2.5, radius + 2, pale(colour, 0.55)) +
  dot(0, 0, radius + 1, dark(colour, 0.72)) +
  clip(oval(0, 0, radius), dot(0, radius * 0.36, radius, dark(colour, 0.48)));

/**
 * The front of open box and lid alike, so that a lid fits over its box exactly.
 */
const face = box(-80, -54, 160, 124, 26);
const glossy = (colour: string, inside = '') =>
  form(face, colour, fill(box(-72, -48, 144, 44, 20), down([0, '#ffffff', 0.35], [1, '#ffffff', 0])) + inside, {
    by: [-2, -4],
    lip: 0.7,
    w: 0,
  });
export const emptyBox = (colour: string) => {
  // Starts where the face does but is 135 tall instead of 124, so 11 of darker base shows under
  // the front.
  const [handle, all] = ['M-28 -52V-60q0 -8 10 -8h36q10 0 10 8v8', box(-80, -54, 160, 135, 26)];
  const edge = dark(colour, 0.65);
  return (
    line(handle, edge, 14) +
    line(handle, dark(colour, 0.15), 8) +
    line(all, edge, 5) +
    fill(all, dark(colour, 0.35)) +
    glossy(colour)
  );
};
/**
 * Hole places come with y up, as the level measures them, so y is negated for drawing.
 */
export const openBox = ([colour, mark, isPale]: Kind) =>
  emptyBox(colour) +
  each([-54, 54], x => at(x, -29, fill(mark, isPale ? dark(colour, 0.6) : '#ffffff', 0.85), 0, 0.8)) +
  each(boxHoles, ({ x, y }) => at(x, -y, dot(0, 0, 28, pale(colour, 0.55)) + hole(20, colour)));
/**
 * Straps of 16 and clasps of 22 start at different x but share their middles, -50 and 50. Change
 * one list and the other must follow. The stamp is painted after the straps and the clasps come
 * last.
 */
export const lid = (kind: Kind) => {
  const [colour] = kind;
  const straps = each([-58, 42], x => fill(box(x, -54, 16, 124), pale(colour, 0.6), 0.8));
  const clasps = each([-61, 39], x => part(box(x, 54, 22, 22, 5), '#ffc83d'));
  return line(face, dark(colour, 0.65), 5) + glossy(colour, straps) + at(0, 6, stamped(kind), 0, 1.8) + clasps;
};

/**
 * The body starts at -8 and the bow ends at -4, so painting the body last hides the bow's open
 * ends.
 */
export const padlock = () => {
  const bow = 'M-14 -4V-18a14 14 0 0 1 28 0V-4';
  const keyhole = dot(0, 8, 6, '#6b3a34') + line('M0 10v10', '#6b3a34', 5);
  return line(bow, '#3c4470', 13) + line(bow, '#dfe8f6', 8) + part(box(-25, -8, 50, 40, 10), '#ffc83d', keyhole);
};
