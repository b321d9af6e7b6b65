/*
 * Builds the pictures of the home after its extension: a papered backdrop with stove, rug and
 * toys, and single pictures of what is bought later. The three strings of bunting are 365 wide and
 * start 365 apart, so each begins where the last one ends, and the one from -147 ends at 218, the
 * lamp's x.
 */
import { at, each } from '#art/brush.ts';
import type { Pictures } from '#art/picture.ts';
import * as kit from '#art/rooms/index.ts';
import { ambience, pools } from './parts/ambience.ts';
import { blocks, bunting, plant, rockingHorse } from './parts/belongings.ts';
import { places } from './parts/places.ts';

const { stand, standing } = kit;
/**
 * The cradle comes in two halves. They are joined below as back, then front, so the front is
 * painted over the back.
 */
const { back, front } = kit.cradle();

/** The extension: papered, with new boards. Window, bed and dresser are bought one by one, and so stand apart. */
const home = kit.backdrop([
  kit.shell({ wall: kit.walls.paper(), floor: kit.floors.boards('#d4a070'), ceiling: '#e0b484', timber: '#a85838' }),
  kit.door('good'),
  // the strings meet above the lantern
  each([-512, -147, 218], x => at(x, -612, bunting(365, 34))),
  at(66, -384, kit.painting(), 0, 0.7),
  at(...places.shelf, kit.shelf(170, '#a8482e') + at(56, 0, kit.candle(true))),
  kit.lamp(218, -454, 'good'),
  kit.stovepipe(places.stove[0] + 24, -170, 'good'),
  stand(...places.stove, kit.stove('good') + at(-42, -228, kit.kettle('#f0a044'))),
  stand(440, 30, kit.firewood()),
  stand(-490, 330, plant()),
  at(0, 420, kit.rug('good', '#3f8f83'), 0, 1.2, 1.3),
  stand(-330, 750, kit.jar('good')),
  stand(130, 740, blocks),
  stand(370, 850, rockingHorse, -1),
]);

/**
 * `warm` takes every pool there is, so a pool added to `pools` brightens this map as well.
 */
export default {
  home,
  ...ambience,
  warm: kit.lightMap('warm', [...Object.values(pools), [0, 260, 500, 460]]),
  window: kit.centred(kit.window('good', '#f0606c')),
  bed: standing(kit.bed('good'), places.bed[1]),
  dresser: standing(kit.dresser('good', '#c8643a'), places.dresser[1]),
  cradle: standing(back + front, places.cradle[1]),
} satisfies Pictures;
