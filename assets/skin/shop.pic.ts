/*
 * Builds three pictures once, when the module loads: a wall, a counter of the same width and a
 * small note that can be stretched. The wall is painted from back to front inside a clip with
 * round upper corners, and its four shelves come from one helper.
 */
import { circle, clip, down, emoji, glow, line, path, rect, town } from '#art/kit.ts';
import { type Pictures, picture } from '#art/picture.ts';

/**
 * `y` is the plank's top edge. Each thing gets the middle of an equal share: three on 182 units
 * from x 196 stand at about 226, 287 and 348.
 */
const shelf = (x: number, y: number, width: number, goods: string[]) =>
  [
    rect(x, y, width, 12, 4, town.woodDark),
    rect(x, y, width, 7, 3, '#c98a58'),
    ...goods.map((name, i) => emoji(name, x + (width * (i + 0.5)) / goods.length, y - 25, 52)),
  ].join('');

/**
 * The wall's outline and its lines at steps of 78 repeat 624 as plain numbers, so a new width must
 * be carried over there by hand.
 */
const [width, height] = [624, 322];
const shop: Pictures = {
  /** Behind the shopkeeper. */
  wall: picture(
    width,
    height,
    clip(path(`M0 30 Q0 0 30 0 H594 Q624 0 624 30 V${height} H0Z`, '#fff'), [
      rect(0, 0, width, height, 0, down('#e8b583', '#d99a68')),
      ...[78, 156, 234, 312, 390, 468, 546].map(x => line(`M${x} 0 V${height}`, '#c98a5c', 3, { opacity: 0.55 })),
      glow(44, 84, 130, '#fff0b8', 0.85),
      line('M44 0 V50', '#7a4b32', 4),
      path('M20 76 Q22 52 44 52 Q66 52 68 76Z', '#cf4038'),
      circle(44, 79, 10, town.lamp),
      shelf(196, 186, 182, ['honey-pot', 'canned-food', 'teapot']),
      shelf(196, 276, 182, ['bread', 'candle', 'yarn']),
      shelf(408, 186, 196, ['amphora', 'red-apple', 'sake']),
      shelf(408, 276, 196, ['teddy-bear', 'canned-food', 'cheese-wedge']),
    ]),
  ),
  /** Before her. */
  counter: picture(
    width,
    38,
    rect(0, 12, width, 26, 0, town.woodDark) + rect(0, 0, width, 20, 6, '#c98a58') + rect(0, 2, width, 5, 2, '#e0a874'),
  ),
  /** A note with what is still to be bought. */
  note: picture(
    90,
    90,
    rect(3, 7, 84, 80, 8, '#7a4b32', { opacity: 0.35 }) +
      rect(3, 3, 84, 80, 8, '#fffbe9', { stroke: '#ecdcae', width: 2 }),
    [12, 12, 12, 16],
  ),
};
export default shop;
