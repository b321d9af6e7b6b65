/*
 * Builds the pictures of a run-down log hut. Drawings are put together with `+` or in lists, and
 * later ones lie over earlier ones. The furnishings that stay put are merged into one backdrop,
 * while beds, planks and the watch are exported singly so that nodes can show them by themselves.
 * Points come from `places`, which the screen's nodes read too, so moving one there moves picture
 * and node together.
 */
import { at, box, fill, line, part } from '#art/brush.ts';
import type { Pictures } from '#art/picture.ts';
import * as kit from '#art/rooms/index.ts';
import { ambience, pools } from './parts/ambience.ts';
import { bedPlank, watch, windowPlank } from './parts/chores.ts';
import { places } from './parts/places.ts';

const { backdrop, centred, stand, standing } = kit;

/** All that is left of the year on the wall. */
const calendar =
  part('M-30 -36H30V22L14 38H-30Z', '#e8dcc4', fill(box(-30, -36, 60, 18), '#c8584c')) +
  line('M-20 -6H20M-20 8H20M-20 22H8', '#9a8878', 5, 1, '2 9');

/** A hut of logs. The window, the beds and the fire are things of their own. */
const hut = backdrop([
  kit.shell({
    wall: kit.walls.logs('#c89c84'),
    floor: kit.floors.boards('#a498a8'),
    ceiling: '#b8948c',
    timber: '#946860',
  }),
  at(-320, -300, kit.plank(110, 24), 24) + at(-322, -290, kit.plank(110, 24), -28),
  at(110, 376, kit.rug('poor', '#c8746c'), 0, 0.95, 1.1),
  at(-310, -600, kit.harvest()) + at(-262, -600, kit.harvest('#ffc83d', 6)),
  kit.lamp(...places.lamp, 'broken'),
  at(kit.room.corner + 12, kit.room.beam + 16, kit.cobweb(), 0, 0.7),
  at(...places.shelf, kit.shelf(170) + at(56, 0, kit.candle(false))),
  at(36, -376, calendar, -5, 0.85),
  kit.stovepipe(places.stove[0] + 24, -170, 'poor'),
  stand(...places.stove, kit.stove('poor') + at(-42, -228, kit.kettle())),
  stand(...places.chair, kit.chair('poor'), -1),
  stand(-490, 500, kit.crate()),
  stand(-330, 770, kit.jar('broken')),
  stand(390, 790, kit.sack()),
]);

/**
 * Here `standing` gets only the y of a place, since the x is set by the node that shows the
 * picture. A pool of light is x, y, two sizes and sometimes a fifth number: `[...places.window,
 * 120, 120, 0.7]` becomes -122, -300, 120, 120, 0.7.
 */
export default {
  hut,
  ...ambience,
  cold: kit.lightMap('cold', [
    pools.window,
    pools.bed,
    pools.people,
    [210, -110, 200, 170, 0.7],
    [-210, 340, 220, 190, 0.7],
  ]),
  warm: kit.lightMap('fireside', [
    pools.stove,
    pools.shelf,
    [130, 280, 290, 220],
    [-190, 0, 210, 190],
    [...places.window, 120, 120, 0.7],
  ]),
  badBed: standing(kit.bed('broken'), places.bed[1]),
  goodBed: standing(kit.bed('poor'), places.bed[1]),
  dresser: standing(kit.dresser('broken'), places.dresser[1]),
  plankWindow: centred(windowPlank()),
  plankBed: centred(bedPlank()),
  watch: centred(watch()),
  watchLight: centred(kit.halo(watch())),
} satisfies Pictures;
