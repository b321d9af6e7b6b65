/*
 * Builds pictures of equipment as strings of SVG-style markup, composed from small painted pieces.
 * The pieces are joined in painting order, so later ones cover earlier ones, and many joints stay
 * hidden only because of that order. Coordinates are absolute around a middle near 48, 48, or
 * relative to 0, 0 when the drawing is wrapped in at, which then places, turns and scales it as
 * one. Most pictures are constants made once at load. Those that vary by number or colour are
 * functions, and the numbered ones take their digit from marks.ts.
 */
import { at, box, dark, dot, each, fill, flat, form, line, oval, pairs, pale, part, rod } from '../brush.ts';
import { emoji, gloss } from '../icon.ts';
import { digit } from './marks.ts';

const steel = '#b9c3dc';
const iron = '#525a80';
const gold = '#ffc83d';
const red = '#ee4b3c';
const white = '#f7fbff';

/**
 * The number n must be a whole number from 0 to 9, because digit uses it as an index into ten
 * outlines. The height is divided by 30 to give a scale: 46 / 30 is about 1.53, so a 24-unit
 * outline comes out about 37 units tall.
 */
export const battery = (n: number, colour: string) =>
  [
    part(box(37, 4, 22, 12, 4), steel),
    form(box(19, 12, 58, 80, 11), colour, fill(box(19, 12, 58, 15), '#ffd98a') + line('M19 27H77', dark(colour), 1.6)),
    digit(n, 48, 58, 46, colour) + gloss('M70 34V52', 3, 0.5),
  ].join('');

/**
 * Drawn upright around 0, 0 and then turned by 20 as a whole. The digit sits inside the turned
 * group, so its 1, 9 is measured from the middle of the stick and it leans along with the body.
 * The same 0 to 9 limit on n applies.
 */
export const stick = (n: number, colour: string) =>
  at(
    48,
    48,
    [
      part(box(-15, -43, 30, 26, 3), steel, fill(box(-9, -37, 6, 8, 1) + box(3, -37, 6, 8, 1), iron)),
      form(box(-22, -21, 44, 63, 11), colour),
      digit(n, 1, 9, 38, colour),
    ],
    20,
  );

/**
 * A flat list read as x, y pairs, here five points. They sit on the outer ends of the traces drawn
 * in board, so a trace that is moved needs its point moved too.
 */
const solder = pairs([20, 19, 50, 19, 76, 19, 24, 70, 76, 50]);
/**
 * The six contacts start at x 17 and step by 11, so the last covers 72 to 79. They begin at y 78
 * while the body reaches 82, which tucks their tops under it. The chip comes last because five of
 * the six traces end beneath it.
 */
export const board = (colour: string) =>
  [
    each(6, i => flat(box(17 + i * 11, 78, 7, 14, 2), gold, 1.6)),
    form(box(8, 6, 80, 76, 9), colour, '', { by: [3, -5] }),
    line('M20 19H36V34M20 34V56H34M48 60V70H24M60 60V70H76V50M60 34V19H50M76 19V36', pale(colour, 0.55), 3),
    each(solder, ([x, y]) => flat(oval(x, y, 3.8), '#ffe58a', 1.2)),
    part(box(31, 29, 34, 32, 5), '#3f4266', fill(box(38, 35, 21, 19, 3), '#6f7aa0')),
  ].join('');

/** With a bolt and a sight. */
export const rifle = at(
  48,
  50,
  [
    rod('M-12 4Q-10 13 0 11L1 3', iron, 1),
    part(box(-14, -12, 68, 6, 2) + box(48, -16, 3, 5), iron),
    part('M-48 0L-20 -8H30Q32 3 24 3H-8L-18 7L-42 20Z', '#b9703e', line('M-48 0L-42 20', '#5f3c37', 8)),
    flat(box(-2, -18, 4, 7) + box(11, -18, 4, 7), iron, 1.4) +
      part(box(-9, -23, 31, 8, 3), iron) +
      fill(oval(20, -19, 1.6, 3), '#8fe0ff'),
  ],
  -38,
  0.98,
);

/**
 * Drawn first by both pendant and rifleTag, so that the body lies over its foot. It reaches down
 * to y 20.5 and the pendant's disc starts at 55 - 38 = 17, which makes the two look linked.
 */
const ring = rod(oval(48, 13, 7.5), steel, 2.6);
/** A pendant for a weapon: an emblem on a steel disc. */
const pendant = (emblem: string, colour: string) =>
  ring + part(oval(48, 55, 38), steel) + flat(oval(48, 55, 31), colour, 1.6) + emblem;

/**
 * An emblem in the pendant's own coordinates, near the middle of the disc at 48, 55. The plume
 * goes first so that the helmet covers its root.
 */
const knight = [
  part('M46 34Q50 14 74 24Q62 28 58 38Z', red),
  part('M29 52Q29 31 48 31Q67 31 67 52V68Q60 80 48 82Q36 80 29 68Z', '#e6ecf7'),
  fill('M33 50H63V57H52V73H44V57H33Z', '#33304e'),
].join('');
/**
 * Each emblem has to fit the coloured disc, which has a radius of 31 around 48, 55. The skullKing
 * emblem is two emoji joined, with the skull lowered to 61 and the crown painted after it to
 * overlap its top.
 */
export const pendants = {
  rose: pendant(emoji('rose', 48, 55, 52), '#ffe3ea'),
  shark: pendant(emoji('shark', 48, 55, 52), '#7fd0ef'),
  fox: pendant(emoji('fox', 48, 56, 48), '#d8f0c0'),
  knight: pendant(knight, '#4a73d0'),
  skullKing: pendant(emoji('skull', 48, 61, 46) + emoji('crown', 48, 34, 34), '#7a52b0'),
  die: pendant(emoji('game-die', 48, 55, 48), gold),
};

/** A short rifle with a curved magazine, 88 wide. */
const carbine =
  'M-42 -6L-10 -7V-10H-4V-15H12V-10H20V-8H26V-13H29V-8H34V-6H46V-2H34V1H20V3H15Q16 12 21 18L13 21Q6 13 6 3H1L-3 15H-11L-7 3H-10V-1H-24V5H-30L-42 12Z';
/** A tag with a rifle, in the rifle's colour. */
export const rifleTag = (colour: string, emblem = '') =>
  [
    ring,
    form(box(4, 21, 88, 67, 16), colour, '', { by: [3, -5] }),
    line(box(11, 27, 75, 52, 11), pale(colour, 0.5), 2),
    emblem,
    at(47, 52, flat(carbine, '#fffaf0'), -10, 0.82),
  ].join('');

/**
 * Centres of the four rotors as x, y pairs. The drone's arms are worked out from the same points,
 * so both move together.
 */
const rotors = pairs([22, 24, 74, 24, 18, 56, 78, 56]);
/**
 * An arm runs from the middle to 8 below its rotor and then 6 up: for 22, 24 it goes to 22, 32 and
 * ends at 22, 26. The body is painted after the arms and legs and hides where they start.
 */
export const drone = [
  each(
    rotors,
    ([x, y]) => rod(`M48 48L${x} ${y + 8}v-6`, iron, 3.4) + part(oval(x, y, 15, 4.5), '#7cd0f7') + dot(x, y, 2.4, iron),
  ),
  rod('M38 58L31 80M58 58L65 80', steel, 2.6),
  form(box(29, 34, 38, 28, 13), white, fill(box(44, 34, 8, 16), red), { by: [3, -4] }),
  part(oval(48, 63, 10), iron) + dot(48, 63, 5.5, '#5cc6f0') + dot(50, 61, 2, white),
].join('');

/**
 * The height is fixed at 77, so a wheel can differ only in x, and with a radius of 13 it stands on
 * y 90.
 */
const wheel = (x: number) => part(oval(x, 77, 13), '#453f60') + flat(oval(x, 77, 6), gold, 1.4);
/**
 * The wheels come last because they must overlap the bottom edge of the body, which lies between
 * 72 and 74.
 */
export const toyCar = [
  rod('M22 50L14 16', steel, 1.4) + part(oval(14, 14, 5), gold) + line('M25 9q5 6 1 13M33 5q8 10 2 22', '#3b9fe0', 3),
  form('M6 72V54Q6 48 20 48Q28 30 42 30H54Q64 30 72 48Q91 50 91 64V74Z', red, fill(box(0, 57, 96, 5), white), {
    by: [3, -4],
  }),
  flat('M29 48Q34 36 44 36H54Q60 36 65 48Z', '#b8ecff', 1.6) + line('M47 36V48', dark(red), 2.4),
  wheel(26) + wheel(71),
].join('');

/**
 * The cracks spread from 0, 0, so x and y name the point of impact. The longest run down is 24
 * units, which at the camera's scale of 0.72 is about 17, the radius of its blue lens.
 */
const cracks = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    line('M0 0L-9 -12L-7 -22M0 0L12 -8L15 -20M0 0L10 12L8 24M0 0L-14 6L-18 18M0 0L18 4M-9 -12H-18', '#ffffff', 2.2),
    0,
    scale,
  );
/**
 * The case and the screen are both cut short at the upper right, so a change to one broken corner
 * needs the same change in the other.
 */
export const brokenPhone = at(
  48,
  48,
  [
    form('M-16 -42H8L12 -32L26 -25V32Q26 42 16 42H-16Q-26 42 -26 32V-32Q-26 -42 -16 -42Z', iron),
    flat('M-20 -33H4L8 -27L20 -20V29H-20Z', '#7fa3cc', 1.4) + fill('M-20 -33H4L8 -27L14 -23L-20 10Z', '#ffffff', 0.25),
    dot(0, 35, 3, steel) + cracks(1, -2, 1),
  ],
  -12,
);
export const brokenCamera = [
  part(box(14, 17, 15, 10, 3), red) + part('M34 28L40 14H60L66 28Z', steel),
  form(box(6, 24, 84, 58, 10), '#8a5a48', fill(box(6, 24, 84, 16), steel)),
  flat(box(72, 28, 12, 8, 2), '#fff3b8', 1.4),
  part(oval(48, 55, 24), steel) + part(oval(48, 55, 17), '#3f5a9a') + cracks(48, 55, 0.72),
].join('');

/**
 * The pipe starts at x 60 but the body, painted over it, ends at 64, so the joint is hidden. The
 * droplet shares the x of 82 where the pipe ends.
 */
export const purifier = [
  rod('M60 56H77Q82 56 82 63', steel, 6),
  form(box(14, 6, 50, 85, 10), white),
  flat(box(22, 14, 35, 34, 6), '#d0f0ff', 1.6) +
    fill('M23 28Q32 22 40 28T56 28V42Q56 47 51 47H28Q23 47 23 42Z', '#3fb0f0'),
  flat(oval(33, 60, 4), '#4fc46a', 1.4) + flat(oval(46, 60, 4), gold, 1.4) + line('M28 73H52M28 79H52', steel, 2.6),
  emoji('droplet', 82, 80, 20),
].join('');

/** Against dust: a white cup with its valve, and loops for the ears. */
export const mask = [
  rod(oval(17, 48, 11, 17) + oval(79, 48, 11, 17), '#5b9fe8', 2),
  form(
    'M20 30Q34 28 48 17Q62 28 76 30Q80 58 66 72Q56 82 48 83Q40 82 30 72Q16 58 20 30Z',
    white,
    line('M18 44Q48 34 78 44M22 60Q48 72 74 60', steel, 2.4),
  ),
  part(oval(48, 52, 12), '#5b9fe8') + line('M43 49H53M43 55H53', white, 2.6),
].join('');

/**
 * The binding is painted last to hide the place where the flame meets the handle.
 */
export const torch = at(
  45,
  52,
  [
    part('M-8 -4H8L5 40H-5Z', '#b9784a'),
    emoji('fire', 0, -25, 50),
    part(box(-14, -8, 28, 16, 5), '#e8d0a0', line('M-8 -8l-4 16M2 -8l-4 16M12 -8l-4 16', '#a8804a', 1.6)),
  ],
  16,
);

export const dryBag = [
  rod('M22 22Q2 42 18 74', iron, 3),
  form('M24 24H74L81 82Q81 92 70 92H28Q17 92 17 82Z', '#3f9ae8'),
  part(box(19, 9, 60, 19, 9), '#2a6eb8', line('M25 18H73', '#7cc7f5', 2.4)) + part(box(42, 5, 14, 27, 4), gold),
  flat('M50 44Q70 70 58 77Q50 82 42 77Q30 70 50 44Z', '#eaf8ff', 1.6),
].join('');

/**
 * The cap is turned by 42 to match the cut corner, which drops 24 over a width of 27, a slope of
 * about 41.6 degrees. It is painted before the body, which hides its base.
 */
export const jerrycan = [
  at(73, 22, part(box(-9, -12, 18, 18, 3), iron), 42),
  form('M26 10H56L83 34V83Q83 91 75 91H21Q13 91 13 83V24Q13 10 26 10Z', red),
  flat(box(23, 19, 29, 9, 4.5), '#7f2430', 1.4) + line('M28 44L70 80M70 44L28 80', dark(red, 0.25), 6),
  flat(oval(49, 62, 14), '#fff0b8', 1.6) + emoji('fire', 49, 61, 21),
].join('');

/**
 * The two jaws are close to mirror images about y 7, with tips at 9 and 5 that leave a narrow gap.
 * The lever follows the crosspiece so that it lies on top.
 */
export const clippers = at(
  47,
  55,
  [
    part('M-44 10L28 21Q45 22 46 9H40Q36 13 28 12L-44 4Z', '#8f9cc0'),
    part('M-44 3L28 -7Q45 -8 46 5H40Q36 1 28 2L-44 11Z', steel),
    part(box(23, -16, 7, 40, 3), iron),
    part('M36 -16L-30 -38Q-44 -40 -40 -26L32 -6Z', red) + gloss('M-30 -32L4 -21', 3) + dot(-36, 7, 2.4, iron),
  ],
  -16,
  0.94,
);
