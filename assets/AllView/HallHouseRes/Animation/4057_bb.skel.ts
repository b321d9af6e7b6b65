import { jointed } from '#art/jointed/jointed.ts';
import { circle, down, emoji, path } from '#art/kit.ts';
import { cotBedding, cotRails } from '#art/places/rooms.ts';

/** The baby, fast asleep most of the time. */
export default jointed(
  {
    bedding: { draw: cotBedding(0, 0, 220) },
    '4057_bb': { draw: emoji('baby', -44, -112, 86), pivot: [-44, 80] },
    blanket: { draw: path('M-66 -58 Q-30 -104 30 -98 Q84 -96 88 -56Z', down('#fbdf9f', '#f0bb5c')), pivot: [0, 56] },
    rails: { draw: cotRails(0, 0, 220) },
    dream: {
      draw: circle(-2, -176, 5, '#ffffff') + circle(10, -190, 8, '#ffffff') + emoji('zzz', 34, -214, 46),
      opacity: 200,
    },
  },
  {
    idle: [
      3.2,
      {
        '4057_bb': { angle: [0, 2, 0, -2, 0] },
        blanket: { scaleY: [1, 1.06, 1, 1.06, 1] },
        dream: { y: [0, 10, 0], opacity: [60, 230, 60] },
      },
    ],
  },
);
