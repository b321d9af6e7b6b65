// The tenement from the street to the roof, and the night around it.
import {
  across,
  at,
  box,
  cap,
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
  part,
  poly,
  rod,
  snow,
  sparkle,
  spot,
} from '#art/brush.ts';
import { glass } from '#art/places/light.ts';
import { brights } from '#art/places/paints.ts';
import { garland, lantern, snowman } from '#art/places/props.ts';
import { cloud, firework, moon } from '#art/places/sky.ts';
import { icicles } from '#art/places/terrain.ts';
import { pine } from '#art/places/trees.ts';
import { ladderX, sectionHeight } from '#levels/drama/LevelPirn3_25/places.ts';
import { rungs } from './things.ts';

/**
 * Also used by balconies.ts for arches and slabs, so the balconies match the sills and the roof
 * ledge.
 */
export const stone = '#c8b0c0';
const iron = '#8ca0dc';
/**
 * The two uprights, 136 apart. The gap repeats the same 68 around its own centre.
 */
const [left, right] = [ladderX - 68, ladderX + 68];

export const sky = [
  fill(box(-500, -917, 1000, 1834), down([0.1, '#0e1248'], [0.5, '#1e2a80'], [0.72, '#43389c'], [0.86, '#8c54b0'])),
  each(230, i => {
    // The shifted seed keeps y independent of x, since one seed for both would line the stars up
    // on a diagonal.
    const [x, y] = [luck(i) * 1000 - 500, luck(i + 0.3) * 1400 - 900];
    // Every sixth star is a larger sparkle and the rest are dots with radii from 1.6 to about 3.2.
    return i % 6 ? dot(x, y, 1.6 + luck(i + 0.6) * 1.6, '#ffffff', 0.8) : sparkle(x, y, 8 + luck(i + 0.6) * 6);
  }),
  moon(-318, -372, 1.15),
];

/**
 * Exactly 28 courses fill a section. The number is even, so the half-brick shift of odd rows
 * carries on unbroken where sections meet.
 */
const course = sectionHeight / 28;
/**
 * rows should be even, as each corner stone is two courses high and rows / 2 of them are drawn.
 * The full box goes first and shows through as mortar.
 */
const bricks = (top: number, rows: number) =>
  fill(box(-100, top, 600, rows * course), '#5c3450') +
  each(rows * 8, i => {
    const [row, column] = [i >> 3, i % 8];
    // Odd rows begin 42 further left, at -142, which is outside the wall. The next lines trim that
    // brick.
    const x = -100 + column * 84 - (row % 2) * 42;
    // 224 is 28 rows of 8 bricks, so the tones repeat after one section height and stacked
    // sections match.
    const tone = mix('#84404e', '#a85654', luck((i % 224) + 0.5));
    // Cuts the brick at the left edge without moving its right end: for x = -142 it starts at -100
    // with width -142 + 180 = 38 and ends at -62, as the full 80 would have.
    return fill(box(Math.max(-100, x), top + row * course + 2, Math.min(80, x + 180), course - 4, 4), tone);
  }) +
  // the moon stands on the left
  fill(box(-100, top, 600, rows * course), across([0, '#7c8cf0', 0.26], [0.3, '#3a2470', 0.1], [1, '#24145a', 0.45])) +
  each(rows / 2, i =>
    form(box(-106, top + 2 * i * course, i % 2 ? 36 : 56, 2 * course, 4), '#a890b4', '', { by: [-4, -4], w: 2 }),
  );

/**
 * Of the 32 courses 28 fill the section, and two more at each end overlap its neighbours to hide
 * the joint. The warm light is clipped at x -70 to keep it from spilling past the corner into the
 * night.
 */
export const wall =
  bricks(-517 - 2 * course, 32) +
  clip(box(-70, -519, 570, 1038), spot(150, 90, 400, 480, '#ff9a50', 0.6)) +
  form(box(-110, 444, 620, 30, 4), '#a890b4', '', { by: [0, -6] });

/** Of iron, between two heights; its rungs go on from section to section. */
const ironLadder = (top: number, bottom: number, first: number, count: number) =>
  each(
    count,
    i =>
      rod(`M${left} ${first + i * 69.3}H${right}`, iron, 10) +
      cap(left + 20 + luck(i) * 30, first + i * 69.3 - 7, 60, 9),
  ) + rod(`M${left} ${top}V${bottom}M${right} ${top}V${bottom}`, iron, 13);
const bracket = (y: number) => rod(`M${right} ${y}H-104M${right} ${y}l40 40`, '#6474b4', 8);
/**
 * way gives the side on which the metal is torn: 1 for an end that points down, -1 for one that
 * points up. The opposite side is straight and overlaps the upright by 12.
 */
const brokenEnds = (y: number, way: number) =>
  each([left, right], x =>
    flat(
      poly([
        [x - 9, y - way * 12],
        [x - 9, y + way * 8],
        [x - 2, y],
        [x + 3, y + way * 12],
        [x + 9, y + way * 2],
        [x + 9, y - way * 12],
      ]),
      '#d88460',
    ),
  );
/**
 * Two pieces with a break from y -312 to 106. The torn ends use those same heights and come last
 * to cover the clean cut of the rods. The lower rungs run from 137 to 137 + 5 * 69.3 = 483.5.
 */
export const ladder = [
  bracket(-420) + bracket(190),
  ironLadder(-540, -312, -481, 3) + ironLadder(106, 540, 137, 6),
  brokenEnds(-312, 1) + brokenEnds(106, -1),
];

/**
 * The rungs come from things.ts, so this dashed outline follows the heights set there. It is drawn
 * around 0, 0 and moved to the ladder afterwards.
 */
const missing = `M-68 -92V92M68 -92V92${each(rungs, y => `M-68 ${y}H68`)}`;
export const gap = at(ladderX, 0, [
  fill(box(-88, -99, 176, 198, 18), '#9fe0ff', 0.14),
  line(missing, '#bfeaff', 6, 0.75, '9 14'),
  flat(oval(0, 0, 27), '#ffd23e', 3) + line('M-13 0h26M0 -13v26', '#8a4a20', 8),
]);

export const town = [
  each(9, i => {
    // Houses are 54 wide in steps of 48, so each overlaps the last by 6 and no sky shows between
    // them.
    const [x, top] = [-500 + i * 48, 190 + luck(i + 2) * 130];
    // Two columns of five windows, of which about half are lit. Multiplying i by 11 keeps the
    // seeds of one house apart from the next, as k stays below 10.
    const windows = each(10, k =>
      luck(i * 11 + k) > 0.5 ? fill(box(x + 10 + (k % 2) * 20, top + 22 + (k >> 1) * 28, 10, 14, 2), '#ffd890') : '',
    );
    return (
      fill(box(x, top, 54, 460 - top), i % 2 ? '#3c3488' : '#302c78') +
      fill(box(x - 2, top - 5, 58, 9, 4), '#a8a8ec') +
      windows
    );
  }),
  pine(-440, 450, 1.3, '#1f5a78', '#c4ccf8') + pine(-356, 452, 0.9, '#1f5a78', '#c4ccf8'),
];
/**
 * The row of marks shifts by 26 on every second one, which makes a staggered trail down through
 * the snow.
 */
export const street = [
  fill('M-500 440Q-380 418 -280 446T-100 440H500V917H-500Z', down('#d4dcff', '#8c94e0')),
  spot(150, 570, 330, 80, '#ffe6c8', 0.8) + spot(-250, 464, 80, 14, '#6679d6', 0.6),
  each(9, i => fill(oval(-230 + i * 34 + (i % 2) * 26, 500 + i * 32, 15, 7), '#7f8cdc', 0.7)),
  snowman(-290, 720, 2) + pine(330, 800, 1.5),
];
export const clouds = cloud(-400, -140, 1.2, '#5454b0') + cloud(-330, 330, 1.5, '#6c5cb8');

const pane = box(216, -424, 118, 150, 8);
const sill = (x: number, y: number, w: number) =>
  form(box(x, y, w, 18, 5), stone, '', { by: [0, -4] }) + icicles(x + 8, y + 18, w - 16, 14);
/**
 * The slats are inset by 9 on both sides, so w must be greater than 18: a width of 61 gives slats
 * of 43, and 30 gives 12.
 */
const shutter = (x: number, w: number) =>
  form(
    box(x, -428, w, 156, 5),
    '#3c6a78',
    each(7, i => line(`M${x + 9} ${-410 + i * 20}h${w - 18}`, '#284858', 4)),
    { by: [3, -3] },
  );
/**
 * Shared by the shut and the open window, so that nothing but the shutters and the inside changes
 * between the two.
 */
const frame = form(box(204, -444, 142, 174, 10), '#a890b4', '', { by: [-3, -4] }) + cap(200, -446, 150, 14);
/**
 * The shutters meet at x 275 (214 + 61), and the bright line painted over the joint looks like
 * light through the crack.
 */
export const shut = [
  frame,
  shutter(214, 61),
  shutter(275, 61),
  line('M275 -424v148', '#ffd070', 3),
  sill(200, -274, 150),
];
/**
 * The folded shutters end at 216 and begin at 334, exactly the sides of the pane. The figure's
 * base lies at y -274, where the sill, painted last, covers its edge.
 */
export const open = [
  frame,
  fill(pane, glass),
  part('M238 -274C232 -310 240 -330 240 -366L260 -350H290L310 -366C310 -330 318 -310 312 -274Z', '#5a4a6c'),
  each([261, 289], x => dot(x, -326, 8, '#ffe860') + fill(oval(x, -326, 2.6, 6), '#2a1622')) +
    line('M267 -308q4 6 8 0q4 6 8 0', '#ffb8c8', 2.4),
  shutter(186, 30) + shutter(334, 30) + sill(200, -274, 150),
];
export const curtainWindow = [
  form(box(-50, -446, 184, 190, 8), stone) + fill(box(-38, -434, 160, 172, 4), down('#b8d8f0', '#6c9cd8')),
  line('M42 -434v172M-38 -360h160', '#fff3dc', 7) + rod('M-66 -440H142', '#8a5440', 7) + sill(-62, -266, 208),
];

/**
 * An open line without Z, so that it can be stroked several times: as a soft shadow on the wall,
 * as the roof edge, and raised by 20 and 25 as the snow with its bluish underside.
 */
const gable = 'M-40 40L200 -170L470 40';
/**
 * Drawn from x 0 to 440 and moved 70 to the left by home. The door frame is left open at the
 * bottom so that no bar crosses the threshold.
 */
const cottage = [
  form(box(290, -200, 64, 150, 4), '#a85654') + cap(282, -202, 80, 20),
  form('M0 430V30L200 -140L440 30V430Z', '#f4c888', [
    each(12, i => line(`M0 ${i * 44 - 80}H440`, '#d89c5c', 3)),
    spot(220, 260, 260, 260, '#fff6c8', 0.7) + line(gable, '#8a4a3c', 90, 0.3),
  ]),
  rod(gable, '#c8443c', 30) + at(0, -20, line(gable, '#8c9ce8', 36) + at(0, -5, line(gable, '#f7fbff', 32))),
  fill(oval(204, -36, 40), glass) + rod(`${oval(204, -36, 40)}M164 -36h80M204 -76v80`, '#a85c3c', 6),
  fill(box(140, 70, 190, 360, 14), glass) + rod('M140 430V84q0 -14 14 -14h162q14 0 14 14V430', '#a85c3c', 13),
  each([92, 348], x =>
    part(box(x, 110, 30, 210, 3), '#e03c3c', line(`M${x + 15} 134v170`, '#ffd870', 12, 1, '0.1 32')),
  ),
  lantern(10, 100, 2.4) + lantern(420, 100, 2.4),
];
/** The top of the ladder, and her house on the roof. */
export const home = [
  at(-70, 0, cottage),
  rod(`M${left} 300V20`, iron, 6) +
    garland([left, 20], [-100, 24], 30, 6, colour => at(0, 4, part(oval(0, 4, 8, 10), colour))),
  ironLadder(280, 540, 345, 3),
  clip(box(-110, 440, 620, 90), bricks(517 - 4 * course, 6)),
  form(box(-150, 424, 660, 40, 6), stone, '', { by: [0, -8] }) + icicles(-130, 464, 600, 26),
  snow('M-156 430Q-150 404 -90 412T60 414T260 416T510 410V436H-150Z'),
  spot(220, 424, 170, 12, '#ffd890'),
];
/**
 * Each burst is drawn at size 50 and then scaled, so the strokes grow with it: 110 gives 2.2 and
 * 36 gives 0.72. The colours go by position, so every burst added needs an entry in brights.
 */
export const fireworks = each(
  [
    [-180, -220, 110],
    [30, -350, 80],
    [-110, -80, 36],
    [250, -370, 64],
  ],
  ([x, y, r], i) => at(x, y, firework(0, 0, 50, brights[i]), 0, r / 50),
);
