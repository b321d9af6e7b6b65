/*
 * Paints the night scene of the ring toss and the aids for aiming a throw. The ground is laid from
 * far to near: sky, village and snow, then the booth, the carpet and the wayside. `wall` is the
 * line where the booth stands and the carpet begins, and `world` gives the outer bounds. What is
 * alike on both sides is drawn once and mirrored about x = 375.
 */
import {
  across,
  at,
  blur,
  box,
  cap,
  clip,
  dot,
  down,
  each,
  fill,
  form,
  line,
  oval,
  part,
  poly,
  snow,
  sparkle,
  spot,
  star,
} from '#art/brush.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { backdrop, put, world } from '#art/places/backdrop.ts';
import { awning, house } from '#art/places/buildings.ts';
import { byNight } from '#art/places/light.ts';
import { cream, gold } from '#art/places/paints.ts';
import { garland } from '#art/places/props.ts';
import { moon, sky, stars } from '#art/places/sky.ts';
import { forest, pine, shrub } from '#art/places/trees.ts';
import { ingot } from '#art/things/money.ts';
import { wall } from './parts/booth.ts';
import { hoop, present } from './parts/drawings.ts';

const scarlet = '#e5483c';
/** Drawn for the right half, around the middle of the carpet. */
const bothSides = (body: string | string[]) => each([1, -1], side => put(375, 0, side, body));
/**
 * It hangs from 0, 0 as `flag` does, so `garland` can tie on either. The glow comes first, to lie
 * behind the glass.
 */
const bulb = (colour: string) =>
  spot(0, 7, 22, 22, colour, 0.7) + fill(oval(0, 7, 6, 7.5), colour) + fill(oval(0, 7, 3.2, 4.2), '#fffbe6');

/**
 * The colour fades in from nothing at the top to half strength at 0.7 of the height. The blur
 * softens the lower edge, which would otherwise end sharply.
 */
const aurora = (d: string, colour: string) => blur(14, fill(d, down([0, colour, 0], [0.7, colour, 0.5])));
/**
 * The sky has to come first and the snow last. The edge of the snow rises from 478 at the sides to
 * 462 in the middle, and from there it fills everything down to `world.bottom`, as ground for the
 * carpet and the wayside.
 */
const night = [
  sky('night', wall),
  stars(110, 330),
  aurora('M-140 270Q160 90 380 190T900 70V180Q600 290 380 250T-140 330Z', '#5affd0'),
  aurora('M-140 -20Q120 -170 420 -80T900 -160V-70Q640 30 420 -20T-140 50Z', '#8a8cff'),
  moon(130, -70, 0.9),
  forest(wall - 14, 60, '#4a3f98'),
  byNight(
    house(-70, 474, 0.9, '#4cba9a') +
      house(84, 474, 0.92, '#e0964c', 2) +
      house(650, 472, 0.8, '#d86a6a', 2) +
      house(812, 476, 1, '#e0b04c'),
  ),
  fill(
    `M${world.left} 478Q375 446 ${world.right} 478V${world.bottom}H${world.left}Z`,
    down('#a8aeec', '#7f8ad8', '#5560b4'),
  ),
];

/** The lamp of the picture; its foot is at y = 0. */
const booth = [
  spot(375, -30, 400, 190, '#ffb48a', 0.75),
  form(box(196, -190, 358, 194, 4), '#c9773c', [
    each(11, i => line(`M${212 + i * 33} -190v200`, '#8d4a28', 2.5, 0.6)),
    spot(375, -90, 230, 130, '#ffe08a', 0.95),
    fill(box(196, -190, 358, 70), down([0, '#4a1c30', 0.8], [1, '#4a1c30', 0])),
  ]),
  part(box(236, -84, 278, 10, 3), '#8d5431'),
  put(282, -96, 0.6, present('#ee4f44', gold)),
  put(468, -96, 0.6, present('#3f9df0', cream)),
  put(305, -121, 0.46, ingot) + put(401, -121, 0.46, ingot) + put(344, -136, 0.64, ingot),
  bothSides([
    form(
      'M186 -184H120Q128 -104 170 -72Q156 -34 158 2H186Z',
      '#c22f44',
      line('M146 -184Q150 -114 176 -74M168 -184Q168 -114 180 -74', '#7a1638', 4, 0.6),
    ),
    part(box(180, -190, 17, 198, 5), '#a8683c'),
    line('M166 -71h24', gold, 7),
  ]),
  awning(375, -254, 226, 74, scarlet, 9, 102),
  at(
    0,
    -516,
    snow(
      'M222 296Q246 252 276 248Q375 226 474 248Q504 252 528 296Q510 310 488 294Q462 314 436 292Q404 306 376 290Q344 314 314 292Q288 306 264 292Q240 310 222 296Z',
      { w: 1.6 },
    ),
  ),
  spot(375, -276, 56, 56, '#ffb86a', 0.7),
  part(star(375, -276, 5, 30, 15, 4), gold),
  bothSides(garland([0, -152], [175, -152], 14, 5, bulb) + garland([205, -172], [510, -160], 34, 8, bulb)),
];

/** A point of the carpet: from −1 at its left edge to 1 at its right one. All its lines meet behind the booth. */
const onCarpet = (side: number, y: number) => [375 + side * (182 + (y - wall) * 0.41), y] as const;
/**
 * A strip between two sides of the carpet, in the same perspective: half the carpet's width is 182
 * at the wall and 223 a hundred further down. It runs 20 past the bottom of the world, so that its
 * end stays out of sight.
 */
const lane = (from: number, to: number) =>
  poly([onCarpet(from, wall), onCarpet(to, wall), onCarpet(to, world.bottom + 20), onCarpet(from, world.bottom + 20)]);
/**
 * The fill hides the inner half of both outlines, which leaves 5 of gold and 3 of dark red around
 * it. Across, the carpet counts as nine lanes, of which four are darkened: the first runs from
 * -7/9 to -5/9, the last from 5/9 to 7/9, so both edge lanes stay light.
 */
const carpet = [
  line(lane(-1, 1), '#5a1c30', 16),
  line(lane(-1, 1), gold, 10),
  fill(lane(-1, 1), down([0, '#d8484c'], [0.3, '#a82648'], [0.62, '#761b48'], [1, '#521644'])),
  clip(lane(-1, 1), [
    each(4, i => fill(lane((4 * i - 7) / 9, (4 * i - 5) / 9), '#4a0f3a', 0.2)),
    spot(375, 600, 340, 220, '#ffb060', 0.5),
    spot(375, 1085, 250, 120, '#ff9a6a', 0.45),
    fill(box(0, wall, 750, 22), down([0, '#4a0f3a', 0.5], [1, '#4a0f3a', 0])),
    line('M-130 1056Q375 984 880 1056', '#ffe9a8', 5, 0.4, '20 22'),
    // only a tall phone shows this end
    line('M-130 1214Q375 1174 880 1214M-130 1316Q375 1276 880 1316', gold, 5, 0.45),
    each(9, i => fill(star(-25 + i * 100, 1245 + (i - 4) ** 2 * 0.7, 6, 32, 13, 3), gold, 0.4)),
  ]),
];

/**
 * Drawn around its foot, so one drawing serves at 0.6 far off and at full size near by.
 */
const candyPost = [
  spot(4, 0, 30, 9, '#3a3a94', 0.6),
  form(
    box(-9, -112, 18, 114, 6),
    cream,
    each(5, i => line(`M-12 ${-6 - i * 26}l24 -13`, scarlet, 10)),
  ),
  spot(0, -122, 50, 50, '#ffc49a', 0.8),
  part(oval(0, -122, 14), '#ffe9a8', dot(0, -122, 8, '#fffbe6')),
];
/**
 * The pile of hoops stands outside `bothSides` and so appears on the right only. It is painted
 * from the lowest up, each hoop 14 higher and every other one 5 aside.
 */
const wayside = [
  bothSides([
    pine(340, 540, 0.8, '#33508e', '#b4bcee'),
    pine(440, 640, 1.5, '#22597a', '#c4ccf6'),
    put(226, 520, 0.6, candyPost),
    spot(300, 660, 120, 56, '#ffd0b0', 0.5),
    byNight(shrub(366, 790, 1.2), '#c4c4f6'),
    put(420, 900, 1, candyPost),
    pine(500, 960, 1.3, '#22597a', '#c4ccf6'),
  ]),
  at(656, 1124, [
    spot(4, 16, 84, 30, '#2a0a30', 0.6),
    each(['#a262e6', '#ff9a2c', '#46b866', '#3f9df0'], (colour, i) => put((i % 2) * 5, -i * 14, 0.6, hoop(colour))),
  ]),
];

/**
 * It points upwards and begins 66 above 0, 0, the point about which it turns.
 */
const dart = poly([-14, -66, -19, -134, -41, -130, 0, -192, 41, -130, 19, -134, 14, -66], 7);
const arrow = form(
  dart,
  '#ffcf3a',
  each(3, i => line(`M-11 ${-84 - i * 26}l11 -12l11 12`, '#ffffff', 6, 0.75)),
  { w: 3 },
);
/**
 * Dots that go on beyond the tip and shrink on the way. For the single arrow they lie from 216 to
 * 328 with radii from 8 down to 4.4, which still fits the height of 340.
 */
const trail = (from: number, count: number) => each(count, i => dot(0, -from - i * 28, 8 - i * 0.9, '#fff6c0'));
/**
 * Less than half as wide as `dart`, since five of them are fanned out 10 degrees apart. The outer
 * ones turn by 20, where the farthest dot, at 304, reaches some 104 sideways, within the 120 on
 * either side.
 */
const slimDart = poly([-4, -100, -8, -190, -18, -187, 0, -226, 18, -187, 8, -190, 4, -100], 3);

const flag = (colour: string) => part('M-19 0h38L0 44Z', colour, dot(0, 13, 5, cream));
/**
 * Four lengths of 250 meet end to end at the same height, so they hang as one string. The snow
 * follows and lies over it.
 */
const bunting = [
  each(4, i => garland([i * 250, 62], [i * 250 + 250, 62], 22, 5, flag)),
  cap(-10, 26, 290) + cap(720, 26, 290),
];

/**
 * `power` runs from green at its foot to red at the top, and nine lines cut its 140 into ten steps
 * of 14. At 36 wide it fits into the gauge's dark slot of 46 by 166, with 5 to spare at each side.
 */
export default {
  bunting: picture(1000, 134, bunting.join('')),
  ground: backdrop([...night, at(0, wall + 2, booth), ...carpet, ...wayside]),
  // both turn about the middle of their lower edge
  arrowOne: picture(92, 340, at(46, 340, arrow + trail(216, 5))),
  arrowFive: picture(
    240,
    340,
    each(5, i => at(120, 340, part(slimDart, '#ffcf3a') + trail(248, 3), (i - 2) * 10)),
  ),
  gauge: picture(
    70,
    190,
    [form(box(3, 3, 64, 184, 30), '#c98852'), fill(box(12, 12, 46, 166, 22), '#1a1f42')].join(''),
  ),
  power: picture(
    36,
    140,
    clip('M0 140V18a18 18 0 0 1 36 0V140Z', [
      fill(box(0, 0, 36, 140), down('#ff3d3d', '#ff9a2c', '#ffe04a', '#5ad06a')),
      each(9, i => line(`M0 ${14 + i * 14}h36`, '#1a1f42', 2, 0.4)),
      fill(box(0, 0, 36, 140), across([0.1, '#ffffff', 0], [0.25, '#ffffff', 0.5], [0.45, '#ffffff', 0])),
    ]),
  ),
  needle: picture(36, 40, part(poly([2, 20, 33, 3, 33, 37], 4), cream) + sparkle(23, 20, 6, gold)),
} satisfies Pictures;
