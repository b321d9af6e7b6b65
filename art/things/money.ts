import { circle, darker, ellipse, emoji, group, lighter, line, mix, type Place, path, rect, town } from '../kit.ts';
import { star, twinkle } from './marks.ts';

/** One banknote, 76 wide, with its middle at 0, 0. */
export const note = (place: Place = {}, colour = '#3fb977') =>
  group(
    [
      rect(-38, -22, 76, 46, 7, darker(colour, 0.35)),
      rect(-38, -24, 76, 45, 7, colour),
      rect(-31, -17, 62, 31, 4, 'none', { stroke: lighter(colour, 0.55), width: 3 }),
      circle(0, -1.5, 10.5, '#f2fbdc'),
      star(0, -1.5, 6.5, 3.2, 5, darker(colour, 0.1), 1),
    ],
    place,
  );

/** The town's money: a few notes held by a band. */
export const notes = [
  note({ x: 46, y: 34, rotate: -16 }, '#2f9c68'),
  note({ x: 50, y: 46, rotate: -6 }, '#37ab70'),
  group([note({}, '#46c584'), rect(13, -24, 13, 48, 0, '#fdf0c8'), rect(13, -24, 4, 48, 0, '#e6cf90')], {
    x: 48,
    y: 61,
    rotate: 3,
    scale: 1.12,
  }),
].join('');

export const ingot = [
  ellipse(48, 40, 22, 22, '#ffd95e'),
  path('M33 34 Q38 22 50 22', 'none', { stroke: '#fff3b8', width: 5 }),
  path('M5 36 Q24 50 48 50 Q72 50 91 36 Q92 62 72 76 Q48 82 24 76 Q4 62 5 36Z', '#ffb82e'),
  path('M24 76 Q48 82 72 76 Q80 70 85 61 Q48 78 11 61 Q16 70 24 76Z', '#d98319'),
  line('M16 50 Q20 60 28 64', '#ffe28a', 5),
].join('');

/** A bar of metal. */
export const bar = (colour: string, side: string) =>
  [
    path('M20 34 L70 22 L86 36 L34 50Z', lighter(colour, 0.55)),
    path('M34 50 L86 36 L92 60 L38 78Z', colour),
    path('M20 34 L34 50 L38 78 L6 58Z', side),
    path('M50 56 L76 49 L78 56 L52 64Z', mix(colour, side, 0.6)),
  ].join('');
export const goldBar = bar('#ffc02e', '#dc8a1c');

export const nugget = [
  path('M14 58 L22 34 L44 18 L68 24 L84 46 L80 70 L56 82 L28 78Z', '#ffc02e', { stroke: '#ffc02e', width: 6 }),
  path('M22 34 L44 18 L50 40 L32 52Z M68 24 L84 46 L64 50Z', '#ffe58a'),
  path('M32 52 L50 40 L64 50 L58 68 L36 70Z', '#ffd052'),
  path('M28 78 L36 70 L58 68 L64 50 L84 46 L80 70 L56 82Z', '#dc8a1c'),
  circle(30, 62, 4, '#b96a12'),
  circle(56, 32, 3, '#b96a12'),
].join('');

export const coin = (x = 48, y = 48, r = 42) =>
  circle(x, y + r * 0.07, r, '#c9781a') +
  circle(x, y - r * 0.03, r * 0.97, '#ffc02e') +
  circle(x, y - r * 0.03, r * 0.74, '#ffdd6b') +
  star(x, y, r * 0.5, r * 0.24, 5, '#e9961f', r * 0.12);

export const coinOnStand = [
  coin(48, 38, 35),
  path('M12 62 Q14 78 26 78 H70 Q82 78 84 62 L74 58 Q70 68 60 70 H36 Q26 68 22 58Z', '#a3552f'),
  rect(18, 76, 60, 13, 5, '#6f3520'),
].join('');

export const pigCoin = [
  path('M16 30 L18 6 L40 14Z M80 30 L78 6 L56 14Z', '#f58aa5', { stroke: '#f58aa5', width: 5 }),
  circle(48, 52, 39, '#d98319'),
  circle(48, 49, 39, '#ffc83d'),
  circle(48, 49, 31, '#ffe07a'),
  circle(34, 40, 4, town.bark),
  circle(62, 40, 4, town.bark),
  emoji('pig-nose', 48, 56, 36),
].join('');

const crystalSide = (d: string, light: string, mid: string, dark: string) => {
  const [left, top, right] = d.split('|') as [string, string, string];
  return path(left, mid) + path(top, light) + path(right, dark);
};
/** A cluster of pointed crystals. */
export const crystals = (colour: string) => {
  const one = (place: Place) =>
    group(
      crystalSide(
        'M-13 -20 L0 -36 V36 H-9 L-13 30Z|M-5 -22 L0 -36 V36 H-5Z|M0 -36 L13 -20 V30 L9 36 H0Z',
        lighter(colour, 0.7),
        lighter(colour, 0.35),
        colour,
      ),
      place,
    );
  return [
    one({ x: 26, y: 58, rotate: -24, scale: 0.72 }),
    one({ x: 71, y: 60, rotate: 24, scale: 0.72 }),
    one({ x: 48, y: 46, scale: 1.16 }),
    path('M14 80 Q20 70 34 74 Q48 66 62 74 Q78 70 84 80 Q80 90 48 90 Q16 90 14 80Z', darker(colour, 0.45)),
  ].join('');
};

/** A stone with a power in it. */
export const spiritStone = [
  path('M48 8 L80 28 L84 62 L56 88 L24 80 L10 48 L22 22Z', '#2aa7b8', { stroke: '#2aa7b8', width: 6 }),
  path('M48 8 L80 28 L58 42 L34 36 L22 22Z', '#9ff3ec'),
  path('M34 36 L58 42 L56 88 L24 80 L10 48 L22 22Z', '#4fd3d6'),
  twinkle(38, 60, 17, '#f2fffb'),
].join('');
