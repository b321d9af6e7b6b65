/*
 * Paints the launch screen: a snowy town at dusk with three arrivals in front, two round badges, a
 * snowflake and a loading spinner. The valley is joined into one drawing so that the night light
 * can be laid over it as a whole. The arrivals are added afterwards and keep their own colours.
 */
import { at, dot, each, form, line, oval, round, spot } from '#art/brush.ts';
import { animals } from '#art/jointed/animals.ts';
import { people } from '#art/people/cast.ts';
import { posed } from '#art/people/person.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { backdrop, put } from '#art/places/backdrop.ts';
import { house } from '#art/places/buildings.ts';
import { byNight } from '#art/places/light.ts';
import { teal, white } from '#art/places/paints.ts';
import { fence, lantern } from '#art/places/props.ts';
import { dirtRoad } from '#art/places/roads.ts';
import { moon, sky, stars } from '#art/places/sky.ts';
import { office } from '#art/places/street.ts';
import { field, peak } from '#art/places/terrain.ts';
import { forest, pine, pines } from '#art/places/trees.ts';
import { still } from '#art/still.ts';

/**
 * Sky, peaks and the far forest all meet at this height, so they move together.
 */
const horizon = 580;

/**
 * Listed from back to front, as later drawings cover earlier ones: each field hides the feet of
 * what stands behind it. Putting a field later would bury the houses and pines before it.
 */
const valley = [
  peak(110, horizon, 260, 220, '#b4b4ec') + peak(680, horizon, 270, 240, '#b4b4ec') + peak(400, horizon, 270, 280),
  forest(horizon - 4, 44) + field([580, 564, 576, 560, 574], '#eef2ff', '#c4d2f6'),
  house(56, 664, 0.7, '#f0ac58', 2) +
    house(236, 622, 0.52, '#e06c4c') +
    pines([166, 620, 0.42], [316, 606, 0.36], [620, 612, 0.4], [690, 626, 0.52]),
  field([700, 676, 660, 664, 690]),
  dirtRoad([
    [452, 672, 44],
    [470, 730, 64],
    [540, 810, 96],
    [540, 890, 130],
    [470, 1000, 170],
  ]),
  put(450, 678, 0.96, office()) + house(664, 772, 0.86, teal) + pines([-60, 760, 0.9], [820, 790, 0.9]),
  field([930, 900, 930, 960, 920], '#f6f8ff', '#98a4ec'),
  fence(590, 984, 8, -2, 1.4) + pines([-30, 1000, 1.9], [790, 1140, 2.1]),
].join('');

/** The two have come over the pass, and see the town's lights. */
const arrivals = [
  spot(290, 1090, 340, 84, '#f0a0d0', 0.9) + spot(260, 1090, 230, 56, '#ffe0b0'),
  put(
    150,
    1086,
    0.88,
    posed(people.girl, { mood: 'glad', tilt: -4, far: { to: [96, -70], grip: 'fist', holds: lantern(0, 48, 2) } }),
  ),
  put(352, 1100, 0.92, posed(people.hero, { mood: 'happy', lean: 3, far: { to: [150, -170], grip: 'point' } })),
  put(524, 1106, 0.9, still(animals.dog(), 'idle', 0)),
];

/**
 * One arm with its two barbs, turned six times by 60 degrees around 48, 48, the middle of the
 * spinner's picture. The arm is 38 long, so it stays inside the 96 square with room for the line's
 * width.
 */
const flake = (colour: string, width: number) =>
  each(6, i => at(48, 48, line('M0 0V-38M-11 -31L0 -20L11 -31M-8 -17L0 -9L8 -17', colour, width), i * 60));

/** An edition's logo, beside the title. */
const badge = (ground: string, thing: string) =>
  picture(104, 104, at(52, 52, [form(oval(0, 0, 48), '#ffb838'), dot(0, 0, 39, ground), thing]));

/**
 * The flake picture is only a soft round dot for the falling snow; the drawing function of that
 * name makes the spinner. There the dark star is 12 wide and the white one 6, which leaves a rim
 * of 3 that shows on a pale ground.
 */
export default {
  town: backdrop([sky('dusk', horizon), stars(60, 320), moon(668, 282, 0.9), byNight(valley, '#b0acf0'), ...arrivals]),
  pine: badge('#fff3dc', pine(0, 32, 0.43)),
  lantern: badge('#27306b', lantern(0, 0, 1.6)),
  flake: picture(16, 16, dot(8, 8, 8, round([0.55, white], [1, white, 0]))),
  spinner: picture(96, 96, flake('#27306b', 12) + flake(white, 6)),
} satisfies Pictures;
