/*
 * Draws the wad, its slot and its tray for the scene in which the home is renewed, each passed
 * through centred.
 */
import { box, each, fill, flat, form, line, rimmed } from '#art/brush.ts';
import type { Pictures } from '#art/picture.ts';
import { centred, shine } from '#art/rooms/index.ts';
import { gold, wad } from './parts/belongings.ts';

/**
 * The fill and the dashed outline share this box, so the edge fits.
 */
const slot = box(-62, -36, 124, 72, 12);

export default {
  wad: centred(rimmed(wad, '#ffffff', 4)),
  /** Where a wad is wanted. */
  slot: centred(fill(slot, '#1e3054', 0.62) + line(slot, shine, 5, 1, '13 10')),
  tray: centred(
    form(box(-362, -66, 724, 136, 24), '#a8603a', '', { by: [0, -12] }) +
      form(box(-348, -54, 696, 104, 16), '#7a2440', '', { by: [0, 10], lip: 0 }) +
      each([-356, 338], x => flat(box(x, -20, 18, 36, 5), gold)),
  ),
} satisfies Pictures;
