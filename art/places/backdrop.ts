import { at, type Body } from '../brush.ts';
import { type Picture, picture } from '../picture.ts';

/** What the widest and the tallest phone show. Every phone shows 0, 0 to 750, 1334. */
export const world = { left: -125, right: 875, top: -250, bottom: 1584, width: 1000, height: 1834 };

/** A picture that fills every screen, or only the band between `top` and `bottom`. */
export const backdrop = (body: Body, top = world.top, bottom = world.bottom): Picture =>
  picture(world.width, bottom - top, at(-world.left, -top, body));

/** Sets a drawing down at a size; a negative one mirrors it. */
export const put = (x: number, y: number, size: number, body: Body) => at(x, y, body, 0, size);
