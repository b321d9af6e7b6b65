// What stands in the kitchen: each thing as it was bought on credit, and what does as well.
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
  oval,
  pairs,
  part,
  rod,
  shade,
  sparkle,
  spot,
  star,
} from '#art/brush.ts';
import * as kit from '#art/rooms/index.ts';
import { watch as wristwatch } from '#art/things/jewels.ts';
import { tag } from '../../assets/LevelPirn1/parts/LevelVosk1_91.ts';
import { black, gold, wood } from './kitchen.ts';

/**
 * Builds the drawings of a kitchen's furnishings, mostly in pairs: a costly piece with a tag on
 * it, then a plain one without that can take its place at the same or a nearby spot. Each drawing
 * is made once, when the module loads, so colours and helpers must stand above the drawings that
 * call them. Parts are given relative to a local origin, often the middle of the foot, and `at`
 * moves the whole into the scene. Later parts paint over earlier ones, so the order of a list is
 * its depth.
 */
const [ivory, steel, ice, china, straw] = ['#f8f4ee', '#b8c4dc', '#7fe0ff', '#2f5cc4', '#ecc868'];
/**
 * Copies turn about the origin, so `body` has to be drawn from 0,0 outward; a count of 12 sets
 * them 30 degrees apart.
 */
const around = (count: number, body: string) => each(count, i => at(0, 0, body, (i * 360) / count));
/**
 * One arm is 10 long before scaling, so `r` is the reach of the finished flake: 17 scales it by
 * 1.7.
 */
const flake = (x: number, y: number, r: number, colour = ice) =>
  at(x, y, around(6, line('M0 0V-10M-3 -9L0 -6L3 -9', colour, 1.8)), 0, r / 10);
/**
 * The foot of the band lies a third of `h` further left than its top; with x 30 and h 272 it ends
 * at about -61, still inside a fridge that starts at -70.
 */
const gleam = (x: number, y: number, h: number) => fill(`M${x} ${y}h22l${-h / 3} ${h}h-22Z`, '#ffffff', 0.3);

export const airConditioner = at(-232, -412, [
  each(4, i => line(`M${i * 38 - 40} 44q-10 12 -2 22t-4 22`, ice, 4, 0.8)),
  form(
    box(-106, -38, 212, 76, 18),
    ivory,
    line('M-106 6H106', gold, 5) + fill(box(-88, 16, 176, 16, 5), black) + line('M-84 24H84', steel, 2.4),
  ),
  flat(box(30, -28, 58, 26, 6), black) + flake(46, -15, 9) + line('M62 -20h18M62 -11h12', ice, 3),
  tag(-70, -22, 12),
]);
/**
 * The wires run from 12 to 58, just clear of the hub of radius 11 and ending on the ring of 58;
 * change one radius and the others must follow.
 */
export const fan = at(-232, -400, [
  rod('M0 20V62', '#4f9c84', 12) + part(box(-24, 54, 48, 24, 6), '#4f9c84') + dot(0, 66, 4, ivory),
  dot(0, 0, 58, '#ffffff', 0.6) + around(3, part('M0 0C-40 -26 -16 -56 8 -50Q28 -36 0 0Z', '#6cc4a4')),
  around(14, line('M0 -12V-58', '#5a7a80', 1.2, 0.7)) + rod(oval(0, 0, 58), '#dfe8e4', 3) + part(oval(0, 0, 11), ivory),
  line('M52 10q20 -12 30 2t26 0', '#f0463a', 5),
]);

/**
 * The upright seam stops at -90, where the cross seam begins, which leaves two tall doors above
 * one wide drawer.
 */
export const fridge = at(-82, -50, [
  contact(0, 0, 66),
  form(
    box(-70, -272, 140, 272, 14),
    '#dfe8f6',
    gleam(30, -272, 272) + line('M0 -272V-90M-70 -90H70', '#6a7098', 3) + fill(box(-70, -14, 140, 14), gold),
  ),
  rod('M-11 -216V-124M11 -216V-124M-40 -70H40', gold, 6),
  flat(box(-60, -204, 36, 60, 5), black) + flat('M-51 -174h18l-3 24h-12Z', ice, 1) + dot(-42, -192, 4, ice),
  flake(40, -236, 17, '#3c9ce0') + tag(18, -150, -24),
]);
/**
 * `x` and `y` mark the foot of the head, which is also the point it tilts about.
 */
const cabbage = (x: number, y: number, turn: number) =>
  at(
    x,
    y,
    part(fluff(0, -34, 21, 22, 7), '#6cbc54') +
      part('M-16 -28Q-20 4 0 4Q20 4 16 -28Q8 -18 0 -36Q-8 -18 -16 -28Z', '#f4f8dc'),
    turn,
  );
/**
 * The cabbages come first so that the top board, from -208 to -194, hides their feet. The eighth
 * wire of a mesh falls at x + 47 and y -99, inside a pane of 52 by 96 that ends at -90.
 */
export const larder = at(-82, -50, [
  contact(0, 0, 66) + rod('M-54 -2V-60M54 -2V-60', wood, 11),
  cabbage(-24, -204, -12) + cabbage(22, -204, 14),
  form(box(-66, -198, 132, 156, 4), wood, line('M-66 -80H66', shade(wood), 3)),
  each(
    [-56, 4],
    x =>
      flat(box(x, -186, 52, 96, 3), '#7cb498') +
      each(8, i => line(`M${x} ${i * 11 - 176}h52M${x + 5 + i * 6} -186v96`, '#e4f4e0', 1, 0.7)),
  ),
  part(box(-74, -208, 148, 14, 4), shade(wood)) + each([-30, 30], x => flat(oval(x, -61, 5), '#8a5440')),
]);

/**
 * Handed straight to `each`, which also passes an index; a second parameter added here would
 * receive that index.
 */
const glass = (x: number) =>
  flat(`M${x - 9} -22h18q2 22 -9 24q-11 -2 -9 -24Z`, '#eaf8ff', 1.4) + line(`M${x} 2V20m-7 0h14`, '#eaf8ff', 2.6);
/**
 * The glasses end at y 20 and the plates at 22, so both seem to stand on the gold shelf at 24. The
 * gleams follow the dishes to lie in front of them, as glass would.
 */
export const cupboard = at(108, -374, [
  form(box(-100, -64, 200, 124, 6), ivory),
  each(
    [-92, 3],
    x =>
      part(box(x, -55, 89, 104, 3), gold) +
      flat(box(x + 7, -48, 75, 90, 2), '#4a6ca8') +
      spot(x + 44, -24, 36, 24, ice, 0.7) +
      line(`M${x + 8} 24h73`, gold, 3),
  ),
  each([-70, -46, -24], glass) + each([32, 62], x => flat(oval(x, 3, 19), ivory) + line(oval(x, 3, 12), gold, 2.4)),
  gleam(-30, -48, 90) + gleam(62, -48, 90) + rod('M-7 -10V26M7 -10V26', ivory, 3),
  tag(76, 22),
]);
/**
 * Bowls, jars and the green pot all end at y -8, the height the board is placed at. The bowls are
 * 22 high but rise by 11, so each hides the upper half of the one below. `as const` keeps the
 * pairs as tuples, so that `x` stays a number and `colour` a string.
 */
export const shelves = at(108, -374, [
  at(0, -8, kit.shelf(196, wood)),
  each(3, i =>
    at(-58, -8 - i * 11, part('M-26 -22H26Q22 0 10 0H-10Q-22 0 -26 -22Z', '#ffffff', line('M-26 -16H26', china, 3))),
  ),
  each(
    [
      [2, '#c4603c'],
      [36, '#e8b04c'],
    ] as const,
    ([x, colour]) => part(box(x - 14, -50, 28, 42, 8), colour) + flat(box(x - 11, -57, 22, 9, 3), ivory),
  ),
  rod('M68 -30l-5 -34M74 -30V-66M80 -30l6 -32', '#ecd0a0', 2) + part(box(60, -38, 28, 30, 3), '#8cb45c'),
  rod('M-34 10V50M2 10V46M38 10V50', '#8a5440', 3) +
    part(oval(-34, 58, 12), steel) +
    part(box(-9, 44, 22, 26, 4), steel) +
    part(oval(38, 60, 10, 14), wood),
]);

/**
 * Flames are 10 wide and start 12 apart from x - 29, so the fifth ends at x + 29 and the row sits
 * evenly on a ring 32 to either side.
 */
const gas = (x: number) =>
  flat(oval(x, -128, 32, 7), black) +
  each(5, i => flat(`M${x - 29 + i * 12} -129q-2 -10 5 -22q7 12 5 22Z`, '#4cc0ff', 1));
/**
 * The pot's base is at -146 while the flames reach -151, so it has to come after `gas` to cover
 * their tips.
 */
export const range = at(112, -48, [
  contact(0, 0, 88),
  form(box(-98, -116, 196, 116, 6), '#c8343c', fill(box(-98, -116, 196, 30), gold) + fill(box(-98, -9, 196, 9), gold)),
  form('M-88 -138H88L102 -114H-102Z', steel),
  gas(-44) + gas(46),
  at(
    -44,
    -146,
    rod('M-42 -26H42', gold, 5) +
      part(box(-32, -38, 64, 38, 8), steel) +
      part('M-35 -36Q0 -58 35 -36Z', gold) +
      flat(oval(0, -50, 6), black),
  ),
  each(5, i => flat(oval(i * 36 - 72, -100, 8), black) + line(`M${i * 36 - 72} -106v6`, ivory, 2)),
  flat(box(-72, -66, 144, 48, 8), black) + spot(0, -38, 66, 20, '#ff9a2c', 0.9) + rod('M-60 -76H60', gold, 5),
  tag(76, -76),
]);
/**
 * Odd rows shift their joints by 22, half a brick of 44: row 0 has them at -80, -36, 8 and so on,
 * row 1 at -58, -14, 30. The two steamers are 28 high and 26 apart, so no gap opens between them,
 * and the lid goes on last.
 */
export const hearth = at(112, -48, [
  contact(0, 0, 88),
  form(
    box(-96, -112, 192, 112, 4),
    '#cc7454',
    each(5, row =>
      line(
        `M-96 ${row * -22 - 22}H96${each(5, i => `M${i * 44 - 80 + (row % 2) * 22} ${row * -22}v-22`)}`,
        '#f0d0b0',
        2,
      ),
    ),
  ),
  flat('M-44 -6V-48A36 32 0 0 1 28 -48V-6Z', '#4a2430') +
    spot(-8, -26, 38, 30, '#ff7a1a') +
    at(-8, -12, kit.flame(), 0, 0.7) +
    rod('M-34 -8L18 -14', '#8a5440', 7),
  form('M-88 -136H88L102 -114V-104H-102V-114Z', ivory),
  part(oval(-10, -128, 66, 11), '#55506c'),
  each(2, i => part(box(-60, -156 - i * 26, 100, 28, 7), straw, line(`M-60 ${-142 - i * 26}h100`, shade(straw), 3))),
  part('M-62 -180Q-10 -216 42 -180Z', wood) + rod('M-20 -198q10 -12 20 0', wood, 3),
]);

/**
 * The vase's foot at -62 meets the top of the upper gold bar. `side` is used as a scale of 1 and
 * then -1, so one scroll serves both halves.
 */
export const porcelain = at(296, -26, [
  contact(0, 0, 50) + form(box(-32, -52, 64, 50), ivory, line('M-16 -52V0M0 -52V0M16 -52V0', shade(ivory), 3)),
  each([-62, -12], y => part(box(-44, y, 88, 13, 4), gold)),
  form(
    'M-24 -62C-30 -90 -56 -112 -52 -144Q-48 -168 -16 -178Q-12 -200 -26 -214H26Q12 -200 16 -178Q48 -168 52 -144C56 -112 30 -90 24 -62Z',
    '#ffffff',
    [
      line('M-30 -208H30M-40 -172Q0 -160 40 -172M-40 -72H40', china, 8) + line('M-40 -86H40M-20 -192H20', china, 2.4),
      fill(fluff(0, -128, 19, 19, 7), china) + dot(0, -128, 8, '#ffffff') + dot(0, -128, 4, china),
      each([1, -1], side =>
        at(0, -128, line('M20 6q16 18 24 -2q2 -18 -12 -14q-6 6 2 9M10 20q8 14 20 10', china, 3.4), 0, side),
      ),
    ],
  ),
  tag(18, -184, -42, 0.95),
]);
/**
 * The stems all start at 0, -120, inside the crock, and are hidden there because the crock is
 * drawn after them. The bend of a stem lies at 0.3 of its x, so it rises first and leans out
 * later.
 */
export const crock = at(296, -26, [
  contact(0, 0, 50) + rod('M-34 -2L-26 -46M34 -2L26 -46M-30 -20H30', wood, 8) + part(box(-44, -58, 88, 14, 5), wood),
  each(
    pairs([-30, -178, 2, -200, 34, -172]),
    ([x, y]) =>
      rod(`M0 -120Q${x * 0.3} -150 ${x} ${y}`, '#5ca84c', 3) +
      flat(fluff(x, y, 17, 17, 8), gold, 1.4) +
      dot(x, y, 7, '#a8602c'),
  ),
  form(
    'M-24 -58Q-56 -100 -22 -124L-26 -134H26L22 -124Q56 -100 24 -58Z',
    '#b8683c',
    line('M-44 -98q11 10 22 0t22 0t22 0t22 0', '#f4d8a8', 3),
  ),
]);

/**
 * The origin is the middle of the round door, as `around` needs. Studs sit at 85, halfway between
 * the radii 76 and 94, and the corner rivets are 14 in from both edges. The plate ends 110 below
 * the origin, at scene y -68, which is where `plainDoor` has its foot.
 */
export const vault = at(-272, -178, [
  form(
    box(-102, -116, 204, 226, 12),
    '#7c84a8',
    each([-88, 88], x => each([-102, 96], y => flat(oval(x, y, 5), gold))),
  ),
  form(oval(0, 0, 94), gold) +
    form(oval(0, 0, 76), steel, gleam(20, -80, 160)) +
    around(12, flat(oval(0, -85, 4), ivory, 1)),
  each([-52, 28], y => part(box(-104, y, 40, 24, 5), black)),
  around(6, rod('M0 0V-52', gold, 7) + part(oval(0, -54, 8), gold)) + rod(oval(0, 0, 35), gold, 7),
  part(oval(0, 0, 18), black) + around(8, line('M0 -10V-14', ivory, 2)),
  tag(48, 30, -20),
]);
/**
 * Only the paper and its flower turn by 45 degrees; the ring handle is added outside that `at` and
 * keeps its place.
 */
export const plainDoor = at(-272, -68, [
  form(box(-84, -238, 168, 238, 4), '#96603c'),
  form(box(-70, -224, 140, 224), wood, line('M-35 -224V0M0 -224V0M35 -224V0', shade(wood), 2.4)),
  each([-206, -44], y => part(box(-70, y, 140, 16, 2), '#e0b074')),
  at(0, -142, flat(box(-26, -26, 52, 52, 3), '#e0443c') + fill(fluff(0, 0, 13, 13, 6), gold), 45) +
    rod(oval(52, -96, 8), '#6a6080', 3),
]);

/**
 * A height scale of 0.5 flattens each brush of radius 24 to 12, as if seen from above at a slant.
 * The lid has the same half width of 82 as the side wall and covers its straight upper edge.
 */
export const robot = at(-26, 112, [
  contact(0, 30, 88),
  each([-68, 62], x => at(x, 38, around(7, line('M0 0H24', ivory, 2.6)), 0, 1, 0.5)),
  form('M-82 -10V14A82 34 0 0 0 82 14V-10Z', '#8890b4', line('M-82 4A82 34 0 0 0 82 4', gold, 4)),
  form(oval(0, -10, 82, 36), ivory, line(oval(0, -10, 66, 27), gold, 3)),
  part('M-22 -32v10a22 9 0 0 0 44 0v-10Z', steel) + flat(oval(0, -32, 22, 9), black) + dot(0, -32, 4, ice),
  flat(box(-30, -4, 60, 20, 10), black) + each([-13, 13], x => line(`M${x - 6} 9q6 -9 12 0`, ice, 3)),
  tag(54, -18, -62, 0.9),
]);
/**
 * The turn of -44 carries the end of the handle about 114 to the left and 118 up, over the bucket,
 * which is therefore drawn first.
 */
export const broom = at(-26, 150, [
  contact(0, -4, 86),
  at(
    -50,
    0,
    rod('M-28 -64Q0 -104 28 -64', steel, 3) +
      form('M-34 -64H34L27 0H-27Z', '#5c9cc8', line('M-34 -44H34M-30 -16H30', '#3c6c9c', 3)) +
      flat(oval(0, -64, 34, 8), '#c4ecff'),
  ),
  at(
    44,
    -6,
    rod('M0 -50V-164', wood, 8) +
      part(
        'M-10 -66H10Q34 -30 38 6Q0 14 -38 6Q-34 -30 -10 -66Z',
        straw,
        line('M-4 -50L-22 10M0 -50V12M4 -50L22 10', shade(straw), 2.4),
      ) +
      line('M-14 -54H14M-20 -42H20', '#e0443c', 4),
    -44,
  ),
]);

/** A square table; `carved` lies between its top and its legs. */
const table = (colour: string, inlay: string, carved: string) => [
  spot(0, 462, 208, 48, '#2a1430', 0.5) + each([-156, 156], x => contact(x, 482, 30)),
  each([-128, 128], x => form(box(x - 9, 340, 18, 96, 4), shade(colour))),
  carved,
  each([-156, 156], x => form(box(x - 13, 346, 26, 136, 6), colour)),
  form('M-146 268H146L186 338H-186Z', colour, inlay),
  form(box(-188, 336, 376, 20, 6), colour, '', { by: [0, -7] }),
];
/**
 * Shared so that the carved apron, a shade of this colour, keeps matching the table if the wood
 * changes.
 */
const rosewood = '#a82c2c';
/**
 * The apron reaches 150 to each side and the front legs cover 143 to 169, so its cut ends never
 * show; its top edge at 350 is hidden by the table's rim, which goes down to 356.
 */
export const fineTable = at(0, 24, [
  ...table(
    rosewood,
    line('M-136 276H136L168 330H-168Z', gold, 3),
    form(
      'M-150 350H150V432Q122 430 116 404Q70 408 52 396Q30 424 0 424Q-30 424 -52 396Q-70 408 -116 404Q-122 430 -150 432Z',
      shade(rosewood),
    ) +
      each([1, -1], side =>
        at(0, 380, line('M30 6h22v-16h-12v7M62 6h26v-16h-14v7M98 6h34v-16h-20v8', gold, 3), 0, side),
      ) +
      part(fluff(0, 386, 21, 21, 8), gold) +
      flat(oval(0, 386, 9), '#4fc08a'),
  ),
  line('M-180 346H180', gold, 3) + each([-156, 156], x => part(box(x - 17, 462, 34, 22, 8), gold)),
  tag(86, 372, -10, 1.1),
]);
/**
 * Ten scallops of 30 make up the front width of 300, so a wider cloth needs another count. Stripes
 * are 36 apart at the back and 45 in front, the same ratio as the edges of 240 and 300, which
 * makes them spread with the cloth.
 */
export const plainTable = at(0, 24, [
  ...table(wood, '', rod('M-156 430H156', shade(wood), 10)),
  form(
    `M-120 268H120L150 338V384${each(10, () => 'q-15 12 -30 0')}V338Z`,
    '#ffffff',
    each(7, i => line(`M${i * 36 - 108} 268L${i * 45 - 135} 338V396`, '#4a8ad0', 15, 0.45)) +
      each([280, 308, 342, 372], y => line(`M-160 ${y}H160`, '#4a8ad0', 13, 0.45)),
  ),
]);

const shellfish = '#f4562c';
/**
 * Legs and claws start 26 to 34 from the middle and go before the shell, which hides their roots.
 * The seven spots zigzag between y -20 and -29.
 */
export const crab = at(-44, 324, [
  part(oval(0, 6, 104, 26), gold) +
    flat(oval(0, 3, 88, 18), ivory) +
    each([-70, -38, 42, 72], x => flat(fluff(x, 6, 17, 8, 6), '#6cbc54', 1.4)),
  each([1, -1], side =>
    at(
      0,
      0,
      [
        each(['M30 -20L66 -26L76 8', 'M34 -30L82 -46L98 -4', 'M34 -40L88 -68L106 -34'], d => rod(d, shellfish, 9)),
        rod('M26 -56L50 -76', shellfish, 11) + part('M50 -70Q84 -84 66 -126L54 -100L38 -120Q22 -86 50 -70Z', shellfish),
      ],
      0,
      side,
    ),
  ),
  form(
    star(0, -38, 14, 50, 42, 2),
    shellfish,
    each(7, i => dot(i * 11 - 33, -20 - (i % 2) * 9, 3, '#ffd0a8')),
  ),
  each([-14, 14], x => flat(oval(x, -56, 8), '#ffffff', 1.4) + dot(x, -55, 4, black)),
  tag(26, -24, -18, 0.85),
]);
/**
 * The table top spans scene y 292 to 362, that is 268 and 338 plus its offset of 24, so 330 rests
 * on it; if the tables move, this and `crab` must move too.
 */
export const supper = at(-44, 330, [at(-30, 6, kit.bowl('good'), 0, 1.4), at(70, 0, kit.kettle('#e0785c'), 0, 0.9)]);

/**
 * The inner shift of -48 brings the middle of the drawing to the origin, so that it turns and
 * grows about its centre. The import is renamed because this export takes the name `watch`.
 */
export const watch = [
  at(108, 178, at(-48, -48, wristwatch(gold, '#f0b030')), 52, 1.12),
  sparkle(84, 140, 12) + tag(128, 164, -112, 0.75),
];

/** 欠条, signed with a thumb. */
export const iou = [
  part(box(-58, -38, 116, 76, 4), '#fff6dc', line(box(-52, -32, 104, 64, 2), '#e0584c', 1.6)),
  at(-22, -7, line('M-6 -19Q-8 -10 -15 -3M-8 -12H14L9 -4M0 -6Q0 10 -16 17M0 0Q5 12 17 17', black, 4)),
  at(
    20,
    -7,
    line(
      'M-4 -20Q-7 -13 -15 -9M-6 -15H10Q2 -4 -17 0M-7 -12Q2 -3 17 0M-14 6H14M0 1V18l-4 -1M-7 11l-7 6M7 11l7 6',
      black,
      3.4,
    ),
  ),
  line('M-42 23H14', '#a89888', 2.4, 1, '9 5') + fill(oval(38, 22, 10, 8), '#e8382c'),
];
