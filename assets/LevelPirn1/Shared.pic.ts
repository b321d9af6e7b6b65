/*
 * Draws small pictures as layered strings, later ones on top, and hands them out under their keys.
 * The picture sizes and the coordinates inside them belong together, so a change to one needs the
 * other.
 */
import { box, dot, down, each, fill, flat, form, line, luck, oval, snow } from '#art/brush.ts';
import { emoji } from '#art/icon.ts';
import { type Pictures, picture } from '#art/picture.ts';

/**
 * Thirteen dips, each 78 to the left, cover 1014: they lead the snow's lower edge from x 1008 back
 * to -6, where the path began. Another count or step would slant the closing line.
 */
const drifts = each(13, i => `q-38 ${14 + luck(i) * 18} -78 0`);

export default {
  /** Along the foot of the screen, with snow on its edge. */
  band: picture(
    1002,
    150,
    fill(box(0, 22, 1002, 128), down('#27406b', '#16223a')) +
      snow(`M-6 18Q501 -8 1008 18V30${drifts}Z`, { by: [0, -4] }),
  ),
  tray: picture(
    300,
    100,
    fill(box(3, 11, 294, 86, 34), '#5f3c27') +
      form(box(3, 3, 294, 84, 34), '#b9784a', '', { by: [0, -6] }) +
      form(box(16, 14, 268, 60, 25), '#f3e4c8', '', { by: [0, 7], w: 1.6 }),
    [44, 0, 44, 0],
  ),
  slot: picture(28, 28, dot(14, 14, 11, '#101a2e') + line(oval(14, 14, 11), '#5d86b5', 2.4)),
  tick: picture(28, 28, flat(oval(14, 14, 12), '#7fcf62') + line('M8.5 14l4 4.5l7.5 -8.5', '#ffffff', 3.2)),
  /** Where a tap has found nothing. */
  ring: picture(
    56,
    56,
    line(oval(28, 28, 20), '#27406b', 8, 0.6) +
      line(oval(28, 28, 20), '#f7fbff', 4.5) +
      line(oval(28, 28, 10), '#f7fbff', 3, 0.8),
  ),
  /** Where a touch fell while somebody acts. */
  hourglass: picture(72, 72, flat(oval(36, 36, 32), '#fff6e2') + emoji('hourglass-not-done', 36, 36, 46)),
} satisfies Pictures;
