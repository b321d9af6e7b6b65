// What the figures and the pictures of office 17 share.

import { at, box, contact, dot, each, fill, flat, fluff, form, line, oval, part, poly, rod, spot } from '#art/brush.ts';
import { onHip } from '#art/people/moves.ts';
import type { Act, Look } from '#art/people/person.ts';

/**
 * The colours are handed out by position. Later drawings in the module use them while it loads, so
 * this line has to stay above those.
 */
export const [gold, vermilion, jade, gloom, plaster] = ['#ffc83d', '#dc3a28', '#2fa58a', '#2e1630', '#f6e3bc'];

/**
 * He and the matron wear the same cut of robe; colour, trim, headwear and build tell them apart.
 */
export const steward: Look = {
  build: 'stout',
  skull: 'jowly',
  nose: 'round',
  eyes: 'bead',
  brows: 1.5,
  hat: 'official',
  hatColour: '#38305a',
  top: 'robe',
  colour: '#3a66cc',
  trim: gold,
  shoes: 'shoes',
  shoeColour: '#35262a',
};
export const matron: Look = {
  age: 'old',
  build: 'plump',
  skull: 'round',
  nose: 'button',
  lashes: true,
  lips: '#d8506a',
  hair: 'bun',
  earring: jade,
  top: 'robe',
  colour: '#8a4cb4',
  trim: '#ffe2a0',
  shoes: 'shoes',
};

/** Her hand stays where the hammer is picked up, whatever else she does. */
export const armed = {
  near: onHip,
  far: { to: [96, -116], from: 'ground', grip: 'fist' },
} satisfies Act;

/** Gripped at 0, 0. */
export const mallet =
  rod('M0 22V-60', '#e8b070', 11) +
  form(box(-40, -100, 80, 46, 12), '#c3cde8', [
    fill(box(-40, -100, 14, 46) + box(26, -100, 14, 46), '#7f8cb8'),
    line('M-16 -90H14', '#ffffff', 5),
  ]);
/** Degrees that it leans away from her. */
export const slant = 20;

/** Somebody looks out of the dark. */
export const peeping = (x: number, y: number, size = 1) =>
  at(
    x,
    y,
    each([-11, 11], dx => fill(oval(dx, 0, 8.5, 9.5), '#ffffff') + dot(dx - 2, 1.5, 4.6, gloom)),
    0,
    size,
  );

/** Around a chink that is wide enough for two eyes. */
const crack = (x: number, y: number) =>
  at(x, y, [
    line(
      'M-6 -16l8 -16l-12 -12l8 -18M2 -32l18 -8M8 16l-8 16l14 12l-6 18M0 32l-18 8M-32 0l-12 -10l-12 6M32 -2l12 10l12 -4',
      gloom,
      3.6,
    ),
    fill('M-38 0L-24 -17L-8 -14L4 -21L24 -15L38 -2L26 16L10 14L-2 20L-24 14Z', gloom),
  ]);

/**
 * A flat list of x and y in turn, sixteen points in all, so the count must stay even. The line
 * break falls inside a pair, between -54 and 26; take care when inserting a point. The list for
 * the bare patch is built and broken up in the same way.
 */
const breach = [
  -52, -62, -22, -56, -4, -74, 22, -58, 54, -66, 52, -30, 68, -6, 56, 24, 62, 62, 24, 62, 0, 70, -26, 60, -60, 64, -54,
  26, -68, -4, -52, -28,
];
/** Where the plaster has fallen off. */
const bare = [
  -44, -60, 8, -60, 14, -72, 52, -68, 50, -38, 68, -34, 64, 14, 54, 18, 58, 60, 10, 62, 4, 72, -46, 66, -48, 36, -66,
  32, -68, -30, -48, -36,
];
/**
 * The rim is the same outline drawn first at 1.1 times the size, so its width grows with the
 * distance from the middle: the corner at 62, 62 moves out by about 6 each way. The shift of 0, 0
 * is there only to reach the size argument. Wall and panel share this hole and differ only in the
 * colour of the rim.
 */
const hole = (rim: string) =>
  at(0, 0, flat(poly(breach), rim), 0, 1.1) +
  form(poly(breach), '#4a2848', spot(0, 20, 70, 70, '#c86a58', 0.6), { by: [-8, 10], lip: 0 });

/**
 * The neck starts at -106 and the foot runs from 44 to -44 at 106. The broken vase repeats that
 * foot curve by hand under its jagged rim, so a change to the foot has to be made in both places.
 */
const belly = 'M-30 -106H30Q18 -80 30 -64C84 -40 76 40 44 106Q0 118 -44 106C-76 40 -84 -40 -30 -64Q-18 -80 -30 -106Z';
/** Where the vase breaks, from left to right. */
export const jaggedRim = 'M-66 20L-48 38L-30 24L-10 44L12 26L34 42L48 24L66 20';
const blue = '#3f6fc4';
/**
 * Whole and broken vase use this same pattern, so the flowers don't jump when it breaks. They lie
 * at 60 and 68, below the lowest notch of the rim at 44. The middle one, where x is 0 and so
 * counts as false, sits 8 lower to follow the round belly.
 */
const glaze =
  line('M-40 -88H40M-70 -52Q0 -36 70 -52M-60 92Q0 106 60 92', blue, 7) +
  each([-42, 0, 42], x => fill(fluff(x, x ? 60 : 68, 13, 13, 6), blue) + dot(x, x ? 60 : 68, 4.5, '#ffffff'));
/**
 * It is turned around its own middle before it is placed, so the turn doesn't move it. The broken
 * vase lays three of them around its foot, at heights from 102 to 120.
 */
export const shard = (x: number, y: number, colour: string, turn: number) =>
  at(x, y, part('M-14 6L-4 -12L16 -4L8 9Z', colour), turn);

/** What the hammer opens: whole, broken, and the colour of its pieces. */
export const breakables = {
  vase: {
    whole: [
      contact(0, 110, 62),
      // her hair didn't fit in
      rod(
        'M-10 -104C-46 -112 -32 -150 -10 -130Q-3 -120 -4 -104M6 -104C2 -146 46 -144 32 -116Q26 -106 12 -104',
        '#35211f',
        9,
      ),
      form(belly, '#f4f8ff', glaze, { by: [12, -6] }),
      part(box(-38, -112, 76, 13, 6), blue),
      crack(0, -4),
    ].join(''),
    broken: [
      contact(0, 110, 62),
      flat('M-66 20L-44 2L-20 12L4 -2L30 10L50 0L66 20L50 60H-50Z', '#8f9cc8'),
      form(`${jaggedRim}Q60 70 44 106Q0 118 -44 106Q-60 70 -66 20Z`, '#f4f8ff', glaze, { by: [12, -6] }),
      shard(-66, 116, '#f4f8ff', 0) + shard(-92, 102, blue, 70) + shard(56, 120, '#f4f8ff', 160),
    ].join(''),
    colour: '#f4f8ff',
  },
  wall: {
    whole:
      form(
        poly(bare, 3),
        '#d8906c',
        each(6, i => line(`M-70 ${i * 24 - 60}h140M${i % 2 ? -24 : -44} ${i * 24 - 60}v24m52 0v-24`, '#f6d8b4', 3)),
        { by: [-4, 5], lip: 0 },
      ) + crack(0, -4),
    broken: hole('#d8906c'),
    colour: '#d8906c',
  },
  panel: {
    whole:
      form(box(-64, -72, 128, 144, 6), '#e8b868', line(box(-53, -61, 106, 122, 3), '#a8703c', 3)) +
      each(4, i => flat(oval(i % 2 ? 53 : -53, i > 1 ? 61 : -61, 5), gold)) +
      crack(0, -4),
    broken: hole('#e8b868'),
    colour: '#e8b868',
  },
};
