import { circle, darker, ellipse, emoji, glow, group, line, rect, town } from '../../../art/kit.ts';
import { type Pictures, picture } from '../../../art/picture.ts';
import { boards } from '../../../art/places/houses.ts';
import { scene } from '../../../art/places/land.ts';
import {
  beam,
  bed,
  chair,
  corners,
  floors,
  lamp,
  rug,
  shelf,
  skirting,
  stove,
  table,
  walls,
} from '../../../art/places/rooms.ts';

const floor = 884;

/** A hut of driftwood. The window, the beds and the fire are things of their own. */
const hut = scene([
  walls.planks(floor),
  floors.boards(floor),
  skirting(floor),
  beam(214),
  boards(520, 470, 150, 4, '#b98561'),
  rect(826, 300, 70, 92, 3, '#e9dfc9', { rotate: -5 }),
  line('M836 322 h48 M836 338 h40 M836 354 h46 M836 370 h30', '#a89c86', 4, { rotate: 0 }),
  lamp(520, 322, 92),
  shelf(540, 640, 210, ['canned-food', '', 'candle', 'books'], 54),
  emoji('coat', 700, 530, 96),
  circle(700, 486, 7, town.steel),
  glow(768, 800, 330, town.warm, 0.42),
  stove(768, 946, 190, 258),
  ellipse(768, 972, 150, 20, '#ffb95a', { opacity: 0.3 }),
  emoji('wood', 896, 950, 78),
  emoji('bucket', 412, 948, 62),
  line('M412 258 v14', '#9fd0ee', 5),
  table(600, 930, 110, 'poor', 76),
  rug(520, 1270, 470),
  emoji('package', 850, 1330, 104),
  emoji('toolbox', 178, 1390, 92),
  corners(),
]);

const bedBox = (state: 'broken' | 'poor') => picture(420, 260, group(bed(0, 0, 370, state), { x: 210, y: 236 }));
const plank = (w: number) =>
  picture(
    w,
    46,
    rect(2, 4, w - 4, 38, 6, darker(town.wood, 0.3)) +
      rect(2, 2, w - 4, 34, 6, '#c98f63') +
      line(`M${w * 0.1} 14 H${w * 0.7} M${w * 0.3} 25 H${w * 0.92}`, '#a86f45', 3) +
      circle(14, 19, 5, '#4a4652') +
      circle(w - 14, 19, 5, '#4a4652'),
  );

const pictures: Pictures = {
  hut,
  badBed: bedBox('broken'),
  goodBed: bedBox('poor'),
  chair: picture(110, 190, group(chair(0, 0, 160), { x: 55, y: 176 })),
  plankWindow: plank(220),
  plankBed: plank(190),
  watch: picture(84, 84, glow(42, 42, 42, town.lamp, 0.75) + emoji('watch', 42, 42, 62)),
  flake: picture(14, 14, circle(7, 7, 7, '#ffffff')),
};
export default pictures;
