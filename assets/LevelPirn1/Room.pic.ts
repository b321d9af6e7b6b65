import { across, box, down, fill, line } from '#art/brush.ts';
import { type Pictures, picture } from '#art/picture.ts';

export default {
  /** Beside the window, whose edge is on its left. */
  jamb: picture(
    90,
    12,
    fill(box(0, 0, 90, 12), across('#27406b', '#16223a')) + fill(box(0, 0, 4, 12), '#4d74a6'),
    [8, 4, 8, 4],
  ),
  groove: picture(
    60,
    28,
    fill(box(2, 2, 56, 24, 12), '#101a2e') + line(box(2, 2, 56, 24, 12), '#5d86b5', 2.4),
    [16, 0, 16, 0],
  ),
  filling: picture(330, 20, fill(box(1, 2, 328, 16, 8), down('#b4f08c', '#5cb848'))),
} satisfies Pictures;
