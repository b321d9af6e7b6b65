/*
 * Draws a plain white square of 8 by 8.
 */
import { box, fill } from '#art/brush.ts';
import { type Pictures, picture } from '#art/picture.ts';

export default { default_sprite_splash: picture(8, 8, fill(box(0, 0, 8, 8), '#ffffff')) } satisfies Pictures;
