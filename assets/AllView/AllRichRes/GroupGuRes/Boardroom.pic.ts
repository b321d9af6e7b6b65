/*
 * Draws the boardroom as layers that the views stack: the room, its table, a throne, a contract
 * and a seal. Small drawings such as the window, pillar, curtain and candle are built first, then
 * placed in lists where later entries cover earlier ones. Parts are drawn around an origin of
 * their own, so y is mostly negative, and the export at the end shifts each picture's origin
 * inside its frame.
 */
import {
  at,
  blend,
  box,
  clip,
  contact,
  dark,
  dot,
  down,
  each,
  fill,
  flat,
  form,
  line,
  luck,
  oval,
  part,
  poly,
  rod,
  sparkle,
  spot,
  star,
} from '#art/brush.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { skyline } from '#art/places/district.ts';
import { cream, gold, red, white } from '#art/places/paints.ts';
import { moon } from '#art/places/sky.ts';
import { goldBar, ingot, notes } from '#art/things/money.ts';

// All of it stands on the table's top: 0, 0 is its middle.

const [side, high] = [501, 1100];
const [mahogany, velvet, brass] = ['#7a3630', '#b02c40', '#e8a838'];

/** The town at night, seen from its highest tower. */
const view = [
  fill(box(-side, -high, 2 * side, high), down('#141a52', [0.5, '#2c3c94'], [0.75, '#7a5cb4'], [0.92, '#f09a9a'])),
  each(90, i => dot((luck(i) * 2 - 1) * side, -200 - luck(i + 0.4) * 700, 1.2 + luck(i + 0.7) * 2, white, 0.8)),
  moon(-14, -282, 0.8),
  skyline(-50, 270, '#6658ac'),
  at(24, 0, skyline(-30, 200, '#353884', true)),
];

/**
 * The arc's radius equals half the width, so the crown reaches y = top exactly: arch(0, 150, -880)
 * rises from -40 to -730 and curves up to -880.
 */
const arch = (x: number, half: number, top: number) =>
  `M${x - half} -40V${top + half}a${half} ${half} 0 0 1 ${2 * half} 0V-40Z`;
/**
 * The view isn't moved by x, so the three windows show neighbouring pieces of one town and not
 * three copies. The dark stroke of 34 goes first, and the clipped view then covers its inner half,
 * leaving a frame 17 wide.
 */
const window = (x: number, half: number, top: number) => {
  const d = arch(x, half, top);
  const bars = `M${x - half / 3} -40V${top}M${x + half / 3} -40V${top}M${x - half} -330h${2 * half}M${x - half} ${top + half}h${2 * half}`;
  return line(d, dark(mahogany), 34) + clip(d, [...view, line(bars, '#5a3448', 6)]) + rod(d, brass, 10);
};

/**
 * At x = 192 the shaft covers 167 to 217, which closes the gap between the middle window's frame
 * (150 + 17) and the side window's (230 - 17).
 */
const pillar = (x: number) =>
  form(box(x - 25, -960, 50, 960), '#f0d4a4', line(`M${x - 11} -940V0M${x + 11} -940V0`, '#c8a070', 3)) +
  each([-960, -560, -76], y => part(box(x - 33, y, 66, 24, 7), brass));

/**
 * Drawn for the left only; the room repeats it with a flip of -1 for the right. It starts at -510,
 * 9 beyond the wall's end, so no outer edge shows.
 */
const curtain = [
  form(
    'M-510 -980H-300Q-296 -480 -366 -250Q-330 -130 -336 0H-510Z',
    velvet,
    line(
      'M-340 -980Q-336 -480 -392 -250Q-366 -130 -370 0M-390 -980Q-384 -480 -424 -250V0M-450 -980V0',
      dark(velvet),
      7,
      0.6,
    ),
  ),
  rod('M-510 -280Q-430 -236 -366 -252', gold, 9),
  part('M-366 -246l13 52h-26Z', gold),
].join('');

const pelmet =
  form(box(-side, -high, 2 * side, 130), mahogany, line(`M${-side} -1000H${side}`, brass, 8)) +
  each(6, i => {
    // Six swags of 168 span 1008, 3 more than the room on either side. The gold rod lies under the
    // velvet, so just its outer half is left as a trim.
    const d = `M${i * 168 - 504} -976q84 130 168 0Z`;
    return rod(d, gold, 8) + form(d, velvet, line(`M${i * 168 - 480} -976q60 70 120 0`, dark(velvet), 4, 0.6));
  });

const candle = (x: number, y: number) =>
  rod(`M0 20Q${x * 0.7} ${y + 90} ${x} ${y}`, brass, 7) +
  part(
    poly([
      [x, y + 22],
      [x + 8, y + 42],
      [x, y + 58],
      [x - 8, y + 42],
    ]),
    '#d8f0ff',
  ) +
  blend('screen', spot(x, y - 50, 60, 60, '#ff8a2a', 0.7)) +
  part(box(x - 7, y - 38, 14, 38, 4), cream) +
  part(`M${x - 18} ${y - 4}h36q-18 26 -36 0Z`, gold) +
  fill(`M${x} ${y - 70}q16 26 0 30q-16 -4 0 -30Z`, '#fff0a0');
/**
 * The outer candles come first, so the inner pair lies in front. Hung at -596, the rod's upper end
 * is at -996, behind the pelmet that the room draws later.
 */
const chandelier =
  rod('M0 -400V30', brass, 7) +
  each([-150, 150, -80, 80], x => candle(x, Math.abs(x) > 100 ? -10 : 14)) +
  part(oval(0, 24, 24, 30), gold) +
  part(poly([0, 56, 12, 82, 0, 104, -12, 82]), '#d8f0ff');

/**
 * The order is from back to front: the pelmet has to follow the curtains and the chandelier to
 * hide their tops, and the warm glow comes last so that it lights everything before it.
 */
const room = [
  fill(box(-side, -high, 2 * side, high), down('#3a1c34', mahogany)),
  window(0, 150, -880),
  each([-350, 350], x => window(x, 120, -850)),
  form(box(-side, -56, 2 * side, 60), mahogany, line(`M${-side} -48H${side}`, brass, 5)),
  each([-192, 192], pillar),
  each([1, -1], flip => at(0, 0, curtain, 0, flip)),
  at(0, -596, chandelier),
  pelmet,
  blend('screen', spot(0, -40, 380, 240, '#e8782a', 0.45)),
];

/**
 * Puts the drawing's own point 48, 84 at x, y whatever the size: for x -420, size 0.8 and y 14 the
 * corner goes to -458.4, -53.2.
 */
const icon = (x: number, drawing: string, size: number, y = 0) => at(x - 48 * size, y - 84 * size, drawing, 0, size);

/**
 * The front comes first so that the top overlaps it by 6. It runs down to 830 while the picture
 * ends at 760, so its lower edge is never seen. Shadows precede the things that cast them, and the
 * middle is left free for what the views lay there.
 */
const table = [
  form(
    box(-side, 30, 2 * side, 800),
    '#5c2a2c',
    each(7, i => line(box(i * 150 - 515, 56, 130, 740, 10), brass, 3, 0.4)),
  ),
  form(
    box(-side, -22, 2 * side, 58),
    '#b4603a',
    fill(poly([-230, -14, 230, -14, 256, 16, -256, 16], 6), '#2c7a64') +
      line('M-470 -6h130M320 4h140', '#e89a60', 3) +
      fill(box(-side, 22, 2 * side, 14), brass),
    { by: [0, -4] },
  ),
  contact(-340, 8, 56) + icon(-420, goldBar, 0.8, 14) + icon(-340, notes, 0.8, 14),
  contact(340, 8, 46) + icon(336, ingot, 0.75, 14) + icon(420, notes, 0.8, 14),
];

/**
 * Rows of four and three take turns, the odd ones shifted by 28: -84, -28, 28, 84 and then -56, 0,
 * 56.
 */
const studs = each(5, row => each(4 - (row % 2), i => dot(i * 56 - 84 + (row % 2) * 28, row * 60 - 300, 5, gold)));
const back = 'M-118 0L-134 -290Q-136 -350 -70 -352Q0 -400 70 -352Q136 -350 134 -290L118 0Z';
const throne =
  form(back, velvet, studs, { by: [14, -10] }) + rod(back, gold, 13) + part(star(0, -384, 5, 30, 15, 3), gold);

/** It waits on a stand between the two, with the group's seal beside it. */
const contract = [
  contact(0, 0, 60),
  at(
    -8,
    -2,
    [
      form(box(-50, -126, 100, 126, 6), '#fffaf0'),
      line('M-22 -104h44', red, 7),
      line('M-34 -82h68M-34 -66h68M-34 -50h40', '#b8a08c', 4),
      line('M-34 -20q8 -20 12 -4t10 -4t12 0', '#2a4a8e', 3),
    ],
    -4,
  ),
  part(box(40, -22, 42, 24, 5), '#3fb08a') + part('M52 -22q-12 -36 9 -36t9 36Z', gold),
  sparkle(56, -112, 12),
];
/**
 * The points reach 34 from the middle, so the picture of 72 leaves a margin of 2 all round.
 */
const seal =
  flat(star(0, 0, 14, 34, 29, 2), red) + line(oval(0, 0, 22), cream, 2.4) + fill(star(0, 0, 5, 16, 7), cream);

/**
 * The keys are the frame names that the views ask for. The table's offset and height are tied to
 * boardroom.tsx, which sets it at y -340, that is 80 - 840 / 2, to bring the middle of its top to
 * 0.
 */
export default {
  room: picture(2 * side, high, at(side, high, room)),
  table: picture(2 * side, 840, at(side, 80, table)),
  throne: picture(300, 424, at(150, 420, throne)),
  contract: picture(180, 160, at(90, 140, contract)),
  seal: picture(72, 72, at(36, 36, seal)),
} satisfies Pictures;
