/*
 * Draws the pictures of the training screen: a snowy yard, one quarter of a house in a poor state
 * and in two repaired ones, and the scales. Only the right quarter is drawn, in the y-down
 * coordinates of `places`, and `cut` turns each piece into a picture of its own. Arrays are
 * painted in order, so later entries cover earlier ones. The repaired versions come from functions
 * that take colours, which gives Boy and Girl different rooms from the same drawing.
 */
import {
  at,
  type Body,
  box,
  cap,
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
  patch,
  poly,
  rod,
  shade,
  snow,
  sparkle,
  spot,
} from '#art/brush.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { backdrop } from '#art/places/backdrop.ts';
import { chimney } from '#art/places/buildings.ts';
import { snowman } from '#art/places/props.ts';
import { moon, sky, stars } from '#art/places/sky.ts';
import { field, peak } from '#art/places/terrain.ts';
import { pine } from '#art/places/trees.ts';
import * as kit from '#art/rooms/index.ts';
import { note } from '#art/things/money.ts';
import { type Piece, places } from './parts/places.ts';

/**
 * Shifts the body by the piece's left and top, so that art drawn in the quarter's coordinates
 * starts at the picture's corner. For `food`, at [196, -24, 176, 216], the point (196, -24) lands
 * on (0, 0) and the picture is 176 by 216.
 */
const cut = (piece: Piece, body: Body) => {
  const [left, top, width, height] = places[piece];
  return picture(width, height, at(-left, -top, body));
};
const timber = '#8a5440';
const gold = '#ffc83d';

/**
 * Painted from far to near: sky, peaks, field, pines, then the drifts. One list of x values places
 * both pines and drifts: -20 puts a drift at about (217, 1418), and 770 puts one at about (533,
 * 1506).
 */
const yard = backdrop([
  sky('night', 420) + stars(40, 200) + moon(440, 50),
  peak(90, 420, 380, 430, '#4650a4', '#8c9ce0') + peak(680, 420, 360, 330, '#3e489c', '#8c9ce0'),
  field([420, 390, 430, 400], '#9cacec', '#dce4ff'),
  each([-75, 825], x => pine(x, 540, 2.4) + pine(x, 850, 2)),
  spot(375, 1060, 560, 110, '#4a50c0', 0.4),
  each([-20, 770], x => pine(x, 1620, 2) + at(x * 0.4 + 225, 1420 + x / 9, kit.drift())),
]);

/**
 * The same rectangle as `places.fence`, so the wall fills its picture exactly; change both
 * together.
 */
const wall = box(0, -300, 364, 324);
/**
 * Darkens the top and, more weakly, the foot of the wall, and leaves the band from 0.3 to 0.8 of
 * its height untinted.
 */
const gloom = (colour: string) =>
  fill(wall, down([0, colour, 0.55], [0.3, colour, 0], [0.8, colour, 0], [1, colour, 0.3]));
/**
 * One outline serves as the hole's fill, as the clip for the snow seen through it and as its pale
 * rim, so the three stay aligned.
 */
const gap = 'M206 -190l30 -34l30 12l26 -22l34 30l-10 34l18 36l-36 28l-30 -12l-34 16l-26 -36l12 -24Z';
/**
 * Seven planks of 52 make up the wall's 364. The hole is painted after the gloom, so the night
 * outside is not darkened with the room.
 */
const brokenWall = clip(wall, [
  each(7, i =>
    form(
      box(i * 52, -310, 52, 344),
      mix('#7480b8', '#5c649c', luck(i)),
      line(`M${i * 52 + 20} ${luck(i + 5) * 200 - 280}v80`, '#464a80', 2),
      { by: [5, 0] },
    ),
  ),
  gloom('#221a48'),
  fill(gap, down('#1c2a68', '#4a7ad0')) +
    clip(
      gap,
      snow('M190 -100q50 -50 90 -20t70 -14v60H190Z') +
        each(9, i => dot(210 + luck(i) * 120, -220 + luck(i + 9) * 90, 3, '#ffffff')),
    ),
  line(gap, '#c8d4f8', 5) + kit.icicles(232, -214, 76, 34) + at(268, -140, kit.plank(160, 22), -22),
  at(14, -280, kit.cobweb()),
]);
/**
 * The 35 sparkles form five rows of seven, and odd rows move by 26, half the pitch of 52. For i =
 * 8, column 1 of row 1, the sparkle lies at (98, -226). The gloom comes last and so tints paper,
 * panels and window alike.
 */
const paperedWall = (paper: string, panels: string) =>
  clip(wall, [
    fill(wall, paper) +
      each(35, i =>
        sparkle((i % 7) * 52 + (Math.floor(i / 7) % 2) * 26 + 20, Math.floor(i / 7) * 44 - 270, 7, shade(paper)),
      ),
    fill(box(0, -60, 364, 84), panels) +
      each(5, i => line(box(i * 70 + 14, -42, 56, 46, 4), shade(panels), 3)) +
      flat(box(-4, -68, 372, 12), '#a8603a'),
    at(250, -176, kit.view('night') + kit.window('good', panels), 0, 0.66),
    gloom('#8a3a20'),
  ]);

/**
 * The floor widens from 364 at the wall to 436 at the front edge, which gives it depth. Both
 * floors are clipped to this shape.
 */
const ground = poly([0, 20, 364, 20, 436, 350, 0, 350]);
const boards = (colour: string) =>
  each(7, i => {
    // Each board is 52 wide at the back and 62.3 at the front, so seven of them fan out to 364 and
    // about 436, the two widths of `ground`.
    const d = poly([
      [i * 52, 20],
      [(i + 1) * 52, 20],
      [(i + 1) * 62.3, 350],
      [i * 62.3, 350],
    ]);
    // The path goes on after the board's outline with a short cross seam, so one stroke draws
    // both.
    return (
      fill(d, mix(colour, shade(colour), luck(i + 2) * 0.7)) +
      line(`${d}M${i * 57} ${120 + luck(i) * 130}h56`, edge(colour), 2.2, 0.7)
    );
  }) + fill(box(0, 20, 440, 90), down([0, '#2a1840', 0.45], [1, '#2a1840', 0]));
/**
 * Filled and then outlined with the same path, with a loose plank laid partly over it.
 */
const pit = 'M170 262l34 -20l20 10l44 -16l18 14l56 -4l-8 26l20 24l-60 8l-14 14l-50 -10l-48 6l6 -26Z';
const brokenFloor = clip(ground, [
  boards('#7c7ca8'),
  fill(pit, '#241c44') + line(pit, '#b0b4dc', 4) + at(310, 270, kit.plank(110, 18), -24),
  at(210, 60, kit.drift(), 0, 0.8) + at(60, 318, kit.drift(), 0, 0.6),
]);
/**
 * The rug is squeezed more in width than in height to fit the floor, and the clip trims whatever
 * would pass the floor's edge.
 */
const laidFloor = (rug: string) => clip(ground, boards('#d8924c') + at(190, 250, kit.rug('good', rug), 0, 0.54, 0.72));

/**
 * `things` is moved by 8 minus the kit's table size, so dishes are placed relative to the table
 * and not to the floor. Table and dishes are then scaled together by 0.8.
 */
const onTable = (state: kit.State, things: string) =>
  at(284, 180, kit.table(state) + at(0, 8 - kit.sizes.table, things), 0, 0.8);
const crumbs = onTable('broken', at(-6, 0, kit.bowl('broken'), 0, 1.2) + rod('M52 4l30 -10M56 10l30 -8', '#d8b888', 3));
/**
 * The negative scale mirrors the kettle, so that it faces the other way, towards the bowl.
 */
const meal = (pot: string) =>
  onTable('good', at(52, -10, kit.kettle(pot), 0, -1.05) + at(-32, 10, kit.bowl('good'), 0, 1.25));

const slope = 'M0 -292V-440H330L388 -292Z';
/**
 * Used three times, as the dark hole, as the clip for the bare rafters and as the pale edge, so a
 * change of shape needs only this line.
 */
const rent = 'M150 -410l40 8l22 -16l30 20l30 -4l-8 34l20 26l-50 8l-30 -12l-44 10l8 -34Z';
const thatch = [
  form(
    slope,
    '#8c8498',
    each(46, i => line(`M${luck(i) * 370} ${luck(i + 60) * 140 - 440}l4 26`, '#5c5478', 2.4)),
    { by: [0, -14] },
  ),
  fill(rent, '#241c44') + clip(rent, rod('M190 -430l8 110M244 -430l14 110', kit.oldWood, 9)) + line(rent, '#c8c0d0', 3),
  patch(70, -364, 64, 48, '#6f80b8', -8) + cap(0, -438, 330, 20) + kit.icicles(10, -292, 370, 36),
];
/**
 * The chimney comes first, so the roof covers its foot; the lamps come last and hang over the
 * eaves.
 */
const tiles = (colour: string) => [
  chimney(250, -484, 44, 60),
  form(
    'M0 -284V-446H334Q352 -340 396 -298Q396 -284 380 -284Z',
    colour,
    each(55, i => {
      // 55 tiles make five rows of eleven, and odd rows move left by 19, half a tile. For i = 12,
      // column 1 of row 1, the tile starts at (19, -402).
      const [x, y] = [(i % 11) * 38 - (Math.floor(i / 11) % 2) * 19, Math.floor(i / 11) * 30 - 432];
      return line(`M${x} ${y}q19 30 38 0`, dark(colour), 3) + line(`M${x + 8} ${y}q11 12 22 0`, pale(colour), 2.4, 0.6);
    }),
    { by: [0, -12] },
  ),
  cap(0, -444, 342, 26),
  flat(box(0, -296, 384, 16, 4), '#b8402e'),
  each(8, i => spot(i * 46 + 28, -274, 20, 20, gold, 0.7) + flat(oval(i * 46 + 28, -274, 7, 9), '#fff0a0', 1.4)),
];

/**
 * The beams and posts around the room. They become the `bg` picture, whose box starts at -16 and
 * -306 to leave space for the outer post at -12 and -300.
 */
const frame = [
  form(
    box(0, 346, 440, 30, 4),
    '#8c88b8',
    each(7, i => line(`M${i * 62 + 30} 346v30`, '#5c5888', 2.4)),
    { by: [0, -8] },
  ),
  form(box(0, 338, 442, 14, 4), timber),
  form(box(350, -300, 22, 330, 3), timber, '', { by: [6, 0] }),
  form(box(-9, 20, 18, 326, 3), shade(timber), '', { by: [4, 0] }),
  form(box(-12, -300, 24, 330, 3), timber, '', { by: [6, 0] }),
  cap(300, 370, 140, 14),
];

/** What the house stands on: it fills the room that a tall phone has above the scales. */
const cellar = [
  form(
    box(-20, 356, 462, 250),
    '#8480b4',
    each(5, row =>
      each(7, i => {
        // Stones are 68 wide on a pitch of 74, which leaves joints of 6; odd rows move by 37, half
        // the pitch. Starting at -50 lets the courses run past the wall's left edge at -20, and
        // the fifth course ends at 606, the wall's lower edge.
        const stone = box(i * 74 - 50 + (row % 2) * 37, row * 48 + 372, 68, 42, 14);
        return fill(stone, mix('#8c88bc', '#a4a0d0', luck(i + row * 9))) + line(stone, '#6c68a0', 2, 0.6);
      }),
    ),
    { by: [0, -6] },
  ),
  at(204, 436, [
    form(box(-42, -28, 84, 56, 25), '#6c5a74'),
    fill(box(-34, -21, 68, 42, 18), down('#ffb84a', '#f0803c')),
    rod('M-16 -22V22M0 -22V22M16 -22V22', '#5a4a64', 4),
    cap(-44, -28, 88, 12),
  ]),
  fill(box(-20, 366, 462, 40), down([0, '#2a1840', 0.4], [1, '#2a1840', 0])),
  kit.icicles(40, 372, 60, 26) + kit.icicles(300, 372, 90, 30),
  snow('M-20 640V600Q60 580 130 598T290 594T460 590V640Z'),
];

/**
 * Each part is drawn about the point it hangs or turns on: the beam about its middle, a pan about
 * the top of its strings. The beam reaches 120 to each side, and the view hangs the pans at 116,
 * just inside its ends.
 */
const scales = {
  post: kit.centred(part('M-44 96Q-40 72 -8 70V0H8V70Q40 72 44 96Z', '#c87a28')),
  beam: kit.centred(rod('M-120 0H120', gold, 10) + part('M-9 0L0 -38L9 0Z', '#e0463c') + part(oval(0, 0, 14), gold)),
  pan: kit.centred(line('M-52 62L0 0L52 62', '#8a5440', 3) + part('M-60 60H60Q50 86 0 86Q-50 86 -60 60Z', gold)),
};

/**
 * The keys are the frame names that the view asks for. It builds the repaired ones by adding `Boy`
 * or `Girl` to a piece's name, so `fence`, `floor`, `food` and `house` each need both variants.
 * `detail` stands after the spread so that it overrides any value the picture brings.
 */
export default {
  yard: { ...yard, detail: 0.55 },
  bg: cut('bg', frame),
  cellar: cut('cellar', cellar),
  ground: { ...cut('ground', snow('M-20 690V500Q90 504 170 494T340 488T520 486V690Z')), detail: 0.75 },
  snowman: kit.centred(snowman(0, 0, 1.3)),
  fence: cut('fence', brokenWall),
  fenceBoy: cut('fence', paperedWall('#fbe2a8', '#3f8f83')),
  fenceGirl: cut('fence', paperedWall('#ffd8c0', '#d8564c')),
  floor: cut('floor', brokenFloor),
  floorBoy: cut('floor', laidFloor('#2f7a86')),
  floorGirl: cut('floor', laidFloor('#b8303a')),
  food: cut('food', crumbs),
  foodBoy: cut('food', meal('#5ab0a4')),
  foodGirl: cut('food', meal('#f0a044')),
  house: cut('house', thatch),
  houseBoy: cut('house', tiles('#3a9a98')),
  houseGirl: cut('house', tiles('#e0604c')),
  note: { ...kit.centred(at(0, 0, note(), 0, 1.3)), detail: 1.3 },
  ...scales,
} satisfies Pictures;
