/*
 * Draws a heart and a shut diary, which wears the same heart at 0.45 of its size over the cover.
 */
import { at, box, fill, form, line } from '#art/brush.ts';

export const heart = (x: number, y: number, size: number, turn = 0) =>
  at(x, y, fill('M0 20C-34 -2 -22 -28 -6 -19Q-2 -17 0 -12Q2 -17 6 -19C22 -28 34 -2 0 20Z', '#f0556c'), turn, size);

/** The girl's diary, shut: 44 × 56 around its middle. */
export const diary =
  form(box(-22, -28, 44, 56, 5), '#ffb0c0', line('M-16 -28V28', '#e0708c', 7), { by: [3, -3] }) + heart(4, -8, 0.45);
