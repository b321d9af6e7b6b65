import { everywhere, type Place } from '../../base/picture/places.ts';

// The room takes every drop that nothing else does, so its picture ends above the tray; the nearest floor is another.
const room: Place = [-500, -917, 1000, 1427];
const nearFloor: Place = [-500, 496, 1000, 421];
const window: Place = [-228, -444, 276, 330];
const table: Place = [166, 262, 214, 250];

// biome-ignore format: the states of one thing on a line
export const places = {
  viewBG: room, common_article_11: room,
  floor_1: nearFloor, floor_2: nearFloor,
  common_article_1: [-366, 220, 536, 330], common_article_21: [-380, 404, 130, 116], common_article_2: [-384, 130, 550, 420],
  common_article_3: [130, -540, 170, 250], common_article_4: [76, -540, 280, 280],
  common_article_5: [206, -180, 164, 410],
  common_article_7: [54, -230, 136, 356],
  common_article_8: table, common_article_9: table,
  common_article_12: [-376, -220, 140, 260], common_article_13: [-440, -500, 170, 340], common_article_14: [-400, -250, 190, 290],
  common_article_15: window, common_article_18: window,
  common_article_16: window, common_article_17: window,
  money: [-52, -44, 104, 88],
  dampLight: everywhere, dreamLight: everywhere,
} satisfies Record<string, Place>;

/** Where she sits, and where her guests stand. */
export const cast = {
  nv: { x: -160, y: 392, scale: 1.4 },
  nan: { x: 296, y: 226, scale: 0.94 },
  nv2: { x: 84, y: 128, scale: 0.8 },
};
