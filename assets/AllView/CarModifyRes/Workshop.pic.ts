/*
 * Draws the workshop in which weapons are sold and assembled. Small functions and constants build
 * drawings around their own origins, and at puts them in place. The results are gathered into a
 * room, a bench with a belt, a plan, an oil can and a glow, which the export turns into pictures
 * of fixed size. Order is depth throughout: what comes later in a list or a sum is painted over
 * what came before.
 */
import {
  across,
  at,
  blend,
  box,
  cap,
  contact,
  dot,
  down,
  each,
  edge,
  fill,
  flat,
  form,
  line,
  luck,
  oval,
  part,
  poly,
  rod,
  spot,
} from '#art/brush.ts';
import { picture, soft } from '#art/picture.ts';
import { gear } from '#art/places/props.ts';
import * as kit from '#art/rooms/index.ts';
import { weapons, whole } from './parts/weapons.ts';

const [iron, steel, copper, oak, yellow] = ['#565a80', '#a8b4d0', '#e08a4c', '#d0904e', '#ffc83d'];
const { width, height } = kit.stage;
/**
 * Strips across the stage begin 10 before its left edge and are 20 wider than it, so their
 * outlined ends fall outside the picture.
 */
const [left, wide] = [-width / 2 - 10, width + 20];

/**
 * Drawn around the middle of the hearth's foot, with y 0 at the bottom. The courses are 30 high,
 * and odd rows shift their joints by 28, half a brick: row 0 has them at −100, −44, 12 and 68, row
 * 1 at −72, −16, 40 and 96. The iron bar follows the flames so that it covers their feet, and the
 * hood follows the chimney to cover its lower end.
 */
const forge = at(262, -6, [
  form(
    box(-34, -900, 68, 620),
    iron,
    each(6, i => line(`M-34 ${-350 - i * 100}h68`, steel, 8)),
    { by: [14, 0] },
  ),
  form(
    box(-108, -210, 216, 210, 8),
    '#d0664a',
    each(7, row =>
      line(
        `M-108 ${-30 * row}h216${each(4, i => `M${i * 56 - 100 + (row % 2) * 28} ${-30 * row}v-30`)}`,
        '#8a3c38',
        2.4,
      ),
    ),
  ),
  form('M-76 -36V-120A76 70 0 0 1 76 -120V-36Z', '#f0c48a'),
  flat('M-60 -36V-118A60 56 0 0 1 60 -118V-36Z', '#7a2428'),
  spot(0, -80, 62, 70, '#ff8a2a'),
  at(-28, -40, kit.flame(), -8, 0.9) + at(30, -40, kit.flame(), 8, 0.8) + at(0, -38, kit.flame(), 0, 1.45),
  part(box(-90, -42, 180, 18, 5), iron),
  form(
    poly([-40, -296, 40, -296, 122, -212, -122, -212], 6),
    copper,
    line('M-16 -296L-46 -212M16 -296L46 -212', edge(copper), 2, 0.6),
  ),
  part(box(-128, -220, 256, 22, 6), iron) + each(7, i => dot(i * 36 - 108, -209, 3.4, steel)),
]);

/**
 * Uses the room's own coordinates. It ends at x 230, just past the chimney's left edge at 262 − 34
 * = 228, and the forge is painted later, so the open end disappears behind the chimney. Moving the
 * forge means moving this end too.
 */
const pipe =
  rod('M-520 -560L-262 -418H150Q176 -418 176 -392V-380Q176 -356 200 -356H230', copper, 17) +
  each([-200, -40, 110], x => part(box(x, -432, 14, 28, 3), yellow)) +
  part(oval(150, -418, 27), yellow) +
  flat(oval(150, -418, 19), '#fffaf0') +
  line('M150 -418l10 -10', '#e0342c', 3.5);

/**
 * The board is 364 high on the left and 272 on the right, which makes it look as if it hung on a
 * side wall. The weapons are drawn with the muzzle to the right, so a turn of −90 stands them
 * muzzle up.
 */
const rack = at(-352, -230, [
  form(
    poly([-104, -150, 84, -132, 84, 140, -104, 214], 6),
    '#a8683c',
    line('M-56 -150V200M-8 -150V200M40 -150V200', edge(oak), 2, 0.5),
  ),
  at(-56, 20, whole(weapons.hunter), -90, 0.42),
  at(26, 4, whole(weapons.carbine), -90, 0.36),
]);

/**
 * The point x, y is the middle of the shade's rim, which reaches 56 to either side. The bulb comes
 * before the shade, so only its lower half shows beneath the rim.
 */
const lamp = (x: number, y: number) =>
  line(`M${x} -920V${y - 40}`, '#2a2040', 4) +
  flat(oval(x, y + 2, 17), '#fff6c0') +
  form(`M${x - 56} ${y}q6 -40 44 -44v-14h24v14q38 4 44 44Z`, '#3f9a8a');

/**
 * The entries follow the things that shine: the second has the forge's x of 262, and the third
 * lies close to the lamp at −318.
 */
const light = kit.lightMap('night', [
  [0, -200, 260, 260, 0.9],
  [262, -120, 190, 220],
  [-300, -200, 130, 200, 0.6],
]);
/**
 * Listed from back to front. The multiplied light darkens only what stands before it, so the lamps
 * come after it and keep their full colour, and the screened glows come last because they can only
 * brighten. The light is shifted by half the stage, since the room is drawn around its middle.
 */
const room = [
  kit.shell({
    wall: kit.walls.bricks('#7f9cd0'),
    floor: kit.floors.tiles('#8a88a8', '#807ea0'),
    ceiling: '#8a7c9c',
    timber: '#8a5c50',
  }),
  at(-128, -272, kit.view('night') + kit.window('poor') + kit.frost(), 0, 0.95),
  gear(92, -300, 52, copper) + gear(140, -236, 32),
  gear(440, -340, 58, steel),
  pipe,
  rack,
  forge,
  at(450, 10, kit.crate()) + at(444, -114, kit.crate('#7aa060'), 0, 0.8) + cap(388, -222, 120, 14),
  blend('multiply', at(-width / 2, -height / 2, light.body)),
  lamp(-318, -440) + lamp(110, -790),
  blend(
    'screen',
    spot(262, -100, 230, 220, '#ff6a1a', 0.5) +
      spot(-318, -430, 110, 80, '#ff9a3a', 0.5) +
      spot(110, -780, 110, 80, '#ff9a3a', 0.5),
  ),
];

/**
 * The origin lies within the head, at the top of the shaft, so a screw turns about its head and x,
 * y tells where the head lies.
 */
const screw = (x: number, y: number, turn: number) =>
  at(x, y, part(box(-4, 0, 8, 30, 3), steel) + part(box(-11, -6, 22, 10, 3), steel), turn);
/**
 * Lies along the x axis with the open jaw at 0 and the ring at 102; a turn swings it around the
 * jaw.
 */
const spanner =
  rod('M0 0H96', steel, 13) +
  part('M-24 -20A24 24 0 1 1 -24 20L-28 9H-6V-9H-28Z', steel) +
  part(oval(102, 0, 15), steel) +
  dot(102, 0, 6, iron);
/**
 * Stands on y 0. The export puts that at 96 of 110, which leaves 14 below for the shadow, and the
 * spout's tip at (44, −84) lands at (94, 12), just inside the picture's width of 100.
 */
const oilCan =
  contact(0, 0, 34) +
  rod('M6 -44L44 -84', yellow, 6) +
  rod('M-24 -36q-26 2 -6 26', iron, 4) +
  form('M-30 0L-22 -40Q0 -60 22 -40L30 0Q0 8 -30 0Z', '#e0503c');

/**
 * The gaps between the boards widen towards the viewer: the joints fall at 34, 76, 126, 184 and
 * 250, all within the top's height of 268. A larger square term would push the last one off the
 * edge. The grain takes row × 5 + i as its number, so the 25 marks use 25 different values for
 * their start. The dark fill comes first because the top, the front edge and the legs lie over it.
 */
const bench = [
  fill(box(left, 300, wide, 620), down('#241a34', '#4a3c5c')),
  form(
    box(left, 0, wide, 268),
    oak,
    each(
      5,
      row =>
        line(`M${left} ${34 + row * 38 + row * row * 4}h${wide}`, edge(oak), 2, 0.5) +
        each(5, i =>
          line(
            `M${left + luck(row * 5 + i) * width} ${18 + row * 54}q40 -5 ${60 + luck(i + row) * 60} 0`,
            edge(oak),
            2,
            0.25,
          ),
        ),
    ) + spot(120, 60, 460, 190, '#ffe0a0', 0.55),
  ),
  fill(
    box(left, 0, wide, 266),
    across([0, '#4a2050', 0.6], [0.4, '#4a2050', 0], [0.7, '#4a2050', 0], [1, '#4a2050', 0.45]),
  ),
  form(
    box(left, 264, wide, 62),
    '#98583a',
    each(11, i => dot(i * 96 - 480, 294, 5, yellow)),
    { by: [0, -12] },
  ),
  each([-330, 290], x => form(box(x, 326, 44, 90), '#6a4038')),
  gear(-420, 120, 36, copper) + screw(-446, 200, 60) + at(430, 70, spanner, 80) + screw(400, 230, -70),
];
/**
 * Shares the bench's origin and continues below it from y 376. The legs and the lower gears come
 * first, so the dim fill darkens them and the iron front hides the tops of the legs. The belt's
 * lines are 46 apart at the back and 56 at the front: the first runs from −506 to −616, the middle
 * one straight down, which gives the perspective.
 */
const belt = [
  each([-350, -30, 290], x => form(box(x, 640, 60, 290), iron, line(`M${x + 30} 670V920`, steel, 8, 0.7, '0 44'))),
  rod('M-510 790H510', copper, 26),
  gear(-170, 786, 66, steel) + gear(-84, 846, 42) + gear(170, 800, 56, copper),
  fill(box(left, 678, wide, 250), '#241a34', 0.55),
  form(box(left, 376, wide, 20), steel, '', { by: [0, -6] }),
  fill(box(left, 396, wide, 178), down('#3c3858', '#686488')),
  each(23, i => line(`M${(i - 11) * 46} 398L${(i - 11) * 56} 572`, '#2c2644', 3, 0.7)),
  spot(0, 484, 320, 100, '#ffd8a0', 0.3),
  form(
    box(left, 572, wide, 30),
    yellow,
    each(19, i => fill(`M${left + i * 56} 572h28l-20 30h-28Z`, '#443a58')),
    { by: [0, -6] },
  ),
  form(
    box(left, 602, wide, 76),
    iron,
    each(10, i => gear(i * 104 - 468, 640, 27, steel)),
  ),
];

/** Large enough for every weapon; what is left of the roll lies on the bench's far edge. */
const plan =
  form(
    poly([26, 16, 714, 16, 736, 314, 4, 314], 8),
    '#27508e',
    each(23, i => line(`M${40 + i * 30} 0L${18 + i * 32} 320`, '#8fc4ff', 1.2, 0.25)) +
      each(10, i => line(`M0 ${28 + i * 30}H740`, '#8fc4ff', 1.2, 0.25)) +
      line(poly([38, 38, 702, 38, 721, 302, 19, 302]), '#cfe6ff', 2, 0.7, '12 8'),
  ) +
  rod('M24 16H716', '#5c8ad0', 20) +
  each([24, 716], x => part(oval(x, 16, 7, 12), '#cfe0fa')) +
  each([22, 718], x => part(oval(x, 302, 9), '#e0503c'));

/** The gunsmith stands between the two halves. */
const half = Math.ceil(height / 2);
/**
 * Both large pictures put their origin at the stage's middle. The room goes on 10 below it and the
 * bench begins 70 above it, so they overlap and no gap opens between them. For a height of 1281,
 * half is 641, the room is 651 high and the bench 711.
 */
export default {
  room: picture(width, half + 10, at(width / 2, half, room)),
  bench: picture(width, half + 70, at(width / 2, 70, [...bench, ...belt])),
  plan: picture(740, 320, plan),
  can: picture(100, 110, at(50, 96, oilCan)),
  glow: soft(picture(200, 200, spot(100, 100, 100, 100, '#ffd890'))),
};
