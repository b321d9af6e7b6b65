// The place: two cliffs and a pine, and between them the sun over a sea of cloud.
import {
  at,
  box,
  clip,
  crescent,
  dot,
  down,
  each,
  fill,
  flat,
  fluff,
  form,
  line,
  luck,
  mix,
  oval,
  type Point,
  poly,
  rod,
  round,
  spot,
} from '#art/brush.ts';
import { birds } from '#art/places/sky.ts';
import { icicles, sag } from '#art/places/terrain.ts';
import { bough } from '#levels/find/LevelVosk2_5/places.ts';

const glow = '#ffc878';
/**
 * Shared by the farthest towers and the first swell, so these move together; the sun and the
 * nearer swells have heights of their own.
 */
const horizon = -90;

/**
 * The short upper box overlaps the long one by 10. With x 190 and w 260 it runs from 252.4 to 372.
 * Both are one path, so the opacity applies to the streak as a whole.
 */
const streak = (x: number, y: number, w: number, colour: string) =>
  fill(box(x, y, w, 22, 11) + box(x + w * 0.24, y - 16, w * 0.46, 26, 13), colour, 0.6);

/**
 * The stops are shares of a box from y -917 to -17: 0.64 falls at -341. The lower edge lies below
 * the horizon, where the first swell hides it.
 */
export const sky = [
  fill(
    box(-500, -917, 1000, 900),
    down([0, '#4a68cc'], [0.28, '#8a9ce8'], [0.46, '#f8bcac'], [0.64, '#ffc860'], [0.92, '#ffe88a']),
  ),
  streak(190, -700, 260, '#ffd0c8'),
  streak(-470, -760, 240, '#e8c0e8'),
  streak(-480, -420, 220, '#ffe0c0'),
  streak(120, -330, 130, '#fff0c0'),
];

/**
 * Twelve rays serve as the clip for a disc that fades to nothing at radius 396. The rays reach to
 * 420, so their straight ends stay outside the light.
 */
export const sun = at(185, -100, [
  clip(
    each(12, i => {
      const tip = (turn: number): Point => [420 * Math.cos(turn), 420 * Math.sin(turn)];
      // 0.5236 is a twelfth of a full turn in radians. Each ray takes 0.24 of it and leaves the
      // rest as a gap; ray 3 starts straight down, at 90 degrees.
      return poly([[0, 0], tip(i * 0.5236), tip(i * 0.5236 + 0.24)]);
    }),
    dot(0, 0, 396, round([0, '#fff8c8', 0.8], [1, '#fff0b0', 0])),
  ),
  spot(0, 0, 200, 200, '#fff2a8', 0.9),
  dot(0, 0, 76, '#ffe070', 0.6),
  dot(0, 0, 60, '#fffdea'),
]);

/** One swell of the sea from edge to edge, its crests lit. */
const swell = (y: number, size: number, top: string, foot: string) => {
  // The ovals are `size` apart, and 1100 is enough to pass x 520: size 150 gives 8 of them, the
  // last at 530.
  const crests = each(Math.ceil(1100 / size), i => {
    const r = size * (0.6 + luck(i + y) * 0.35);
    // The r * 0.7 in the height cancels the half height of the oval, so the crest tops start from
    // `y` whatever the radius, and only the second luck term lowers them.
    return oval(-520 + i * size, y + r * 0.7 + luck(i * 3 + y) * size * 0.3, r, r * 0.7);
  });
  const d = `${crests}M-520 ${y + size * 0.6}H520V940H-520Z`;
  // Turns a fixed depth of 1.7 sizes into a share of the whole height down to 940. For y 600 and
  // size 150 that is 255 / 340 = 0.75.
  const depth = (size * 1.7) / (940 - y);
  // The pale crests go first and 4 higher; the body then covers all but a thin bright rim.
  return at(0, -4, fill(crests, '#fffbe6')) + fill(d, down([0, top], [depth, foot]));
};

/** A far tower of rock, standing in the cloud. */
const tower = (x: number, y: number, size: number, colour: string) => {
  const d = 'M-50 40L-38 -50L-26 -58L-20 -112Q-6 -130 8 -114L16 -70L30 -62L48 40Z';
  // 185 is the x of the sun, so the light falls on the side of the tower that faces it. Change
  // both together.
  return at(x, y, fill(d, colour) + clip(d, crescent(d, x < 185 ? -9 : 9, 3, '#ffe0a8', 0.7)), 0, size);
};

/**
 * Back to front. The foot of a tower ends 40 * size below its `y` and has to be covered by a swell
 * that comes later in the list: the one at 60 ends at 92, behind the swell of 20.
 */
export const clouds = [
  tower(-330, horizon, 1.3, '#e0a0b0'),
  tower(-440, horizon, 0.9, '#e8acb0'),
  tower(24, horizon, 0.8, '#f0b09c'),
  tower(450, horizon, 1.5, '#e0a0b0'),
  swell(horizon, 40, '#fff0b8', '#ffc890'),
  swell(-44, 54, '#ffe8b8', '#fbb894'),
  tower(236, 60, 0.8, '#d490a8'),
  swell(20, 72, '#ffe2bc', '#f4a8a0'),
  swell(120, 92, '#ffdcc4', '#e89cb0'),
  tower(10, 290, 1.2, '#b484b8'),
  swell(250, 112, '#ffd6cc', '#d094c4'),
  swell(410, 132, '#f8d0dc', '#b48cd0'),
  swell(600, 150, '#ecc8e8', '#9884d4'),
  birds(190, -400),
];

/**
 * Reads '330 60, 540 20' as [[330, 60], [540, 20]]. Exactly one space may stand between x and y,
 * and the cast keeps the compiler from noticing a malformed pair.
 */
const pairs = (list: string) => list.split(',').map(pair => pair.trim().split(' ').map(Number) as unknown as Point);

/** A block of rock, gilded on the side of the sun. */
const crag = (corners: string, colour: string, cracks = '') => {
  const points = pairs(corners);
  const d = poly(points, 14);
  // Only the first corner decides the side: below 40 the rock belongs to the near cliff and is lit
  // from the right. A list that starts with another corner can turn the light round.
  const sunward = points[0][0] < 40 ? 1 : -1;
  const deep = mix(colour, '#351552', 0.4);
  const [xs, ys] = [0, 1].map(axis => points.map(point => point[axis]));
  const [left, top] = [Math.min(...xs), Math.min(...ys)];
  const [width, height] = [Math.max(...xs) - left, Math.max(...ys) - top];
  // Scatters marks over the bounding box, not the true outline. Every third one is a dark ledge
  // with a lit edge; the others are faint patches, dark for odd `i` and glowing for even. Every
  // fourth is mirrored.
  const facet = (i: number) =>
    at(
      left + luck(i + left) * width,
      top + luck(i + top + 0.5) * height,
      i % 3
        ? fill('M-30 -34L8 -46L26 -6L14 52L-22 30Z', i % 2 ? deep : glow, i % 2 ? 0.2 : 0.09)
        : fill('M-26 0L-8 -7L28 -4L16 12L-14 14Z', deep, 0.4) + line('M-26 0L-8 -7L28 -4', mix(colour, glow, 0.4), 3),
      0,
      (i % 4 ? 1 : -1) * (0.7 + luck(i) * 0.6),
    );
  // One mark for each 7000 square units, so large and small rocks look equally rough: 270 by 920
  // gives 35. The gilded edge and the cracks come after the marks to stay visible.
  const inside = [
    each(Math.round((width * height) / 7000), facet),
    crescent(d, -13 * sunward, 5, glow, 0.6),
    line(cracks, deep, 3),
  ];
  return form(d, colour, inside, { by: [26 * sunward, -16], lip: 0 });
};

/**
 * The snow at `paddle_1` in the level's picture repeats these colours by hand, so a new tint has
 * to go there too. `shelf` lays this over the upper ends of its icicles.
 */
const drift = (d: string, inside = '') => form(d, '#fff4e4', inside, { lean: '#9a78c8', by: [2, -9], w: 2 });
/** Snow on a shelf of rock from `left` to `right`; things stand at `y`. */
const shelf = (left: number, right: number, y: number, deep: number) =>
  each(Math.ceil((right - left - 90) / 170), i =>
    icicles(right - 76 - i * 170, y + deep * 0.4, 46 + (i % 2) * 16, 44),
  ) +
  drift(
    `M${left} ${y}Q${left} ${y - deep * 0.6} ${left + 40} ${y - deep * 0.6}H${right - 50}Q${right} ${y - deep * 0.6} ${right} ${y + deep * 0.3}${sag([right, y + deep * 0.3], [left, y + deep * 0.4], Math.round((right - left) / 56), 14)}Z`,
  );

/** A flat cushion of needles under snow. */
const needles = (x: number, y: number, w: number, colour = '#23806c') => {
  // `w` is half the width of the cushion, and the height follows from it.
  const h = w * 0.3;
  const d = fluff(x, y, w, h, 15);
  // The number of tufts grows with `w` while the step stays 22, so the row keeps its share of the
  // width: for w 110 there are 8, from x - 88 to x + 66.
  const tufts = each(Math.round(w / 13), i =>
    at(
      x - w * 0.8 + i * 22,
      y + h * (0.45 + luck(i + x) * 0.35),
      line('M0 0l-8 -11M0 0v-14M0 0l8 -11', '#58b47c', 2.4),
    ),
  );
  // Starts well above the cushion and 9 beyond each side, so that no green shows along the top.
  // The tufts sit lower, below the snow.
  const snowy = fill(
    `M${x - w - 9} ${y - h * 2}H${x + w + 9}V${y - h * 0.4}${sag([x + w + 9, y - h * 0.4], [x - w - 9, y - h * 0.3], 5, 11)}Z`,
    '#ffeed8',
  );
  return form(d, colour, tufts + snowy, { by: [6, -12] });
};

const bark = '#8a5040';
/**
 * The bluish cushions lie behind the branches and trunk, the greener ones in front. The wide glow
 * on the trunk retraces its right edge point by point, so reshape both together. The three loops
 * of cord follow `bough.x`, but the branch under them is a fixed path.
 */
const pine = [
  needles(-210, -690, 130, '#2a6c74'),
  needles(130, -700, 120, '#2a6c74'),
  needles(-130, -540, 110, '#2a6c74'),
  needles(110, -560, 100, '#2a6c74'),
  rod('M-60 -600Q-120 -610 -190 -670M-50 -620Q50 -620 110 -680M-70 -400Q-110 -450 -160 -436T-250 -450', bark, 15),
  form(
    'M-50 -360Q-10 -446 76 -440Q130 -430 160 -450T236 -480L232 -492Q180 -494 152 -470Q126 -456 78 -464Q-10 -478 -70 -420Z',
    bark,
    line('M-20 -408Q10 -444 76 -442Q130 -432 160 -452', glow, 8, 0.5),
    { by: [0, 7] },
  ),
  form(
    'M-150 44Q-92 20 -92 -50C-92 -130 -40 -190 -52 -270C-62 -340 -104 -380 -92 -480C-84 -560 -60 -640 -66 -770H-48C-30 -640 -46 -560 -48 -480C-50 -400 -4 -350 0 -270C4 -180 -34 -130 -30 -50Q-28 16 14 44Z',
    bark,
    [
      line('M14 44Q-28 16 -30 -50C-34 -130 4 -180 0 -270C-4 -350 -50 -400 -48 -480', glow, 16, 0.6),
      line('M-64 30C-56 -10 -74 -50 -60 -110S-18 -200 -26 -270S-76 -400 -70 -500', '#5f3434', 2.6, 1, '44 16 18 22'),
      line('M-88 30C-70 -10 -86 -50 -74 -110S-32 -200 -40 -270', '#5f3434', 2.6, 1, '20 18 38 14'),
      line(oval(-26, -226, 7, 12), '#5f3434', 3) + dot(-26, -226, 4, '#5f3434'),
    ],
    { by: [16, 0] },
  ),
  needles(-56, -780, 110),
  needles(-30, -610, 160),
  needles(-216, -478, 84),
  needles(-10, -500, 76),
  needles(226, -512, 112),
  each([-9, 0, 9], dx => rod(`M${bough.x + dx - 2} -464l4 25`, '#f0cf8e', 5)),
];

const [lit, mid, dim] = ['#a87488', '#8c6488', '#705484'];
const farCliff = [
  crag('330 60, 540 20, 540 940, 270 940, 300 520', mid, 'M400 560l-14 90l20 70'),
  crag('296 -74, 540 -90, 540 250, 330 270, 306 120', lit, 'M350 -20l10 70l-14 50M430 40l-8 110'),
  crag('322 220, 540 190, 540 500, 312 500', lit, 'M400 260l12 70l-10 60'),
  shelf(288, 560, -70, 30),
  crag('130 560, 380 540, 400 940, 230 940, 190 700', dim, 'M270 640l16 90l-8 80'),
  crag('62 478, 540 460, 540 640, 190 620, 100 560', mid, 'M200 520l20 60M340 520l-10 70'),
  shelf(56, 560, 474, 46),
];

/**
 * A shelf has to come after the rock it lies on. It starts a little above the rock's top and
 * overlaps its ends: 452 on 456, and 6 wider on each side.
 */
const nearCliff = [
  crag('-540 400, -30 380, -50 600, -84 740, -56 940, -540 940', dim, 'M-200 640l-14 90l18 80M-380 600l10 120'),
  crag('-200 200, -14 190, -4 330, -36 470, -210 480', mid, 'M-150 290l10 50'),
  crag('-540 250, -190 260, -176 480, -540 520', dim, 'M-420 320l14 70l-10 60'),
  crag('-540 60, -150 60, -160 230, -200 310, -540 290', mid, 'M-410 130l14 60l-12 60'),
  crag('-170 60, 28 66, 12 150, -12 236, -152 250', lit, 'M-136 130l8 50l-10 40'),
  crag('-380 456, -176 456, -200 530, -260 570, -360 540', lit),
  shelf(-386, -170, 452, 26),
  crag('-190 492, -8 492, -40 570, -110 610, -170 570', lit),
  shelf(-196, -2, 488, 24),
  crag('-540 700, -290 690, -270 940, -540 940', mid),
  shelf(-560, -278, 692, 30),
];

/**
 * The snow patch after the pine covers the foot of the trunk, which would otherwise stand on top
 * of the shelf. The last row of cloud hides the lower ends of the rocks.
 */
export const cliffs = [
  ...farCliff,
  ...nearCliff,
  shelf(-560, 36, 62, 70),
  ...pine,
  fill('M-160 50Q-120 26 -90 36Q-50 20 -22 34Q8 28 20 52Z', '#fff4e4'),
  // the peg of the net
  rod('M-268 142l8 -16', '#c98a50', 9) + flat(oval(-259, 125, 6), '#e8b878'),
  each([-420, -170, 110, 400], (x, i) => fill(fluff(x, 900 - (i % 2) * 30, 190, 100, 11), '#ecd4f0', 0.92)),
];
