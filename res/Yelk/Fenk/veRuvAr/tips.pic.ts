/*
 * Draws a hint in which an arrow leads from one of two screws up to a box.
 */
import { at, box, each, form, line, oval, part } from '#art/brush.ts';
import { type Pictures, picture } from '#art/picture.ts';

/**
 * A cross-headed screw around x, y. The left one takes the box's own red and has the arrow above
 * it.
 */
const screw = (x: number, y: number, colour: string) =>
  at(x, y, part(oval(0, 0, 27), colour) + line('M-11 0H11M0 -11V11', '#fffdf4', 7));

export default {
  // a screw goes into the box of its colour
  '7-1': picture(
    360,
    360,
    form(box(90, 14, 180, 100, 26), '#f64a48') +
      each([140, 220], x => part(oval(x, 64, 23), '#7a2838')) +
      form(box(24, 256, 312, 80, 40), '#96e6ff') +
      screw(70, 296, '#f64a48') +
      screw(290, 296, '#4cb830') +
      line('M74 244Q84 170 134 132M104 134L134 132L126 162', '#ffd02e', 12),
  ),
} satisfies Pictures;
