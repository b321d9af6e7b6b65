import { type Pictures, picture } from '#art/picture.ts';
import { scene } from '#art/places/land.ts';
import {
  beam,
  bed,
  corners,
  cot,
  dresser,
  floors,
  frame,
  hearth,
  lamp,
  light,
  onFloor,
  rug,
  shelf,
  skirting,
  thing,
  walls,
  window,
} from '#art/places/rooms.ts';

const floor = 884;

const pictures: Pictures = {
  /** The hut, lived in. */
  shelter: scene([
    walls.planks(floor, '#b5845a'),
    floors.boards(floor, '#9c6b48'),
    skirting(floor),
    beam(214),
    lamp(500, 420, 104),
    shelf(560, 640, 236, ['', 'canned-food', 'books'], 60),
    frame(560, 500, 96, 'snowman'),
    ...hearth(770, 960, 258, 'poor'),
    thing('wood', 920, 972, 90),
    rug(500, 1330, 620),
    thing('basket', 190, 1250, 90),
    light(350, 1036, 250),
    corners(0.26),
  ]),
  dresser: onFloor(240, 236, dresser(0, 0, 190, 'poor')),

  /** The extension: papered, with new boards. */
  newHome: scene([
    walls.paper(floor, '#e3b79a'),
    floors.boards(floor, '#b98258'),
    skirting(floor, '#f0dcc0', 26),
    lamp(500, 420, 124, '#e0a13c'),
    frame(570, 510, 120, 'house-with-garden'),
    frame(670, 600, 84, 'dog-face'),
    ...hearth(770, 960, 258, 'good'),
    thing('basket', 920, 974, 96),
    rug(500, 1330, 700, '#5f8a86', 'good'),
    thing('teddy-bear', 800, 1230, 96),
    light(350, 1036, 250),
    corners(0.2),
  ]),
  newBed: onFloor(420, 276, bed(0, 0, 370, 'good', '#c9656e', '#b97e4e')),
  newDresser: onFloor(250, 346, dresser(0, 0, 180, 'good')),
  newWindow: picture(330, 330, window(165, 160, 210, 210, 'good')),
  cot: onFloor(260, 206, cot(0, 0, 210)),
};
export default pictures;
