// What the figures and the pictures of office 10 share: who lives there, and what they hold.
import { at, box, dot, each, edge, fill, form, line, luck, oval, pale, part, rod, sparkle } from '#art/brush.ts';
import { people } from '#art/people/cast.ts';
import type { Act, Look } from '#art/people/person.ts';

/**
 * The hair of `nv2` and the body of `mane`, so her head and her loose hair match. The strands in
 * `mane` are derived from it too.
 */
export const blond = '#e8a030';
/**
 * Shared by the boot and by the band that holds the coil together.
 */
const leather = '#d8303c';
/**
 * The ground colour of `rope`, which draws the same path twice: a solid rod, then short darker
 * dashes 16 apart for the twist. In `coil` the loops differ in width, but each has its centre at y
 * 56 and a half height of 56, so all of them meet at y 0, under the band. The middle loop comes
 * last and lies on top.
 */
const hemp = '#f0cc84';
/**
 * The wet edge on `bristles`, exported so that other pictures can use the same paint.
 */
export const paint = '#2fb8a8';

/**
 * Taking `scarf` out leaves `woman` without that key at all. `role` puts on a scarf of her own;
 * the others who spread `woman` have none.
 */
const { scarf, ...woman } = people.girl;
// biome-ignore format: a person on few lines
export const looks = {
  role: { ...woman, hair: 'bob', hairColour: '#7a4430', hat: 'knitted', hatColour: '#e8483c', colour: '#ffc030',
    trim: '#fff3dc', scarf: '#e8483c', legs: '#e8ecf8', shoeColour: '#c0603a', marks: ['freckles'] },
  man1: { build: 'burly', skull: 'square', nose: 'broad', skin: '#e8b088', hair: 'cropped', brows: 1.8, top: 'tee',
    colour: '#2f6fd0', trim: '#ffffff', legs: '#33405e', shoes: 'shoes', shoeColour: '#f4f4f8' },
  nv: { ...woman, build: 'plump', skull: 'plump', hair: 'beehive', hairColour: '#6a3a5c', lips: '#d02c4c', top: 'fur',
    glasses: 'winged', earring: '#ffc83d', colour: '#2f9a8a', trim: '#fff3e6', shoes: 'slippers' },
  man2: { age: 'old', build: 'normal', beard: 'walrus', hair: 'cropped', hat: 'cap', hatColour: '#f4f0e6',
    top: 'overalls', colour: '#e8702c', trim: '#fff0d8' },
  nv2: { ...woman, hair: 'long', hairColour: blond, eyes: 'round', top: 'dress', colour: '#3f86d8', trim: '#ffffff' },
  granny: { ...people.granny, hat: 'straw', hatColour: '#e8483c', glasses: 'round', top: 'apron', colour: '#c8487c' },
  mother: { ...woman, build: 'plump', skull: 'round', hair: 'bun', hairColour: '#5a4044', top: 'apron',
    colour: '#3f9a6c', trim: '#fff3dc', marks: ['wrinkles'], shoes: 'slippers' },
} satisfies Record<string, Look>;

/** One hand on the ladder, she looks up to the neighbours. */
export const waiting: Act = {
  do: 'idle up',
  tilt: -7,
  near: { to: [26, -62], grip: 'fist' },
  far: { to: [112, -112], grip: 'fist' },
};
/**
 * Only `do` changes. The tilt and both hands come from `waiting`, so if the ladder moves,
 * correcting `waiting` is enough for both poses.
 */
export const doubting: Act = { ...waiting, do: 'idle worried talk' };

/** Around its middle, 310 long. */
export const barbell =
  rod('M-150 0H150', '#dfe6f4', 11) +
  each([1, -1], side =>
    at(
      0,
      0,
      [
        form(box(124, -36, 20, 72, 8), '#ffc83d', '', { by: [4, -4] }),
        form(box(96, -56, 30, 112, 11), '#e03c3c', line('M106 -40V40', '#ffffff', 4, 0.4), { by: [5, -5] }),
        part(box(86, -14, 11, 28, 3), '#8f9cc4'),
      ],
      0,
      side,
    ),
  );
/**
 * The two keys change nothing but the hip, from 2 to 16, and the lean, from -4 to -1. Feet and
 * hands are set once outside the keys, so the strain shows in the body while the grip stays the
 * same. The barbell is hung on by its middle.
 */
export const lifting: Act = {
  mood: 'hurt',
  time: 1.4,
  carries: at(-64, 62, barbell),
  feet: [[-14], [14]],
  near: { to: [-12, -20], grip: 'fist' },
  far: { to: [50, -22], grip: 'fist' },
  keys: [
    { hip: [0, 2], lean: -4 },
    { hip: [0, 16], lean: -1 },
  ],
};

/** It stands on 0, 0, 230 high, and points to the right. */
export const boot = [
  part('M-34 -26h24l-3 26h-16Z', '#5a2c30'),
  form(
    'M-40 -212H30C26 -150 14 -110 16 -66C24 -40 62 -34 66 -10Q66 0 54 0H18Q2 -4 -8 -22H-36C-44 -50 -30 -70 -32 -100C-36 -140 -44 -170 -40 -212Z',
    leather,
    line('M-22 -190Q-20 -140 -16 -104', '#ffffff', 6, 0.45) + line('M8 -2H66', '#5a2c30', 10),
  ),
  each(6, i => line(`M${16 - i * 2.6} ${-184 + i * 21}l-16 12m0 -12l16 12`, '#ffe08a', 2.8)),
  form(box(-48, -232, 86, 34, 15), '#fff3e6', '', { by: [4, -5] }),
].join('');

/** The head of a broad brush on 0, 0, its bristles up. */
export const bristles =
  form('M-40 -34L-46 -96Q0 -106 46 -96L40 -34Z', '#f6dca0', [
    line('M-26 -36l-3 -50M-9 -36v-50M9 -36v-50M26 -36l3 -50', '#c89850', 2.4),
    fill('M-50 -110H50V-76q-8 14 -16 0q-8 24 -18 2q-10 10 -18 -2q-10 22 -20 0q-12 10 -28 -2Z', paint),
  ]) +
  form('M-42 -16H42Q36 4 10 10H-10Q-36 4 -42 -16Z', '#d8483c') +
  part(box(-44, -38, 88, 24, 4), '#dfe6f4', dot(-26, -26, 3, '#8f9cc4') + dot(26, -26, 3, '#8f9cc4'));
/** Held at 0, 0. */
export const brush = rod('M0 110V-130', '#d8483c', 15) + at(0, -126, bristles);
/**
 * The grip and the brush sit in the outer `far`, and the keys give only new places for the hand: a
 * short dab from 104, -66 to 112, -70. The brush is drawn around the point where it is held, so
 * its own offset is 0, 0 with a turn of 12.
 */
export const painting: Act = {
  do: 'idle tired',
  gaze: [4, -3],
  time: 1.6,
  far: { grip: 'fist', holds: at(0, 0, brush, 12) },
  keys: [{ far: { to: [104, -66] } }, { lean: 2, tilt: -4, far: { to: [112, -70] } }],
};

/** A thin, dry plait through these points, with hairs that stick out. */
export const plait = (count: number, on: (t: number) => [x: number, y: number], thick = 11) =>
  each(count, i => {
    // `t` runs from 0 to 1 with both ends included, so `count` must be at least 2: a single link
    // would divide 0 by 0. The last link of `braid` lands at about -134, 170, and its ribbon and
    // loose ends are drawn by hand from y 178 and 180. A new curve means moving those as well.
    const [x, y] = on(i / (count - 1));
    // Links lean left and right in turn and get smaller on the way down. With `thick` 14 and 17
    // links the first is 14 wide to each side and the last about 8.
    const [side, r] = [i % 2 ? 1 : -1, thick * (1 - (0.45 * i) / count)];
    // The hair starts at the middle of the link and leaves on the side it leans to. It is drawn
    // before the oval, which hides its root, and `r + 8` brings it out past the edge. Links 0, 3,
    // 6 and so on go without one.
    const stray = `M${x} ${y}l${side * (r + 8)} ${luck(i) * 12 - 8}l${side * 6} 8l${side * 6} -9`;
    return (
      (i % 3 ? line(stray, '#a87430', 2) : '') + at(x + side * 2, y, part(oval(0, 0, r, 12), '#d8ac60'), side * 24)
    );
  });
/** These two hang from the middle of her head. */
export const braid =
  plait(17, t => [-62 - 72 * Math.sin(Math.min(1, t * 1.5) * 1.57), 10 + 160 * t ** 1.25], 14) +
  line('M-134 180l-16 22M-134 180l-4 26M-134 180l10 24M-134 180l20 16', '#a87430', 2.6) +
  part('M-134 178l-20 -10v20ZM-134 178l20 -10v20Z', '#ef5a7a');
/**
 * Both sets of strands take their colour from `blond`, one through `edge` and one through `pale`,
 * so the hair is recoloured in one place. The pale strands are dashed: a long gleam of 64, a gap
 * of 14, a short one of 16, then a gap of 200. The sparkles stand outside the form, on top of the
 * hair.
 */
export const mane =
  form(
    'M-40 -70C-104 -70 -92 -10 -120 24C-150 60 -118 84 -144 120C-170 156 -136 176 -164 206Q-130 222 -116 196Q-116 226 -92 232Q-76 214 -80 190Q-66 214 -44 208C-62 170 -30 150 -44 116C-52 80 -20 70 -14 20Q-6 -56 -40 -70Z',
    blond,
    line(
      'M-82 -6C-124 50 -92 84 -118 122C-136 150 -108 170 -116 196M-62 44C-90 80 -62 100 -84 136Q-92 160 -80 190',
      edge(blond),
      2.6,
      0.6,
    ) +
      line(
        'M-98 6C-134 56 -104 84 -130 122Q-146 148 -134 176M-78 50C-102 84 -78 104 -100 140',
        pale(blond, 0.75),
        7,
        0.9,
        '64 14 16 200',
      ),
  ) +
  sparkle(-160, 70, 17) +
  sparkle(-126, -26, 12);

/** A twisted rope along a line. */
export const rope = (d: string, width = 11) => rod(d, hemp, width) + line(d, '#b07c3c', width - 2, 0.7, '0.1 16');
/** It hangs from 0, 0. */
export const coil =
  each([-1, 1, 0], i => rope(oval(i * 9, 56, 34 + i * 3, 56))) +
  rope('M8 4Q50 50 40 128') +
  part(box(-14, -4, 28, 22, 7), leather);
