import { everywhere, type Place } from '../../base/picture/places.ts';

// The floor takes a card before the wine, the gold, the wok, the tree and the money do, so it begins well below them.
const floor: Place = [-420, 96, 840, 320];
const fan: Place = [-270, -500, 260, 170];
const kitchen: Place = [-380, -160, 216, 214];
const desk: Place = [-130, 314, 250, 194];
const shelf: Place = [36, -254, 156, 142];
const heap: Place = [16, -76, 170, 136];
const wok: Place = [-150, -136, 156, 196];
const pot: Place = [206, -170, 170, 226];
const niche: Place = [-158, -300, 126, 126];

// biome-ignore format: the states of one thing on a line
export const places = {
  level67_house_1: everywhere, level67_house_2: everywhere,
  level67_floor_1: floor, level67_fioor_2: floor,
  level67_fan_1: fan, level67_fan_2: fan,
  level67_plane: [56, -450, 290, 164], level67_bicycle: [90, -430, 220, 144],
  level67_kitchen_1: kitchen, level67_kitchen_2: kitchen,
  level67_table_1: desk, level67_table_2: desk,
  level67_jiu: shelf, level67_tea: shelf,
  level67_gold: heap, level67_colliery: heap,
  level67_wok_1: wok, level67_wok_2: wok,
  level67_bonsai_1: pot, level67_bonsai_2: pot,
  level67_money: niche, level67_baizi: niche,
  level67_draw: [-174, -318, 160, 162],
  peepingNotes: [-70, -280, 84, 110],
  card: [-54, -44, 108, 88],
  neonLight: everywhere,
} satisfies Record<string, Place>;

/** Where the two stand. */
export const cast = {
  nan: { x: -250, y: 508, scale: 1.08 },
  nv: { x: 250, y: 508, scale: 1.08 },
};
