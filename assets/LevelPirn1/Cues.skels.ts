/*
 * Builds the small animated hints of a level: a puff, a tapping finger and a row of arrows.
 */
import { at, line, oval, part } from '#art/brush.ts';
import { cycle, jointed } from '#art/jointed/jointed.ts';
import { cloud } from '#art/jointed/things.ts';

/**
 * Names both the parts and their tracks, so the two cannot drift apart.
 */
const arrows = [0, 1, 2];
/**
 * The dark stroke is 6 wider than the white one over it, which leaves a rim of 3 on either side.
 */
const chevron = line('M9 -17L-9 0L9 17', '#27406b', 14) + line('M9 -17L-9 0L9 17', '#ffffff', 8);
const finger = at(
  0,
  0,
  part('M-8 4Q0 -8 8 4V26Q20 20 24 30Q36 28 38 38Q46 60 30 74H2Q-12 62 -24 44Q-18 34 -8 46Z', '#ffffff'),
  -28,
);

/**
 * In `slide`, each further arrow starts its fade a sixth of the cycle apart from the last, 0.2 of
 * the 1.2 seconds, which is just one of the six opacity values.
 */
export default {
  puff: cloud(85),
  /** A finger that taps at 0, 0. */
  tap: jointed(
    {
      ring: { draw: line(oval(0, 0, 30), '#27406b', 11) + line(oval(0, 0, 30), '#ffffff', 6) },
      finger: { draw: finger },
    },
    {
      idle: [
        1.1,
        {
          ring: { scaleX: [0.6, 1.3], scaleY: [0.6, 1.3], opacity: [255, 255, 60] },
          finger: { x: [0, 10, 0], y: [0, -14, 0] },
        },
      ],
    },
  ),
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
