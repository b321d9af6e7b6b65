/*
 * Draws the loose pictures of this plot: the walk to the shelter, a diary page, a splash of water,
 * and the ring and spotlight that draw the eye. Bigger ones are put together above, back to front,
 * and the export only gives them their size.
 */
import { at, box, clip, dot, each, fill, flat, form, line, oval, pairs, part, rod, round } from '#art/brush.ts';
import { people } from '#art/people/cast.ts';
import { headIcon } from '#art/people/person.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { house } from '#art/places/buildings.ts';
import { byNight, shut } from '#art/places/light.ts';
import { moon, skies, stars } from '#art/places/sky.ts';
import { field, peak, tracks } from '#art/places/terrain.ts';
import { forest, pines } from '#art/places/trees.ts';
import { heart } from '../parts/diary.ts';

/**
 * Shared by the splash and its flying drops, so that they are shaded alike. `as const` keeps `by`
 * a pair instead of a list of any length.
 */
const wet = { lean: '#2f7cd0', by: [5, -6] } as const;
/**
 * Drawn around 0, 0 and 28 high, so moved to 16, 16 it fits the 32 picture with 2 to spare above
 * and below.
 */
const drop = 'M0 -14C4 -6 9 -1 9 5A9 9 0 0 1 -9 5C-9 -1 -4 -6 0 -14Z';
const ring = oval(70, 70, 58);

/**
 * The head icon is 132 wide and set at -66, which centres it on the photo before the whole photo
 * is tilted by 8.
 */
const page = [
  form(box(6, 10, 548, 644, 26), '#f08ca4'),
  form(box(34, 26, 500, 606, 14), '#fff8e8', [
    each(6, i => line(`M92 ${160 + i * 60}H500`, '#e8c8b4', 2)),
    fill(box(34, 26, 36, 606), '#e8d0b4', 0.5),
  ]),
  each(8, i => dot(56, 72 + i * 73, 8, '#b8687c') + rod(`M56 ${72 + i * 73}q-30 -18 -48 0`, '#ffc83d', 5)),
  part('M462 12h38v104l-19 -18l-19 18Z', '#3f9a9c'),
  at(
    424,
    520,
    [
      flat(box(-78, -78, 156, 168, 4), '#ffffff'),
      at(-66, -66, headIcon({ ...people.hero, mood: 'happy' }, '#8fc8f4', 132).body),
      fill(box(-34, -90, 68, 24), '#ffd45e', 0.8),
    ],
    8,
  ),
  heart(310, 560, 1.3, -16) + heart(258, 588, 0.7, -24) + heart(502, 430, 0.8, 18),
].join('');

/**
 * Leaves 10 free on every side of the 660 by 500 picture, enough for the 3 by which its rim
 * reaches outwards.
 */
const porthole = oval(330, 250, 320, 240);
/** The long way to the shelter. */
const homeward =
  clip(porthole, [
    fill(box(0, 0, 660, 330), skies.night) + stars(60, 200) + moon(180, 110),
    peak(330, 310, 220, 170, '#5a56ac', '#cdc8f4') + forest(310, 40, '#3c3c8c'),
    field([320, 312, 300, 290, 300], '#c4c8f6', '#8e9ce0'),
    byNight(pines([610, 320, 0.9], [50, 350, 0.8]) + shut(house(490, 340, 0.95, '#a87858')), '#b4bcf4'),
    tracks([20, 440], [150, 432]),
  ]) + line(porthole, '#3d5a90', 6);

/**
 * The ring is one line drawn three times, widest first: 15 under 11 leaves a dark border of 2 on
 * either side. The spotlight is clear up to 0.22 of the way out, darkens until 0.6 and stays even
 * from there.
 */
export default {
  homeward: picture(660, 500, homeward),
  ring: picture(140, 140, line(ring, '#c9701a', 15) + line(ring, '#ffc83d', 11) + line(ring, '#fffbe0', 4)),
  /** Dims all but its middle. */
  spotlight: picture(
    200,
    200,
    fill(box(0, 0, 200, 200), round([0.22, '#141a78', 0], [0.6, '#141a78', 0.22], [1, '#141a78', 0.22])),
  ),
  water: picture(
    230,
    130,
    [
      form(
        'M6 96Q70 14 160 16Q196 6 204 28Q228 36 208 58Q224 84 194 88Q186 114 160 94Q90 56 6 96Z',
        '#8fd8ff',
        line('M56 62Q110 26 176 34', '#ffffff', 7),
        wet,
      ),
      each(pairs([120, 104, 214, 108, 96, 16]), ([x, y]) => at(x, y, form(drop, '#8fd8ff', '', wet), -70)),
    ].join(''),
  ),
  drop: picture(32, 32, at(16, 16, flat(drop, '#8fd8ff'))),
  page: picture(560, 660, page),
} satisfies Pictures;
