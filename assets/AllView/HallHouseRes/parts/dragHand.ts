/*
 * Makes a looping hint in which a faded likeness glides to the bed with a hand on it.
 */
import { fade, type Point } from '#art/brush.ts';
import { jointed } from '#art/jointed/jointed.ts';
import { guide } from '#art/jointed/things.ts';
import { still } from '#art/still.ts';
import { places } from './places.ts';

/** A hand takes a thing's likeness from its place up to the bed. */
export const dragHand = (thing: string, [x, y]: Point) => {
  // Drawings count y downwards, but this movement counts it upwards. From -230, 270 the way is 50
  // right and 220 up, 70 above the bed's point.
  const [dx, dy] = [places.bed[0] - x, y - places.bed[1] + 70];
  return jointed(
    { thing: { draw: fade(0.7, thing) }, hand: { draw: still(guide.hand(), 'idle', 0), on: 'thing' } },
    {
      idle: [
        2.4,
        {
          thing: { x: [0, 0, dx / 2, dx, dx, dx], y: [0, 0, dy / 2, dy, dy, dy], opacity: [0, 0, 255, 255, 255, 0] },
          hand: { opacity: [0, 255, 255, 255, 255, 0] },
        },
      ],
    },
  );
};
