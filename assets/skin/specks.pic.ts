import { box, dot, fill, round, sparkle } from '#art/brush.ts';
import { type Pictures, picture } from '#art/picture.ts';

/** What flies about. */
export default {
  flake: picture(16, 16, dot(8, 8, 7, round([0, '#ffffff'], [0.6, '#f7fbff', 0.95], [1, '#f7fbff', 0]))),
  puff: picture(64, 64, dot(32, 32, 31, round([0, '#ffffff', 0.9], [0.55, '#ffffff', 0.6], [1, '#ffffff', 0]))),
  spark: picture(32, 32, sparkle(16, 16, 15, '#fff3b0')),
  /** Takes any colour. */
  confetti: picture(16, 16, fill(box(1, 4, 14, 8, 2), '#ffffff')),
} satisfies Pictures;
