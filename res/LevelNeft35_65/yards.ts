// Two yards either side of a wall, with the sun low behind it.
import {
  at,
  box,
  cap,
  dark,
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
  part,
  patch,
  rod,
  sparkle,
  spot,
} from '#art/brush.ts';
import { arch, awning, chimney, pane, smoke, tiledRoof } from '#art/places/buildings.ts';
import { cream, gold, white, wood } from '#art/places/paints.ts';
import { fence, garland, lantern, pennant, snowman, woodpile } from '#art/places/props.ts';
import { birds, cloud, sun } from '#art/places/sky.ts';
import { drift, icicles, peak, sag, snowOn, tracks } from '#art/places/terrain.ts';
import { pine, shrub } from '#art/places/trees.ts';
import { harvest } from '#art/rooms/index.ts';

/**
 * A faint violet at a fifth of full strength, so the ground beneath still shows through. land lays
 * these after the two yard floors and before the snow.
 */
const longShadow = (d: string) => fill(d, '#6a50b8', 0.2);

/**
 * Index i packs a row (i >> 3, 0 to 5) and a column (i % 8). Rows deepen and columns widen as r
 * grows, and neighbouring tiles share corners. For i = 10, row 1 and column 2 give a first corner
 * of -144, 41. The sum is odd, so the tile is painted; even ones stay empty and let the pale yard
 * show.
 */
const paving = each(48, i => {
  const [row, column] = [i >> 3, i % 8];
  const corner = (r: number, c: number) => `${-c * (64 + r * 8)} ${r * (56 + r * 5) - 20}`;
  const d = `M${corner(row, column)}L${corner(row, column + 1)}L${corner(row + 1, column + 1)}L${corner(row + 1, column)}Z`;
  return (row + column) % 2 ? fill(d, '#ffb4c8') : '';
});
/**
 * Fractions added to i give x, y and slope separate draws from luck, so the straws don't line up.
 * The picture stays the same from one build to the next only as long as the index arithmetic does.
 * One straw in three is brown.
 */
const straws = each(46, i => {
  const [x, y] = [50 + luck(i) * 440, 20 + luck(i + 0.4) * 460];
  return line(`M${x} ${y}l${luck(i + 0.7) * 30 - 10} ${luck(i + 0.2) * 10 - 5}`, i % 3 ? '#ffd878' : '#a86c48', 3);
});

/**
 * Painted back to front, so order is depth. The sky reaches down to 3 while the yards start at
 * -20, and the yards reach 520 while the snow begins near 480: these overlaps hide the seams. Long
 * shadows must follow the paving and straws to fall on them.
 */
export const land = [
  fill(
    box(-500, -917, 1000, 920),
    down([0, '#5a78d8'], [0.3, '#a8a0e4'], [0.48, '#ffc0a8'], [0.68, '#ffdc88'], [1, '#ffc060']),
  ),
  sun(56, -440, 46),
  cloud(-250, -740, 1.5, '#ffe6dc') + cloud(290, -600, 1.2, '#fff0dc') + birds(150, -690),
  peak(-60, -20, 300, 290, '#c890c8', '#ffe8d8') + peak(330, -20, 300, 400, '#b888cc', '#ffe8d8'),
  pine(-14, -20, 1.2) + pine(30, -14, 0.9),
  fill(box(-500, -20, 500, 540), '#fff0e8') + paving,
  fill(box(0, -20, 500, 540), down('#e8b078', '#c88858')) + straws,
  longShadow('M-500 -20H-30L-70 70H-500ZM40 -20H500V56H30Z'),
  longShadow('M-262 336L-350 470H-230L-176 340ZM180 336L96 470H210L266 340Z'),
  fill(`M-500 917V480${sag([-500, 480], [500, 480], 9, -20)}V917Z`, down('#fff4ea', '#c8c4f4')),
  tracks([-320, 700], [300, 600]),
  at(0, 0, fence(190, 660, 6, 0, 1.5)),
  shrub(-330, 640, 2.4, '#ff7ab8') + shrub(-190, 670, 1.8, '#ff7ab8') + shrub(-440, 540, 2, '#ff7ab8'),
  snowman(130, 640, 1.4) + shrub(400, 720, 1.6),
  woodpile(440, 470, 1.5),
];

/**
 * The shape has its tip at x = 86, and way turns it: 1 points right, -1 is a negative size and
 * points left. Its upper and lower halves match, so flipping does no harm.
 */
const arrow = (y: number, way: number, colour: string) =>
  at(0, y, form('M-68 -26H52L86 0L52 26H-68Z', colour, '', { by: [3, -4] }), 0, way);

/**
 * One block of the wall's top, drawn round its own middle. wall calls it with sizes 0.5, 0.62,
 * 0.78 and 1.2 going down the page, so the nearer blocks look larger.
 */
const pier = (y: number, size: number) =>
  at(
    0,
    y,
    form(box(-38, 10, 76, 46, 4), '#e8c8a0') + part(box(-47, 0, 94, 18, 5), cream) + cap(-49, 0, 98, 18),
    0,
    size,
  );

/** Seen from its end: plastered pink on one side, bare brick on the other. */
export const wall = [
  form('M0 -70H-20L-28 -14L-52 420H0Z', '#f890b4'),
  form(
    'M0 -70H20L28 -14L52 420H0Z',
    '#b8603c',
    line(
      each(14, i => `M0 ${i * i * 1.6 + i * 12 - 50}l52 26`),
      '#7a3428',
      2,
    ),
  ),
  form(
    'M-14 -70H14L26 340H-26Z',
    '#6a7cb8',
    line(
      each(18, i => `M-26 ${i * i * 0.6 + i * 12 - 56}q26 -14 52 0`),
      '#46548a',
      2,
    ),
  ),
  pier(-84, 0.5) + pier(30, 0.62) + pier(168, 0.78),
  form(box(-46, 346, 92, 192, 5), '#e8c8a0', line('M-46 500H46M0 500v40', '#b08868', 2.4)),
  pier(334, 1.2),
  arrow(392, -1, '#f0509a') + arrow(450, 1, '#2aa060'),
  drift(0, 542, 150, 26),
];

/**
 * Strokes 14 wide stand 36 apart, leaving 22 of plain paint between them. They are half
 * transparent, so the wall's own colour tints them. The height of 440 repeats that of the wall in
 * villaIn and has to change with it.
 */
const stripes = (colour: string) =>
  line(
    each(14, i => `M${i * 36 - 510} -440V0`),
    colour,
    14,
    0.5,
  );
/**
 * The same four numbers go to pane and to arch, which keeps the glass and its rounded outline the
 * same size and in the same place.
 */
const arched = (x: number, y: number, w: number, h: number) => pane(x, y, w, h, white, arch(x, y, w, h));
/**
 * x is the middle of the shaft. The ribbon strokes start 3 outside one edge and end 3 outside the
 * other, so they cross the full width of 30. The foot is added last and covers the shaft's lower
 * end.
 */
const column = (x: number, ribbon: string) =>
  form(
    box(x - 15, -244, 30, 240, 4),
    white,
    line(
      each(7, i => `M${x - 18} ${i * 36 - 226}l36 -20`),
      ribbon,
      11,
    ),
    { by: [5, 0] },
  ) + part(box(x - 22, -16, 44, 20, 4), white);

/**
 * Only paint, roof and emblem vary, so two houses made here line up exactly and can take each
 * other's place. The emblem must be drawn round its own origin, as it is set down at -220, -362.
 * Roof scales run 13 to a row, with the odd row pushed along by 19, half a scale: i = 14 is row 1,
 * place 1, and starts at -473, -480.
 */
const villaIn = (paint: string, roof: string, emblem: string) => [
  form(box(-520, -440, 470, 436), paint, stripes('#ffffff') + fill(box(-520, -250, 470, 56), dark(paint), 0.35)),
  form(
    'M-530 -430L-500 -520H-96Q-76 -450 -30 -430Z',
    roof,
    each(39, i =>
      line(
        `M${(i % 13) * 38 - 530 + (Math.floor(i / 13) % 2) * 19} ${Math.floor(i / 13) * 26 - 506}q19 26 38 0`,
        dark(roof),
        2.4,
      ),
    ),
  ),
  cap(-520, -520, 430, 26),
  form(box(-372, -560, 100, 140, 6), paint) +
    form('M-388 -552Q-336 -590 -322 -662Q-308 -590 -256 -552Z', roof) +
    dot(-322, -664, 8, gold),
  arched(-322, -470, 40, 64),
  each([-440, -320, -120], x => arched(x, -300, 56, 104)),
  form(arch(-220, -262, 76, 150), roof, line('M-220 -420V-260', dark(roof), 3)) + at(-220, -362, emblem),
  form(
    arch(-222, -6, 130, 200),
    roof,
    line('M-222 -210V0', dark(roof), 3) + dot(-234, -90, 6, gold) + dot(-210, -90, 6, gold),
  ),
  arched(-420, -70, 70, 120) + arched(-112, -70, 46, 110),
  each([-490, -346, -62], x => column(x, roof)),
  awning(-276, -246, 450, 30, roof, 13, 8),
  part(box(-520, -4, 484, 18, 5), white),
];
/**
 * Drawn round the origin with its tip at 26 below, ready to be placed as an emblem.
 */
export const heart = (colour: string) =>
  part('M0 26C-44 -2 -28 -36 -8 -24Q-2 -21 0 -15Q2 -21 8 -24C28 -36 44 -2 0 26Z', colour);
/**
 * Bars and stroke follow the radius, so the proportions hold at any size. For r = 32 the bars
 * reach 16 each way and are 11.52 thick.
 */
export const cross = (r: number) =>
  flat(oval(0, 0, r), '#2aa870') + line(`M${-r / 2} 0H${r / 2}M0 ${-r / 2}V${r / 2}`, white, r * 0.36);

/**
 * The pink house and restHome share one outline; a change of shape belongs in villaIn, where both
 * receive it.
 */
export const villa = villaIn('#ffa8c8', '#e84c90', heart(gold));
/** Repainted as a place to rest. */
export const restHome = villaIn('#cdeee4', '#58b4a8', cross(32));

/**
 * Posts run from -306 to -262, which puts their tops inside the upper rail and their feet inside
 * the lower one. The rails are painted afterwards and hide both ends. The 17 posts at steps of 28
 * finish at -37, just within the upper rail's end at -36.
 */
export const balustrade = [
  each(17, i => part(`M${i * 28 - 498} -306q-9 30 -3 44h16q6 -14 -3 -44Z`, white)),
  part(box(-520, -316, 484, 14, 6), white) + part(box(-520, -264, 486, 20, 6), white),
];

/**
 * x is the middle and y the sill, since the extra bars rise from y. They stand a quarter of the
 * width to either side: for x = 112 and w = 72, at 94 and 130.
 */
const lattice = (x: number, y: number, w: number, h: number, frame: string) =>
  pane(x, y, w, h, frame) + line(`M${x - w / 4} ${y}v${-h}M${x + w / 4} ${y}v${-h}`, frame, 3);

/**
 * The thatch's ragged eave is walked from right to left. Each of the 17 steps moves 14 + 15.5 =
 * 29.5 and returns to its starting height, so the edge travels 501.5 from 520 to 18.5, beside the
 * path's start at 18. Changing the count or a step leaves a gap or an overshoot there.
 */
export const farmhouse = [
  smoke(330, -452, 1.5) + chimney(330, -446, 44, 90),
  form(box(52, -300, 470, 296), '#dca468', [
    fill(box(52, -300, 470, 60), '#7a3c40', 0.3),
    each(22, i =>
      flat(box(40 + (i % 11) * 46 + Math.floor(i / 11) * 20, -34 - Math.floor(i / 11) * 26, 42, 24, 8), '#a8907c', 1.6),
    ),
    line('M350 -130l14 20l-10 16l12 18M84 -236l16 16l-6 18', '#8a5438', 2.6),
  ]),
  form(box(176, -206, 104, 202, 3), '#8a5a3c', line('M202 -206V0M228 -206V0M254 -206V0', '#5a3428', 2.4)),
  lattice(112, -104, 72, 84, '#8a5a3c') +
    patch(126, -126, 34, 34, '#e8dcc0', 8) +
    lattice(420, -104, 90, 84, '#8a5a3c'),
  at(308, -276, harvest()) + at(344, -276, harvest('#ffc83d', 8)),
  form(
    `M18 -276Q60 -330 96 -410H520V-276${each(17, i => `l-14 ${i % 2 ? 12 : 18}l-15.5 ${i % 2 ? -12 : -18}`)}Z`,
    '#d8a444',
    line(
      each(24, i => `M${96 + i * 18} -400l${i * 2 - 56} 130`),
      '#a06c2c',
      2.4,
    ),
  ),
  patch(190, -318, 64, 44, '#6a8cb8', -6),
  snowOn(`M72 -366Q80 -424 120 -422H520V-366${sag([520, -366], [72, -366], 7, 18)}Z`),
  icicles(60, -264, 110, 30) + drift(90, 6, 110, 26),
];

/**
 * Shared by the window frames, door and pillars of mansion. That house stands on the same ground
 * line, -4, and is as wide as the farmhouse, 470, shifted by 4, so it can replace it without
 * moving the yard.
 */
const lacquer = '#d8342c';
/** What the farmhouse becomes when she has come into her own. */
export const mansion = [
  form(box(120, -500, 400, 170), '#fff0cf'),
  each([190, 290, 390], x => lattice(x, -400, 66, 62, lacquer)),
  at(330, 0, tiledRoof(-490, 250, 96, '#ffb81e')),
  form(
    box(56, -310, 470, 306),
    '#fff0cf',
    fill(box(56, -56, 470, 60), '#b8b0c8') + fill(box(56, -310, 470, 56), '#c8783c', 0.35),
  ),
  form(
    box(160, -226, 130, 222, 4),
    lacquer,
    line('M225 -226V0', '#8a1c20', 3) + each(16, i => dot(178 + (i % 4) * 31, -196 + (i >> 2) * 46, 5, gold)),
  ),
  lattice(430, -100, 90, 110, lacquer),
  each([70, 350], x =>
    form(box(x - 14, -304, 28, 304, 4), lacquer, line(`M${x - 14} -20h28`, gold, 8), { by: [5, 0] }),
  ),
  at(310, 0, tiledRoof(-298, 276, 84, '#ffb81e')),
  garland([40, -296], [500, -296], 22, 14, pennant),
  lantern(118, -250, 2.2),
  each(7, i => sparkle(70 + luck(i + 3) * 290, -560 + i * 62, 12 + luck(i) * 10)),
];

/**
 * The handle and spout both start inside the body, which is painted last and covers the joins.
 */
export const pump = [
  spot(92, 110, 54, 12, '#5a3050', 0.4),
  rod('M84 10L128 -8L142 30', '#4a5a8c', 6) + rod('M84 44H58v14', '#5a6ea8', 11),
  form(box(72, 6, 28, 104, 8), '#5a6ea8') + cap(68, 6, 36, 12),
];
/**
 * Strings hang 23 apart and a cob is 20 wide, leaving 3 between neighbours. The two cobs on a
 * string span 12 to 56 and 54 to 98, so the lower slightly overlaps the upper.
 */
export const dryingRack = [
  rod('M306 180L316 16M474 180L464 16M296 30H490', wood, 8),
  each(6, i =>
    at(
      338 + i * 23,
      32,
      line('M0 0V14', '#8a6c3c', 2) +
        each(2, n =>
          part(oval(0, 34 + n * 42, 10, 22), '#ffc83d', line(`M-3 ${14 + n * 42}v40m6 0v-40`, '#d88c1c', 1.6)),
        ),
    ),
  ),
];
/**
 * The top oval spans 306 to 378, exactly the width of the side beneath it, and hides the side's
 * straight upper edge. The axe follows so that it lies over the wood.
 */
export const choppingBlock = [
  form('M306 300v32q36 16 72 0v-32Z', '#8f5530') +
    part(oval(342, 300, 36, 12), '#f0cc90', line(oval(342, 300, 18, 5), '#c8945c', 2)),
  rod('M342 282L386 258', '#dfa762', 6) + part('M326 274l16 -6l14 30l-26 4Z', '#b8c4dc'),
  form(fluff(318, 338, 22, 6, 6), white, '', { w: 0, lean: '#6679d6' }),
];
