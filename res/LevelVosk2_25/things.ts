// What shows the wealth of office 19, each followed by what stands in for it.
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
  oval,
  pairs,
  pale,
  part,
  patch,
  rod,
  shade,
  sparkle,
  spot,
} from '#art/brush.ts';
import { bowl, firewood, kettle, plank, rust } from '#art/rooms/index.ts';
import { carp } from '#art/things/fish.ts';
import { kingCrab } from '#art/things/goods.ts';
import { coin, ingot, note } from '#art/things/money.ts';
import { appleCore, bananaPeel } from '#art/things/plants.ts';
import { brass, onyx, rays } from '../../assets/LevelPirn1/parts/LevelVosk2_25.ts';

/**
 * Draws the furnishings of a rich living room and, after most of them, a shabby counterpart placed
 * at the same spot or close to it, so that one can replace the other. Rich pieces carry brass and
 * sparkles, poor ones patches, rust and bricks. Numbers inside a piece count from its own origin,
 * and what comes later in a list covers what came before. Everything is built once on loading, so
 * the small helpers stand before the pieces that call them.
 */
const [velvet, ivory, tin, rubber, straw] = ['#f0788c', '#fffaf0', '#9aa8b8', '#443c58', '#e8c874'];
/** An icon, by its middle. */
const icon = (x: number, y: number, drawing: string, scale: number, turn = 0) =>
  at(x, y, at(-48, -48, drawing), turn, scale);
/**
 * `y` is the foot of the pile and bricks go up from it by 18 each: two from y 0 reach -36, the odd
 * one pushed 5 to the right.
 */
const bricks = (x: number, y: number, count: number, wide = 44) =>
  each(count, i => part(box(x + (i % 2) * 5, y - (i + 1) * 18, wide, 18, 3), '#c4745a'));

/**
 * The back is a fan of seven lobes, drawn from the outside in so that the middle one ends on top.
 * The outermost stand 51 from the centre, turned 42 degrees and 15 shorter in reach. They all
 * pivot at y -34, behind the seat, which is drawn next and hides their lower ends.
 */
export const sofa = at(-6, -98, [
  contact(0, -2, 108),
  rod('M-92 -2v-16M92 -2v-16', brass, 7),
  each([-3, 3, -2, 2, -1, 1, 0], i =>
    at(i * 17, -34, form(box(-22, -112 + Math.abs(i) * 5, 44, 104, 22), velvet), i * 14),
  ),
  form(
    box(-104, -58, 208, 44, 14),
    pale(velvet, 0.2),
    line('M0 -58v28M-104 -30H104', shade(velvet), 2.4) + line('M-104 -18H104', brass, 6),
  ),
  each([-124, 94], x => form(box(x, -82, 30, 68, 14), velvet, dot(x + 15, -68, 5, brass))),
  at(-60, -72, part(box(-21, -19, 42, 38, 9), brass), -12) + at(62, -72, part(box(-21, -19, 42, 38, 9), ivory), 12),
  sparkle(96, -130, 13),
]);
/**
 * The order is the build of the bed: bricks, straw, the plank along its front edge, and the
 * blanket hanging over both.
 */
export const pallet = at(-6, -98, [
  contact(0, -2, 108) + bricks(-104, 0, 2) + bricks(56, 0, 2),
  form(
    'M-118 -50L-100 -88H104L118 -50Z',
    straw,
    each(30, i => line(`M${luck(i) * 200 - 110} ${-84 + luck(i + 9) * 32}l18 ${luck(i + 5) * 10 - 5}`, '#a8823c', 2)),
  ),
  at(0, -44, plank(244, 20, '#d8b484'), 1),
  form(
    'M-20 -92Q30 -112 92 -94L104 -30l-18 -8l-14 14l-18 -12l-20 12l-16 -12l-24 8Z',
    '#7f9a94',
    patch(24, -72, 32, 28, '#e0905a', -8) + patch(72, -56, 26, 22, '#c86060', 10),
  ),
  at(-72, -74, bricks(-24, 0, 1, 50), -6),
]);

/**
 * Discs of radius 31, 22, 15 and 4 share one centre, so the largest has to come first.
 */
const wheel = (x: number, y: number) =>
  part(oval(x, y, 31), rubber) + dot(x, y, 22, ivory) + part(oval(x, y, 15), brass) + dot(x, y, 4, onyx);
/**
 * The body covers the foot of the seat and of the windscreen, which are therefore drawn before it.
 * Each mudguard is followed at once by its wheel, whose centre at -29 and radius of 31 put it on
 * the ground line.
 */
export const roadster = at(-212, 500, [
  contact(0, 0, 128),
  part(box(-76, -130, 30, 50, 12), '#f4dcb0') + rod('M-6 -96l-10 -26m-8 6l16 -10', onyx, 4),
  part('M6 -92L-2 -142L14 -140L48 -92Z', '#bfeaff', line('M12 -126l12 26', '#ffffff', 4)) +
    rod('M48 -94L14 -141', brass, 3),
  form('M-150 -34Q-156 -84 -108 -98H-66Q-56 -82 -30 -84T8 -98H110Q140 -96 146 -70L148 -28H-140Z', '#e8343c', [
    line('M-140 -74H146', brass, 4) + line('M-56 -84V-34H14V-94', '#8a2030', 2.4) + rod('M-46 -62h14', brass, 3),
    line('M24 -88H104', '#ffd0c0', 4) + line('M28 -62v16m11 -16v16', '#8a2030', 3),
  ]),
  each([-92, 92], x => form(`M${x - 58} -22Q${x - 40} -78 ${x} -76T${x + 50} -22Z`, '#c82434') + wheel(x, -29)),
  rod('M-44 -22H36M140 -26h16M-156 -28h12', brass, 6),
  part(oval(142, -82, 10, 14), '#fff6bd') + flat('M112 -98l-6 -20l20 8l-6 12Z', brass),
  sparkle(72, -112, 14) + sparkle(-128, -108, 11),
]);
/**
 * Takes `y` before `x`, the reverse of `wheel`. The side wall and the top disc share the half
 * width of 66, so the disc closes the wall without a step.
 */
const flatTyre = (y: number, x: number) =>
  form(
    `M${x - 66} ${y - 30}v18a66 20 0 0 0 132 0v-18Z`,
    rubber,
    line(`M${x - 62} ${y - 10}q62 26 124 0`, '#7a7090', 9, 1, '1 15'),
  ) +
  flat(oval(x, y - 30, 66, 20), pale(rubber, 0.15)) +
  fill(oval(x, y - 29, 36, 10), '#221a30');
/**
 * Tyres lie 30 apart and are stacked from the bottom up, the upper one hiding most of the lower
 * one's hole. The standing tyre is a ring stroked 34 wide and again 29 wide, which leaves a dark
 * edge of 2.5 on both sides.
 */
export const tyres = at(-222, 496, [
  contact(0, 0, 120) + flatTyre(-4, -56) + flatTyre(-34, -48),
  at(
    68,
    -60,
    [
      line(oval(0, 0, 46), '#221a30', 34) +
        line(oval(0, 0, 46), rubber, 29) +
        line(oval(0, 0, 54), '#7a7090', 7, 1, '1 15'),
      patch(26, -36, 28, 20, '#e0905a', 36),
    ],
    12,
    0.86,
    1,
  ),
]);

/**
 * The water is 12 smaller than the brass on every side, and that difference is the frame. Bubbles
 * rise by 13 and grow by 0.6 from 3 to 4.8; the surface and the streak on the glass come last, in
 * front of the fish.
 */
export const aquarium = at(-4, -346, [
  form(box(-112, -76, 224, 152, 22), brass),
  form(box(-100, -64, 200, 128, 14), '#3cb8e8', [
    fill(box(-100, -64, 200, 128), down('#9ff0ff', '#2480d8')),
    fill('M-100 50q50 -14 100 0t100 -2v20h-200Z', '#ffe9b8'),
    rod('M-78 52v-30m0 14l-12 -14m12 6l12 -18', '#ff7a9a', 5) +
      rod('M76 52q-12 -20 0 -36t-2 -30M88 52q8 -16 0 -30', '#3fc880', 4),
    icon(-2, -10, carp, 1.3) + icon(48, 36, carp, 0.4),
    each(4, i => line(oval(-72 + luck(i) * 14, -10 - i * 13, 3 + i * 0.6), '#ffffff', 1.6)),
    fill('M-100 -64H100v14q-25 10 -50 0t-50 0t-50 0t-50 0Z', '#e8fcff'),
    line('M52 -56l32 32', '#ffffff', 7, 0.5),
  ]),
  sparkle(104, -72, 14),
]);
/**
 * The shelf is drawn last so that its front covers the feet of the scrap, while its struts come
 * first and stay behind. The wheel lays the same set of spokes twice, the second time turned by
 * 180 degrees, to go all the way round.
 */
export const scrap = at(-4, -290, [
  rod('M-70 8l16 30M70 8l-16 30', '#6a4834', 6),
  rod('M-84 -4V-84q0 -18 18 -18h22', tin, 13) + rust(-84, -50, 8),
  at(
    34,
    -50,
    line(rays(0, 0, 0, 44, 6), '#dfe6f2', 2) +
      at(0, 0, line(rays(0, 0, 0, 44, 6), '#dfe6f2', 2), 180) +
      rod(oval(0, 0, 46, 42), '#b0684c', 6),
    20,
  ),
  form('M-62 -2L-70 -54l22 4l8 -8l26 4L-18 -2Z', tin, rust(-50, -20) + line('M-68 -40h54', shade(tin), 3)),
  part(fluff(76, -22, 21, 21, 8), '#c8845a') + dot(76, -22, 7, '#3a2c3c'),
  at(0, 4, plank(220, 18, '#d8b484'), 2),
]);

/**
 * Six scallops of 32 span the cloth's 192. Their end heights of 6, 4, 2, -2, -4 and -6 add up to
 * 0, so the hem hangs 12 lower in the middle and returns to -56 at the right edge.
 */
export const feast = at(52, 506, [
  contact(0, -2, 70) + part('M-44 0L-12 -22V-70H12V-22L44 0Z', brass),
  form(
    'M-96 -92V-56q16 20 32 6q16 18 32 4q16 16 32 2q16 14 32 -2q16 14 32 -4q16 14 32 -6V-92Z',
    ivory,
    line('M-96 -68Q0 -44 96 -68', brass, 4),
  ),
  flat(oval(0, -92, 96, 24), '#ffffff'),
  part(
    'M62 -98v-46q0 -10 7 -16v-24h10v24q7 6 7 16v46Z',
    '#2a8a58',
    fill(box(60, -186, 30, 24) + box(60, -136, 30, 22), brass),
  ),
  part(oval(-14, -92, 72, 17), brass) + flat(fluff(-14, -96, 58, 11, 12), '#6cc860'),
  icon(-14, -144, kingCrab, 1.3),
  sparkle(-86, -150, 12),
]);
/**
 * `y` is the flat underside, so buns can be set at different depths on a surface.
 */
const bun = (x: number, y: number) =>
  part(`M${x - 17} ${y}Q${x - 14} ${y - 36} ${x} ${y - 38}Q${x + 14} ${y - 36} ${x + 17} ${y}Z`, '#e8b848');
/**
 * The lid of the crate lies between y -100 and -76, and bowl and buns stand within it. The bun at
 * -80 is nearer than the one at -90 and is drawn after it.
 */
export const crumbs = at(52, 506, [
  contact(0, -2, 80),
  form(box(-72, -76, 144, 74, 3), '#c09460', line('M-72 -52H72M-72 -27H72', '#6a4834', 2.4)),
  form('M-72 -76L-60 -100H64L72 -76Z', '#d8b484') + at(0, -38, plank(140, 16), -20),
  at(-26, -84, bowl('broken'), 0, 0.85) + bun(44, -90) + bun(22, -80),
]);

/**
 * The counter is centred on x -34, as are its oven, the four knobs and the two side panels. The
 * tall cabinet starts at 54 and must come after the worktop, whose end at 60 it hides.
 */
export const kitchen = at(246, -124, [
  contact(0, 0, 118),
  part('M-84 -168L-56 -196V-222H-8V-196L20 -168Z', brass, line('M-84 -175H20', ivory, 3)),
  form(box(-124, -88, 180, 88, 4), ivory, [
    flat(box(-78, -62, 88, 52, 6), onyx) + spot(-34, -34, 38, 20, '#ff9a3c') + rod('M-70 -66H2', brass, 3),
    each(4, i => flat(oval(-64 + i * 20, -77, 4), brass, 1)),
    line(box(-117, -74, 30, 64, 3) + box(19, -74, 30, 64, 3), brass, 2.4),
  ]),
  part(box(-128, -98, 188, 12, 3), onyx),
  rod('M-92 -122h68', '#a85a2c', 4) +
    part(box(-84, -130, 52, 32, 7), '#f08a44') +
    part('M-86 -130q28 -18 56 0Z', brass),
  at(10, -98, kettle('#e8ecf6'), 0, 0.66),
  form(
    box(54, -204, 74, 204, 12),
    '#eef4fa',
    line('M56 -126h84', '#9aa8c0', 3) +
      line(rays(92, -8, 8, 32, 7), brass, 2) +
      fill(box(84, -184, 28, 22, 4), '#4cc0f0'),
  ),
  rod('M68 -176v34M68 -110v44', brass, 4) + sparkle(-108, -150, 13),
]);
/**
 * The pipe starts at -84, just below the stove's top at -86, and is drawn first so that the stove
 * covers the joint. Soot and fire hole share the centre x -40.
 */
export const hearth = at(246, -124, [
  contact(0, 0, 118),
  rod('M10 -84V-150l10 -16V-218', tin, 17) + rust(10, -128, 9),
  form('M-116 0L-108 -86H36L44 0Z', '#c8a078', [
    spot(-40, -52, 52, 40, '#3a2830', 0.7) + flat('M-68 0V-28a28 28 0 0 1 56 0V0Z', '#2e2030'),
    bricks(2, -14, 2, 28) + line('M-100 -80l12 20l-8 14l10 16', '#5a3c30', 2.4),
  ]),
  part('M-98 -112H-12Q-20 -80 -55 -80T-98 -112Z', rubber, patch(-42, -98, 20, 16, tin)) +
    flat(oval(-55, -112, 45, 9), '#2e2838'),
  at(86, 0, firewood(), 0, 0.55),
]);

/**
 * A flat run of x and y, read two at a time: 14 numbers give seven places, and an odd count would
 * leave one without its partner.
 */
const fruit = pairs([-46, -168, -8, -206, 38, -186, 52, -142, 4, -160, -30, -126, 22, -118]);
/**
 * Places with an even index hold coins, four in all, and the other three hold notes, turned by
 * -40, 0 and 40 degrees. The gold flecks keep within the crown, with luck from 0 to 1 between -64
 * and 66 across and -224 and -104 in height.
 */
export const moneyTree = at(66, 172, [
  contact(0, -2, 52),
  rod('M0 -60q-14 -24 2 -60', '#c8882c', 11),
  form(
    fluff(2, -164, 70, 66, 12),
    '#f0a824',
    each(16, i => fill(oval(luck(i) * 130 - 64, luck(i + 20) * 120 - 224, 9, 5), '#ffe480')),
  ),
  each(fruit, ([x, y], i) => (i % 2 ? at(x, y, note(), i * 20 - 60, 0.5) : icon(x, y, coin, 0.38))),
  form('M-44 -66H44L32 0H-32Z', '#d8384c', line(rays(0, -6, 10, 46, 7), brass, 2.4)),
  part(box(-49, -74, 98, 13, 4), brass) + icon(26, -84, ingot, 0.4),
  sparkle(66, -220, 14),
]);
/**
 * The heap hangs down to about -74 and the bin begins at -88, so the bin is drawn over it and the
 * rubbish seems to stick out of the opening. Sack and peel come last, in front.
 */
export const rubbish = at(66, 172, [
  contact(0, -2, 66),
  rod('M-6 -80L0 -170M-2 -130l-30 -30M0 -150l28 -30', '#7a5638', 5) +
    at(32, -164, flat(oval(0, 0, 6, 13), '#c8944c'), -10),
  form(fluff(-8, -92, 42, 18, 7), '#c4bca0') + icon(16, -108, appleCore, 0.42, 20),
  form(
    'M-54 -88H38L28 0H-44Z',
    tin,
    line('M-32 -76l4 66M-8 -76v66M16 -76l-4 66', shade(tin), 3) + rust(-34, -22) + rust(24, -60, 9),
  ),
  form('M52 -52l-8 -16l14 6l12 -8l-6 18Q90 -34 80 -4Q56 6 30 -2Q22 -34 52 -52Z', '#56607c'),
  icon(-50, -8, bananaPeel, 0.48),
]);

/**
 * Drops go first and the brass bar after them, covering their upper points; the bar sticks out 6
 * past the first and last drop.
 */
const tier = (y: number, half: number, count: number) =>
  each(count, i => {
    // Spreads the drops from -half to half with both ends used, hence count - 1: half 56 and count
    // 8 give steps of 16. A count of 1 would divide 0 by 0 and yield NaN, so at least two are
    // needed.
    const x = -half + (2 * half * i) / (count - 1);
    return flat(`M${x} ${y}l7 22l-7 14l-7 -14Z`, i % 2 ? '#ffffff' : '#c8f0ff', 1.2);
  }) + rod(`M${-half - 6} ${y}H${half + 6}`, brass, 7);
/**
 * Tiers are drawn from the lowest up. A drop is 28 long and the bars are 26 and 28 apart, so each
 * upper row just reaches the bar below and has to lie in front of it.
 */
export const chandelier = at(255, -440, [
  spot(0, 0, 116, 100, '#fff0a0', 0.75),
  rod('M0 -100V20M0 -84Q-10 -30 -80 -6M0 -84Q10 -30 80 -6', brass, 3) + part(oval(0, -102, 30, 9), brass),
  tier(50, 26, 4) + tier(24, 56, 8) + tier(-4, 86, 12),
  each(
    [-82, -42, 0, 42, 82],
    x =>
      flat(box(x - 5, -32, 10, 24, 2), ivory, 1.4) +
      spot(x, -42, 20, 22, '#fffbe0') +
      flat(oval(x, -42, 6, 10), '#ffe060', 1),
  ),
  sparkle(-84, 54, 12) + sparkle(78, 60, 10),
]);

/**
 * Not wrapped in `at`, so it is drawn about its own origin. The cord ends at -14, under the
 * board's upper edge at -16.
 */
export const doorSign = [
  line('M-40 -14L0 -40L40 -14', ivory, 2.4) + flat(oval(0, -40, 4), brass),
  part(box(-62, -16, 124, 52, 8), '#d8384c', line(box(-57, -11, 114, 42, 5), brass, 2)),
];

/**
 * Notes rise by 9, from 12 to -6. The top one gets undefined, which has the same effect as the
 * bare `note()` on the money tree, so it shows the default colour. The paper band is last because
 * it wraps all three.
 */
export const stack = [
  each(3, i => at(0, 12 - i * 9, note(i < 2 ? '#2f9a5c' : undefined), 0, 1.2)),
  flat(box(18, -33, 14, 72, 2), '#fff0c8', 1.4),
];
