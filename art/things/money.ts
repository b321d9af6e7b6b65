/*
 * Draws money, metals and stones as SVG markup. Functions such as `note`, `bar`, `lump`, `token`
 * and `crystals` take a colour and derive lighter and darker faces from it, and several constants
 * are those functions called once with fixed colours. Notes are drawn around 0, 0 for `at` to
 * place, while bars, lumps and coins already use icon coordinates. Later pieces cover earlier
 * ones.
 */
import { at, box, dark, dot, each, fill, flat, form, line, mix, oval, pale, part, sparkle, star } from '../brush.ts';
import { gloss } from '../icon.ts';

/**
 * Shades derived from it follow a change, but the other yellows of `ingot` and the veins of
 * `nugget` are written out and would stay.
 */
const gold = '#ffc02e';

/** One banknote, 76 wide, with its middle at 0, 0. */
export const note = (colour = '#58c878') =>
  [
    form(box(-38, -23, 76, 46, 7), colour, '', { by: [3, -4], lean: '#17583a' }),
    line(box(-30, -15.5, 60, 30, 5), '#d9f8d0', 2.4, 0.85),
    fill(oval(0, -0.5, 11.5, 12) + oval(-20, 0, 3) + oval(20, 0, 3), '#e9fcdc'),
    line('M-5 -7L0 -1L5 -7M0 -1V7M-5 0H5M-5 3.6H5', '#2a8f55', 2),
  ].join('');

/** The town's money. */
export const notes = at(45, 37, note('#2f9a5c'), -24, 1.02) + at(49, 57, note(), -8, 1.1);

/** A stack of notes under a paper band, around its middle. */
export const stack = [
  each(4, i => flat(box(-42, -8 + (3 - i) * 5 - 16, 84, 50, 7), i % 2 ? '#3aa860' : '#d9f8d0', 1.6)),
  at(0, -8, note(), 0, 1.12),
  flat('M20 -34h13v75h-13Z', '#fff0c8', 1.4),
].join('');

/**
 * Back rim, then dome, then front. The front's edge dips to y 52 in the middle, hiding the rest of
 * the dome, which reaches 62. Rim and front share the tips 5, 36 and 91, 36.
 */
export const ingot = [
  part('M5 36Q48 22 91 36Q48 70 5 36Z', '#e9961f'),
  form(oval(48, 40, 22), '#ffd95e'),
  form('M5 36Q24 52 48 52Q72 52 91 36Q90 64 72 77Q48 84 24 77Q6 64 5 36Z', gold),
  gloss('M51 24Q60 26 63 34M81 52Q78 60 71 65'),
].join('');

/** A bar of metal. */
export const bar = (colour: string) =>
  [
    flat('M20 34L34 50L38 78L6 58Z', dark(colour, 0.22), 2.4),
    part('M34 50L86 36L92 60L38 78Z', colour, fill('M50 56L76 49L78 56L52 64Z', dark(colour, 0.18))),
    part('M20 34L70 22L86 36L34 50Z', pale(colour, 0.5), gloss('M48 26L58 46M58 24L68 44')),
    sparkle(78, 22, 11),
  ].join('');
/**
 * The end face is gold darkened by 0.22, the front plain gold and the top gold paled by 0.5.
 */
export const goldBar = bar(gold);

/** A rough lump with flat faces. */
export const lump = (colour: string, veins = dark(colour)) =>
  form('M10 58L20 32L44 14L70 21L87 46L83 72L57 85L26 80Z', colour, [
    fill('M20 32L44 14L50 40L32 52ZM70 21L87 46L64 50Z', pale(colour, 0.55)),
    fill('M32 52L50 40L64 50L58 68L36 70Z', pale(colour, 0.25)),
    fill('M26 80L36 70L58 68L64 50L87 46L83 72L57 85Z', dark(colour, 0.16)),
    dot(26, 60, 4, veins) + dot(58, 30, 3.4, veins) + dot(70, 64, 4.5, veins),
  ]);
export const nugget = lump(gold, '#d98319') + sparkle(78, 20, 12);

/** The face of a coin of any colour, which fills an icon. */
export const token = (colour: string) =>
  flat(oval(48, 52, 41), dark(colour, 0.22), 2.4) +
  part(oval(48, 46, 41), colour) +
  flat(oval(48, 46, 31), pale(colour, 0.45), 1.2);
/**
 * The star's middle is 2 below the face's, because a five-pointed star reaches 24 up but only
 * about 19 down.
 */
export const coin = token(gold) + part(star(48, 48, 5, 24, 12, 3), '#f7a824') + gloss('M62 13Q74 18 80 30');

/**
 * The shift of 8 keeps the coin centred after scaling: 96 * 0.83 is about 80, leaving 8 on either
 * side. The holder is painted later, so the coin stands in it.
 */
export const coinOnStand = [
  at(8, 0, coin, 0, 0.83),
  part('M12 62Q14 78 26 78H70Q82 78 84 62L74 58Q70 68 60 70H36Q26 68 22 58Z', '#a3552f'),
  part(box(18, 76, 60, 13, 5), '#7f4028'),
].join('');

/**
 * The ears come first so that the coin covers their roots. It builds on `token`, not `coin`, to
 * have no star behind the snout.
 */
export const pigCoin = [
  part('M14 32L16 4L42 14ZM82 32L80 4L54 14Z', '#f58aa5'),
  token(gold),
  dot(33, 36, 4, '#5f3c27') + dot(63, 36, 4, '#5f3c27'),
  part(oval(48, 55, 17, 13), '#f9a0b0', fill(oval(42, 55, 3, 5) + oval(54, 55, 3, 5), '#a8446a')),
].join('');

/** A cluster of pointed crystals. */
export const crystals = (colour: string) => {
  // Two strips beside the bare left one give three tones. They run straight down to 36, past the
  // outline's cut corners, so `part` has to trim them.
  const faces =
    fill('M0 -36L13 -20V36H4V-18Z', pale(colour, 0.55)) + fill('M0 -36L4 -18V36H-5V-18Z', pale(colour, 0.25));
  // One crystal around 0, 0 serves three times: two small ones leaning outwards at x 25 and 71,
  // then a large one over them. The mound is painted last to hide their feet.
  const one = part('M-13 -20L0 -36L13 -20V30L9 36H-9L-13 30Z', colour, faces);
  return [
    each([-1, 1], side => at(48 + side * 23, 59, one, side * 24, 0.72)),
    at(48, 46, one, 0, 1.16),
    part('M14 80Q20 70 34 74Q48 66 62 74Q78 70 84 80Q80 90 48 90Q16 90 14 80Z', mix(colour, '#4a3a66', 0.7)),
  ].join('');
};

/** A stone with a power in it. */
export const spiritStone = form('M48 5L82 27L87 63L57 91L22 82L8 48L20 20Z', '#2ab7c8', [
  fill('M48 5L82 27L58 42L34 36L20 20Z', '#9ff3ec'),
  fill('M34 36L58 42L57 91L22 82L8 48L20 20Z', '#4fd9dc'),
  sparkle(38, 60, 17),
]);
