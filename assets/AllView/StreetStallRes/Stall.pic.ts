/*
 * Draws the pictures of the street stall as strings of SVG, put together from brushes and
 * ready-made props. Inside each string the later parts cover the earlier ones, so the order of the
 * lists is the order from back to front. Street, awning and counter share the coordinates of one
 * 750 × 1334 screen and are cut from it as horizontal bands; the smaller pictures each have their
 * own origin in the upper left corner. The default export names them, and those names end the
 * frame paths that the views use.
 */
import {
  at,
  box,
  cap,
  dark,
  dot,
  down,
  each,
  fade,
  fill,
  form,
  line,
  luck,
  oval,
  part,
  patch,
  round,
  sparkle,
  spot,
} from '#art/brush.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { backdrop, put, world } from '#art/places/backdrop.ts';
import { awning, house } from '#art/places/buildings.ts';
import { bazaar } from '#art/places/district.ts';
import { byNight } from '#art/places/light.ts';
import { blue, gold, red, teal, white, wood } from '#art/places/paints.ts';
import { barrel, garland, gift, lampPost, lantern, snowman, woodpile } from '#art/places/props.ts';
import { cloud, firework, moon, stars } from '#art/places/sky.ts';
import { store } from '#art/places/street.ts';
import { drift, field, icicles, peak, tracks } from '#art/places/terrain.ts';
import { forest, pines } from '#art/places/trees.ts';
import { kettle } from '#art/rooms/clutter.ts';

// The street is seen from the stall, at dusk. Its pictures stand on the screen's foot, y = 1334.
const [top, counterTop, foot] = [-500, 730, 1334];
/**
 * Shared by the awning and the `ring`, so both change together.
 */
const orange = '#f7922c';

/**
 * From the peaks at y 470 down to the barrel at 580: whatever stands lower is nearer and comes
 * later. Some trees stand at x -90 and 850, beyond the 750 of the screen, for the wider `world`.
 * The string is dimmed as a whole in `street`.
 */
const farSide = [
  peak(60, 470, 260, 250) + peak(690, 470, 280, 290) + peak(380, 470, 220, 190),
  forest(468, 54),
  field([470, 462, 468, 460, 470], '#f2eaff', '#dfe2ff'),
  pines([190, 500, 1.2], [560, 496, 1.3], [-90, 540, 1.8], [850, 540, 1.9]),
  put(375, 512, 1.15, bazaar()),
  put(70, 556, 1.4, store()),
  house(690, 556, 1.45, teal, 2),
  woodpile(570, 566, 0.9) + snowman(226, 566, 0.9) + barrel(826, 580),
].join('');

/** Trodden snow, warm where the stall's lanterns reach it. */
const road = [
  fill(`M${world.left} 596Q120 578 375 588T${world.right} 590V780H${world.left}Z`, down('#8d8ad8', '#a891d4')),
  fill(oval(375, 740, 520, 138), '#d69cd0', 0.75) + fill(oval(375, 750, 410, 112), '#ffb6a4', 0.85),
  fill(oval(375, 760, 290, 88), '#ffe0ac'),
  each(46, i =>
    fill(oval(world.left + luck(i) * 1000, 606 + luck(i + 0.3) * 124, 13 + luck(i + 0.6) * 14, 4), '#6a54a8', 0.16),
  ),
  tracks([-110, 640], [190, 612]) + tracks([560, 616], [860, 650]),
  byNight(drift(-40, 604, 220, 34) + drift(790, 604, 240, 36), '#b8b8f0'),
].join('');

/**
 * The sky ends at y = -500 + 980 = 480, below the edge of the snow field at 460 to 470, which
 * hides the seam. The road comes in outside `byNight`, so the lantern light on it keeps its full
 * warmth while the houses behind are dimmed. It is filled down to 780, past the cut at 774, and so
 * leaves no gap at the lower edge.
 */
const street = [
  fill(
    box(world.left, top, world.width, 980),
    down([0, '#141a58'], [0.5, '#34349a'], [0.74, '#8a54b8'], [0.88, '#f08aa0'], [1, '#ffc890']),
  ),
  at(0, -220, stars(70, 480)) + moon(560, 20),
  fade(0.55, cloud(650, 80, 1.5, '#7a5cc0') + cloud(90, 150, 1.8, '#9a62c0') + cloud(-40, -120, 1.4, '#4a46a8')),
  firework(170, 10, 64, '#ffd23e') + firework(300, 96, 40, '#ff8ad0') + firework(400, -90, 50, '#5cc2ff'),
  byNight(farSide, '#a49ce4'),
  road,
  byNight(lampPost(-64, 606, 2.1) + lampPost(812, 606, 2.1), '#c8c0f0'),
].join('');

/**
 * The lanterns hang at 341 to either side of the middle, 375, on strings that run from y 80 to
 * 150. The awning is drawn last and covers the upper ends of what hangs beneath it.
 */
const canopy = [
  byNight(garland([-130, 110], [375, 96], 34, 11) + garland([375, 96], [880, 110], 34, 11), white),
  each([34, 716], x => spot(x, 160, 84, 84, '#ff7a4a', 0.6) + line(`M${x} 80v70`, '#4a3560', 3) + lantern(x, 150, 1.7)),
  at(375, 0, awning(0, 0, 520, 36, orange, 13, 14), 0, 1.9),
].join('');

/**
 * Drawn around x 0 with its foot near y 0, to be placed with `at`. The notes fan out by -14, 0 and
 * 14 degrees and go between lid and box: the upright one spans y -70 to -20, and the front, which
 * starts at -44, hides its lower 24.
 */
const cashBox = [
  form(box(-46, -82, 92, 44, 6), dark(teal)),
  each([-22, 0, 22], (x, i) =>
    at(x, -44, part(box(-17, -26, 34, 50, 3), '#7cd08a', dot(0, -10, 8, '#d8f4c8')), i * 14 - 14),
  ),
  form(box(-52, -44, 104, 46, 6), teal, fill(box(-52, -36, 104, 6), gold)),
  part(box(-9, -38, 18, 20, 4), gold),
].join('');

const cloth = '#b8323c';
/**
 * The lower edge runs from right to left in 15 scallops of 68, which is 1020 in all. That has to
 * match `world.width` + 18, or the closing `Z` would draw the left side aslant. Each scallop dips
 * 13, half the 26 of its control point.
 */
const hem = `M${world.left - 9} 762H${world.right + 9}V1140${each(15, () => 'q-34 26 -68 0')}Z`;
/**
 * The planks start at 1100, under the cloth's hem at 1140, so none of the ground shows between the
 * scallops. The shadow goes on the cloth before the table top that casts it, and the goods stand
 * on the top last. The cash box reaches up to 742 - 82 = 660, which is why the picture is cut as
 * high as 654.
 */
const counter = [
  fill(box(world.left, 1100, world.width, 240), down('#3a1c24', '#6d3f28')),
  line(
    each(12, i => `M${world.left + 40 + i * 84} 1140V1334`),
    '#351c14',
    3,
    0.6,
  ),
  form(hem, cloth, [
    spot(375, 860, 520, 300, '#ff7a4a', 0.7),
    each([-64, 814], x => each(4, i => sparkle(x, 826 + i * 84, 20, '#f0a050'))),
  ]),
  fill(box(world.left, 762, world.width, 18), '#3a1030', 0.3),
  form(
    box(world.left - 9, counterTop, world.width + 18, 36),
    '#dba06a',
    line('M-90 744h190m90 8h150m110 -9h130m70 8h190', wood, 2),
    { by: [0, -9] },
  ),
  cap(-130, counterTop, 200, 18) + cap(690, counterTop, 190, 18),
  at(128, 742, cashBox) + at(590, 744, kettle('#e8a03c'), 0, 1.1) + gift(668, 744, blue, 1.5),
  icicles(-110, 766, 110, 22) + icicles(760, 766, 110, 22),
  drift(-110, 1340, 220, 70) + drift(860, 1340, 220, 76),
].join('');

/** A shallow crate with a bed of straw. */
const tray = [
  fill(box(6, 14, 214, 169, 18), '#3a1030', 0.35),
  form(box(4, 3, 216, 170, 16), '#d09656'),
  form(
    box(16, 14, 192, 112, 10),
    '#f6d894',
    [
      fill(box(16, 14, 192, 18), '#a8682c', 0.45),
      spot(112, 74, 90, 54, '#fff6d8'),
      each(22, i =>
        line(
          `M${18 + luck(i) * 180} ${34 + luck(i + 0.4) * 90}l${10 + luck(i + 0.2) * 10} ${luck(i + 0.7) * 14 - 7}`,
          '#d8a850',
          2,
          0.7,
        ),
      ),
    ],
    { by: [0, 0], lip: 0 },
  ),
  form(box(2, 128, 220, 48, 10), wood, '', { by: [0, -7] }),
  each([16, 208], x => dot(x, 150, 3.5, dark(wood, 0.5))),
].join('');

/** A tarpaulin, tied over a crate that isn't in use. */
const tarp = '#4a6cb4';
/**
 * Fills the same 224 × 184 as the tray, so that it hides one when laid over it at the same place.
 */
const cover = [
  form(
    'M14 2Q112 -1 210 2Q222 4 222 20L223 150Q196 166 168 154Q140 170 112 156Q84 170 56 154Q28 166 1 150L2 20Q2 4 14 2Z',
    tarp,
    line('M30 30q-8 60 2 120M196 34q8 56 -2 116', dark(tarp), 3, 0.5) + patch(186, 62, 34, 30, blue, 10),
  ),
  cap(8, 15, 120, 17),
].join('');

/**
 * A circle of radius 64 around 84, 84, drawn counter-clockwise from its top: the long arc goes
 * round by the left to the lower right, two lines make the tail with its tip at 138, 160, and the
 * short arc closes the right side.
 */
const balloon = 'M84 20a64 64 0 1 0 24 123.3L138 160L128 130.5A64 64 0 0 0 84 20Z';

/**
 * Street and counter overlap between y 654 and 774, so things on the counter have the street
 * behind them. The street's cut at 774 is 560 above the foot, the distance that the stall's screen
 * gives its widget; move one and the other must follow. The `ring` has the radius 54 of the pale
 * circle inside the `bubble` and, being 10 wide, just covers its 9.
 */
export default {
  street: backdrop(street, top, counterTop + 44),
  awning: backdrop(canopy, 0, 290),
  counter: backdrop(counter, counterTop - 76, foot),
  tray: picture(224, 184, tray),
  cover: picture(224, 184, cover),
  plus: picture(
    84,
    88,
    [
      dot(42, 46, 39, '#2f7a3c'),
      form(oval(42, 41, 38), '#62c05a', '', { by: [0, -6] }),
      line('M42 22v36M24 40h36', white, 11),
    ].join(''),
  ),
  bubble: picture(
    168,
    168,
    form(balloon, white, '', { lean: '#6a54a8', w: 3, by: [0, -4] }) + line(oval(84, 84, 54), '#f0e4d4', 9),
  ),
  ring: picture(120, 120, line(oval(60, 60, 54), orange, 10)),
  spotlight: picture(
    540,
    360,
    form(
      box(3, 3, 534, 354, 20),
      red,
      [
        fill(box(0, 0, 540, 360), round('#ffe9a0', '#ffb04a', '#e8603c')),
        each(12, i => sparkle(30 + luck(i) * 480, 24 + luck(i + 0.5) * 220, 7 + luck(i + 0.2) * 10)),
      ],
      { by: [0, 0], lip: 0, w: 5 },
    ),
  ),
} satisfies Pictures;
