/*
 * Draws the stage for the buyer's offer as separate layers: a curtain, a table with money and a
 * cushion, and a gilt frame for the asset. The view puts the bidder between curtain and table,
 * which is why they are not one picture.
 */
import {
  across,
  at,
  blend,
  box,
  clip,
  contact,
  each,
  fill,
  flat,
  form,
  line,
  oval,
  part,
  sparkle,
  spot,
} from '#art/brush.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { gold } from '#art/places/paints.ts';
import { goldBar, ingot, notes } from '#art/things/money.ts';

/**
 * Clips both curtain and table, so their round corners coincide when stacked; the table layer also
 * carries the rim.
 */
const edge = box(4, 4, 562, 362, 22);

/**
 * Ten folds on a pitch of 57 fill the width of 570; each is 58 wide, so neighbours overlap by 1
 * and leave no seam.
 */
const curtain = [
  each(10, i => fill(box(i * 57, 0, 58, 370), across('#2a2460', '#4c4aa8', '#2a2460'))),
  blend('screen', spot(445, 210, 200, 190, '#ff9a2c', 0.9) + spot(160, 170, 160, 170, '#5a6ad8', 0.6)),
  each(6, i => form(oval(i * 114, 0, 66, 38), '#c0343c', line(oval(i * 114, -6, 62, 36), gold, 4))),
  sparkle(340, 96, 13) + sparkle(524, 110, 16) + sparkle(40, 120, 9),
];

/** Around the asset's picture, which lies on the mount. */
const frame = [
  form('M60 16Q64 2 80 6Q90 -6 100 6Q116 2 120 16Z', gold),
  form(
    box(10, 14, 160, 160, 4),
    gold,
    line('M10 14L40 44M170 14L140 44M10 174L40 144M170 174L140 144', '#b8742c', 2.4),
    {
      by: [4, -5],
    },
  ),
  each([0, 90, 180, 270], turn => at(90, 94, part('M-84 -84H-56Q-58 -70 -68 -68Q-70 -58 -84 -56Z', '#ffe48a'), turn)),
  flat(box(26, 30, 128, 128, 2), '#fffaf0', 3),
  line(box(29, 33, 122, 122, 1), '#c8b8b0', 3, 0.6),
];

/** The asset's picture stands on the cushion. */
const table = [
  form(box(-10, 322, 590, 60), '#a8502f', fill(box(0, 322, 570, 18), '#e0a464'), { by: [0, -6] }),
  contact(445, 334, 90),
  part(box(385, 296, 120, 38, 6), gold) + form(box(361, 274, 168, 32, 16), '#d8382b'),
  at(14, 266, goldBar, 0, 0.9) + at(222, 268, notes, 0, 0.9) + at(284, 280, ingot, 0, 0.76),
];

/**
 * The view shows the 180 wide frame at 205, about 1.14 times its size, which `detail` matches.
 */
export default {
  curtain: picture(570, 370, clip(edge, curtain)),
  frame: { ...picture(180, 180, frame.join('')), detail: 1.14 },
  table: picture(570, 370, clip(edge, table) + line(edge, '#8a5a2c', 8) + line(edge, gold, 3.5)),
} satisfies Pictures;
