import { circle, ellipse, emoji, group, line, path, rect } from '../kit.ts';
import { star } from './marks.ts';

/** Half out of its red skin. */
export const sausage = group(
  [
    rect(-47, -12, 70, 24, 12, '#f59a8c'),
    line('M-36 -5 H-12', '#ffc9bd', 5),
    path(
      'M-6 -14 Q-16 -26 -24 -20 Q-14 -16 -6 -4 Q-18 4 -26 18 Q-14 20 -6 14 H34 Q42 8 42 0 Q42 -8 34 -14Z',
      '#d8342f',
    ),
    path('M8 -14 H26 V14 H8 Q13 0 8 -14Z', '#ffd45e'),
    path('M40 -4 L50 -9 V9 L40 4Z', '#d8342f'),
    rect(38, -6, 5, 12, 2, '#8b93a3'),
  ],
  { x: 48, y: 48, rotate: -38, scale: 0.98 },
);

const strip = (x: number, turn: number, colour: string) =>
  group(
    [
      path(
        'M-10 -36 Q-2 -42 9 -36 Q14 -20 9 -8 Q14 8 10 22 Q12 36 4 40 Q-8 42 -11 32 Q-6 16 -11 4 Q-15 -16 -10 -36Z',
        colour,
      ),
      line('M-2 -30 Q3 -16 -1 -4 M3 6 Q-2 18 1 32', '#d98a5c', 3.4),
      circle(4, -20, 1.8, '#f3d9a8'),
      circle(-5, 12, 1.8, '#f3d9a8'),
    ],
    { x, y: 48, rotate: turn },
  );
export const jerky = strip(26, -16, '#7a2f22') + strip(70, 16, '#7a2f22') + strip(48, 2, '#a3452f');

export const seaRice = [
  emoji('cooked-rice', 48, 52, 92),
  line('M24 30 q4 -12 12 -6 q8 8 14 -2', '#f58a8a', 8),
  line('M48 38 q8 -14 16 -6 q6 6 10 0', '#e86a78', 8),
  line('M38 16 q8 -8 14 0', '#f58a8a', 7),
].join('');

export const cupNoodles = [
  path('M14 28 L66 4 Q74 2 76 10 L78 24Z', '#dfe6ee'),
  line('M22 28 q6 -9 12 0 q6 -9 12 0 q6 -9 12 0 q6 -9 12 0', '#ffd45e', 6),
  path('M14 30 H82 L74 86 Q73 92 66 92 H30 Q23 92 22 86Z', '#fbfdff'),
  path('M16 44 H80 L76 74 H20Z', '#ee4b3c'),
  rect(10, 27, 76, 9, 4.5, '#dbe5ee'),
  circle(48, 59, 12, '#ffd45e'),
  line('M42 59 q3 -5 6 0 q3 5 6 0', '#b5561c', 3),
].join('');

const heart = 'M48 88 Q4 58 6 32 Q10 8 32 10 Q44 12 48 24 Q52 12 64 10 Q86 8 90 32 Q92 58 48 88Z';
export const pralines = [
  path(heart, '#d8344a', { stroke: '#d8344a', width: 5 }),
  group(path(heart, '#ffe9d0'), { x: 5, y: 4, scale: 0.9 }),
  ...[
    [29, 30, '#6a3a22'],
    [66, 30, '#8d5431'],
    [48, 43, '#5a2a1c'],
    [32, 54, '#8d5431'],
    [64, 54, '#6a3a22'],
    [48, 68, '#7a4c30'],
  ].map(
    ([x, y, colour]) =>
      circle(Number(x), Number(y), 10, String(colour)) +
      line(`M${Number(x) - 4} ${Number(y) - 2} q4 -5 8 0`, '#f3c9a0', 2.6),
  ),
].join('');

export const cards = [
  group(rect(-25, -36, 50, 72, 7, '#c9d6e2') + rect(-25, -37, 50, 71, 7, '#fff') + emoji('heart-suit', -7, -13, 27), {
    x: 30,
    y: 50,
    rotate: -16,
  }),
  group(rect(-25, -36, 50, 72, 7, '#c9d6e2') + rect(-25, -37, 50, 71, 7, '#fff') + emoji('spade-suit', 0, -2, 36), {
    x: 62,
    y: 50,
    rotate: 12,
  }),
].join('');

const jade = { light: '#b9f0cf', mid: '#7fd3a0', dark: '#4aa575' };
/** The emperor's: a beast on a block of jade, one corner mended with gold. */
export const imperialSeal = [
  emoji('dragon', 48, 29, 60, {
    '#00D26A': jade.mid,
    '#008463': jade.dark,
    '#F70A8D': '#ffc02e',
    '#FCD53F': jade.light,
  }),
  rect(10, 53, 76, 26, 4, jade.mid),
  rect(10, 53, 76, 9, 4, jade.light),
  path('M66 79 L86 62 V79Z', '#ffc02e'),
  rect(10, 78, 76, 14, 3, '#e2403a'),
].join('');

const parchment = 'M8 20 L40 10 L66 18 L60 32 L72 42 L60 54 L70 66 L58 84 L36 78 L8 88Z';
export const tornMap = [
  path(parchment, '#f0cf94'),
  path('M40 10 L66 18 L60 32 L72 42 L60 54 L70 66 L58 84 L36 78Z', '#e0b673'),
  path('M14 30 Q26 22 32 32 Q28 44 16 42Z', '#8fc27a'),
  line('M18 72 q8 -14 18 -12 M42 56 q4 -6 4 -12', '#a3552f', 4),
  line('M42 26 L54 38 M54 26 L42 38', '#e2403a', 6),
  path('M80 22 L92 18 L90 34 L82 36Z M82 60 L94 64 L86 76Z', '#f0cf94'),
].join('');

const rust = emoji('old-key', 48, 48, 96, { '#F9C23C': '#a8623a', '#FFB02E': '#8f4e2c', '#FF9F2E': '#6e3a22' });
export const rustyKey = [
  rust,
  circle(32, 22, 4, '#e08a4a'),
  circle(60, 58, 3.4, '#e08a4a'),
  circle(24, 40, 3, '#d9773a'),
  circle(48, 44, 2.6, '#5a2f1c'),
].join('');

export const toyDragon = [
  emoji('dragon', 48, 40, 82, { '#00D26A': '#f2603e', '#008463': '#b5322e', '#F70A8D': '#ffc83d' }),
  rect(8, 76, 80, 9, 4, '#3b8fd1'),
  circle(24, 87, 8, '#ffc83d', { stroke: '#c9781a', width: 3 }),
  circle(72, 87, 8, '#ffc83d', { stroke: '#c9781a', width: 3 }),
].join('');

export const smellySocks = [
  emoji('socks', 48, 56, 80, { '#46A4FB': '#a8a45c', '#3F5FFF': '#77743a', '#F9C23C': '#d3cb8a' }),
  line('M18 24 q-7 -6 0 -11 q6 -5 0 -10 M44 14 q-6 -5 0 -10 M84 32 q-7 -6 0 -11 q6 -5 0 -10', '#7fb53a', 4.6),
].join('');

const stone = path('M10 56 Q6 26 34 16 Q64 4 82 26 Q96 50 82 74 Q62 92 34 86 Q14 80 10 56Z', '#a89a88');
const stoneFace = path('M16 54 Q14 30 36 22 Q62 12 77 30 Q88 50 76 68 Q58 82 36 78 Q18 72 16 54Z', '#c9bba6');
export const trilobite = [
  stone,
  stoneFace,
  group(
    [
      ellipse(0, 2, 19, 29, '#6a5442'),
      path('M-19 -6 Q-18 -30 0 -30 Q18 -30 19 -6 Q0 -14 -19 -6Z', '#8a6f57'),
      line('M-17 2 Q0 -5 17 2 M-17 10 Q0 3 17 10 M-14 18 Q0 11 14 18 M-9 25 Q0 20 9 25', '#c9a988', 3),
      line('M0 -10 V28', '#c9a988', 3),
      circle(-9, -17, 3, '#2b2018'),
      circle(9, -17, 3, '#2b2018'),
    ],
    { x: 47, y: 49, rotate: 18 },
  ),
].join('');
export const seaLizard = [
  path('M4 50 Q4 18 36 10 Q70 2 88 26 Q100 56 82 80 Q58 94 30 86 Q6 78 4 50Z', '#5f6878'),
  path('M10 50 Q10 24 38 16 Q68 8 83 29 Q93 55 77 75 Q56 88 33 80 Q12 73 10 50Z', '#8a94a4'),
  path('M12 46 Q36 40 50 26 Q68 18 80 32 Q84 48 70 52 L16 54 Q10 52 12 46Z', '#fbf3e0'),
  path('M18 62 L66 56 Q78 56 78 64 Q64 74 44 72 Q26 72 18 68Z', '#f0e2c4'),
  path(
    'M20 53 L24 61 L28 53Z M32 53 L36 61 L40 53Z M44 52 L48 60 L52 52Z M27 62 L30 55 L34 61Z M39 61 L42 54 L46 60Z',
    '#fff',
  ),
  circle(62, 36, 7, '#4f5663'),
  circle(30, 46, 2.4, '#4f5663'),
].join('');

export const wealthGod = [
  path('M12 92 Q12 56 48 54 Q84 56 84 92Z', '#d8342f'),
  path('M40 56 H56 V92 H40Z', '#ffc02e'),
  rect(4, 22, 88, 9, 4.5, '#c42a28'),
  circle(6, 26, 6, '#ffc02e'),
  circle(90, 26, 6, '#ffc02e'),
  circle(48, 40, 22, '#ffdc7a'),
  path('M26 34 Q26 4 48 4 Q70 4 70 34 Q48 24 26 34Z', '#d8342f'),
  star(48, 17, 8, 4, 5, '#ffc02e', 2),
  line('M37 40 q3 -4 6 0 M53 40 q3 -4 6 0', '#3a2415', 3),
  path('M34 48 Q42 44 48 48 Q54 44 62 48 Q60 68 48 74 Q36 68 34 48Z', '#3a2415'),
  path('M43 51 Q48 56 53 51Z', '#fff'),
  path('M30 80 Q38 84 48 84 Q58 84 66 80 Q66 93 48 94 Q30 93 30 80Z', '#ffe58a'),
  ellipse(48, 80, 9, 8, '#fff3b8'),
].join('');

export const invitation = [
  path('M10 30 L48 6 L86 30 V50 H10Z', '#a82a30'),
  rect(18, 14, 60, 50, 4, '#fff8e6'),
  line('M28 26 H68 M34 36 H62', '#e0b04a', 4),
  path('M10 34 L48 62 L86 34 V82 Q86 88 80 88 H16 Q10 88 10 82Z', '#dc3a3c'),
  line('M13 86 L40 58 M83 86 L56 58', '#a82a30', 3),
  circle(48, 62, 14, '#ffc02e'),
  star(48, 62, 8, 3.8, 5, '#fff3b8', 2),
].join('');

export const kingCrab = [
  line(
    'M32 58 L12 48 L4 62 M32 66 L14 64 L8 80 M36 74 L22 78 L20 92 M64 58 L84 48 L92 62 M64 66 L82 64 L88 80 M60 74 L74 78 L76 92',
    '#8f2348',
    6,
  ),
  line('M34 50 L18 36 M62 50 L78 36', '#8f2348', 8),
  path('M18 40 Q2 34 8 16 L16 26 L22 14 Q32 26 18 40Z M78 40 Q94 34 88 16 L80 26 L74 14 Q64 26 78 40Z', '#b82f58'),
  star(48, 60, 28, 23, 11, '#8f2348', 4),
  ellipse(48, 59, 23, 20, '#c93a62'),
  ...[
    [36, 52],
    [48, 68],
    [60, 52],
    [36, 64],
    [60, 64],
  ].map(([x, y]) => circle(x, y, 3, '#f58aa5')),
  circle(42, 56, 3.6, '#1c1c1c'),
  circle(54, 56, 3.6, '#1c1c1c'),
  emoji('crown', 48, 27, 34),
].join('');

export const sparrow = [
  path('M66 50 L94 34 L90 52 L70 64Z', '#6e4428'),
  line('M42 78 V90 M54 78 V90 M36 91 H46 M48 91 H58', '#d98319', 4),
  ellipse(50, 58, 30, 24, '#b57a48'),
  path('M22 58 Q28 82 52 82 Q66 82 74 72 Q46 76 34 52Z', '#f6e3c6'),
  circle(32, 34, 21, '#f6e3c6'),
  path('M12 30 Q14 10 34 12 Q54 14 53 38 Q34 22 12 30Z', '#7d4a28'),
  path('M13 36 L0 40 L13 45Z', '#3a4257'),
  circle(25, 35, 3.8, '#1c1c1c'),
  circle(38, 43, 5, '#4a3020'),
  path('M44 52 Q70 44 82 60 Q66 74 50 66Z', '#7d4a28'),
  line('M54 58 Q64 54 74 60', '#f6e3c6', 3.6),
].join('');

export const wildcat = emoji('cat', 48, 48, 96, { '#D3883E': '#5c5550', '#F3AD61': '#9a9088', '#FFDEA7': '#ddd5cc' });

export const waterMonkey = [
  emoji('monkey', 48, 42, 84, {
    '#6D4534': '#2f7f78',
    '#E39D89': '#bfe8c8',
    '#FF8687': '#8fd0b0',
    '#BB1D80': '#1f5c58',
  }),
  path('M2 70 Q12 58 22 70 T42 70 T62 70 T82 70 Q90 62 94 70 V88 Q94 92 88 92 H8 Q2 92 2 88Z', '#3fa3e0'),
  line('M10 80 q6 -6 12 0 M44 82 q6 -6 12 0 M74 80 q6 -6 12 0', '#bfe9ff', 4),
].join('');

export const rope = emoji('knot', 48, 48, 96, { '#00A6ED': '#e0b06a', '#1345B7': '#9a6a36' });
export const storePoints = [
  circle(48, 51, 42, '#3d6fc4'),
  circle(48, 47, 41, '#6aa5f2'),
  circle(48, 47, 32, '#cfe6ff'),
  path('M30 40 H66 L70 68 H26Z', '#3d6fc4', { stroke: '#3d6fc4', width: 4 }),
  path('M38 42 Q38 26 48 26 Q58 26 58 42', 'none', { stroke: '#3d6fc4', width: 5 }),
  star(48, 54, 10, 4.6, 5, '#ffe07a', 2),
].join('');
