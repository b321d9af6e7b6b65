// A studio flat on a sunny morning; the light falls in through the kitchen window.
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
  part,
  poly,
  rod,
  sparkle,
  spot,
} from '#art/brush.ts';
import { view } from '#art/rooms/index.ts';
import { fridge, girl, pile } from '#levels/find/LevelRusk30_99/places.ts';

const [lemon, sky, white] = ['#fff09a', '#7ccaf4', '#fffdf4'];
/**
 * Heights of the room's edges; y grows downward, so the ceiling is negative. Its size is reused as
 * a length: the wall stripes are -ceiling = 560 tall, and the strip above the room is 917 +
 * ceiling = 357.
 */
const [ceiling, floor] = [-560, 0];

const boards = each(22, i => {
  // The x of seam k at depth y. Boards are 54 wide at the wall and twice that at y 520, and seam
  // 11 stays upright at x 0. The outer seams start at ±594, so the floor covers the full width of
  // 1000 even at its narrowest.
  const edge = (k: number, y: number) => (k - 11) * 54 * (1 + y / 520);
  // Corners run around the board, since a crossed order would fold the shape. Neighbours share a
  // seam, edge(i + 1), and so leave no gap.
  const d = poly([
    [edge(i, 0), 0],
    [edge(i + 1, 0), 0],
    [edge(i + 1, 920), 920],
    [edge(i, 920), 920],
  ]);
  // One cross joint per board, at least 60 from the wall, at a depth that varies with i so that
  // the joints don't line up.
  const joint = 60 + luck(i) * 500;
  return (
    fill(d, mix('#f0c890', '#e0ac74', luck(i + 9))) +
    line(`${d}M${edge(i, joint)} ${joint}H${edge(i + 1, joint)}`, '#b8804c', 2.4, 0.6)
  );
});

/**
 * The origin is the foot of the pot. The leaves spring from y -44, below the rim at -52, and are
 * painted first so that the pot hides their roots.
 */
const plant = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    [
      each([-44, 40, -18, 16, 0], turn =>
        at(0, -44, part('M0 0Q-30 -60 0 -112Q30 -60 0 0Z', turn % 4 ? '#58c060' : '#38a058'), turn),
      ),
      form('M-34 -52H34L26 0H-26Z', '#ff8a5c'),
    ],
    0,
    size,
  );

/**
 * The cord's control point is 90 below its ends, so the middle sags by half of that, and the flags
 * use the same parabola: i = 7 hangs at x 0, y + 45, and i = 0 at x -476, about y + 6. The tilt
 * follows the cord's slope, from 9.1 on the left through 0 to -9.1. Changing 90 means changing 45
 * and the tilt as well.
 */
const bunting = (y: number) =>
  line(`M-510 ${y}Q0 ${y + 90} 510 ${y}`, '#8aa8c8', 3) +
  each(15, i =>
    at(
      i * 68 - 476,
      y + 45 * (1 - ((i * 68 - 476) / 510) ** 2),
      flat('M-22 0H22L0 46Z', ['#ff8fb0', sky, '#ffd040'][i % 3]),
      (7 - i) * 1.3,
    ),
  );

/**
 * The order matters: the lemon wall is filled to the very top, and the sky then covers what lies
 * above the ceiling. The skirting comes after the boards to hide the seam at y 0. The patch of
 * sunlight is last, so it brightens both the boards and the rug.
 */
export const flatShell = [
  fill(box(-500, -917, 1000, 917), lemon),
  each(13, i => fill(box(i * 80 - 500, ceiling, 40, -ceiling), '#ffe670', 0.55)),
  fill(box(-500, -917, 1000, 917 + ceiling), down('#9cd8fa', '#dcf3ff')),
  bunting(-668),
  fill(box(-500, ceiling + 10, 1000, 90), down([0, '#d8903c', 0.3], [1, '#d8903c', 0])),
  fill(box(-500, -140, 1000, 140), sky),
  line(
    each(34, i => `M${i * 30 - 500} -140V0`),
    '#58aae0',
    2.4,
  ),
  flat(box(-510, -148, 1020, 12), white),
  boards,
  fill(box(-500, floor, 1000, 110), down([0, '#8a4a48', 0.35], [1, '#8a4a48', 0])),
  flat(box(-510, floor - 16, 1020, 18), white),
  form(
    oval(0, 400, 310, 116),
    sky,
    line(oval(0, 400, 280, 98), white, 8) + line(oval(0, 400, 240, 78), lemon, 8, 1, '2 20'),
    { by: [0, -6] },
  ),
  fill('M-70 30H170L200 330H-220Z', down([0, '#fffbe0', 0], [0.3, '#fffbe0', 0.5], [1, '#fffbe0', 0.1])),
];

/** What only tall or wide screens show. */
export const outskirts = [
  form(box(-510, ceiling - 16, 1020, 26), white, '', { by: [0, -8] }),
  contact(-440, 60, 50) + plant(-440, 60, 1.3),
  contact(446, 90, 50) + plant(446, 90, 1.5),
  form(box(70, 600, 520, 190, 24), '#ff9cb4', line(box(90, 618, 480, 154, 14), white, 4, 0.7)),
  plant(-340, 850, 1.8),
];

/**
 * Drawn around its own middle for the round window of the door. The bubbles come before the tub,
 * whose rim covers their lower parts.
 */
const tub = [
  each(
    [
      [-18, -22, 11],
      [2, -28, 14],
      [22, -20, 10],
    ],
    ([x, y, r]) => flat(oval(x, y, r), '#ffffff', 1.6),
  ),
  rod('M-34 -12V-52q0 -12 16 -8', '#8aa8c8', 4),
  part('M-44 -14H44Q42 20 20 22H-20Q-42 20 -44 -14Z', '#3f9cec'),
  line('M-24 22l-5 8M24 22l5 8', '#2a5a9c', 5),
].join('');

/**
 * The frame, window and tub are centred on x -284. The suds and sign of doorInUse count on the
 * same middle, so a door that moves has to take them along.
 */
const door = [
  form(box(-372, -326, 176, 330, 8), white),
  form(box(-358, -312, 148, 314, 4), '#4fb4ec', line(box(-338, -120, 108, 100, 8), '#2f8cd0', 3)),
  part(oval(-284, -228, 58), '#e8f8ff'),
  at(-284, -214, tub),
  part(oval(-226, -146, 10), '#ffc83d'),
  form(poly([-356, 12, -206, 12, -212, 52, -376, 52], 12), '#ff9cb4', '', { by: [0, -4] }),
];

/**
 * The window goes first and the rest closes over it: its frame reaches down to about y -103, where
 * the worktop, starting at -104, hides the lower edge. One curtain drawing serves both sides,
 * mirrored for positive x. The bowl follows the lemons so that they seem to lie in it.
 */
const kitchen = [
  at(44, -178, view('day') + rod(`${box(-92, -92, 184, 184, 3)}M0 -92V92`, white, 13), 0, 1.3, 0.82),
  each([-86, 174], x =>
    at(
      x,
      -262,
      form(
        'M-20 0H26Q20 70 -2 100L6 150H-22Z',
        '#ffffff',
        each(8, i => dot((i % 2) * 18 - 8, 14 + i * 17, 4, sky)),
      ),
      0,
      x < 0 ? 1 : -1,
    ),
  ),
  rod('M-112 -262H200', '#ffb830', 6),
  rod('M132 -100V-130q0 -16 -16 -16t-16 14', '#b8c8dc', 7),
  form(
    box(-84, -92, 304, 112, 4),
    white,
    each(4, i => line(box(i * 74 - 74, -76, 62, 80, 6), '#d8c8b0', 2.4) + dot(i * 74 - 43, -62, 4, '#ffb830')),
  ),
  form(box(-92, -104, 318, 18, 6), '#e8a860', '', { by: [0, -5] }),
  each(pairs([172, -122, 196, -122, 184, -134]), ([x, y]) => part(oval(x, y, 13, 11), '#ffe030')),
  part('M154 -120H214Q208 -102 184 -102T154 -120Z', '#3f9cec'),
];

/**
 * Three strokes through the middle, turned by 0, 60 and 120, make the six arms.
 */
const snowflake = each(3, i => at(0, 0, line('M0 -20V20M-6 -18l6 6l6 -6M-6 18l6 -6l6 6', '#2f8cd0', 3.4), i * 60));
/**
 * Drawn around the foot and placed by fridge from places.ts, so shadow, feet and note move with
 * it. The seven icicles are 18 wide at steps of 19, from -66 to 66, which keeps them within the
 * body's ±70.
 */
const fridgeShut = at(fridge.x, fridge.y, [
  contact(0, -6, 76),
  each([-54, 36], x => flat(box(x, -14, 18, 14, 3), '#56648c')),
  form(box(-70, -306, 140, 296, 20), '#d8f6f0', line('M-70 -198H70', '#5a8c98', 4), { by: [12, -4] }),
  rod('M-52 -262V-220M-52 -176V-110', '#8aa8c8', 7),
  at(12, -254, snowflake),
  each(7, i => flat(`M${i * 19 - 66} -198h18l-9 ${20 + luck(i) * 24}Z`, '#eafaff', 1.4)),
  at(
    16,
    -100,
    flat(box(-24, -26, 48, 52, 3), '#ffffff') + line('M-14 -6h28M-14 6h20', sky, 3) + flat(oval(0, -24, 6), '#f0463a'),
    7,
  ),
]);

/**
 * The legs come before the top, which hides their upper ends. Two ovals 10 apart give the top its
 * thickness.
 */
const table = [
  contact(-250, 496, 110),
  rod('M-340 430l-10 62M-170 430l10 62', '#c8884c', 12),
  form(oval(-250, 418, 128, 34), '#e8a860'),
  form(oval(-250, 408, 128, 32), white),
];

/**
 * Set at the girl's own stand, so she appears on it wherever that is moved. The darker slab shows
 * below the white one as its edge.
 */
const scale = at(girl.x, girl.y, [
  form(poly([-96, -14, 96, -14, 116, 44, -116, 44], 16), '#9ab0d0'),
  form(poly([-96, -26, 96, -26, 116, 30, -116, 30], 16), '#ffffff'),
  flat('M-30 26a30 20 0 0 1 60 0Z', '#ffe670') + line('M0 26l14 -13', '#f0463a', 3.4),
]);

const dressStand =
  contact(278, 500, 56) +
  part(oval(278, 496, 44, 11), '#c8884c') +
  rod('M278 494V262M246 278L278 266L310 278', '#e8a860', 8);
/**
 * The origin is the basket's foot, 34 below the pile's point, which puts the rim, at -30, just 4
 * below that point.
 */
const basket = at(pile.x, pile.y + 34, [
  contact(0, 0, 60),
  form(
    'M-62 -30H62L54 0H-54Z',
    '#d89850',
    line(
      each(8, i => `M${i * 15 - 52} -30V0`),
      '#a86838',
      2,
    ),
  ),
  rod('M-62 -30H62', '#e8b070', 7),
]);

/**
 * The pieces are a mix of lists and strings; flat opens the lists by one level and leaves the
 * strings whole. Later pieces cover earlier ones.
 */
export const furniture = [door, kitchen, fridgeShut, basket, table, scale, dressStand].flat();

/** Only suds and a sign tell that somebody is inside. */
export const doorInUse = [
  spot(-284, -228, 76, 76, '#ffe670', 0.8),
  form(fluff(-284, -228, 48, 46, 9), '#ffffff', '', { lean: '#6aa0e0' }),
  line('M-324 -150L-284 -176L-244 -150', '#8a5440', 3),
  part(box(-338, -154, 108, 48, 8), '#f0463a'),
  form(fluff(-282, 2, 86, 16, 14), '#ffffff', '', { lean: '#6aa0e0' }),
  each(9, i => {
    // Even bubbles rise along the left edge of the door and odd ones along the right, 36 apart,
    // from y -30 up to -318.
    const [x, y, r] = [i % 2 ? -196 - luck(i) * 20 : -366 + luck(i) * 14, -30 - i * 36, 9 + luck(i + 3) * 9];
    // The glint scales with the bubble and stays inside it: for r = 12 it is 4 right, 4 up and 3
    // in radius.
    return dot(x, y, r, '#ffffff', 0.6) + line(oval(x, y, r), '#58aae0') + dot(x + r / 3, y - r / 3, r / 4, '#ffffff');
  }),
];

/** Laid over the flat when she is dressed: the evening has come early. */
export const ballroom = [
  fill(box(-500, -917, 1000, 1834), down([0, '#4a2c94'], [0.5, '#b0489c'], [1, '#6a34a0'])),
  form(oval(0, 470, 620, 190), '#5a2c8c', line(oval(0, 470, 420, 130), '#ffd870', 5, 0.7, '2 22'), { w: 0 }),
  each([-420, -140, 140, 420], x =>
    fill(`M0 -400L${x - 90} 480H${x + 90}Z`, down([0, '#fff0b8', 0.5], [1, '#fff0b8', 0.06])),
  ),
  spot(50, 410, 400, 110, '#fff0b8', 0.9),
  bunting(-470),
  line('M0 -917V-400', '#e8dcff', 4),
  form(
    oval(0, -350, 62),
    '#e8e4ff',
    each(49, i =>
      fill(
        box((i % 7) * 19 - 66, Math.floor(i / 7) * 19 - 416, 16, 16),
        ['#ffffff', '#b0a4f0', '#ffc8e8'][Math.floor(luck(i) * 3)],
      ),
    ),
  ),
  each(34, i => sparkle(luck(i) * 940 - 470, luck(i + 50) * 1400 - 760, 8 + luck(i + 7) * 16)),
];
