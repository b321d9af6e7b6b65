import { everywhere, type Place } from '../../base/picture/places.ts';

const house: Place = [-196, -280, 696, 380];
const rope: Place = [-146, -262, 108, 350];

// biome-ignore format: the states of one thing on a line
export const places = {
  level7110_map_1: everywhere, level7110_map_2: everywhere,
  level7110_map_3: house, level7110_map_4: house,
  level7110_door: [-46, -176, 168, 268],
  level7011_window: [150, -172, 180, 170],
  level7110_refrigerator_1: [150, -400, 150, 184], level7110_refrigerator_2: [146, -456, 190, 240],
  level7110_fire_1: [-180, 350, 210, 168], level7110_fire_2: [-180, 336, 210, 182],
  level7110_chicken_1: [-70, 126, 180, 196], level7110_chicken_2: [-76, 120, 190, 204],
  henWish: [-84, 66, 124, 116],
  level7110_nvPu: [-84, -46, 216, 372],
  level7011_line_1: [-362, 408, 190, 106], ropeWanted: rope, level7011_line_2: rope, level7011_line_3: rope,
  money: [-62, -39, 124, 78],
} satisfies Record<string, Place>;

/** Where their feet are. */
export const couple = { he: { x: -222, y: 308, scale: 0.88 }, she: { x: 262, y: 470, scale: 1.1 } };
/** The line of the rope on the wall, and the heights of the wall's foot and of the roof. */
export const climb = { x: -92, foot: 76, roof: -232 };
