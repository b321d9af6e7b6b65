/*
 * Lays out the stage by giving each picture a corner and a size, under the name by which the level
 * and its script reach it. The satisfies clause checks every entry as a Place while keeping the
 * exact names known to the compiler.
 */
import { everywhere, type Place } from '../../base/picture/places.ts';

/**
 * Centred on its own origin: from -42, a width of 84 reaches 42.
 */
const icon: Place = [-42, -42, 84, 84];
/**
 * Shared by qiangzi and girl_9, so the paper covers exactly the area behind it. Moving one without
 * the other would break that match.
 */
const wallPaper: Place = [-138, -458, 298, 224];

// biome-ignore format: a hiding place on a line
export const places = {
  chamber: everywhere, light: everywhere,
  beizi_1: [-140, -212, 304, 166], beizi_2: [-140, -190, 304, 130], girl_2: [-112, -250, 246, 196],
  cabinet_1: [-380, -384, 208, 394], cabinet_2: [-410, -384, 268, 402], girl_4: [-366, -366, 180, 336],
  girl_5: [-346, -310, 140, 164], girl_6: [-366, -350, 180, 264],
  qiangzi: wallPaper, girl_9: wallPaper,
  girl_12: [212, -466, 150, 176], girl_13: [196, -490, 180, 264],
  girl_10: [212, -196, 160, 190], girl_11: [202, -220, 180, 264],
  table_1: [-24, 88, 192, 192], table_2: [-30, 88, 204, 196], girl_14: [4, 140, 136, 130],
  xin_1: [20, 34, 116, 92], xin_2: [-190, -290, 380, 470],
  locker_1: [-196, 160, 168, 142], locker_2: [-196, 112, 168, 190], girl_8: [-184, 92, 172, 122],
  ditan: [-200, 306, 384, 210], girl_7: [-150, 336, 284, 148],
  chuizi: [118, 298, 116, 146],
  book: [-40, -16, 80, 32],
  curtainCall: [-340, -204, 680, 310],
  dn1_0: icon, dn1_2: icon, dn1_3: icon, dn1_4: icon, dn1_6: icon,
  dn1_7: icon, dn1_8: icon, dn1_9: icon, dn1_10: icon, dn1_11: icon,
} satisfies Record<string, Place>;

/** What the hammer breaks; each is drawn around its middle. */
export const cracked = {
  vase: [222, -174, 140, 236],
  wall: [212, -452, 150, 162],
  panel: [-346, -306, 140, 160],
} satisfies Record<string, Place>;

/** Where they stand on the floor. */
export const seekers = { steward: { x: -276, y: 514, scale: 0.92 }, matron: { x: 288, y: 514, scale: 0.94 } };
