// What stands in the two lives, each drawn where it stands.
import {
  at,
  type Body,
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
  pairs,
  part,
  rimmed,
  rod,
  sparkle,
  star,
} from '#art/brush.ts';
import { animals } from '#art/jointed/animals.ts';
import { props } from '#art/people/props.ts';
import { bowl, candle, chair, cradle, dresser, kettle, shine, table } from '#art/rooms/index.ts';
import { still } from '#art/still.ts';
import {
  book,
  broom,
  gold,
  letter,
  marble,
  straw,
  teal,
  wicker,
} from '../../assets/LevelPirn1/parts/LevelOxlo81_133.ts';

/**
 * The shadow comes first, under the thing, and shares its scale. Flattening lets `thing` be one
 * piece or a list of them. Things are drawn with their feet near y 0, so (x, y) is the spot where
 * they stand.
 */
const set = (x: number, y: number, half: number, thing: Body, scale = 1) =>
  at(x, y, [contact(0, -4, half), thing].flat(), 0, scale);
/** What can be taken. */
export const glowing = (thing: Body) => rimmed(thing, shine, 6);

/**
 * The helper returns its parts as an object, and the order of its keys becomes the order of
 * painting. The second cot has the opposite sign of scale, so the pair is not one picture twice.
 */
export const cradles = each(['#78b8f8', '#ffa0b8'], (colour, i) =>
  set(i ? 284 : 136, -50, 100, Object.values(cradle(colour)), i ? -0.62 : 0.62),
);

export const safe = set(-110, -46, 76, [
  form(box(-100, -240, 200, 236, 14), '#2c6c88', '', { by: [8, -4] }),
  flat(box(-86, -226, 172, 206, 8), '#1c3454') + line(box(-86, -226, 172, 206, 8), gold, 4),
  each([-124, -24], y => flat(box(-86, y, 172, 8), gold, 1.4)),
  each([-190, -60], y => part(box(-106, y, 16, 34, 5), gold)),
  part(oval(0, -236, 13), gold, line('M0 -246v8', '#8a5a1c', 3)),
]);

/**
 * The place (-110, 480) is fixed here, so the desks built with it stand on the same spot. The top
 * runs from -150 at the back to -116 in front, and `on` is painted over it in the desk's own
 * coordinates.
 */
const desk = (top: string, legs: string, on: Body) =>
  set(
    -110,
    480,
    76,
    [
      rod('M-56 -110V-26M56 -110V-26M-76 -100V-4M76 -100V-4', legs, 10),
      form(box(-90, -118, 180, 30, 4), top, flat(oval(0, -101, 6), gold)),
      form('M-74 -150H74l18 34H-92Z', top),
      on,
    ].flat(),
  );
/**
 * The list needs at least five entries: pile wraps its index at 5, and gamingDesk reads 0 to 4
 * directly for its keys.
 */
const covers = ['#f0566c', '#ffc21c', '#3a82e0', '#58c878', '#8a6ad8'];
/**
 * Books go from the bottom up, 21 apart. The count is added to the index for both shift and
 * colour, so piles of different heights do not start alike: eight books begin with cover 3, four
 * with cover 4.
 */
const pile = (x: number, y: number, count: number, w: number) =>
  each(count, i => at(x + luck(i + count) * 18 - 9, y - i * 21, book(w, covers[(i + count) % 5])));

export const childsDesk = desk(
  marble,
  gold,
  rod('M52 -150l-4 -22M60 -150l6 -20', '#f0566c', 4) + part(box(42, -154, 28, 26, 4), teal),
);
export const tallBooks = pile(-112, 346, 8, 100);
export const floorBooks = contact(-104, 500, 60) + pile(-104, 502, 4, 120);
export const dustyDesk = desk(
  marble,
  gold,
  at(-6, -128, book(96, '#9a9cb8')) + line('M30 -166l8 -12M0 -170v-14M-32 -166l-8 -12', '#8a90b0', 3, 1, '1 7'),
);
/**
 * The green ground adds up to the screen's width, 50 + 44 + 76 = 170, so a change to one piece
 * must be made good in another. The stand reaches 10 behind the monitor, which is painted over it.
 */
export const gamingDesk = desk('#4a3a88', '#ff4aa0', [
  rod('M0 -140V-170', '#4a4078', 14),
  form(box(-94, -272, 188, 112, 10), '#2c2454'),
  flat(box(-85, -263, 170, 94, 4), '#58c8ff') + fill('M-85 -169v-26h50v-20h44v20h76v26Z', '#58d868'),
  flat(star(46, -232, 5, 18, 8), gold) + flat(box(-26, -243, 24, 28, 6), '#ff5a4a'),
  flat('M-50 -140H50l8 16H-58Z', '#2c2454') + each(5, i => line(`M${i * 20 - 46} -132h12`, covers[i], 6)),
]);

/**
 * The wheels reach down to about y 0, so the same drawing can stand on the ground at any scale;
 * car uses it at 0.9 and toys at 0.66.
 */
const roadster = [
  part('M-50 -60L-24 -104H36L64 -60Z', '#a8e8ff', line('M8 -104V-60', '#e8383c', 8)),
  form(
    'M-112 -22V-56Q-108 -70 -60 -66H56Q112 -58 116 -36V-18H-108Z',
    '#e8383c',
    line('M-112 -46H70', '#ffffff', 5) + fill(oval(106, -44, 10, 7), '#fff4b0'),
  ),
  part('M-118 -84h36l-4 10h-8v10h-12v-10h-12Z', '#b82838'),
  each([-64, 66], x => part(oval(x, -20, 24), '#3a3458') + flat(oval(x, -20, 11), gold)),
];
export const car = set(-120, 510, 96, roadster, 0.9) + sparkle(-40, 430, 14, '#ffffff');

/**
 * Painting runs from back to front: the body hides the tops of legs and arms, and the head hides
 * the foot of the aerial.
 */
const robot = [
  each([-18, 18], x => part(box(x - 14, -50, 28, 50, 6), '#3a62b0')),
  rod('M-40 -110l-20 40M40 -110l24 -34', '#ffc21c', 14),
  form(box(-42, -126, 84, 82, 10), '#8a6ad8', flat(star(0, -86, 5, 22, 10), gold)),
  rod('M0 -180v-18', '#ff5a4a', 5),
  form(
    box(-34, -182, 68, 56, 12),
    '#d8e4f8',
    dot(-14, -160, 8, '#20b8e8') + dot(14, -160, 8, '#20b8e8') + line('M-14 -140h28', '#4a4078', 4, 1, '1 7'),
  ),
];
export const toys = set(-86, 410, 54, robot) + set(-110, 494, 96, roadster, 0.66);

/**
 * The flat list holds eight x and y pairs, lowest row first, so an upper parcel is painted over
 * those beneath. Rows are 74 apart, and the bowl goes on last, above the top one at 156.
 */
export const parcels = [
  contact(-112, 484, 84),
  each(pairs([-160, 452, -66, 452, -150, 378, -60, 378, -150, 304, -62, 304, -104, 230, -92, 156]), ([x, y], i) =>
    at(x, y, props.parcel + flat(box(-6, 6, 36, 20, 2), '#ffffff', 1.2), luck(i) * 12 - 6),
  ),
  at(-92, 118, bowl('poor') + rod('M-10 -44l44 -8', '#c8502c', 3), 0, 0.8),
];

export const leaningBroom = glowing(at(204, -140, broom, 4, 1.14));
export const stump = set(115, 28, 56, [
  form(
    'M-50 -64Q-48 -20 -66 -2Q0 16 66 -2Q48 -20 50 -64Z',
    '#9a5c34',
    line('M-26 -44l-4 40M8 -40v40M34 -44l6 36', '#6a3a24', 3),
  ),
  flat(oval(0, -66, 52, 18), '#f8d898') + line(oval(0, -66, 32, 10) + oval(0, -66, 12, 4), '#c89858', 2),
]);
/**
 * Leaves run down the yard from y 70 to 490 while their scale grows from 0.8 to about 1.2, so
 * nearer ones are larger and lie over farther ones.
 */
export const litter = each(30, i =>
  at(
    34 + luck(i + 3) * 340,
    70 + i * 14.5,
    flat('M-18 0Q0 -16 18 0Q0 16 -18 0Z', ['#d8582c', '#a8682c', '#88983c'][i % 3], 1.6) +
      line('M-24 0H10', '#6a3a24', 1.8),
    luck(i) * 140 - 70,
    0.8 + i / 70,
  ),
);
const hen = still(animals.chicken(), 'idle', 0);
export const hens = at(76, 146, hen, 0, 0.7) + at(204, 120, hen, 0, -0.62);
/**
 * Baskets are 32 high but only 30 apart, so they overlap by 2 and no gap shows. The lid starts at
 * -92, just inside the top one, which reaches -94.
 */
export const steamers = set(310, 250, 50, [
  each(3, i => at(0, -30 - i * 30, wicker(box(-54, -4, 108, 32, 8)))),
  part('M-56 -92Q0 -136 56 -92Z', straw),
  fill(fluff(-14, -136, 22, 12, 7) + fluff(18, -160, 16, 10, 6), '#ffffff', 0.85),
]);

export const herDesk = set(
  108,
  484,
  90,
  [table('poor'), pile(-34, -146, 3, 96), at(56, -146, candle(true), 0, 1.2)],
  0.86,
);
/**
 * The sheets are 52 wide at steps of 50, so neighbours would touch edge to edge; the middle one
 * hangs 22 lower, and the tilts are -6, 0 and 6.
 */
export const certificates = each(3, i =>
  at(
    54 + i * 50,
    -250 + (i % 2) * 22,
    part(
      box(-26, -20, 52, 40, 2),
      '#ffe9a0',
      line(box(-21, -15, 42, 30), '#e8383c', 2.4) + fill(star(0, 0, 5, 10, 4), '#e8383c'),
    ),
    i * 6 - 6,
  ),
);
export const standingLetter = glowing(at(116, -100, letter, -6));
export const hourglass = at(149, 92, [
  form(box(-112, -34, 224, 68, 16), '#fff4e0'),
  at(
    -70,
    0,
    flat('M-15 -22H15Q15 -6 3 0Q15 6 15 22H-15Q-15 6 -3 0Q-15 -6 -15 -22Z', '#c8ecff') +
      fill('M-9 -10H9L0 0ZM0 8l12 13H-12Z', '#f0982c') +
      rod('M-18 -23H18M-18 23H18', '#a8642c', 4),
  ),
]);
/**
 * The small bubble and the cloud make a thought, and the letter shares the cloud's centre (86,
 * 162), so both must move together.
 */
export const wish =
  flat(oval(146, 222, 8), '#ffffff') + form(fluff(86, 162, 54, 44, 9), '#ffffff') + at(86, 162, letter, -6, 0.6);

export const tag = at(
  0,
  0,
  [
    form(oval(0, 0, 30), '#58c878', line(oval(0, 0, 23), '#d9f8d0', 2.4), { by: [3, -3] }),
    line('M-9 -14L0 -2L9 -14M0 -2V15M-9 1H9M-9 8H9', '#ffffff', 4),
  ].join(''),
);

export const oldCabinet = set(252, -10, 96, dresser('broken'), 0.94);
/**
 * Position, shadow and scale equal those of oldCabinet, so the new one takes exactly its place.
 * The tables are matched in the same way.
 */
export const newCabinet = set(
  252,
  -10,
  96,
  [dresser('good', '#d8502c'), at(-50, -246, props.vase, 0, 0.6), at(40, -248, kettle(gold), 0, 0.8)],
  0.94,
);
export const oldTable = set(240, 360, 96, [table('broken'), at(-10, -140, bowl('broken'), 0, 0.8)], 1.1);
export const newTable = set(
  240,
  360,
  96,
  [table('good'), at(0, -148, bowl('good')), each([-68, 68], x => at(x, -136, bowl('poor'), 0, 0.5))],
  1.1,
);
export const oldChair = set(0, 364, 70, chair('broken'), 1.05);
/**
 * Unlike the tables, this chair has its own x, shadow and scale, so adjusting oldChair does not
 * carry over.
 */
export const newChair = set(6, 364, 76, chair('good', '#f0a824'), 0.94);
