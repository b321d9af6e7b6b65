// The kitchen's walls, floor and window: black and gold by night, whitewashed by morning.
import {
  across,
  at,
  box,
  clip,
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
  type Point,
  part,
  poly,
  rod,
  shade,
  sparkle,
  spot,
} from '#art/brush.ts';
import * as kit from '#art/rooms/index.ts';
import { tag } from '../../assets/LevelPirn1/parts/LevelVosk1_91.ts';

/**
 * Paints two floors, two walls and two window views, a grand and a homely one of each. Each pair
 * goes through one shared function, slab, shell or skyline, and differs in colours and details, so
 * floor, wall and window fit together in whatever mix. What holds them together is the set of
 * heights below and the one window pane.
 */
export const [gold, black, wood] = ['#ffc83d', '#352c48', '#d09a5c'];
/**
 * Heights on the picture, where y grows downwards: the level at which the floor's lines would
 * meet, the foot of the wall and its top.
 */
const [eye, skirting, cornice] = [-400, -70, -590];

/** A slab of the floor, by its column from the middle and its row from the wall. */
const slab = (column: number, row: number, width: number, growth: number) => {
  // Each row multiplies both the distance from the middle and the depth below the eye, so the
  // seams run towards one point at 0, -400. With a width of 76 and a growth of 1.2, corner 1, 0
  // lies at 76, -70 and corner 1, 1 at 91.2, -4. In here across is a number and hides the brush
  // function of that name.
  const corner = (across: number, along: number): Point => [
    across * width * growth ** along,
    eye + (skirting - eye) * growth ** along,
  ];
  // The corners go around the slab; in another order its edges would cross.
  return poly([corner(column, row), corner(column + 1, row), corner(column + 1, row + 1), corner(column, row + 1)]);
};
const underWall = fill(box(-500, skirting, 1000, 110), down([0, '#2a1840', 0.4], [1, '#2a1840', 0]));

export const marble = [
  each(8, row =>
    each(14, i => {
      // Fourteen columns run from -7 to 6, so a seam lies in the middle. At the wall they span
      // 1064, just over the picture's 1000.
      const d = slab(i - 7, row, 76, 1.2);
      return fill(d, (row + i) % 2 ? '#40344f' : '#a98548') + line(d, gold, 2.4);
    }),
  ),
  each([-300, -70, 190], x =>
    fill(`M${x} -70h70L${x * 2.4 - 60} 917h-170Z`, down([0, '#ffffff', 0.22], [1, '#ffffff', 0])),
  ),
  underWall,
  sparkle(-128, 20, 14) + sparkle(40, 24, 9) + sparkle(-250, 490, 16) + sparkle(300, 600, 18),
  // a floor has nothing to hang its tag on, so that has a stand
  part(oval(112, 62, 30, 9), gold) + rod('M112 58V-22H88', gold, 5) + tag(88, -22, 4, 1.15),
];

export const bricks = [
  each(15, row =>
    each(18, i => {
      // Odd rows move by half a brick, as in a real bond. The 18 columns still reach past 500 on
      // both sides: such a row spans -527 to 589 at the wall.
      const d = slab(i - 9 + (row % 2) / 2, row, 62, 1.1);
      // A factor of 19 for 18 bricks gives each brick a number of its own: row 0 ends at 17 and
      // row 1 starts at 19.
      return fill(d, mix('#e0a47c', '#cc8868', luck(row * 19 + i))) + line(d, '#a86c58', 2);
    }),
  ),
  underWall,
  // the sun falls through the window
  fill('M30 -10H160L-130 560H-330ZM176 -10H306L100 560H-104Z', '#fff4c0', 0.36),
  kit.stand(-320, 760, kit.sack()) + kit.stand(320, 770, kit.jar('good')),
];

/**
 * The painted pattern goes straight onto the wall, so the shading at the top and sides darkens it
 * as well. The beams come last and cover the joints. The lower one spans -84 to -64 across the
 * wall's foot at -70, so a wall must be painted after its floor.
 */
const shell = (wall: string, ceiling: string, beams: string, painted: string) => [
  fill(box(-500, -917, 1000, 330), ceiling),
  each(9, i => rod(`M${(i - 4) * 120} ${cornice}L${(i - 4) * 230} -930`, beams, 14)),
  fill(box(-500, cornice, 1000, skirting - cornice), wall),
  painted,
  fill(box(-500, cornice, 1000, 100), down([0, '#2a1840', 0.3], [1, '#2a1840', 0])),
  each([1, -1], side =>
    at(
      0,
      0,
      fill(box(384, cornice, 116, skirting - cornice), across([0, '#2a1840', 0], [1, '#2a1840', 0.35])),
      0,
      side,
    ),
  ),
  form(box(-510, cornice - 26, 1020, 32), beams, '', { by: [0, -8] }),
  form(box(-510, skirting - 14, 1020, 20), beams, '', { by: [0, -5] }),
];

/** A gilt shell, its foot at 0, 0. */
const scallop = (size: number) =>
  each(7, i => at(0, 0, line(`M0 0V${-size}`, gold, 2, 0.6), i * 22 - 66)) +
  line(`M${-size * 0.92} ${-size * 0.4}A${size} ${size} 0 0 1 ${size * 0.92} ${-size * 0.4}L0 0Z`, gold, 2.4, 0.7);
const chandelier = at(256, -522, [
  rod('M0 -400V0M-110 -30Q-100 30 0 0Q100 30 110 -30M-54 -30Q-50 20 0 0Q50 20 54 -30', gold, 6),
  each([-110, -54, 54, 110], x => spot(x, -48, 44, 44, '#ffb040', 0.6) + flat(oval(x, -46, 9, 16), '#fffbe0')),
  each(7, i => flat(`M${i * 30 - 90} 12l7 14l-7 16l-7 -16Z`, '#cfeaff', 1.4)),
]);
/**
 * Shells stand 92 apart, odd rows shifted by 46. The sixth row has its feet at -88, just above the
 * skirting.
 */
export const gilded = [
  ...shell(
    '#2c2440',
    '#241c36',
    gold,
    each(6, row => each(12, i => at(i * 92 - 520 + (row % 2) * 46, row * 84 - 508, scallop(44)))),
  ),
  chandelier,
  tag(-52, -440, 10, 1.4),
];

/**
 * The nails have the same coordinates as the bundles that hang from them, so move both together.
 */
export const whitewashed = [
  ...shell(
    '#fff6e4',
    '#ecd0a0',
    '#b07848',
    each(26, i => line(`M${luck(i) * 960 - 480} ${luck(i + 50) * 330 - 560}q26 -8 56 0`, '#eadcc4', 4)) +
      fill(box(-500, -196, 1000, 126), '#a4d0bc') +
      line('M-500 -196H500', '#6aa890', 6) +
      spot(300, -380, 330, 260, '#ffe08a', 0.45),
  ),
  dot(-82, -446, 4, '#6a4a3c') + at(-82, -446, kit.harvest('#f0463a', 5)),
  dot(-40, -446, 4, '#6a4a3c') + at(-40, -446, kit.harvest(gold, 4)),
];

/**
 * One outline serves as sky, as clip and as frame. The crossbar at 341 is its middle, 238 + 103.
 */
const pane = box(238, -458, 206, 192, 4);
/** High over the town's roofs. */
const skyline = (sky: string[], towers: string, lights: string, star: string) => [
  clip(pane, [
    fill(pane, down(...sky)),
    star,
    each(7, i => {
      // Towers are 28 wide and 31 apart. They are 100 high, so even with its top at -356 one would
      // reach -256, below the pane's edge at -266.
      const [x, y] = [236 + i * 31, -300 - luck(i + 3) * 56];
      // Eight windows stand in two columns and four rows: k = 5 is column 1, row 2, at x + 16 and
      // y + 39. With 9 numbers set aside per tower, no two windows ask luck for the same one.
      return (
        fill(box(x, y, 28, 100), i % 2 ? towers : shade(towers)) +
        fill(box(x - 1, y - 4, 30, 6, 3), '#f4faff') +
        each(8, k =>
          luck(i * 9 + k) < 0.6 ? fill(box(x + 5 + (k % 2) * 11, y + 9 + (k >> 1) * 15, 6, 8), lights) : '',
        )
      );
    }),
  ]),
  rod(`${pane}M341 -458V-266`, '#f4e8d6', 8),
  part(box(228, -268, 226, 14, 4), '#f4e8d6'),
];
/**
 * Moon and stars are painted before the towers, which cover any that lie behind them.
 */
export const night = skyline(
  ['#141c58', '#6a4ea0'],
  '#3c3c80',
  '#ffe08a',
  dot(292, -400, 19, '#fff6d0') + each(9, i => dot(244 + luck(i) * 190, -450 + luck(i + 9) * 80, 1.8, '#ffffff')),
);
/**
 * The sun stands almost where the moon stood, and the towers ask luck for the same numbers as by
 * night.
 */
export const morning = skyline(
  ['#7cc4f4', '#ffe4b0'],
  '#c4c8ec',
  '#fff6e6',
  spot(292, -398, 90, 90, '#fff6c0') + dot(292, -398, 28, '#ffb03a'),
);
