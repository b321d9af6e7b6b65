/*
 * Gives the layout of the picture as plain numbers: rectangles for the things, and standing points
 * with a scale for the figures. A rectangle is x, y, width and height, with x counted from the
 * middle. Worn and new furniture share a constant, so the new piece appears exactly where the old
 * one was.
 */
import { everywhere, type Place } from '../../base/picture/places.ts';

/**
 * The halves meet at x 0, as -500 + 500 is where `rightHalf` starts. Both run from -917 to 917 in
 * height.
 */
export const leftHalf: Place = [-500, -917, 500, 1834];
export const rightHalf: Place = [0, -917, 500, 1834];
const cabinet: Place = [120, -300, 260, 320];
/**
 * Table and seat both end at y 390, which is 90 + 300 and 150 + 240; move them together to keep
 * them level.
 */
const table: Place = [100, 90, 280, 300];
const seat: Place = [-100, 150, 200, 240];

// biome-ignore format: the states of one thing on a line
export const places = {
  clinic: everywhere, cradles: [50, -210, 340, 180],
  level110_paper1: [-70, -86, 140, 172],
  marble: leftHalf, yard: rightHalf, safe: [-216, -296, 212, 270],
  money: [-50, -44, 100, 88], tag: [-50, -50, 100, 100],
  level110_desk_2: [-210, 300, 200, 200], level110_book_1: [-180, 150, 150, 200], level110_book_2: [-190, 400, 170, 116],
  toys: [-200, 200, 196, 310],
  level110_desk_3: [-210, 280, 200, 220], level110_desk: [-216, 200, 212, 300],
  car: [-240, 390, 236, 140], parcels: [-230, 60, 226, 450],
  level110_broom: [140, -262, 120, 296], stump: [40, -70, 150, 120], litter: [10, 40, 400, 480],
  hens: [30, 30, 220, 130], steamers: [240, 70, 140, 200],
  level110_desk_4: [8, 290, 200, 210], certificates: [20, -300, 190, 110],
  level110_paper: [46, -160, 140, 120], hourglass: [24, 50, 250, 84], wish: [20, 100, 140, 140],
  level110_background_81: everywhere, level110_background_82: everywhere,
  level110_cabinet_1: cabinet, level110_cabinet_2: cabinet,
  level110_desk_51: table, level110_desk_52: table,
  level110_chair_41: seat, level110_chair_42: seat,
} satisfies Record<string, Place>;

/** Where their feet are. A negative scale turns them round: the sister is drawn facing left, the others right. */
export const stands = {
  nurse: { x: -236, y: 490, scale: 1.2 },
  atClinic: { x: 236, y: 496, scale: -1.2 },
  father: { x: -296, y: 70, scale: 0.78 },
  boy: { x: -270, y: 490, scale: 1.2 },
  youth: { x: -264, y: 500, scale: 1 },
  granny: { x: 300, y: 30, scale: -0.76 },
  girl: { x: 170, y: 490, scale: 1.2 },
  student: { x: 268, y: 500, scale: 1 },
  guest: { x: 130, y: 84, scale: 0.82 },
  atHome: { x: -298, y: 44, scale: 0.8 },
  sweeper: { x: -124, y: -10, scale: 0.72 },
  grannyAtHome: { x: 84, y: 24, scale: -0.7 },
  daughter: { x: -200, y: 410, scale: -1 },
};
