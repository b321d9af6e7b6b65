/*
 * Draws the three people of the level: nv in bed with a dreaming and an awake outfit, and nan and
 * nv2 as single casts. Clothes and props are built first as plain drawings, then put into slots as
 * displays. Dreaming moves end in _2 and awake ones have bare names, so both sets fit into one
 * figure.
 */
import {
  at,
  box,
  dot,
  each,
  fill,
  flat,
  fluff,
  form,
  line,
  oval,
  pairs,
  part,
  patch,
  rod,
  sparkle,
} from '#art/brush.ts';
import { people } from '#art/people/cast.ts';
import { cast, type Scene } from '#art/people/person.ts';
import { leaveToScript, outfits } from '#art/scenes.ts';
import { blanket, blossom, cream, daydream, gold, lilac, musing, pink, rose, she } from './parts/LevelPirn1_45.ts';

/**
 * The worn boot does not use this outline but repeats its shaft and heel with another toe, so a
 * change to either must be made in both.
 */
const boot = 'M-17 -26H15C16 0 22 2 32 4C46 7 48 16 46 22H-18C-22 10 -18 -4 -17 -26Z';
/** Its sole gapes, and a sock looks out. */
const wornBoot =
  fill('M10 20L46 12L48 36Z', '#3a2438') +
  flat(oval(42, 21, 10, 6), '#f0d060', 1.6) +
  part('M-20 20H8L50 32l-2 7L6 28H-20Z', '#d8c8a8') +
  part(
    'M-17 -26H15C16 0 22 0 32 1C44 2 48 8 46 14L8 22H-18C-22 10 -18 -4 -17 -26Z',
    '#8a6240',
    patch(-3, 4, 20, 18, '#8fa88c', 10) + line('M6 -18l10 3M7 -9l10 3', cream, 2.4),
  );
/**
 * The sole runs from x -20 to 48 and y 20 to 27, and so overlaps the boot's lower edge at 22 and
 * leaves no gap. The fluff likewise sits across the top edge at -26.
 */
const newBoot =
  part(boot, '#e8306c', line('M24 8q10 1 15 5', '#ffffff', 3, 0.7)) +
  part(box(-20, 20, 68, 7, 3), gold) +
  part(fluff(-1, -26, 21, 9, 8), '#ffffff') +
  flat(oval(14, -2, 6), gold, 1.4);
/**
 * Old and new boots go through the same two placements, so a change of display swaps the shoes
 * without moving them. The second boot is drawn over the first.
 */
const pair = (shoe: string) => at(150, -30, shoe, -68, 1.08) + at(106, -14, shoe, -62, 1.14);

/**
 * Zero counts as false, so the middle pearl goes to y -40 and the outer two to -28, each 2 above
 * its point of the crown.
 */
const tiara = at(
  6,
  -82,
  part('M-34 6L-42 -26L-20 -12L0 -38L20 -12L42 -26L34 6Q0 -2 -34 6Z', gold, dot(0, -12, 6, rose)) +
    each([-42, 0, 42], x => flat(oval(x, x ? -28 : -40, 5), '#ffffff', 1.4)),
  -4,
);
/**
 * Listed from back to front: the straw's foot at y -40 disappears behind the glass, whose rim is
 * at -52.
 */
const juice = at(6, -8, [
  rod('M4 -40L12 -66l12 -4', rose, 2),
  line('M0 -18V6M-11 7H11', '#e8f4ff', 4),
  part('M-20 -52H20Q18 -18 0 -16Q-18 -18 -20 -52Z', '#ffa03c', fill(box(-22, -54, 44, 10), '#fff0d0')),
  flat(oval(-18, -52, 8), '#ffe45c', 1.4),
]);
/**
 * The blossoms sit at x -48, -16, 16 and 48, evenly about the middle.
 */
const pushedAside = at(
  60,
  22,
  form(
    'M-70 -14Q0 -26 70 -12L74 34Q40 44 0 36T-72 34Z',
    lilac,
    line('M-72 34Q-40 28 0 36T74 34', gold, 12) + each(4, i => blossom(i * 32 - 48, 10, 6.5, pink)),
  ),
);

/**
 * A null display leaves the foot slots empty. Both outfits spread this in, so no shoes appear on
 * her feet in either; the boots are a display of the xie slot instead.
 */
const barefoot: Scene['slots'] = {
  footNear: { at: 'footNear', displays: [null] },
  footFar: { at: 'footFar', displays: [null] },
};
/** The script's slots, which no change of outfit touches. */
const dressing = {
  ren_1: { at: 'hat', new: true, show: 0, displays: [null, tiara] },
  yifu_1di: { at: 'ground', new: true, show: 1, displays: [pushedAside, null] },
  xie: {
    at: 'blanket',
    new: true,
    show: 1,
    displays: [pair(newBoot) + sparkle(198, -96, 12) + sparkle(112, -76, 9), pair(wornBoot)],
  },
  yifu_1: { at: 'blanket', new: true, show: 0, displays: [null, blanket(true)] },
} satisfies Scene['slots'];

/**
 * pairs turns the flat list into points. The first and fourth blossoms (i 0 and 3) are red, the
 * other two rose.
 */
const bouquet = at(4, -6, [
  each([-26, 26], x => flat(oval(x, -40, 16, 9), '#4d9f5b', 1.4)),
  part('M0 26L-30 -34H30Z', cream),
  each(pairs([-20, -48, 20, -48, 0, -64, 0, -40]), ([x, y], i) => blossom(x, y, 13, i % 3 ? rose : '#ff4050')),
  flat(oval(0, 2, 10, 5), rose),
]);

/**
 * Only the four dressing slots are named to leaveToScript; quilt and dream belong to the awake
 * outfit and are not among them. At the start xie shows the worn pair, while the other three stand
 * on null. oops_2 has no awake counterpart. For nan and nv2 the fields after the spread replace
 * those of the stock person, and scarf: undefined takes away any scarf the girl brings.
 */
export default {
  nv: leaveToScript(
    outfits(
      cast(she.dreaming, {
        animations: {
          idle_2: { do: 'sprawl happy', tilt: -5, far: { to: [92, -66], grip: 'hold', holds: juice } },
          cheer_2: 'sprawl clap loving',
          oops_2: { do: 'sprawl worried down', time: 1.6, far: { to: [104, -60], grip: 'point', turn: 20 } },
        },
        slots: { ...barefoot, ...dressing },
        detail: 1.4,
      }),
      cast(she.awake, {
        animations: { idle: musing, cheer: 'sprawl clap content' },
        slots: {
          ...barefoot,
          quilt: { at: 'blanket', new: true, show: 0, displays: [blanket(false)] },
          dream: { at: 'sign', new: true, show: 0, displays: [daydream] },
        },
        detail: 1.4,
      }),
    ),
    Object.keys(dressing),
  ),
  // what was the mop has its hair, and what was the coat stand its hat
  nan: cast(
    {
      ...people.groom,
      hair: 'shaggy',
      hairColour: '#e8c874',
      colour: '#f4f4ff',
      legs: '#f4f4ff',
      hatColour: '#5c8cd8',
      trim: '#5c8cd8',
    },
    { animations: { idle: { do: 'give', holds: bouquet }, cheer: 'clap' } },
  ),
  nv2: cast(
    {
      ...people.girl,
      scarf: undefined,
      hair: 'braid',
      hat: 'brimmed',
      hatColour: '#f0d484',
      top: 'dress',
      colour: '#8c6ce0',
      trim: cream,
      legs: cream,
      shoes: 'heels',
      shoeColour: gold,
    },
    { animations: { idle: { do: 'wave', time: 1.4 }, cheer: 'clap' } },
  ),
};
