import { circle, darker, ellipse, emoji, group, lighter, line, path, rect, round } from '../kit.ts';
import { star, twinkle } from './marks.ts';

const gold = { light: '#ffe58a', mid: '#ffc02e', dark: '#d98319' };

/** A plain hoop lying at a slant. */
const hoop = (colour: string, thick: number, shine = lighter(colour, 0.6), side = darker(colour, 0.25)) =>
  ellipse(48, 52, 37 - thick / 2 + 4, 32 - thick / 2 + 4, 'none', { stroke: side, width: thick }) +
  ellipse(48, 48, 37 - thick / 2 + 4, 32 - thick / 2 + 4, 'none', { stroke: colour, width: thick }) +
  line('M17 38 Q24 20 42 17', shine, thick * 0.3);

export const goldBangle = hoop(gold.mid, 10, gold.light, gold.dark);
export const emeraldBangle = [
  hoop('#1fa463', 19),
  line('M74 28 Q84 38 82 52', '#7fe0a8', 6),
  line('M26 74 Q36 80 50 79', '#5fd090', 5),
].join('');
/** Open, with two knobs and a bell. */
export const goldCuff = [
  line('M36 80 Q8 70 12 42 Q18 10 48 10 Q78 10 84 42 Q88 70 60 80', gold.dark, 15),
  line('M36 77 Q8 67 12 39 Q18 9 48 9 Q78 9 84 39 Q88 67 60 77', gold.mid, 13),
  ...[
    [15, 54],
    [13, 38],
    [21, 22],
    [35, 12],
    [61, 12],
    [75, 22],
    [83, 38],
    [81, 54],
  ].map(([x, y]) => circle(x, y, 3.4, gold.light)),
  circle(36, 78, 10, '#e8413a', { stroke: gold.light, width: 4 }),
  circle(60, 78, 10, '#e8413a', { stroke: gold.light, width: 4 }),
].join('');
/** Pale jade held by gold clasps. */
export const jadeBangle = [
  hoop('#bfe8c8', 13, '#fff'),
  ...[0, 120, 240].map(turn =>
    group(rect(-8, -44, 16, 19, 4, gold.mid) + rect(-2, -44, 4, 19, 0, gold.light), {
      x: 48,
      y: 49,
      rotate: turn,
      scale: [1, 0.9],
    }),
  ),
].join('');
export const jadeBeads = [
  line('M48 76 V84', '#e2574c', 4),
  path('M42 82 H54 L58 96 H38Z', '#e2574c'),
  ...Array.from({ length: 12 }, (_, i) => {
    const a = (i * Math.PI) / 6;
    const [x, y] = [Math.round(48 + 34 * Math.sin(a)), Math.round(41 - 31 * Math.cos(a))];
    return circle(x, y, 9, i % 3 ? '#46b87c' : '#8fdcae') + circle(x - 2.5, y - 3, 2.4, '#e6fff0');
  }),
  circle(48, 74, 7, gold.mid),
].join('');

export const diamondRing = emoji('ring', 48, 48, 96);
export const jadeRing = [
  ellipse(48, 62, 27, 26, 'none', { stroke: gold.dark, width: 9 }),
  ellipse(48, 60, 27, 26, 'none', { stroke: gold.mid, width: 8 }),
  ellipse(48, 26, 27, 19, gold.dark),
  ellipse(48, 24, 27, 19, gold.light),
  ellipse(48, 23, 21, 14, '#2aa866'),
  ellipse(42, 18, 9, 4.5, '#9becc0'),
].join('');

export const goldNecklace = [
  ...Array.from({ length: 15 }, (_, i) => {
    const t = i / 7 - 1;
    return circle(48 + t * 37, 62 - 52 * t * t + Math.abs(t) * 2, 5.6, i % 2 ? gold.mid : gold.light, {
      stroke: gold.dark,
      width: 1.6,
    });
  }),
  path('M48 58 L64 66 Q68 84 48 93 Q28 84 32 66Z', gold.mid, { stroke: gold.dark, width: 3 }),
  star(48, 75, 9, 4, 5, '#fff3b8', 2),
].join('');

const gem = (x: number, y: number, size: number, colour: string) =>
  group(
    [
      path('M-10 -3 L-5 -9 H5 L10 -3 L0 10Z', colour),
      path('M-10 -3 L-5 -9 H5 L10 -3Z', lighter(colour, 0.45)),
      path('M-4 -3 L0 -9 L4 -3 L0 10Z', lighter(colour, 0.25)),
    ],
    { x, y, scale: size / 20 },
  );
/** A box full of stones. */
export const jewelBox = [
  path('M12 34 Q14 6 48 6 Q82 6 84 34 L80 46 H16Z', '#7a2f5c'),
  path('M20 36 Q22 14 48 14 Q74 14 76 36Z', '#4a1c3d'),
  gem(28, 38, 26, '#e8413a'),
  gem(68, 38, 26, '#2f86d8'),
  gem(48, 32, 32, '#27b26a'),
  circle(38, 48, 6, '#fff7e6'),
  circle(58, 48, 6, '#fff7e6'),
  rect(10, 50, 76, 38, 7, '#a8447c'),
  rect(10, 50, 76, 8, 4, gold.mid),
  rect(40, 54, 16, 18, 4, gold.mid),
  circle(48, 62, 3.2, '#7a2f5c'),
].join('');

const earring = (x: number) =>
  line(`M${x} 14 q10 -10 10 4 q0 8 -10 8`, gold.dark, 3.6) +
  circle(x, 31, 8, gold.mid) +
  path(`M${x} 38 Q${x + 20} 66 ${x + 12} 80 Q${x} 92 ${x - 12} 80 Q${x - 20} 66 ${x} 38Z`, '#e2476b') +
  path(`M${x - 2} 50 Q${x - 12} 66 ${x - 8} 76`, 'none', { stroke: '#ffb3c4', width: 4 });
export const earrings = earring(25) + earring(70);

export const goldWatch = [
  emoji('watch', 48, 48, 96, { '#3F5FFF': '#a3552f', '#A4AEEB': '#ffc02e', '#5235A6': '#fff8e0' }),
  line('M48 48 V30 M48 48 L37 56', '#5f3c27', 5),
  circle(48, 48, 5, '#e2403a'),
].join('');

/** A bright pearl on a stand. */
export const orb = [
  path('M24 70 Q48 86 72 70 L78 90 H18Z', '#a3552f'),
  rect(14, 86, 68, 8, 4, '#6f3520'),
  circle(48, 42, 36, round([0, '#ffffff'], [0.55, '#bfe9ff'], [1, '#5aa9e8'])),
  path('M28 34 Q32 18 48 16', 'none', { stroke: '#fff', width: 6 }),
  path('M20 62 Q24 80 48 80 Q72 80 76 62 Q66 74 48 74 Q30 74 20 62Z', gold.mid),
].join('');

/** A lotus with a flame. */
export const lotusLamp = [
  emoji('fire', 48, 28, 50),
  path('M48 42 Q64 60 48 80 Q32 60 48 42Z', '#ffb3d1'),
  path('M26 46 Q50 54 46 82 Q22 76 26 46Z M70 46 Q46 54 50 82 Q74 76 70 46Z', '#f77fb0'),
  path('M6 56 Q36 56 46 82 Q16 86 6 56Z M90 56 Q60 56 50 82 Q80 86 90 56Z', '#e2568f'),
  path('M22 80 H74 Q70 92 48 92 Q26 92 22 80Z', '#2f9c68'),
].join('');

/** A sceptre with a head like a cloud. */
export const ruyi = [
  line('M28 32 Q48 34 50 52 Q54 74 78 80', '#2f9463', 15),
  line('M28 30 Q48 32 50 50 Q54 72 78 78', '#5cc492', 11),
  path('M30 48 Q10 54 6 38 Q-2 26 12 20 Q14 4 30 8 Q46 4 46 22 Q52 38 38 44 Q36 50 30 48Z', '#2f9463'),
  path('M30 44 Q14 48 11 36 Q4 26 16 22 Q18 9 29 13 Q41 9 41 23 Q46 35 35 39 Q34 45 30 44Z', '#8fe0b6'),
  circle(27, 28, 7, gold.mid),
  circle(79, 79, 9, '#8fe0b6', { stroke: '#2f9463', width: 3 }),
  line('M79 88 V92', '#e2574c', 5),
  line('M52 58 q8 -4 7 -9', gold.light, 4),
].join('');

export const dragonBall = (stars: number, colour: string) => {
  const rings: Record<number, [number, number, number][]> = {
    8: [
      [1, 0, 0],
      [7, 20, 0],
    ],
    9: [
      [1, 0, 0],
      [8, 21, 0],
    ],
    10: [
      [3, 9, 30],
      [7, 24, 0],
    ],
  };
  const places = rings[stars].flatMap(([count, r, turn]) =>
    Array.from({ length: count }, (_, i) => {
      const a = ((turn + (i * 360) / count) * Math.PI) / 180;
      return [48 + r * Math.sin(a), 50 - r * Math.cos(a)] as const;
    }),
  );
  return [
    circle(48, 48, 42, darker(colour, 0.3)),
    circle(48, 46, 41, round([0, lighter(colour, 0.5)], [0.6, colour], [1, darker(colour, 0.12)])),
    ...places.map(([x, y]) => star(x, y, 6.6, 3, 5, '#fff7d6', 1)),
    ellipse(32, 18, 11, 5, '#fff', { opacity: 0.75, rotate: -32 }),
    twinkle(80, 14, 9, '#fff'),
  ].join('');
};
