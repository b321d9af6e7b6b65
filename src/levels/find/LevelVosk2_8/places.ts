import { everywhere, type Place } from '../../base/picture/places.ts';

/** What is to be picked lies around the middle of its card. */
const item: Place = [-100, -100, 200, 200];

// biome-ignore format: a pair on a line, the one for summer first
export const places = {
  indoor: everywhere, indoor2: everywhere,
  couch: [-500, -130, 390, 280],
  button: [-112, -138, 224, 290],
  hair_1: item, hair_2: item,
  sleeve_1: item, sleeve_2: item,
  coats_1: item, coats_2: item,
  socks_1: item, socks_2: item,
  bags_1: item, bags_2: item,
  trousers_1: item, trousers_2: item,
  shoe_1: item, shoe_2: item,
} satisfies Record<string, Place>;

export const glass: Place = [-186, -436, 372, 330];
/** Where they stand on the floor. */
export const she = { x: 0, y: 486, scale: 1.42 };
export const mother = { x: -282, y: 132, scale: 0.94 };
export const thermometer = { x: 306, y: -388 };
