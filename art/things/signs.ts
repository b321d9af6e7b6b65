/*
 * Draws the signs for bars and buttons as SVG markup, layered from back to front. Being centred on
 * 0, 0, they can be placed and scaled by `at` without a correction. Nearly all are strings made
 * once at load; `padlock` is a function because its shackle depends on a state. `hand` keeps to
 * another origin, its fingertip, so that its position is the point it touches.
 */
import {
  at,
  box,
  dot,
  down,
  each,
  edge,
  fill,
  flat,
  form,
  line,
  oval,
  type Point,
  part,
  poly,
  rod,
  star,
} from '../brush.ts';
import { gloss } from '../icon.ts';

// What the bars and buttons show. Each has its middle at 0, 0 and fills a square of 64.

const gold = '#ffc83d';
const red = '#e8483a';
const steel = '#c3cdea';

/**
 * The middle is lowered by 3 since a five-pointed star reaches further up than down: 34 against
 * about 27.5, which gives -31 to 30.5.
 */
export const prestige = [
  form(star(0, 3, 5, 34, 17, 6), '#ffbe2e', fill(star(1, 1, 5, 22, 11, 4), '#ffe36a'), { by: [3, -4] }),
  gloss('M1 -17L5 -8', 3),
].join('');
/**
 * The disc of 17 is smaller than the star's inner radius of 20, so an orange ring stays visible
 * between the rays.
 */
export const sun =
  part(star(0, 0, 8, 32, 20, 3), '#ff9a2c') + part(oval(0, 0, 17), '#ffd84a') + gloss('M2 -11Q9 -9 11 -3', 3);
/**
 * The inner arc's radius of 22 is barely more than half the distance between the horns, about
 * 21.4. SVG would enlarge a smaller radius, so lowering it has little effect.
 */
export const moon = form(
  'M4 -27A27 27 0 1 0 27 9A22 22 0 0 1 4 -27Z',
  '#ffdf6a',
  dot(-14, 4, 4, '#f0b83e') + dot(-2, 17, 3, '#f0b83e'),
  { by: [3, -3] },
);

/**
 * Eight teeth of four points each: two on the outer radius, then two on the inner.
 */
const cog = poly(
  Array.from({ length: 32 }, (_, i): Point => {
    // A step is 11.25 degrees. Taking off half a step puts points 0 and 1 at -5.6 and 5.6 degrees,
    // so a tooth sits squarely on the vertical axis.
    const [angle, reach] = [((i - 0.5) * Math.PI) / 16, i % 4 < 2 ? 29.5 : 22];
    // The angle starts from straight down, as y grows downwards: point 0 lands near -2.9, 29.4.
    return [Math.sin(angle) * reach, Math.cos(angle) * reach];
  }),
  2,
);
export const settings = part(cog, steel, line(oval(0, 0, 14), '#eef2ff', 3)) + flat(oval(0, 0, 9), '#55608f');

/**
 * The index gives the place, two to a row. A fifth and sixth would still fit on the screen, at y 8
 * to 17; a seventh would not.
 */
const apps = ['#ff5f5a', '#ffd23e', '#ff8ad0', '#4fd39a'];
export const phone = at(
  0,
  0,
  [
    part(box(-18, -28, 36, 56, 7), '#55559c'),
    fill(box(-14, -21, 28, 40, 3), down('#b8ecff', '#4aa4ec')),
    each(apps, (colour, i) => flat(box(-10.5 + (i % 2) * 12, -16 + (i >> 1) * 12, 9, 9, 2.5), colour, 0.8)),
    line('M-4 -24.5h8', '#b8c0f0', 1.6) + dot(0, 23.5, 2.2, '#ffffff'),
  ],
  9,
);
/**
 * The roof comes after the chimney and hides its foot. The snow's peak at -34 is above the roof's,
 * so `part` has to trim it.
 */
export const home = [
  part(box(-22, -6, 44, 34, 3), '#ffd98a', fill(box(-22, -6, 44, 12), '#c9783a', 0.4)),
  part('M-8 28V15a8 8 0 0 1 16 0V28Z', '#b0552f') + dot(4, 19, 1.4, gold),
  part(box(11, -25, 9, 17), '#b0552f') + flat(box(9, -28, 13, 5, 2.5), '#ffffff', 1.4),
  part(poly([-33, 3, 0, -29, 33, 3], 5), red, fill('M-22 -12q8 7 15 1q7 6 13 0q8 6 16 -1L0 -34Z', '#ffffff')),
].join('');
/**
 * The dark box is 6 wider than the body on each side and shows only there, as side pockets.
 */
export const bag = [
  rod('M-8 -19q8 -14 16 0', '#b9784a', 2.6),
  part(box(-29, 2, 58, 22, 6), '#b3352f'),
  part(box(-23, -20, 46, 49, 13), '#ee5a44'),
  part(box(-14, 9, 28, 15, 4), '#ffb45c', line('M-10 14H10', '#b9692e', 1.6)),
  part('M-23 -6q0 -14 13 -14h20q13 0 13 14q-23 14 -46 0Z', red),
  part(box(-4.5, -4, 9, 11, 2), gold) + gloss('M8 -15q7 0 9 5', 2.4, 0.6),
].join('');

/**
 * Shifted to the right so that its centre of mass, not its bounding box, is near x 0.
 */
const play = poly([-7, -9, 13, 1, -7, 11], 3);
/** A film to watch for a reward: it stands on blue and on orange buttons. */
export const clapper = [
  form(box(-26, -10, 52, 38, 8), '#ffffff', '', { by: [3, -4], lean: '#27406b' }),
  at(0, 7, fill(play, '#2a6ea8')),
  at(
    -25,
    -10,
    form(
      box(0, -11, 51, 11, 3),
      '#27406b',
      each(3, i => fill(`M${9 + i * 15} -11h8l-5 11h-8Z`, '#ffffff')),
      { by: [0, 0] },
    ),
    -11,
  ),
].join('');

/**
 * The body is painted over the shackle's feet, which end at -2, inside its top at -4. When open,
 * the right end stops in the air at 11, -19.
 */
export const padlock = (isOpen: boolean) =>
  [
    rod(isOpen ? 'M-12 -2V-15a12 12 0 0 1 23 -4' : 'M-12 -2V-13a12 12 0 0 1 24 0V-2', steel, 5),
    form(box(-22, -4, 44, 33, 8), gold, '', { by: [3, -4] }),
    dot(0, 9, 5, edge(gold)) + line('M0 10V19', edge(gold), 4.5) + gloss('M10 2h4q3 0 3 4', 2.4),
  ].join('');

/**
 * The lid hides the upper half of the dark strip on the box; the rest, from y 0 to 4, is the lid's
 * shadow.
 */
export const gift = [
  each([1, -1], side => at(0, -14, part('M0 0C4 -20 24 -16 18 -4Q12 2 0 0Z', gold), 0, side)),
  part(box(-23, -4, 46, 33, 4), red, fill(box(-5, -4, 10, 33), gold) + fill(box(-23, -4, 46, 8), '#6a2848', 0.3)),
  part(box(-28, -14, 56, 14, 4), '#f4624e', fill(box(-6, -14, 12, 14), gold)),
].join('');
/**
 * One bent line makes both hands: 12 up from the dial's middle at 0, 4 and 10 towards the lower
 * right.
 */
export const clock = [
  part(box(-7, -30, 14, 9, 3), red) + form(oval(0, 4, 26), gold, '', { by: [2, -3] }),
  flat(oval(0, 4, 18.5), '#fffaf0', 1.4) + line('M0 -8V4l8 6', '#6b4a35', 3.6),
].join('');
export const mail = [
  part(box(-29, -20, 58, 42, 6), '#fff3dc', line('M-28 21L-6 0M28 21L6 0', '#d9b98a', 2)),
  part('M-27 -19H27L4 4Q0 7 -4 4Z', '#fffaf0') + part(oval(0, 4, 7), red),
].join('');
/**
 * The cup is painted last and covers the ends of the handles and the top of the stem.
 */
export const trophy = [
  rod('M-16 -19H-26Q-27 -2 -11 1M16 -19H26Q27 -2 11 1', gold, 2.6),
  part('M-4 4H4Q4 16 11 20H-11Q-4 16 -4 4Z', '#f0a52c') + part(box(-16, 19, 32, 10, 3), '#a3552f'),
  part('M-19 -27H19Q20 8 0 9Q-20 8 -19 -27Z', gold) + fill(star(0, -11, 5, 10, 5, 1), '#fff6cf'),
].join('');

/** The hand that shows where to touch: a white glove with its finger's tip at 0, 0, about 100 long. */
export const hand = [
  form(
    'M-10 10a10 10 0 0 1 20 0V32Q20 24 26 36Q36 30 41 42Q53 38 54 52C55 70 48 78 44 86H2C-8 76 -20 66 -27 54C-31 44 -18 40 -10 52Z',
    '#fffaf0',
    line('M10 32V46M26 36V48M41 42V52', '#b99a9c', 2),
    { by: [5, -4], w: 2.8 },
  ),
  part(box(-3, 81, 52, 17, 6), '#4aa4ec'),
].join('');
