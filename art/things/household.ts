/*
 * Draws household and outdoor things as markup strings made once at load. Each picture is a list
 * of pieces from back to front, so moving an entry changes what hides what. Pictures that lean are
 * drawn upright around 0, 0 and turned at the end by at, while the others use absolute
 * coordinates. Rows of equal parts come from each, with positions worked out from the index.
 */
import { at, box, dark, dot, down, each, fill, flat, form, line, oval, part, rod, star } from '../brush.ts';
import { gloss } from '../icon.ts';

const red = '#ee4b3c';
const gold = '#ffc83d';
const steel = '#b9c3dc';
const wood = '#d09456';

/**
 * The arcs bite a half circle of radius 8 out of either side. They take up y -8 to 8, which leaves
 * 18 units of straight edge above and below.
 */
export const voucher = at(
  48,
  48,
  [
    form('M-42 -26H42V-8a8 8 0 0 0 0 16V26H-42V8a8 8 0 0 0 0 -16Z', red, line('M18 -22V24', '#ffe0c0', 2.4, 1, '3 6'), {
      by: [3, -4],
    }),
    part(star(-8, 0, 5, 19, 9.5, 2), gold),
  ],
  -16,
  0.94,
);

/**
 * The three strands start at 38, 19, then 45, 18 and 52, 17, rising with the slant of the
 * chopsticks that are painted over them. They fall 31 units, to about y 50, where the soup is.
 */
export const noodles = [
  part(oval(48, 50, 41, 13), '#fff3dc') + fill(oval(48, 52, 35, 10), '#e8903a'),
  rod('M20 52q5 -9 10 0t10 0t10 0t10 0t10 0', '#ffd966', 3),
  each(3, i => rod(`M${38 + i * 7} ${19 - i}q-4 8 0 15t0 16`, '#ffd966', 3)),
  rod('M28 24L88 8M28 29L89 19', '#b9603a', 2),
  form('M7 50Q48 76 89 50Q88 80 64 86V91H32V86Q8 80 7 50Z', red, line('M8 62Q48 86 88 62', '#fff3dc', 4, 1, '7 7')),
].join('');

export const bucket = [
  rod('M16 36C14 -2 82 -2 80 36', steel, 2.6),
  form('M14 36H82L73 85Q48 96 23 85Z', '#45a8ee', line('M14 52Q48 66 82 52', '#2a7cc8', 3)),
  part(oval(48, 36, 36, 11), '#7cccf7') + flat(oval(48, 36, 29, 6.5), '#2a6eb8', 1.2) + gloss('M68 63L66 78'),
].join('');

/**
 * The slats step 5 to the left and 9 down, with tops at y -22, -13 and -4, which gives a slanted
 * view. The darker runner comes first as the far one and the bright runner last as the near one.
 */
export const sled = at(
  48,
  52,
  [
    rod('M-28 14H28Q46 14 42 -6', dark(red), 3.4),
    rod('M-28 4V24M12 4V24', wood, 4),
    each(3, i => part(box(-32 - i * 5, -22 + i * 9, 62, 11, 4), wood)),
    rod('M-42 26H20Q40 26 35 6Q32 0 27 4', red, 4.5),
  ],
  -10,
  0.96,
);

/**
 * The keyboard starts at y 64 and the lid ends at 66, so the overlap hides the hinge. The hills
 * stand on y 59, the bottom of the screen.
 */
export const laptop = [
  form(box(15, 14, 66, 52, 6), '#626aa0', '', { by: [2, -2] }),
  fill(box(21, 20, 54, 39, 2), down('#b8ecff', '#4aa4ec')) + fill('M21 59L38 36L50 50L58 42L75 59Z', '#ffffff'),
  part(
    'M15 64H81L92 80Q92 85 86 85H10Q4 85 4 80Z',
    '#d5dcf0',
    line('M21 69H76M18 74H79', '#6f7aa0', 2.6, 1, '3 5') + line('M40 80H56', steel, 3),
  ),
].join('');

/**
 * Both skis share one drawing. The side sets the lean, -26 or 26, the sign of the scale and the
 * colour, and the red one is painted second, on top.
 */
export const skis = each([1, -1], side =>
  at(
    48,
    48,
    [
      rod('M13 -34V42', steel, 1) + flat(oval(13, 34, 5, 2), '#525a80', 1.4),
      part(
        'M-7 44V-32Q-7 -44 0 -50Q7 -44 7 -32V44Q0 48 -7 44Z',
        side > 0 ? '#3f9ae8' : red,
        line('M-8 -24L8 -31M-8 -16L8 -23', '#ffffff', 3),
      ),
      part(box(-6, 12, 12, 15, 3), gold),
    ],
    side * -26,
    side * 0.96,
  ),
);

/**
 * The point x, y is the middle of the cut face, not of the whole log, which runs up and to the
 * right from there.
 */
const log = (x: number, y: number) =>
  at(
    x,
    y,
    part('M-8 -13L30 -34Q50 -32 46 -9L8 13Z', '#a8683e', line('M14 -14L32 -24M20 -2L38 -13', '#6f4030', 1.6)) +
      part(oval(0, 0, 15), '#f5d09a', line(oval(0, 0, 8) + oval(0, 0, 2), '#c9905a', 1.8)),
    0,
    0.92,
  );
/**
 * The upper log comes last because it rests on the other two.
 */
export const firewood = log(18, 72) + log(47, 75) + log(33, 49);

/**
 * The sheet has to stay between the back and the front cover to look as if it were inside.
 */
export const folder = [
  part('M8 22Q8 16 14 16H36L43 24H78Q84 24 84 30V82H8Z', '#e8a030'),
  at(48, 46, part(box(-28, -26, 56, 50, 2), '#ffffff', line('M-18 -16H18M-18 -8H8', steel, 3)), 6),
  form('M15 44H86Q92 44 91 50L85 84H8Z', '#ffcd58', flat(box(36, 57, 30, 13, 3), '#fffaf0', 1.2), { by: [3, -4] }),
].join('');

export const tent = [
  part('M38 18L68 22L93 76L66 84Z', '#e8802e'),
  form('M38 18Q28 56 4 82L68 86Q48 56 38 18Z', '#ffb04a', '', { by: [3, -3] }),
  flat('M38 42Q34 66 23 83L51 85Q41 66 38 42Z', '#6a3040') + fill('M38 58Q36 72 31 83H44Z', '#ffd766'),
  rod('M38 20V6', wood, 1.6) + flat('M40 5L56 9L40 15Z', red, 1.6),
].join('');

/**
 * The five grille lines lie at y 44 to 68 in steps of 6. They are 36 long, the full width of the
 * round speaker.
 */
export const radio = [
  rod('M26 30L72 9', steel, 1.6) + flat(oval(73, 9, 3.4), gold),
  form(box(7, 28, 82, 58, 11), '#e2604a'),
  part(
    oval(32, 56, 18),
    '#fff0d4',
    each(5, i => line(`M14 ${44 + i * 6}h36`, '#a8704a', 2)),
  ),
  flat(box(56, 38, 26, 14, 3), '#ffe9a0', 1.6) + line('M72 40V50', red, 2),
  each([62, 77], x => part(oval(x, 66, 6), gold) + dot(x, 64, 1.4, '#8a5030')),
].join('');
