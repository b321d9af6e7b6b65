// What stands and hangs in the attic, before and after.
import {
  at,
  box,
  contact,
  dot,
  each,
  fill,
  flat,
  fluff,
  form,
  line,
  luck,
  oval,
  part,
  patch,
  rod,
  shade,
  sparkle,
} from '#art/brush.ts';
import { blossom } from '#art/people/hair.ts';
import { plank } from '#art/rooms/index.ts';
import { note, stack } from '#art/things/money.ts';
import { bone, cream, dish, mint, peach, workCap, yuan } from '../../assets/LevelPirn1/parts/LevelOxlo81_123.ts';
import { potPlant } from './attic.ts';

/** The middle of a step, from the lowest. */
const step = (i: number) => [52 + i * 24, -22 - i * 38] as const;

/**
 * Steps 0, 1, 4 and 5 of step(i) are still in place, so the lowest sits at (52, -22) and the
 * highest at (172, -212). Steps 2 and 3, due at (100, -98) and (124, -136), are left out, and two
 * sharply turned planks lie by that gap instead.
 */
export const oldStairs = [
  contact(56, 0, 52),
  rod('M84 -8L216 -222', '#a88460', 11),
  at(256, -226, plank(170, 20, '#c8a078'), 3),
  each([0, 1, 4, 5], i => at(...step(i), plank(86, 17, '#e0bc8c'), luck(i + 3) * 20 - 10)),
  at(84, -84, plank(44, 16, '#e0bc8c'), 48) + at(128, -84, plank(40, 16, '#e0bc8c'), 130),
  rod('M14 2L62 -84M78 -112L148 -226', '#c8a078', 11),
  line('M70 -112l16 6M74 -120l16 6M78 -128l16 6', '#fff0d4', 4),
  at(140, -2, plank(70, 15, '#e0bc8c'), -8),
];
/**
 * Six moves of 38 up and 28 along take the outline from (10, -2) to (178, -230), and H236 adds the
 * landing. The last tread is 104 wide instead of 40 to cover that landing; its top is at -236,
 * which is where the plant stands. Outline, treads and posts repeat the same 28 and 38, and the
 * handrail has that slope too, so these numbers must change together.
 */
export const newStairs = [
  contact(110, -4, 100),
  form(`M10 -2${each(6, () => 'v-38h28')}H236V-2Z`, cream, [
    each(
      [
        [86, -76, '#f0788c'],
        [160, -76, '#ffd45e'],
        [160, -146, peach],
      ] as const,
      ([x, y, colour]) => flat(box(x, y, 64, 60, 5), colour) + flat(oval(x + 32, y + 30, 5), '#ffffff', 1),
    ),
  ]),
  each(
    6,
    i =>
      rod(`M${20 + i * 28} ${-44 - i * 38}v-50`, '#ffffff', 4) +
      part(box(4 + i * 28, -46 - i * 38, i < 5 ? 40 : 104, 12, 5), '#e09a58'),
  ),
  rod('M12 -84L164 -290', '#38b09c', 8),
  potPlant(210, -236, 0.44),
];

const red = '#f0282c';
/**
 * A drip's dot hangs at y + long, so the first drip starts at 30 and ends at 74. The seven
 * splashes sit 0.9 radians apart on an 84 by 74 ellipse, 5.4 radians in all, a little short of a
 * full turn.
 */
export const oldPaint = at(-24, -372, [
  line('M-54 -34C-20 -84 74 -60 66 4C58 66 -64 66 -66 0Q-66 -22 -44 -46', red, 13),
  yuan(0, 2, 2.8, red),
  each(
    [
      [-52, 30, 44],
      [-22, 48, 46],
      [20, 48, 26],
      [52, 28, 58],
    ],
    ([x, y, long]) => line(`M${x} ${y}v${long}`, red, 6) + dot(x, y + long, 5.5, red),
  ),
  each(7, i => dot(Math.cos(i * 0.9 + 3) * 84, Math.sin(i * 0.9 + 3) * 74, 3 + luck(i) * 4, red)),
]);
/**
 * The three stems start from (0, 30), below the vase's rim at 16. The vase has to come last,
 * because it hides where they meet.
 */
export const newPaint = at(-24, -366, [
  line('M-40 -66L0 -92L40 -66', '#a87850', 3),
  form(box(-72, -68, 144, 140, 8), '#ffd45e', flat(box(-59, -55, 118, 114, 3), '#d4f4e8', 1.4)),
  each(
    [
      [-28, -18, '#f0566c'],
      [28, -12, '#ff9a4c'],
      [0, -30, '#f0788c'],
    ] as const,
    ([x, y, colour]) => line(`M0 30L${x} ${y}`, '#3fa868', 3.4) + blossom(x, y, 15, colour),
  ),
  part('M-14 16H14Q26 44 12 54H-12Q-26 44 -14 16Z', '#5c9ce0'),
]);

/**
 * Coordinates here are the scene's own, not local ones, so callers must give onBack and onSeat in
 * the same system. Paint order builds the depth: back, base, seats, then arms over the seats'
 * outer ends. The seats overlap by 2, as 96 + 156 is 252 and the second starts at 250. The test x
 * < 100 picks the left one to carry onSeat.
 */
const couch = (colour: string, onBack: string, onSeat: string) =>
  contact(250, 272, 170) +
  form(box(84, 62, 360, 150, 44), colour, line('M240 70V200', shade(colour), 3) + onBack) +
  form(box(76, 214, 376, 46, 12), shade(colour)) +
  each([96, 250], x => form(box(x, 176, 156, 52, 20), colour, x < 100 ? onSeat : '')) +
  each([52, 404], x => form(box(x, 134, 56, 126, 26), colour));
/**
 * The spring is four relative loops, each ending 4 to the right and 16 higher, so it climbs from
 * (148, 194) to (164, 130). The two blocks come before the couch, whose base covers the top of the
 * upper one.
 */
export const oldSofa = [
  part(box(70, 254, 50, 12, 2), '#5c8ad0') + part(box(64, 266, 58, 12, 2), '#e0905a'),
  couch(
    '#d8804c',
    patch(126, 104, 44, 40, '#7a8ec4', -10) +
      line('M172 128l40 -28M176 114l10 14M188 106l10 14M200 98l10 14', '#4a2c3c', 3),
    fill(oval(150, 194, 26, 10), '#4a2c3c'),
  ),
  patch(80, 214, 34, 38, '#e8c874', 6) +
    flat(fluff(74, 140, 18, 11, 6), '#ffffff', 1.2) +
    flat(fluff(176, 190, 16, 9, 6), '#ffffff', 1.2),
  rod(`M148 194${each(4, () => 'c30 -2 28 -22 2 -20c-22 2 -18 12 2 4')}`, '#e4ecfa', 3),
];
/**
 * The buttons fill two rows of four: i % 4 gives the column and i >> 2 the row, so button 5 lands
 * at (202, 144).
 */
export const newSofa = [
  rod('M90 256l-6 20M420 256l6 20', '#c8844c', 10),
  couch(
    '#ff8c84',
    each(8, i => dot(124 + (i % 4) * 78, 104 + (i >> 2) * 40, 4, shade('#ff8c84'))),
    '',
  ),
  each(
    [
      [146, mint, -12],
      [350, '#ffd45e', 10],
    ] as const,
    ([x, colour, turn]) =>
      at(
        x,
        150,
        form('M-38 -36Q0 -28 38 -36Q30 0 38 36Q0 28 -38 36Q-30 0 -38 -36Z', colour, blossom(0, 0, 13, '#ffffff')),
        turn,
      ),
  ),
];

export const litter = [
  at(
    318,
    300,
    part('M-22 -38H22L17 0H-17Z', cream, line('M-22 -22H22', '#e0483c', 9)) + rod('M2 -38L24 -58', '#e8c874', 2.4),
  ),
  at(250, 302, part(box(-20, -11, 40, 22, 5), '#5c8ad0', line('M-6 -11v22', '#ffffff', 7)), -14),
];

/**
 * Both burrows use this doorway, which keeps the opening in one place when the front changes. It
 * is 68 wide, centred on x 326, and its top is at 432.
 */
const arch = 'M292 512V470a34 38 0 0 1 68 0V512Z';
/** Its sign says it without words: one note in, a heap out. */
const offer = at(
  330,
  366,
  [
    part(box(-62, -34, 104, 78, 8), '#fffbe8'),
    at(-38, -14, note(), 0, 0.44) + line('M-44 6q0 18 16 18m-7 -7l8 7l-8 7', '#e0342c', 4),
    each(4, i => at(10, 26 - i * 11, note(), luck(i) * 16 - 8, 0.6)),
    sparkle(32, -24, 10, '#ffc02e'),
  ],
  -4,
);
export const oldBurrow = [
  contact(360, 512, 90),
  form(box(272, 400, 180, 114, 4), '#c8965c', fill(box(380, 400, 24, 44), '#f0d8a8')),
  flat(arch, '#3a2438') + at(316, 496, note(), -24, 0.5) + at(342, 502, note(), 10, 0.5),
  offer,
];
/**
 * The stripes fan out because the lower end shifts by i * 5 - 10, from -10 on the first to 10 on
 * the last. The awning ends at 418, clear of the doorway's top at 432, and the coin shares the
 * doorway's centre at 326.
 */
export const newBurrow = [
  contact(360, 512, 90),
  form(box(272, 400, 180, 114, 4), cream),
  flat(arch, '#ffd45e') + at(326, 494, stack, 0, 0.5),
  form(
    'M258 418L286 362H440L466 418Z',
    '#f0566c',
    each(5, i => fill(`M${298 + i * 34} 362h16l${i * 5 - 10} 56h-20Z`, '#ffffff')),
  ),
  part(oval(326, 352, 24), '#ffc83d') + yuan(326, 352, 1, '#b86a14'),
];

export const dogBed = [
  form(oval(44, 476, 98, 32), '#f0788c', flat(oval(44, 468, 80, 20), cream)),
  at(-92, 500, dish('#ffd45e', flat(fluff(0, -30, 26, 11, 9), '#b0683c') + at(0, -42, bone, -20, 0.8))),
];

export const receipt = at(
  -330,
  -256,
  [
    form(box(-37, -66, 74, 130, 5), '#ffffff'),
    flat(oval(0, 20, 27), '#3fbf8c') + line('M-13 20l9 11l17 -21', '#ffffff', 6),
    dot(0, -62, 5, '#ffc83d'),
  ],
  -2,
);

/** The creditor needs a hand: a cap is on offer. */
export const wanted = [
  line('M-250 -408L-201 -424L-152 -408', '#5a3c48', 2.4),
  part(box(-280, -408, 158, 62, 8), '#fffbe8'),
  at(-246, -377, workCap, 0, 0.9),
];

export const suitcase = at(52, 70, [
  contact(0, 0, 48),
  line('M-14 -62v-12h28v12', '#5a3a2b', 6),
  form(box(-46, -64, 92, 64, 9), '#5c8ad0', line('M-24 -64V0M24 -64V0', '#ffd45e', 6)),
]);

export const tag = at(
  0,
  0,
  [
    form('M-46 0L-24 -27H36Q44 -27 44 -19V19Q44 27 36 27H-24Z', '#ffd83d', dot(-28, 0, 5, '#8a5a1c'), { by: [3, -4] }),
    yuan(12, 0, 1.4, '#d8302c'),
  ],
  -16,
);

/**
 * Head and body are two closed shapes in one path string, so vacancy can use the same outline
 * twice, once as a pale fill and once as a dashed line. The head's top is at -246, the height at
 * which the cap is placed.
 */
const ghost = `${oval(-52, -196, 46, 50)}M-76 -146H-28Q-6 -140 -4 -60H-18V24H-46V-36H-58V24H-86V-60H-100Q-98 -140 -76 -146Z`;
/**
 * The arrowhead is written in relative moves from the curve's end at (40, -96), so it follows if
 * that end is moved. Its tip falls at (38, -95).
 */
const wayToDoor = 'M200 -24Q120 -130 40 -96m26 -22l-28 23l32 12';
/** The place of the man who is wanted, and the way there from the sofa. */
export const vacancy = [
  at(22, 0, fill(ghost, '#ffffff', 0.45) + line(ghost, '#ffffff', 5, 1, '11 11')),
  at(-34, -246, workCap, 0, -1.6),
  rod(wayToDoor, '#ffd83d', 9),
];
