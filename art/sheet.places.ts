/*
 * Draws the parts of streets and landscapes one by one and exports each as a named picture. The
 * parts are gathered as pairs of name and drawing, grouped by what their functions need: no
 * arguments, just a place, or values chosen here. One last step crops them all, so it does not
 * matter where around 0, 0 a part is drawn.
 */
import { box, fill, oval } from './brush.ts';
import { cropped } from './figure.ts';
import * as buildings from './places/buildings.ts';
import { car } from './places/car.ts';
import * as district from './places/district.ts';
import { byNight, shut } from './places/light.ts';
import { blue, green, red } from './places/paints.ts';
import * as props from './places/props.ts';
import { dirtRoad } from './places/roads.ts';
import * as sky from './places/sky.ts';
import * as street from './places/street.ts';
import * as terrain from './places/terrain.ts';
import * as trees from './places/trees.ts';

const { house, block, tiledRoof, awning } = buildings;
const { pine, bareTree, shrub } = trees;
const { lampPost, lantern, tyre, snowman, campfire, tent, woodpile, barrel } = props;
/**
 * `skyline` is kept out of the rest, because whatever stays in `inDistrict` is later called
 * without arguments.
 */
const { skyline: _, ...inDistrict } = district;
/** These need no more than a place. */
const placed = {
  house,
  pine,
  bareTree,
  shrub,
  lampPost,
  lantern,
  tyre,
  snowman,
  campfire,
  tent,
  woodpile,
  barrel,
  rock: terrain.rock,
  cloud: sky.cloud,
  sun: sky.sun,
  moon: sky.moon,
};

/** What streets and landscapes are composed of. */
const drawings = [
  ...Object.entries({ ...street, ...inDistrict }).map(([name, draw]) => [name, draw()]),
  ['byNight(store)', byNight(street.store())],
  ['shut(store)', shut(street.store())],
  ...Object.entries(placed).map(([name, draw]) => [name, draw(0, 0)]),
  ...Object.entries({
    'house, 2 floors': house(0, 0, 1, blue, 2),
    block: block({ w: 120, h: 90, depth: 30, colour: red, front: buildings.bricks(red) + buildings.door(0, 30, 54) }),
    tiledRoof: tiledRoof(0, 110, 44, blue),
    awning: awning(0, 0, 160, 30),
    stall: props.stall(),
    fence: props.fence(0, 0, 5),
    garland: props.garland([0, 0], [140, 0], 14, 7) + props.garland([0, 40], [140, 40], 14, 7, props.pennant),
    crate: props.crate(0, 0, red),
    gift: props.gift(0, 0, green),
    car: car(red),
    'car, back': car(red, 'back'),
    peak: terrain.peak(0, 0, 170, 200),
    drift: terrain.drift(0, 0, 180),
    icicles: terrain.icicles(0, 0, 120),
    water: terrain.water(oval(0, 0, 120, 50)),
    dirtRoad: dirtRoad([
      [0, 0, 100],
      [50, -80, 70],
      [0, -150, 40],
    ]),
  }),
  ...Object.entries(sky.skies).map(([hour, paint]) => [`sky ${hour}`, fill(box(0, 0, 100, 140), paint)]),
];

/**
 * Names are the keys here, so of two drawings with the same name only the later one would remain.
 * In the same way a district part would replace a street part when the two are spread together.
 */
export default Object.fromEntries(drawings.map(([name, drawing]) => [name, cropped(drawing).picture]));
