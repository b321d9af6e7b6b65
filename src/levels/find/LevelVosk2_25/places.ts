/*
 * Gives the room's pictures their rectangles as left, top, width and height, with y growing
 * downwards, and the figures their points on the floor. Pictures that show one thing in different
 * states share a rectangle, so one can take the place of the other without a jump.
 */
import { everywhere, type Place } from '../../base/picture/places.ts';

const seat: Place = [-146, -262, 280, 190];
const drive: Place = [-386, 316, 346, 214];
const tank: Place = [-128, -440, 248, 196];
const table: Place = [-62, 296, 228, 234];
const hob: Place = [100, -356, 300, 256];
const pot: Place = [-30, -92, 190, 290];

// biome-ignore format: the states of one thing on a line
export const places = {
  bj2: everywhere, bj3: everywhere,
  sofa1: seat, bed1: seat,
  car: drive, tyre: drive,
  fish1: tank, scrapiron: tank,
  food1: table, food2: table,
  kitchen1: hob, kitchen2: hob,
  tree: pot, rubbish: pot,
  light: [136, -560, 238, 224], roofHole: [150, -540, 210, 130],
  doorSign: [-70, -46, 140, 92],
  kuang2: [-420, -240, 250, 460],
  money: [-50, -44, 100, 88], money2: [-50, -44, 100, 88],
  gloom: everywhere,
} satisfies Record<string, Place>;

/** Where they stand on the floor. */
export const door = { x: -278, y: 168 };
/**
 * The ex takes his x from `door`, so he moves along when the door is moved.
 */
export const stands = {
  woman: { x: 254, y: 494, scale: 1.14 },
  butler: { x: -112, y: 244, scale: 0.8 },
  ex: { x: door.x, y: 244, scale: 0.94 },
};
