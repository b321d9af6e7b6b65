// One room, under neon and by day.
import {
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
  poly,
  rod,
  sparkle,
  spot,
} from '#art/brush.ts';
import { props } from '#art/people/props.ts';
import { cream, cyan, magenta, night, tag } from '../../assets/LevelPirn1/parts/LevelPirn1_40.ts';

/**
 * Builds two rooms on one set of outlines, so that walls, floor lines, window, niche and ledge
 * stay put when the room changes. Colours and hangings go in as arguments, and each room joins its
 * layers from back to front into one string. The neon look comes from stroking the same path four
 * times, wide and faint first: width 6 gives 30, 15.6 and 6, then a white core of 2.16. The two
 * floors follow the same perspective through onFloor or lie over the same patch of ground.
 */
const neon = (d: string, colour: string, width = 6) =>
  line(d, colour, width * 5, 0.12) +
  line(d, colour, width * 2.6, 0.25) +
  line(d, colour, width) +
  line(d, '#ffffff', width * 0.36, 0.9);

/** The point of the floor at `y` on the line that leaves the back wall at `x`. */
const onFloor = (x: number, y: number): Point => [x * (1 + y / 620), y];
const wall = box(-510, -520, 1020, 520);
/**
 * It reaches down to -500 while the wall starts at -520, so it must be painted after the wall.
 * Both rooms cover that edge with a strip.
 */
const ceiling = box(-510, -920, 1020, 420);
const ground = box(-510, 0, 1020, 920);
/**
 * Seventeen seams, 64 apart at the back wall. By y 920 they have spread about 2.48 times, so the
 * outer ones end near 1272, far outside the ground.
 */
const boards = each(17, i => `M${i * 64 - 512} 0L${onFloor(i * 64 - 512, 920).join(' ')}`);
const rafters = each(7, i => `M${i * 150 - 450} -506L${(i * 150 - 450) * 1.7} -920`);
const pane = box(44, -462, 314, 184, 8);
/**
 * The dark strip runs along the top and left edges only, as a shadow inside the recess. Its middle
 * is -95, -237, where the money and the receipt are placed.
 */
const niche = (colour: string) =>
  form(box(-160, -302, 130, 130, 6), colour, fill('M-160 -302h130v14h-116v116h-14Z', '#1c1030', 0.4));

/**
 * Sky, houses, snow and flakes are cut to the pane, then the frame, curtains, rail and sill go
 * over the cut edge. One curtain is drawn left of zero and mirrored about x 201, the middle of the
 * pane.
 */
const outlook = (sky: string[], town: string, lamps: string, snow: string, frame: string, cloth: string) =>
  clip(pane, [
    fill(pane, down(...sky)),
    each(8, i => {
      // A taller house starts higher, but its foot stays at -310, where the snow bank hides it.
      // With high at 51 it runs from -371 to -310.
      const [x, high] = [44 + i * 41, 26 + luck(i + 3) * 50];
      return (
        fill(box(x, -320 - high, 36, high + 10), town) +
        fill(box(x + 8, -310 - high, 7, 8) + box(x + 21, -298 - high, 7, 8), lamps)
      );
    }),
    fill('M44 -318Q200 -336 358 -316V-270H44Z', snow),
    each(16, i => dot(50 + luck(i) * 300, -456 + luck(i + 40) * 110, 2, '#ffffff', 0.8)),
  ]) +
  rod(pane, frame, 10) +
  each([1, -1], side =>
    at(
      201,
      0,
      form(
        'M-176 -476H-104Q-112 -410 -156 -366Q-144 -320 -148 -284H-176Z',
        cloth,
        line('M-150 -476Q-150 -410 -166 -366M-128 -476Q-132 -420 -160 -372', night, 2, 0.3),
      ),
      0,
      side,
    ),
  ) +
  rod('M18 -478H384', frame, 7) +
  form(box(30, -282, 342, 16, 5), frame);
/**
 * The top at -116 is the height at which the wine and the tea are placed.
 */
const ledge = (colour: string) => form(box(26, -116, 170, 13, 4), colour) + rod('M50 -102v10M172 -102v10', colour, 5);

/** Only tall screens show these. */
const garland = (hung: (i: number) => string) =>
  line('M-510 -690Q0 -490 510 -690', '#8a6c88', 3) +
  each(11, i => at(i * 90 - 450, -590 - ((i * 90 - 450) / 51) ** 2, hung(i), (5 - i) * 3.6));
const parcels = each(
  [
    [-340, 640, -4, 1.7],
    [-190, 668, 9, 1.2],
    [300, 650, 5, 1.9],
  ],
  ([x, y, turn, size]) => at(x, y, props.parcel, turn, size),
);

/**
 * Hexagons of radius 56 are about 97 wide and 104 apart, which leaves a gap of 7, and odd rows
 * shift by half a step. The neon strips follow ceiling and ground because they lie on their edges.
 */
export const den = [
  fill(wall, down('#38246c', '#583898')),
  each(5, row =>
    each(11, i =>
      line(
        poly(
          [0, 1, 2, 3, 4, 5].map(
            (k): Point => [
              i * 104 - 520 + (row % 2) * 52 + 56 * Math.sin((k * Math.PI) / 3),
              -450 + row * 92 + 56 * Math.cos((k * Math.PI) / 3),
            ],
          ),
        ),
        '#7854c0',
        2.4,
        0.35,
      ),
    ),
  ),
  spot(-330, -240, 300, 300, magenta, 0.4) + spot(320, -160, 280, 260, cyan, 0.3),
  fill(ceiling, down('#181440', night)) + neon(rafters, '#8c6cff', 4),
  fill(ground, down('#2a2058', '#3c2c78')) + line(boards, '#6c54c0', 2.4, 0.5),
  garland(i => neon(oval(0, 12, 5), i % 2 ? cyan : magenta, 8)),
  neon('M-510 600C-200 520 -160 700 20 620S300 560 510 590', cyan, 4) + parcels,
  neon('M-510 -504H510', magenta) + neon('M-510 -2H510', cyan),
  outlook(['#141c58', '#3c4ca8'], '#28307c', '#ffd878', '#8c9ce0', '#50c8e8', '#d84cb0'),
  niche('#382858') + ledge('#a88cf0'),
  at(-16, -156, neon('M-296 -320L-340 -246H-308L-322 -190L-268 -268H-300L-276 -320Z', magenta, 5)),
  at(
    286,
    -214,
    neon(
      'M-32 -22H32Q52 -20 56 18Q50 36 26 12H-26Q-50 36 -56 18Q-52 -20 -32 -22ZM-36 -4h18M-27 -13v18M22 0h1M33 -9h1',
      cyan,
      4,
    ),
  ),
].join('');

/**
 * The stack on the floor reads one colour for each of its five books without wrapping round, so
 * the list must not get shorter.
 */
const spines = ['#d8604c', '#4c8cc0', '#f0c05c', '#58a078', '#b07cb8'];
/**
 * The beam of light comes after floor, skirting and window so that it falls across them. On the
 * shelf both luck calls of a book must agree, for then its height cancels out and every book ends
 * at -188.
 */
export const study = [
  fill(wall, down('#f4dcb0', '#fff0d0')),
  each(26, i => fill(box(i * 40 - 510, -520, 14, 430), '#e8c898', 0.22)),
  fill(box(-510, -90, 1020, 90), '#a4c8b0') + flat(box(-510, -96, 1020, 9), cream),
  fill(ceiling, down('#dcbc94', '#f0dcbc')) + rod(rafters, '#c08c5c', 18) + form(box(-520, -516, 1040, 22), '#c08c5c'),
  fill(ground, down('#c48c58', '#e0ac70')) + line(boards, '#98603c', 2.4, 0.6),
  each(40, i => {
    // x falls on a board seam, so each short line joins two neighbours. From x -256 at y 310 it
    // runs from -384 to -288.
    const [x, y] = [(i % 14) * 64 - 448, 30 + luck(i + 9) * 800];
    return line(`M${onFloor(x, y).join(' ')}L${onFloor(x + 64, y).join(' ')}`, '#98603c', 2, 0.5);
  }),
  garland(i => flat('M-26 0H26L0 52Z', spines[i % 5])),
  each(5, i =>
    form(box(-400 + luck(i) * 30, 680 - i * 26, 170, 26, 4), spines[i], fill(box(-380, 687 - i * 26, 200, 11), cream)),
  ),
  at(300, 650, props.parcel, 0, 1.9),
  flat(box(-510, -14, 1020, 16), '#a8704c'),
  outlook(['#78c4f4', '#e4f4ff'], '#a8c8e8', '#f4faff', '#ffffff', '#b8804c', '#8cc0a0'),
  fill('M44 -266H358L170 620H-420Z', down([0, '#fffbe0', 0.42], [1, '#fffbe0', 0.08])),
  niche('#a88060') + ledge('#b8804c'),
  each(7, i => flat(box(222 + i * 18, -232 - luck(i) * 16, 17, 44 + luck(i) * 16, 2), spines[i % 5], 1.6)),
  form(box(208, -190, 156, 11, 4), '#b8804c'),
].join('');

/**
 * Five edges bound four rows, and the rows get deeper towards the viewer: 56, 68, 80, 94.
 */
const rows = [108, 164, 232, 312, 406];
/**
 * Takes row 0 to 3, as it also reads the edge after it. The inset of 3 on every side leaves seams
 * of 6, measured before onFloor widens them.
 */
const tile = (i: number, row: number) => {
  const [x, far, near] = [i * 80 - 240, rows[row] + 3, rows[row + 1] - 3];
  return poly([onFloor(x + 3, far), onFloor(x + 77, far), onFloor(x + 77, near), onFloor(x + 3, near)], 6);
};
const stage = poly([onFloor(-246, 101), onFloor(246, 101), onFloor(246, 412), onFloor(-246, 412)], 10);
export const danceFloor = [
  form(stage, night),
  each(4, row =>
    each(6, i => {
      // Adding row to column makes the colours run in diagonals: column 1 of row 1 gives index 2,
      // cyan.
      const colour = [magenta, '#8464f0', cyan, '#8464f0'][(i + row) % 4];
      return (
        fill(tile(i, row), down(mix(colour, night, 0.35), colour)) +
        line(tile(i, row), mix(colour, '#ffffff', 0.6), 2.4)
      );
    }),
  ),
  sparkle(-70, 150, 14) + sparkle(96, 270, 12) + tag(-14, 208, -24, 1.25),
].join('');

/**
 * Its near edge at y 412 is that of the dance floor. The rings shrink by 48 and 22 per step, from
 * 304 by 136 to 64 by 26, and every other one is dashed.
 */
export const ragRug = form(
  oval(0, 266, 330, 146),
  '#d88c6c',
  each(6, i =>
    line(oval(0, 264, 304 - i * 48, 136 - i * 22), [cream, '#8cb0a0', '#f0c880'][i % 3], 11, 0.9, i % 2 ? '' : '16 15'),
  ),
);
