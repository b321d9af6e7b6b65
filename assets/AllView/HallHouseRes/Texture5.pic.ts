import { emoji } from '#art/kit.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { scene } from '#art/places/land.ts';
import {
  bed,
  corners,
  floors,
  hearth,
  lamp,
  light,
  rug,
  skirting,
  table,
  thing,
  views,
  walls,
  window,
} from '#art/places/rooms.ts';

const floor = 884;

const pictures: Pictures = {
  /** The house in the camp: tall windows, tiles, and a tree. */
  villa: scene([
    walls.paper(floor, '#7fa7a0', 'star', '#f7efe2'),
    floors.tiles(floor, '#f4e8d6', '#dcbf9c'),
    skirting(floor, '#ffffff', 28),
    lamp(402, 330, 120, '#ffc83d'),
    ...hearth(770, 960, 258, 'good', '#8a5a96'),
    table(560, 966, 190, 'good'),
    light(350, 1036, 250),
    bed(330, 1130, 370, 'good', '#5f7fc9', '#c99a5e'),
    rug(500, 1360, 720, '#8a5a96', 'good'),
    emoji('pot-of-food', 530, 826, 76),
    emoji('potted-plant', 608, 826, 64),
    thing('couch-and-lamp', 756, 1170, 190),
    thing('wrapped-gift', 820, 1310, 76),
    corners(0.12),
  ]),
  window: picture(320, 420, window(160, 205, 190, 290, 'good', '#c9656e')),
  ...views(190, 290),
};
export default pictures;
