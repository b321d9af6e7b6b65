// What the figures and the pictures of office 5 share: the two women, and the props that they come to hold.

import { at, box, dot, each, fill, flat, form, line, oval, part, rod, sparkle } from '#art/brush.ts';
import { onHip } from '#art/people/moves.ts';
import type { Act, Look } from '#art/people/person.ts';
import { gold, steel, white } from '#art/places/paints.ts';

/**
 * She wears no hat here but has a colour for one: a look that spreads this and adds a hat gets the
 * violet of her fur.
 */
export const miss = {
  build: 'slim',
  skull: 'heart',
  nose: 'small',
  eyes: 'sharp',
  skin: '#fdd8c0',
  lashes: true,
  brows: 0.8,
  lips: '#e0406a',
  earring: gold,
  hair: 'wavy',
  hairColour: '#c8702c',
  hatColour: '#7a4ad0',
  top: 'fur',
  colour: '#7a4ad0',
  trim: '#fff6fa',
  legs: '#4a3a72',
  shoeColour: '#ffb81e',
  mood: 'sly',
} satisfies Look;
/**
 * The near hand comes from the shared hip pose, so a change there changes her too. Only the far
 * one has a place of its own.
 */
export const posing: Act = {
  lean: -4,
  tilt: -6,
  near: onHip,
  far: { to: [88, -84], grip: 'give' },
};

/**
 * Checked with satisfies and not declared as a Look, because the braid below paints with
 * farmGirl.hairColour. In a Look that colour may be left out, and the type would then no longer
 * promise a string.
 */
export const farmGirl = {
  build: 'slim',
  skull: 'heart',
  nose: 'button',
  skin: '#f4c29a',
  lashes: true,
  brows: 1,
  marks: ['freckles'],
  hair: 'neat',
  hairColour: '#3a2420',
  top: 'tunic',
  colour: '#128a7a',
  trim: '#ffe6a6',
  legs: '#34508c',
} satisfies Look;
/**
 * Just the two traits that hunger changes. Spread it after a full look: before it, a mood in that
 * look would win.
 */
export const hungry = { poor: true, mood: 'worried' } satisfies Look;
/**
 * The near hand is closed to hold something, while the far one gets a place and no grip.
 */
export const waiting: Act = { lean: 3, near: { to: [16, -44], grip: 'hold' }, far: { to: [62, -30] } };

/** On her head: from behind the ear down to the hip. */
export const braid = at(
  4,
  -30,
  part('M-84 226Q-104 250 -96 274Q-70 262 -70 228Z', farmGirl.hairColour) +
    each(9, i =>
      form(oval(-78 - 10 * Math.sin(i * 0.4) + (i % 2) * 5, 212 - i * 21, 14 + i * 0.7, 17), '#4a2c24', '', {
        by: [5, -5],
      }),
    ) +
    part('M-77 226l-20 -11v22ZM-77 226l20 -11v22Z', '#f0453a'),
);

// The props lie around 0, 0, about 130 across.

export const rooster = [
  each(['#1f8a78', '#2f62c8', '#28a09a'], (colour, i) =>
    at(-22, 16, part('M0 0Q-26 -30 -8 -56Q12 -30 10 0Z', colour), i * 24 - 44),
  ),
  form('M-34 4Q-6 6 20 -8C60 6 48 48 4 48Q-36 46 -34 4Z', '#e8782c'),
  part('M14 -42Q6 -62 20 -56Q26 -68 33 -56Q48 -60 41 -40Z', '#ee3030'),
  part('M8 6C2 -60 52 -56 48 -20L48 10L38 16L32 8L24 18L18 8Z', '#ffc04c'),
  part(oval(46, -12, 5, 9), '#ee3030') + part('M44 -32L62 -24L44 -18Z', gold) + dot(33, -30, 4, '#3a1c2c'),
  part('M10 20Q-6 10 -24 18Q-14 44 10 20Z', '#b84c1c'),
].join('');

/**
 * Tyre, rim and hub share one centre, and the inner two are fractions of r: with the sports car's
 * 27 they come to about 14.6 and 5.4. At y -24 that tyre reaches down to 3, just below the road
 * line at 0.
 */
export const wheel = (x: number, y: number, r: number) =>
  part(oval(x, y, r), '#3a3658') + flat(oval(x, y, r * 0.54), steel) + dot(x, y, r * 0.2, gold);

/** 280 long, going right on y = 0. */
export const sportsCar = [
  part('M22 -76L8 -112Q14 -118 22 -112L66 -74Z', '#a8e0ff'),
  part(box(-68, -108, 26, 44, 11), '#fff0cf'),
  rod('M-120 -72l-6 -22M-142 -98l40 4', '#b01c2c', 7),
  form(
    'M-136 -28Q-144 -70 -112 -80L-52 -78Q-10 -66 30 -78Q110 -74 138 -44Q146 -22 126 -18H-122Q-134 -18 -136 -28Z',
    '#f0283a',
    line('M-140 -54H140', white, 8) + line('M-40 -74q-4 44 14 48h50q10 -20 6 -50', '#a01828', 2),
  ),
  part(oval(122, -50, 11, 7), '#fff6bd'),
  wheel(-84, -24, 27) + wheel(82, -24, 27),
].join('');

/**
 * The cord, the handle and the nozzle come before the body, which covers their joints: the nozzle
 * starts at x 18, while the body reaches to 24. Put later, they would seem stuck on from outside.
 * The air flows to the right, away from the round end.
 */
export const hairDryer = [
  line('M-16 52q-6 18 -24 8t-22 0', '#7a4ad0', 4),
  at(-14, 24, part(box(-12, -26, 24, 58, 9), '#e0509a', dot(0, 0, 4, gold)), 10),
  part('M18 -38L46 -42V-2L18 -6Z', gold),
  form('M-28 -50Q0 -50 24 -40V-4Q0 6 -28 6A28 28 0 0 1 -28 -50Z', '#ff7ab8'),
  flat(oval(-28, -22, 15), gold) + sparkle(-28, -22, 11),
  line('M54 -38q8 -6 17 -2M55 -22h17M54 -6q8 6 17 2', '#4fb4f0', 4),
].join('');

/**
 * One half of the scissors, upright: the tip at y -60, the pivot near 0, 0 and the finger ring
 * around y 36. The rod's path joins a straight line and an oval, so shank and ring are one stroke.
 */
const blade = part('M-7 8L-3 -60Q10 -36 8 8Z', steel) + rod(`M0 6V20${oval(0, 36, 12, 16)}`, '#e8382e', 6);
/**
 * The same blade twice, turned 26 to either side about 0, 0. The gold pin comes last, because it
 * has to cover the place where they cross.
 */
export const scissors = at(0, 0, blade, 26) + at(0, 0, blade, -26, -1) + flat(oval(0, 0, 5), gold);

/**
 * The cover lies 6 left of and 6 above the pages and is 4 shorter, so a rim of paper shows: 6 wide
 * at the right and 10 at the foot. The pages must come first, or they would hide the cover.
 */
export const book = [
  part(box(-38, -46, 82, 100, 6), '#fffaf0', line('M-30 48H44', '#c9b8a0', 2)),
  form(box(-44, -52, 82, 96, 6), '#2f72d8', fill(box(-44, -52, 13, 96), '#1c4a9c')),
  // a scholar's cap
  flat('M-12 -10V6Q4 14 20 6V-10Z', '#fff0cf') + flat('M4 -30L32 -17L4 -4L-24 -17Z', white),
  line('M28 -16V4', gold, 3) + line('M-18 26H26', white, 4),
].join('');

/** A form with a mark on it. */
export const sheet = (mark: string) =>
  form('M-44 -56H28L44 -40V56H-44Z', white, line('M-30 28H30M-30 41H6', '#9fb0c8', 4)) +
  flat('M28 -56V-40H44Z', '#dde4f4') +
  mark;
/**
 * The mark is laid over the ruled lines, so the order inside it counts. The rungs come first and
 * the two strands over them. The strands mirror each other about x -8: where blue starts at -24,
 * red starts at 8. The seal, 19 in radius around 26, 34, covers the end of the upper ruled line,
 * and the tick goes over the seal.
 */
export const paternityTest = sheet(
  line('M-22 -44H6M-18 -36H2M-18 -8H2M-22 2H6', '#9fb0c8', 3) +
    line('M-24 -48C-24 -22 8 -26 8 0Q8 10 -4 16', '#2f72d8', 5) +
    line('M8 -48C8 -22 -24 -26 -24 0Q-24 10 -12 16', '#f0453a', 5) +
    flat(oval(26, 34, 19), '#e8382e') +
    line('M17 34l7 8l12 -15', white, 4.4),
);
