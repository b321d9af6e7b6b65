/*
 * Makes two small tiles: plain white, and a cream one with rounded corners.
 */
import { box, fill, flat } from '#art/brush.ts';
import { type Pictures, picture } from '#art/picture.ts';

export default {
  backgroundColor: picture(8, 8, fill(box(0, 0, 8, 8), '#ffffff')),
  boundBox: picture(32, 32, flat(box(1.5, 1.5, 29, 29, 10), '#fbf0d9', 3)),
} satisfies Pictures;
