import { everywhere, type Place } from '../../base/picture/places.ts';

const screen: Place = [-192, -462, 232, 190];
const phone: Place = [-200, -330, 400, 620];

// biome-ignore format: the states of one thing on a line
export const places = {
  flat: everywhere,
  furniture: [-380, -372, 770, 900],
  haiBao: screen, haiBaoOn: screen,
  chuangLianRen: [-392, -400, 230, 430],
  touYingYi: [-368, 314, 150, 104], touYingYiGuang: [-260, -440, 290, 810],
  shouJi: [-226, 296, 104, 122], ringing: [-240, 291, 132, 132], nanShenBad: phone, shouJiBig: phone,
  wayToBath: [-276, 10, 146, 250], wayToFridge: [140, 40, 120, 230],
  faceAtBath: [-326, -66, 84, 84], faceAtFridge: [242, -20, 84, 84],
  xiangPian: [66, -462, 134, 186],
  qiQiu: [238, -470, 116, 176],
  shuiTong: [262, 72, 108, 156],
  qunZi: [186, 244, 184, 204],
  layer: [-58, -18, 116, 36],
  ballroom: everywhere,
} satisfies Record<string, Place>;

/** Where she stands on the scale, and where the others stand on the floor. */
export const girl = { x: 0, y: 412, scale: 1.14 };
export const speaker = { x: -312, y: 282 };
export const fridge = { x: 298, y: 30 };
/** The lowest of the clothes that she has shed. */
export const pile = { x: -152, y: 8 };
