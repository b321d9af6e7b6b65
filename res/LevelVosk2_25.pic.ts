// Office 19: an emerald and brass living room, and the shack that it is made to look like. Any mix has to look right.
import { at } from '#art/brush.ts';
import { lightMap } from '#art/rooms/index.ts';
import { atStand, cutOut, thumbnail } from '#art/scenes.ts';
import { still } from '#art/still.ts';
import { door, places, stands } from '#levels/find/LevelVosk2_25/places.ts';
import figures from '../assets/LevelPirn1/LevelVosk2_25.skels.ts';
import { openDoor, roofHole, salon, shack } from './LevelVosk2_25/room.ts';
import * as things from './LevelVosk2_25/things.ts';

// biome-ignore format: the states of one thing on a line
const drawings = {
  bj2: salon, bj3: shack,
  sofa1: things.sofa, bed1: things.pallet,
  car: things.roadster, tyre: things.tyres,
  fish1: things.aquarium, scrapiron: things.scrap,
  food1: things.feast, food2: things.crumbs,
  kitchen1: things.kitchen, kitchen2: things.hearth,
  tree: things.moneyTree, rubbish: things.rubbish,
  light: things.chandelier, roofHole,
  doorSign: things.doorSign,
  kuang2: openDoor,
  money: things.stack, money2: things.stack,
  gloom: lightMap('warm', [[240, 200, 220, 380], [-40, 0, 300, 340], [-278, 0, 160, 330], [255, -400, 150, 240], [0, -300, 200, 160, 0.7], [-100, 430, 320, 130, 0.8]]),
};

const { woman, butler } = stands;

export default {
  ...cutOut(places, drawings, { bj2: 0.66, bj3: 0.66 }),
  thumbnail: thumbnail(
    [
      ...salon,
      ...(['kitchen1', 'sofa1', 'tree'] as const).map(key => drawings[key]),
      at(door.x, door.y, still(figures.doors, 'idle', 0)),
      atStand(butler, still(figures.butler, 'idle', 0)),
      at(woman.x, woman.y - 70, still(figures.woman, 'idle', 0), 0, -woman.scale),
    ],
    [-380, -260, 760],
  ),
};
