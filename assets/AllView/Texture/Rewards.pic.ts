/*
 * Makes a night-sky card from a round gradient and scattered sparkles, clipped to a rounded box
 * whose outline follows after the clip so that it stays whole.
 */
import { box, clip, each, fill, line, luck, round, sparkle } from '#art/brush.ts';
import { type Pictures, picture } from '#art/picture.ts';

const card = box(2, 2, 544, 416, 22);
/**
 * The seeds for the height start at 30, past 21, the last one used across, so no value places a
 * star both ways.
 */
const stars = each(22, i => sparkle(luck(i) * 548, luck(i + 30) * 420, 3 + luck(i + 7) * 6, '#bfe0ff'));

export default {
  /** A starry sky behind what is won. */
  sky: picture(
    548,
    420,
    clip(card, fill(box(-60, -110, 668, 640), round('#ffe9a8', '#d078b8', '#4a4cb0', '#27306b')) + stars) +
      line(card, '#6d3f28', 3),
  ),
} satisfies Pictures;
