/*
 * Paints the village office: the wall, the counter with its cork board and the floor, and the
 * small pictures pinned to the board. Wall and counter are separate so that the clerk can stand
 * between them. Both use the screen's middle as 0, 0, with y going down, and are shifted into
 * their own pictures in the export. The cards, the plain photos and the chains are drawn from
 * their top left corner instead, in sizes that OfficeView repeats.
 */
import {
  at,
  box,
  clip,
  dark,
  dot,
  down,
  each,
  edge,
  fill,
  flat,
  form,
  line,
  luck,
  mix,
  oval,
  pale,
  part,
  poly,
  rod,
  round,
  shade,
  sparkle,
  spot,
  star,
} from '#art/brush.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { house } from '#art/places/buildings.ts';
import { peak } from '#art/places/terrain.ts';
import { pines } from '#art/places/trees.ts';
import { kettle, rug, view, window } from '#art/rooms/index.ts';

// The room and the counter are drawn around the screen's middle.

const [gold, oak, walnut, paper] = ['#ffc83d', '#c98a4c', '#8a4e32', '#fffaf0'];
/**
 * The room goes from -501 to 501 across.
 */
const [left, width] = [-501, 1002];
/** Where the counter's top hides the wall, and where the counter stands on the floor. */
const [top, foot] = [-300, 580];
const spines = ['#d8463c', '#3f8f83', '#e0a232', '#3b78c8', '#8b5aa6'];

/** A shelf with so many files; it begins at 0, 0. */
const files = (count: number, seed: number) =>
  each(count, i => {
    // A step of 2 through five colours meets each of them before one comes back, so neighbours
    // differ: seed 1 gives 1, 3, 0, 2, 4. The seed also shifts the heights, so the shelves don't
    // look alike.
    const [high, colour] = [58 + luck(i + seed) * 18, spines[(i * 2 + seed) % spines.length]];
    // Hangs from the top edge, so the label stays 10 below it however tall the file is; the dot
    // keeps its height above the foot.
    const label = fill(box(5, 10 - high, 14, 20, 2), paper) + dot(12, -13, 4, edge(colour));
    // The last file stands 12 further off and is turned by -12, so it leans back against the row.
    // The board's extra 34 leaves room for it.
    return at(
      8 + i * 25 + (i === count - 1 ? 12 : 0),
      0,
      part(box(0, -high, 24, high, 3), colour, label),
      i === count - 1 ? -12 : 0,
    );
  }) + form(box(-4, 0, count * 25 + 34, 14, 4), walnut, '', { by: [0, -4] });

/** A banner of thanks, hung up at 0, 0. */
const pennant = (colour: string) =>
  line('M-44 20L0 0L44 20', gold, 3) +
  line('M-40 128L0 156L40 128', gold, 12, 1, '0.1 8') +
  form(
    'M-40 20H40V122L0 150L-40 122Z',
    colour,
    line('M-32 30H32V118L0 140L-32 118Z', gold, 2.4) +
      flat(star(0, 66, 5, 22, 10, 2), gold, 1.4) +
      line('M-16 102h32M-10 114h20', gold, 4),
  ) +
  rod('M-46 20H46', gold, 5);

/**
 * The glow lies behind, the cord comes down from the wall's top edge at -917, and the shade is
 * painted last to cover the upper half of the bulb.
 */
const lamp = (x: number, y: number) =>
  spot(x, y + 70, 200, 170, '#fff2b0', 0.6) +
  line(`M${x} -917V${y}`, '#3a2a30', 4) +
  dot(x, y + 34, 16, '#fffbd0') +
  at(
    x,
    y,
    form('M-50 32C-46 -10 46 -10 50 32Z', '#2f8f86') + rod('M-50 32H50', gold, 4) + flat(box(-9, -8, 18, 10, 3), gold),
  );

/**
 * The wall ends at -277, a little below the counter's top at -300, so no gap opens between the
 * pictures. The little stars sit midway between stripes: a stripe fills 0 to 26 of each 60, and
 * the middle of the rest is 43. The darkening toward the edges comes before window, light and
 * lamps, which therefore stay bright.
 */
const wall = [
  fill(box(left, -917, width, 640), down('#b87454', '#e8b47c', '#f9dca4')),
  each(17, i => fill(box(left + i * 60, -917, 26, 640), '#d89860', 0.16)),
  each(6, row => each(17, i => sparkle(left + 43 + i * 60, -860 + row * 90 + (i % 2) * 45, 7, '#dfa468'))),
  form(
    box(left, -376, width, 100),
    '#3f8f83',
    each(13, i => line(box(left + 10 + i * 78, -354, 62, 70, 4), shade('#3f8f83'), 3)),
  ),
  form(box(left, -384, width, 14), walnut, '', { by: [0, -4] }),
  at(-492, -470, files(7, 1)) + at(-492, -590, files(7, 4)) + at(190, -590, files(9, 2)),
  at(-190, -742, pennant('#d8382b'), -3) + at(-60, -748, pennant('#b8303a'), 2) + at(70, -742, pennant('#d8382b'), -2),
  fill(box(left, -917, width, 640), round([0.35, '#5a2430', 0], [1, '#5a2430', 0.4])),
  at(282, -446, view('night') + window('good'), 0, 0.76),
  spot(-190, -430, 190, 170, '#fff6c8', 0.5),
  lamp(-330, -700) + lamp(290, -790),
];

/**
 * Bundles 10 thick are stacked at steps of 9, so they overlap by 1. Taking off 6 and 2 centres the
 * random shift and turn around zero, which keeps the pile from drifting to one side.
 */
const pile = each(7, i =>
  at(luck(i) * 12 - 6, -i * 9, part(box(-44, -10, 88, 10, 2), i % 3 ? paper : '#f0cc90'), luck(i + 9) * 4 - 2),
);
/**
 * The finger holes are a dashed ring: a dash of 0.1 and a gap of 6.2 go about eight times into the
 * 50.3 around a radius of 8.
 */
const telephone =
  line('M-36 -44q-22 6 -12 20q-16 8 4 18', '#5a2a30', 3) +
  part(poly([-38, 0, -24, -42, 24, -42, 38, 0], 9), '#e0463c') +
  flat(oval(0, -19, 14), paper) +
  line(oval(0, -19, 8), '#5a2a30', 4, 1, '0.1 6.2') +
  part('M-44 -38C-50 -68 50 -68 44 -38H24L22 -48H-22L-24 -38Z', '#c8342e');
const seal = part(box(-20, -12, 40, 12, 3), '#d8382b') + part('M-6 -12V-26a12 12 0 1 1 12 0V-12Z', walnut);

/**
 * The same 704 by 782 as the board in OfficeView. Its middle is at -228 + 391 = 163 below the
 * screen's middle, which is why the pages there stand at y = -163.
 */
const cork = box(-352, -228, 704, 782, 12);
/**
 * Painted from the floor up to the things nearest the eye: floor, rug, the counter's front, its
 * top, the things on it, then the frame and the cork. The shadows come straight after the surface
 * they fall on.
 */
const counter = [
  fill(box(left, foot, width, 340), '#7a4430'),
  each(21, i => {
    // The floor in perspective: x at the near edge is 1.5 times x at the far one, so boards fan
    // out from the middle and widen from 52 to 78. The first goes from -521 to -781.5.
    const [far, near] = [left - 20 + i * 52, (left - 20 + i * 52) * 1.5];
    const board = poly([
      [far, foot],
      [far + 52, foot],
      [near + 78, 917],
      [near, 917],
    ]);
    return fill(board, mix('#b06c3c', '#94583a', luck(i))) + line(board, '#5e3228', 2.4, 0.7);
  }),
  at(0, 800, rug('good'), 0, 1.15),
  fill(box(left, foot, width, 120), down([0, '#2a1430', 0.55], [1, '#2a1430', 0])),
  each(14, i =>
    form(box(left + i * 72, top + 20, 72, foot - top - 20), mix(walnut, oak, 0.15 + luck(i) * 0.25), '', {
      by: [5, 0],
    }),
  ),
  fill(box(left, top + 30, width, 70), down([0, '#2a1430', 0.55], [1, '#2a1430', 0])),
  form(box(left, foot - 18, width, 26), dark(walnut, 0.15), '', { by: [0, -6] }),
  form(box(left, top, width, 24), pale(oak, 0.25), '', { by: [0, 0] }) +
    form(box(left, top + 22, width, 20), oak, '', { by: [0, -6] }),
  at(-330, top + 14, pile) +
    at(120, top + 14, telephone) +
    at(-440, top + 14, pile, 0, 1, 0.7) +
    at(10, top + 14, seal) +
    at(440, top + 14, kettle('#e0a232')),
  fill(box(-366, -232, 738, 812, 24), '#2a1430', 0.3),
  form(box(-368, -244, 736, 814, 22), oak, '', { by: [4, -8] }),
  flat(cork, '#d9a566'),
  clip(cork, [
    each(520, i =>
      dot(luck(i) * 704 - 352, luck(i + 700) * 782 - 228, 1.4 + luck(i + 3) * 2, i % 3 ? '#b57c48' : '#f2cc90', 0.7),
    ),
    line(cork, '#7a4430', 18, 0.25),
  ]),
];

/** A sheet with its pin. */
const sheet = 'M10 22H318V340L290 368H10Z';
/**
 * The empty place for the photo is 294 by 261, 3 more on every side than the 288 by 255 photo laid
 * over it. Its middle is about 20 above the card's, hence the y + 20 in OfficeView.
 */
const card = [
  at(4, 7, fill(sheet, '#4a2430', 0.3)),
  form(sheet, paper, '', { by: [0, -6] }),
  flat('M318 340H294Q290 340 290 344V368Z', '#ecd8b4'),
  flat(box(17, 39, 294, 261, 4), '#e8d2ac', 1.6),
  fill(oval(168, 28, 12, 7), '#4a2430', 0.3) + part(oval(164, 18, 13), '#e8483a') + dot(168, 14, 4, '#ffffff', 0.8),
];

/**
 * Cuts the plain photos and the chains to one shape, so that the lock covers the photo beneath it
 * exactly.
 */
const photo = box(1, 1, 286, 253);
/** For a case without a picture of its own: a house of the town. */
const plain = (sky: [string, string], colour: string, floors: number, turn: number) =>
  picture(
    288,
    255,
    at(
      turn < 0 ? 288 : 0,
      0,
      clip(photo, [
        fill(photo, down(...sky)),
        dot(232, 48, 20, '#fffbe6'),
        peak(60, 190, 130, 130) + peak(236, 190, 110, 96),
        fill('M0 186Q80 166 150 182T288 176V255H0Z', down('#fffaf4', '#cbd8f8')),
        pines([28, 206, 0.62], [262, 214, 0.7]),
        house(124, 226, floors > 1 ? 1.05 : 1.25, colour, floors),
        each(26, i => dot(luck(i + floors) * 288, luck(i + 50) * 230, 2.2, '#ffffff', 0.9)),
      ]),
      0,
      turn,
    ),
  );

/**
 * Seven open links alternate with six seen edge on, which are drawn over them and reach 5 into
 * each neighbour. The chain spans 174 to either side of the middle; turned by 32 degrees it needs
 * about 170 to meet the photo's sides, and the clip takes the rest.
 */
const chain = (turn: number) =>
  at(
    144,
    128,
    each(13, i => (i % 2 ? '' : rod(box(i * 26 - 174, -9, 36, 18, 9), '#c3cdea', 4))) +
      each(6, i => rod(`M${i * 52 - 143} 0h26`, '#a4b0d8', 6)),
    turn,
  );

/**
 * Points left; OfficeView mirrors the whole button for the way right.
 */
const arrow = part('M-20 0L4 -22V-10H20V10H4V22Z', '#fffaf0');

/**
 * OfficeView places these by their middles: the wall from -917 to -277 gives y = 597, the counter
 * from -383 to 917 gives y = -267. A plain photo with turn -1 is flipped and moved by 288, so its
 * house goes from 124 to 164.
 */
export default {
  wall: picture(width, 640, at(-left, 917, wall)),
  counter: picture(width, 1300, at(-left, 383, counter)),
  card: picture(328, 380, card.join('')),
  plain0: plain(['#4fa4f0', '#d8f0ff'], '#e0964c', 1, 1),
  plain1: plain(['#7a74d0', '#ffc8a0'], '#3f9f98', 2, -1),
  plain2: plain(['#16286a', '#5a88d4'], '#d8604c', 2, 1),
  plain3: plain(['#6ab4e8', '#ffe8b8'], '#8b72c0', 1, -1),
  chained: picture(288, 255, clip(photo, fill(photo, '#1c2450', 0.36) + chain(32) + chain(-32))),
  done: picture(
    100,
    100,
    at(
      50,
      50,
      form(star(0, 0, 14, 46, 39, 4), '#58b858', line(oval(0, 0, 31), '#d8f8c8', 2.4)) +
        line('M-17 1L-5 13L18 -13', '#2f6a34', 13) +
        line('M-17 1L-5 13L18 -13', '#ffffff', 8),
    ),
  ),
  turn: picture(
    96,
    96,
    form(oval(48, 51, 42), '#c8681c') + form(oval(48, 44, 42, 40), '#ffb038', '', { by: [0, -6] }) + at(46, 44, arrow),
  ),
} satisfies Pictures;
