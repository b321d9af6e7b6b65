/*
 * Draws the machine hall as one backdrop, a pile of money, and a frosted still for each machine.
 * The pieces are strings or lists joined in order, later ones lying over earlier ones, so hall
 * runs from the wall to the lamps. The places come from floor.ts, which the prefab reads too, and
 * that keeps plinths and figures in line.
 */
import {
  at,
  blend,
  box,
  cap,
  clip,
  contact,
  dark,
  dot,
  down,
  each,
  fill,
  flat,
  form,
  line,
  luck,
  mix,
  oval,
  pairs,
  part,
  poly,
  rod,
  shade,
  spot,
} from '#art/brush.ts';
import { props } from '#art/people/props.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { arch } from '#art/places/buildings.ts';
import { shut } from '#art/places/light.ts';
import { gold, iron, lamplight, red, steel, teal } from '#art/places/paints.ts';
import { barrel, gear } from '#art/places/props.ts';
import { moon } from '#art/places/sky.ts';
import { peak } from '#art/places/terrain.ts';
import { pine } from '#art/places/trees.ts';
import { backdrop, centred, crate, icicles, sack, stand } from '#art/rooms/index.ts';
import { still } from '#art/still.ts';
import { coin, note } from '#art/things/money.ts';
import { foremanAt, places } from './parts/floor.ts';
import { machines } from './parts/machines.ts';

/**
 * Half the width, then the upper and lower edges, with 0, 0 in the middle and y growing downward.
 */
const [side, top, bottom] = [510, -927, 927];
/** Where the wall meets the floor, and the height at which the floor's lines would meet. */
const [skirting, horizon] = [-268, -1300];
const [brick, slab, copper] = ['#a8564a', '#5c6aa4', '#e08a48'];

/**
 * 22 rows of 30 cover the 659 between top and skirting. Odd rows start 35 further left, and the
 * gaps of 4 let the dark ground show as mortar.
 */
const bricks =
  fill(box(-side, top, 2 * side, skirting - top), dark(brick, 0.4)) +
  each(22, row =>
    each(16, i =>
      fill(
        box(-side + (i - (row % 2) / 2) * 70, top + row * 30, 66, 26, 4),
        mix(brick, shade(brick), Math.round(luck(row * 17 + i) * 2) * 0.3),
      ),
    ),
  );

/** One night behind all the windows. */
const night = [
  fill(box(-side, -630, 2 * side, 260), down('#16286a', '#5a78cc', '#b890c8')),
  each(46, i => dot(luck(i) * 1000 - 500, luck(i + 60) * 200 - 620, 2.2, '#ffffff')),
  moon(262, -502, 0.7),
  each(pairs([-420, 110, -230, 150, -20, 96, 190, 120, 430, 140]), ([x, h]) =>
    peak(x, -372, 150, h, '#6f80d0', '#d4dcfa'),
  ),
  each([-470, -272, -168, 46, 172, 280, 410], (x, i) => pine(x, -366, 0.44 + luck(i) * 0.24, '#234a80', '#c4d4f8')),
];

const windows = [-444, -222, 0, 222, 444];
/**
 * The same path clips the night and outlines the bars, so glass and edge can't drift apart.
 */
const opening = (x: number) => arch(x, -372, 164, 250);
const bars = (x: number) =>
  line(`M${x} -372V-622M${x - 82} -456h164M${x - 82} -540h164${opening(x)}`, '#2c3468', 6) +
  part(box(x - 104, -374, 208, 14, 4), '#e8c8a0') +
  cap(x - 80, -380, 160, 14);

/**
 * The drops at ±111 and ±333 fall midway between the windows, which stand 222 apart. The collar at
 * -668 is taller, to cover the joint with the main pipe.
 */
const pipes = [
  rod(`M${-side} -664H${side}`, teal, 24),
  each(
    [-333, -111, 111, 333],
    x =>
      rod(`M${x} -664V${skirting}`, copper, 14) +
      each([-668, -520, -340], y => part(box(x - 14, y - 8, 28, y < -600 ? 26 : 14, 4), gold)),
  ),
  each([-333, 333], x => rod(`${oval(x, -440, 20)}M${x - 20} -440h40M${x} -460v40`, red, 5)),
].join('');

const roof = [
  fill(box(-side, top, 2 * side, 260), down([0, '#241a48', 0.9], [1, '#241a48', 0])),
  gear(-250, -790, 84, copper) + gear(-130, -748, 50) + gear(260, -780, 70),
  rod(`M${-side} -720${each(8, () => 'l64 -110l64 110')}`, iron, 12),
  each([-850, -730], y =>
    form(
      box(-side, y, 2 * side, 26),
      iron,
      each(26, i => dot(i * 40 - 500, y + 12, 3, '#a8b4e0')),
      { by: [0, -7] },
    ),
  ),
].join('');

/**
 * Scales x by its distance from the horizon: by 1 at the skirting, by 2 at y 764, where a tile of
 * 90 becomes 180 wide.
 */
const inward = (x: number, y: number): [number, number] => [(x * (y - horizon)) / (skirting - horizon), y];
/**
 * The distance from the horizon grows 1.066 times per row: row 0 starts at -268, row 1 near -200.
 * Twelve rows would stop near 922, short of the bottom at 927, so the floor needs its thirteenth.
 */
const rowAt = (row: number) => horizon + (skirting - horizon) * 1.066 ** row;
const floor = each(13, row =>
  each(12, i => {
    // Twelve tiles of 90 run from -540 to 540 at the wall. The near edge of one row is the far
    // edge of the next, so no gap opens.
    const [x, far, near] = [i * 90 - 540, rowAt(row), rowAt(row + 1)];
    const d = poly([inward(x, far), inward(x + 90, far), inward(x + 90, near), inward(x, near)]);
    return fill(d, mix(slab, '#8490c4', (row + i) % 2 ? 0.3 : 0)) + line(d, dark(slab), 2.4, 0.5);
  }),
);

/** A plate with a warning edge, for a machine to stand on. */
const plinth = at(0, 0, [
  contact(0, 26, 116, '#1c1440', 0.7),
  form(
    box(-110, 8, 220, 18, 4),
    gold,
    line(
      each(9, i => `M${i * 28 - 122} 30l18 -26`),
      '#3a2c50',
      10,
    ),
    { by: [0, -4] },
  ),
  flat(poly([-98, -30, 98, -30, 110, 10, -110, 10], 5), '#b4bee0'),
  contact(0, -4, 92),
]);

/**
 * The ends lie under the plinths, which are drawn later.
 */
const cables = each(
  [
    'M-222 -206Q-120 -90 -150 -20T-200 110',
    'M222 -206Q130 -110 170 -30T220 110',
    'M-254 120Q-380 220 -330 300T-250 450',
    'M254 120Q390 230 340 310T250 450',
  ],
  (d, i) => rod(d, i % 3 ? red : '#2c3468', 6),
);

/**
 * The bulb comes before the shade, which hides the part of it above -470.
 */
const lamp = (x: number) =>
  line(`M${x} -704V-500`, '#241a48', 4) +
  dot(x, -468, 13, '#fffbe0') +
  form(`M${x - 38} -470Q${x - 34} -506 ${x} -506Q${x + 34} -506 ${x + 38} -470Z`, '#2f9a7c');

const stores = [
  stand(-452, -170, crate()) + stand(446, -180, sack()),
  each(
    [
      [-448, 250, red],
      [450, 270, teal],
    ] as const,
    ([x, y, colour]) => contact(x, y, 44) + at(x, y, barrel(0, 0, colour), 0, 2.4),
  ),
].join('');

/** A belt that runs across the foreground, with what the machines have made. */
const belt = [
  each([-400, -200, 200, 400], x => contact(x, 790, 50) + form(box(x - 16, 690, 32, 100, 4), iron)),
  form(
    box(-side, 618, 2 * side, 50),
    '#3a3460',
    line(
      each(26, i => `M${i * 40 - 500} 620l${(i - 12.5) * 0.8} 46`),
      '#57508a',
      4,
    ),
  ),
  form(
    box(-side, 664, 2 * side, 46),
    teal,
    each(17, i => part(oval(i * 60 - 480, 686, 14), steel) + dot(i * 60 - 480, 686, 4, iron)),
  ),
  each(
    [
      [-430, props.parcel],
      [-290, at(-4, 44, props.gift, 0, 1.3)],
      [290, props.parcel],
      [440, props.parcel],
    ] as const,
    ([x, ware]) => contact(x, 650, 46) + at(x, 614, ware),
  ),
].join('');

/**
 * Plinths come after the cables to cover their ends. The foreground is darkened before the stores
 * and the belt are drawn, so those keep their full colours. The lamps come last, so that their
 * screen glow brightens what is already there.
 */
const hall = [
  bricks,
  each(windows, x => form(arch(x, -366, 192, 270), '#e8c8a0')),
  clip(windows.map(opening), night),
  each(windows, bars),
  form(
    box(-side, skirting - 62, 2 * side, 64),
    '#2c7c80',
    line(
      each(18, i => `M${i * 60 - side} -322v52`),
      '#1c565c',
      3,
    ),
    { by: [0, -10] },
  ),
  pipes,
  roof,
  floor,
  fill(box(-side, skirting, 2 * side, 110), down([0, '#1c1440', 0.55], [1, '#1c1440', 0])),
  spot(0, 130, 400, 330, '#e890a0', 0.6) + spot(foremanAt.x, foremanAt.y - 30, 230, 150, '#ffd49a', 0.95),
  cables,
  each(places, ({ x, y, size }) => at(x, y, plinth, 0, size)),
  fill(box(-side, 480, 2 * side, bottom - 480), down([0, '#1c1440', 0], [1, '#1c1440', 0.7])),
  stores,
  at(0, -42, belt),
  each([-111, 111], x => blend('screen', spot(x, -450, 120, 120, '#ff9a3a', 0.7)) + lamp(x)),
];

const bundle = (x: number, y: number, turn: number) => at(x, y + 7, note('#2f9a5c'), turn) + at(x, y, note(), turn);
/**
 * Measured from a machine's foot: the caps lie along the cabinet's lip at -84, and the icicles
 * hang from its underside at -68.
 */
const frost = cap(-102, -84, 70, 16) + cap(40, -84, 62, 14) + icicles(-90, -68, 180, 22);

/**
 * A still is the idle pose at time 0 with the frost on top, on a sheet of 220 by 280 with the foot
 * at 110, 270. The prefab's offsets count on that foot, so change both together.
 */
export default {
  hall: backdrop(hall),
  pile: centred(
    spot(0, 4, 66, 48, lamplight, 0.75) +
      bundle(-14, 16, -8) +
      bundle(16, 6, 10) +
      bundle(-4, -12, -14) +
      at(14, 8, coin, 0, 0.36),
  ),
  ...Object.fromEntries(
    Object.entries(machines).map(([name, figure]) => [
      name,
      picture(220, 280, at(110, 270, shut(still(figure, 'idle', 0)) + frost)),
    ]),
  ),
} satisfies Pictures;
