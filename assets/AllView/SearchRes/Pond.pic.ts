/*
 * Paints the still backdrop of a frozen pond, cut open in front to show the water and fish below.
 * The groups are joined from back to front: sky and hills, the ice, the snowy shores over its far
 * edge, the cut and the deep water, the fishing hole, and last the things standing on the ice.
 * Their order in the final list matters, since later groups cover the edges of earlier ones.
 */
import {
  at,
  clip,
  contact,
  down,
  each,
  fill,
  form,
  line,
  luck,
  oval,
  type Point,
  poly,
  snow,
  spot,
} from '#art/brush.ts';
import type { Pictures } from '#art/picture.ts';
import { backdrop, put } from '#art/places/backdrop.ts';
import { house } from '#art/places/buildings.ts';
import { birds, cloud, sky, sun } from '#art/places/sky.ts';
import { field, peak } from '#art/places/terrain.ts';
import { forest, pines } from '#art/places/trees.ts';
import { crate } from '#art/rooms/clutter.ts';
import { greenFish, pinkFish } from './parts/fish.ts';
import { beam, stormLamp, weed } from './parts/stage.ts';

const far = [
  sky('dawn', 570) + spot(470, 470, 300, 170, '#fff0d0', 0.9) + sun(470, 430, 50),
  cloud(372, 270, 1.4, '#ffe4de') + cloud(590, 356, 0.9, '#ffe4de') + cloud(60, 60, 1.6, '#dce4fc'),
  cloud(640, -30, 1.3, '#dce4fc') + birds(310, 330),
  peak(330, 560, 170, 168, '#dcbcd8') + peak(690, 560, 250, 226, '#b4a0dc') + peak(100, 560, 270, 212, '#a498d8'),
  forest(556, 56, '#a898d0') + forest(566, 44, '#7480c8'),
  field([540, 548, 562, 556, 530]),
];

/** Where the ice is cut open. */
const lip = 'M-125 984L0 968L70 982L150 972L250 992L340 980L450 996L560 984L660 994L750 976L875 990';
/**
 * Runs up from the right end of the lip and back along the far shore. The water below starts from
 * the same lip, so the two meet without a gap; a new lip must still go from x -125 to 875.
 */
const ice = `${lip}V584Q375 548 -125 584Z`;
const cracks =
  'M430 900L372 872L330 880M372 872L360 836M640 880L690 846L790 852M690 846L700 806L736 786M470 940L420 962L426 990M-90 776L30 748L64 764M30 748L42 716';
/**
 * The glitter under the sun gets longer, thicker and fainter as it comes nearer: from 30 wide at
 * 0.8 to 86 wide at 0.24. The cracks are drawn twice, the blue copy 3 lower, which gives them
 * depth.
 */
const frozen =
  fill(ice, down([0, '#ffe6d0'], [0.12, '#a8dcf8'], [0.45, '#56b4f0'], [1, '#348fe0'])) +
  clip(ice, [
    spot(470, 575, 120, 110, '#fff8ec', 0.9),
    each(9, i =>
      line(
        `M${450 - i * 6 + luck(i) * 30} ${582 + i * i * 1.7 + i * 6}h${30 + i * 7}`,
        '#fffbe6',
        2 + i * 0.4,
        0.8 - i * 0.07,
      ),
    ),
    each([60, 190, 760, 860], (x, i) =>
      fill(`M${x + 150} 600h${i % 2 ? 12 : 34}L${x - (i % 2 ? 126 : 84)} 1000H${x - 150}Z`, '#ffffff', 0.13),
    ),
    at(0, 3, line(cracks, '#2f86cc', 3, 0.55)) + line(cracks, '#ffffff', 2.4, 0.85),
  ]);

/**
 * Each bank of snow comes before the trees and the house that stand on it.
 */
const shores = [
  snow('M880 556Q660 552 604 590Q590 606 630 612Q680 646 880 664Z'),
  pines([752, 584, 1], [830, 630, 1.4]) + house(672, 604, 0.72, '#2f97a0'),
  snow('M-130 556Q90 550 150 592Q160 610 100 622Q40 668 -130 690Z'),
  pines([84, 604, 0.8], [8, 644, 1.35], [-84, 660, 1.7]),
];

/**
 * A bare silhouette for the distance; a negative size turns it to face left.
 */
const farFish = (x: number, y: number, size: number) =>
  put(x, y, size, fill('M-40 0Q0 -30 44 0Q0 26 -40 0L-62 -18Q-54 0 -62 18Z', '#0e4486', 0.8));
/**
 * The water goes first, then light, fish, weed and the bottom. The jagged band is the thickness of
 * the ice with its icicles, and the lip is stroked last to cover the joint.
 */
const below = [
  fill(`${lip}V1584H-125Z`, down([0, '#1591c9'], [0.3, '#135a9e'], [0.7, '#14285c'])),
  beam(470, 1010, 60, -150, 300) + beam(540, 1010, 46, -20, 300) + beam(596, 1010, 24, 110, 300),
  farFish(330, 1078, 0.5) + farFish(392, 1106, 0.42) + farFish(322, 1136, 0.62) + farFish(694, 1086, -0.42),
  farFish(250, 1260, -0.6) + farFish(480, 1300, 0.5),
  each([-90, -40, 0, 34, 700, 736, 790, 840], (x, i) => weed(x, 1500, 280 + luck(i) * 170)),
  fill('M-125 1470Q90 1420 200 1472Q380 1440 520 1476Q660 1420 875 1460V1584H-125Z', '#101f4a'),
  fill(
    `${lip}V1024L750 1016L716 1024L700 1052L684 1026L610 1030L560 1018L450 1034L404 1026L392 1056L376 1024L340 1018L250 1034L150 1014L112 1020L98 1054L82 1022L0 1010L-125 1026Z`,
    down('#d4f6ff', '#62c4f0'),
  ),
  each([70, 250, 450, 660], (x, i) => fill(`M${x} ${i ? 993 : 982}l88 -12v36l-88 8Z`, '#2f86cc', 0.25)),
  line(lip, '#ffffff', 7),
];

const rim = Array.from({ length: 18 }, (_, i): Point => {
  // Steps of 20 degrees, 18 in all, close the ring. Odd points lie further in, 124 by 43 against
  // 138 by 52, which makes the edge ragged.
  const angle = (i * Math.PI) / 9;
  return [525 + Math.cos(angle) * (i % 2 ? 124 : 138), 900 + Math.sin(angle) * (i % 2 ? 43 : 52)];
});
/**
 * The dark water sits 14 lower than the opening it is clipped to, so a pale sliver of ice wall
 * stays in view at the back. The hook in the cast file drops at about x 497, y 900, and has to
 * stay inside this oval.
 */
const hole = [
  spot(512, 912, 180, 62, '#22509e', 0.4) + snow(poly(rim, 14)),
  fill(oval(525, 898, 100, 31), '#6cc6ee'),
  clip(oval(525, 898, 100, 31), fill(oval(525, 912, 100, 31), down('#0f3f86', '#1a86cc'))),
];

/**
 * The fish come before the front wall, which hides their lower halves and leaves them sticking out
 * of the pail.
 */
const pail = [
  contact(-6, 2, 50, '#22509e') + form(oval(0, -70, 42, 11), '#3a4a78'),
  at(-14, -66, greenFish, 78, 0.4) + at(14, -68, pinkFish, -76, 0.42),
  form('M-43 -70Q0 -52 43 -70L34 -4Q0 10 -34 -4Z', '#c48650', [
    each(4, i => line(`M${i * 16 - 24} -64L${i * 13 - 19} 6`, '#7b4229', 2, 0.6)),
    line('M-44 -50Q0 -32 44 -50M-40 -20Q0 -3 40 -20', '#66769e', 7),
  ]),
];
const camp = [
  contact(190, 936, 150, '#1a3a8e') + at(160, 934, crate('#d0935a'), 0, 0.98, 0.84),
  at(46, 956, stormLamp) + at(694, 964, pail),
];

export default { ground: backdrop([...far, frozen, ...shores, ...below, ...hole, ...camp]) } satisfies Pictures;
