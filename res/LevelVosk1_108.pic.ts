/*
 * Puts each drawing of one scene at its spot, gathers them in one record and hands that record
 * with places to cutOut. The furniture arrives as pairs of states, which setDown places and the
 * names ending in _1 and _2 take apart. The thumbnail is composed separately from the shabby
 * states, so it follows a redrawn thing but needs a new one added by hand.
 */
import { at } from '#art/brush.ts';
import { posed } from '#art/people/person.ts';
import { lightMap } from '#art/rooms/index.ts';
import { atStand, cutOut, thumbnail } from '#art/scenes.ts';
import { ingot } from '#art/things/money.ts';
import { actors, places } from '#levels/find/LevelVosk1_108/places.ts';
import { acts, bride, broom, groom, matchmaker } from '../assets/LevelPirn1/parts/LevelVosk1_108.ts';
import * as hall from './LevelVosk1_108/hall.ts';
import * as things from './LevelVosk1_108/things.ts';

/**
 * Both states get the same x and y, so a thing stays put when one state replaces the other. The
 * order is kept: old first, fresh second.
 */
const setDown = (x: number, y: number, states: string[][]) => states.map(drawing => at(x, y, drawing));
const [bed_1, bed_2] = setDown(246, 6, things.bed);
/**
 * The bedding is drawn in the bed's own coordinates, so it has to share the bed's 246, 6.
 */
const [bed_3, bed_4] = setDown(246, 6, things.bedding);
const [stove_1, stove_2] = setDown(-292, 42, things.stove);
const [knife_1, knife_2] = setDown(-142, -122, things.knife);
const [photo_1, photo_2] = setDown(0, -352, things.photo);
const [cabinet_1, cabinet_2] = setDown(0, -4, things.cabinet);
const [table_1, table_2] = setDown(0, 488, things.table);
/**
 * The fresh table top lies 110 above the table's origin and 488 - 110 = 378, so food at 380 rests
 * on it. Move the two together.
 */
const [foot_1, foot_2] = setDown(0, 380, things.food);
const [crock_1, crock_2] = setDown(-308, 504, things.crock);
const [wc_1, wc_2] = setDown(312, 506, things.pail);

// biome-ignore format: the states of one thing on a line
const drawings = {
  map_1: hall.sootyWalls, map_2: hall.festiveWalls,
  map_3: hall.brokenFloor, map_4: hall.festiveFloor,
  map_5: at(86, 190, broom),
  windows_3: hall.oldWindow, windows_7: hall.newFrame, windows_5: hall.newLeaves, windows_6: hall.openLeaves,
  windows_2: hall.plainStreet, windows_1: hall.oldSign, windows_4: hall.newSign,
  bed_1, bed_2, bed_3, bed_4, stove_1, stove_2, knife_1, knife_2, photo_1, photo_2, cabinet_1, cabinet_2,
  table_1, table_2, foot_1, foot_2, crock_1, crock_2, wc_1, wc_2,
  money: at(-48, -50, ingot),
  sootLight: lightMap('warm', [[0, 240, 400, 320], [-180, -240, 280, 280], [230, -220, 200, 280]]),
  feastLight: lightMap('peach', [[0, 20, 400, 520]]),
};

/**
 * Later thumbnail entries paint over earlier ones: the walls' sill board, from -44 to -22, hides
 * the floor's back edge at -40, and the table comes in front of the people.
 */
export default {
  ...cutOut(places, drawings, { map_1: 0.8, map_2: 0.8, map_3: 0.6, map_4: 0.6 }),
  thumbnail: thumbnail(
    [
      ...hall.brokenFloor,
      ...hall.sootyWalls,
      bed_1 + bed_3 + cabinet_1 + knife_1 + stove_1,
      atStand(actors.matchmaker, posed(matchmaker.poor, acts.sweeping)),
      atStand(actors.groom, posed(groom.poor, acts.offering)),
      atStand(actors.bride, posed(bride.poor, acts.waiting), -1),
      table_1 + foot_1,
    ],
    [-330, -130, 660],
  ),
};
