// Office 14: a basement lodging, and the villa that she makes of it. Any mix of the two has to look right.
import { at, type Body } from '#art/brush.ts';
import { posed } from '#art/people/person.ts';
import { lightMap, type Pool } from '#art/rooms/index.ts';
import { atStand, cutOut, thumbnail } from '#art/scenes.ts';
import { cast, places } from '#levels/repair/LevelPirn1_45/places.ts';
import { blanket, daydream, musing, she } from '../assets/LevelPirn1/parts/LevelPirn1_45.ts';
import { basement, cellarWindow, seaWindow, villa } from './LevelPirn1_45/rooms.ts';
import * as things from './LevelPirn1_45/things.ts';

/**
 * Places the things of two homes at shared anchors, so that an old thing and the new one in its
 * place line up. The bed's anchor is read from the cast and not typed in, so both beds and the
 * thumbnail follow when nv moves. The at helpers fix the other spots, and pools lights the same
 * spots under either light.
 */
const { nv } = cast;
const atWindow = (body: Body) => at(-90, -279, body);
const atLamp = (body: Body) => at(215, -540, body);
const atLeak = (body: Body) => at(-306, 20, body);
const atTable = (body: Body) => at(272, 500, body);

/**
 * The pools are plain coordinates near the window, lamp, table and leak, so a moved anchor needs a
 * change here too. Both lights share the list, and dreamLight adds one large pool.
 */
const pools: Pool[] = [
  [-130, 230, 280, 300],
  [-90, -320, 190, 170],
  [215, -60, 200, 330, 0.85],
  [272, 390, 140, 150],
  [-306, -60, 110, 170, 0.9],
  [-30, -40, 130, 100],
];

/**
 * The floors are also listed alone so they can be swapped apart from the walls. Mind the window
 * order: 15 is shut and 16 open, but 17 is open and 18 shut.
 */
const drawings = {
  viewBG: basement.floor + basement.walls,
  common_article_11: villa.floor + villa.walls,
  floor_1: basement.floor,
  floor_2: villa.floor,
  common_article_1: at(nv.x - 14, nv.y, things.pallet),
  common_article_21: at(-316, 510, things.mouse),
  common_article_2: at(nv.x - 14, nv.y, things.chaise),
  common_article_3: atLamp(things.bulb),
  common_article_4: atLamp(things.chandelier),
  common_article_5: at(284, 214, things.mop),
  common_article_7: at(118, 110, things.coatStand),
  common_article_8: atTable(things.noodleBox),
  common_article_9: atTable(things.teaTable),
  common_article_12: atLeak(things.tub),
  common_article_13: atLeak(things.pipe),
  common_article_14: atLeak(things.fountain),
  common_article_15: atWindow(cellarWindow.shut),
  common_article_16: atWindow(cellarWindow.open),
  common_article_17: atWindow(seaWindow.open),
  common_article_18: atWindow(seaWindow.shut),
  money: things.bundle,
  dampLight: lightMap('damp', pools),
  dreamLight: lightMap('rosy', [...pools, [0, -100, 440, 520]]),
};

/**
 * The thumbnail brings its own single pool of damp light, and the blanket follows the figure so
 * that it lies on top.
 */
export default {
  ...cutOut(places, drawings, { viewBG: 0.66, common_article_11: 0.66, floor_1: 0.66, floor_2: 0.66 }),
  thumbnail: thumbnail(
    [
      drawings.viewBG + drawings.common_article_1,
      atStand(nv, posed(she.awake, musing) + blanket(false)),
      at(-130, 310, daydream, 0, 2.2),
    ],
    [-350, -90, 580],
    lightMap('damp', [[-60, 140, 340, 340]]),
  ),
};
