// A lamp of coloured glass, or a toy.
import { at, box, dot, each, fill, flat, form, line, oval, part, sparkle, spot, star } from '#art/brush.ts';
import { gloss } from '#art/icon.ts';
import { gold } from '#art/places/paints.ts';
import { buried } from '../parts/dirt.ts';

const shade = 'M-190 0C-190 -110 -110 -172 -26 -180C-34 -220 34 -220 26 -180C110 -172 190 -110 190 0Q0 40 -190 0Z';
/**
 * Swaps the lower rim of the shade for a way down the stem, around the foot and up again. The
 * search text must match the end of `shade` letter for letter: if the rim is edited there alone,
 * nothing is replaced and the outline loses its foot without any error.
 */
const outline = shade.replace(
  'Q0 40 -190 0',
  'Q120 16 44 20C84 70 70 110 42 136Q124 146 124 200H-124Q-124 146 -42 136C-70 110 -84 70 -44 20Q-120 16 -190 0',
);
/**
 * Hangs down from 0, 0 to `long`; only the length follows the argument, the width stays the same.
 * The dark line of 7 under the gold one of 3 leaves a thin dark edge of 2 on both sides.
 */
const petal = (colour: string, long: number) => {
  const d = `M0 0C-52 ${long * 0.4} -44 ${long * 0.8} 0 ${long}C44 ${long * 0.8} 52 ${long * 0.4} 0 0Z`;
  return (
    fill(d, colour) + spot(0, long * 0.68, 26, long * 0.26, '#fff6dc', 0.8) + line(d, '#c9781a', 7) + line(d, gold, 3)
  );
};
/**
 * All petals hang from the same point at the top of the shade and are painted in the order of
 * `turns`. Listing the outer ones first lets the middle ones lie on top. From y -186 a length of
 * 204 ends at 18, right at the lower rim, while 116 stops at -70.
 */
const fan = (turns: number[], colour: string, long: number) =>
  each(turns, turn => at(0, -186, petal(colour, long), turn));

/**
 * The nine green beads follow the golden rim: y is 12 for the middle one and 12 - 16 * 0.9 = -2.4
 * for the outer ones, close to the curve of the line beneath them. If that line is bent
 * differently, the 0.9 has to change with it.
 */
export default buried(2, {
  outline,
  relief: 'M-186 -14Q0 24 186 -14M0 -176V4M-14 -176Q-100 -110 -100 0M14 -176Q100 -110 100 0M-42 136H42',
  coat: '#f0708c',
  real: [
    fill(outline, '#2fb890') + spot(10, 70, 56, 60, '#e6ffd0'),
    line('M-70 44Q0 70 70 44M-60 116Q0 136 60 116', gold, 8) + part(oval(0, 88, 15, 19), '#e8413a'),
    form(
      box(-130, 136, 260, 70),
      gold,
      each(7, i => part(oval(i * 36 - 108, 200, 18, 40), '#ffe07a')),
    ),
    form(shade, '#3f8ce0', [
      spot(0, -20, 190, 110, '#bff4ff'),
      fan([-46, 46, -24, 24, 0], '#f0609c', 204) + fan([-62, 62, -36, 36, -12, 12], '#ffb040', 116),
      line('M-190 -8Q0 32 190 -8', gold, 20) +
        each(9, i => flat(oval(i * 40 - 160, 12 - (i - 4) ** 2 * 0.9, 6), '#2fb890')),
    ]),
    part(oval(0, -190, 32, 26), gold) + sparkle(104, -96, 36) + sparkle(-120, -40, 20),
  ],
  fake: [
    fill(outline, '#fff0cf'),
    each([-24, 24], x => dot(x, 66, 8, '#5a3048') + dot(x * 1.7, 88, 10, '#ffa0a0')) +
      line('M-13 88q13 16 26 0', '#5a3048', 5),
    form(box(-130, 136, 260, 70), '#58b0e8') +
      flat(box(-34, 156, 68, 28, 14), '#ffffff') +
      part(oval(-18, 170, 15), '#f0463a'),
    form(shade, '#f0584a', [
      each(
        [
          [-120, -50, 32],
          [-40, -124, 28],
          [124, -70, 28],
          [-20, -30, 22],
        ],
        ([x, y, r]) => dot(x, y, r, '#fffaf0'),
      ),
      gloss('M50 -150Q96 -136 120 -114', 9),
      flat(star(56, -50, 5, 34, 17, 4), '#ffd83d'),
    ]),
    part(oval(0, -190, 32, 26), '#8fdc6a'),
  ],
});
