import { jointed } from '../../../../art/jointed/jointed.ts';
import { circle, emoji, group, round } from '../../../../art/kit.ts';

const dust = circle(0, 0, 34, round([0, '#fff7e6', 0.95], [0.6, '#e2cba8', 0.8], [1, '#e2cba8', 0]));

/** A hammer strikes three times, and dust flies. */
export default jointed(
  {
    dustLeft: { draw: dust, at: [-40, -10], opacity: 0 },
    dustRight: { draw: dust, at: [40, -10], opacity: 0 },
    '4053_xiuli': { draw: group(emoji('hammer', 0, 0, 120), { x: 46, y: -40 }), pivot: [90, 0] },
    sparks: { draw: emoji('collision', -10, 4, 74), opacity: 0 },
  },
  {
    play: [
      1.5,
      {
        '4053_xiuli': { angle: [0, -38, 14, -38, 14, -38, 14, 0], opacity: [255, 255, 255, 255, 255, 255, 255, 0] },
        sparks: { opacity: [0, 0, 255, 0, 255, 0, 255, 0] },
        dustLeft: {
          x: [0, -16, -50, -90],
          scaleX: [0.4, 1, 1.6, 2],
          scaleY: [0.4, 1, 1.6, 2],
          opacity: [0, 230, 170, 0],
        },
        dustRight: {
          x: [0, 16, 50, 90],
          scaleX: [0.4, 1, 1.6, 2],
          scaleY: [0.4, 1, 1.6, 2],
          opacity: [0, 230, 170, 0],
        },
      },
    ],
  },
  [-110, -80, 220, 200],
);
