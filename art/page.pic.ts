// What the browser shows beside the game.
import { box, dot, down, each, fill, spot } from './brush.ts';
import { type Pictures, picture } from './picture.ts';
import { put } from './places/backdrop.ts';
import { gabled, pane, siding } from './places/buildings.ts';
import { lamplight, white } from './places/paints.ts';
import { moon } from './places/sky.ts';
import { pine } from './places/trees.ts';

/**
 * Used for both the house and its siding, which must match.
 */
const wall = '#f0883c';

/** For a tab of 16 points, too: one house, whose window is lit. */
const home = [
  fill(box(0, 0, 192, 192), down('#1a2f8c', '#3f6fd8', '#7aa8f4')),
  moon(158, 36, 0.5),
  each(
    [
      [26, 56, 6],
      [56, 24, 5],
      [112, 14, 4],
    ],
    ([x, y, r]) => dot(x, y, r, white),
  ),
  fill('M-20 146Q20 122 70 140Q140 150 212 128V212H-20Z', '#c4d2f6'),
  pine(170, 164, 0.62),
  put(88, 168, 1.14, [
    gabled({ w: 92, h: 60, depth: 14, colour: wall, front: siding(wall) + spot(0, -34, 44, 40, lamplight) }, 44),
    pane(0, -15, 42, 40),
  ]),
  fill('M-20 170Q40 154 96 164Q150 174 212 158V212H-20Z', '#f7fbff'),
];

/**
 * The pieces are painted in the order of the list: the last snow comes after the house and hides
 * its foot. Both snow shapes run from −20 to 212, past the square of 192, so that no gap shows at
 * the sides.
 */
export default { icon: picture(192, 192, home.join('')) } satisfies Pictures;
