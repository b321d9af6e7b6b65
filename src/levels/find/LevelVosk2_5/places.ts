import { everywhere, type Place } from '../../base/picture/places.ts';

/** How far each piece lengthens the rope; its picture reaches over its neighbours. */
export const link = 50;
const piece: Place = [-60, -40, 120, 80];

// biome-ignore format: what belongs together on a line
export const places = {
  sky: [-500, -917, 1000, 900], sun: [-215, -500, 800, 800],
  map_1: [-500, -290, 1000, 1207], map_2: everywhere,
  brand_1: [250, -292, 104, 196], brand_2: [246, -326, 134, 268],
  paddle_1: [-384, 24, 130, 62], paddle_2: [-372, -172, 96, 240],
  map_3: [-122, 92, 112, 252],
  net: [-352, 118, 176, 176],
  grass: [-178, 356, 156, 136],
  // these lie around the middle of what carries them
  clothes: [-130, -100, 230, 200], clothes_1: [-96, -80, 170, 150], hair: [-170, -80, 270, 170], shoe: [-70, -64, 140, 128],
  rope_1: piece, rope_2: piece, rope_3: piece, rope_4: piece, rope_5: piece, rope_6: piece,
  rope_7: piece, rope_8: piece, rope_9: piece, rope_10: piece, rope_11: piece, rope_12: piece,
  handle: [-40, -46, 80, 92],
  clothes_2: [-400, 60, 450, 290],
  dawnLight: everywhere,
} satisfies Record<string, Place>;

/** Where they stand; in the end she is on `top`, and he has stepped `aside`. */
export const stands = {
  he: { x: -172, y: 62, scale: 1.08 },
  she: { x: 196, y: 474, scale: 1.05 },
  aside: { x: -252, y: 62, scale: 1.08 },
  top: { x: -22, y: 66, scale: 1.05 },
};
export const sunClimb = 130;
/** Where the rope hangs from the pine. */
export const bough = { x: 72, y: -436 };
