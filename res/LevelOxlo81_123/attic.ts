// The attic itself: gable, roof, floor, door and skylight, each as it was rented and as it becomes.
import {
  at,
  blend,
  box,
  cap,
  clip,
  contact,
  dot,
  down,
  each,
  edge,
  fill,
  flat,
  fluff,
  form,
  line,
  luck,
  mix,
  oval,
  type Point,
  pairs,
  part,
  poly,
  rod,
  shade,
  sparkle,
  spot,
} from '#art/brush.ts';
import { cobweb, icicles, plank, wallHole } from '#art/rooms/index.ts';
import { cream, mint, peach } from '../../assets/LevelPirn1/parts/LevelOxlo81_123.ts';

/**
 * Six numbers become three points. The gable, rafters, roof boards and string of lamps are worked
 * out from these, so the roof changes shape here. The right eave is 290 lower than the left.
 */
const [ridge, leftEave, rightEave] = pairs([-70, -590, -510, -380, 510, -90]);
/**
 * The point that lines of depth run away from. nearer scales about it, and the floor boards lean
 * by it.
 */
const eye: Point = [-30, -250];
/**
 * Serves both as the wall's fill and as the clip for what is on it. Its foot at -20 is covered by
 * the skirting.
 */
const gable = poly([leftEave, ridge, rightEave, [510, -20], [-510, -20]]);

/** Where a point of the gable lies when it has come nearer, so many times as large. */
const nearer = ([x, y]: Point, by: number): Point => [eye[0] + (x - eye[0]) * by, eye[1] + (y - eye[1]) * by];
/**
 * A share of 0 gives a and 1 gives b; nothing limits it to that range. Halfway from the ridge to
 * the left eave is -290, -485.
 */
const between = (a: Point, b: Point, share: number): Point => [
  a[0] + (b[0] - a[0]) * share,
  a[1] + (b[1] - a[1]) * share,
];
/**
 * Each point turns into text as "x,y" when joined, which a path accepts. With by = 1 the rafter
 * lies exactly on the gable's edge.
 */
const rafter = (by: number) => `M${[leftEave, ridge, rightEave].map(point => nearer(point, by)).join('L')}`;

/**
 * Returns an array, so callers spread it into their own list. The timbers follow the boards and
 * cover their ends along the gable and the ridge.
 */
const roof = (boards: string, timber: string) => [
  each([leftEave, rightEave], (eave, side) =>
    each(12, i => {
      // Twelve equal boards along each slope, neighbours sharing an edge.
      const [a, b] = [between(ridge, eave, i / 12), between(ridge, eave, (i + 1) / 12)];
      // The left slope gets an extra 0.4 towards the shaded colour, so it looks darker than the
      // right. An offset of 20 for the second side keeps its draws apart from the first side's
      // twelve.
      const colour = mix(boards, shade(boards), luck(i + side * 20) * 0.5 + (side ? 0 : 0.4));
      // Stretching to 4 times carries the boards out of the gable and over the viewer: the ridge
      // at -70, -590 goes to -190, -1610.
      return flat(poly([a, b, nearer(b, 4), nearer(a, 4)]), colour, 1.4);
    }),
  ),
  rod(`M${ridge}L${nearer(ridge, 3)}`, timber, 30) + rod(rafter(1), timber, 20) + rod(rafter(1.9), timber, 34),
];
/**
 * Spans -42 to -18 and so hides the bottom edge of the gable.
 */
const skirting = (colour: string) => form(box(-510, -42, 1020, 24), colour, '', { by: [0, -5] });
/**
 * One quadratic curve. pegged repeats its three points to find places along it, so a change here
 * must be made there too, or things will hang beside the line. At a share of 0.5 the point is
 * -132.5, -650.
 */
const washing = 'M-510 -720Q-160 -560 300 -760';
/** A point of that line. */
const pegged = (share: number): Point =>
  between(between([-510, -720], [-160, -560], share), between([-160, -560], [300, -760], share), share);

/** A strip of paper that has come off and hangs. */
const peeling = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    fill('M-24 -50l12 -8l10 8l14 -10l12 8V14H-24Z', '#8a7880') + part('M-24 8H24Q34 40 4 56Q4 26 -24 8Z', '#f0e4dc'),
    0,
    size,
  );

/**
 * Stains, holes and torn paper are clipped to the gable so that none spills past the slopes. The
 * roof comes after the wall and covers its upper edge; the cobweb and the washing go over the
 * roof.
 */
export const oldWalls = [
  fill(gable, '#c8bcc8'),
  clip(gable, [
    each(24, i => fill(box(-510 + i * 44, -600, 18, 600), '#b0a4bc', 0.55)),
    each(12, i => spot(luck(i) * 900 - 450, luck(i + 30) * 500 - 540, 80, 50, '#5a4868', 0.3)),
    at(-236, -440, wallHole(), -8, 1.15, 0.8) + at(-48, -150, wallHole(), 170, 0.7, 1),
    peeling(250, -150, 0.8) + peeling(420, -90, 0.9) + peeling(-440, -250, 1.2),
  ]),
  skirting('#8a7478'),
  ...roof('#96808a', '#705a64'),
  at(-56, -556, cobweb(), 42, 0.7),
  line(washing, '#e8dcd0', 2.4),
  each(['#e0905a', '#7a8ec4', '#c86060', '#8fb88c'], (colour, i) =>
    at(
      ...pegged(0.3 + i * 0.16),
      part('M-10 0H10V34L26 46Q26 62 10 56L-10 42Z', colour) + flat(box(-3, -8, 6, 16), '#e8c874', 1),
    ),
  ),
];

/**
 * Built on the same gable, roof and line as oldWalls, so one replaces the other without a shift.
 * The dots run 20 to a row, with odd rows moved by 26, half a step: i = 21 falls at -422, -508.
 */
export const newWalls = [
  fill(gable, '#ffcfb0'),
  clip(gable, [
    each(160, i => dot(-500 + (i % 20) * 52 + (Math.floor(i / 20) % 2) * 26, -560 + Math.floor(i / 20) * 52, 5, cream)),
    fill(box(-510, -150, 1020, 130), mint) + each(34, i => line(`M${-500 + i * 30} -150V-30`, shade(mint), 2, 0.6)),
    flat(box(-510, -160, 1020, 14), cream),
  ]),
  skirting(cream),
  ...roof('#fff0dc', '#58bca4'),
  line(washing, '#8a6a58', 2.4),
  each(14, i =>
    at(...pegged(0.06 + i * 0.068), flat('M-18 0H18L0 40Z', [peach, mint, '#ffd45e', '#f0788c'][i % 4], 1.4)),
  ),
  each([leftEave, rightEave], eave =>
    each(9, i => {
      // Adding 0.5 puts each lamp in the middle of its ninth of the slope, so the two strings
      // don't meet on the ridge or end on an eave. The glow is painted before the bulb.
      const [x, y] = between(ridge, eave, (i + 0.5) / 9);
      return spot(x, y + 26, 24, 24, '#fffbd0') + flat(oval(x, y + 24, 6.5, 8), '#ffe680', 1.2);
    }),
  ),
];

/** They lie across the room, and grow toward the player. */
const boards = (colour: string) =>
  each(13, row => {
    // Edges follow -30 + 30n + 3.4n², so a row starts where the last ended and is deeper than it.
    // The first runs from -30 to 3.4, the last from about 820 to 935.
    const [far, near] = [row, row + 1].map(n => -30 + n * 30 + n * n * 3.4);
    // Boards also lengthen towards the player, from 230 in the first row to 494 in the thirteenth.
    const long = 230 + row * 22;
    return each(6, i => {
      // The row starts left of the wall by a share of one board, which staggers the joints. Six
      // boards still reach past the right side after that shift.
      const x = -510 - luck(row) * long + i * long;
      // Moves a board's near corner away from the eye's x, by half of what true perspective would
      // give. In the first row an end at 470 goes to about 508. far is never less than -30, so the
      // divisor stays at 220 or more.
      const lean = (end: number) => end + ((end - eye[0]) * (near - far)) / (far - eye[1]) / 2;
      const d = poly([
        [x, far],
        [x + long, far],
        [lean(x + long), near],
        [lean(x), near],
      ]);
      // Two strokes measured as shares of the board's length and depth, so the grain grows with
      // its row.
      const grain = `M${x + 40} ${far + (near - far) * 0.4}h${long * 0.4}m-40 ${(near - far) * 0.3}h${long * 0.3}`;
      // Multiplying the row by 7 keeps the tints of its six boards distinct from the next row's
      // draws.
      return (
        fill(d, mix(colour, shade(colour), luck(row * 7 + i) * 0.55)) +
        line(d, edge(colour), 2, 0.6) +
        line(grain, edge(colour), 2, 0.2)
      );
    });
  }) + fill(box(-500, -30, 1000, 70), down([0, '#2a1430', 0.3], [1, '#2a1430', 0]));
/**
 * The hole is painted first, then the two beams seen in it, then a loose board across the edge,
 * all about one origin so that size scales them together.
 */
const gap = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    [
      flat(
        'M-70 -22h44l-8 -8h70l-12 10l40 2l-14 12l20 8l-16 10l10 12h-62l10 8h-74l14 -12l-30 -6l18 -10Z',
        '#2c2040',
        2.6,
      ),
      rod('M-20 -22V26M30 -18V20', '#5a4458', 7),
      at(26, -22, plank(96, 20, '#d8bc98'), -24),
    ],
    0,
    size,
  );
/**
 * Here x and y are the top left corner, not the middle. The shadow goes under the box's foot, and
 * the tape runs down 0.4 of its height.
 */
const carton = (x: number, y: number, w: number, h: number) =>
  contact(x + w / 2, y + h, w * 0.6) +
  form(box(x, y, w, h, 4), '#c8965c', fill(box(x + w / 2 - 12, y, 24, h * 0.4), '#f0d8a8'));

/**
 * Things lying on the boards follow them. The second carton ends at 22, on the top of the first at
 * 20, and so has to come after it.
 */
export const oldFloor = [
  boards('#b09ca0'),
  gap(-44, 206, 0.92) + gap(-420, 330, 0.8),
  fill('M-110 96q30 -22 80 -12q56 -8 70 12q-30 22 -80 14q-50 10 -70 -14Z', '#b8dcff', 0.7) +
    line('M-70 94h44m14 6h24', '#ffffff', 3),
  carton(-490, 20, 120, 100) + carton(-474, -50, 90, 72) + carton(-420, 590, 210, 170) + carton(190, 620, 240, 180),
];

/**
 * The origin is the foot of the pot. The leaves grow from -50, just inside the rim at -58, and the
 * pot is painted over their roots. The list of angles needs one entry per leaf; its last, 0, puts
 * the upright leaf in front.
 */
export const potPlant = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    [
      contact(0, 0, 40),
      each(7, i =>
        at(
          0,
          -50,
          part(
            'M0 0C-26 -40 -18 -80 0 -104C18 -80 26 -40 0 0Z',
            i % 2 ? '#3fa868' : '#66c47c',
            line('M0 0V-90', '#2a7a50', 2),
          ),
          [-58, 58, -36, 36, -16, 16, 0][i],
        ),
      ),
      part('M-34 -58H34L26 0H-26Z', '#f0788c', line('M-34 -44H34', cream, 6)),
    ],
    0,
    size,
  );

/**
 * The rug's ovals share one middle and are painted from largest to smallest. The second plant
 * stands lower on the page and is drawn at 1.7, as something nearer.
 */
export const newFloor = [
  boards('#f0c088'),
  form(fluff(-30, 330, 340, 170, 34), cream, '', { by: [0, -5] }),
  flat(oval(-30, 328, 310, 148), '#9ce0c8') +
    line(oval(-30, 328, 270, 124), cream, 6, 1, '2 18') +
    fill(oval(-30, 326, 200, 88), '#c8f0dc'),
  potPlant(-400, 90, 1) + potPlant(-320, 800, 1.7),
  contact(290, 740, 110) + form(box(180, 630, 220, 116, 52), peach, line(oval(290, 662, 84, 22), cream, 4, 1, '8 9')),
];

/**
 * Used for both the light beyond the door and the outline round it. The frame is 14 wider at the
 * sides and top, so resizing one means resizing the other.
 */
const opening = box(-278, -342, 154, 320);
/**
 * The landing's floor ends at -22, level with the foot of the opening. The outline comes last to
 * keep a clean edge over both fills.
 */
export const doorway = [
  form(box(-292, -356, 182, 338, 4), '#b88460', '', { by: [3, -3] }),
  fill(opening, down('#ffe6a0', '#f0a868')) + fill(box(-278, -70, 154, 48), '#c07850'),
  line(opening, '#7a4a3c', 2.4),
];

/**
 * The glass, in the skylight's own untilted coordinates. The frame round it is 16 larger on each
 * side.
 */
const pane = box(-100, -60, 200, 120, 6);
/** It lies in the slope of the roof; what is seen through it stays upright. */
const inRoof = (sky: string, frame: string, before: string) =>
  at(
    254,
    -400,
    [
      form(box(-116, -76, 232, 152, 10), frame, '', { by: [4, -4] }),
      clip(pane, [at(0, 0, sky, -41), fill('M-100 -60H100V-46H-86V60H-100Z', shade(shade(frame)))]),
      line(pane, edge(frame), 2.4),
      before,
    ],
    41,
  );
/**
 * Larger than the pane because inRoof turns it back by 41 against the glass: the pane's corners
 * then reach about 115 across and 111 up, inside this box's 130 and 120.
 */
const sky = (...colours: string[]) => fill(box(-130, -120, 260, 240), down(...colours));

/**
 * The shards and the nailed plank are passed as before, which is painted over the glass and tilts
 * with the frame. The snow and icicles are added outside inRoof and use the room's coordinates.
 */
export const oldSkylight = [
  inRoof(
    sky('#3c2c8c', '#8a58c4', '#f0a0b8') +
      each(14, i => dot(luck(i) * 200 - 100, luck(i + 9) * 160 - 90, 2.6, '#ffffff')),
    '#b49488',
    blend(
      'screen',
      fill('M-86 -46H-10L-44 -18L-30 0L-62 10L-50 60H-86ZM100 -46V60H20L56 30L44 6L70 -10L52 -46Z', '#8cb0d8', 0.8),
    ) +
      line('M-10 -46L-44 -18L-30 0L-62 10L-50 60M20 60L56 30L44 6L70 -10L52 -46', '#ffffff', 2.6) +
      at(60, 26, plank(150, 22, '#d8b488'), -62),
  ),
  at(232, -522, cap(0, 0, 170, 22), 41) + icicles(256, -296, 62, 44),
];
/**
 * The sun and clouds belong to the sky argument, so they stay upright, while the bars, glints and
 * valance tilt with the frame. The valance's eight scallops of 26 make 208, exactly the way back
 * from 104 to -104.
 */
export const newSkylight = inRoof(
  sky('#7cd8d0', '#ffe8b8', '#ff9c7c') +
    spot(14, 22, 80, 80, '#fffbe0') +
    dot(14, 22, 28, '#fff2a0') +
    fill(fluff(-44, -30, 34, 13, 7) + fluff(62, 56, 40, 14, 7), '#ffffff'),
  '#ffffff',
  rod('M6 -56V56', '#ffffff', 7) +
    line('M-70 20l30 -44M-56 30l16 -24', '#ffffff', 5, 0.7) +
    part(`M-104 -66H104v20${each(8, () => 'q-13 20 -26 0')}Z`, '#f0788c') +
    sparkle(76, 30, 14),
);
