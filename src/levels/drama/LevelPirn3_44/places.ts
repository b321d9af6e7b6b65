import { everywhere, type Place } from '../../base/picture/places.ts';

/** Where the painted sets stand on the boards, and where the players do. */
export const [setLine, feetLine] = [190, 320];

const set: Place = [-500, -720, 1000, 1066];
const thing: Place = [-80, -80, 160, 160];
const baby: Place = [-76, -56, 152, 112];

// biome-ignore format: those of one kind on a line
export const places = {
  sky: everywhere, boards: [-500, 170, 1000, 747], lanterns: [-500, -830, 1000, 230],
  audience: [-500, 400, 1000, 420], stand: [-190, 300, 380, 240],
  level414_map_1: set, level414_map_2: set, level414_map_3: set,
  trueBaby: baby, falseBaby: baby,

  level414_thing_1: thing, level414_thing_2: thing, level414_thing_3: thing, level414_thing_4: thing,
  level414_thing_5: thing, level414_thing_6: thing, level414_thing_7: thing, level414_thing_8: thing,
  level414_thing_9: thing, level414_thing_10: thing,

  level414_chair: [-341, -150, 390, 450], level414_painting_1: [-310, -500, 250, 200],
  level414_food: [-20, 170, 150, 176], level414_stone_mill: [186, 140, 200, 220],
  level414_pennant: [170, -500, 210, 780],
  '3739_dajia': [-400, -340, 810, 690],
} satisfies Record<string, Place>;

/** In the arms of their mothers, as places of nodes. */
export const cradled = { trueBaby: { x: -96, y: -92 }, falseBaby: { x: 96, y: -104 } };
