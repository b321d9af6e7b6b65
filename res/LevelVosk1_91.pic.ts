// Office 6: a kitchen furnished on credit. Any mix of the fine and the plain has to look right.
import { posed } from '#art/people/person.ts';
import { lightMap } from '#art/rooms/index.ts';
import { atStand, cutOut, thumbnail } from '#art/scenes.ts';
import { couple, places } from '#levels/find/LevelVosk1_91/places.ts';
import { careful, he, reckoning, she } from '../assets/LevelPirn1/parts/LevelVosk1_91.ts';
import * as kitchen from './LevelVosk1_91/kitchen.ts';
import * as things from './LevelVosk1_91/things.ts';

/**
 * Merges a fine and a plain set of drawings, twelve each, with the few things that belong to
 * neither. The sets share no key, so merging loses nothing. The thumbnail shows the fine set alone
 * with the couple in front, and paints it in the order written here, so the floor must stay ahead
 * of the wall and the wall ahead of its window.
 */
const fine = {
  map_2: kitchen.marble,
  map_4: kitchen.gilded,
  windows_1: kitchen.night,
  door_2: things.vault,
  fan_2: things.airConditioner,
  cabinet_2: things.cupboard,
  cabinet_4: things.fridge,
  table_4: things.range,
  vase_2: things.porcelain,
  broom_2: things.robot,
  table_2: things.fineTable,
  food_2: things.crab,
};
/**
 * Listed in the same order as the fine set, so counterparts are easy to compare.
 */
const plain = {
  map_1: kitchen.bricks,
  map_3: kitchen.whitewashed,
  map_6: kitchen.morning,
  door_1: things.plainDoor,
  fan_1: things.fan,
  cabinet_1: things.shelves,
  cabinet_3: things.larder,
  table_3: things.hearth,
  vase_1: things.crock,
  broom_1: things.broom,
  table_1: things.plainTable,
  food_1: things.supper,
};
const evening = lightMap('violet', [
  [0, -260, 520, 300],
  [-250, 180, 220, 330],
  [250, 180, 220, 330],
  [0, 300, 300, 300],
  [0, -640, 260, 130],
]);

/**
 * flat opens up the drawings that are lists, such as the floors and walls. The woman's scale of -1
 * mirrors her.
 */
export default {
  ...cutOut(
    places,
    { ...fine, ...plain, watch: things.watch, money: things.iou, map_5: evening },
    { map_1: 0.55, map_2: 0.55, map_3: 0.7, map_4: 0.7 },
  ),
  thumbnail: thumbnail(
    [
      ...Object.values(fine).flat(),
      atStand(couple.he, posed(he.fine, reckoning)),
      atStand(couple.she, posed(she.fine, careful('idle worried')), -1),
    ],
    [-380, -310, 760],
  ),
};
