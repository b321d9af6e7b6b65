/*
 * Draws the ground picture of an ice cave with a pool seen from the side. Four lists are painted
 * one over the other: the walls with the way out, the shore and the water, the bed with its
 * treasure, and the ledge at the left. The helpers return SVG strings, and most of them take luck
 * for uneven sizes and places.
 */
import {
  at,
  box,
  clip,
  dot,
  down,
  each,
  fill,
  form,
  line,
  luck,
  oval,
  part,
  poly,
  rod,
  snow,
  sparkle,
  spot,
} from '#art/brush.ts';
import type { Pictures } from '#art/picture.ts';
import { backdrop, put } from '#art/places/backdrop.ts';
import { peak } from '#art/places/terrain.ts';
import { forest } from '#art/places/trees.ts';
import { brokenCamera } from '#art/things/gear.ts';
import { rustyKey } from '#art/things/goods.ts';
import { goldBangle } from '#art/things/jewels.ts';
import { beam, stormLamp, thing, weed } from './parts/stage.ts';

const icy = { lean: '#2c4cb4', w: 2 };
/** Hangs from x, y; stands there if `long` is below 0. */
const icicle = (x: number, y: number, w: number, long: number, colour: string) =>
  fill(
    poly(
      [
        [x - w, y],
        [x + w, y],
        [x, y + long],
      ],
      5,
    ),
    colour,
  ) +
  fill(
    poly([
      [x + w * 0.1, y],
      [x + w * 0.7, y],
      [x, y + long * 0.9],
    ]),
    '#ffffff',
    0.22,
  );

/** A ring of the cave's wall, with the icicles of its roof; the nearer, the wider and darker. */
const vault = (reach: number, colour: string, gleam: string) => {
  // Fifteen corners run from the right foot over the roof to the left foot.
  const corners = Array.from({ length: 15 }, (_, i): [number, number] => {
    const [angle, far] = [(i * Math.PI) / 14, reach * (0.9 + luck(i + reach) * 0.18)];
    // Both feet are set to 900, the lower edge of the wall's box, so the ring is open at the
    // bottom. At the top, i is 7: with reach 200 and the factor 0.9, the corner lies at 500, 522.
    return [500 + Math.cos(angle) * far * 0.78, i % 14 ? 720 - Math.sin(angle) * far * 1.1 : 900];
  });
  const opening = poly(corners, 14);
  // The slice drops the first corner, so corners[i] is the one before x, y. The third point lies
  // half as far again from 500, 720: the corner 500, 522 gives 500, 423.
  const facets = each(corners.slice(1, -1), ([x, y], i) =>
    fill(
      poly([[x, y], corners[i], [500 + (x - 500) * 1.5, 720 + (y - 720) * 1.5]]),
      i % 2 ? '#7cc8ff' : '#1a1a90',
      0.1,
    ),
  );
  // Icicles start 26 above their corners and come before the wall, which hides their roots. Just
  // corners 3 to 11 carry them, which leaves the sides free. The evenodd rule turns the opening
  // into a hole through which the farther rings show.
  return (
    each(corners.slice(3, 12), ([x, y], i) =>
      icicle(x, y - 26, reach / 22, 40 + reach * (0.08 + luck(i + reach) * 0.2), gleam),
    ) +
    `<path d="${box(-125, -250, 1000, 1150)}${opening}" fill-rule="evenodd" fill="${colour}"/>` +
    facets +
    line(opening, gleam, 5)
  );
};
/**
 * The reach must grow from ring to ring. A ring covers all outside its opening, so a smaller one
 * painted later would hide those before it.
 */
const walls = [
  fill(box(300, 400, 400, 400), down('#9cdcff', '#fff0d8')) +
    peak(470, 730, 150, 150, '#b4b4ec') +
    forest(732, 40, '#94a4e0'),
  fill(box(-125, 730, 1000, 170), '#d8f4ff'),
  vault(200, '#86d0f8', '#d4f6ff') + vault(310, '#54a4ec', '#9cdcfc') + vault(440, '#3872d0', '#6cb8f4'),
  vault(600, '#284aa8', '#4c8ce0') + vault(790, '#1e307c', '#3864c0'),
  each(22, i => sparkle(luck(i) * 950 - 100, luck(i + 0.4) * 800 - 120, 4 + luck(i + 0.7) * 8, '#d4f6ff')),
];

const crystals = (x: number, y: number, size: number, colour: string) => {
  // One shard, standing at 0, 0 and 108 high, serves for all three of a group.
  const shard = form('M-15 0L-20 -78L0 -108L20 -78L15 0Z', colour, fill('M0 -108L4 0H22V-80Z', '#ffffff', 0.35), icy);
  // The glow comes first, then two smaller shards leaning outwards, and the upright one in front
  // to cover their feet.
  return put(
    x,
    y,
    size,
    spot(0, -50, 110, 100, colour, 0.5) + at(-12, 4, shard, -28, 0.7) + at(16, 4, shard, 24, 0.8) + shard,
  );
};

/**
 * One wave of 125 and seven more make 1000, from -125 to 875. Each t mirrors the curve before it,
 * so crests and troughs alternate. The path stays open, to be closed for the water and stroked as
 * its bright edge.
 */
const surface = `M-125 890q62 -14 125 0${'t125 0'.repeat(7)}`;
/**
 * The bright pool reaches down to 910 and the water begins near 890, so the waves leave no gap
 * between them.
 */
const pool = [
  fill(box(-125, 770, 1000, 140), down('#9cf0f4', '#2cb8d8')),
  form(
    'M-130 730Q60 716 200 742Q330 736 400 764Q420 776 380 782Q100 800 -130 790ZM880 720Q700 734 610 764Q590 778 640 786Q760 806 880 800Z',
    '#9cd4fc',
    '',
    { ...icy, w: 0 },
  ),
  crystals(20, 750, 1.2, '#7ce8f0'),
  each(7, i => line(`M${470 - i * 12 + luck(i) * 50} ${784 + i * 13}h${50 + i * 12}`, '#ffffff', 3, 0.7 - i * 0.06)),
  crystals(700, 780, 1.1, '#c49cf8') + crystals(820, 786, 0.8, '#7ce8f0'),
  fill(`${surface}V1584H-125Z`, down([0, '#18a4c8'], [0.3, '#12649e'], [0.7, '#14285c'])) + line(surface, '#d8fcff', 5),
  beam(420, 894, 60, -90, 300) + beam(520, 894, 40, 10, 320) + beam(610, 894, 50, 110, 300),
];

/**
 * For luck between 0 and 1, a spread of 96 puts coins at most 48 to either side of x and up to 18
 * below y.
 */
const coins = (x: number, y: number, count: number, spread: number) =>
  each(count, i =>
    at(x + (luck(i + x) - 0.5) * spread, y + luck(i + y) * 18, part(oval(0, 0, 13, 8), '#ffc83d'), luck(i) * 50 - 25),
  );
/**
 * From back to front: open lid, glow, heap of gold, then the box, whose front hides the lower part
 * of the heap.
 */
const chest = [
  form(
    'M-78 -70L-70 -140Q0 -164 70 -140L78 -70Z',
    '#a8643c',
    fill('M-62 -70L-56 -128Q0 -146 56 -128L62 -70Z', '#5a3048'),
  ),
  spot(0, -96, 64, 40, '#ffb43c') + form('M-70 -66Q-40 -112 0 -104Q44 -110 70 -66Z', '#ffd23e') + coins(0, -98, 9, 96),
  form(
    box(-80, -72, 160, 76, 8),
    '#b8703c',
    line('M-80 -46H80M-80 -22H80', '#7b4229', 2.4) + line('M-54 -72V4M54 -72V4M-80 -68H80', '#ffc83d', 13),
  ),
  part(box(-14, -66, 28, 32, 6), '#ffd766') +
    dot(0, -52, 5, '#5a3048') +
    sparkle(-50, -116, 15) +
    sparkle(64, -104, 10),
];
/**
 * The first weeds are rooted at 1170 and painted before the earth, which hides their roots. The
 * last ones start at 1590, below the earth's end at 1584, and stand in front of it all.
 */
const bed = [
  each([-80, 10, 330, 706, 744, 820], (x, i) => weed(x, 1170, 130 + luck(i) * 110)),
  fill(
    'M-125 1130Q60 1090 240 1128Q480 1160 620 1126Q760 1100 875 1124V1584H-125Z',
    down([0, '#2c6cb0'], [0.3, '#1a3878'], [1, '#101f4a']),
  ),
  at(200, 1150, chest, -6, 1.05) + coins(330, 1140, 7, 120),
  at(450, 1126, thing(goldBangle, 0.7, 20)) +
    at(660, 1112, thing(brokenCamera, 0.85, 14)) +
    at(50, 1130, thing(rustyKey, 0.7)),
  each(16, i =>
    fill(oval(luck(i) * 1000 - 125, 1210 + luck(i + 0.5) * 340, 26 + luck(i + 0.2) * 30, 13), '#284a90', 0.6),
  ),
  crystals(20, 1330, 0.9, '#4c6cd0') + crystals(800, 1320, 1.1, '#6c5cc8'),
  each([-110, -50, 760, 830], (x, i) => weed(x, 1590, 260 + luck(i) * 120)),
];

/**
 * Both the shape of the ice and the clip for its stripes, which would otherwise run out over the
 * icicles.
 */
const floe = 'M-130 850H352L340 910L306 924L292 972L272 930L200 944L150 926L128 984L104 932L20 948L-130 920Z';
/**
 * The top at 850 must fit the ledge in CaveCast.skels.ts, which puts the salvager at 268, 852.
 * Snow follows the ice to cover its hard upper edge.
 */
const ledge = [
  form(
    floe,
    '#8cdcf8',
    clip(
      floe,
      each(5, i => fill(`M${i * 100 - 90} 850h44l-20 140h-44Z`, '#2f86cc', 0.2)),
    ),
    icy,
  ),
  snow('M-130 800Q120 780 300 812Q372 830 358 862Q330 886 280 878Q200 896 130 882Q20 900 -130 880Z'),
  spot(40, 862, 60, 18, '#ffc890', 0.8) + at(36, 868, stormLamp, 0, 0.9),
  rod('M-60 850L-72 690', '#b8763f', 10) + part('M-122 722Q-76 652 -16 710Q-74 688 -122 722Z', '#b4c0dc'),
];

/**
 * The water fill reaches down to 1584, so the bed has to follow the pool or it would vanish under
 * it.
 */
export default { ground: backdrop([...walls, ...pool, ...bed, ...ledge]) } satisfies Pictures;
