import { circle, darker, down, emoji, glow, line, rect, round, shadow, town } from '#art/kit.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { boards } from '#art/places/houses.ts';
import { nightfall, scene } from '#art/places/land.ts';
import {
  beam,
  bed,
  chair,
  corners,
  floors,
  lamp,
  light,
  onFloor,
  rug,
  shelf,
  skirting,
  stove,
  thing,
  views,
  walls,
} from '#art/places/rooms.ts';

const floor = 884;

/** A hut of driftwood. The window, the beds and the fire are things of their own. */
const hut = scene([
  walls.planks(floor, '#a06f4c'),
  floors.boards(floor),
  skirting(floor),
  beam(214),
  boards(560, 462, 150, 4, '#b98561'),
  rect(880, 430, 84, 108, 3, '#e9dfc9', { rotate: 5 }),
  line('M894 456 h54 M894 474 h44 M894 492 h54 M894 510 h34', '#a89c86', 4),
  lamp(520, 330, 92),
  shelf(560, 640, 236, ['', 'candle', ''], 54),
  stove(770, 960, 220, 258),
  thing('wood', 916, 972, 84),
  rug(540, 1370, 480),
  thing('package', 812, 1192, 100),
  thing('canned-food', 742, 1206, 50),
  thing('toolbox', 836, 1400, 80),
  light(350, 1036, 250),
  corners(0.3),
]);

const plank = (w: number) =>
  picture(
    w,
    60,
    shadow(w / 2, 44, w, '#2b1a12') +
      rect(2, 4, w - 4, 38, 6, darker(town.wood, 0.3)) +
      rect(2, 2, w - 4, 34, 6, '#c98f63') +
      line(`M${w * 0.1} 14 H${w * 0.7} M${w * 0.3} 25 H${w * 0.92}`, '#a86f45', 3) +
      circle(14, 19, 5, '#4a4652') +
      circle(w - 14, 19, 5, '#4a4652'),
  );

const pictures: Pictures = {
  hut,
  ...views(216, 216),
  gloom: nightfall(
    [
      [505, 400, 420],
      [770, 880, 480],
    ],
    down([0, '#050922', 0.66], [0.42, '#050922', 0.4], [0.62, '#050922', 0.3], [1, '#050922', 0.6]),
    0.14,
  ),
  // the stove itself stays dark
  firelight: picture(
    200,
    200,
    circle(
      100,
      100,
      100,
      round([0, '#ffa84a', 0.16], [0.2, '#ffa84a', 0.22], [0.36, '#ffa84a', 0.42], [1, '#ffa84a', 0]),
    ),
  ),
  badBed: onFloor(420, 276, bed(0, 0, 370, 'broken')),
  goodBed: onFloor(420, 276, bed(0, 0, 370, 'poor')),
  chair: onFloor(110, 190, chair(0, 0, 160), 14),
  plankWindow: plank(220),
  plankBed: plank(190),
  watch: picture(64, 64, emoji('watch', 32, 32, 62)),
  watchLight: picture(120, 120, glow(60, 60, 60, town.lamp, 0.9)),
};
export default pictures;
