// What the family comes to own. All stand on 0, 0 unless they are held or hung up.
import { at, box, dot, each, flat, form, line, oval, pairs, pale, part, rod, shade, star } from '#art/brush.ts';
import { people } from '#art/people/cast.ts';
import type { Look } from '#art/people/person.ts';
import { note } from '#art/things/money.ts';

export const gold = '#ffc83d';
const bright = ['#f0564c', gold, '#4aa8e0', '#62b870'];

export const inNewClothes: Look = { ...people.girl, top: 'coat', colour: '#4a78d8', scarf: undefined, rich: true };

/** Banknotes under a paper band, around their middle. */
export const wad = at(
  0,
  0,
  each([10, 5, 0], y => at(0, y - 5, note(y ? '#3aa864' : undefined))) + flat(box(17, -29, 11, 58, 2), '#fff0c8', 1.2),
  0,
  1.55,
);

/** The child's own, held by its cuff. */
export const sock = part(
  'M-4 -8H22V22q16 2 18 14q-2 12 -20 10Q-4 44 -4 28Z',
  '#ffe08a',
  line('M-4 2H22M-4 13H22', '#f0564c', 5),
);

/** A pellet drum, held by its handle. */
export const rattle =
  rod('M0 16V-40', '#e0a860', 6) +
  line('M-22 -58l-16 12M22 -58l16 -12', '#8a5440', 2) +
  flat(oval(-39, -45, 6) + oval(39, -71, 6), gold) +
  part(oval(0, -58, 25), '#f0564c') +
  flat(oval(0, -58, 17), '#fff0d0', 1) +
  dot(0, -58, 6, '#f0564c');

export const blocks = each(
  pairs([-30, 0, 28, 6, -4, -46]),
  ([x, y], i) => part(box(x - 24, y - 48, 48, 48, 7), bright[i]) + flat(star(x, y - 23, 5, 15, 7, 1), '#fff6dc', 1),
);

export const rockingHorse =
  rod('M-44 -70L-62 -14M44 -70L62 -14', '#f4e0c0', 14) +
  rod('M-104 -30Q0 26 104 -30', '#d8463c', 12) +
  rod('M-62 -98Q-94 -96 -92 -58', '#a8603a', 13) +
  rod('M52 -186Q22 -170 22 -118', '#a8603a', 18) +
  form(
    'M-66 -92Q-66 -116 -36 -116H26Q32 -170 58 -180l6 -18l12 18Q100 -166 112 -144Q108 -124 88 -130L70 -136Q72 -60 36 -60H-40Q-66 -62 -66 -92Z',
    '#fff0d8',
  ) +
  part('M-30 -118H18V-92Q-6 -72 -30 -92Z', '#4aa8e0') +
  line('M94 -160L86 -131', '#d8463c', 4) +
  dot(76, -160, 4, '#3a2c4c');

/** In a pot; it has come through the winter. */
export const plant = (pot = '#d8704c') =>
  each([-58, 56, -32, 30, -4], (turn, i) =>
    at(
      0,
      -66,
      form(
        'M0 0C-34 -50 -26 -110 0 -146C26 -110 34 -50 0 0Z',
        i < 2 ? '#3a9468' : '#58b878',
        line('M0 0V-126', '#2c7858', 2.4),
      ),
      turn,
      0.8 + i * 0.05,
    ),
  ) +
  form('M-42 -70H42L32 0H-32Z', pot, line('M-40 -36H40', pale(pot, 0.6), 5, 1, '1 12')) +
  part(box(-48, -80, 96, 18, 5), shade(pot));

/** Pennants on a string that sags from 0, 0 to the right. */
export const bunting = (width: number, sag: number) => {
  const count = Math.round(width / 52);
  return (
    line(`M0 0Q${width / 2} ${2 * sag} ${width} 0`, '#fff0d0', 3) +
    each(count, i => {
      const way = (i + 0.5) / count;
      return at(
        way * width,
        4 * sag * way * (1 - way),
        flat('M-20 0H20L0 44Z', bright[i % 4]),
        ((1 - 2 * way) * 220 * sag) / width,
      );
    })
  );
};
