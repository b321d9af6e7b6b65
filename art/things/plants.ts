import { circle, darker, ellipse, emoji, group, lighter, line, path, rect, round } from '../kit.ts';
import { star } from './marks.ts';

const leaf = (x: number, y: number, size: number, rotate: number, colour = '#4fae5a') =>
  group(path('M0 0 Q-9 -12 0 -26 Q9 -12 0 0Z', colour) + line('M0 -3 V-18', darker(colour), 1.6), {
    x,
    y,
    rotate,
    scale: size / 26,
  });

export const ginseng = [
  leaf(48, 28, 32, -62),
  leaf(48, 28, 32, 62),
  leaf(48, 28, 28, 0, '#3f9a50'),
  circle(38, 12, 5, '#e8413a'),
  circle(58, 12, 5, '#e8413a'),
  line('M36 46 Q18 46 12 62 M60 46 Q78 48 84 64 M36 72 Q32 86 16 92 M60 72 Q64 86 80 92', '#dfae66', 8),
  line('M12 62 L8 72 M84 64 L90 72 M31 82 L20 80 M65 82 L76 78', '#dfae66', 3.6),
  path('M36 30 Q48 22 60 30 Q70 42 66 54 Q74 70 64 82 Q54 82 48 72 Q42 82 32 82 Q22 70 30 54 Q26 42 36 30Z', '#f0c983'),
  line('M34 42 H48 M50 51 H63 M33 61 H45', '#cf9a50', 3.4),
].join('');

export const angelica = [
  line(
    'M34 50 Q28 70 14 84 M40 54 Q38 74 30 92 M48 54 V92 M56 54 Q58 74 68 92 M62 50 Q70 68 84 82 M36 66 L24 72 M60 66 L74 70',
    '#a9743f',
    5,
  ),
  path('M26 22 Q48 6 70 22 Q76 44 62 60 H34 Q20 44 26 22Z', '#bf8a50'),
  ellipse(48, 20, 21, 9, '#e6bd85'),
  ellipse(48, 20, 12, 5, '#c9975a'),
  line('M28 36 Q48 44 68 36 M30 47 Q48 55 66 47', '#95622f', 3),
].join('');

export const goji = [
  line('M16 14 Q46 18 82 42', '#8a5a34', 5),
  leaf(36, 18, 30, 20),
  leaf(60, 28, 30, 50),
  leaf(24, 16, 24, -40),
  ...[
    [22, 40, 10],
    [40, 50, 0],
    [58, 58, -6],
    [76, 66, -12],
    [34, 76, 8],
    [56, 84, 0],
  ].map(([x, y, turn]) =>
    group(
      line('M0 -14 V-22', '#6f9a45', 3) + ellipse(0, 0, 8.5, 13, '#ee3f30') + ellipse(-2.5, -4, 2.2, 4.5, '#ff9b86'),
      { x, y, rotate: turn, scale: 0.95 },
    ),
  ),
].join('');

const petals = (x: number, y: number, count: number, r: number, wide: number, colour: string, turn = 0) =>
  Array.from({ length: count }, (_, i) =>
    group(ellipse(0, -r * 0.6, wide, r * 0.42, colour), { x, y, rotate: turn + (i * 360) / count }),
  ).join('');

export const chrysanthemum = [
  leaf(24, 86, 30, -50),
  leaf(72, 86, 30, 50),
  petals(48, 46, 16, 42, 6, '#f5a51d'),
  petals(48, 46, 14, 32, 5.5, '#ffc93a', 12),
  petals(48, 46, 10, 21, 4.6, '#ffe27a'),
  circle(48, 46, 6, '#f5a51d'),
].join('');

export const bambooShoot = [
  path('M48 2 Q82 44 78 78 Q64 92 48 92 Q32 92 18 78 Q14 44 48 2Z', '#f5e6b8'),
  path('M19 68 Q34 66 48 40 Q62 66 77 68 Q74 76 48 80 Q22 76 19 68Z', '#a9c05a'),
  path('M18 66 Q16 40 48 2 Q80 40 78 66 Q62 62 48 44 Q34 62 18 66Z', '#a8743f'),
  path('M22 44 Q28 26 48 2 Q68 26 74 44 Q60 42 48 24 Q36 42 22 44Z', '#6f9a45'),
  path('M48 2 Q58 14 63 23 Q54 20 48 14 Q42 20 33 23 Q38 14 48 2Z', '#c98f52'),
  line('M26 82 Q48 90 70 82', '#d9c084', 3),
].join('');

export const cordyceps = [
  path('M50 46 Q46 22 62 4 Q66 24 60 46Z', '#6a4a2c'),
  line('M55 40 Q54 24 61 10', '#9a7345', 3),
  ...[
    [16, 72],
    [25, 66],
    [34, 61],
    [44, 58],
    [54, 57],
    [64, 60],
    [73, 66],
  ].map(([x, y]) => ellipse(x, y, 8, 12, '#e8b04a', { stroke: '#c98a2a', width: 2 })),
  line('M22 78 V86 M32 74 V82 M44 71 V79 M56 71 V79 M66 74 V82', '#c98a2a', 4),
  circle(81, 72, 10, '#c2702a'),
  circle(84, 69, 2.2, '#3a2415'),
].join('');

/** A fruit that looks like a small child. */
export const childFruit = [
  leaf(48, 20, 34, -68),
  leaf(48, 20, 34, 68),
  line('M48 4 V20', '#6f9a45', 5),
  ellipse(48, 70, 25, 20, '#f7cf6a'),
  ellipse(24, 64, 8, 6, '#f7cf6a', { rotate: -30 }),
  ellipse(72, 64, 8, 6, '#f7cf6a', { rotate: 30 }),
  ellipse(36, 88, 9, 6, '#f0bb4c'),
  ellipse(60, 88, 9, 6, '#f0bb4c'),
  circle(48, 38, 23, '#ffe093'),
  circle(40, 37, 3, '#5f3c27'),
  circle(56, 37, 3, '#5f3c27'),
  line('M42 45 Q48 51 54 45', '#5f3c27', 2.8),
  circle(34, 44, 4, '#ffab7a'),
  circle(62, 44, 4, '#ffab7a'),
].join('');

export const lingzhi = [
  path('M42 46 Q46 70 36 90 H56 Q62 70 58 46Z', '#7a2f1e'),
  path('M4 46 Q6 14 48 14 Q90 14 92 46 Q88 58 68 56 Q58 54 48 56 Q38 54 28 56 Q8 58 4 46Z', '#b5402a'),
  path('M16 42 Q20 22 48 22 Q76 22 80 42 Q64 48 48 46 Q32 48 16 42Z', '#dc6a3a'),
  path('M30 38 Q34 28 48 28 Q62 28 66 38 Q56 42 48 40 Q40 42 30 38Z', '#f2a056'),
  line('M6 50 Q26 62 48 58 Q70 62 90 50', '#ffe0ac', 5),
].join('');

export const musk = [
  line('M56 14 q10 -8 4 -12 M70 20 q12 -6 8 -14', '#b98ae0', 4),
  path('M20 40 Q28 16 50 20 Q80 22 80 52 Q80 82 48 84 Q14 82 16 54Z', '#7d5233'),
  line('M20 62 L14 66 M32 78 L28 84 M50 82 V88 M68 76 L72 82 M78 62 L84 65 M80 46 L86 45', '#7d5233', 4),
  line('M28 60 L24 68 M42 68 L40 76 M58 68 L60 76 M70 58 L74 66', '#a9784c', 3),
  ellipse(48, 38, 18, 11, '#3a2318'),
  ...[
    [40, 38],
    [48, 35],
    [56, 39],
    [48, 42],
  ].map(([x, y]) => circle(x, y, 4.5, '#c9632a')),
].join('');

export const peonyRoot = [
  ...[-15, 0, 15].map(x =>
    group(rect(-7, -42, 14, 80, 6, x ? '#e3bfa6' : '#efd0bd') + ellipse(0, -38, 7, 4.5, '#fff7ef'), {
      x: 40 + x,
      y: 48,
      rotate: 24 + x,
    }),
  ),
  petals(62, 62, 7, 32, 12, '#f58aa5'),
  petals(62, 62, 7, 25, 10, '#ffc3d2', 25),
  petals(62, 62, 5, 16, 8, '#fff0f4'),
  circle(62, 62, 6, '#ffc83d'),
].join('');

export const astragalus = [
  ...[-30, -10, 10, 30].map(turn =>
    group(
      rect(-8, -44, 16, 88, 7, '#a66f35') + rect(-5, -41, 10, 82, 5, '#f7df95') + line('M0 -34 V34', '#d9a94e', 3),
      {
        x: 48,
        y: 48,
        rotate: turn,
      },
    ),
  ),
  rect(28, 41, 40, 14, 6, '#e2403a'),
].join('');

export const poria = [
  path('M4 38 Q6 10 38 8 Q70 4 78 30 Q82 60 48 66 Q8 66 4 38Z', '#7c5638'),
  line('M12 28 L19 22 M34 9 L40 13 M14 50 L22 54', '#5c3c25', 3.4),
  path('M40 62 Q22 46 46 28 Q62 18 77 28 Q82 58 48 66Z', '#fbeedd'),
  ...[
    [34, 66],
    [60, 72],
    [78, 54],
  ].map(([x, y]) => rect(x - 12, y - 6, 25, 25, 3, '#d3b89c') + rect(x - 12, y - 9, 25, 20, 3, '#fffaf3')),
].join('');

export const appleCore = [
  path(
    'M26 20 Q48 30 70 20 Q74 32 60 42 Q54 52 60 62 Q74 70 68 84 Q48 92 28 84 Q22 70 36 62 Q42 52 36 42 Q22 32 26 20Z',
    '#fff0c4',
  ),
  path(
    'M24 22 Q34 10 48 18 Q62 10 72 22 Q62 34 48 28 Q34 34 24 22Z M26 80 Q48 68 70 80 Q62 94 48 88 Q34 94 26 80Z',
    '#ee3f30',
  ),
  line('M48 18 Q48 8 56 3', '#7a4c30', 5),
  ellipse(44, 52, 3, 5.5, '#6a3a22'),
  ellipse(53, 54, 3, 5.5, '#6a3a22'),
].join('');

export const bananaPeel = [
  path('M42 10 H54 L58 36 Q86 44 92 76 Q72 74 58 58 Q60 78 48 90 Q36 78 38 58 Q24 74 4 76 Q10 44 38 36Z', '#ffd23a'),
  path('M40 40 Q20 50 10 70 Q26 66 38 52Z M56 40 Q76 50 86 70 Q70 66 58 52Z', '#fff3b5'),
  path('M42 4 H54 V14 H42Z', '#7a5a2a', { stroke: '#7a5a2a', width: 3 }),
  line('M48 52 V76', '#d99a1c', 4),
  ellipse(30, 62, 3.5, 2, '#a3701c'),
  ellipse(68, 52, 3.5, 2, '#a3701c'),
].join('');

export const yam = group(
  [
    rect(-40, -13, 78, 26, 12, '#b98a58'),
    ellipse(-34, 0, 8, 13, '#fffaf0'),
    ellipse(-34, 0, 4, 8, '#efe2c8'),
    line('M-14 -4 V-9 M2 6 V10 M16 -5 V-9 M26 5 V9 M-6 8 L-8 17 M10 -11 L12 -19 M22 10 L24 19', '#7f5630', 3),
  ],
  { x: 48, y: 48, rotate: -38 },
);
export const pumpkin = [
  path('M44 26 Q42 12 54 8 L58 14 Q52 18 54 28Z', '#4f8f3f'),
  ellipse(24, 56, 18, 28, '#e0701c'),
  ellipse(72, 56, 18, 28, '#e0701c'),
  ellipse(36, 56, 16, 31, '#f58a2a'),
  ellipse(60, 56, 16, 31, '#f58a2a'),
  ellipse(48, 56, 12, 32, '#ffa64a'),
].join('');
export const millet = [
  line('M34 92 Q38 40 56 22', '#7fae3f', 5),
  path('M38 66 Q14 52 10 30 Q34 38 40 54Z M40 74 Q62 74 76 86 Q56 92 38 82Z', '#8fc04f'),
  line('M54 22 Q76 12 80 58', '#d98a1c', 20),
  ...[
    [56, 22],
    [65, 20],
    [73, 26],
    [78, 35],
    [80, 45],
    [81, 55],
    [68, 30],
    [71, 40],
    [74, 50],
    [76, 62],
  ].map(([x, y]) => circle(x, y, 5.4, '#ffce4a')),
].join('');
export const barley = emoji('sheaf-of-rice', 48, 48, 96, { '#F3AD61': '#e8a02a' });

/** A paper bag of seeds with the crop on it. */
export const seeds = (crop: string, colour: string) =>
  [
    path('M18 18 H78 L84 86 Q48 94 12 86Z', darker(colour, 0.18)),
    path('M18 18 H78 L82 80 Q48 88 14 80Z', colour),
    rect(16, 6, 64, 17, 4, lighter(colour, 0.35)),
    line('M22 23 H74', darker(colour, 0.3), 3),
    circle(48, 56, 33, '#fffaf0'),
    group(crop, { x: 18.2, y: 26.2, scale: 0.62 }),
  ].join('');
export const potato = emoji('potato', 48, 48, 96);
export const corn = emoji('ear-of-corn', 48, 48, 96);
export const sweetPotato = emoji('roasted-sweet-potato', 48, 48, 96);
export const tomato = emoji('tomato', 48, 48, 96);

export const starfish = [
  star(48, 51, 42, 20, 5, '#f5793a', 10, 12),
  star(48, 51, 26, 11, 5, '#ffa868', 5, 12),
  ...Array.from({ length: 5 }, (_, i) =>
    [14, 24, 33].map(r => {
      const a = ((i * 72 - 78) * Math.PI) / 180;
      return circle(Math.round(48 + r * Math.cos(a)), Math.round(51 + r * Math.sin(a)), 2.6, '#d9501c');
    }),
  ).flat(),
].join('');
export const toyStarfish = [
  line('M82 56 H92', '#8b93a3', 6),
  circle(90, 48, 5.5, 'none', { stroke: '#8b93a3', width: 4 }),
  circle(90, 63, 5.5, 'none', { stroke: '#8b93a3', width: 4 }),
  star(46, 52, 38, 23, 5, '#8a5ee0', 14),
  star(46, 51, 35, 21, 5, round('#c9a8ff', '#a57cf2'), 9),
  circle(36, 48, 5.5, '#fff'),
  circle(56, 48, 5.5, '#fff'),
  circle(37, 49, 3, '#241f4a'),
  circle(55, 49, 3, '#241f4a'),
  path('M37 58 Q46 62 55 58 Q53 70 46 70 Q39 70 37 58Z', '#fff'),
].join('');
