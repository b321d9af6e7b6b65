// What the cards have bought, and what takes its place. Each stands on 0, 0, or hangs from it.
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
  oval,
  pairs,
  part,
  rod,
  sparkle,
  star,
} from '#art/brush.ts';
import { kettle } from '#art/rooms/index.ts';
import { note } from '#art/things/money.ts';
import { cream, cyan, gold, magenta, night, tag } from '../../assets/LevelPirn1/parts/LevelPirn1_40.ts';

/**
 * Draws the furniture and goods as layers painted in list order, so what comes later hides the
 * joints of what came before. Standing things grow towards negative y and the fans towards
 * positive y, which lets the caller place either by one point. Rivals for a place keep to a
 * similar footprint, and some share a helper: gold and coal are stacked by pyramid, and both woks
 * sit on onBurner. Where a drawing carries a tag, its rival has none.
 */
const [wood, iron, white] = ['#c89058', '#5c6484', '#f8f6ff'];
/**
 * The t command mirrors the bend before it, so the first wisp curves both ways over a height of
 * 34. The second starts 18 to the right and is half as tall.
 */
const steam = (x: number, y: number) =>
  line(`M${x} ${y}q-8 -9 0 -17t0 -17M${x + 18} ${y + 2}q-8 -9 0 -17`, '#ffffff', 4, 0.8);

/**
 * Both blades of one side are drawn once and mirrored. The drops hang lower towards the middle, at
 * 102.4, 113.2 and 124, and the middle one is painted last. The hub then covers the roots of the
 * blades.
 */
export const crystalFan = [
  rod('M0 4V60', gold, 8) + part('M-26 2H26Q22 22 0 22T-26 2Z', gold),
  each([1, -1], side =>
    at(
      0,
      62,
      [
        part('M14 -6L78 -34Q104 -36 98 -20L22 2Z', '#e8a42c'),
        part('M16 0L108 2Q134 14 112 26L16 10Z', gold, line('M44 8L108 14', '#ffffff', 3, 0.8)),
      ],
      0,
      side,
    ),
  ),
  each([-36, 36, -18, 18, 0], x =>
    at(x, 124 - Math.abs(x) * 0.6, line('M0 -26V0', cream, 2) + part('M0 -4L9 12L0 32L-9 12Z', '#b8f4ff')),
  ),
  part(oval(0, 66, 30, 18), gold, dot(0, 68, 7, magenta)) + part(box(-44, 82, 88, 12, 6), gold),
  sparkle(-70, 116, 13) + tag(86, 84),
];
/**
 * The leaf outline is written twice, as the shape and as its red border, and the two must stay
 * equal. The ribs run to y 170, past the leaf's lower edge at 162.
 */
export const leafFan = [
  line('M0 0V28', '#8a6240', 3),
  form(
    'M0 58C-70 30 -82 150 0 162C82 150 70 30 0 58Z',
    '#ecd08c',
    each(9, i => line(`M0 58L${i * 24 - 96} 170`, '#b89050', 2)) +
      line('M0 58C-70 30 -82 150 0 162C82 150 70 30 0 58Z', '#c8604c', 9),
  ),
  rod('M0 24V92', wood, 7),
];

/**
 * The wheels come first so that the body, whose belly is at -32, hides the tops of the struts at
 * -40. The near wing is laid over the body last.
 */
export const jet = [
  contact(0, -4, 100),
  each([-40, 76], x => rod(`M${x} -40V-14`, iron, 4) + part(oval(x, -12, 9), night)),
  part('M-126 -136H-102L-62 -84H-112Z', magenta, fill(star(-102, -106, 5, 10, 4), white)),
  form('M-128 -88H62Q104 -88 136 -54Q140 -34 96 -32H-50Q-106 -42 -128 -88Z', white, [
    line('M-120 -50H140', gold, 7),
    each(5, i => flat(oval(i * 25 - 52, -69, 7, 8), '#3c8ce0', 1.4)),
    flat('M78 -80H110L128 -62H78Z', '#3c8ce0', 1.4),
  ]),
  part('M36 -50L-44 -12H-76L-24 -50Z', '#d8dcf8') + part(box(-108, -80, 42, 22, 10), gold),
  sparkle(96, -112, 13) + tag(52, -62, -8, 0.95),
];
/**
 * Each wheel needs only four lines, since a line of 70 through the hub turned by 0, 45, 90 and 135
 * degrees makes eight spokes. The frame ends on the hubs at -60 and 60. The greens precede the
 * basket, which hides their lower part.
 */
export const bicycle = [
  contact(0, -6, 84, '#6679d6'),
  each([-60, 60], x =>
    at(x, -44, each(4, i => at(0, 0, line('M-35 0H35', '#8b9ab8', 1.4), i * 45)) + line(oval(0, 0, 36), '#4a3c58', 7)),
  ),
  rod('M-60 -44L-28 -94H42L-6 -44ZM-6 -44L-32 -106M60 -44L38 -118H20', '#e0584c', 5),
  part(oval(-34, -109, 18, 6), '#6a4438') + part(oval(-6, -44, 9), '#aab6cc'),
  part(fluff(70, -118, 16, 12, 7), '#78c068') +
    part('M48 -114H92L86 -88H54Z', wood, line('M48 -101H92M64 -114v26M77 -114v26', '#8a6240', 1.6)),
];

/**
 * The light under the hood fades to nothing at -98, just below the top edge of the counter. The
 * counter is painted later and so closes off the beam.
 */
export const fittedKitchen = [
  contact(0, -4, 84),
  form(
    box(-98, -200, 76, 198, 9),
    white,
    line('M-98 -122H-22', '#a8a4d0', 3) +
      flat(box(-86, -184, 38, 44, 4), cyan) +
      rod('M-34 -176v38M-34 -108v48', gold, 4),
  ),
  part('M22 -202H54V-178L94 -156V-146H-16V-156L22 -178Z', gold) +
    fill('M-10 -144H88L98 -98H-20Z', down([0, '#fff0a0', 0.6], [1, '#fff0a0', 0])),
  form(
    box(-20, -90, 118, 88, 5),
    white,
    flat(box(-6, -62, 88, 48, 6), night) +
      fill(box(2, -54, 72, 32, 4), down('#ff9c3c', magenta)) +
      each(4, i => flat(oval(6 + i * 21, -76, 5), gold, 1.2)),
  ),
  part(box(-24, -100, 126, 13, 4), gold) + rod('M66 -102v-22q-10 -16 -22 -2', '#c8d4f0', 5),
  sparkle(8, -120, 12) + tag(-62, -110, 8),
];
/**
 * Each course draws its lower joint and the upright joints above it, shifted by 24, half a brick,
 * in odd rows. Row 1 has its joint at -48 and uprights from -70 down to it. The flue comes first
 * so that the stove stands in front of it, and the kettle rests on the plate's top edge at -104.
 */
export const brickStove = [
  contact(0, -4, 84),
  part(oval(-36, -166, 20), '#aab6cc') + rod('M-64 -96V-148Q-64 -166 -38 -166', iron, 20),
  form(
    box(-90, -92, 176, 90, 5),
    '#d07c58',
    each(4, row =>
      line(
        `M-90 ${row * 22 - 70}H90${each(4, i => `M${i * 48 - 70 + (row % 2) * 24} ${row * 22 - 92}v22`)}`,
        cream,
        2,
        0.7,
      ),
    ),
  ),
  flat('M-26 -8V-40a26 24 0 0 1 52 0V-8Z', '#4a2438') +
    fill('M-16 -10Q-22 -28 -8 -36Q-6 -26 2 -50Q24 -26 16 -10Z', '#ffb03c'),
  part(box(-96, -104, 188, 15, 4), cream) + at(24, -104, kettle(), 0, 0.9),
];

/**
 * The origin is in the screen, not at its foot, so a turn tilts stand and picture together. The
 * picture must fit a face 5 narrower on each side, -53 to 53 for a width of 116. The white rim is
 * drawn again last to stay whole over it.
 */
const screen = (x: number, y: number, w: number, turn: number, shown: string) =>
  at(
    x,
    y,
    rod('M0 30V58', iron, 8) +
      form(box(-w / 2, -42, w, 80, 6), night) +
      fill(box(5 - w / 2, -37, w - 10, 68, 3), down('#28c8f0', '#a058f0')) +
      shown +
      line(box(-w / 2, -42, w, 80, 6), white, 2.4),
    turn,
  );
/**
 * The desk top has to follow the screens: their stands reach down to -102 in the middle and about
 * -94 at the sides, and the top begins at -106, so it hides the feet. Keyboard and mouse then lie
 * on it.
 */
export const gamingDesk = [
  contact(0, -12, 104),
  rod('M-104 -84L-116 -12H-84M104 -84L116 -12H84', night, 11),
  form(
    box(14, -76, 68, 68, 6),
    night,
    each([-58, -27], y => line(oval(48, y, 11), y < -40 ? cyan : magenta, 5)) + line(box(14, -76, 68, 68, 6), white, 4),
  ),
  screen(-92, -152, 66, -8, fill(star(0, -4, 5, 18, 8), gold)) +
    screen(92, -152, 66, 8, fill('M0 14C-34 -8 -12 -28 0 -12C12 -28 34 -8 0 14Z', '#ff5878')),
  screen(
    0,
    -160,
    116,
    0,
    fill('M-53 31V12h30v-12h34v12h42v19Z', '#58e08c') +
      fill('M-26 -4V-26l8 8l8 -12l8 12l8 -8V-4H-26Z', gold) +
      each(3, i => dot(18 + i * 12, -16, 3, white)),
  ),
  form('M-112 -106H112L130 -80V-68H-130V-80Z', white, line('M-130 -73H130', magenta, 8)),
  flat('M-50 -101H40L46 -85H-56Z', night) +
    line('M-44 -96H36M-47 -90H39', cyan, 3, 1, '4 6') +
    part(oval(72, -93, 11, 7), magenta),
  tag(-62, -70, 10),
];
/**
 * Each book sits 15 higher and 3 further right than the one below, and its pages shift with it.
 * Books, paper and lamp foot come after the table top because they overlap its back edge at -116.
 */
export const writingDesk = [
  contact(0, -12, 104),
  each([-104, 90], x => form(box(x, -80, 15, 70, 3), '#a8704c')),
  form(box(-110, -84, 220, 36, 4), '#b87c50', line(box(-44, -72, 88, 18, 3), '#7a4830', 2) + dot(0, -63, 4, cream)),
  form('M-106 -116H106L124 -88V-78H-124V-88Z', '#e0b078'),
  each(['#4c8cc0', '#d8604c', '#58a078'], (colour, i) =>
    part(box(-100 + i * 3, -118 - i * 15, 58, 15, 3), colour, fill(box(-92 + i * 3, -114 - i * 15, 52, 6), cream)),
  ),
  part(
    'M-28 -112Q-8 -120 8 -112Q26 -120 44 -112L52 -92Q28 -98 8 -91Q-12 -98 -36 -92Z',
    '#ffffff',
    line('M8 -112v20M-20 -105h20M16 -105h22', '#9fb0c8', 2),
  ),
  rod('M86 -108L98 -156L70 -184', iron, 5) + part(oval(84, -106, 19, 6), '#58a078'),
  dot(52, -166, 10, '#fff0a0') + part('M30 -176Q48 -212 78 -194Q88 -180 76 -156Z', '#58a078'),
];

/**
 * The base is at y 0, so bottles with different x stand on one line. The stopper goes on last,
 * over the foil of the neck.
 */
const bottle = (x: number, colour: string) =>
  at(
    x,
    0,
    form(
      'M-19 0V-62Q-19 -76 -7 -88V-122H7V-88Q19 -76 19 -62V0Z',
      colour,
      flat(box(-14, -52, 28, 34, 4), cream, 1) +
        fill(star(0, -35, 5, 9, 4), '#d8902c') +
        fill(box(-10, -124, 20, 34), gold),
      { by: [4, -2] },
    ) + part(oval(0, -124, 9, 7), gold),
  );
/**
 * The red box is wider than the bowl of the glass, so it is handed to part as the bowl's inside
 * and not added on top.
 */
export const wine = [
  bottle(-54, '#e0305c') + bottle(-10, '#38b878'),
  line('M46 -34V-2M33 -2H59', white, 4) +
    part('M26 -76H66Q68 -34 46 -32Q24 -34 26 -76Z', '#e0f4ff', fill(box(20, -58, 50, 30), '#e0305c')),
  sparkle(58, -106, 12) + tag(-6, -96, -38, 0.9),
];
/**
 * Handle and spout are painted before the pot, whose body covers the ends where they join. The
 * steam starts 12 above the rim of the cup.
 */
export const tea = [
  rod('M-56 -48c-26 -6 -24 34 0 30', '#b0684c', 5) + part('M4 -34Q20 -36 24 -56L34 -54Q32 -18 4 -14Z', '#b0684c'),
  part(oval(-24, -68, 7), '#b0684c') +
    form('M-48 0C-76 -34 -52 -64 -24 -64S28 -34 0 0Z', '#b0684c', line('M-52 -52Q-24 -44 4 -52', '#6a3828', 2)),
  part('M36 -28H74Q72 0 55 0T36 -28Z', '#ffffff', line('M34 -19H76', '#4c8cc0', 4)) + steam(48, -40),
];

/**
 * Draws from the bottom up, in rows of three, two and one, each row set in by half a step of 50.
 * The x values are -50, 0, 50, then -25, 25, then 0. The caller turns the row into a height.
 */
const pyramid = (draw: (x: number, row: number) => string) =>
  each(3, row => each(3 - row, i => draw((i - 1 + row / 2) * 50, row)));
/**
 * Bars are 35 tall but the rows rise by only 32, so each bar overlaps the row below by 3 and no
 * gap shows.
 */
export const goldBars = [
  contact(0, -6, 66) + part(box(-80, -22, 160, 18, 8), '#d83060'),
  pyramid((x, row) =>
    at(
      x,
      -20 - row * 32,
      part(
        'M-25 0L-19 -26L-14 -35H14L19 -26L25 0Z',
        gold,
        fill('M-19 -26L-14 -35H14L19 -26Z', '#fff0a0') + line('M-9 -13H9', '#d8902c', 4),
      ),
    ),
  ),
  sparkle(-52, -96, 14) + tag(36, -92, -32, 0.9),
];
/**
 * The rise of 30 equals the distance from a briquette's base line to the centre of its top, so the
 * next one covers part of that top. The fourteen numbers are read in twos as seven holes, one in
 * the middle and six around it.
 */
export const coal = [
  contact(0, -6, 66) + part(box(-80, -16, 160, 12, 3), wood),
  pyramid((x, row) =>
    at(
      x,
      -18 - row * 30,
      part('M-24 -30V-4Q0 8 24 -4V-30Z', '#4c4460') +
        flat(oval(0, -30, 24, 10), '#6c6484') +
        fill(
          each(pairs([-13, 0, 13, 0, 0, 0, -6, -5, 6, -5, -6, 5, 6, 5]), ([a, b]) => oval(a, b - 30, 3, 1.8)),
          '#281c38',
        ),
    ),
  ),
];

/**
 * The dish goes between the dark inside of the wok and its front wall, and that order makes the
 * food look as if it lies in it. At the middle the front wall begins at -96, so lower parts of the
 * dish are hidden. The dish is added to a string, so a list has to be joined before it is passed.
 */
const onBurner = (metal: string, stand: string, dish: string) =>
  contact(0, -6, 50) +
  rod('M-30 -56L-42 -10M30 -56L42 -10M0 -56V-6', stand, 7) +
  part(box(-38, -66, 76, 16, 6), stand) +
  each([-1, 1], side => rod(`M${side * 56} -104q${side * 22} -6 ${side * 12} 14h${side * -14}`, metal, 3)) +
  flat(oval(0, -106, 60, 13), '#8a5038') +
  dish +
  form('M-60 -106Q0 -86 60 -106Q54 -62 0 -62T-60 -106Z', metal);
const red = '#f4503c';
/**
 * The body reaches down to -88, and its lower end disappears behind the wok's rim. Claws come
 * before the body and eyes after it, so the arms start from under the shell.
 */
export const lobsterWok = [
  onBurner(
    gold,
    '#e8a42c',
    [
      each([1, -1], side =>
        at(
          0,
          0,
          rod('M12 -112L38 -128', red, 6) +
            part('M36 -126C16 -140 24 -168 36 -174L42 -150L54 -170C68 -152 58 -126 36 -126Z', red) +
            line('M4 -150Q6 -176 20 -184', '#ff9c78', 2.4),
          0,
          side,
        ),
      ),
      part(oval(0, -120, 19, 32), red, line('M-18 -116q18 8 36 0M-18 -104q18 8 36 0', '#a82830', 2)),
      each([-8, 8], x => flat(oval(x, -144, 6), '#ffffff', 1.2) + dot(x, -144, 2.8, night)),
    ].join(''),
  ),
  sparkle(-30, -82, 10) + tag(40, -78, -16, 0.9),
];
/**
 * The food is centred near -108, level with the wok's opening. The steam is left out of the dish
 * because it rises above everything and must not be covered.
 */
export const ironWok = [
  onBurner(
    iron,
    '#a8704c',
    part(oval(0, -108, 46, 17), '#f8e0a0', line('M-36 -106q10 -14 20 0t20 0t20 0', '#d8a850', 2.4)) +
      flat(oval(14, -118, 16, 8), '#ffffff', 1.2) +
      dot(14, -119, 5, '#ffb030') +
      flat(oval(-22, -117, 12, 6), '#68b858', 1.2),
  ),
  steam(-10, -138),
];

/**
 * Each crown sits over a branch end and is painted with its own three coins, so a later crown may
 * overlap the coins of an earlier one. The coin offsets count from the crown's centre, and a crown
 * can be moved by its one pair.
 */
export const moneyTree = [
  contact(0, -6, 56),
  rod('M0 -50C-30 -90 30 -100 0 -160M-4 -86L-44 -116M8 -116L44 -140', '#b87840', 12),
  each(
    pairs([-44, -126, 42, -146, -8, -184]),
    ([x, y]) =>
      form(fluff(x, y, 33, 23, 8), '#30c890') +
      each(
        pairs([-17, 4, 2, -9, 17, 9]),
        ([a, b]) => flat(oval(x + a, y + b, 10), gold, 1.6) + fill(box(x + a - 3, y + b - 3, 6, 6), '#a86818'),
      ),
  ),
  form('M-52 -54H52L38 -6H-38Z', gold, line('M-50 -30H50', '#d83060', 8) + flat(oval(0, -30, 9), cyan)) +
    part(box(-58, -62, 116, 14, 6), gold),
  sparkle(58, -196, 13) + tag(50, -122, -12, 0.9),
];
/**
 * The stalks turn about a point at -58, inside the pot's rim, and lean from -12 to 12 degrees. The
 * pot is painted over them and hides the roots.
 */
export const springOnions = [
  contact(0, -6, 50),
  each(5, i =>
    at(
      i * 16 - 32,
      -58,
      rod('M0 -26Q-2 -70 -12 -104M0 -26Q4 -60 12 -90', '#58b058', 6) + rod('M0 4V-28', '#f4f8e0', 9),
      i * 6 - 12,
    ),
  ),
  form('M-44 -54H44L32 -6H-32Z', '#d07c58') + part(box(-50, -66, 100, 17, 4), '#d07c58'),
];

/**
 * The notes are centred at x 72 and 74, right on the landscape's edge at 73. Placed at the same
 * point, they stick out beside the picture as long as it is painted over them.
 */
export const peepingNotes = at(72, 26, note(), 24, 0.8) + at(74, -6, note(), -14, 0.8);
/**
 * The frame of 146 by 150 is larger than the niche of 130 by 130, so the picture covers the hole.
 * The snow in front comes last and buries the foot of the mountains.
 */
export const landscape = [
  form(box(-73, -75, 146, 150, 5), '#a8683c'),
  form(box(-61, -63, 122, 126, 2), '#c8ecf8', [
    dot(30, -32, 14, '#ff8c6c'),
    fill('M-70 44L-24 -34L10 18L30 -4L70 50V70H-70Z', '#6c8cc8') +
      fill('M-40 -7L-24 -34L-6 -7l-10 -4l-8 10l-8 -10Z', '#ffffff'),
    fill('M-70 44Q0 26 70 48V70H-70Z', '#ffffff'),
  ]),
];
/**
 * The notes are stacked upwards in steps of 15, swinging to left and right in turn so that each
 * one below still shows.
 */
export const savings = [
  each(5, i => at((i % 2) * 22 - 11, 36 - i * 15, note(), i % 2 ? 7 : -8, 1.05)),
  sparkle(44, -44, 13),
];
/**
 * The torn edge goes back from x 34 in four teeth of 17, which is exactly the width of 68, so the
 * outline closes at -34. Another number of teeth needs another tooth width.
 */
export const receipt = at(
  0,
  0,
  [
    part(
      `M-34 -48H34V48${each(4, () => 'l-8.5 -7l-8.5 7')}Z`,
      '#ffffff',
      line('M-22 -32H22M-22 -20H10M-22 -8H18', '#9fb0c8', 3),
    ),
    line(oval(8, 18, 16), '#e0484c', 3) + line('M0 18l6 7l11 -14', '#e0484c', 4),
  ],
  -7,
);

/**
 * Centred on 0, 0 so that it can be turned in place. The dash pattern of 11 and 9 breaks a line of
 * 78 into four groups, like a card number.
 */
export const card = [
  form(box(-50, -33, 100, 66, 9), '#3c78e8', fill('M-50 33L50 -22V33Z', '#a058f0', 0.8), { by: [2, -4] }),
  flat(box(-39, -17, 22, 17, 4), gold, 1.2) + line('M-39 -8h22M-28 -17v17', '#c88820', 1.2),
  line('M-38 15H40', '#ffffff', 4, 1, '11 9') + fill(star(30, -15, 5, 10, 5), '#ffffff'),
  line(box(-47, -30, 94, 60, 7), '#d8e8ff', 1.4, 0.7),
];
