import { at, edge, line, rimmed, sparkle } from '../brush.ts';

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
/** A white digit on a colour, drawn as a line so that it needs no font. Its middle is at x, y. */
export const digit = (n: number, x: number, y: number, height: number, on: string) =>
  at(x, y, line(digits[n], edge(on), 8.6) + line(digits[n], '#ffffff', 5.6), 0, height / 30);

/** The precious kind of an ordinary thing: a gold rim and a sparkle. */
export const precious = (body: string) =>
  rimmed(at(7, 9, body, 0, 0.85), '#ffc83d', 4) + sparkle(82, 15, 15, '#e9861f') + sparkle(82, 15, 11);
