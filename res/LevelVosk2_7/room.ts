// Office 1: floor, walls, door and window, in want and in plenty.
import {
  at,
  type Body,
  box,
  cap,
  clip,
  contact,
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
  poly,
  rod,
  shade,
  snow,
  sparkle,
} from '#art/brush.ts';
import * as kit from '#art/rooms/index.ts';

const { plank, icicles } = kit;
/**
 * Also used by things.ts, so that furniture and room share their accents.
 */
export const [gold, red, straw] = ['#ffc83d', '#d8362e', '#e8c874'];
/**
 * With `b` left out the diamond is as high as it is wide.
 */
export const diamond = (x: number, y: number, a: number, b = a) =>
  poly([
    [x, y - b],
    [x + a, y],
    [x, y + b],
    [x - a, y],
  ]);
export const blossom = (x: number, y: number, r: number, colour: string, heart = gold) =>
  fill(fluff(x, y, r, r, 5), colour) + dot(x, y, r * 0.36, heart);

// The room

const jar = (state: kit.State) => kit.stand(-352, 600, kit.jar(state));
/**
 * Drawn around its own middle, with cracks running out at both ends, so that one shape can serve
 * at several sizes.
 */
const gap = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    [
      flat('M-52 -12l26 -6l8 8l30 -10l12 8l30 -2l-10 12l12 10l-34 2l-10 10l-26 -8l-30 6l6 -10Z', '#2a2038', 2.6),
      line('M-46 14l28 -6l26 8l10 -10l32 -2', '#d4c8d0', 2.4, 0.8),
      line('M54 -14l26 -8l12 4M-52 -12l-22 4l-10 -8', '#3a2c48', 2.4),
    ],
    0,
    size,
  );
/**
 * The boards come first. The loose plank has to follow the gaps because it lies partly across the
 * first one. `jar` keeps the broken and the good jar on the same spot in both floors.
 */
export const oldFloor = [
  kit.floors.boards('#a69cae'),
  gap(22, 166, 1.1) + gap(-372, 300, 0.8) + gap(280, 610, 1.5),
  at(66, 192, plank(100, 16, '#d8bc98'), -12),
  at(-410, 110, kit.drift()),
  jar('broken'),
  at(-400, 720, plank(190, 30), 12),
];
export const newFloor = [
  kit.floors.boards('#c08858'),
  jar('good'),
  kit.stand(330, 790, kit.sack()),
  kit.stand(-440, 260, kit.crate()),
];

const roofHole =
  'M-100 -14l34 -8l8 -16l44 8l26 -14l22 14l50 -4l-6 22l20 16l-30 14l-4 22l-46 -8l-26 14l-24 -16l-48 6l6 -24Z';
/**
 * The outline is stroked 12 wide and then filled, which leaves the outer half as a splintered rim.
 * The snowflakes are kept to the inner part of the hole, and the plank, snow and icicles come over
 * its edge.
 */
const brokenRoof = at(
  278,
  -520,
  [
    line(roofHole, '#4a3c36', 12) + fill(roofHole, down('#2a4f9a', '#8cc0f4')),
    each(8, i => dot(luck(i) * 140 - 70, luck(i + 3) * 44 - 18, 2.6, '#ffffff')),
    at(-40, 8, plank(84, 15, '#7d6c68'), 34),
    cap(-104, -26, 200, 20),
    icicles(-76, 34, 150, 44),
  ],
  0,
  0.9,
);
/** These stay in both walls, until what is bought covers them. */
const deadBulb =
  line('M10 -560V-420', '#3a2a30', 3.4) +
  flat(oval(10, -560, 13, 5), '#55547a') +
  at(10, -390, [
    form(
      'M-12 -12C-40 8 -28 40 0 40C12 40 22 34 26 24l-12 -2l6 -12l-10 -4l8 -10L12 -12Z',
      '#e4ecfa',
      line('M-6 -12l-3 22l6 -4M6 -12l2 16', '#55547a', 2) + line('M-18 12q-2 10 5 17', '#ffffff', 4),
    ),
    part(box(-15, -36, 30, 26, 5), '#8a7a68', line('M-15 -26h30M-15 -18h30', '#55485a', 2)),
  ]);
/**
 * Every layer of the window goes through here and so shares one origin. Moving the window means
 * changing only this point.
 */
const atWindow = (body: Body, scale = 1) => at(246, -320, body, 0, scale);
/**
 * Drawn at 0.86 so that the new window, at full size in the same place, can cover it.
 */
const brokenWindow = atWindow(kit.view('night') + kit.window('broken'), 0.86);

/**
 * The floor is left empty because it is a drawing of its own. The 130 short strokes are spread
 * across the ceiling, from y -500 up to -900, and the hole in the roof is painted over them.
 */
export const oldWalls = [
  kit.shell({ wall: kit.walls.plaster('#cfcdd6'), floor: '', ceiling: '#a0968e', timber: '#83706a' }),
  each(130, i =>
    line(
      `M${luck(i) * 1000 - 500} ${-500 - luck(i + 200) * 400}l${luck(i + 7) * 16 - 8} 22`,
      i % 2 ? '#c4ac7c' : '#665644',
      2.2,
      0.7,
    ),
  ),
  at(-350, -250, kit.wallHole(), -4, 0.72, 1.2),
  at(6, -110, kit.wallHole(), 180, 0.8, 0.56),
  at(-238, -434, kit.cobweb(), 0, 0.9),
  line('M-110 -436l12 20l-10 14l18 18M420 -400l-16 30l14 22l-10 34', '#54463f', 2.6),
  brokenRoof,
  deadBulb,
  brokenWindow,
];
/**
 * Fifteen diamonds form a border from x -226 to 474. The roof is whole here, but the bulb and
 * window are still the old ones, because lamp and window are exchanged separately from the walls.
 */
export const newWalls = [
  kit.shell({ wall: kit.walls.paper(), floor: '', timber: '#9a3a2a' }),
  each(15, i => flat(diamond(-226 + i * 50, -452, 11, 7), gold, 1)),
  at(-352, -400, kit.harvest('#f0463a', 12)) + at(-420, -420, kit.harvest(gold, 13)),
  at(440, -330, kit.painting(), 0, 0.8),
  deadBulb,
  brokenWindow,
];

// The back door, and the yard behind it

const opening = box(-222, -350, 136, 290);
/**
 * Everything is clipped to the doorway, so the hills and snow may run past it. A heap has its foot
 * at y 0 and grows upward; -154 is the middle of the opening. It comes last, in front of the
 * falling snow.
 */
export const yard = (heap: Body) =>
  clip(opening, [
    fill(opening, down('#24468e', '#8cc0f4')),
    fill('M-222 -200l40 -52l34 36l26 -22l36 40v140h-136Z', '#a9c4f0'),
    fill('M-222 -170q60 -26 136 -4v116h-136Z', '#f4faff'),
    each(16, i => dot(-220 + luck(i) * 132, -346 + luck(i + 40) * 150, 2.4, '#ffffff')),
    contact(-154, -106, 60, '#6679d6'),
    at(-154, -108, heap),
  ]);
const carton = '#cf9a5c';
/**
 * Seven sheets, 12 apart, with the uppermost reaching -86. The string and the carton on top both
 * use that height, so another number of sheets needs a new value there.
 */
export const cardboard = [
  each(7, i =>
    at(luck(i) * 14 - 7, -8 - i * 12, part(box(-54, -6, 108, 12, 1), i % 2 ? carton : '#b8824c'), luck(i + 5) * 8 - 4),
  ),
  line('M-22 0V-86M24 0V-86', '#f4ecd8', 3),
  at(
    0,
    -86,
    [
      part('M-36 -52l-20 -14l8 -10l28 22ZM36 -52l22 -8l-4 -14l-32 20Z', shade(carton)),
      part(
        box(-38, -54, 76, 54, 2),
        carton,
        fill(box(-7, -54, 14, 22), '#f0d8a8') + line('M-26 -10v-14l-5 6m5 -6l5 6M12 -14h18', '#7a4a2c', 2.4),
      ),
    ],
    -6,
  ),
];
const log = (x: number, y: number) =>
  part(oval(x, y, 15), '#9a5c34') + dot(x, y, 10.5, '#f4cf90') + line(oval(x, y, 5), '#c8904c', 1.6);
/**
 * Rows hold 4 and 3 logs in turn, and the rows of 3 shift by 14, half the spacing, to rest in the
 * hollows: row 0 is at -42, -14, 14, 42 and row 1 at -28, 0, 28. The little roof starts just above
 * the top row.
 */
export const woodpile = [
  rod('M-60 0V-140M60 0V-140', '#8a5440', 7),
  each(5, row => each(4 - (row % 2), i => log(-42 + i * 28 + (row % 2) * 14, -14 - row * 25))),
  part('M-72 -132L0 -172L72 -132Z', red),
  snow('M-74 -136L0 -182L74 -136q-20 6 -36 -8q-18 4 -38 -12q-18 16 -38 12q-16 14 -36 8Z', { by: [2, -4] }),
  flat(diamond(0, -64, 22), red) + sparkle(0, -64, 13, gold),
];

/**
 * The inner edge follows `opening` at x -222 and -86 and y -350. These are literals and have to
 * change with it.
 */
const doorFrame = (colour: string) => form('M-236 -56V-366H-72V-56H-86V-350H-222V-56Z', colour, '', { by: [3, -3] });
/** Open, it stands out into the room. */
const leaf = (from: number, to: number) => {
  // `share` runs from 0 at the hinge to 1 at the free edge, 70 further left. The spread moves the
  // edge up at the top and down at the bottom, so the leaf grows toward the viewer: at 1 it
  // reaches from -366 to -2.
  const edgeAt = (share: number, y: number, spread: number) => [-230 - share * 70, y + share * spread] as const;
  // The corners go round the leaf; in another order the outline would cross itself.
  return poly([edgeAt(from, -352, -14), edgeAt(to, -352, -14), edgeAt(to, -58, 56), edgeAt(from, -58, 56)]);
};
/**
 * Each board fills 0.84 of its third, which leaves a slit of almost 4 units between them. The two
 * planks are nailed across afterwards.
 */
export const oldDoor = [
  doorFrame('#7d6258'),
  cap(-226, -352, 60, 12) + icicles(-150, -350, 62, 30),
  at(-140, -52, kit.drift(), 0, 0.72),
  each(3, i => form(leaf(i / 3, (i + 0.84) / 3), '#c9a47c', '', { by: [4, 0] })),
  at(-264, -290, plank(84, 18, '#dcb98a'), 8) + at(-264, -100, plank(88, 18, '#dcb98a'), -34),
];
/**
 * The gold line on the leaf is a fixed path that imitates its slant, so it does not follow a
 * change in `leaf`.
 */
export const newDoor = [
  doorFrame('#8a2c24'),
  flat(box(-204, -392, 100, 24, 3), red) + each(4, i => sparkle(-187 + i * 22, -380, 8, gold)),
  form(leaf(0, 1), '#d8402f', line('M-240 -334l-50 -8v322l50 -42Z', gold, 3)),
  flat(diamond(-265, -256, 19, 36), gold) + sparkle(-265, -256, 12, red) + line(oval(-284, -166, 5, 10), gold, 4),
];
/**
 * Fills the whole opening and thereby hides the yard. The grooves are 34 apart and divide the
 * width of 136 into four boards.
 */
export const shutDoor = (colour: string) =>
  form(opening, colour, line('M-188 -350v290M-154 -350v290M-120 -350v290', shade(colour), 3));

// The window

export const newWindow = atWindow([
  kit.view('night'),
  at(-86, 0, kit.sash('#fff0d4')) + at(86, 0, kit.sash('#fff0d4'), 0, -1),
  kit.windowFrame('#fff0d4'),
  each([-44, 44], x => flat(diamond(x, 38, 27), red) + blossom(x, 38, 11, '#fff0c0', red)),
]);
/**
 * The box is drawn last and covers the lower part of the leaves. The flowers are set half a step
 * off, between the leaves.
 */
export const windowBox = atWindow([
  each(7, i => flat(fluff(-84 + i * 28, 96, 15, 12, 5), '#4d9f5b', 1.4)),
  each(6, i => blossom(-70 + i * 28, 84 - (i % 2) * 8, 8, i % 2 ? '#ffffff' : '#ff8a9a')),
  form(box(-112, 104, 224, 32, 6), '#3f8f83', line('M-104 120H104', gold, 2.4, 1, '1 10')),
]);

/** Shut, a corner is tucked up where a hand would take it. */
export const curtain = (isNew: boolean, isShut: boolean) => {
  const colour = isNew ? '#e0443c' : '#8fa88c';
  // The paths below repeat 250 and 84 as literals; the hem, folds and rings are worked out from
  // this value.
  const width = isShut ? 250 : 84;
  // Five waves run back to the left over 10/11 of the width, each ending at the height where it
  // began.
  const hem = isNew
    ? each(5, () => `q${-width / 11} 14 ${-width / 5.5} 0`)
    : each(5, i => `l${-width / 11} ${-16 + luck(i) * 8}l${-width / 11} ${16 - luck(i) * 8}`);
  // The right edge is drawn in before the hem starts, so that the hem ends under the left corner.
  // Shut, it starts at 331 and goes back 227.3; open, it starts at 180.4 and goes back 76.4. Both
  // end near 104, and the closing side hangs straight.
  const cloth = isShut
    ? `M104 -434h250q4 120 -6 170q-6 40 -17 58${hem}Z`
    : `M104 -434h84q-4 90 -44 140q30 40 36.4 88${hem}Z`;
  // The open folds narrow to 110 + i * 7 at y -294, where the tie goes round the cloth, and spread
  // again below it.
  const folds = each(5, i => {
    const x = 104 + ((i + 0.7) * width) / 5.4;
    return isShut ? `M${x} -434q8 110 -4 230` : `M${x} -434Q${x} -340 ${110 + i * 7} -294Q${x - 6} -250 ${x - 4} -200`;
  });
  // Laid out for the shut width in both states, so an open curtain depends on `form` to keep the
  // pattern within the cloth.
  const pattern = isNew
    ? each(30, i =>
        blossom(116 + (i % 6) * 44 + (Math.floor(i / 6) % 2) * 20, -408 + Math.floor(i / 6) * 44, 8, '#ffd9b0'),
      )
    : patch(146, -376, 42, 38, '#c9785a', -8) +
      patch(292, -388, 40, 44, straw, 10) +
      patch(168, -250, 44, 34, '#7a8ec4', 6) +
      flat('M226 -330l10 -22l8 14l10 -6l-6 30Z', '#bfe6ff');
  // The tie is drawn only on an open curtain. The rings come after the pole and spread with the
  // cloth, 47.6 apart when shut and 14.4 when open; the pole keeps its length.
  return [
    form(cloth, colour, pattern + line(folds, shade(shade(colour)), 3, 0.6)),
    isShut ? '' : rod('M104 -296l40 2', isNew ? gold : '#dcc8a0', 6),
    rod('M94 -440H378', isNew ? gold : '#8a7068', isNew ? 7 : 4),
    each(6, i => line(oval(110 + (i * (width - 12)) / 5, -437, 5, 9), isNew ? '#fff0c0' : '#d8dcec', 2.6)),
  ];
};
