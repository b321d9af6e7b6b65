import { across, at, box, down, each, fill, form, line, rod } from '#art/brush.ts';
import { type Pictures, picture } from '#art/picture.ts';

// The right curtain of a stage: where it is tied it is narrower, and its folds meet.
const hem = 'M10 0Q20 36 20 60V70Q20 96 30 110Q22 170 8 270';
const folds = [
  [38, 42, 32],
  [62, 54, 64],
  [88, 68, 98],
].map(([above, tied, below]) => `M${above} 0V70Q${above} 96 ${tied} 110Q${below} 170 ${below} 270`);

export default {
  /** Right of a window, over its edge. It stretches above the tie. */
  curtain: picture(
    100,
    270,
    line(hem, '#1a1030', 16, 0.16) +
      line(hem, '#1a1030', 8, 0.16) +
      form(`${hem}H110V0Z`, '#a03348', [
        each(
          folds,
          d => line(d, '#5c1c40', 11, 0.45) + line(d, '#4c1638', 4, 0.8) + at(13, 0, line(d, '#d96078', 8, 0.4)),
        ),
        fill(box(30, 0, 80, 270), across([0, '#24123a', 0], [1, '#24123a', 0.85])),
      ]) +
      line(hem, '#e9b347', 4) +
      rod('M27 110Q60 128 110 120', '#e9b347', 10) +
      form('M22 120h15l6 50q-14 7 -27 0Z', '#e9b347', line('M27 134l-2 34M34 134l2 34', '#a8702a', 2)),
    [0, 60, 0, 200],
  ),
  groove: picture(
    60,
    28,
    fill(box(2, 2, 56, 24, 12), '#101a2e') + line(box(2, 2, 56, 24, 12), '#5d86b5', 2.4),
    [16, 0, 16, 0],
  ),
  filling: picture(330, 20, fill(box(1, 2, 328, 16, 8), down('#b4f08c', '#5cb848'))),
} satisfies Pictures;
