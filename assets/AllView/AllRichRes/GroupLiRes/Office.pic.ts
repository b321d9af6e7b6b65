/*
 * Draws an office in two layers of the same width: a window over the town at sunset, and a desk
 * with a model of the group's works. Both count from the picture's upper left corner, while the
 * model and its towers stand on an origin of their own and are placed on the desk afterwards.
 */
import {
  across,
  at,
  blend,
  box,
  cap,
  contact,
  down,
  each,
  fill,
  flat,
  form,
  line,
  luck,
  oval,
  part,
  rod,
  sparkle,
  spot,
} from '#art/brush.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { block, windows } from '#art/places/buildings.ts';
import { gold, lamplight, red, teal, white } from '#art/places/paints.ts';
import { flag } from '#art/places/props.ts';
import { cloud, sun } from '#art/places/sky.ts';
import { pine } from '#art/places/trees.ts';
import { goldBar, ingot, notes } from '#art/things/money.ts';

const skyline = (foot: number, colour: string, lights: string) =>
  each(21, i => {
    // The foot is part of the seed, so the two rows differ. Steps of 50 carry the last block past
    // the right edge at 1002. The tallest, 110, still reaches 340 in the row at 250, below the
    // picture's end at 330.
    const [x, high] = [i * 50 - 20 + luck(i + foot) * 12, 40 + luck(i * 3 + foot) * 70];
    return (
      fill(box(x, foot - high, 44, 200), colour) +
      cap(x - 1, foot - high, 46, 7) +
      windows(x + 8, foot - high + 14, 2, 5, lights, 8, 9)
    );
  });
/**
 * Hangs at the left and runs past the top, side and bottom of the view, so only its inner edge
 * shows; the view repeats it from 1002 with -1 for the right.
 */
const curtain =
  form(
    'M-10 -10H150Q140 150 70 220Q96 280 100 340H-10Z',
    '#b0303c',
    line('M30 0Q34 140 24 220M74 0Q74 140 42 220M114 0Q104 140 58 220M50 230L60 330', '#7a1c34', 5),
  ) + rod('M-10 232Q40 240 74 218', gold, 9);

/** The town in the evening sun, from the top floor. */
const view = [
  fill(box(0, 0, 1002, 330), down('#5a58b8', '#e884a8', '#ffc878', '#ffe9a8')),
  sun(470, 168, 40) + cloud(610, 96, 0.7, '#ffd8d0') + cloud(760, 50, 0.6, '#f8c0d0'),
  skyline(250, '#eaa8b0', '#ffd0b8'),
  skyline(330, '#9a6cac', '#c890b8'),
  each([140, 340, 662, 862], x => fill(box(x - 7, 0, 14, 330), across('#6a3a30', '#e8b25a', '#6a3a30'))),
  curtain + at(1002, 0, curtain, 0, -1),
];

/**
 * The number of windows follows from the size: 52 by 104 gives 3 columns and 4 rows, starting at
 * -18, -92.
 */
const tower = (x: number, w: number, h: number, colour: string) =>
  at(
    x,
    0,
    block({
      w,
      h,
      depth: 14,
      colour,
      front: windows(8 - w / 2, 12 - h, Math.floor(w / 17), Math.floor(h / 22), lamplight, 8, 10),
    }),
  );
/**
 * Half an ellipse, 104 wide and 56 high; the model's white bars meet at its top, 0, -56.
 */
const dome = 'M-52 0a52 56 0 0 1 104 0Z';

/** The group's works as a model, around a greenhouse. */
const model = [
  blend('screen', spot(0, -50, 170, 100, '#ffb040', 0.7)),
  tower(-66, 52, 104, '#4a86d0') + tower(58, 52, 112, '#f08a3c') + flag(58, -116, 26),
  tower(-112, 38, 58, red) + tower(106, 38, 70, teal),
  form(
    dome,
    '#ffd45e',
    each([-28, 0, 28], x => pine(x, 2, x ? 0.22 : 0.3, '#3fae5a', '#8fe07a')) +
      line('M0 0V-56M-28 0Q-28 -46 0 -56Q28 -46 28 0M-48 -24H48', white, 2.4),
  ),
  part(box(-146, -2, 292, 16, 6), gold),
  sparkle(-116, -96, 10) + sparkle(118, -116, 12),
];

/**
 * The board runs past both sides and the bottom, so no end of it shows. The model's base ends at
 * 165 + 14 * 1.1 = 180.4, level with its shadow at 180; moving one means moving the other.
 */
const desk = [
  form(box(-20, 168, 1042, 40), '#8a4630', fill(box(0, 168, 1002, 18), '#d8965a') + line('M0 188H1002', gold, 3), {
    by: [0, -6],
  }),
  contact(486, 180, 150) + at(486, 165, model, 0, 1.1),
  at(10, 112, goldBar, 0, 0.8) + at(70, 126, notes, 0, 0.66) + at(824, 126, ingot, 0, 0.66),
  flat(oval(920, 178, 30, 6), gold) +
    rod('M920 176V140', gold, 5) +
    form(oval(920, 116, 34), '#4aa0e0', fill('M896 100q20 -14 26 4t-10 22ZM928 124q20 -8 18 12l-16 8Z', '#8fe07a')),
];

export default {
  view: picture(1002, 330, view.join('')),
  desk: picture(1002, 200, desk.join('')),
} satisfies Pictures;
