/*
 * Draws the big tick and cross that mark an answer right or wrong.
 */
import { at, fill, form, line, oval, type Point, type Points, pairs, poly, sparkle } from '#art/brush.ts';
import { type Pictures, picture } from '#art/picture.ts';

/** A white rim lets it be read on any scene. It is shown at half its size. */
const mark = (corners: Points, colour: string, gleam: string, more = '') => {
  // One outline serves the shadow, the white rim and the coloured face.
  const d = poly(corners, 14);
  return picture(
    300,
    300,
    at(150, 148, [
      at(0, 9, line(d, '#2a1430', 34, 0.3)),
      line(d, '#ffffff', 32) + fill(d, '#ffffff'),
      form(d, colour, line(gleam, '#ffffff', 9, 0.6), { by: [5, -13], w: 5 }),
      more,
    ]),
  );
};

/**
 * Three corners of the cross; four quarter turns make all twelve.
 */
const arm = pairs([0, -44, 66, -110, 110, -66]);
/**
 * Turns a corner step by step: 0, -44 becomes 44, 0, then 0, 44. Quarters must not be negative, or
 * it would never end.
 */
const turned = ([x, y]: Point, quarters: number): Point => (quarters ? turned([-y, x], quarters - 1) : [x, y]);

export default {
  rightSprite: mark(
    [-122, 4, -76, -42, -30, 8, 80, -108, 126, -62, -30, 102],
    '#62c84a',
    'M-12 14L78 -82M-96 2L-78 -16',
    sparkle(-62, -98, 30) + sparkle(98, 62, 22) + fill(oval(-14, -116, 7), '#fffbe0'),
  ),
  errorSprite: mark(
    [0, 1, 2, 3].flatMap(quarters => arm.map(corner => turned(corner, quarters))),
    '#ee4b3f',
    'M-86 -68L-68 -86M18 -38L64 -84',
  ),
} satisfies Pictures;
