import { circle, darker, ellipse, emoji, group, lighter, line, type Place, path, rect } from '../kit.ts';
import { digit } from './marks.ts';

export const battery = (n: number, colour: string) =>
  [
    rect(36, 3, 24, 12, 4, '#8b93a3'),
    rect(18, 11, 60, 82, 11, darker(colour, 0.3)),
    rect(18, 11, 60, 78, 11, colour),
    rect(18, 11, 60, 16, 9, '#ffd98a'),
    rect(24, 32, 8, 50, 4, lighter(colour, 0.4)),
    digit(n, 51, 57, 50, '#fff'),
  ].join('');

export const stick = (n: number, colour: string) =>
  group(
    [
      rect(-15, -46, 30, 26, 3, '#c6ced9'),
      rect(-9, -40, 6, 8, 1, '#6d7788'),
      rect(3, -40, 6, 8, 1, '#6d7788'),
      rect(-23, -22, 46, 68, 11, darker(colour, 0.25)),
      rect(-23, -22, 46, 64, 11, colour),
      digit(n, 0, 10, 42, '#fff'),
    ],
    { x: 48, y: 48, rotate: 20 },
  );

export const board = (colour: string) => {
  const trace = lighter(colour, 0.5);
  return [
    ...[0, 1, 2, 3, 4, 5].map(i => rect(17 + i * 11, 78, 7, 15, 2, '#ffc83d')),
    rect(8, 8, 80, 76, 9, darker(colour, 0.35)),
    rect(8, 6, 80, 74, 9, colour),
    line('M20 20 H34 V34 M20 34 V62 H34 M48 64 V72 H24 M62 62 V72 H76 V50 M64 34 V20 H50 M76 20 V36', trace, 3.6),
    ...[
      [20, 20],
      [50, 20],
      [76, 20],
      [24, 72],
      [76, 50],
    ].map(([x, y]) => circle(x, y, 4, '#ffe58a')),
    rect(30, 30, 36, 34, 5, '#2b3040'),
    rect(36, 36, 24, 22, 3, '#5b6475'),
  ].join('');
};

/** A bolt-action rifle, 96 wide, with its middle at 0, 0. */
export const rifle = (place: Place = {}, stock = '#a3643a', steel = '#3a4257') =>
  group(
    [
      path('M-48 0 L-20 -8 H26 V2 H-8 L-18 6 L-44 18Z', stock),
      path('M-48 0 L-44 18 L-39 15.5 L-43 -1.5Z', darker(stock, 0.4)),
      line('M-8 4 Q-6 12 2 10 L3 3', steel, 2.6),
      rect(-14, -11, 62, 5.5, 2.5, steel),
      rect(-8, -20, 26, 6, 3, steel),
      rect(-4, -15, 4, 5, 0, steel),
      rect(11, -15, 4, 5, 0, steel),
      line('M-12 -5 L-16 3', '#8b93a3', 3.4),
      rect(42, -15, 3.5, 6, 1, steel),
    ],
    place,
  );

const ring = circle(48, 11, 7.5, 'none', { stroke: '#8b93a3', width: 5 });
/** A pendant for a weapon: an emblem on a steel disc. */
const pendant = (emblem: string, colour: string) =>
  [ring, circle(48, 56, 39, '#4f5a70'), circle(48, 54, 38, '#aab4c4'), circle(48, 54, 31, colour), emblem].join('');

const knight = [
  path('M48 24 Q58 8 76 20 Q66 22 60 32Z', '#e8413a'),
  path('M28 50 Q28 28 48 28 Q68 28 68 50 V66 Q60 80 48 82 Q36 80 28 66Z', '#dfe6ee'),
  path('M48 28 Q68 28 68 50 V66 Q60 80 48 82Z', '#b7c2d0'),
  path('M32 48 H64 V55 H52 V72 H44 V55 H32Z', '#2b3040'),
].join('');
export const pendants = {
  rose: pendant(emoji('rose', 48, 54, 54), '#ffe3ea'),
  shark: pendant(emoji('shark', 48, 54, 56), '#7fd0ef'),
  fox: pendant(emoji('fox', 48, 55, 52), '#d8f0c0'),
  knight: pendant(knight, '#4a63b8'),
  skullKing: pendant(emoji('skull', 48, 60, 48) + emoji('crown', 48, 33, 34), '#5a3f86'),
  die: pendant(emoji('game-die', 48, 54, 50), '#ffc83d'),
};

/** A short rifle with a curved magazine, 84 wide, with its middle at 0, 0. */
const carbine = (colour: string, place: Place) =>
  group(
    [
      path('M-42 -6 L-24 -7 V5 L-30 5 L-42 12Z', colour),
      rect(-26, -7, 18, 5, 1, colour),
      rect(-10, -10, 30, 13, 2, colour),
      rect(20, -8, 14, 9, 2, colour),
      rect(34, -6, 12, 4, 1, colour),
      path('M-6 2 H1 L-3 15 H-11Z M6 3 H15 Q16 12 21 18 L13 21 Q6 13 6 3Z', colour),
      path('M-4 -15 H12 V-11 H-4Z M26 -13 H29 V-8 H26Z', colour),
    ],
    place,
  );
/** A tag with a rifle, in the rifle's colour. */
export const rifleTag = (colour: string, emblem = '') =>
  [
    ring,
    rect(4, 22, 88, 66, 16, darker(colour, 0.35)),
    rect(4, 20, 88, 64, 16, colour),
    rect(10, 26, 76, 52, 11, 'none', { stroke: lighter(colour, 0.5), width: 3 }),
    emblem,
    carbine('#fffaf0', { x: 47, y: 52, scale: 0.84, rotate: -10 }),
  ].join('');

export const drone = [
  line('M48 46 L16 26 M48 46 L80 26 M48 50 L14 66 M48 50 L82 66', '#5b6475', 6),
  ...[
    [16, 23, 15],
    [80, 23, 15],
    [14, 62, 14],
    [82, 62, 14],
  ].map(([x, y, r]) => ellipse(x, y, r, 5, '#7cc7f5') + rect(x - 3, y - 2, 6, 9, 2, '#2f374c')),
  rect(28, 34, 40, 28, 13, '#f3f6fa'),
  rect(28, 48, 40, 14, 7, '#cdd7e3'),
  circle(48, 64, 11, '#2f374c'),
  circle(48, 64, 6, '#5cb6e0'),
  circle(38, 43, 3, '#f0453a'),
].join('');

export const toyCar = [
  line('M62 24 L82 7', '#8b93a3', 5),
  circle(82, 8, 5.5, '#f0453a'),
  rect(14, 18, 62, 34, 12, '#3a4257'),
  circle(31, 35, 9.5, '#ffc83d'),
  circle(59, 35, 9.5, '#5cb6e0'),
  emoji('racing-car', 48, 52, 98),
].join('');

const cracks = (x: number, y: number, size: number, colour = '#fff') =>
  group(
    line(
      'M0 0 L-9 -12 L-7 -22 M0 0 L12 -8 L15 -20 L24 -24 M0 0 L10 12 L8 24 M0 0 L-14 6 L-18 18 M0 0 L20 4 M-9 -12 L-20 -12',
      colour,
      2.6,
    ),
    { x, y, scale: size / 48 },
  );
export const brokenPhone = group(
  [
    path('M-17 -44 H8 L14 -34 L27 -26 V34 Q27 44 17 44 H-17 Q-27 44 -27 34 V-34 Q-27 -44 -17 -44Z', '#3a4257'),
    path('M-21 -34 H5 L10 -27 L21 -19 V30 H-21Z', '#7d93ad'),
    path('M-21 -34 H5 L10 -27 L18 -21 L-21 10Z', '#a9bdd3'),
    circle(0, 37, 3.5, '#7d93ad'),
    cracks(2, -4, 52),
  ],
  { x: 48, y: 48, rotate: -12 },
);
export const brokenCamera = [emoji('camera', 48, 50, 96, { '#321B41': '#5a4a55' }), cracks(48, 54, 40)].join('');

export const purifier = [
  rect(20, 6, 46, 84, 10, '#d5e2ec'),
  rect(20, 6, 46, 80, 10, '#fbfdff'),
  rect(27, 13, 32, 34, 6, '#bfe9ff'),
  path('M27 28 Q35 22 43 28 T59 28 V41 Q59 47 53 47 H33 Q27 47 27 41Z', '#2fa3e6'),
  path('M60 54 H80 Q86 54 86 60 V66 H78 V62 H60Z', '#8b93a3'),
  emoji('droplet', 82, 77, 20),
  circle(35, 58, 4, '#4fc46a'),
  circle(47, 58, 4, '#ffc83d'),
  line('M32 72 H54', '#c3d3df', 4),
].join('');

/** Against dust: a white cup with its valve, and loops for the ears. */
export const mask = [
  ellipse(15, 48, 12, 19, 'none', { stroke: '#5b8fd0', width: 5 }),
  ellipse(81, 48, 12, 19, 'none', { stroke: '#5b8fd0', width: 5 }),
  path('M20 30 Q34 28 48 17 Q62 28 76 30 Q80 58 66 72 Q56 82 48 83 Q40 82 30 72 Q16 58 20 30Z', '#b9c8d8'),
  path('M20 30 Q34 28 48 17 Q62 28 76 30 Q79 54 66 67 Q56 77 48 78 Q40 77 30 67 Q17 54 20 30Z', '#fbfdff'),
  line('M22 44 Q48 36 74 44 M27 62 Q48 70 69 62', '#c9d6e3', 3.4),
  circle(48, 52, 12, '#5b8fd0'),
  line('M42 49 H54 M42 55 H54', '#e4f0ff', 3.4),
].join('');

export const torch = group(
  [
    path('M-8 -4 H8 L5 46 H-5Z', '#8d5431'),
    path('M-8 -4 H0 V46 H-5Z', '#b9784a'),
    rect(-13, -10, 26, 14, 5, '#5f3c27'),
    emoji('fire', 0, -28, 54),
  ],
  { x: 42, y: 50, rotate: 16 },
);

export const dryBag = [
  line('M20 22 Q4 40 16 74', '#2a4f7a', 5),
  path('M22 26 H74 L80 82 Q80 92 70 92 H26 Q16 92 16 82Z', '#2f86d8'),
  path('M22 26 H40 L34 92 H26 Q16 92 16 82Z', '#62adf0'),
  rect(18, 8, 60, 20, 9, '#1f5c9c'),
  line('M24 18 H72', '#7cc7f5', 4),
  rect(40, 4, 16, 28, 4, '#ffc83d'),
  emoji('droplet', 52, 62, 34, { '#26C9FC': '#eaf8ff' }),
].join('');

export const jerrycan = [
  path('M26 14 H60 L84 36 V84 Q84 92 76 92 H20 Q12 92 12 84 V28 Q12 14 26 14Z', '#b5322e'),
  path('M26 14 H60 L84 36 V80 Q84 88 76 88 H20 Q12 88 12 80 V28 Q12 14 26 14Z', '#ee4b3c'),
  rect(22, 22, 30, 9, 4.5, '#fbe3d8'),
  path('M66 22 L78 10 L90 22 L80 33Z', '#3a4257'),
  line('M26 46 L68 78 M68 46 L26 78', '#b5322e', 7),
  circle(47, 62, 15, '#ffc83d'),
  emoji('fire', 47, 61, 22),
].join('');

export const clippers = group(
  [
    path('M-44 6 L28 -4 Q45 -5 46 6 L40 6 Q36 3 28 4 L-44 12Z', '#c6ced9'),
    path('M-44 8 L28 18 Q45 19 46 8 L40 8 Q36 12 28 10 L-44 14Z', '#8b93a3'),
    rect(24, -16, 7, 36, 3, '#5b6475'),
    path('M36 -15 L-32 -38 Q-44 -40 -42 -28 L32 -6Z', '#e8483a'),
    line('M-30 -30 L10 -17', '#ffb3a3', 4),
    circle(-36, 10, 4, '#fff'),
  ],
  { x: 47, y: 55, rotate: -16, scale: 0.96 },
);
