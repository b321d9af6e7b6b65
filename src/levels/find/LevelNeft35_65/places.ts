import { everywhere, type Place } from '../../base/picture/places.ts';

const villa: Place = [-500, -680, 484, 700];
const farm: Place = [16, -680, 484, 700];
const prop: Place = [-75, -65, 150, 130];

// biome-ignore format: what belongs together on a line
export const places = {
  land: everywhere, level399_yiyuan: everywhere, level399_black: everywhere,
  level399_background_1: villa, level399_background_2: villa,
  level399_indoor_1: farm, level399_indoor_2: farm,
  babies: [-290, -70, 580, 340],
  balustrade: [-500, -322, 470, 84],
  wall: [-96, -130, 192, 684],
  level399_table_1: [-160, 196, 130, 132], level399_bucket_1: [-154, 92, 116, 132],
  level399_left_noodle: [-180, -30, 140, 140], level399_noodles_1: [-384, 262, 136, 92],
  level399_bookio_1: [-160, 290, 126, 70], level399_car_1: [-500, 250, 170, 150],
  level399_illness_1: [-340, 340, 236, 184],
  level399_table_2: [34, 200, 126, 128], level399_noodles_2: [38, 100, 120, 124],
  level399_dryer: [286, 0, 210, 190], level399_automatically_2: [40, -20, 110, 140],
  level399_table_3: [290, 250, 110, 100], level399_letter: [280, 130, 100, 150],
  sportsCar: [70, 232, 304, 140],
  level399_car_2: [-84, 330, 214, 186], level399_certificate: [158, -270, 136, 150],
  money: [-50, -32, 100, 64],
  level399_daoju_1: prop, level399_daoju_2: prop, level399_daoju_3: prop, level399_daoju_4: prop, level399_daoju_5: prop,
  level399_daoju_6: prop, level399_daoju_7: prop, level399_daoju_8: prop, level399_daoju_9: prop, level399_daoju_10: prop,
} satisfies Record<string, Place>;

/** Where the two stand, each so far from the wall. */
export const women = { x: 222, y: 340, scale: 1.16 };
/** The parts of her that the padded coat covers, each in a slot "…Down". */
export const padded = ['skirt', 'armNear', 'foreNear', 'armFar', 'foreFar'];
/** In the props' layer, y up: where each appears, and how far it sinks into the tray. */
export const arrival = { y: -375, sinks: 30 };
