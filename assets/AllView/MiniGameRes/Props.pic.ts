/*
 * Draws the round medals that stand for the props of a screw board. Each sign is built around 0, 0
 * and handed to medal, which lays it on the common disc, so the medals share size, rim and light.
 */
import { at, box, dot, down, fill, form, line, oval, part, poly, sparkle, spot } from '#art/brush.ts';
import type { Pictures } from '#art/picture.ts';
import { centred, head, hole, kinds, plus } from '../../../res/Yelk/Fenk/veRuvAr/422_8_A/hardware.ts';

/**
 * From the back: a dark glow, the golden disc, a ring of radius 52 and the pale face of 51 within
 * it. The sign comes last, shrunk to 0.88 and raised by 10; nothing clips it, so it has to fit the
 * face by itself.
 */
const medal = (...sign: string[]) =>
  centred(140, 140, [
    spot(0, 4, 70, 66, '#120c2a', 0.6),
    form(oval(0, 0, 62), '#ffbb38', '', { by: [2, -5] }),
    line(oval(0, 0, 52), '#b9661c', 3),
    dot(0, 0, 51, down('#fffdf6', '#f3dcb0')),
    at(0, -10, sign, 0, 0.88),
  ]);
const handle = '#b9623a';
const shards = [poly([-50, -6, -18, -12, -26, 14, -14, 44, -50, 44], 4), poly([-12, 16, 10, 26, 12, 44, -4, 44], 3)];

/** The props of a screw board. */
export default {
  addHole: medal(
    part(box(-46, 12, 92, 32, 14), '#b9784a'),
    at(0, 27, hole(22, '#b9784a'), 0, 1, 0.42),
    at(0, -12, part(plus(28, 9), '#5cc850')),
  ),
  breakGlass: medal(
    ...shards.map(shard => part(shard, '#96e6ff')),
    at(
      6,
      -14,
      part(box(-7, 0, 14, 66, 7), handle) +
        part(box(-32, -19, 64, 36, 9), '#e5483c', fill(box(-32, -19, 13, 36) + box(19, -19, 13, 36), '#e6eefa')),
      -42,
    ),
    sparkle(-38, -22, 12, '#ffc83d'),
  ),
  sweep: medal(
    at(
      6,
      2,
      [
        part(box(-7, -50, 14, 48, 7), handle),
        part('M-22 4H22L32 40Q0 50 -32 40Z', '#ffe2a0', line('M-12 20l-4 26M0 20v26M12 20l4 26', '#b9784a')),
        part(box(-25, -8, 50, 17, 6), '#3b8fd1'),
      ],
      32,
    ),
    at(-42, 8, head(kinds[3]), 0, 0.52),
    at(40, 28, head(kinds[2]), 0, 0.44),
  ),
} satisfies Pictures;
