import { everywhere, type Place } from '../../base/picture/places.ts';

const board: Place = [112, -484, 256, 236];
const note: Place = [-62, -39, 124, 78];
const dashboard: Place = [-324, 198, 648, 70];
const wheel: Place = [44, 154, 156, 76];

// biome-ignore format: the states of one thing on a line
export const places = {
  level334_background: everywhere,
  level334_map_1: board, level334_map_2: board,
  level334_box_1: [-104, -128, 208, 356], level334_box_3: [-108, -136, 216, 364],
  level334_car_2_1: [-350, 214, 700, 250],
  level334_car_2_2: [-320, -194, 640, 420],
  dashboard, level334_car_2_3: dashboard,
  level334_car_2_4: [-316, -244, 632, 134],
  steeringWheel: wheel, level334_car_2_5: wheel,
  box_jiao_2: [-146, 186, 184, 60],
  beltSign: [-58, -62, 116, 124],
  money: note, level334_cash: note,
} satisfies Record<string, Place>;

/** Further names for some of the pictures. */
export const twins = {
  level334_box_2: 'level334_box_1',
  level334_box_4: 'level334_box_3',
  level334_map_3: 'level334_map_1',
  level334_map_4: 'level334_map_2',
} as const;

/** Where their feet would stand; they are seen from the waist up. */
export const couple = { he: { x: 186, y: 361, scale: 1.25 }, she: { x: -196, y: 358, scale: 1.25 } };
