/*
 * Draws the plank used as the block picture of the older boards.
 */
import { box, form } from '#art/brush.ts';
import { type Pictures, picture } from '#art/picture.ts';

/**
 * The box leaves a margin of 2 all round: 116 + 4 is 120.
 */
export default {
  plank: picture(120, 84, form(box(2, 2, 116, 80, 16), '#d9904a', '', { by: [0, -8] }), [30, 0, 30, 0]),
} satisfies Pictures;
