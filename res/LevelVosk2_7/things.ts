// Office 1: what stands and hangs in the room.
import {
  at,
  box,
  contact,
  dot,
  each,
  fill,
  flat,
  fluff,
  form,
  line,
  luck,
  oval,
  pale,
  part,
  patch,
  rod,
  shade,
  spot,
} from '#art/brush.ts';
import * as kit from '#art/rooms/index.ts';
import { hearth } from '#levels/find/LevelVosk2_7/places.ts';
import { blossom, diamond, gold, red, straw } from './room.ts';

const { plank } = kit;

/**
 * Three bricks, the middle one shifted by 6. The top of the pile is at -40, just under the planks
 * of the old bed.
 */
const bricks = (x: number) => each(3, i => part(box(x + (i % 2) * 6, 2 - i * 21, 50, 21, 3), '#c4745a'));
/**
 * The bricks go first and are partly hidden by straw and planks. The last 18 stalks follow the
 * planks, so that they hang over the front edge. The shadow is the same as that of the new bed,
 * which keeps both on one spot and lets either quilt lie on either bed.
 */
export const oldBed = [
  contact(236, 22, 148) + bricks(86) + bricks(314),
  form(
    'M72 -56L100 -112H384L396 -56Z',
    straw,
    each(44, i =>
      line(
        `M${86 + luck(i) * 290} ${-108 + luck(i + 9) * 48}l${14 + luck(i + 2) * 12} ${luck(i + 5) * 12 - 6}`,
        i % 2 ? '#a8823c' : '#fff0b8',
        2,
      ),
    ),
  ),
  at(154, -44, plank(176, 24, '#c4a078'), 2) + at(316, -44, plank(164, 24, '#c4a078'), -2),
  each(18, i => line(`M${78 + i * 18} -60l${luck(i) * 18 - 12} ${12 + luck(i + 1) * 14}`, straw, 2.6)),
  at(330, -112, part(box(-34, -18, 68, 36, 16), '#b8b0a8', patch(8, 0, 22, 18, '#7a8ec4'))),
];
const lacquer = '#b0402c';
/**
 * Painted from the back: headboard, mattress, pillow, side board, and then the posts, which cover
 * the ends of the board.
 */
export const newBed = [
  contact(236, 22, 148),
  form('M352 -60V-150Q366 -204 404 -190V-20Z', shade(lacquer), line('M366 -140q12 -40 28 -36', gold, 3)),
  form(
    'M74 -70L100 -116H372L384 -70V-36H74Z',
    '#ffffff',
    line('M74 -70H384', '#e6d6cc', 3) + line('M74 -54H384', '#7cb4e8', 7, 1, '12 14'),
  ),
  at(
    326,
    -116,
    form('M-38 -22Q0 -32 38 -22Q46 0 38 22Q0 30 -38 22Q-46 0 -38 -22Z', '#ffe08a', blossom(0, 0, 10, '#f0606c')),
    -12,
  ),
  form(
    box(72, -40, 316, 44, 6),
    lacquer,
    line('M84 -6H376', gold, 2.4) + each(5, i => fill(diamond(120 + i * 55, -22, 12, 8), gold)),
  ),
  rod('M72 18V-96M386 18V-140', lacquer, 16) + part(oval(72, -106, 13), gold) + part(oval(386, -150, 13), gold),
];

/**
 * Drawn in the coordinates of the room, not around its own middle. It ends at about x 286, before
 * the pillow of the old bed at 296.
 */
export const oldQuilt = form(
  'M104 -112Q100 -150 134 -160Q170 -150 200 -168Q246 -172 268 -150Q286 -120 280 -90l-18 -8l-14 16l-20 -14l-20 14l-18 -14l-22 14l-16 -14l-22 12l-12 -14l-20 6Z',
  '#7c98d8',
  line('M112 -126q70 -16 160 4M200 -166q-12 20 -6 36', shade('#7c98d8'), 3) +
    patch(150, -136, 34, 28, '#e0905a', -10) +
    patch(240, -116, 32, 26, '#c86060', 12) +
    flat(fluff(232, -154, 14, 8, 6), '#ffffff', 1.2),
);
/**
 * `inset` narrows the box from both sides, while the row of flowers stays where it is. It must
 * stay small, or the flowers at 128 and 256 would reach the edge.
 */
const folded = (y: number, inset: number, colour: string) =>
  form(box(96 + inset, y, 190 - 2 * inset, 52, 24), colour, [
    each(5, i => blossom(128 + i * 32, y + 16 + (i % 2) * 5, 7, pale(colour, 0.8))),
    line(`M${120 + inset} ${y + 34}H290`, '#fff6e6', 7),
  ]);
/**
 * The upper quilt is 8 narrower on each side and overlaps the lower by 6, so no gap shows between
 * them. It has to be drawn second.
 */
export const newQuilt = folded(-134, 0, '#3fa08c') + folded(-180, 8, '#f0566c');

export const oldShoe =
  // the sole has come off at the toe
  fill('M4 0L40 -14L38 6Z', '#3a2438') +
  part('M-32 2H8l32 2v8H-32Z', '#e8dcc4') +
  part(
    'M-30 3L-34 -46L2 -50L6 -30Q36 -36 41 -14L6 2Z',
    '#a8683c',
    patch(-15, -14, 20, 18, '#7a8ec4', -8) + line('M-4 -40l10 3M-2 -31l10 4', '#f4ecd8', 2.4),
  ) +
  flat(oval(-16, -48, 18, 5), '#4a2c30');
/**
 * The toe points to the right, as on the old shoe, and the size is close to it, so `pair` can set
 * down either kind at the same points.
 */
export const newShoe =
  part('M-30 4V-46H8V-26Q40 -24 40 4Z', red, blossom(18, -10, 7, gold, red)) +
  part(box(-33, 2, 76, 11, 5), '#fff6e6') +
  part(fluff(-11, -50, 25, 10, 9), '#ffffff');
/**
 * The shoe farther back is drawn first and slightly smaller. Only that one takes `turn`, which
 * makes the old pair lie untidily while the new pair stands parallel.
 */
export const pair = (shoe: string, turn: number) => at(46, 74, shoe, turn, 1.1) + at(-10, 96, shoe, 0, 1.15);

/**
 * Swims to the left, around its own middle. The fins go under the body, and their colour is used
 * again for the scales, so two colours are enough for the faded carp and the bright one.
 */
const carp = (colour: string, fins: string) =>
  part('M22 8q26 -4 24 -30q-14 2 -18 12q-4 -14 -16 -14q-4 18 10 32Z', fins) +
  part(
    'M-38 0Q-20 -26 10 -8Q24 0 28 -2Q24 30 -6 28Q-30 24 -38 0Z',
    colour,
    line('M-8 -4q6 6 0 12q6 6 0 12M6 0q6 6 0 12q5 5 0 10', fins, 2),
  ) +
  dot(-24, 2, 5, '#ffffff') +
  dot(-25, 2, 2.6, '#2a2038');
/**
 * The torn outline and the curled corner are separate paths that share the edge from (24, -66) to
 * (50, -40); change both together.
 */
export const oldPoster = at(
  10,
  -236,
  [
    form(
      'M-50 -66H24L50 -40V28l-16 8l4 14l-22 2l-8 14H-50l6 -40l-6 -8Z',
      '#e4d4ac',
      at(-2, 0, carp('#c49484', '#b8a488'), -10, 0.9) + line('M-34 44h30M-50 18l22 4l8 -8', '#9a8468', 2.4),
    ),
    part('M24 -66L50 -40Q30 -34 20 -42Z', '#b8a480'),
    dot(-40, -56, 4, '#55547a'),
  ],
  -7,
);
/**
 * The rods come last and cover the upper and lower edges of the paper. The carp is drawn after the
 * water so that it leaps in front of it.
 */
export const newPoster = at(10, -234, [
  line('M-36 -66L0 -82L36 -66', gold, 2.4),
  part(
    box(-52, -66, 104, 136),
    red,
    flat(box(-41, -52, 82, 108, 3), '#fff2d0', 1.4) +
      dot(20, -32, 11, gold) +
      fill('M-41 56V38q10 -12 20 0t21 0t20 0t21 0V56Z', '#5cb4d8') +
      at(0, 4, carp('#ff6a3a', gold), 16, 0.85),
  ),
  rod('M-58 -66H58M-58 72H58', '#8a4428', 7),
]);

/**
 * Hangs almost exactly where the dead bulb is, at (10, -390), and is large enough to hide it. It
 * has no cord of its own: the bulb's remains visible above. The ribs are drawn over both glows,
 * and the caps over the ends of the ribs.
 */
export const lantern = at(10, -392, [
  line('M0 44V62', gold, 3) + flat('M-5 58h10l4 30h-18Z', '#f0463a', 1.4),
  form(
    oval(0, 0, 56, 46),
    '#f0402e',
    spot(0, 4, 56, 48, '#ffb040') +
      spot(0, 4, 32, 34, '#fffbd0') +
      line(oval(0, 0, 37, 46) + oval(0, 0, 14, 46), '#e0582a', 1.8, 0.7),
  ),
  each([-52, 40], top => flat(box(-21, top, 42, 12, 4), gold)),
]);
/**
 * Stove, kettle and bowl are scaled as one group, so the -222 of the things on top is in the
 * stove's own units and comes to about 173 in the room. Set their height before scaling.
 */
export const stove = at(
  hearth.x,
  hearth.y + 6,
  [
    contact(0, -4, 104),
    kit.stove('good') + kit.inStove.embers(),
    at(-26, -222, kit.kettle('#f0a044'), 0, 1.15),
    at(58, -222, kit.bowl('good'), 0, 0.8),
  ],
  0,
  0.78,
);
