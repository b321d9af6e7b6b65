// What the visitors may be handed, each gripped at 0, 0 and about 120 long, and what gives them away.
import { at, box, dot, down, each, fill, flat, form, line, oval, part, rod, sparkle } from '#art/brush.ts';
import { gloss } from '#art/icon.ts';
import { gold, red } from '#art/places/paints.ts';

const jade = '#5fd0a0';
const steel = '#d4e0f6';
/**
 * Hangs downwards from `x`, `y`; the gold knot comes second to cover the point where the threads
 * begin.
 */
const tassel = (x: number, y: number) => at(x, y, part('M-3 0h6l6 26h-18Z', red) + flat(oval(0, 0, 4.4), gold));

/**
 * The blade ends at -14, under the guard that spans -22 to -8, so the guard must be drawn after
 * it.
 */
export const sword = [
  part('M-7 -14V-132L0 -148L7 -132V-14Z', steel, line('M0 -140V-14', '#8b9ab8', 2)),
  rod('M0 -10V16', '#3f65a0', 8) + part('M-22 -22Q0 -12 22 -22L16 -8H-16Z', gold) + tassel(0, 22),
].join('');

/**
 * Seen whole in the visitor's hand and reused at 1.5 times the size in Wreck.skel.ts, so changes
 * here show there too.
 */
export const dagger = [
  part('M-11 -14Q-16 -56 8 -82Q8 -50 13 -14Z', steel, fill('M1 -14Q-2 -56 8 -82H20V-14Z', '#9fb0d4')),
  rod('M0 -8V18', '#4a2c48', 11) +
    part(box(-19, -19, 38, 11, 5), red) +
    flat(oval(0, 24, 7), red) +
    sparkle(-14, -58, 10),
].join('');

/**
 * The nine teeth run from -38 to 38 and are drawn first, so the back covers their roots. It is
 * drawn around its own middle, then lifted by 40 and tilted to put the grip at 0, 0.
 */
export const comb = at(
  0,
  -40,
  [
    each(9, i => rod(`M${i * 9.5 - 38} 0v30`, '#e0a060', 3)),
    form(
      'M-46 8Q-46 -32 0 -32Q46 -32 46 8Z',
      '#c8583c',
      each([-18, 0, 18], x => dot(x, x ? -8 : -14, 6, '#ffd8e0') + dot(x, x ? -8 : -14, 2.4, gold)),
      { by: [3, -4] },
    ),
  ],
  -20,
);

/** The ghost's has lost its glass. */
export const mirrorFrame =
  rod('M0 20V-24', gold, 9) +
  rod(oval(0, -58, 31, 35), gold, 8) +
  flat(oval(0, -96, 7), red) +
  flat(oval(0, -22, 6), red);
/**
 * The glass has the very oval of the frame, at -58 with radii 31 and 35. The frame goes on top and
 * hides its edge, so both ovals must change together.
 */
export const mirror =
  fill(oval(0, -58, 31, 35), down('#f0fbff', '#7cc4f0')) + gloss('M-16 -60l18 -18M-8 -46l24 -24', 5) + mirrorFrame;

/**
 * The second cord is drawn over the disc, from its top at -74 to the pale hole at -50, so the cord
 * looks threaded through.
 */
export const pendant = [
  line('M0 -70c-22 -30 22 -30 0 0', red, 4) + tassel(0, -6),
  part(oval(0, -42, 32), jade, line(oval(0, -42, 21), '#2f9a74', 2.4, 1, '6 6')),
  flat(oval(0, -42, 9), '#f0fff4') + line('M0 -74V-50', red, 4) + gloss('M10 -66Q22 -60 25 -48', 3),
].join('');

/**
 * The carved animal comes before the block, which covers its lower edge at -48. The red band at
 * the foot is the inked side.
 */
export const seal = [
  rod('M20 -56q20 -6 12 -26', jade, 7),
  part('M-24 -48Q-28 -70 -14 -74Q-4 -70 8 -72Q26 -70 24 -48Z', jade),
  part('M-34 -78l-2 -22l12 9l10 -9l2 16Q-6 -66 -22 -64Q-40 -64 -34 -78Z', jade) + dot(-26, -79, 3, '#1c5040'),
  form(
    box(-38, -52, 76, 50, 6),
    jade,
    fill(box(-38, -13, 76, 12), red) +
      line('M-38 -45H38', gold, 6) +
      line('M-24 -22v-12h12v7M-5 -22v-12h12v7M14 -22v-12h12v7', '#2f9a74', 3),
    { by: [5, -3] },
  ),
].join('');

/** Far too short for a sword, and of the dagger's colours. */
export const sheath =
  part('M-13 -30Q-18 16 10 44Q10 6 15 -30Z', '#4a2c48', line('M-16 2H16', red, 6)) +
  part(box(-18, -38, 38, 12, 5), red) +
  fill(oval(1, -36, 11, 3), '#2a1622');

/** All written; a square waits for the seal. */
export const edict = [
  part(
    box(-42, -30, 84, 60),
    '#ffe27a',
    line('M28 -18v36M17 -18v28M6 -18v34', '#8a5430', 3.4, 1, '7 6') + line(box(-32, -10, 28, 28), red, 3, 1, '4 5'),
  ),
  each([-44, 44], x => rod(`M${x} -36v72`, '#9d2a26', 8)),
].join('');
