// Office 11: a young woman's attic, from violet dusk to peach and mint. Any mix of old and new has to look right.
import { at, down, fill } from '#art/brush.ts';
import { animals } from '#art/jointed/animals.ts';
import { posed } from '#art/people/person.ts';
import { lightMap, type Pool } from '#art/rooms/index.ts';
import { atStand, cutOut, thumbnail } from '#art/scenes.ts';
import { still } from '#art/still.ts';
import { stack } from '#art/things/money.ts';
import { places, stands } from '#levels/find/LevelOxlo81_123/places.ts';
import { broke, he, she, shutDoor, sponging } from '../assets/LevelPirn1/parts/LevelOxlo81_123.ts';
import * as attic from './LevelOxlo81_123/attic.ts';
import * as things from './LevelOxlo81_123/things.ts';

/**
 * Both light maps start from this list, so dusk and day brighten the same spots; dayLight adds one
 * broad pool in the middle. The one at 254, -400 sits on the skylight, and must move if the
 * skylight does.
 */
const pools: Pool[] = [
  [-210, 250, 190, 320],
  [250, 80, 200, 240],
  [140, 430, 290, 150],
  [-240, -220, 180, 190],
  [-24, -370, 120, 130, 0.8],
  [254, -400, 160, 160],
  [110, -130, 120, 150, 0.8],
];
const dusk = lightMap('violet', pools);
/**
 * Its upper edge is centred on 260, -400, close to the middle of the skylight, and it widens and
 * fades towards the floor.
 */
const shaft = fill('M170 -470L350 -330L60 520H-380Z', down([0, '#ffffff', 0.8], [1, '#ffffff', 0.2]));
/**
 * The shaft is drawn about the scene's middle, so half the width and height are added to place it
 * in the map's body. The spread makes a new object and leaves dusk as it was.
 */
const duskLight = { ...dusk, body: dusk.body + at(dusk.width / 2, dusk.height / 2, shaft) };

/**
 * Old and new versions of a thing are separate entries, so each can change on its own. The pairs
 * for sofa and mouse share the same shift, -22 and -16; altering one alone would make the piece
 * jump when it is swapped.
 */
const drawings = {
  level369_bk_1: attic.oldWalls,
  level369_bk_2: attic.newWalls,
  level369_bk2_1: attic.oldFloor,
  level369_bk2_2: attic.newFloor,
  level369_window_1: attic.oldSkylight,
  level369_window_2: attic.newSkylight,
  doorway: attic.doorway,
  level369_staircase_1: things.oldStairs,
  level369_staircase_2: things.newStairs,
  level369_red_paint_1: things.oldPaint,
  level369_red_paint_2: things.newPaint,
  level369_sofa_1: at(-22, 0, things.oldSofa),
  level369_sofa_2: at(-22, 0, things.newSofa),
  mouse_1: at(-16, 0, things.oldBurrow),
  mouse_2: at(-16, 0, things.newBurrow),
  level369_door_1: things.wanted,
  level369_door_2: things.suitcase,
  level369_chit_2: things.receipt,
  nan_move_hide: things.litter,
  dogBed: at(-14, 4, things.dogBed),
  tag: things.tag,
  nan_b1: things.vacancy,
  money: at(0, -3, stack),
  duskLight,
  dayLight: lightMap('peach', [...pools, [0, 0, 420, 520]]),
};

/**
 * The floor, walls and furniture come before the people, who stand in front. Several of the
 * drawings are arrays, so flat() opens them into one list. The dusk light is handed over
 * separately, after the frame.
 */
export default {
  ...cutOut(places, drawings, { level369_bk_1: 0.7, level369_bk_2: 0.7, level369_bk2_1: 0.6, level369_bk2_2: 0.6 }),
  thumbnail: thumbnail(
    [
      ...[
        attic.oldFloor,
        attic.oldWalls,
        attic.doorway,
        shutDoor,
        things.oldStairs,
        drawings.mouse_1,
        drawings.level369_sofa_1,
      ].flat(),
      atStand(stands.onSofa, posed(he, sponging)),
      atStand(stands.dog, still(animals.dog(), 'lie', 0)),
      atStand(stands.she, posed(she.poor, broke)),
    ],
    [-340, -140, 730],
    duskLight,
  ),
};
