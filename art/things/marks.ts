import { group, line, type Paint, path, rimmed } from '../kit.ts';

const digits = [
  'M0 -12 a7 12 0 1 0 .01 0',
  'M-5 -8 L2 -12 V12',
  'M-7 -6 A7 7 0 1 1 5 -1 L-7 12 H8',
  'M-6 -12 H6 L-1 -3 A7.5 7.5 0 1 1 -7 8',
  'M4 12 V-12 L-8 5 H8',
  'M6 -12 H-5 L-6 -2 A7.5 7.5 0 1 1 -7 9',
  'M4 -12 Q-7 -3 -7 4.5 A7 7.3 0 1 0 0 -2.5 Q-5 -2 -7 3',
  'M-7 -12 H7 L-2 12',
  'M0 -12 a5.5 5.5 0 1 0 .01 0 M0 -1 a6.7 6.7 0 1 0 .01 0',
  'M-4 12 Q7 3 7 -4.5 A7 7.3 0 1 0 0 2.5 Q5 2 7 -3',
];
/** A digit drawn as a line, so that it needs no font. Its middle is at x, y. */
export const digit = (n: number, x: number, y: number, height: number, colour: string) =>
  group(line(digits[n], colour, 6), { x, y, scale: height / 30 });

/** A ring of points between two radii, its corners softened by `soft`. */
export const star = (
  x: number,
  y: number,
  outer: number,
  inner: number,
  points: number,
  fill: Paint,
  soft = 0,
  rotate = 0,
) => {
  const corners = Array.from({ length: points * 2 }, (_, i) => {
    const [r, a] = [i % 2 ? inner : outer, (i * Math.PI) / points - Math.PI / 2 + (rotate * Math.PI) / 180];
    return `${(x + r * Math.cos(a)).toFixed(1)} ${(y + r * Math.sin(a)).toFixed(1)}`;
  });
  return path(`M${corners.join('L')}Z`, fill, soft ? { stroke: fill, width: soft } : {});
};

/** A twinkle with four points. */
export const twinkle = (x: number, y: number, r: number, colour: Paint = '#fff') =>
  group(path('M0 -10 Q1.6 -1.6 10 0 Q1.6 1.6 0 10 Q-1.6 1.6 -10 0 Q-1.6 -1.6 0 -10Z', colour), { x, y, scale: r / 10 });

/** The precious kind of an ordinary thing: a gold rim and a sparkle. */
export const precious = (body: string | string[]) =>
  rimmed(group(body, { x: 7, y: 10, scale: 0.86 }), '#ffb400', 5) +
  twinkle(82, 15, 15, '#f79a2c') +
  twinkle(82, 15, 10);
