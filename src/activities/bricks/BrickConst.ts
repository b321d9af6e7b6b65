/** How far a round of carrying has got. */
export const BrickGameState = { none: 0, playing: 1, calculate: 2, end: 99, pause: 100 };
