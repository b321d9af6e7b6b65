/*
 * Gives the room's pictures their rectangles as left, top, width and height, with y growing
 * downwards, and the couple and the hearth their points. The old and the new picture of a thing
 * share one constant, so they lie exactly over each other while the Script swaps or dissolves
 * them.
 */
import { everywhere, type Place } from '../../base/picture/places.ts';

/**
 * It reaches from -64 to 917, while the walls end at 153, so the two overlap by 217.
 */
const floor: Place = [-500, -64, 1000, 981];
const walls: Place = [-500, -917, 1000, 1070];
const bed: Place = [50, -206, 370, 256];
const quilt: Place = [84, -196, 216, 124];
const curtain: Place = [84, -456, 304, 272];
const doorway: Place = [-224, -352, 140, 294];
/**
 * It encloses the doorway on all sides: x from -330 to -40 around -224 to -84.
 */
const frame: Place = [-330, -400, 290, 440];
const mat: Place = [-270, 316, 630, 216];
const poster: Place = [-62, -322, 144, 176];
const shoes: Place = [-64, -4, 168, 122];

// biome-ignore format: the states of one thing on a line
export const places = {
  bk_1: floor, bk_2: floor,
  bk_3: walls, bk_4: walls,
  bed_1: bed, bed_2: bed,
  quilt_1: quilt, quilt_2: quilt,
  curtain_1: curtain, curtain_2: curtain, curtain_3: curtain, curtain_4: curtain,
  door_1: frame, door_2: doorway, door_3: doorway, door_4: doorway,
  door_5: frame, door_6: doorway, door_7: doorway, door_8: doorway,
  mat_1: mat, mat_2: mat, mat_3: [-70, 66, 186, 60],
  poster_1: poster, poster_2: poster,
  shoes_1: shoes, shoes_2: shoes,
  window_1: [124, -424, 244, 226], window_2: [124, -290, 244, 116],
  lamp_1: [-170, -570, 360, 360], lamp_2: [-52, -448, 124, 152],
  man: [-350, -110, 330, 550],
  warmer2: [-94, 140, 230, 290],
  money: [-62, -39, 124, 78],
  coldLight: everywhere, warmLight: everywhere,
} satisfies Record<string, Place>;

/** Where they stand on the floor. */
export const couple = { he: { x: -222, y: 412, scale: 1.14 }, she: { x: 252, y: 424, scale: 1.14 } };
export const hearth = { x: 20, y: 404 };
