// The house is seven sections high. Each is drawn around its own middle.
import { everywhere, type Place } from '../../base/picture/places.ts';

export const sectionHeight = 1034;
/** On each floor the ladder lacks two pieces of this height. */
export const stairHeight = 205;
export const ladderX = -212;

/** The lower of the two. */
const stair: Place = [ladderX - 105, -120, 210, 240];
const room: Place = [-100, -214, 500, 670];
const rail: Place = [-116, 316, 532, 204];
const shutters: Place = [180, -466, 190, 226];
const washingLine: Place = [-70, -130, 440, 80];

// biome-ignore format: those of one kind on a line
export const places = {
  sky: everywhere, haze: [-500, -917, 1000, 440],
  town: [-500, 130, 410, 330], street: [-500, 400, 1000, 517], clouds: [-500, -420, 400, 860],
  wall: [-112, -519, 612, 1038], ladder: [ladderX - 90, -519, 210, 1038], gap: stair,
  home: [-310, -230, 810, 749], fireworks: [-320, -450, 660, 410],
  room_1: room, room_2: room, room_3: room, room_4: room, room_5: room, room_6: room,
  rail_1: rail, rail_2: rail, rail_3: rail, rail_4: rail, rail_5: rail, rail_6: rail,
  level89_windows_1: shutters, level89_windows_2: shutters,

  level89_mop: [-98, -16, 132, 456], barbell: [30, 215, 330, 130],
  level89_water_pipe: [-84, -440, 250, 210], level89_foot: [-30, 0, 150, 280],
  curtainWindow: [-76, -460, 230, 230], level89_curtain: [-70, -446, 220, 290], brush: [-20, -20, 170, 370],
  box_level89_clothes_drying_pole_2: [-90, -330, 460, 110], level89_cosmetic: [-52, 100, 96, 160],
  bianzi: [226, 116, 130, 240], toufa: [190, 60, 180, 330], wish: [-56, -150, 230, 190],
  level89_air_conditioner_2: [-76, -430, 236, 180], level89_vine: [236, -220, 134, 520],
  level89_line: [-6, 180, 150, 190], level89_clothes_1: [30, -116, 300, 230],
  level89_clothes_2: washingLine, level89_clothes_2_ok: washingLine,

  level89_stairs_2: stair, level89_stairs_4: stair, level89_stairs_5: stair, level89_stairs_6: stair,
  level89_stairs_8: stair, level89_stairs_9: stair, level89_stairs_10: stair, level89_stairs_11: stair,
  level89_stairs_12: stair, level89_stairs_13: stair, level89_stairs_14: stair, level89_stairs_15: stair,
  level89_stairs_16: stair, level89_stairs_17: stair,
  granny: [-10, -40, 320, 490], mother: [70, 20, 270, 420], nv3: [-140, -20, 280, 460],
  snowdrift: [-260, -230, 520, 520],
} satisfies Record<string, Place>;

/** Where the feet are. She looks to the right, the neighbours to the left. */
export const standing = {
  role: { x: ladderX - 40, y: 478, scale: 0.88 },
  man1: { x: 210, y: 436, scale: -1.08 },
  nv: { x: 214, y: 436, scale: -1.14 },
  man2: { x: 240, y: 436, scale: -1.08 },
  nv2: { x: 168, y: 436, scale: -1.1 },
  granny: { x: 146, y: 436, scale: -1.14 },
  dog: { x: 204, y: 384, scale: -1.6 },
  mother: { x: 226, y: 424, scale: -1.06 },
  nv3: { x: -30, y: 426, scale: 1.08 },
};
