/*
 * Draws jewellery and treasures as markup strings, some fixed and some made by functions that take
 * colours or counts. Rings and bangles come from one stroked oval, and beads, stars and watch
 * marks are spread around an oval by a shared helper that measures angles clockwise from the top.
 * Small helpers for beads, gems and balls add their own highlights, so the pictures mainly choose
 * places and colours. Pieces are joined from back to front, and stones and clasps come late to
 * cover the joints.
 */
import {
  at,
  box,
  dark,
  dot,
  each,
  edge,
  fill,
  flat,
  fluff,
  form,
  line,
  moved,
  oval,
  pale,
  part,
  rod,
  sparkle,
  spot,
  star,
} from '../brush.ts';
import { emoji, gloss } from '../icon.ts';

/**
 * These shades are the file's own: the gold differs from the '#ffc83d' used for the other things.
 */
const gold = '#ffc02e';
const ruby = '#e8413a';
const jade = '#46c584';

/** So many things on an oval, the first at its top. */
const around = (count: number, [x, y, a, b]: number[], draw: (x: number, y: number, i: number) => string) =>
  each(count, i => draw(x + a * Math.sin((i * 2 * Math.PI) / count), y - b * Math.cos((i * 2 * Math.PI) / count), i));
/**
 * The highlight is measured from the radius, so it keeps its place at any size: with r 10 it lies
 * 3 right and 3.5 up and has a radius of 2.5.
 */
const bead = (x: number, y: number, r: number, colour: string) =>
  part(oval(x, y, r), colour) + dot(x + r * 0.3, y - r * 0.35, r * 0.25, '#ffffff', 0.85);

/** A ring lying at a slant. */
const hoop = (
  colour: string,
  thick: number,
  [x, y, a, b]: readonly number[] = [48, 48, 41 - thick / 2, 35 - thick / 2],
) => {
  // One path is stroked three times, from wide to narrow: a rim that shows 2.2 on either side, a
  // dark tone, and the main colour at two thirds of the thickness, shifted up and right so that
  // the dark tone remains as shade below.
  const d = oval(x, y, a, b);
  return [
    line(d, edge(colour), thick + 4.4),
    line(d, dark(colour, 0.2), thick),
    line(moved(d, thick * 0.1, -thick * 0.14), colour, thick * 0.66),
    gloss(`M${x + a * 0.2} ${y - b - 0.5}Q${x + a * 0.7} ${y - b * 0.9} ${x + a * 0.9} ${y - b * 0.5}`, thick * 0.28),
  ].join('');
};

/**
 * The default oval shrinks by half the thickness, so the outer size is the same for any hoop: 10
 * thick gives a radius of 36, and 36 + 5 is 41.
 */
export const goldBangle = hoop(gold, 10) + sparkle(20, 70, 11);
/**
 * With a thickness of 18 the radii are 32 and 26, so the extra width goes inwards.
 */
export const emeraldBangle = hoop('#27b870', 18) + line('M24 66Q34 75 50 74', '#8fe8b4', 4);
/** Open, with two knobs. */
export const goldCuff = [
  rod('M36 78Q10 68 13 42Q19 12 48 12Q77 12 83 42Q86 68 60 78', gold, 12),
  line('M18 62Q11 52 13 42Q19 12 48 12Q77 12 83 42Q85 52 78 62', '#c9781a', 4.5, 1, '0 12'),
  bead(35, 78, 11, ruby) + bead(61, 78, 11, ruby),
].join('');
/** Pale jade held by gold clasps. */
export const jadeBangle =
  hoop('#bfeec8', 13) +
  around(3, [48, 48, 34.5, 28.5], (x, y, i) => at(x, y, part(box(-7, -9, 14, 18, 3), gold), i * 125));
/**
 * Twelve beads go clockwise from the top, and every third one, counted from 0, is pale. The bead
 * at position 6 lies at y 71, where the gold bead at 72 covers it and the top of the tassel.
 */
export const jadeBeads = [
  part('M44 78H52L58 94H38Z', ruby, line('M45 84l-1 10M51 84l1 10', edge(ruby), 1)),
  around(12, [48, 41, 33, 30], (x, y, i) => bead(x, y, 8.5, i % 3 ? jade : '#a0e8bc')),
  bead(48, 72, 9, gold),
].join('');

/**
 * The stone is drawn around 0, 0 from y -18 to 18, so at a scale of 1.15 it is about 41 high. The
 * facets are lighter fills over the one colour, which is why a single colour is enough.
 */
const gem = (x: number, y: number, scale: number, colour: string) =>
  at(
    x,
    y,
    part(
      'M-20 -6L-10 -18H10L20 -6L0 18Z',
      colour,
      fill('M-20 -6L-10 -18H10L20 -6Z', pale(colour, 0.5)) + fill('M-8 -6L0 -18L8 -6L0 18Z', '#ffffff', 0.35),
    ),
    0,
    scale,
  );
/**
 * Centre and radii for a finger ring, in place of the default oval of hoop. It is smaller and
 * lower, with its top at 64 - 23 = 41, to leave room for a stone.
 */
const band = [48, 64, 24, 23];
/**
 * The setting covers the top of the band, and the gem is painted over the setting, with its point
 * near y 45 where the setting ends.
 */
export const diamondRing =
  hoop('#d5dcf0', 8, band) +
  part('M34 30H62L56 45H40Z', '#b7c2e0') +
  gem(48, 24, 1.15, '#6fd0f7') +
  sparkle(75, 13, 10);
export const jadeRing = [
  hoop(gold, 8, band),
  part(fluff(48, 27, 26, 19, 12), gold),
  part(oval(48, 26, 20, 14), '#27b870') + gloss('M50 18Q58 18 62 23'),
].join('');

/**
 * The pendant is painted after the chain because it hangs over the lowest beads.
 */
export const goldNecklace = [
  each(15, i => {
    // Turns the index 0 to 14 into -1 to 1, with bead 7 at exactly 0 in the middle. The 7 is half
    // of 15 - 1, so it has to change with the count.
    const along = i / 7 - 1;
    // The square makes the chain hang as a parabola: the ends lie at y 10, with x 11 and 85, and
    // the middle at 48, 60.
    return bead(48 + along * 37, 60 - 50 * along * along, 5.6, i % 2 ? gold : '#ffe07a');
  }),
  part('M48 57L65 65Q68 84 48 93Q28 84 31 65Z', gold) + bead(48, 75, 8, ruby),
].join('');

/** A box full of stones. */
export const jewelBox = [
  part('M12 34Q14 6 48 6Q82 6 84 34L80 54H16Z', '#a8447c', fill('M20 54V36Q22 14 48 14Q74 14 76 36V54Z', '#5a2048')),
  gem(27, 42, 0.7, ruby) + gem(69, 42, 0.7, '#3f96e8') + gem(48, 36, 0.85, jade),
  bead(36, 50, 6, '#fff7e6') + bead(60, 50, 6, '#fff7e6'),
  form(box(10, 52, 76, 38, 7), '#c0508c') + part(box(8, 51, 80, 9, 4), gold),
  part(box(40, 55, 16, 19, 4), gold) + dot(48, 64, 3.2, edge(gold)),
].join('');

/**
 * Both are the same drawing, moved in x alone. The gold bead comes last and hides where the hook
 * meets the point of the drop.
 */
export const earrings = each([25, 70], x =>
  at(x, 0, [
    rod('M0 14q10 -12 10 2q0 8 -10 9', gold, 1.6),
    part('M0 34Q22 66 13 80Q0 93 -13 80Q-22 66 0 34Z', '#ee4b78') + gloss('M4 56Q9 66 8 74'),
    bead(0, 32, 8, gold),
  ]),
);

/**
 * The strap is one long piece under the case. Four marks around the middle fall at the top, right,
 * bottom and left of the dial, and the hands and the whole watch are then turned together by 14.
 */
export const watch = (metal: string, strap: string) =>
  at(
    48,
    48,
    [
      part(box(-14, -43, 28, 86, 7), strap, line('M-9 -40V40M9 -40V40', pale(strap, 0.5), 1.2, 1, '3 3')),
      part(box(26, -5, 8, 10, 2), metal) + part(oval(0, 0, 28), metal) + flat(oval(0, 0, 20.5), '#fffaf0', 1.4),
      around(4, [0, 0, 16, 16], (x, y) => dot(x, y, 1.6, '#6b4a35')),
      line('M-8 -7L0 0L9 -11', '#4a3040', 3.2) + dot(0, 0, 3, ruby),
    ],
    14,
  );

/**
 * The middle is fixed at x 48. The lighter spot is centred 4 to the right and 2 up, which makes
 * the ball look round.
 */
const ball = (y: number, r: number, colour: string) =>
  form(oval(48, y, r), colour, spot(52, y - 2, r, r, pale(colour, 0.7), 0.7));
/** A bright pearl on a stand. */
export const orb = [
  part('M28 70H68L76 88H20Z', '#a3552f') + part(box(14, 85, 68, 8, 4), '#7f4028'),
  ball(40, 35, '#8fd4f7') + gloss('M52 13Q68 16 74 30', 5) + sparkle(42, 42, 14),
  part('M18 58Q24 80 48 80Q72 80 78 58Q68 70 58 68L48 62L38 68Q28 70 18 58Z', gold),
].join('');

/** A lotus with a flame. */
export const lotusLamp = [
  emoji('fire', 48, 27, 50),
  part('M20 80H76Q70 93 48 93Q26 93 20 80Z', '#2fac70'),
  each([1, -1], side =>
    at(
      48,
      82,
      part('M-42 -26Q-12 -26 0 0Q-32 4 -42 -26Z', '#e85c98') + part('M-24 -37Q2 -28 0 0Q-28 -6 -24 -37Z', '#f78ab8'),
      0,
      side,
    ),
  ),
  part('M48 44Q68 64 48 84Q28 64 48 44Z', '#ffc0d8'),
].join('');

/** A sceptre with a head like a cloud. */
export const ruyi = [
  part('M76 80L70 93H86L82 80Z', ruby),
  rod('M28 30Q50 32 52 50Q56 72 78 72', jade, 11),
  part(fluff(27, 28, 17, 17, 5), '#7fe0ac') + bead(27, 28, 8, gold),
  part(oval(79, 72, 10), '#7fe0ac') + bead(79, 72, 4, gold) + bead(53, 52, 6, gold),
].join('');

/** Ten stars have three in the middle, fewer have one. */
export const dragonBall = (stars: number, colour: string) => {
  // A reach of 0 puts the single inner star exactly in the middle. With 7 stars that leaves 6 for
  // the outer circle, and with 10 it is 3 inside and 7 outside. The outer count is stars - inner,
  // so stars must be at least 1.
  const [inner, reach] = stars < 10 ? [1, 0] : [3, 9];
  // Passed to around as its draw function; the index that around also hands over is not needed
  // here.
  const one = (x: number, y: number) => flat(star(x, y, 5, 8, 3.8), '#fff3b0', 0.8);
  return (
    ball(48, 42, colour) +
    around(inner, [48, 50, reach, reach], one) +
    around(stars - inner, [48, 50, 25, 25], one) +
    gloss('M58 13Q73 17 80 31')
  );
};
