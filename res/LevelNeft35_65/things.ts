// The ten props, around 0, 0, and what becomes of them in the yards.
import { at, box, contact, fill, flat, fluff, form, line, oval, part, rod, sparkle, star } from '#art/brush.ts';
import { cream, gold, steel, white, wood } from '#art/places/paints.ts';
import { noodles } from '#art/things/household.ts';
import {
  book,
  hairDryer,
  paternityTest,
  rooster,
  scissors,
  sheet,
  sportsCar,
  wheel,
} from '../../assets/LevelPirn1/parts/LevelNeft35_65.ts';
import { cross, heart } from './yards.ts';

/** Still in his feathers, but on a platter. */
const dinner = [
  rod('M-66 44V0m-6 -16v12h12v-12m-6 0v16', steel, 3),
  part(oval(2, 48, 62, 13), gold, line(oval(2, 46, 50, 8), '#fff3b0', 2)),
  rooster,
];
/**
 * The shift is made once, so every user turns and scales the bowl about the same point: 1.35 as a
 * prop, tipped by 110 in the villa, 1.15 on the farm's table.
 */
const bowl = at(-48, -52, noodles);

/** 200 long, going right on y = 0, with a courier's box. */
const scooter = (paint: string) => [
  wheel(-60, -24, 24) + wheel(68, -24, 24),
  rod('M68 -26L46 -132M28 -136L56 -130', '#5a6288', 7) +
    rod('M50 -134l6 -20', steel, 3) +
    part(oval(58, -158, 8, 6), '#a8e0ff'),
  form(
    'M-94 -32Q-96 -78 -50 -78H-8Q-14 -44 6 -40H26Q42 -60 38 -116H58Q74 -84 72 -56Q94 -52 96 -34Q60 -50 40 -24H-30Q-60 -50 -94 -32Z',
    paint,
  ),
  part(box(-52, -92, 54, 17, 8), '#3a3658') + part(oval(62, -112, 9, 11), '#fff6bd'),
  form(
    box(-100, -144, 60, 62, 7),
    '#ff7a1e',
    line('M-100 -128h60', '#b84c1c', 2.4) + flat('M-86 -114h32q-2 20 -16 20t-16 -20Z', white, 1),
  ),
];
/**
 * The flap's point comes down to y 8 and the heart, placed last at y 4, covers it like a seal. It
 * is joined into one string because the prop and the farm's entry both place it as a single body.
 */
const letter = [
  form(box(-56, -38, 112, 78, 6), '#ffd0e4', line('M-56 -36L0 8L56 -36M-56 38L-16 -4M56 38L16 -4', '#e0709c', 2.4)),
  at(0, 4, heart('#f0284a'), 0, 0.8),
].join('');
/**
 * The sick bed is a blanket with a head at its left end, between a tall post and a short one. The
 * last stroke goes right, back down to the left and right again, from 4, -32 to 16, -18, which
 * writes a Z for sleep. The same sheet serves as a prop and on the easel in the villa.
 */
const order = sheet(
  at(-20, -34, cross(16)) +
    part(box(-28, -2, 60, 14, 4), '#8cbcf0') +
    flat(oval(-18, -7, 8), '#f7c9a6') +
    line('M-32 -12V18M34 0V18', wood, 4) +
    line('M4 -32h12l-12 14h12', '#2f62c8', 3),
);

/**
 * The order matters, because the names are made from the index: an entry put in the middle would
 * rename all those after it. The small offsets bring each drawing round 0, 0. The scooter, for
 * example, stands on y = 0 and its mirror reaches -164; at 0.7 that is about -115, and moving it
 * down 56 makes it run from -59 to 56.
 */
export const props = [
  dinner,
  at(0, 2, bowl, 0, 1.35),
  hairDryer,
  at(0, 4, scissors, 0, 1.1),
  at(0, 34, sportsCar, -8, 0.5, 0.62) + sparkle(52, -38, 12, gold),
  at(0, 56, scooter('#3ab4e8'), 0, 0.7),
  at(0, 0, letter, -8, 1.1),
  at(0, 0, book, -6, 1.08),
  at(0, 0, order, -5, 1.05),
  at(0, 0, paternityTest, 5, 1.05),
];

/**
 * The point x, y is the middle of the meat, and the bone sticks up from it. Turning about that
 * point by -24 and 24 spreads the bones while the meat stays together in the bucket. The meat is
 * painted last to hide the end of the bone.
 */
const drumstick = (x: number, y: number, turn: number) =>
  at(
    x,
    y,
    rod('M0 0V-34', cream, 6) +
      flat(oval(-4, -38, 5) + oval(4, -38, 5), cream, 1.4) +
      part(fluff(0, 0, 16, 21, 8), '#e08a2c'),
    turn,
  );

/**
 * These are placed in the scene's coordinates, on its left half, and not round 0, 0 like the
 * props. The bucket comes after the drumsticks so that they stick out of it. The book is turned by
 * 78 in an inner at and squeezed to 1.05 by 0.56 in an outer one, so the squeeze acts on the
 * turned book and lays it on the floor. The scooter has to keep the paint of the sixth prop, or it
 * would seem to be another one.
 */
export const inVilla = {
  level399_table_1: [
    contact(-95, 316, 44) + rod('M-95 230V300m-26 14q26 -28 52 0', gold, 8),
    form('M-150 216v30q9 16 18 4q10 18 19 4q9 16 18 2q9 14 18 -2q10 14 19 -4q9 12 18 -4v-30Z', '#b48cf0'),
    part(oval(-95, 216, 55, 15), white),
  ],
  level399_bucket_1: [
    drumstick(-118, 150, -24) + drumstick(-74, 150, 24) + drumstick(-96, 142, 0),
    form('M-136 156H-56L-66 216Q-96 224 -126 216Z', gold, at(-96, 188, heart('#f0509a'), 0, 0.55)),
  ],
  level399_left_noodle: at(-110, 40, bowl, 110, 1.2),
  level399_noodles_1: [
    flat(fluff(-318, 330, 58, 16, 9), '#f0a850'),
    rod('M-366 332q8 -12 16 0t16 0t16 0t16 2t22 -2', '#ffd966', 4),
    form(
      'M-356 322Q-354 288 -332 282V274H-304V282Q-282 288 -280 322Z',
      '#dc463a',
      line('M-356 308H-280', cream, 4, 1, '7 7'),
    ),
  ],
  level399_bookio_1: at(-96, 326, at(0, 0, book, 78), 0, 1.05, 0.56),
  level399_car_1: at(-415, 388, scooter('#3ab4e8'), 0, 0.8),
  // the doctor's order on an easel, and a hot-water bottle
  level399_illness_1: [
    contact(-262, 506, 62) + rod('M-262 352L-308 506M-262 352L-216 506', wood, 8),
    at(-262, 420, order, 0, 1.1) + rod('M-320 484H-204', wood, 8),
    contact(-150, 504, 38) + part(box(-159, 414, 18, 20, 4), '#e8605a'),
    form(box(-179, 428, 58, 76, 20), '#ff7a70', line('M-167 452h34m-34 14h34m-34 14h34', '#c8403c', 3)),
  ],
};

/**
 * The farm's counterparts, on the right half. In the table of drawings these are spread after the
 * villa's, so a name used in both would take its drawing from here. The legs are painted before
 * the table top, which hides their upper ends. The certificate's cord runs from the nail down to y
 * -222, and the frame, which starts at -226 and comes later, covers both ends of it. The ribbons
 * go under the gold star in the same way.
 */
export const inFarm = {
  sportsCar: contact(222, 358, 116) + at(222, 358, sportsCar, 0, -1),
  level399_table_2: [
    contact(96, 316, 48) + rod('M62 230L54 314M130 230L138 314M58 284H134', wood, 9),
    form('M52 206H142L154 228v10H40V228Z', '#dfa762', line('M40 228H154M84 206l-4 22M112 206l4 22', '#a8703c', 2)),
  ],
  level399_noodles_2: at(96, 174, bowl, 0, 1.15) + line('M62 146q-10 -10 0 -20t0 -18', white, 5, 0.9),
  level399_letter:
    at(330, 238, letter, 12, 0.76) +
    at(344, 180, heart('#f0284a'), 14, 0.6) +
    at(318, 150, heart('#ff7ab8'), -14, 0.45),
  level399_car_2: contact(23, 502, 84) + at(23, 504, scooter('#3ab4e8'), 0, 1.02),
  // on a nail over the door
  level399_certificate: [
    line('M182 -222L226 -252L270 -222', '#8a1c20', 3) + part(oval(226, -252, 5), steel),
    form(box(168, -226, 116, 82, 6), '#d8342c') + flat(box(175, -219, 102, 68, 3), '#fff6d0'),
    line('M186 -176H240M186 -165H228', '#d8b070', 4),
    part('M252 -160l-6 26l10 -6l6 8l2 -24l7 22l3 -8l9 1l-12 -22Z', '#2f72d8') + part(star(261, -165, 10, 15, 11), gold),
    fill(oval(261, -165, 6), '#fff3b0'),
  ],
};
