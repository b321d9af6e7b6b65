/*
 * Draws a haze, narrow because it varies only downwards, and a frost tile whose two crystals stay
 * clear of the edges, so repeats join cleanly.
 */
import { at, box, down, each, fill, line } from '#art/brush.ts';
import { type Pictures, picture, soft } from '#art/picture.ts';

const crystal = each(6, i => at(0, 0, line('M0 0V-22M-6 -19L0 -13L6 -19', '#ffffff', 3, 0.35), i * 60));

export default {
  haze: soft(picture(24, 400, fill(box(0, 0, 24, 400), down('#8fb0e8', '#d4e2fa', '#eef2ff')))),
  frost: picture(200, 200, at(50, 50, crystal, 12) + at(150, 150, crystal, -8, 0.7)),
} satisfies Pictures;
