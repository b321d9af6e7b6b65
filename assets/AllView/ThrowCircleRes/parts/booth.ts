// Where things stand, as in the backdrop: from the upper left of the design, y down.

/** The foot of the booth, where the carpet begins. */
export const wall = 486;
export const ringStart = 1096;
/** From the farthest: where the snowmen's feet are, how large they look, how far apart they stand. */
export const rows = [
  { y: 570, scale: 0.72, step: 134 },
  { y: 756, scale: 0.86, step: 186 },
  { y: 950, scale: 1, step: 244 },
];

/** The same point for a node, around the screen's middle. */
export const spotAt = (x: number, y: number) => ({ x: x - 375, y: 667 - y });
