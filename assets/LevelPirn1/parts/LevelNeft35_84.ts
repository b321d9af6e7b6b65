// What the figures and the pictures of office 18 share: the cast, and the props that they come to hold.

import { at, box, dot, each, fill, flat, fluff, form, line, oval, part, rod, sparkle } from '#art/brush.ts';
import { blossom } from '#art/people/hair.ts';
import { onHip } from '#art/people/moves.ts';
import type { Act, Look } from '#art/people/person.ts';
import { gold, white } from '#art/places/paints.ts';
import { note } from '#art/things/money.ts';

/**
 * Checked against Look without being declared as one, so the compiler still knows which traits are
 * set, and a misspelt one fails.
 */
export const boss = {
  nose: 'straight',
  eyes: 'sharp',
  brows: 1.7,
  hair: 'slick',
  hairColour: '#2c2444',
  top: 'suit',
  colour: '#2c56b0',
  trim: '#e8384a',
  legs: '#26407e',
  shoes: 'shoes',
} satisfies Look;
/**
 * The hat colour matches the slippers, though no hat is set: it waits for a look that spreads this
 * one and adds a hat.
 */
export const housekeeper = {
  skull: 'round',
  nose: 'round',
  lashes: true,
  brows: 0.9,
  marks: ['mole'],
  lips: '#d85a60',
  hair: 'bun',
  hairColour: '#7a4630',
  hatColour: '#ff6a7a',
  top: 'apron',
  colour: '#f4a62c',
  trim: '#fff6e6',
  legs: '#8a4a5c',
  shoes: 'slippers',
  shoeColour: '#ff6a7a',
} satisfies Look;
export const aunt = {
  build: 'plump',
  skull: 'round',
  nose: 'broad',
  lashes: true,
  lips: '#d8384a',
  earring: gold,
  hair: 'curly',
  hairColour: '#9a8cb0',
  top: 'sweater',
  colour: '#b04ab8',
  scarf: '#58d0a0',
} satisfies Look;
/**
 * Her trim is the blue of the boss's suit, written out a second time. Change one and the other
 * stays as it was.
 */
export const secretary = {
  build: 'slim',
  skull: 'heart',
  lashes: true,
  brows: 0.8,
  glasses: 'square',
  hair: 'bob',
  hairColour: '#b0602c',
  top: 'suit',
  colour: '#7fe0c8',
  trim: '#2c56b0',
  shoes: 'shoes',
} satisfies Look;

/** Each moves as the one inside always did. */
export const fussing: Act = {
  lean: 4,
  tilt: -6,
  near: { to: [10, -46], grip: 'hold' },
  far: { to: [84, -62], grip: 'give' },
};
/**
 * The feet are set apart, at -14 and 16, and the near hand is on the hip. The far hand is closed
 * to hold, where fussing has it open to give.
 */
export const commanding: Act = {
  lean: -4,
  tilt: -3,
  feet: [[-14], [16]],
  near: onHip,
  far: { to: [88, -26], grip: 'hold' },
};

/**
 * Straps, bib and skirt share it, so they read as one cloth.
 */
const pink = '#ff7a96';
/**
 * Takes any number of spots, each a pair: blossoms([-4, -38], [26, -24]) gives two flowers of size
 * 7. They are passed as the inside of a shape, in that shape's own coordinates, so bib and skirt
 * each need their own list.
 */
const blossoms = (...spots: [x: number, y: number][]) => each(spots, ([x, y]) => blossom(x, y, 7, white));
/** Its waist is at 0, 0. */
export const apron = [
  line('M-14 -56L-20 -92M38 -56L36 -92', pink, 8),
  part('M-22 -60H44L52 0H-30Z', pink, blossoms([-4, -38], [26, -24])),
  part(fluff(2, 74, 76, 15, 16), white),
  form('M-56 -2H56L76 68Q2 88 -72 68Z', pink, blossoms([-44, 28], [-50, 56], [-18, 60], [50, 24], [54, 56], [-16, 22])),
  flat('M2 26h36v18q-18 16 -36 0Z', '#fff0a8'),
  part(box(-58, -8, 116, 15, 7), white),
].join('');

const lobsterRed = '#f0482e';
/**
 * The tail is four ovals that step 14 to the right and 2 up while they grow: their half-heights
 * run 14, 16, 18, 20. At 24 wide they overlap, and each covers the edge of the one before it. The
 * claws, at x 4 and 52, are turned -20 and 20 and come after the arms, whose ends they hide. The
 * body follows and covers the roots of the arms.
 */
export const lobster = [
  part(oval(0, 26, 72, 22), white, line(oval(0, 24, 58, 14), gold, 3)),
  part(fluff(0, 18, 54, 13, 11), '#62c85a'),
  part('M-40 8L-68 -12Q-74 6 -66 22Z', lobsterRed),
  each(4, i => part(oval(-36 + i * 14, 6 - i * 2, 12, 14 + i * 2), lobsterRed)),
  rod('M20 -10L6 -32M34 -6L50 -24', lobsterRed, 6),
  each([4, 52], (x, i) =>
    at(x, i * 8 - 34, part('M0 6Q-24 -6 -10 -28L0 -12L8 -28Q24 -6 0 6Z', lobsterRed), i * 40 - 20),
  ),
  part(oval(24, 2, 25, 19), lobsterRed),
  dot(36, -3, 3.4, '#3a1c2c'),
  part('M44 30a14 14 0 0 1 26 -8Z', '#ffe24a'),
].join('');

/**
 * Shifting i right by one gives 0, 0, 1, so the first two leaves sit at y -12 and the third, which
 * is also the lighter one, at -26 behind no other. The bowl comes last and hides whatever hangs
 * below its rim at y -2.
 */
export const salad = [
  each([-34, 32, 0], (x, i) => part(fluff(x, -12 - (i >> 1) * 14, 28, 24, 8), i > 1 ? '#9ae05a' : '#48b858')),
  each([-30, 22], x => part(oval(x, -12, 12), '#f0463a', dot(x - 3, -16, 3, white))),
  flat(oval(-2, -10, 13), '#e4f8b8', 3),
  rod('M40 -14L60 -52', '#dfe6f6', 5),
  form('M-62 -2H62Q56 50 0 50Q-56 50 -62 -2Z', '#f4faff', line('M-60 14H60', '#48b858', 6)),
].join('');

/**
 * The cover is set 6 left of and above the pages and is 2 shorter, so paper shows 6 wide at the
 * right and 8 at the foot. The darker spine is inside the cover's form, along its left edge.
 */
export const book = [
  part(box(-40, -50, 88, 108, 6), '#fff6e6'),
  form(box(-46, -56, 88, 106, 6), '#1f9a8c', fill(box(-46, -56, 13, 106), '#14706c')),
  flat('M-20 -16l-4 -24l16 10l12 -16l12 16l16 -10l-4 24Z', gold),
  flat('M-2 -8h12l-3 8l8 30l-11 11l-11 -11l8 -30Z', white),
].join('');

/**
 * The x of each note also sets its turn: -28, 0 and 28 give turns of 62, 90 and 118, a fan that
 * opens upwards. The notes come before the packet, so its front, from y -14 down, hides their
 * lower ends and they seem to stick out of it.
 */
export const wagePacket = [
  each([-28, 0, 28], x => at(x * 0.8, -26, note(), 90 + x, 0.9)),
  form(box(-44, -14, 88, 76, 8), '#e8384a', line('M-44 -6Q0 30 44 -6', '#a81c34', 3)),
  flat(oval(0, 22, 18), gold),
  line('M-7 12l7 9l7 -9M0 21v12M-7 23h14', '#a8501c', 3),
  sparkle(54, -40, 12),
].join('');

/**
 * The stripes stand at x -88, -44, 0, 44 and 88, with bends of -16, -8, 0, 8 and 16: the middle
 * one is straight and the outer ones bow outwards, which makes it look stuffed. They run from y
 * -80 to 80, just past the corners at 78, so none stops short of the seam.
 */
export const pillow = form(
  'M-128 -78Q-60 -60 0 -70Q60 -60 128 -78Q108 0 128 78Q60 60 0 70Q-60 60 -128 78Q-108 0 -128 -78Z',
  '#fdf8ff',
  each(5, i => line(`M${i * 44 - 88} -80q${i * 8 - 16} 80 0 160`, '#9cd0ff', 15)),
  { by: [10, -14] },
);
/**
 * The quill runs on to y 34, 8 below the vane, and it is drawn second so as to lie on it.
 */
export const feather = flat('M0 26Q-20 0 0 -28Q20 0 0 26Z', white, 1.6) + line('M0 34V-12', '#a8b4e0', 2);
