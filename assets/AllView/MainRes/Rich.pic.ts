/*
 * Draws the land, the scenery and the buildings of the rich district as pictures. Strings of
 * shapes are joined back to front into the background, while whatever needs its own night look is
 * exported apart. Coordinates in the background are those of the map, so they must agree with the
 * places given in `HallRichView.tsx`; the separate pictures are drawn around their own foot at 0,
 * 0.
 */
import { box, each, fill, line, luck, oval } from '#art/brush.ts';
import type { Pictures } from '#art/picture.ts';
import { backdrop, put, world } from '#art/places/backdrop.ts';
import { car } from '#art/places/car.ts';
import type { Bend } from '#art/places/curve.ts';
import * as district from '#art/places/district.ts';
import { gold, white } from '#art/places/paints.ts';
import { fence, snowman } from '#art/places/props.ts';
import { centreLine, lane, paved } from '#art/places/roads.ts';
import { doorways, withLights } from '#art/places/standing.ts';
import { field, rock, water } from '#art/places/terrain.ts';
import { bareTree, pines, shrub } from '#art/places/trees.ts';
import { landTop } from './parts/plans.ts';

/** Over the bridge to the roundabout, and from there up to the tower. */
const avenue: Bend[] = [
  [400, 1640, 300],
  [376, 1330, 210],
  [368, 1130, 152],
  [392, 980, 118],
  [402, 866, 102],
];
/**
 * The third number falls from 84 to 54 on the way up, so that the road dwindles with distance.
 */
const drive: Bend[] = [
  [412, 716, 84],
  [404, 672, 74],
  [368, 618, 62],
  [336, 566, 54],
];
/**
 * The small ovals close the gaps between the lanes and the roundabout, which spans y 725 to 855.
 * The avenue ends at 866, inside the oval from 820 to 880, and the drive starts at 716, inside the
 * one from 700 to 748.
 */
const roads =
  paved(lane(avenue), lane(drive), oval(402, 790, 136, 65), oval(402, 850, 54, 30), oval(410, 724, 44, 24)) +
  centreLine(avenue) +
  centreLine(drive) +
  line(oval(402, 790, 98, 45), '#fff0c0', 2.6, 0.7, '12 16');

/**
 * For a `luck` between 0 and 1 a stroke lies between y 900 and 1040 and is 10 to 36 long. The
 * arguments differ so that place and length do not vary together.
 */
const ripples = each(
  50,
  i => `M${world.left + luck(i) * world.width} ${900 + luck(i + 0.5) * 140}h${10 + luck(i + 0.2) * 26}`,
);
/**
 * The path follows the far bank to the right and comes back along the near one. It ends at x -140
 * and 890, outside what a tablet shows, so its cut ends stay out of sight.
 */
const canal = water(
  'M-140 984Q200 940 400 946T890 880V930Q600 1004 400 1000T-140 1046Z',
  line(ripples, white, 2.6, 0.6),
);

/**
 * Later entries cover earlier ones. The roads follow the fields and the canal, or these would bury
 * them; the avenue thus runs across the water, where the view stands the bridge.
 */
const land = [
  field([400, 378, 470, 470, 384, 392], '#eef2ff', '#c4d2f6'),
  field([620, 566, 560, 570, 536]),
  field([820, 756, 740, 716, 700]),
  canal,
  field([1300, 1256, 1290, 1262, 1250], '#f6f8ff', '#b4c4f4'),
  roads,
  pines([216, 490, 0.45], [16, 490, 0.5], [462, 524, 0.46], [738, 510, 0.55], [696, 540, 0.5], [16, 800, 0.6]),
  shrub(690, 622, 0.6, gold) + shrub(718, 634, 0.75, gold),
  // what only a tablet shows
  pines([-80, 480, 0.5], [-56, 640, 0.64], [-84, 900, 0.86], [-76, 1200, 1.15], [820, 600, 0.62], [824, 1150, 1.1]),
  bareTree(810, 800, 0.8) + rock(-50, 760, 0.8),
  // what only a tall phone shows
  fence(20, 1300, 8, 2, 1.3) + fence(548, 1316, 8, -2, 1.3) + snowman(140, 1322, 1.2) + shrub(620, 1390, 1.2, gold),
  pines([40, 1500, 1.4], [716, 1480, 1.3], [150, 1580, 1.3], [630, 1584, 1.4]),
];

/**
 * The helper must suit the part that shows the picture: `Standing` needs a frame with "Lights",
 * and `Door` one with "Dark" as well. The keys under `doorways` are the `frame` names in the
 * `doors` table.
 */
export default {
  background: backdrop(land, landTop.rich),
  ...withLights({
    skyline:
      fill(box(-500, -60, 1000, 90), '#b4b8f0') +
      district.skyline(0, 200, '#b4b8f0') +
      district.skyline(20, 160, '#8890dc', true),
    tree: district.festiveTree(),
    bridge: district.bridge(),
    taxi: put(0, 0, 0.8, car('#fcbc2c')),
  }),
  ...doorways({
    slope: put(0, 0, 0.66, district.pavilionHill()),
    villa: put(0, 0, 0.48, district.villa()),
    tower: put(0, 0, 0.98, district.skyscraper()),
    invest: district.headquarters(),
    exchange: put(0, 0, 0.96, district.exchange()),
    science: district.observatory(),
    lab: district.laboratory(),
    camp: district.camp(),
    bazaar: put(0, 0, 0.94, district.bazaar()),
  }),
} satisfies Pictures;
