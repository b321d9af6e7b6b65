// The building site, from the sky to the grass in front. The sun stands to the right.
import {
  at,
  box,
  contact,
  dot,
  down,
  each,
  fill,
  flat,
  fluff,
  form,
  line,
  luck,
  mix,
  oval,
  pairs,
  pale,
  part,
  poly,
  rod,
  spot,
} from '#art/brush.ts';
import { lantern } from '#art/places/props.ts';
import { birds, cloud, sun } from '#art/places/sky.ts';
import { brick, bricks, things, timber } from '../../assets/LevelPirn1/parts/LevelPirn1_46.ts';

const [stone, bamboo, straw, tiles] = ['#c9ab8c', '#cdb84a', '#d9a85a', '#3f6c7c'];

/**
 * The sky stops at y -85, while the ground begins at 70. The hills, which reach down to 100, have
 * to cover the strip between them.
 */
const sky = [
  fill(box(-426, -1045, 852, 960), down([0, '#2f84dc'], [0.55, '#5ab4f0'], [0.78, '#b4e4f6'], [1, '#fff4d0'])),
  sun(240, -620, 42),
  cloud(-290, -600, 1.2) + cloud(60, -860, 1.1) + cloud(370, -560, 0.9) + cloud(-330, -950),
  birds(10, -560),
];

/**
 * crest must start at x -440 and end at x 440, because the path drops straight from its last point
 * to y 100 and returns to -440. That foot lies below the top of the ground at 70 and so stays
 * hidden.
 */
const hill = (crest: string, colour: string) =>
  form(`${crest}V100H-440Z`, colour, '', { by: [26, -6], w: 0, lean: '#1f6a78' });
/** The finished wall, far away. */
const ridge = 'M-430 -292Q-380 -350 -330 -322T-210 -290T-80 -322T30 -262T130 -240';
/**
 * x, y is a point near the foot, 8 above the lower edge. The three teeth and two gaps take 7, 5,
 * 6, 5 and 7, which is the full width of 30.
 */
const beacon = (x: number, y: number) =>
  at(
    x,
    y,
    fill('M-15 8V-26h7v5h5v-5h6v5h5v-5h7V8Z', '#f4e2c0') +
      fill(box(-15, -21, 9, 29), '#c9b498') +
      fill(box(-2, -13, 7, 11, 3), '#7a7488'),
  );
/**
 * Painted from the farthest to the nearest. Swapping the M of the ridge for an L joins it to the
 * crest, so the second hill follows exactly the line on which the wall is then drawn. The wall is
 * that same line three times: a wide dark one 5 lower for its side, the pale wall, and a dashed
 * one 7 higher for its teeth.
 */
const hills = [
  hill(
    'M-440 -330Q-390 -420 -330 -370T-200 -350Q-120 -380 -60 -370Q30 -470 100 -400T260 -400Q360 -500 440 -410',
    '#8fcfc0',
  ),
  hill(`M-440 -280${ridge.replace('M', 'L')}Q300 -380 440 -330`, '#5cb878'),
  at(0, 5, line(ridge, '#b8a488', 15)) + line(ridge, '#f4e2c0', 9) + at(0, -7, line(ridge, '#f4e2c0', 5, 1, '2 9')),
  beacon(-366, -332) + beacon(-122, -326),
  hill('M-440 -220Q-330 -270 -220 -226T10 -220T440 -250', '#3f9e5c'),
  each(14, i => fill(fluff(i * 64 - 420, -196 - luck(i) * 26, 34, 22, 8), i % 2 ? '#2c8454' : '#58b45c')),
];

/** Courses of stone that fill an outline. */
const masonry = (d: string, colour: string, [left, top, columns, rows]: number[]) =>
  form(
    d,
    mix(colour, '#5c4050', 0.32),
    each(columns * rows, i => {
      // Stones are counted row by row: with 12 columns, i = 13 is the second stone of row 1.
      const row = Math.floor(i / columns);
      // Each cell is 54 by 27 and the stone 51 by 24, which leaves joints of 3 in the darker
      // ground colour. Odd rows move half a stone to the left. For the wall, i = 13 lands at -438
      // + 54 - 27 = -411, -180 + 27 = -153. Columns and rows must be enough to reach past the
      // outline, or bare ground shows at its edge.
      const block = box(left + (i % columns) * 54 - (row % 2) * 27, top + row * 27, 51, 24, 4);
      // The second seed keeps the strength of the tint, at most 0.3, apart from the choice between
      // light and dark.
      return fill(block, mix(colour, luck(i) > 0.5 ? '#fff0d0' : '#96808c', luck(i + 0.4) * 0.3));
    }),
    { by: [16, -8] },
  );
/**
 * Each tooth is 40 wide in a step of 58, leaving gaps of 18, and reaches 4 below top so that it
 * joins the wall. For example, left 16 with count 2 gives teeth from 16 to 56 and from 74 to 114.
 */
const battlements = (left: number, top: number, count: number, colour: string) =>
  each(count, i =>
    form(box(left + i * 58, top - 30, 40, 34, 3), colour, flat(box(left + i * 58 + 16, top - 18, 8, 10), '#6a5060', 1)),
  );

/** At the left it is still being laid. */
const wall = [
  masonry('M-440 80V-100H-330V-127H-222V-154H-168V-181H140V80Z', stone, [-438, -180, 12, 10]),
  battlements(16, -181, 2, stone),
  fill('M130 -181H84L54 80H130Z', '#4a2c58', 0.22),
  brick(-220, -175) + brick(-426, -121),
];

const eaves = 'M112 -424Q160 -420 190 -478H340Q370 -420 418 -424Q408 -398 380 -398H150Q122 -398 112 -424Z';
/**
 * The battlements go over the upper room but under the masonry, and the sill from y -310 to -295
 * then hides the seam. The gateway is an arch of radius 87 around 245, -20, with nine joints
 * turned from -90 to 90 degrees. The gate uses the same centre with radius 71, so a ring of 16
 * stays visible around it.
 */
const tower = [
  form(
    box(170, -404, 190, 90),
    '#f0d8a8',
    each(
      [196, 246, 296],
      x => flat(box(x, -388, 38, 44, 2), '#6a3440') + line(`M${x + 13} -388v44m12 0v-44M${x} -372h38`, '#d89858', 2),
    ),
  ),
  each([174, 356], x => rod(`M${x} -400v80`, '#c83c30', 12)),
  form(
    eaves,
    tiles,
    each(13, i => line(`M${193 + i * 12} -478L${133 + i * 22} -398`, pale(tiles), 3)),
  ),
  rod('M176 -494Q180 -480 196 -480H334Q350 -480 354 -494', '#2f5464', 9),
  battlements(130, -304, 5, pale(stone, 0.2)),
  masonry('M136 -304H400L424 92H116Z', pale(stone, 0.2), [110, -302, 7, 15]),
  part(box(126, -310, 284, 15, 3), '#e6d0b0'),
  form('M178 -176v-46a22 22 0 0 1 44 0v46Z', '#4a3048') + part(box(170, -178, 60, 10, 2), '#e6d0b0'),
  form(
    'M158 90V-20a87 87 0 0 1 174 0V90Z',
    '#a08c88',
    each(9, i => at(245, -20, line('M0 -70v-20', '#6a5060'), i * 22.5 - 90)),
  ),
  lantern(152, -104, 1.2) + lantern(340, -104, 1.2),
  line('M386 -190q14 0 12 24l2 60', '#f6f8ff', 5),
];

/**
 * The studs stand in four columns and four rows, from y -36 to 66. The columns mirror each other
 * about x 245 and leave the middle free for the seam and the lock.
 */
export const gate = form('M174 86V-20a71 71 0 0 1 142 0V86Z', '#b8402f', [
  line('M245 -92V86', '#6a2028', 4),
  each(16, i => flat(oval([188, 206, 284, 302][i % 4], (i >> 2) * 34 - 36, 4.5), '#ffc83d', 1.2)),
]);

/**
 * The same path is drawn again with dashes of 0.1 and gaps of 44, which leaves short marks like
 * the joints of a cane. They are a little wider than the pole so that they stand out at its sides.
 */
const pole = (d: string) => rod(d, bamboo, 9) + line(d, '#7c7a28', 10, 0.7, '0.1 44');
const knot = (x: number, y: number) => line(`M${x - 7} ${y - 7}l14 14m0 -14l-14 14`, '#7a4028', 4);
/**
 * The knots sit where the uprights at x -404 and -150 cross the rails at y -150, -58 and 30. Those
 * numbers also stand in the paths, so both must change together. The bricks rest at y -78, the top
 * of the plank.
 */
const scaffold = [
  pole('M-404 90L-150 -60') + pole('M-404 100V-250M-150 104V-232') + pole('M-430 -58H-130M-430 30H-130M-430 -150H-136'),
  each([-404, -150], x => each([-150, -58, 30], y => knot(x, y))),
  form(box(-424, -78, 290, 15, 3), timber),
  at(-196, -78, bricks(2, 2), 0, 0.8),
];

/**
 * x, y is where the basket stands. The load goes in before the front, which hides its lower part,
 * and the rim goes over both. The staves span 90 at the top and 70 at the bottom to follow the
 * taper.
 */
const basket = (x: number, y: number, size: number, load: string) =>
  at(
    x,
    y,
    [
      contact(0, 0, 52),
      at(0, -50, load),
      form(
        'M-52 -58H52L40 0Q0 8 -40 0Z',
        straw,
        line('M-52 -40H52M-52 -20H52', timber, 3) +
          each(6, i => line(`M${i * 18 - 45} -58L${i * 14 - 35} 4`, timber, 2)),
      ),
      rod('M-52 -58H52', straw, 8),
    ],
    0,
    size,
  );
/**
 * One zigzag stroke whose low points lie at y, so y is where the grass meets the soil.
 */
const tuft = (x: number, y: number) => line(`M${x - 9} ${y - 12}l7 12l2 -18l3 18l8 -13`, '#6aa03c', 3.4);
const bush = (x: number, y: number, r: number, colour: string) =>
  form(fluff(x, y, r, r * 0.66, 11), colour, '', { by: [10, -14] });
/**
 * Three logs below and two above, in their gaps. The step of 56 is twice the radius of 28 used in
 * yard, so neighbours in a row just touch.
 */
const logEnds = pairs([0, 0, 56, 0, 112, 0, 28, -46, 84, -46]);

/**
 * Later layers cover earlier ones, so the scattered pebbles and grass may also fall on the path.
 */
const ground = [
  fill(box(-426, 70, 852, 975), down('#f0d498', '#e0b070', '#c89058')),
  fill('M-426 70H426V104H110L80 122H-426Z', '#7a4868', 0.22),
  spot(40, 380, 420, 230, '#fff0c4', 0.6),
  each(
    [
      [-440, 200, 150, 40],
      [440, 180, 130, 46],
      [-420, 570, 230, 54],
      [420, 570, 190, 50],
    ],
    ([x, y, a, b]) => fill(fluff(x, y, a, b, 18), '#a4c45c', 0.85),
  ),
  // flagstones lead to the gate
  each(16, i => {
    // Two slabs make a row, so 16 slabs give rows 0 to 7.
    const row = i >> 1;
    // Slabs grow from 0.62 at the gate to 1.25 at the near end, which gives the path its
    // perspective.
    const size = 0.62 + row * 0.09;
    const slab = form(box(-40, -15, 80, 30, 13), '#dcb888', '', { by: [2, -5], w: 0 });
    // The squared terms bend the path to the left and widen the steps as it comes nearer. Row 0 is
    // centred at 246, 116, right by the gate, and row 7 at about -40, 571. The sideways offset is
    // scaled as well, so the gap within a pair grows with the slabs.
    return at(
      246 - row * row * 2.4 - row * 24 + (i % 2 ? 44 : -44) * size,
      116 + row * (30 + row * 5),
      slab,
      luck(i) * 8 - 4,
      size,
    );
  }),
  each(60, i => {
    const [x, y] = [luck(i) * 830 - 415, 130 + luck(i + 0.5) * 800];
    // Every third mark is grass and the others are pebbles.
    return i % 3 ? fill(oval(x, y, 4 + luck(i + 0.2) * 8, 3.4), '#a8784c', 0.5) : tuft(x, y);
  }),
];

/**
 * The bricks come before the tray, whose side hides their lower part. Each of the four spokes
 * crosses the whole wheel, so turns of 45 degrees give eight arms, and the hub covers the
 * crossing.
 */
const barrow = [
  contact(0, 0, 120),
  rod('M-60 -56L150 -92M90 -80L100 -4', timber, 10),
  at(-4, -96, bricks(3, 2), -8),
  form(poly([-86, -100, 84, -124, 70, -70, -66, -48], 4), '#c98a50', line('M-80 -76L80 -98', timber, 3)),
  line(oval(-50, -40, 36), '#5f3c27', 14) + line(oval(-50, -40, 36), timber, 9),
  each(4, i => at(-50, -40, line('M-32 0H32', '#7a4c2c', 5), i * 45)) + dot(-50, -40, 9, '#5f3c27'),
];
/**
 * The bushes come last as a frame along the bottom: the middle one is centred at y 980 and the
 * outer ones rise to 878.
 */
const yard = [
  at(-290, 730, contact(0, 0, 110) + bricks(4, 4), 0, 1.15),
  basket(-196, 280, 0.8, bricks(2, 2)),
  at(400, 300, contact(0, 0, 80) + bricks(4, 4), 0, 0.9),
  at(10, 770, barrow),
  at(300, 690, [
    contact(56, 24, 110),
    each(logEnds, ([x, y]) => part(oval(x, y, 28), '#e8bc7c', line(oval(x, y, 17) + oval(x, y, 7), timber, 2))),
  ]),
  basket(250, 860, 1.2, bricks(2, 2)),
  each(7, i => bush(i * 140 - 420, 980 - Math.abs(i - 3) * 34, 110, i % 2 ? '#3f9e5c' : '#2c8454')),
];

/**
 * Listed from back to front, with the ground before the wall and tower so that their feet stand on
 * it. flat() removes one level of nesting, since some entries are lists and others single
 * drawings, and lets the thumbnail spread the result next to its own pieces.
 */
export const site = [
  sky,
  hills,
  ground,
  wall,
  tower,
  scaffold,
  at(326, -194, things.cooler),
  at(80, -284, things.camera),
  contact(72, 120, 26) + rod('M72 116V0', '#6c7898', 9) + at(72, -52, things.lights),
  contact(364, 98, 30) + at(366, 44, things.extinguisher),
  yard,
].flat();

/** A block that the mason has left half dressed. */
export const block = [
  contact(94, 516, 66),
  form(
    'M32 466L58 446H152L158 496L134 520H36Z',
    '#b4aab4',
    fill('M32 466L58 446H152L132 466Z', '#e4dce0') +
      line('M132 466l2 54M52 484l12 10m10 -14l12 10m10 -8l12 10', '#7c6c84'),
    { by: [8, -5] },
  ),
  rod('M76 456L118 446', timber, 6) + at(124, 444, part(box(-11, -17, 22, 32, 6), '#c98a50'), -14),
];
