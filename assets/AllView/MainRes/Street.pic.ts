/*
 * Draws the street's map and all that stands on it: mountains, fields, paths, road and scenery in
 * one background, then the places, the cars and the store's emblem as pictures of their own. The
 * horizon, the top of the land and the course of the road come from `plans.ts`, so that the
 * drawing and the nodes laid over it keep to the same map. People are posed and drawn right into
 * two of the places.
 */
import { box, each, line, oval, part } from '#art/brush.ts';
import { people } from '#art/people/cast.ts';
import { posed } from '#art/people/person.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { backdrop, put } from '#art/places/backdrop.ts';
import { house } from '#art/places/buildings.ts';
import { car } from '#art/places/car.ts';
import { shut } from '#art/places/light.ts';
import { bark, blue, gold, green } from '#art/places/paints.ts';
import { fence, gift, snowman, woodpile } from '#art/places/props.ts';
import { dirtRoad } from '#art/places/roads.ts';
import { doorways, withLights } from '#art/places/standing.ts';
import * as street from '#art/places/street.ts';
import { drift, field, peak, rock, tracks } from '#art/places/terrain.ts';
import { bareTree, forest, pines, shrub } from '#art/places/trees.ts';
import { horizon, landTop, road } from './parts/plans.ts';

/**
 * The mountains and the forest follow this line, but the fields do not: the first has fixed
 * heights from 332 to 352, chosen for a horizon at 360. A new horizon needs new fields.
 */
const foot = horizon.street;
/**
 * No size here is above 200, so no peak rises over 360 - 200 = 160, and the picture begins at 150.
 * A taller one would be cut off. The last is painted over its neighbours.
 */
const mountains =
  peak(20, foot, 190, 120, '#bcc0f0') +
  peak(840, foot, 150, 110, '#bcc0f0') +
  peak(690, foot, 170, 150, '#b4b4ec') +
  peak(290, foot, 150, 104, '#bcc0f0') +
  peak(490, foot, 190, 200);

/**
 * Each list gives the heights of a field's upper edge from left to right. The nearer fields have
 * the larger numbers and come later, each covering the lower part of the one behind.
 */
const fields =
  field([352, 334, 344, 332, 346], '#eef2ff', '#c4d2f6') +
  field([490, 432, 450, 400, 420]) +
  field([680, 630, 640, 566, 580]) +
  field([910, 866, 870, 776, 790]) +
  field([1090, 1060, 1040, 986, 1000]) +
  field([1290, 1256, 1300, 1262, 1240], '#f6f8ff', '#b4c4f4');

/** Trodden from each door to the road, the nearest first. */
const paths = each(
  [
    'M170 1136Q260 1180 400 1160',
    'M620 1150Q540 1170 470 1140',
    'M610 920Q500 940 400 906',
    'M630 712Q560 736 480 738',
    'M444 568Q444 650 396 690',
    'M610 484Q540 490 450 440',
    'M140 420Q200 480 290 494',
  ],
  (d, i) => line(d, '#e6d2c8', 40 - i * 4.6),
);

/**
 * A phone of the plain shape shows x 0 to 750 and y 0 to 1334. Pines at x -96 or 846 therefore
 * appear on wider screens, and those at y 1480 to 1580 on taller ones.
 */
const scenery = [
  tracks([30, 858], [90, 880]) + tracks([548, 790], [620, 770]) + tracks([140, 1290], [250, 1250]),
  pines([560, 358, 0.3], [590, 364, 0.36], [738, 388, 0.48], [262, 376, 0.34], [300, 452, 0.36], [232, 482, 0.38]),
  pines([556, 590, 0.46], [14, 520, 0.56], [746, 606, 0.6], [16, 980, 0.84], [748, 1046, 0.7]),
  // the office stands before these while it is there
  pines([448, 552, 0.56], [476, 562, 0.4]) + snowman(414, 570, 0.62) + shrub(456, 572, 0.5),
  // what only a tablet shows
  pines([-60, 420, 0.45], [-96, 560, 0.6], [-50, 660, 0.66], [-88, 900, 0.9], [-76, 1210, 1.2]),
  pines([800, 420, 0.45], [846, 500, 0.56], [838, 740, 0.76], [822, 1190, 1.15]),
  shut(house(816, 900, 0.56, blue)) + bareTree(-56, 800, 0.7) + rock(-50, 1060) + rock(800, 640, 0.7),
  shrub(318, 850, 0.7) + shrub(776, 790, 0.7) + fence(-30, 1222, 6, 1, 1.15),
  // what only a tall phone shows
  woodpile(96, 1316, 1.2) + snowman(610, 1330, 1.2, green) + fence(560, 1400, 7, -3, 1.4),
  pines([10, 1480, 1.5], [746, 1440, 1.3], [100, 1570, 1.4], [680, 1580, 1.6]) + drift(540, 1500, 140),
];

/**
 * Both views of the car get the same load, so the gifts do not change when it turns round.
 */
const load = gift(-10, 0, green, 1.1) + gift(16, 0, gold, 0.85);

/**
 * The loop below takes all the values that `withLights` returns, not just the two named here, so
 * that any picture of the lights shrinks along with its car.
 */
const cars = withLights({ carFront: car('#f0503c', 'front', load), carBack: car('#f0503c', 'back', load) });
// they drive off to the mountains
for (const look of Object.values(cars)) look.shrinks = true;

/**
 * The paths come before the road, which covers their ends, and the scenery comes after it, so
 * tracks and trees lie on top. `cars` is spread in after its pictures were marked. The keys under
 * `doorways` are frame names, which a door extends with "Dark" and "Lights".
 */
export default {
  background: backdrop([mountains, forest(foot - 10), fields, paths, dirtRoad(road), ...scenery], landTop.street),
  /** The store's emblem, in its gable. */
  coin: picture(
    48,
    48,
    part(oval(24, 24, 22), gold) + line(oval(24, 24, 16), '#d98a1c', 2) + part(box(17, 17, 14, 14, 1), bark),
  ),
  ...doorways({
    hill: put(0, 0, 0.9, street.huntingHill()),
    arms: put(0, 0, 0.72, street.arsenal()),
    factory: put(0, 0, 0.84, street.factory()),
    cave: put(0, 0, 0.8, street.iceCave()),
    office: put(0, 0, 0.74, street.office()),
    rings: put(0, 0, 0.84, street.ringToss()),
    pond: street.fishPond(
      put(0, 0, 0.21, posed(people.grandpa, { mood: 'happy', near: { to: [60, -40], grip: 'fist' } })),
    ),
    rubbish: put(0, 0, 0.92, street.rubbishHeap()),
    store: put(0, 0, 1.1, street.store()),
    stall: street.streetStall(put(22, -16, -0.3, posed(people.granny, 'wave glad'))),
  }),
  ...cars,
} satisfies Pictures;
