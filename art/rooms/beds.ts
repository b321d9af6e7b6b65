// Like all furniture: drawn at scale 1 around its foot, to be set down with `stand` or `standing`.
import { at, box, dark, each, fill, form, line, oval, pale, part, patch, rod, shade, sparkle } from '../brush.ts';
import type { State } from './sizes.ts';

/**
 * Shared by the filling, a patch and the stalks on the floor.
 */
const straw = '#e8c874';
/**
 * The caller has to make `x`, `y` fit the end of `d`. A post ending at -128 takes its knob at
 * -138: with a radius of 14 it overlaps the wood by 4.
 */
const post = (d: string, x: number, y: number, wood: string, knob: string) =>
  rod(d, wood, 16) + part(oval(x, y, 14), knob);
/**
 * Drawn around its own middle, for `at` to place and tilt.
 */
const pillow = (colour: string) =>
  form(
    'M-42 -22Q0 -32 42 -22Q50 0 42 22Q0 30 -42 22Q-50 0 -42 -22Z',
    colour,
    line('M-30 -8q8 6 6 16', shade(colour), 2.4),
  );
/**
 * `place` returns just the starting point as "x y". Even stalks then slope down by 5, odd ones up
 * by 7.
 */
const stalks = (place: (i: number) => string) =>
  line(
    each(28, i => `M${place(i)}l14 ${i % 2 ? -7 : 5}`),
    '#a8823c',
    1.8,
  );
/**
 * `bed` draws this first and the near post last, so the bedding lies between them.
 */
const headboard = (wood: string) =>
  rod('M-118 -62V-236', dark(wood, 0.12), 14) +
  form(
    'M-186 -60V-186Q-156 -232 -120 -222V-110Z',
    shade(wood),
    line('M-164 -230V-60M-142 -230V-70', dark(wood, 0.5), 2),
  );

/** Its rail has snapped in the middle, and all has slid into the gap. */
const collapsed = (wood: string, cloth: string) => {
  // The upper edge sinks from -142 to -70 in the middle and climbs again to -120, which makes the
  // sag.
  const mattress = 'M-184 -96L-120 -142L26 -70L184 -120L138 -62L0 -10Z';
  const blanket =
    'M-72 -128Q-30 -128 32 -82Q82 -98 120 -106Q132 -80 108 -54l-16 14l-12 -9l-18 14l-14 -9Q2 -36 -32 -56l-18 7l-9 -16l-20 2l-7 -16l-20 -4Q-94 -106 -72 -128Z';
  const folds = line('M32 -82q-20 16 -22 40M-32 -106q-16 20 -16 40', shade(cloth), 2.6);
  // The stalks follow the sag through half a sine wave: number 13 lands at about -17, -40, while
  // the first starts at -160, -104. The two rail pieces end raggedly at x -16 and 5, and the gap
  // between them is the break.
  return (
    rod('M176 -46L194 -160', dark(wood, 0.12), 14) +
    form(
      mattress,
      straw,
      stalks(i => `${-160 + i * 11} ${-104 + 54 * Math.sin(i / 8.4) + (i % 3) * 10}`),
    ) +
    at(-118, -130, pillow('#f4eef4'), 22) +
    form('M-188 -92L-22 -32l-12 9l18 11l-20 5l7 11L-188 -54Z', wood) +
    form('M142 -74L14 -30l12 9l-21 10l18 4l-7 14L142 -38Z', wood) +
    form(blanket, cloth, folds + patch(-52, -92, 34, 30, '#e0705a', 24) + patch(76, -70, 32, 28, straw, -16)) +
    rod('M142 -110L192 -140', wood, 12) +
    post('M126 4L144 -122', 146, -132, wood, wood) +
    line('M-24 14l-20 8M6 18l24 6M-10 22l2 10', straw, 3.4)
  );
};

/**
 * Serves both whole states; `isGood` trades straw and patches for white, gold and sparkles.
 */
const made = (wood: string, cloth: string, isGood: boolean) => {
  const mattress = 'M-184 -98L-122 -150H190L138 -98V-60H-184Z';
  const quilt =
    'M-76 -102Q-56 -146 -22 -158Q80 -166 178 -154Q160 -120 136 -100L134 -52q-26 14 -52 2q-26 14 -52 0q-26 14 -52 0q-28 12 -54 -2Z';
  // Three seams that bend at -100, where the quilt turns down over the side. The first runs from
  // 34, -164 to -22, -100 and then straight down.
  const seams = each(3, i => `M${34 + i * 50} -164L${-22 + i * 52} -100V-40`);
  // `i >> 2` is the row and `i % 4` the column. Number 5 is in the second row, shifted by 30 and
  // raised by 52, at 44, -128.
  const pattern = isGood
    ? each(8, i => sparkle(-34 + (i % 4) * 48 + (i >> 2) * 30, -76 - (i >> 2) * 52, 8, '#fff0c0'))
    : patch(8, -78, 34, 30, '#e0705a', 8) + patch(104, -126, 36, 26, straw, -10);
  // The paler part lies flat; what stays darker below it reads as hanging down.
  const top = fill('M-90 -170H190V-100Q30 -92 -90 -102Z', pale(cloth, 0.25));
  // Columns repeat after 10 stalks and rows after 7, so no two of the 28 start at the same point.
  return (
    rod('M192 -52V-180', dark(wood, 0.12), 14) +
    form(
      mattress,
      isGood ? '#ffffff' : straw,
      isGood ? '' : stalks(i => `${-180 + (i % 10) * 12} ${-74 - (i % 7) * 9}`),
    ) +
    form(box(-188, -68, 328, 38, 4), wood, isGood ? line('M-180 -40H130', '#ffc83d', 2.4) : '') +
    at(-108, -138, pillow(isGood ? '#ffe08a' : '#f4eef4'), 10) +
    form(quilt, cloth, top + line(seams, shade(cloth), 2) + pattern) +
    part('M-80 -102Q-60 -148 -26 -160L0 -162Q-36 -140 -52 -100V-48q-16 4 -28 -4Z', '#fffaf0') +
    form('M140 -60V-124Q166 -172 192 -166V-104Z', wood) +
    post('M138 4V-128', 138, -138, wood, isGood ? '#ffc83d' : wood)
  );
};

/** Its head is on the left. */
export const bed = (
  state: State,
  cloth = state === 'good' ? '#f0606c' : '#5c8cd8',
  wood = state === 'good' ? '#a8482e' : '#dc9c54',
) =>
  headboard(wood) +
  (state === 'broken' ? collapsed(wood, cloth) : made(wood, cloth, state === 'good')) +
  post('M-186 0V-190', -186, -200, wood, state === 'good' ? '#ffc83d' : wood);

/** A cradle in two halves: the baby lies between them. */
export const cradle = (wood = '#e0a860') => ({
  back:
    form('M-116 -70V-170Q-96 -206 -60 -190L-50 -136H112V-70Z', shade(wood)) + at(-62, -122, pillow('#ffffff'), 12, 0.9),
  front:
    rod('M-70 -44L-80 -12M70 -44L80 -12', shade(wood), 12) +
    rod('M-116 -22Q0 16 116 -22', wood, 11) +
    form(
      'M-122 -104H122L104 -38H-104Z',
      wood,
      line(
        each(6, i => `M${-80 + i * 32} -92v42`),
        shade(wood),
        5,
      ),
    ) +
    rod('M-124 -104H124', pale(wood, 0.2), 11),
});
