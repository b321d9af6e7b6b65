// A winter garden: a white wall with a moon gate, plum trees in bloom, and stone steps down to a court.
import {
  at,
  box,
  cap,
  clip,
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
  pairs,
  part,
  poly,
  rod,
  spot,
} from '#art/brush.ts';
import { gold } from '#art/people/face.ts';
import { blossom } from '#art/people/hair.ts';
import { tiledRoof } from '#art/places/buildings.ts';
import { lantern } from '#art/places/props.ts';
import { cloud } from '#art/places/sky.ts';
import { peak } from '#art/places/terrain.ts';
import { tiers } from '#levels/drama/LevelPirn3_34/places.ts';
import { doubleJoy, red } from '../../assets/LevelPirn1/parts/LevelPirn3_34.ts';

const jade = '#2f9484';
const bark = '#6a3c44';
const pinks = ['#ff7fa8', '#ffb4cc', '#f0508c'];
/**
 * One path serves as the clip for the view, the gate's rim and its dotted inlay, so the three stay
 * aligned.
 */
const gate = oval(0, -306, 176);
/**
 * Where the last riser ends and the paving begins. The carpet path has the same 132 written out,
 * so change them together.
 */
const court = 132;

/** A crooked bough, with twigs and flowers at every bend. */
const bough = (course: number[], width: number) => {
  const bends = pairs(course);
  // `bends[i]` is the point before `to`, since the list was cut by one. The width shrinks along
  // the bough: four points at 18 give 18, 13.5 and 9, and it cannot reach 0.
  const wood = each(bends.slice(1), (to, i) => rod(`M${bends[i]}L${to}`, bark, width * (1 - i / bends.length)));
  // The starting point gets no twig. The rest alternate between 50 up and 46 down, with the lean
  // seeded by x, so moving a bend also rearranges its flowers.
  const twigs = each(bends.slice(1), ([x, y], i) => {
    const [dx, dy] = [luck(x) * 70 - 35, i % 2 ? 46 : -50];
    const flower = (n: number) =>
      blossom(
        x + (dx * n) / 4 + luck(x + n) * 44 - 22,
        y + (dy * n) / 4 + luck(y + n) * 24 - 12,
        6 + luck(n + i) * 4,
        pinks[(n + i) % 3],
      );
    return rod(`M${x} ${y}l${dx} ${dy}`, bark, 3) + each(6, flower);
  });
  return wood + twigs;
};

/**
 * The fills run past the circle so that the clip leaves no bare edge: the circle spans -482 to
 * -130, the sky -490 to -120.
 */
const beyond = clip(gate, [
  fill(box(-180, -490, 360, 370), down('#8fd4f0', '#fff0d8')),
  peak(-80, -250, 170, 150, '#8cc8c8') + peak(110, -250, 150, 110, '#a4d4d0'),
  fill(box(-180, -256, 360, 140), down('#6cc8bc', '#b8ecdc')),
  each([-34, 0, 34], x => rod(`M${x + 30} -330v70`, '#d85444', 5)) + part(box(-20, -268, 100, 14), '#f4f0e6'),
  at(30, 0, tiledRoof(-330, 62, 50, jade)),
  each(
    [-150, -104, 140],
    (x, i) => fill(fluff(x, -290 + (i % 2) * 26, 46, 40, 9), pinks[1]) + blossom(x, -296, 6, pinks[0]),
  ),
]);

const lattice = (x: number) => {
  const d = poly([-56, 0, -30, -50, 30, -50, 56, 0, 30, 50, -30, 50]);
  // The bars span -102 to 102 against a frame of 56 either way, so they rely on `form` trimming
  // them to the outline.
  const bars = each(5, i => `M${i * 26 - 102} -50l100 100M${i * 26 - 2} -50l-100 100`);
  return at(x, -372, form(d, '#1f5c60', line(bars, '#8fd8c0', 4)) + rod(d, jade, 9));
};

/**
 * The view goes in before the gate's rim, which hides its clipped edge, and the coping comes later
 * to cover the top of the wall.
 */
const wall = [
  fill(box(-500, -520, 1000, 360), down('#c4cce8', [0.22, '#fffaf2'], [1, '#f4ecea'])),
  form(
    box(-510, -250, 1020, 90),
    '#7cbcb0',
    line(
      each(14, i => `M${i * 80 - 500} -250v90`),
      jade,
      2,
      0.5,
    ),
  ),
  each([-1, 1], side => spot(side * 330, -410, 190, 70, '#a8a4dc', 0.4)),
  lattice(-290) + lattice(290) + beyond,
  rod(gate, '#58b4a0', 22) + line(gate, jade, 22, 0.7, '0.1 46'),
  form(
    box(-510, -566, 1020, 62),
    '#1f7470',
    each(34, i => rod(`M${i * 30 - 495} -566v56`, jade, 12)),
  ),
  each(34, i => part(oval(i * 30 - 495, -504, 11), '#58b4a0')),
  each(5, i => cap(i * 204 - 512, -570, 210, 20)),
];

/** A tread, and the riser below it. */
const step = (top: number, front: number, foot: number, i: number) =>
  fill(box(-500, top, 1000, front - top), down('#c0d4dc', [0.4, '#eef4ee'], [1, '#f8faf0'])) +
  form(
    box(-510, front, 1020, foot - front),
    '#9cbcc0',
    line(
      each(7, n => `M${n * 170 - 480 + (i % 2) * 85} ${front}V${foot}`),
      '#5c8c98',
      2.4,
    ),
    { lean: '#4c7c94' },
  );
/**
 * Expects three tiers: the first two drop to the next in two steps, the last to the court in one.
 */
const steps = each(tiers, ({ y }, i) => {
  // `foot` is the next tier's `top`, which leaves no gap between flights.
  const [top, foot] = [i ? y - 34 : y - 26, i < 2 ? tiers[i + 1].y - 34 : court];
  // The middle tread is 16 deep, halfway down: between a front at 0 and a foot at 100, it lies at
  // 42 to 58.
  const middle = (y + 14 + foot) / 2;
  return i < 2 ? step(top, y + 14, middle - 8, 0) + step(middle - 8, middle + 8, foot, 1) : step(top, y + 14, foot, 0);
});

/**
 * Rows grow further apart going down, from 58 to 170, and the joints fan out from 110 to 250
 * apart, which makes the floor recede.
 */
const paving = [
  fill(box(-500, court, 1000, 800), down('#4c9c98', [0.12, '#74bcac'], [1, '#3c8c8c'])),
  spot(-60, 420, 460, 220, '#f4f8d0', 0.55),
  line(
    each([176, 234, 310, 404, 520, 660, 830], y => `M-500 ${y}H500`) +
      each(11, i => `M${(i - 5) * 110} ${court}L${(i - 5) * 250} 917`),
    '#2c7478',
    2.4,
    0.35,
  ),
  each(46, i => at(luck(i) * 960 - 480, 150 + luck(i + 60) * 680, fill(oval(0, 0, 7, 4), pinks[i % 3]), i * 40)),
];

/**
 * The bough goes first so that the rock hides its root.
 */
const rockery = (side: number) =>
  at(
    0,
    0,
    [
      bough([470, 780, 410, 690, 340, 660, 270, 636], 18),
      form(
        'M250 800Q240 700 310 690Q330 620 410 640Q470 600 510 640V800Z',
        '#8ca8bc',
        fill(oval(350, 720, 18, 24) + oval(430, 690, 14, 18), '#56708c'),
      ),
      cap(326, 644, 150, 24),
    ],
    0,
    side,
  );

/**
 * The first two boughs start at -540, behind the coping; the later pair hangs in front of the
 * wall.
 */
export const garden = [
  fill(box(-500, -917, 1000, 420), down('#58a8ec', '#c8ecf8')),
  cloud(60, -700, 1.4) + peak(-120, -540, 260, 150, '#9cc8dc') + peak(220, -540, 240, 110, '#b0d4e4'),
  bough([-440, -540, -380, -650, -300, -680, -240, -750, -150, -760], 26),
  bough([450, -540, 400, -640, 310, -660, 260, -730], 24),
  ...wall,
  steps,
  ...paving,
  bough([-520, -330, -420, -400, -360, -450, -290, -446, -226, -462, -160, -430], 24),
  bough([520, -380, 430, -430, 360, -462, 290, -450, 224, -440], 22),
  rockery(1) + rockery(-1),
];

const shelf = (y: number) =>
  form(
    poly(
      [
        [34, y - 14],
        [368, y - 14],
        [382, y + 8],
        [18, y + 8],
      ],
      3,
    ),
    '#c8844c',
  ) + part(box(18, y + 6, 364, 13, 3), '#9a5434');
export const stand = at(-12, 0, [
  spot(200, 408, 190, 16, '#1c4c5c', 0.5),
  form(box(36, 256, 330, 116), '#7a4434', line(box(50, 272, 144, 78, 14) + box(208, 272, 144, 78, 14), '#a86c44', 3)),
  each([30, 370], x => rod(`M${x} 256V408`, '#9a5434', 13)),
  shelf(242) + shelf(372),
]);

const carpet = 'M-96 -176H96L150 132L330 917H-330L-150 132Z';
/**
 * The shadows start at `y + 14`, where the steps' risers begin, so the carpet seems to bend over
 * them.
 */
export const feast = [
  form(carpet, '#ffd870', [
    each(tiers, ({ y }) => fill(box(-200, y + 14, 400, 40), '#c07830', 0.35)),
    line('M-84 -176L-134 132L-304 917M84 -176L134 132L304 917', red, 9),
    each(pairs([-90, 500, 110, 560, 0, 640, -150, 720, 160, 740]), ([x, y], i) => blossom(x, y, 13, pinks[i % 3])),
  ]),
  form(oval(0, -350, 96), red, line(oval(0, -350, 85), gold, 5)) + at(0, -348, doubleJoy(gold), 0, 1.12),
  each([-1, 1], side =>
    at(
      0,
      0,
      [
        rod('M96 -370Q220 -290 400 -400', red, 16),
        flat(fluff(104, -366, 20, 20, 7), '#ff5a50') + dot(104, -366, 6, gold),
        each(
          tiers,
          ({ y }, i) => rod(`M${190 + i * 62} ${y}v-70`, bark, 7) + lantern(190 + i * 62, y - 84, 2.4 + i * 0.4),
        ),
      ],
      0,
      side,
    ),
  ),
];
