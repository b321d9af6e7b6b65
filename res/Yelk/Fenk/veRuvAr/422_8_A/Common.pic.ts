/*
 * Draws the backdrop, empty holes, strips behind words, highlight ring and pointing hand that the
 * screw game's screens share, with most pieces centred on their own middle.
 */
import { at, box, dot, down, fill, line, oval, spot } from '#art/brush.ts';
import { emoji } from '#art/icon.ts';
import { type Pictures, picture, soft } from '#art/picture.ts';
import { centred, hole } from './hardware.ts';

/**
 * The same 376 by 668 as the backdrop picture, so it fills it to the edges.
 */
const sky = fill(box(0, 0, 376, 668), down([0.2, '#2a54ac'], [0.65, '#4388d8'], [0.9, '#78b6ee']));
const aurora = spot(60, 215, 190, 60, '#6fe0d8', 0.22) + spot(340, 250, 150, 56, '#b48cff', 0.25);
/** For words to lie on. */
const strip = (width: number) => soft(centred(width, 90, spot(0, 0, width / 2, 45, '#16223a', 0.7)));

/**
 * The ring is two strokes on one oval: a faint one of 14 makes a glow around the bright one of 5.
 */
export default {
  common_bg_2: soft(picture(376, 668, sky + aurora + spot(188, 390, 200, 230, '#bfeaff', 0.4))),
  common_bg_3: centred(36, 40, hole(14, '#6f6fc8')),
  common_hole: centred(60, 60, dot(0, 0, 30, '#e2c898') + at(0, -1, hole(23, '#a8662c'))),
  common_wenzi: strip(600),
  common_wenzi2: strip(400),
  common_quan: centred(110, 110, line(oval(0, 0, 46), '#ffd45e', 14, 0.4) + line(oval(0, 0, 46), '#fffbe0', 5)),
  // its fingertip lies in the middle
  common_hand: centred(200, 260, at(0, 0, emoji('backhand-index-pointing-up', 10, 56, 120), -18)),
} satisfies Pictures;
