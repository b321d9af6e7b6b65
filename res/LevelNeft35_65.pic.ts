/*
 * Collects the drawings of a scene with a villa, a farmhouse and a hospital ward, and exports them
 * cut to their places along with a thumbnail. The yards, the ward and the props come from sibling
 * modules and meet in one table keyed by name. That table then goes to cutOut with places, while
 * the thumbnail is composed from the yards directly, with the two women standing in front.
 */
import { at, box, fill, round } from '#art/brush.ts';
import { posed } from '#art/people/person.ts';
import { cutOut, thumbnail } from '#art/scenes.ts';
import { note } from '#art/things/money.ts';
import { everywhere } from '#levels/base/picture/places.ts';
import { places, women } from '#levels/find/LevelNeft35_65/places.ts';
import { farmGirl, hungry, miss, posing, waiting } from '../assets/LevelPirn1/parts/LevelNeft35_65.ts';
import { inFarm, inVilla, props } from './LevelNeft35_65/things.ts';
import { cots, ward } from './LevelNeft35_65/ward.ts';
import * as yards from './LevelNeft35_65/yards.ts';

/**
 * The props get their names from their position, counted from 1, so the first becomes
 * level399_daoju_1. Object.fromEntries loses the exact keys, and the cast puts them back without
 * checking that the number of props agrees.
 */
const drawings = {
  ...inVilla,
  ...inFarm,
  ...(Object.fromEntries(props.map((prop, i) => [`level399_daoju_${i + 1}`, prop])) as Record<Prop, string>),
  land: yards.land,
  wall: yards.wall,
  balustrade: yards.balustrade,
  level399_yiyuan: ward,
  babies: at(0, -110, cots, 0, 0.72),
  level399_black: fill(box(...everywhere), round('#3c2c6c', '#1c1438')),
  level399_background_1: yards.villa,
  level399_background_2: yards.restHome,
  level399_indoor_1: yards.farmhouse,
  level399_indoor_2: yards.mansion,
  level399_automatically_2: yards.pump,
  level399_dryer: yards.dryingRack,
  level399_table_3: yards.choppingBlock,
  money: at(0, 0, note(), 0, 1.2),
};
/**
 * Takes the numbered names out of places, so the list there decides which keys count as props.
 */
type Prop = Extract<keyof typeof places, `level399_daoju_${number}`>;

/**
 * One value for both outsides and both interiors, to keep them alike.
 */
const house = 0.8;

/**
 * The yards are lists and are flattened into one, back to front. In the second woman's look,
 * hungry is spread after farmGirl, so its fields win, and her negative scale turns her to face the
 * other.
 */
export default {
  ...cutOut(places, drawings, {
    land: 0.55,
    level399_yiyuan: 0.65,
    level399_black: 1 / 12,
    babies: 0.6,
    level399_background_1: house,
    level399_background_2: house,
    level399_indoor_1: house,
    level399_indoor_2: house,
  }),
  thumbnail: thumbnail(
    [
      ...[yards.land, yards.villa, yards.balustrade, yards.farmhouse, yards.wall].flat(),
      at(-women.x + 40, women.y + 30, posed(miss, posing), 0, 1.4),
      at(women.x - 40, women.y + 30, posed({ ...farmGirl, ...hungry }, waiting), 0, -1.4),
    ],
    [-360, -300, 720],
  ),
};
