import { everywhere, type Place } from '../../base/picture/places.ts';

const walls: Place = [-500, -917, 1000, 900];
const floor: Place = [-500, -40, 1000, 957];
const frame: Place = [-372, -466, 252, 276];
const opening: Place = [-350, -376, 208, 164];
const bed: Place = [96, -316, 300, 352];
const bedding: Place = [124, -196, 244, 160];
const stove: Place = [-400, -196, 216, 262];
const knife: Place = [-204, -196, 124, 140];
const photo: Place = [-84, -458, 168, 212];
const cabinet: Place = [-100, -250, 200, 270];
const table: Place = [-140, 340, 280, 176];
const food: Place = [-116, 284, 232, 116];
const crock: Place = [-390, 340, 170, 186];
const pail: Place = [226, 350, 164, 176];

// biome-ignore format: the states of one thing on a line
export const places = {
  map_1: walls, map_2: walls,
  map_3: floor, map_4: floor,
  map_5: [40, 110, 90, 230],
  windows_3: frame, windows_7: frame,
  windows_1: opening, windows_2: opening, windows_4: opening, windows_5: opening, windows_6: opening,
  bed_1: bed, bed_2: bed, bed_3: bedding, bed_4: bedding,
  stove_1: stove, stove_2: stove,
  knife_1: knife, knife_2: knife,
  photo_1: photo, photo_2: photo,
  cabinet_1: cabinet, cabinet_2: cabinet,
  table_1: table, table_2: table,
  foot_1: food, foot_2: food,
  crock_1: crock, crock_2: crock,
  wc_1: pail, wc_2: pail,
  money: [-48, -36, 96, 72],
  sootLight: everywhere, feastLight: everywhere,
} satisfies Record<string, Place>;

/** Where they stand on the floor. */
export const actors = {
  groom: { x: -206, y: 432, scale: 1 },
  bride: { x: 212, y: 432, scale: 0.98 },
  matchmaker: { x: 12, y: 316, scale: 0.84 },
};

/** The matchmaker's slots that change with her dress, and the part of her that each is. */
// biome-ignore format: many on a line
export const dressSlots = {
  ren: 'top', ren_skirt: 'skirt', ren_collar: 'scarf', ren_face: 'face', ren_hat: 'hat', ren_knot: 'back',
  ren_armNear: 'armNear', ren_foreNear: 'foreNear', ren_armFar: 'armFar', ren_foreFar: 'foreFar',
};
