import { at, each, fill, line, pairs } from '#art/brush.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { postcard } from '../parts/postcard.ts';

const red = '#d8382b';

/** Each finger's turn from the middle of the palm, and how far it reaches. */
const fingers = pairs([-72, 66, -26, 90, -3, 98, 19, 92, 42, 76]);
const hand = [
  fill('M-34 -18Q0 -38 36 -18Q44 22 22 42Q-2 50 -24 38Q-40 16 -34 -18Z', red),
  each(fingers, ([turn, reach]) =>
    at(0, 0, line(`M0 -44V${8 - reach}`, red, 18) + line(`M-9 ${30 - reach}h18`, '#fffdf8', 1.6), turn),
  ),
  line('M-26 -4Q0 -14 30 -2M-22 4Q2 8 4 34', '#fffdf8', 2.4, 0.8),
];

export default {
  /** In red ink, under a contract. */
  handPrint: picture(170, 170, at(88, 112, hand)),
  /** Behind the place that is bought. */
  land: postcard(),
} satisfies Pictures;
