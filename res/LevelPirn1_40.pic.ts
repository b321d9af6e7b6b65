// Office 16: a gamer's den on credit, and the study that is left when all is paid. Any mix of the two has to look right.
import { at } from '#art/brush.ts';
import { posed } from '#art/people/person.ts';
import { lightMap } from '#art/rooms/index.ts';
import { cutOut, thumbnail } from '#art/scenes.ts';
import { places } from '#levels/repair/LevelPirn1_40/places.ts';
import { he } from '../assets/LevelPirn1/parts/LevelPirn1_40.ts';
import { danceFloor, den, ragRug, study } from './LevelPirn1_40/rooms.ts';
import * as things from './LevelPirn1_40/things.ts';

/**
 * Places the drawings in the room and hands them to cutOut under the same keys as their places.
 * Alternatives share an anchor or differ by a few units, such as both fans at -140, -498, so
 * either fits the same spot. Rooms and floors are already in room coordinates and need no at,
 * while card stays centred on 0, 0. A key that also stands in the number table of cutOut has to be
 * renamed there as well.
 */
const drawings = {
  level67_house_1: den,
  level67_house_2: study,
  level67_floor_1: danceFloor,
  level67_fioor_2: ragRug,
  level67_fan_1: at(-140, -498, things.crystalFan),
  level67_fan_2: at(-140, -498, things.leafFan),
  level67_plane: at(198, -292, things.jet),
  level67_bicycle: at(200, -290, things.bicycle),
  level67_kitchen_1: at(-272, 46, things.fittedKitchen),
  level67_kitchen_2: at(-272, 46, things.brickStove),
  level67_table_1: at(-5, 506, things.gamingDesk, 0, 0.94),
  level67_table_2: at(-5, 506, things.writingDesk, 0, 0.94),
  level67_jiu: at(112, -116, things.wine),
  level67_tea: at(115, -116, things.tea, 0, 0.94),
  level67_gold: at(101, 52, things.goldBars),
  level67_colliery: at(101, 52, things.coal),
  level67_wok_1: at(-72, 54, things.lobsterWok),
  level67_wok_2: at(-72, 54, things.ironWok),
  level67_bonsai_1: at(290, 48, things.moneyTree),
  level67_bonsai_2: at(290, 48, things.springOnions),
  level67_money: at(-95, -237, things.savings),
  level67_baizi: at(-95, -237, things.receipt),
  level67_draw: at(-94, -237, things.landscape, -2),
  peepingNotes: at(-94, -237, things.peepingNotes),
  card: things.card,
  neonLight: lightMap('violet', [
    [0, 220, 300, 200],
    [0, -280, 560, 300],
  ]),
};

/**
 * The thumbnail is built back to front: room, floor, gold and wok, then the figure and the card on
 * top. Gold and wok come from drawings, so they are already placed, while the card is taken bare
 * and gets its own turn and size.
 */
export default {
  ...cutOut(places, drawings, { level67_house_1: 0.66, level67_house_2: 0.66, level67_floor_1: 1, level67_fioor_2: 1 }),
  thumbnail: thumbnail(
    [
      den + danceFloor + drawings.level67_gold + drawings.level67_wok_1,
      at(-160, 430, posed(he.fine, 'frightened'), 0, 1.15),
      at(56, 220, things.card, -14, 1.8),
    ],
    [-340, -110, 500],
  ),
};
