/*
 * Draws the shutter of the reception window and moves it, taking its measures from the same
 * `hatch` as the room.
 */
import { box, clip, each, fill, flat, form, line, oval } from '#art/brush.ts';
import { jointed } from '#art/jointed/jointed.ts';
import { gold, iron, red } from '#art/places/paints.ts';
import { hatch } from '../parts/reception.ts';

const { left, top, width, height } = hatch;
const edge = box(left, top + height - 56, width, 56);
/**
 * Ten slats cover 560 and the gold edge the lowest 56 of the hatch, so one higher than 616 would
 * show a gap between them. With the pivot at the top, `scaleY` lets the shutter grow downwards.
 */
const shutter = [
  each(10, i => form(box(left, top + i * 56, width, 56), '#9aa8cc', '', { by: [0, -14] })),
  fill(edge, gold) +
    clip(
      edge,
      each(11, i => line(`M${left + i * 60} ${top + height}l50 -60`, iron, 22)),
    ),
  form(oval(0, -130, 104), red, flat(box(-72, -150, 144, 40, 8), '#ffffff')),
].join('');

/** Rolls down before the window, is battered from outside, and rolls up again. */
export default jointed(
  { shutter: { draw: shutter, pivot: 'top' } },
  {
    play: [0.5, { shutter: { scaleY: [0.02, 0.3, 1, 0.95, 1] } }],
    play2: [0.3, { shutter: { x: [0, 9, -9, 0], scaleY: [1, 0.97, 1.01, 1] } }],
    play3: [0.6, { shutter: { scaleY: [1, 0.7, 0.02] } }],
  },
);
