/*
 * Draws the shop as two strips: a wall of lit niches with a round window on a snowy garden, and a
 * counter with crates before it. Each is a list painted in order, so whatever stands nearer comes
 * later. The same porcelain, coins, crystals and ingots are used again on the shelves, in the
 * crates and on the counter. A crate paints its goods and straw before its front boards, which is
 * why they seem to stick out of it.
 */
import {
  at,
  blend,
  box,
  cap,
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
  pairs,
  pale,
  rod,
  snow,
  spot,
  star,
} from '#art/brush.ts';
import type { Pictures } from '#art/picture.ts';
import { gold } from '#art/places/paints.ts';
import { coinOnStand, crystals, ingot } from '#art/things/money.ts';
import {
  frets,
  gloom,
  high,
  lacquer,
  litLantern,
  porcelain,
  rosewood,
  side,
  stand,
  strip,
  tassel,
} from './parts/furnishings.ts';

const moonGate = oval(0, 0, 226);
/**
 * A flat list of x, y, x, y; it needs an even count, and gives seven blossoms here.
 */
const blossoms = pairs([-190, -60, -150, -104, -110, -92, -96, -146, -50, -140, -16, -176, -170, -20]);
/**
 * Drawn around the middle of the gate. Hills and snow run out to 240, past the gate's radius of
 * 226, so the garden has to be shown through the clip in `room`. Each snowflake takes its x, y and
 * size from different indexes of `luck`, so that the three don't move in step.
 */
const garden = [
  fill(moonGate, down('#1c2a6a', '#5a78d0', '#b8c8f4')),
  spot(110, -140, 110, 110, '#cfe0ff', 0.5) + dot(110, -140, 38, '#fff6dc'),
  fill('M-240 60L-140 -30L-70 30L20 -50L130 40L190 -10L240 40V240H-240Z', '#8496dc'),
  snow('M-240 110Q-80 50 40 110T240 90V240H-240Z'),
  rod('M-236 -10Q-160 -90 -110 -110T-10 -170M-150 -84l-4 -40', '#5a3040', 7),
  each(blossoms, ([x, y]) => flat(star(x, y, 5, 17, 10, 6), '#ff8aa8', 1.4) + dot(x, y, 3.4, gold)),
  each(40, i => dot(luck(i) * 440 - 220, luck(i + 50) * 400 - 220, 2 + luck(i + 9) * 2, '#ffffff', 0.85)),
];

/**
 * Moves the point 48, 90 of an icon to 0, 0, so that it can be set down by its foot in the same
 * way as the porcelain.
 */
const icon = (drawing: string) => at(-48, -90, drawing);
const wares = [
  porcelain(0, '#f4f8ff', '#3f6fc4'),
  icon(crystals('#4fd39a')),
  porcelain(1, '#e8503c'),
  porcelain(2, '#7fd0c0', '#ffffff'),
  icon(coinOnStand),
  porcelain(1, '#f4f8ff', '#3f6fc4'),
  porcelain(2, '#3f6fc4'),
  icon(ingot),
  porcelain(0, '#ffc83d', lacquer),
];
/** The whole wall is a cabinet of lit niches. */
const niches = each(7, row =>
  each(8, i => {
    // Niches are 130 by 124 on a grid of 144 by 138, which leaves 14 of wood between them both
    // ways. Odd rows start 60 further left: the first niche is at x -560 in row 0 and at -620 in
    // row 1.
    const [x, y] = [i * 144 - 560 - (row % 2) * 60, row * 138 - 930];
    // Where column plus row divides by 3 the corners are rounded by 40 instead of 6, so the arched
    // niches run in diagonals.
    const niche = box(x, y, 130, 124, (i + row) % 3 ? 6 : 40);
    const inside = fill(niche, down('#3a1830', '#8c4438')) + spot(x + 65, y + 84, 66, 60, '#e8903c', 0.5);
    // Each row starts four wares further on, so a column doesn't repeat one piece: row 0 begins
    // with ware 0, row 1 with ware 4, row 2 with ware 8. The remainder keeps the index inside the
    // list when wares are added or removed. The foot is put 2 above the floor of the niche, and
    // the frame is painted last, over its edges.
    return inside + at(x + 65, y + 122, wares[(row * 4 + i) % wares.length], 0, 0.9) + line(niche, '#b8743c', 3);
  }),
);

/**
 * The layer of gloom goes over the niches only; gate, beams, pillars and lanterns follow it and
 * stay bright. The lacquer ring has radius 236 and is 24 wide, so it covers 224 to 248 and hides
 * the cut edge of the garden at 226.
 */
const room = [
  fill(box(-side, -high, 2 * side, 960), rosewood) + niches,
  fill(box(-side, -high, 2 * side, 960), down([0, gloom, 0.6], [0.5, gloom, 0.3], [1, gloom, 0.4])),
  at(130, -270, [
    clip(moonGate, garden),
    rod(oval(0, 0, 236), lacquer, 24),
    line(oval(0, 0, 236), gold, 4, 1, '18 12'),
    cap(-210, 96, 90, 14),
  ]),
  frets(-590) + frets(-800),
  each([-440, 440], x =>
    form(
      box(x - 30, -high, 60, 960),
      lacquer,
      each([-520, -70], y => flat(box(x - 34, y, 68, 20), gold)),
      { by: [14, 0] },
    ),
  ),
  litLantern(-96, -520) + litLantern(338, -540),
];

/**
 * The slice gives the rods 2, 3, 4, 2, 3 and 4 beads. The first is the single bead at the top, and
 * the others pile up from the bottom in steps of 9.
 */
const abacus = [
  form(box(-70, -70, 140, 70, 6), rosewood, fill(box(-61, -61, 122, 52), '#3a1830')),
  each(
    6,
    i =>
      line(`M${i * 20 - 50} -61V-9`, gold, 2) +
      each([-55, -16, -25, -34].slice(0, 2 + (i % 3)), y => flat(oval(i * 20 - 50, y, 8, 4.4), '#f0a044', 1)),
  ),
];
const velvet = '#1f7a6c';

/** An open crate around 0, 0, its foot, with straw and what was packed in it. */
const crate = (wood: string, goods: string) =>
  contact(0, 0, 150) +
  goods +
  line(
    'M-112 -172l-20 -26M-70 -176l-8 -34M-24 -174l10 -30M30 -176l-12 -30M76 -174l22 -32M108 -170l24 -18',
    '#f0c868',
    9,
  ) +
  line('M-96 -174l18 -24M-44 -176l-16 -20M8 -176l18 -24M54 -176l14 -18M96 -172l-10 -22', '#c99a44', 7) +
  form(
    box(-130, -180, 260, 180, 6),
    wood,
    each([-120, -60], y => line(`M-130 ${y}H130`, dark(wood, 0.45), 4)) +
      line('M-40 -150h34M50 -88h40M-70 -26h46', dark(wood, 0.25), 3),
    { by: [14, -8] },
  ) +
  each(
    [-112, 112],
    x => form(box(x - 20, -184, 40, 186, 4), pale(wood, 0.12)) + each([-160, -90, -24], y => dot(x, y, 4, rosewood)),
  );

/** What is to go on the counter next. */
const stock = [
  at(
    -250,
    790,
    crate(
      '#b4703c',
      at(-50, -150, porcelain(0, '#f4f8ff', '#3f6fc4'), -8, 1.1) + at(46, -150, porcelain(2, '#e8503c'), 6, 1.1),
    ),
  ),
  at(
    258,
    802,
    crate(
      '#a8623c',
      at(-44, -150, porcelain(1, '#7fd0c0', '#ffffff'), -6, 1.1) + at(50, -160, icon(coinOnStand), 8, 1.1),
    ),
  ),
  at(
    0,
    850,
    crate(
      '#c07c44',
      at(-46, -160, icon(crystals('#4fd39a')), -6, 1.1) + at(54, -150, porcelain(0, '#ffc83d', lacquer), 8, 1.1),
    ),
  ),
];

/**
 * From the back edge at y 0 the top reaches down to 340, over the front panel and the floor. The
 * crates are painted between floor and top, the middle one last because it stands nearest and
 * overlaps both others. The grooves in the top lie at 16, 48, 104, 184 and 288: the gaps grow
 * towards the viewer and make the board look flat. Boxes are 10 wider than the picture on each
 * side, which keeps their side edges out of sight.
 */
const counter = [
  form(
    box(-side - 10, 0, 2 * side + 20, 660),
    rosewood,
    each(9, i => line(`M${i * 120 - 480} 440V660`, dark(rosewood), 6)),
  ),
  fill(box(-side, 440, 2 * side, 220), down([0, gloom, 0.5], [1, gloom, 0.2])),
  form(
    box(-side - 10, 640, 2 * side + 20, 290),
    '#7c4038',
    each([690, 760, 850], y => line(`M${-side} ${y}H${side}`, '#5c2c34', 4)),
  ),
  ...stock,
  fill(box(-side, 780, 2 * side, 140), down([0, gloom, 0], [1, gloom, 0.5])),
  form(
    box(-side - 10, 0, 2 * side + 20, 340),
    '#b8643c',
    each(5, i => line(`M${-side} ${16 + i * i * 12 + i * 20}H${side}`, '#8c4430', 2.4)),
    { by: [0, -4] },
  ),
  form('M-350 46H350L450 330V440Q0 456 -450 440V330Z', velvet, [
    blend('screen', spot(0, 200, 460, 190, '#8cc878', 0.7)),
    line('M-416 300L-338 60H338L416 300', gold, 3),
    fill(box(-side, 330, 2 * side, 130), gloom, 0.35),
    line('M-450 428Q0 444 450 428', gold, 6),
  ]),
  each([-362, -122, 122, 362], x => tassel(x, 352)),
  contact(-280, 32, 80) + at(-280, 32, abacus, -3),
  contact(-140, 32, 40) + at(-140, 42, icon(ingot), 0, 0.8),
  each([-430, 430], x => contact(x, 96, 54) + at(x, 96, porcelain(0, '#f4f8ff', '#3f6fc4'), 0, 1.7)),
  each([-240, 0, 240], x => contact(x, 306, 100) + at(x, 256, stand(100, lacquer))),
];

/**
 * The counter's strip begins at -70, above its edge at 0, to leave room for what stands on it: the
 * abacus, set down at y 32, reaches up to about -38.
 */
export default { room: strip(-high, 20, room), counter: strip(-70, high, counter) } satisfies Pictures;
