/*
 * Draws plants, roots, fruit and a few sea creatures as SVG markup. `leaf`, `petals`, `root` and
 * `ear` make pieces around a base point, which `at` then turns and places; whole pictures are
 * layered from back to front. Rows of like parts come from `each`, either by a formula on the
 * index or from a list whose order decides the overlap. Where a drawing is easier upright or lying
 * flat, it is made around 0, 0 and tilted as a whole at the end.
 */
import {
  at,
  box,
  dark,
  dot,
  each,
  fill,
  flat,
  fluff,
  form,
  line,
  oval,
  pairs,
  pale,
  part,
  rod,
  spot,
  star,
} from '../brush.ts';
import { emoji, gloss } from '../icon.ts';

/**
 * Also gives the leaf its vein, through `dark`, and colours the tip of `bambooShoot`.
 */
const green = '#58b85a';
const red = '#ee4334';
/** Grows from x, y. */
const leaf = (x: number, y: number, turn: number, scale = 1) =>
  at(x, y, part('M0 0Q-14 -13 0 -29Q14 -13 0 0Z', green, line('M0 -3V-20', dark(green), 1.4)), turn, scale);
/**
 * An oval spans from 0.18 to 1.02 of `r` above the middle before it is turned. With r 40 that is
 * 7.2 to 40.8, and a count of 16 puts the petals 22.5 degrees apart.
 */
const petals = (x: number, y: number, count: number, r: number, wide: number, colour: string, turn = 0) =>
  each(count, i => at(x, y, flat(oval(0, -r * 0.6, wide, r * 0.42), colour, 1.3), turn + (i * 360) / count));

/**
 * The side roots start inside the body, so the body has to be painted after them to hide the
 * joints. The same holds for the feet of the leaves.
 */
export const ginseng = [
  leaf(48, 30, -66) + leaf(48, 30, 66) + leaf(48, 31, 0, 0.95),
  part(oval(35, 11, 5) + oval(61, 11, 5), red),
  rod(
    'M36 46Q18 46 9 68M60 46Q78 48 87 68M35 74Q32 87 15 90M61 74Q64 87 81 90M22 52L10 48M74 54L86 48',
    '#e8bc74',
    3.4,
  ),
  form(
    'M36 30Q48 22 60 30Q70 42 66 54Q74 70 64 82Q54 82 48 72Q42 82 32 82Q22 70 30 54Q26 42 36 30Z',
    '#f5d392',
    line('M30 42q9 3 18 0M52 51q7 3 14 0M30 61q8 3 15 0', '#cf9a50', 2.4),
    { by: [5, -4] },
  ),
].join('');

/**
 * The outer leaves precede the inner ones, which overlap them. The stripes start at x 28, just
 * outside the body, and rely on `part` to trim them.
 */
export const angelica = [
  rod('M34 50Q28 70 12 82M41 54Q39 74 30 90M48 54V90M55 54Q57 74 66 90M62 50Q70 68 84 80', '#b9844a', 3.6),
  each([-70, 70, -24, 24], turn => leaf(48, 32, turn, 0.95)),
  part(
    'M32 34Q48 22 64 34Q70 48 62 58Q48 66 34 58Q26 48 32 34Z',
    '#d4a064',
    line('M28 39Q48 47 68 39M28 49Q48 57 68 49', '#95622f', 2),
  ),
].join('');

/**
 * Middles of six berries, x before y: the first is at 18, 40.
 */
const berries = pairs([18, 40, 38, 48, 58, 56, 78, 64, 28, 74, 50, 79]);
/**
 * Each of the thin stems ends just inside the top of its berry: the berry at 18, 40 begins at y 27
 * and its stem stops at 30. Moving a berry in `berries` means moving its stem here too.
 */
export const goji = [
  leaf(36, 22, 40, 0.85) + leaf(58, 30, 60) + leaf(26, 20, -50, 0.8),
  line('M20 18L18 30M38 22V38M58 30V46M78 42V54M30 20L28 62M48 26L50 68', '#4f8f45', 2.4),
  rod('M12 16Q46 20 84 44', '#9a6a3e', 3.4),
  each(berries, ([x, y]) => part(oval(x, y, 8.5, 13), red) + gloss(`M${x + 2.5} ${y - 7}l1 4`, 2.6)),
].join('');

/**
 * The rings go from largest to smallest, each covering the inner ends of the one before; the disc
 * of radius 6 closes the middle. The largest reaches 40.8 from y 45, so it stays inside the icon.
 */
export const chrysanthemum = [
  leaf(34, 72, -125) + leaf(62, 72, 125),
  petals(48, 45, 16, 40, 6, '#f7a824') +
    petals(48, 45, 13, 30, 5.5, '#ffcd3a', 12) +
    petals(48, 45, 9, 19, 4.6, '#ffe88a'),
  part(oval(48, 45, 6), '#f7a824'),
].join('');

/**
 * Husks overlap in list order, with the green tip last. The lean of 14 is applied to the whole, so
 * edit the paths as an upright shoot.
 */
export const bambooShoot = at(
  48,
  48,
  [
    form('M0 -44Q34 -4 28 34Q0 50 -28 34Q-34 -4 0 -44Z', '#f8ecc0'),
    part('M-6 -38Q-34 -6 -29 26Q-4 24 20 -12Q10 -30 0 -44Z', '#a9c85a'),
    part(
      'M29 26Q-2 20 -22 -10Q-14 -28 0 -44Q34 -4 29 26Z',
      '#c08a4a',
      line('M8 -6Q18 6 22 18M16 -10Q24 2 26 12', '#8d5431', 1.4),
    ),
    part('M-25 -2Q-18 -26 0 -44Q10 -32 16 -22Q-2 -4 -25 -2Z', '#a8743f'),
    part('M0 -46Q14 -30 19 -16Q0 -18 -10 -33Z', green),
  ],
  14,
);

/**
 * The square lifts the segments into an arch: y is about 71 at the first, 58 at the fifth and 64
 * at the last. Later segments overlap earlier ones, and the head covers the end.
 */
export const cordyceps = [
  part('M70 62Q56 30 70 5Q84 28 80 62Z', '#7f5634'),
  rod('M22 76v8M34 72v9M46 70v9M58 72v9', '#d99a3a', 2),
  each(7, i => part(oval(13 + i * 9.5, 58 + (i - 3.6) ** 2, 8, 12), '#f0bc52')),
  part(oval(79, 68, 11), '#d07a30') + dot(83, 66, 2.2, '#3a2426'),
].join('');

/** A fruit that looks like a small child. */
export const childFruit = [
  leaf(48, 19, -72) + leaf(48, 19, 72) + rod('M48 6V20', '#6f9a45', 3),
  part(oval(35, 87, 10, 6) + oval(61, 87, 10, 6), '#f5c458'),
  form(oval(48, 69, 25, 19), '#fbd678'),
  part(oval(33, 69, 8, 6) + oval(63, 69, 8, 6), '#ffe6a0'),
  form(oval(48, 39, 24, 22), '#ffe6a0', spot(33, 46, 8, 6, '#ff8a6a') + spot(63, 46, 8, 6, '#ff8a6a'), { by: [3, -3] }),
  line('M35 39q4 -5 8 0M53 39q4 -5 8 0M43 47q5 5 10 0', '#5f3c27', 2.4),
].join('');

/**
 * The pale cap shows only as a rim under the red, because the fills stop short of its lower edge.
 * The fills shrink and lighten towards the top.
 */
export const lingzhi = [
  part('M41 46Q46 70 33 88Q46 94 58 88Q62 70 58 46Z', '#9a4228'),
  form('M5 46Q6 13 48 13Q90 13 91 46Q88 64 66 61Q48 56 30 61Q8 64 5 46Z', '#ffd998', [
    fill('M6 42Q8 10 48 10Q88 10 90 42Q84 57 66 54Q48 49 30 54Q12 57 6 42Z', '#c0442a'),
    fill('M17 38Q20 20 48 20Q76 20 79 38Q68 48 48 42Q28 48 17 38Z', '#e2703a'),
    fill(oval(48, 31, 18, 6), '#f7a858'),
  ]),
  gloss('M62 20Q76 23 81 33', 3),
].join('');

/**
 * The three grains fit in the dark opening, which spans x 28 to 68; the middle one is painted
 * last, over its neighbours.
 */
export const musk = [
  line('M48 22q10 -8 4 -16M66 24q12 -6 8 -18M32 24q8 -6 3 -13', '#a870e0', 4),
  form(fluff(48, 60, 34, 29, 16), '#9a6a42', line('M26 66l-4 8M42 74l-1 8M58 74l2 8M71 64l4 8', '#c9986a', 2.6)),
  flat(oval(48, 48, 20, 12), '#4a2a24'),
  part(oval(38, 49, 5.5) + oval(58, 49, 5.5), '#d9702e') + part(oval(48, 47, 7), '#e8843a'),
].join('');

/**
 * Centred on 0, 0 and twice `long` in height. The five marks stay at y -26 to 30 whatever the
 * length, so a `long` under 30 would lose the lowest one. The pale oval is the cut top.
 */
const root = (colour: string, long: number) =>
  part(
    box(-7, -long, 14, 2 * long, 6),
    colour,
    each(5, i => line(`M-7 ${i * 14 - 26}h7`, dark(colour, 0.2), 1.4)),
  ) + flat(oval(0, 4 - long, 6.5, 4.5), pale(colour, 0.7), 1.4);
/**
 * The offset sets both place and lean: -14 gives x 24 and a turn of 7.6, 14 gives x 52 and 24.4.
 * The middle root comes last, on top.
 */
export const peonyRoot = [
  each([-14, 14, 0], x => at(38 + x, 48, root('#ecc8b0', 38), 16 + x * 0.6)),
  petals(62, 62, 7, 30, 12, '#f58aa5') + petals(62, 62, 6, 21, 9, '#ffc3d2', 25) + part(oval(62, 62, 7), '#ffc83d'),
].join('');
/**
 * The roots turn about the same point, 48, 48, and the red band is painted over the spot where
 * they cross.
 */
export const astragalus =
  each([-33, 33, -11, 11], turn => at(48, 48, root('#e8c070', 43), turn)) + part(box(30, 42, 36, 13, 5), red);

/**
 * Upper left corners, unlike `berries`, since they go to `box`. With a side of 25 the cubes end at
 * 91 at the furthest.
 */
const cubes = pairs([66, 48, 18, 60, 46, 66]);
/**
 * The cut face reaches x 83 while the brown lump ends near 77, so it must stay inside `form`,
 * which trims it.
 */
export const poria = [
  form(
    fluff(42, 38, 35, 28, 9),
    '#8f6642',
    flat(oval(58, 44, 25, 24), '#fbeedd', 1.4) + line('M16 32l7 -6M34 16l6 4M16 48l7 3', '#5c3c25', 2.6),
  ),
  each(cubes, ([x, y]) => form(box(x, y, 25, 25, 4), '#fffaf3', '', { by: [5, -6], w: 2 })),
].join('');

/**
 * The skin at both ends is painted over the flesh. The waist is only about 17 wide at its
 * narrowest, from 39.5 to 56.5, and the pips must fit in it.
 */
export const appleCore = [
  rod('M48 20Q48 10 56 5', '#8a5a34', 2.6),
  part('M26 26H70Q68 38 59 42Q54 52 59 62Q68 66 70 80H26Q28 66 37 62Q42 52 37 42Q28 38 26 26Z', '#fff0c4'),
  part('M20 30Q26 8 48 17Q70 8 76 30Q66 27 62 35Q54 29 48 35Q42 29 34 35Q30 27 20 30Z', red),
  part('M22 74Q32 78 36 71Q42 77 48 71Q54 77 60 71Q64 78 74 74Q66 97 48 89Q30 97 22 74Z', red),
  fill(oval(45, 51, 2.6, 5) + oval(52, 54, 2.6, 5), '#6a3a22'),
].join('');

/**
 * The pale inside lies under the peel and shares its tips at 4, 74 and 92, 74, so change both
 * paths together.
 */
export const bananaPeel = [
  part('M40 50Q26 80 4 74Q12 68 38 38H58Q84 68 92 74Q70 80 56 50Z', '#fff3c0'),
  form(
    'M43 12H53Q54 28 62 38Q72 66 92 74Q66 74 58 52Q62 78 44 90Q34 72 39 52Q30 74 4 74Q24 66 34 38Q42 28 43 12Z',
    '#ffd23a',
    dot(50, 60, 2, '#a3701c') + dot(46, 70, 1.5, '#a3701c') + dot(54, 40, 1.5, '#a3701c'),
    { by: [3, -3] },
  ),
  flat(box(41, 6, 14, 9, 3), '#8a642e'),
].join('');

/**
 * Drawn lying down. The white oval is nearly as high as the body, 27 against 28, and so reads as a
 * cut end.
 */
export const yam = at(
  48,
  48,
  [
    form(box(-42, -14, 84, 28, 13), '#c4945e', line('M-14 -4v-4M2 4v4M16 -4v-4M28 4v3', '#7f5630', 2.6)),
    part(oval(-35, 0, 8, 13.5), '#fffaf0'),
  ],
  -38,
);
/**
 * Ribs run from the outside in, so the middle one lies on top. Their half height shrinks with
 * distance: 32 in the middle, 29.6 at 12 and 27.2 at 24.
 */
export const pumpkin = [
  part('M43 30Q42 12 54 8L59 14Q52 18 54 30Z', '#4f9f45'),
  each([24, -24, 12, -12, 0], x => part(oval(48 + x, 57, 17, 32 - Math.abs(x) / 5), '#fb9230')),
].join('');
/**
 * Tufts climb from the hanging tip at 78, 64 to 55.5, 16.5, where the stalk ends. The square of i
 * makes the head droop.
 */
export const millet = [
  rod('M34 90Q36 30 56 18', '#8fc04f', 3) + leaf(36, 70, -40, 1.4) + leaf(36, 84, 70, 1.3),
  each(6, i => part(fluff(78 - i * i * 0.9, 64 - i * 9.5, 9, 8, 7), '#ffce4a')),
].join('');
/**
 * Four rows of paired grains at y -19, -10, -1 and 8, tilted outwards by 30, below a single top
 * grain at -28.
 */
const ear =
  rod('M0 46V-20', '#e0a83a', 1.6) +
  line('M0 -30V-46M-5 -24L-9 -42M5 -24L9 -42', '#b9802a', 1.4) +
  flat(oval(0, -28, 4, 8), '#ffd45e', 1.4) +
  each(4, i => each([1, -1], side => at(side * 5, i * 9 - 19, flat(oval(0, 0, 4, 7.5), '#ffc94a', 1.4), side * 30)));
/**
 * The inner `at` raises the ear by 22, so that it turns about a point on its stalk, not its
 * middle. All three stalks cross at 48, 70, where the red band hides the crossing.
 */
export const barley =
  each([-26, 26, 0], turn => at(48, 70, at(0, -22, ear), turn, 0.96)) + part(box(39, 66, 18, 8, 3), red);

/** A paper bag of seeds with the crop on it. */
export const seeds = (crop: string, colour: string) =>
  [
    form('M18 18H78L85 87Q48 96 11 87Z', colour),
    part(box(15, 5, 66, 17, 4), pale(colour, 0.35), line('M21 14H75', dark(colour), 1.6, 1, '4 4')),
    flat(oval(48, 56, 29), '#fffaf0', 1.4),
    at(21, 29, crop, 0, 0.56),
  ].join('');
export const potato = emoji('potato', 48, 48, 92);
export const corn = emoji('ear-of-corn', 48, 48, 92);
export const sweetPotato = emoji('roasted-sweet-potato', 48, 48, 92, {
  '#F92F60': '#b8507a',
  '#CA0B4A': '#8f3a64',
  '#FF822D': '#ffc24a',
});
export const tomato = emoji('tomato', 48, 48, 92);

/**
 * Dashes of length 0 show only their round caps, so the 24 long line becomes three dots on each
 * arm, 10, 19 and 28 from the middle.
 */
export const starfish = at(
  48,
  51,
  [
    form(star(0, 0, 5, 52, 22, 13), '#f7803e', fill(star(0, 0, 5, 36, 11, 6), '#ffb070')),
    each(5, i => at(0, 0, line('M0 -10V-34', '#fff0d4', 4, 1, '0 9'), i * 72)),
  ],
  12,
);
/**
 * `oval` returns path data, which lets the rings join the handle's path. The star is painted later
 * and covers where the handle starts.
 */
export const toyStarfish = [
  rod(`M66 62H84${oval(86, 56, 4)}${oval(86, 68, 4)}`, '#ffc83d', 2),
  form(star(45, 52, 5, 50, 28, 14), '#b08cf7', spot(28, 58, 8, 6, '#ff8ab8') + spot(62, 58, 8, 6, '#ff8ab8')),
  each([35, 55], x => flat(oval(x, 47, 6.5), '#ffffff', 1.4) + dot(x + 1, 48, 3.6, '#241f4a')),
  flat('M37 58Q45 61 53 58Q52 69 45 69Q38 69 37 58Z', '#d8446a', 1.4),
].join('');
