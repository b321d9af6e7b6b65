import { at, fill, flat, form, line, oval, star } from '#art/brush.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { hand } from '#art/things/signs.ts';

const pin = 'M0 42L-13 26A33 33 0 1 1 13 26Z';

/** What all plots point and hit with. */
export default {
  hand: picture(124, 124, at(36, 8, hand, -14, 1.1)),
  /** Over somebody who has something to say. */
  mark: picture(
    84,
    96,
    at(42, 44, [
      line(pin, '#ffffff', 11) + form(pin, '#ffb62e'),
      flat('M-7 -26H7L4 2H-4Z', '#ffffff') + flat(oval(0, 13, 5.5), '#ffffff'),
    ]),
  ),
  bang: picture(180, 180, form(star(90, 90, 9, 86, 48, 3), '#ffd83d', fill(star(90, 90, 9, 52, 28), '#fffbe0'))),
} satisfies Pictures;
