import { line } from '#art/brush.ts';
import { cycle, jointed } from '#art/jointed/jointed.ts';
import { cloud } from '#art/jointed/things.ts';

const arrows = [0, 1, 2];
const chevron = line('M9 -17L-9 0L9 17', '#27406b', 14) + line('M9 -17L-9 0L9 17', '#ffffff', 8);

export default {
  puff: cloud(85),
  /** Points to the left, one arrow after the other. */
  slide: jointed(Object.fromEntries(arrows.map(i => [`arrow${i}`, { draw: chevron, at: [30 - i * 30, 0] }])), {
    idle: [
      1.2,
      Object.fromEntries(
        arrows.map(i => [`arrow${i}`, { x: [0, -14, 0], opacity: cycle([255, 200, 110, 110, 110, 200], 1 - i / 6) }]),
      ),
    ],
  }),
};
