// Walls, floor and window: of a sooty shop, and of a wedding hall.
import {
  at,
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
  type Point,
  part,
  patch,
  poly,
  rod,
  shade,
  snow,
  sparkle,
  spot,
} from '#art/brush.ts';
import { cobweb, harvest, plank } from '#art/rooms/index.ts';
import { gold, lacquer, red, rosette, straw } from '../../assets/LevelPirn1/parts/LevelVosk1_108.ts';

/**
 * Two heights and a colour. y grows downward, so the walls hang from beam at -490, and their 464
 * units end at -26, behind the board laid from sill - 14 = -44 down to -22.
 */
const [beam, sill, soot] = [-490, -30, '#22141e'];

/** The sign of a wedding, about 80 wide and high. */
export const doubleJoy = (x: number, y: number, size: number, colour = gold) => {
  // One half of the sign, drawn twice at -21 and 21. Its longest bar runs from -21 to 21, so the
  // two copies meet at 0 and read as one bar 84 wide. A different bar length needs a different
  // offset.
  const half = 'M-17 -33H17M0 -41V-23M-13 -23H13M-12 -14H12V-3H-12ZM-7 -3V8M7 -3V8M-21 8H21M-13 19H13V37H-13Z';
  return at(
    x,
    y,
    each([-21, 21], dx => at(dx, 0, line(half, colour, 5))),
    0,
    size,
  );
};

/**
 * Ceiling, posts and cross beams for both halls. The board joints climb by 25, 31, 37 and so on,
 * from -520 up to -888, which makes the ceiling seem to come toward the player. The soot gradient
 * goes over boards and rafters but under the posts and cross beams, which stay clear. The lower
 * beam starts at beam - 16 and covers the seam between ceiling and wall.
 */
const timbers = (boards: string, wood: string, trim = '') =>
  fill(box(-510, -927, 1020, 437), boards) +
  each(9, i => line(`M-510 ${beam - 30 - i * 22 - i * i * 3}H510`, edge(boards), 2.4, 0.6)) +
  each(9, i => {
    // Rafters fan out from the middle: the one at x = 0 stays upright, while the one at 496
    // reaches 744 at the top. Each also widens from 24 to 44.
    const x = i * 124 - 496;
    return form(
      poly([
        [x - 12, beam],
        [x * 1.5 - 22, -930],
        [x * 1.5 + 22, -930],
        [x + 12, beam],
      ]),
      wood,
      '',
      { by: [10, 0] },
    );
  }) +
  fill(box(-510, -927, 1020, 437), down([0, soot, 0.55], [1, soot, 0.2])) +
  each([-412, 412], x => form(box(x - 24, beam, 48, 470, 4), wood, '', { by: [14, 0] })) +
  each([-720, beam - 16], y => form(box(-510, y, 1020, 38), wood, at(0, y + 18, trim), { by: [0, -10] }));

/**
 * The outline is stroked wide and light, filled with sky, then stroked thin and dark. The fill
 * hides the inner half of the light stroke, which leaves a pale splintered rim outside the hole.
 */
const gap =
  'M170 -420l26 -26l8 22l26 -34l14 26l34 -22l6 26l36 -8l-14 34l22 30l-34 2l-8 34l-28 -22l-22 26l-18 -28l-36 12l8 -34Z';
export const sootyWalls = [
  each(17, i => {
    // Seventeen boards of 62 run from -520 to 534, past the wall's edges at -510 and 510, so no
    // strip stays bare.
    const [x, wood] = [i * 62 - 520, mix('#745a50', '#584648', luck(i + 3))];
    // Three strokes at 12, 29 and 46 keep the grain inside the 62 wide board. The result is bare
    // path data, so the knot's oval can be joined to it and drawn in one line.
    const grain = each(3, k => `M${x + 12 + k * 17} ${beam + luck(i * 3 + k) * 340}v${50 + luck(i + k) * 70}`);
    return form(
      box(x, beam, 62, 464),
      wood,
      line(grain + oval(x + 30, beam + 60 + luck(i + 9) * 360, 5, 10), edge(wood), 2, 0.5),
      { by: [6, 0], lip: 0.15 },
    );
  }),
  spot(-280, -170, 190, 190, soot, 0.6) + spot(110, -330, 110, 170, soot, 0.35),
  fill(box(-510, beam, 1020, 130), down([0, soot, 0.55], [1, soot, 0])),
  line(gap, '#d0b088', 9) + fill(gap, down('#6c9ad8', '#cfe4fa')) + line(gap, '#3a2830', 3),
  each(7, i => dot(196 + luck(i) * 104, -416 + luck(i + 20) * 62, 3, '#ffffff')),
  at(250, -368, plank(180, 24), -16),
  line('M172 -380l-26 12l-8 28M322 -424l26 -16l18 8', soot, 3),
  form(box(-510, sill - 14, 1020, 22), '#5c4640'),
  timbers('#54423e', '#6a5044'),
  at(388, beam + 22, cobweb(), 0, -1),
  each([-250, 250, 320], (x, i) => at(x, -684, harvest(i % 2 ? '#c8a050' : '#b0604c', 6))),
];

/**
 * x, y is the middle of the body, not the hook. The cord ends (30 + cord) * size above it: at -378
 * with size 0.95 that is -463.5, just inside the swag hung at -468. The gold block is 72 high
 * behind a body 60 high, so 6 units show as a cap at each end.
 */
export const lantern = (x: number, y: number, size: number, cord = 60) =>
  at(
    x,
    y,
    [
      line(`M0 -30v${-cord}M0 30v20`, gold, 3) + flat('M-4 46h8l4 26h-16Z', red, 1.4),
      part(box(-15, -36, 30, 72, 4), gold),
      form(oval(0, 0, 38, 30), red, [
        spot(0, 2, 36, 30, '#ffd060'),
        line(oval(0, 0, 24, 30) + oval(0, 0, 9, 30), lacquer, 1.8, 0.7),
      ]),
    ],
    0,
    size,
  );

/**
 * x, y is the left end and w the span, so swags whose x differs by w join up. The cloth is 12
 * thick at its ends and 36 in the middle, because the lower curve sags deeper than the upper one.
 * The gold trim repeats the lower curve exactly; change both together.
 */
const swag = (x: number, y: number, w: number) =>
  form(
    `M${x} ${y - 8}q${w / 2} 26 ${w} 0v12q${-w / 2} 74 ${-w} 0Z`,
    red,
    line(`M${x} ${y + 4}q${w / 2} 74 ${w} 0`, gold, 8),
  );
/**
 * Drawn around y = 0, since timbers moves its trim to the middle of each beam. Twenty-six at a
 * pitch of 40 reach from -512 to 512 and cover the beam's whole length.
 */
const diamonds = each(26, i => fill(`M${i * 40 - 512} 0l12 -8l12 8l-12 8Z`, gold));
/**
 * The 120 stars form 6 rows of 20, with odd rows moved by half a step: i = 21 is row 1, column 1,
 * at -422, -390. Swags, rosettes and lanterns follow the timbers so that they hang in front of
 * them.
 */
export const festiveWalls = [
  fill(box(-510, beam, 1020, 464), down('#f4b860', '#ffe6b0', '#ffdc98')),
  each(120, i =>
    sparkle((i % 20) * 52 - 500 + (Math.floor(i / 20) % 2) * 26, -440 + Math.floor(i / 20) * 50, 8, '#eeb058'),
  ),
  fill(box(-510, -150, 1020, 124), lacquer),
  each(12, i => line(box(i * 86 - 506, -128, 66, 70, 8), '#d88a38', 3)),
  flat(box(-510, -158, 1020, 12), gold),
  form(box(-510, sill - 14, 1020, 22), dark(lacquer)),
  timbers('#1f7068', '#c42c24', diamonds),
  each(4, i => swag(i * 250 - 500, -690, 250)),
  each([-250, 250], x => rosette(x, -686)),
  each([-300, 300], x => lantern(x, -626, 1.1)),
  swag(100, -468, 150) + swag(250, -468, 150),
  lantern(166, -378, 0.95) + lantern(326, -378, 0.95) + rosette(250, -456, 0.85),
];

/** Slabs that grow toward the player. */
const paving = (colourOf: (row: number, column: number) => string, joint: string) => {
  // x and y + 520 grow by the same factor per row, so the joints between columns aim at the point
  // 0, -520. Row 0 starts at y = -40 with slabs 84 wide; the near edge of the last row is at about
  // 922, with slabs about 252 wide.
  const point = (row: number, column: number): Point => [column * 84 * 1.13 ** row, -520 + 480 * 1.13 ** row];
  return each(9, row =>
    each(15, i => {
      // Odd rows move by half a slab, like brickwork. Even rows run from -7.5 to 7.5 and odd ones
      // from -7 to 8, so the narrowest row still spans -630 to 630, wider than the walls.
      const left = i - 7.5 + (row % 2) / 2;
      const d = poly([point(row, left), point(row, left + 1), point(row + 1, left + 1), point(row + 1, left)]);
      return fill(d, colourOf(row, i)) + line(d, joint, 2.6, 0.55);
    }),
  );
};
/**
 * Shade under the back wall. It starts at the paving's far edge, -40, and comes last in both
 * floors so that it also darkens what lies there.
 */
const dusk = fill(box(-510, -40, 1020, 130), down([0, soot, 0.5], [1, soot, 0]));
/**
 * The cracks are drawn first, so the hole covers their inner ends and they seem to start at its
 * edge.
 */
const pothole = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    [
      line('M-44 -8l-22 -14l-4 -18M40 -12l18 -16l20 2M20 24l10 22l-12 16M-30 22l-18 20', '#3a2c34', 3),
      form(
        'M-54 0L-38 -22L-8 -20L14 -30L44 -18L56 4L34 24L0 22L-26 28Z',
        '#44343a',
        fill(oval(2, 14, 42, 14), '#7ca4c4') + line('M-16 10h22', '#e0f0ff', 3),
        { by: [0, 10], lip: 0 },
      ),
      part('M44 30l14 -12l18 8l-4 14Z', '#a0948a'),
    ],
    0,
    size,
  );
/**
 * row * 17 + i gives each slab its own number for luck, because i stays below 15.
 */
export const brokenFloor = [
  paving((row, i) => mix('#7c7884', '#646070', luck(row * 17 + i)), '#3a2c34'),
  pothole(-336, 150, 0.85) +
    pothole(-330, 290, 1) +
    pothole(332, 210, 0.95) +
    pothole(-170, 476, 0.8) +
    pothole(334, 590, 1.1),
  each(40, i =>
    at(luck(i) * 960 - 480, 30 + luck(i + 50) * 700, line('M-14 0q14 -5 28 0', straw, 2.4, 0.7), luck(i + 7) * 80 - 40),
  ),
  dusk,
];

/**
 * The inset grows toward the player like the carpet itself: with 14 the edge moves in by 14 at the
 * far end and by 22.4 at the near end. It has to stay below 92, or the far corners cross.
 */
const carpet = (inset: number) =>
  poly([
    [inset - 92, inset / 2],
    [92 - inset, inset / 2],
    [210 - inset * 1.6, 930],
    [inset * 1.6 - 210, 930],
  ]);
/**
 * The medallion is squashed to 0.42 of its height so that it lies flat on the carpet. The petals
 * come later and fall on top of both.
 */
export const festiveFloor = [
  paving((row, i) => ((row + i) % 2 ? '#eec078' : '#dca45c'), '#96603c'),
  form(carpet(0), '#9c1c2c', line(carpet(14), gold, 6) + line(carpet(28), gold, 3, 0.8, '2 12')),
  at(0, 600, line(oval(0, 0, 110), gold, 7) + doubleJoy(0, 0, 1.7), 0, 1, 0.42),
  each(50, i =>
    at(
      luck(i) * 960 - 480,
      30 + luck(i + 50) * 700,
      fill(oval(0, 0, 8, 4), i % 3 ? '#ff6a70' : '#fff0a0'),
      luck(i + 7) * 80 - 40,
    ),
  ),
  dusk,
];

// The window is drawn around the middle of its opening.
const inWindow = (...drawing: string[]) => at(-246, -294, drawing);
/**
 * The opening under the top light, in window coordinates. The two leaves, each 102 wide, fill its
 * 204 exactly, so a change here has to reach them too.
 */
const view = box(-102, -80, 204, 160);
/**
 * Bars start at the left and top edges, 25.5 and 32 apart, and the thick outline supplies the
 * right and bottom ones: a 102 by 160 pane gets 4 upright and 5 level bars. Marks go beneath the
 * lattice, so torn paper shows behind unbroken wood.
 */
const pane = (x: number, y: number, w: number, h: number, paper: string, wood: string, marks = '') =>
  form(
    box(x, y, w, h),
    paper,
    [
      marks,
      line(
        each(Math.round(w / 25.5), i => `M${x + i * 25.5} ${y}v${h}`) +
          each(Math.ceil(h / 32), i => `M${x} ${y + i * 32}h${w}`),
        wood,
        3.4,
      ),
      line(box(x, y, w, h), wood, 14),
    ],
    { by: [0, 0] },
  );
const tear = (x: number, y: number, turn: number) =>
  at(x, y, flat('M-22 -6l10 -16l10 8l16 -8l-2 14l12 10l-16 6l-4 16l-12 -12l-14 4l4 -12Z', '#4c6c9c'), turn);
/**
 * A solid board with no hole cut in it. Panes or the street have to be laid over it to make an
 * opening.
 */
const casing = (wood: string) =>
  form(box(-118, -164, 236, 256, 4), wood) + form(box(-123, 82, 246, 18, 4), wood, '', { by: [0, -5] });

const [paper, grey] = ['#e8dcb8', '#8a705c'];
export const oldWindow = inWindow(
  casing('#a88c70'),
  pane(-102, -152, 204, 64, paper, grey, tear(-52, -120, 0) + tear(46, -118, 100)),
  patch(0, -120, 30, 28, '#b9705a', 12),
  pane(-102, -80, 102, 160, paper, grey, tear(-58, -30, 50)),
  pane(0, -80, 102, 160, paper, grey, tear(62, -40, 200) + tear(66, 20, 20)),
);
/**
 * Casing and top light only. The space below is left for newLeaves, openLeaves or a street view,
 * which share its coordinates.
 */
export const newFrame = inWindow(
  casing(lacquer),
  line(box(-111, -157, 222, 242, 2), gold, 2.4),
  pane(-102, -152, 204, 64, '#fff6d8', red),
  part(oval(0, -120, 29), red) + doubleJoy(0, -119, 0.46),
);
export const newLeaves = inWindow(
  each(
    [-102, 0],
    x =>
      pane(x, -80, 102, 160, '#fff6d8', red) +
      part(`M${x + 51} -62l30 30l-30 30l-30 -30Z`, gold) +
      doubleJoy(x + 51, -31, 0.34, red),
  ),
);
/**
 * One leaf seen nearly edge on, mirrored for the other side. Each takes 18 units, which leaves 168
 * of the 204 clear for the view.
 */
export const openLeaves = inWindow(
  each([1, -1], side =>
    at(
      0,
      0,
      part(
        'M-102 -80L-84 -66V66L-102 80Z',
        '#fff0cc',
        line('M-93 -76V76M-102 -28l18 4M-102 28l18 -4M-84 -66V66', '#a85c3c', 4),
      ),
      0,
      side,
    ),
  ),
);

/**
 * Added things are clipped to the opening, so they may run past it: the posts of newSign go down
 * to 84, though the view ends at 80. The outline is drawn outside the clip to keep its full width.
 */
const street = (...things: string[]) =>
  inWindow(
    clip(view, [
      fill(view, down('#6cb0ec', '#e0f2ff')),
      each(
        [-70, 64],
        x => fill(box(x - 44, 20, 88, 60), '#a8b0d4') + snow(`M${x - 62} 26q22 -6 28 -30h68q6 24 28 30Z`),
      ),
      snow('M-110 62Q0 46 110 64V90H-110Z'),
      ...things,
    ]),
    line(view, '#4a3038', 3),
  );
export const plainStreet = street();
/**
 * Only the sign, without sky or snow, so it needs plainStreet behind it, while newSign brings its
 * own street. It is not clipped either and has to stay within the opening by its own size.
 */
export const oldSign = inWindow(
  rod('M-6 76L4 -64', grey, 10),
  at(
    0,
    -8,
    form(
      'M-62 -30H40l6 14l16 -4V32L20 30l-8 -8l-6 9H-62l7 -22l-7 -12Z',
      '#a88c70',
      line('M-60 -12h30M30 10h30M-40 32l8 -16', edge(grey), 2),
    ) + cap(-58, -32, 70, 12),
    12,
  ),
);
export const newSign = street(
  each([-52, 52], x => rod(`M${x} 84V0`, lacquer, 9)),
  form(box(-76, -38, 152, 66, 8), gold, flat(box(-69, -31, 138, 52, 5), shade(red))),
  rosette(0, -56, 0.55) + lantern(-62, -62, 0.36) + lantern(62, -62, 0.36),
);
