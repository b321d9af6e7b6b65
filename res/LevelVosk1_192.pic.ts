/*
 * Collects the drawings of a desert scene by name and hands them with places to cutOut. Large
 * scenery comes finished in scene coordinates from the desert module, while small things are drawn
 * around their own origin and moved into place here. The thumbnail is layered separately from some
 * of the same pieces.
 */
import { at, fill, form, line, oval, rod, sparkle } from '#art/brush.ts';
import { signs } from '#art/people/moods.ts';
import { atStand, cutOut, thumbnail } from '#art/scenes.ts';
import { still } from '#art/still.ts';
import { doorway, places, stands } from '#levels/find/LevelVosk1_192/places.ts';
import {
  blue,
  egg,
  firecracker,
  gold,
  hangingHouse,
  key,
  stone,
  sunFace,
  tree,
  woman,
} from '../assets/LevelPirn1/parts/LevelVosk1_192.ts';
import { firstDoor } from '../assets/LevelPirn1/parts/LevelVosk1_192Doors.ts';
import { bank, cactus, desert, gate, pool, quicksand, quicksandLip, sky, sunshine } from './LevelVosk1_192/desert.ts';

const cloud = form(
  'M-70 52C-112 52 -112 -4 -72 -4C-76 -44 -30 -56 -12 -34C4 -70 66 -60 64 -14C112 -16 114 52 66 52Z',
  '#ffffff',
  '',
  { by: [4, -14], lean: '#4a88c8' },
);
/**
 * The dark hollow goes over the bowl and the rim over the hollow, so the 52 by 13 rim frames the
 * 46 by 10 opening.
 */
const nest =
  form(
    'M-56 -8Q0 -24 56 -8Q54 30 0 30Q-54 30 -56 -8Z',
    '#b0743c',
    line('M-50 6Q0 26 52 2M-40 18Q-10 8 20 26M-4 10Q24 22 46 14', '#f0c070', 3),
  ) +
  fill(oval(0, -7, 46, 10), '#5a2c30') +
  rod(oval(0, -7, 52, 13), '#d8a050', 5) +
  line('M-52 -4l-10 -12M50 -2l12 -10M30 24l12 6', '#8a5238', 3);

/**
 * sun_2 has the same centre, -128, -384, as the glow in sunshine, and nest and egg share x = -257.
 * Move each pair together.
 */
const drawings = {
  bj: sky,
  desert,
  gate,
  wall: bank,
  quicksand,
  quicksandLip,
  pool,
  sun_2: at(-128, -384, sunFace),
  sun: sunshine,
  cloud: at(-176, -390, cloud, 0, 1.12),
  tree: tree + hangingHouse,
  nest: at(-257, -2, nest),
  egg: at(-257, -34, egg),
  cactus,
  key1: at(-276, 104, key(gold), -12, 1.12) + sparkle(-232, 72, 13),
  key2: at(-290, 460, key(blue), -8),
  stone: at(-292, 418, stone),
  c4: at(290, 424, firecracker, 14),
  heart: signs.hearts[1],
};

/**
 * The pit group is raised by 200 to bring it into the thumbnail. Its order matters: sand, woman,
 * then quicksandLip over her legs, and the bank in front.
 */
export default {
  ...cutOut(places, drawings, {
    bj: 0.5,
    desert: 0.8,
    gate: 0.9,
    wall: 0.7,
    sun: 0.25,
    pool: 0.7,
    quicksand: 0.8,
    quicksandLip: 0.8,
  }),
  thumbnail: thumbnail(
    [
      ...sky,
      ...desert,
      ...gate,
      at(doorway.x, doorway.y, firstDoor),
      at(0, -200, [quicksand, atStand(stands.stuck, still(woman(), 'stuck', 0)), quicksandLip, ...bank].join('')),
    ],
    [-310, -390, 680],
  ),
};
