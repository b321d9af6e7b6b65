// Office 4: a dressing room, the square outside, and a card's worth of each thing to wear.
import { at, box, clip, each, fill, form, line, rod, spot } from '#art/brush.ts';
import { cropped } from '#art/figure.ts';
import { blossom } from '#art/people/hair.ts';
import { personOf } from '#art/people/look.ts';
import { drawn } from '#art/people/parts.ts';
import { atStand, cutOut, thumbnail } from '#art/scenes.ts';
import { still } from '#art/still.ts';
import { mother, places, she } from '#levels/find/LevelVosk2_8/places.ts';
import * as people from '../assets/LevelPirn1/parts/LevelVosk2_8.cast.ts';
import * as wardrobe from '../assets/LevelPirn1/parts/LevelVosk2_8.ts';
import { couch, room } from './LevelVosk2_8/room.ts';
import { square } from './LevelVosk2_8/square.ts';

/**
 * Used twice, for the button's panel and for the jumpers, so a change here reaches both.
 */
const ground = '#fffaf0';
const button = [
  fill(box(-106, -118, 212, 266, 28), '#5a3488', 0.35),
  form(box(-108, -134, 216, 274, 28), '#f28c28', '', { by: [0, -12], w: 3 }),
  fill(box(-99, -125, 198, 197, 20), ground) + spot(0, -26, 96, 96, '#e6d4fa'),
];

/** As large as a card has room for. */
const fitted = (drawing: string, size = 176) => {
  // The inner move uses the crop's offsets and the outer one scales the result, so the longer side
  // becomes size. A crop of 352 by 200 is scaled by 176 / 352 = 0.5, to 176 by 100.
  const { x, y, picture } = cropped(drawing);
  return at(0, 0, at(-x, y, drawing), 0, size / Math.max(picture.width, picture.height));
};

/**
 * Both hair cards lay their hairdo over this one head, so the face is the same on each.
 */
const head = drawn(personOf(wardrobe.woman), { mood: 'content' }, 'face', 'eyes', 'mouth', 'nose');
const hanger = rod('M4 -118V-134q14 -6 8 -16q-8 -8 -16 2M-36 -100L4 -122L38 -101', '#c98a50', 4);
/**
 * The hanger goes down first and so lies behind the clothes. The grip is cleared after the spread,
 * because a later key wins over one that came in with the arm.
 */
const hung = (trunk: string, sleeve: number) =>
  fitted(hanger + wardrobe.withSleeves(trunk, arm => wardrobe.sleeves[sleeve]({ ...arm, grip: undefined })));
/**
 * The shifted copy is painted first, behind the other, and both are fitted as one drawing. Without
 * a size, fitted falls back to 176.
 */
const twice = (one: string, size?: number) => fitted(at(34, -8, one) + one, size);
/** From above. */
const flipFlop =
  form(
    'M0 -76C40 -76 36 -20 28 10C26 40 32 74 0 74C-30 74 -24 40 -22 14C-34 -20 -36 -76 0 -76Z',
    '#3cc4d8',
    line('M-30 30h60M-30 50h60', '#ffffff', 6),
  ) +
  rod('M-22 10Q-20 -20 -6 -42Q20 -22 27 8', '#ff5c8a', 7) +
  blossom(-6, -42, 9, '#fff08a');
const jumpers = wardrobe.jumpers(ground);

const drawings = {
  indoor: room,
  indoor2: square,
  couch,
  button,
  hair_1: fitted(head + wardrobe.hairdos[0], 164),
  hair_2: clip(box(-99, -97, 198, 197, 20), at(10, 10, head + wardrobe.hairdos[1], 0, 0.74)),
  sleeve_1: hung(jumpers[0], 0),
  sleeve_2: hung(jumpers[1], 1),
  coats_1: hung(wardrobe.lining + wardrobe.coats[0], 2),
  coats_2: hung(wardrobe.coats[1], 3),
  socks_1: twice(wardrobe.sock[0], 150),
  socks_2: twice(wardrobe.sock[1]),
  bags_1: wardrobe.bags[0],
  bags_2: wardrobe.bags[1],
  trousers_1: fitted(wardrobe.trousers[0], 150),
  trousers_2: fitted(wardrobe.trousers[1]),
  shoe_1: each([-1, 1], side => at(side * 40, 0, flipFlop, side * 8, side)),
  shoe_2: twice(wardrobe.shoe[1]),
};

/**
 * The thumbnail paints back to front, with the clothes on top. Those are the finished card
 * drawings, already fitted, so 1.3 makes the trousers 150 * 1.3 = 195 on their longer side.
 */
export default {
  ...cutOut(places, drawings, { indoor: 0.75, indoor2: 0.6 }),
  thumbnail: thumbnail(
    [
      ...room,
      couch,
      atStand(mother, still(people.mother, 'idle', 0)),
      atStand(she, still(people.indoors, 'idle', 0)),
      at(-210, 150, drawings.trousers_1, -10, 1.3) + at(220, 130, drawings.coats_2, 8, 1.4),
    ],
    [-370, -350, 740],
  ),
};
