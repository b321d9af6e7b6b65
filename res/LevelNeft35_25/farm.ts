// The farm under sleet and in the sun, and its house of mud and of brick.
import {
  at,
  box,
  cap,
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
  patch,
  poly,
  rod,
  shade,
  spot,
  star,
} from '#art/brush.ts';
import { gold, ink, white } from '#art/places/paints.ts';
import { birds, cloud } from '#art/places/sky.ts';
import { peak } from '#art/places/terrain.ts';
import { drift, harvest, icicles, wallHole } from '#art/rooms/index.ts';

/**
 * The moon stands at the same point as the sun, so farm can swap one for the other. The crescent
 * is a wide arc of radius 74 round the left side, closed by an arc of radius 62 that bows the same
 * way and cuts out the bite.
 */
const moon = at(-250, -380, [
  spot(0, 0, 130, 130, '#e4ecff', 0.45),
  form(
    'M24 -72A74 74 0 1 0 66 36A62 62 0 0 1 24 -72Z',
    '#fff0a8',
    line('M6 72l4 -14l10 -2M-20 -68l6 12l-6 8', '#b89850'),
  ),
  dot(-44, -8, 5, ink) + dot(-20, -8, 5, ink) + line('M-54 -16l12 -6M-12 -16l-12 -6M-42 22q10 -12 22 0', ink, 3),
  flat('M-50 2q-9 14 0 16q9 -2 0 -16Z', '#7fd4ff', 1.4) + patch(10, 46, 28, 22, '#d88a6a', -14),
]);
/**
 * The glow is painted first and the face last, since later strings cover earlier ones. The disc's
 * radius of 62 stays inside the 66 given to the star, so the rays keep showing round its edge.
 */
const sun = at(-250, -380, [
  spot(0, 0, 300, 300, '#fffbe0', 0.9),
  flat(star(0, 0, 12, 96, 66, 8), '#ffa82e'),
  form(oval(0, 0, 62), '#ffe04a', spot(-36, 16, 18, 13, '#ff6a4a', 0.7) + spot(36, 16, 18, 13, '#ff6a4a', 0.7)),
  line('M-34 -6q11 -14 22 0M12 -6q11 -14 22 0', ink, 4) + flat('M-17 16h34q-2 22 -17 22t-17 -22Z', '#c8402e'),
]);

/**
 * The leaf star is centred 11 above the middle of a fruit 13 high on each side, so it sits over
 * the top rim. Baskets and the sunny tree take the default colour; the sleet scene passes a duller
 * one.
 */
export const persimmon = (x: number, y: number, colour = '#ff7a1e') =>
  part(oval(x, y, 15, 13), colour) + fill(star(x, y - 11, 4, 8, 3), '#4a6a2c');
/**
 * Five open strokes without a colour or width. They can't be painted here, because the bark's tone
 * depends on the weather that farm is called with.
 */
const boughs =
  'M-296 -90Q-350 -130 -420 -220M-296 -120Q-240 -170 -200 -250M-300 -140Q-320 -210 -296 -286M-366 -156l-10 -100M-246 -178l66 4';

/**
 * The rim and the weave are derived from this tone by shading it twice, so a change here carries
 * through the whole basket.
 */
const wicker = '#e0a850';
/**
 * The point x, y is the basket's foot. The far rim and the fruit are painted before the front,
 * whose upper edge then hides the undersides of the lowest row, so the fruit looks as if it lies
 * inside. The inner x and y shadow the outer ones and are measured from the basket. The weave
 * lines fall at -46, -30 and -14, and swap dashes with gaps on the middle one so that the strands
 * seem to cross.
 */
const basket = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    [
      contact(0, 0, 56),
      part(oval(0, -62, 62, 14), shade(shade(wicker))),
      each(pairs([-14, -96, 14, -98, -30, -80, 0, -80, 30, -80, -44, -64, -15, -60, 15, -60, 44, -64]), ([x, y]) =>
        persimmon(x, y),
      ),
      form(
        'M-62 -62Q0 -40 62 -62L48 -4Q0 8 -48 -4Z',
        wicker,
        each(3, i => line(`M-62 ${i * 16 - 46}q62 20 124 0`, shade(shade(wicker)), 4, 1, i % 2 ? '10 15' : '15 10')),
      ),
    ],
    0,
    size,
  );

/**
 * Draws the same yard in either weather: isGolden gives the sunny one, false the sleet. Shared
 * shapes go through lit, which mixes each colour 0.62 of the way to a grey blue in the sleet,
 * while things that belong to one weather are chosen by a ternary, with an empty string where
 * there is nothing to add. The house isn't drawn here; hovel and cottage are separate exports.
 */
export const farm = (isGolden: boolean) => {
  /** The sleet washes the colour out of everything. */
  const lit = (colour: string) => (isGolden ? colour : mix(colour, '#6e7eae', 0.62));
  // The two skies have their own stops and don't pass through lit, so changing the mix there
  // leaves the sky as it is.
  const sky = isGolden
    ? down('#4aa4ee', '#a8dcf4', '#ffe9a0', '#ffc45c')
    : down('#343c62', '#525e88', '#8892b2', '#b8c0d0');
  // These two are dulled once, here. Later shades and mixes start from the result, so passing mud
  // or earth through lit again would grey them twice.
  const [mud, earth] = [lit('#dc9c58'), lit('#f0c078')];
  // Each entry is x, y and size, shared by both weathers. In the sleet the size is multiplied out
  // into the two extents of the cloud: 1.5 gives 105 and 30, 2.4 gives 168 and 48.
  const clouds = [
    [40, -440, 1.5],
    [370, -520, 2],
    [-400, -620, 2.2],
    [60, -720, 2.4],
  ];
  // The order is the depth: sky, hills, tree, ground, wall, then what lies in the yard. The sunny
  // fruit hangs in two rows, the second shifted 22 right and 52 down; for i = 9 the x is -440 + 36
  // + 22 = -382. The stepping stones grow and spread as they come nearer, from 36 by 11 at y 112
  // to 61 by 21 at y 587.
  return [
    fill(box(-500, -917, 1000, 1000), sky),
    each(clouds, ([x, y, size]) =>
      isGolden
        ? cloud(x, y, size)
        : form(fluff(x, y, size * 70, size * 20, 10), '#7480a8', '', { by: [0, -12], w: 0, lean: '#242c58' }),
    ),
    peak(60, -100, 330, 290, lit('#c49ad0'), lit(white)) + peak(420, -100, 300, 370, lit('#b088c8'), lit(white)),
    peak(-400, 0, 330, 340, lit('#c49ad0'), lit(white)),
    fill('M-500 -150Q-330 -190 -140 -110V80H-500Z', lit('#c8b04c')),
    line('M-500 -124q170 -30 360 36M-500 -96q170 -24 360 30', lit('#f8e08a'), 7),
    isGolden ? sun + birds(30, -530) : moon,
    isGolden
      ? each(pairs([-400, -226, -216, -226, -310, -244]), ([x, y]) => form(fluff(x, y, 70, 52, 9), '#8cb43c'))
      : '',
    rod(boughs, lit('#6a3c28'), 11) + rod('M-290 0Q-304 -70 -297 -136', lit('#6a3c28'), 30),
    isGolden
      ? each(15, i => persimmon(-440 + (i % 8) * 36 + (i >> 3) * 22, -262 + (i >> 3) * 52 + luck(i) * 30))
      : each(pairs([-214, -160, -352, -226, -290, -250]), ([x, y]) => persimmon(x, y, '#c8845c')),
    fill(box(-500, 50, 1000, 867), down(shade(earth), [0.14, earth], [1, mix(earth, '#b8603c', 0.3)])),
    form(
      'M-510 -50Q-330 -62 -140 -50V66H-510Z',
      mud,
      line('M-500 -12H-140M-500 26H-140', shade(mud), 3, 1, '60 14') +
        each(16, i => flat(oval(i * 26 - 510, 58, 15, 12), lit('#b8a49c'), 1.4)),
    ),
    each(13, i => part(box(i * 28 - 506, -70, 28, 24, 8), lit('#7a6878'))),
    each(22, i => {
      // As luck goes from 0 to 1, x covers -500 to 500 and y covers 110 to 890, which starts below
      // the foot of the wall at 66. The two calls take different arguments so that the marks don't
      // line up along a diagonal.
      const [x, y] = [luck(i + 2) * 1000 - 500, 110 + luck(i + 0.4) * 780];
      // Each mark is a pair of furrows: a long dash, then a jump of 10 right and 8 down to a short
      // one of 12.
      return line(`M${x} ${y}h${18 + luck(i) * 26}m10 8h12`, shade(earth), 3);
    }),
    each(6, i =>
      form(oval(60 + i * 20 + (i % 2) * 26, 112 + i * i * 11 + i * 40, 36 + i * 5, 11 + i * 2), lit('#fce4b4'), '', {
        by: [2, -5],
        w: 1.6,
      }),
    ),
    isGolden
      ? spot(0, 300, 420, 240, '#fff4c8', 0.6) +
        each(26, i =>
          at(
            luck(i + 9) * 960 - 480,
            110 + luck(i + 5.5) * 700,
            flat('M-11 0Q0 -10 11 0Q0 8 -11 0Z', i % 2 ? '#f0782c' : '#d8a020', 1.2),
            i * 47,
          ),
        )
      : cap(-510, -70, 370, 20) +
        each(
          [
            [-330, 130, 70],
            [330, 130, 90],
            [-90, 400, 50],
            [180, 512, 70],
            [-260, 640, 110],
          ],
          ([x, y, a]) =>
            flat(oval(x, y, a, a / 4.6), '#a8bcdc', 1.4) + line(oval(x + 8, y, a / 3, a / 14), white, 2, 0.8),
        ) +
        each(
          [
            [-420, 560, 1.6],
            [420, 590, 1.5],
            [-440, 300, 1.2],
            [200, 720, 1.8],
          ],
          ([x, y, size]) => at(x, y, drift(), 0, size),
        ),
    isGolden
      ? each(
          [
            [300, 200, 0.95],
            [222, 330, 1.15],
            [326, 446, 1.4],
            [-430, 330, 1.1],
          ],
          ([x, y, size]) => basket(x, y, size),
        )
      : '',
  ].join('');
};

/**
 * The strands and their shadows are made from this tone, shaded twice.
 */
const straw = '#a89458';
/**
 * It shares its ground shadow and wall base at y 72 with cottage, so either can stand in the same
 * spot. The ragged eave is built from right to left, x 496 down to -164, because the outline
 * arrives at the right corner; counting the other way would make it cross itself. The roof comes
 * after the walls and the prop to cover their tops, and snow and icicles come last to lie on the
 * straw.
 */
export const hovel = [
  contact(170, 72, 280),
  form('M-150 -214H510V72H-158L-146 -60Z', '#b08c68', [
    fill('M-160 -214H510v36H-160Z', '#4a3050', 0.3),
    fill('M-160 80V24q60 -22 120 4t130 -6t150 4t270 -10V80Z', '#7a5c50', 0.6),
    at(160, 26, wallHole(), 0, 0.72) + at(366, -110, wallHole(), 80, 0.8),
    line(
      'M126 -200l14 34l-20 26l22 34l-16 30l12 40M142 -106l16 -8M-10 -200l10 24l-14 16M330 -10l-20 30l16 22l-10 30',
      '#3c2c38',
      5,
    ),
  ]),
  rod('M384 84L334 -186', '#8a6a50', 13),
  form(
    `M-166 -244Q20 -226 130 -236T510 -244V-196${each(23, i => `L${496 - i * 30} ${-176 - luck(i) * 14}l-14 -16`)}Z`,
    straw,
    [
      each(44, i => line(`M${i * 15 - 160} ${-232 + luck(i) * 16}l-6 22`, shade(shade(straw)), 2)),
      fill('M6 -232l24 8l22 -10l30 10l-10 20l-28 -4l-22 10Z', '#2c2440') +
        rod('M30 -226l-4 24M58 -228l-2 20', '#96704c', 5),
    ],
  ),
  cap(300, -244, 190, 18) + cap(-50, -234, 56, 14) + icicles(-20, -186, 130, 30) + icicles(320, -186, 150, 36),
].join('');

/**
 * Mortar, tile ribs and the ridge are paled or shaded from these two, so the pair sets the
 * colouring of the roof and the wall's foot.
 */
const [tile, brick] = ['#2f7c9c', '#d8603c'];
/**
 * The brick courses start at y 6, 28 and 50, and the middle one shifts its joints by 22, half the
 * spacing of 44, to make a bond. The red posts begin at -200 and the roof, painted after them,
 * reaches down to -192, which hides their ends. The round tiles are centred on that lower edge at
 * -191, so they have to follow the roof.
 */
export const cottage = [
  contact(170, 72, 280),
  form(box(-154, -214, 664, 286), '#fff6e4', [
    fill(box(-160, 6, 680, 70), brick),
    each(
      3,
      i =>
        line(`M-160 ${6 + i * 22}H510`, pale(brick, 0.6), 2) +
        each(16, k => line(`M${k * 44 - 150 + (i % 2) * 22} ${6 + i * 22}v22`, pale(brick, 0.6), 2)),
    ),
    fill(box(-160, -214, 680, 48), '#b8603c', 0.22),
  ]),
  each([-162, 386], x => form(box(x, -200, 20, 274, 3), '#c8382e')),
  form(
    poly([-160, -244, 510, -244, 510, -192, -186, -192], 6),
    tile,
    each(27, i => line(`M${i * 26 - 160} -240l-12 46`, pale(tile), 4)),
  ),
  each(27, i => part(oval(i * 26 - 174, -191, 11), tile, dot(i * 26 - 174, -191, 3.4, gold))),
  rod('M510 -243H-156q-20 0 -26 -22', shade(tile), 9),
  at(136, -176, harvest('#f0463a', 9)) + at(362, -176, harvest('#ffc02e', 12)),
].join('');
