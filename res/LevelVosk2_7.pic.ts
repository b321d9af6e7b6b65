// Office 1: the room of two old people, each thing in want and in plenty. Any mix of the two has to look right.
import { at, down, fill, line, oval, part, poly, spot } from '#art/brush.ts';
import { posed } from '#art/people/person.ts';
import { picture, soft } from '#art/picture.ts';
import * as kit from '#art/rooms/index.ts';
import { atStand, cutOut, thumbnail } from '#art/scenes.ts';
import { note } from '#art/things/money.ts';
import { couple, hearth, places } from '#levels/find/LevelVosk2_7/places.ts';
import { basin, comforting, he, she } from '../assets/LevelPirn1/parts/LevelVosk2_7.ts';
import {
  cardboard,
  curtain,
  newDoor,
  newFloor,
  newWalls,
  newWindow,
  oldDoor,
  oldFloor,
  oldWalls,
  shutDoor,
  windowBox,
  woodpile,
  yard,
} from './LevelVosk2_7/room.ts';
import {
  lantern,
  newBed,
  newPoster,
  newQuilt,
  newShoe,
  oldBed,
  oldPoster,
  oldQuilt,
  oldShoe,
  pair,
  stove,
} from './LevelVosk2_7/things.ts';

/**
 * Both light maps start from these pools, so a change here shows in the cold room and in the warm
 * one.
 */
const pools: kit.Pool[] = [
  [-190, 170, 220, 330],
  [230, 230, 220, 280],
  [8, 320, 200, 190],
  [-154, -200, 130, 220],
  [240, -230, 200, 290, 0.85],
  [10, -260, 130, 260, 0.7],
  [20, 70, 130, 100, 0.8],
];
/**
 * The extra pool lies at the hole in the roof, which room.ts draws around (278, -520).
 */
const night = kit.lightMap('cold', [...pools, [270, -520, 130, 80]]);
/**
 * Widens from 150 at the roof to 300 on the floor and slants to the left. It starts at the same
 * hole, so the three have to move together.
 */
const moonbeam = fill(
  poly([200, -510, 350, -510, 170, 440, -130, 440]),
  down([0, '#ffffff', 0.85], [1, '#ffffff', 0.4]),
);
/**
 * The beam is drawn in room coordinates, counted from the middle, and is shifted by half the size
 * to fit the picture of the light map. The other fields of `night` stay as they are.
 */
const coldLight = { ...night, body: night.body + at(night.width / 2, night.height / 2, moonbeam) };

/**
 * Old and new versions are separate entries in the same room coordinates, so one can take the
 * place of the other without being moved. The arguments of `curtain` are new, then shut.
 */
const drawings = {
  bk_1: oldFloor,
  bk_2: newFloor,
  bk_3: oldWalls,
  bk_4: newWalls,
  bed_1: oldBed,
  bed_2: newBed,
  quilt_1: oldQuilt,
  quilt_2: newQuilt,
  curtain_1: curtain(false, true),
  curtain_2: curtain(false, false),
  curtain_3: curtain(true, true),
  curtain_4: curtain(true, false),
  door_1: oldDoor,
  door_2: yard(cardboard),
  door_3: yard(woodpile),
  door_4: shutDoor('#c9a47c'),
  door_5: newDoor,
  door_6: yard(cardboard),
  door_7: yard(woodpile),
  door_8: shutDoor('#d8402f'),
  mat_1: at(52, 426, kit.rug('broken'), 0, 1, 1.15),
  mat_2: at(40, 422, kit.rug('good'), 0, 0.94, 0.96),
  mat_3: part(
    oval(22, 96, 88, 25),
    '#e8d8b0',
    line(oval(22, 95, 72, 18) + oval(22, 95, 50, 10), '#b89868', 2.4, 1, '7 6'),
  ),
  poster_1: oldPoster,
  poster_2: newPoster,
  shoes_1: pair(oldShoe, -12),
  shoes_2: pair(newShoe, 0),
  window_1: newWindow,
  window_2: windowBox,
  lamp_1: soft(picture(360, 360, spot(180, 180, 180, 180, '#ff5a1a', 0.36))),
  lamp_2: lantern,
  man: atStand(couple.he, posed(he.rich, 'thumb glad')),
  warmer2: stove,
  money: at(0, 0, note(), 0, 1.5),
  coldLight,
  warmLight: kit.lightMap('warm', [...pools, [20, -260, 520, 360], [20, 200, 480, 420]]),
};

/**
 * Back to front: `door_2`, the yard, has to come before the frame and leaf of `door_1`, and the
 * bed before its quilt. flatMap is needed because some drawings are arrays and others single
 * bodies.
 */
const atFirst = (
  [
    'bk_1',
    'bk_3',
    'poster_1',
    'curtain_1',
    'door_2',
    'door_1',
    'bed_1',
    'quilt_1',
    'mat_3',
    'shoes_1',
    'mat_1',
  ] as const
).flatMap(key => drawings[key]);

/**
 * Old and new floor, wall and mat get equal numbers in pairs. The chair and the woman are joined
 * into one body, so a single stand places and flips both, with the chair behind her.
 */
export default {
  ...cutOut(places, drawings, { bk_1: 0.6, bk_2: 0.6, bk_3: 0.85, bk_4: 0.85, mat_1: 0.75, mat_2: 0.75 }),
  thumbnail: thumbnail(
    [
      ...atFirst,
      at(hearth.x, hearth.y, Object.values(basin)),
      atStand(couple.he, posed(he.poor, comforting)),
      atStand(couple.she, kit.chair('broken') + posed(she.poor, 'sit cold'), -1),
    ],
    [-340, -110, 690],
    coldLight,
  ),
};
