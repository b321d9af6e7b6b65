/*
 * Holds the boxes of the level's pictures, each as x, y, width and height, and the points where
 * its figures stand. The two states of a thing share one constant, so that swapping the pictures
 * doesn't shift them.
 */
import { everywhere, type Place } from '../../base/picture/places.ts';

const walls: Place = [-500, -917, 1000, 910];
/**
 * The walls end at -917 + 910 = -7 and the floor starts at -30, so they overlap by 23 and leave no
 * gap.
 */
const floor: Place = [-500, -30, 1000, 947];
const stairs: Place = [-14, -330, 370, 350];
const paint: Place = [-124, -470, 200, 210];
const skylight: Place = [110, -540, 290, 300];
/**
 * The script also gives this box to the sofa's spot once the seat is free, so resizing it changes
 * where money can be dropped.
 */
const sofa: Place = [14, 50, 430, 256];
const burrow: Place = [232, 310, 226, 230];

// biome-ignore format: the states of one thing on a line
export const places = {
  level369_bk_1: walls, level369_bk_2: walls,
  level369_bk2_1: floor, level369_bk2_2: floor,
  level369_staircase_1: stairs, level369_staircase_2: stairs,
  level369_red_paint_1: paint, level369_red_paint_2: paint,
  level369_window_1: skylight, level369_window_2: skylight,
  level369_sofa_1: sofa, level369_sofa_2: sofa,
  mouse_1: burrow, mouse_2: burrow,
  doorway: [-296, -360, 190, 352],
  level369_door_1: [-286, -428, 170, 90],
  level369_door_2: [-10, -30, 130, 120],
  level369_chit_2: [-376, -330, 92, 150],
  nan_move_hide: [110, 236, 250, 84],
  dogBed: [-150, 420, 290, 110],
  money: [-50, -44, 100, 88],
  tag: [-52, -44, 104, 88],
  nan_b1: [-124, -284, 340, 318],
  duskLight: everywhere, dayLight: everywhere,
} satisfies Record<string, Place>;

/** Where their feet are. A negative scale faces left. */
export const stands = {
  she: { x: -226, y: 496, scale: 1.08 },
  onSofa: { x: 272, y: 270, scale: -0.94 },
  atDoor: { x: -30, y: 30, scale: -0.74 },
  creditor: { x: -212, y: -26, scale: 0.72 },
  dog: { x: 22, y: 478, scale: -0.95 },
  mouse: { x: 196, y: 500, scale: -1 },
};
