/*
 * Animates a person rummaging in a skip, with the skip's front, its load, a cat and the flying
 * junk as moving parts. Both figures have the same two acts, one at rest and one dig, and share
 * the length of the dig so that hands and rubbish move together. The parts are listed from back to
 * front: the cat on the rear rim, the junk, the load, the dust and then the front wall, which
 * hides where things come from.
 */
import { at, box, cap, each, fill, fluff, form, line, oval, part, patch, snow, sparkle } from '#art/brush.ts';
import { animals } from '#art/jointed/animals.ts';
import { jointed, type Part, type PartMove } from '#art/jointed/jointed.ts';
import type { Hand } from '#art/people/pose.ts';
import { sack } from '#art/rooms/clutter.ts';
import { rust } from '#art/rooms/wear.ts';
import { still } from '#art/still.ts';
import { brokenPhone } from '#art/things/gear.ts';
import { cards, cupNoodles, rope, smellySocks } from '#art/things/goods.ts';
import { folder } from '#art/things/household.ts';
import { appleCore, bananaPeel } from '#art/things/plants.ts';
import { hero, sampled, thing } from './parts/stage.ts';

/** One of the five digs of a search. */
const dig = 0.36;
const reaching = (x: number, y: number): Hand => ({ from: 'ground', to: [x, y], grip: 'open' });

/**
 * One arrow below the centre, repeated at 0, 120 and 240 degrees, closes into a ring.
 */
const arrows = each(3, i =>
  at(0, 0, line('M-22 24H14', '#eafbe4', 9) + fill('M10 11L28 24L10 37Z', '#eafbe4'), i * 120),
);
/**
 * The wheels come first, so the body covers their tops. The rim reaches up to 886, above the lower
 * edge of the painted back at 900, and hides the joint.
 */
const front = [
  each([396, 660], x => part(oval(x, 1090, 24), '#4a4668') + part(oval(x, 1090, 9), '#b4bcd8')),
  form(
    'M346 906H710L692 1072Q690 1084 678 1084H378Q366 1084 364 1072Z',
    '#3cac7c',
    [
      line('M410 940l6 120M646 940l-6 120', '#2a8068', 10) + fill(box(340, 906, 380, 26), '#1c5c58', 0.4),
      at(528, 1000, arrows, 0, 1.15) +
        rust(384, 1052, 22) +
        rust(676, 956, 14) +
        patch(606, 1046, 44, 34, '#c8a068', -8),
    ],
    { by: [14, -10] },
  ),
  form(box(332, 886, 392, 32, 12), '#58c890') + cap(590, 886, 130, 16),
].join('');
/**
 * The sacks sit lower than the rim and are partly hidden by the front; folder, rope and phone show
 * above it.
 */
const load = [
  at(620, 930, sack('#6c88c8'), 14, 0.95) + at(440, 946, sack('#e0b880'), -16, 0.85),
  at(532, 846, thing(folder, 1.2, -10)) + at(676, 866, thing(rope, 0.8)) + at(470, 872, thing(brokenPhone, 0.7, -30)),
].join('');

/** What flies out, and where to. */
const junk = [
  [bananaPeel, -10, 340],
  [cupNoodles, 130, 290],
  [smellySocks, 70, 430],
  [appleCore, 180, 150],
  [cards, 50, 200],
] as const;
/**
 * Hidden unless a move gives them opacity, which only `fan` does. The names are built from the
 * index here and again in `flying`, and must stay the same in both.
 */
const pieces = junk.map(([icon], i): [string, Part] => [
  `junk${i}`,
  { draw: thing(icon, 0.95), at: [510, 880], opacity: 0 },
]);
/**
 * The height follows t * (2 - t), fast at first and slowing to a stop: half way through, the peel
 * has risen 255 of its 340. Each piece turns by as many degrees as it travels sideways, and the
 * last sample hides it at the top of its path.
 */
const flying = junk.map(([, x, y], i): [string, PartMove] => [
  `junk${i}`,
  sampled(8, t => ({ x: x * t, y: y * t * (2 - t), angle: x * t, opacity: t < 1 ? 255 : 0 })),
]);

/**
 * In a dig the hands take turns: while the near one is down at -140 the far one is up at -170,
 * then they change over. The skip's moves start and end at rest, so digs can follow one another
 * without a jerk.
 */
export default {
  rummager: hero(
    { x: 216, y: 1110, size: 1.5 },
    {
      colour: '#f0a030',
      trim: '#fff3dc',
      hat: 'knitted',
      hatColour: '#d8483c',
      scarf: '#4f74b3',
      mittens: '#d8483c',
      warm: true,
    },
    {
      jingzhi: {
        time: 3,
        mood: 'happy',
        gaze: [5, 2],
        feet: [[-18], [16]],
        near: { to: [-46, -30], grip: 'fist', turn: -20 },
        far: reaching(104, -168),
        keys: [
          { lean: 6, tilt: 2 },
          { lean: 9, tilt: 5, breath: 2 },
        ],
      },
      fan: {
        time: dig,
        mood: 'happy',
        gaze: [4, 4],
        feet: [[-40, 24, 40], [20]],
        hip: [22, 0],
        keys: [
          { lean: 27, tilt: -8, near: reaching(104, -140), far: reaching(150, -170) },
          { lean: 20, tilt: -10, near: reaching(76, -166), far: reaching(140, -140) },
        ],
      },
    },
  ),
  skip: jointed(
    {
      cat: { draw: at(626, 694, still(animals.cat(), 'idle', 0), 0, -0.95), pivot: [626, 694] },
      ...Object.fromEntries(pieces),
      load: { draw: load, pivot: 'bottom' },
      dust: { draw: snow(fluff(0, 0, 54, 30, 9) + fluff(96, -14, 30, 20, 7)), at: [470, 870], opacity: 0 },
      front: { draw: front, pivot: 'bottom' },
      glint: { draw: sparkle(0, 0, 24) + sparkle(34, 26, 12), at: [566, 800] },
    },
    {
      jingzhi: [
        3,
        { glint: { scaleX: [0.3, 1, 0.3, 1, 0.3], scaleY: [0.3, 1, 0.3, 1, 0.3] }, cat: { scaleY: [1, 1.05, 1] } },
      ],
      fan: [
        dig,
        {
          ...Object.fromEntries(flying),
          cat: { y: [0, 26, 0] },
          load: { y: [0, 16, -6, 0], angle: [0, 3, -3, 0] },
          dust: { y: [0, 50], opacity: [0, 230, 0] },
          front: { angle: [0, 1, -1, 0] },
          glint: { opacity: 0 },
        },
      ],
    },
  ),
};
