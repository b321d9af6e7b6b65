/** The numbers that a board's rules, its prefab and its pictures share. */

/** On the bench, whose top edge is the screen's. */
export const benchTop = 733;
export const boxPosArr = [-270.069, -85.25, 94.481, 277.979].map(x => ({ x, y: 558.822 }));
export const spareRow = { y: 411.99, side: 60, spacing: 41, atFirst: 5, atMost: 7 };
/** In a box. */
export const boxHoles = [
  { x: 0.723, y: 18 },
  { x: -36.845, y: -35.892 },
  { x: 36.687, y: -35.892 },
];
/** The root of a box's figure, from the box's middle. */
export const boxFoot = -70.848;
/** So many layers are lit, and so many below them are shadows. */
export const layerWindow = { topLayerCount: 4, middleCount: 2 };
