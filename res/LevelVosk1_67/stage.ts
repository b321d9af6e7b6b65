// The set: a side chamber of the palace between curtains, footlights and the first row of the house.
import {
  across,
  at,
  box,
  clip,
  contact,
  dot,
  down,
  each,
  fill,
  flat,
  form,
  line,
  luck,
  oval,
  part,
  poly,
  rod,
  spot,
} from '#art/brush.ts';
import { gloom, gold, jade, plaster, vermilion } from '../../assets/LevelPirn1/parts/LevelVosk1_67.ts';

/**
 * Paints the empty set as one list of layers from back to front: wall and floor, then what stands
 * or hangs in the room, then curtains, pelmet and the audience. The opening in the wall and the
 * trapdoor are part of this background, and the wallpaper and carpet from furniture.ts are laid
 * over them, so their coordinates must agree. The bed, the inner pillars and the lanterns are
 * arranged around x = 11, not around 0.
 */
export const rosewood = '#8e3f2c';
const velvet = '#8e1f40';

/** Fretwork before paper that is lit from behind. */
const lattice = (x: number, y: number, w: number, h: number, cell = 42) => {
  // Rounded to whole cells, which are then stretched to fill the width exactly: 204 at a cell of
  // 42 gives 5 columns of 40.8. A width below half a cell would give no columns and a division by
  // zero.
  const columns = Math.round(w / cell);
  const [a, rows] = [w / columns, Math.round(h / cell)];
  const b = h / rows;
  const bars = each(columns * rows, i => {
    const [left, top] = [x + (i % columns) * a, y + Math.floor(i / columns) * b];
    // A rectangle of half the cell's size sits in its middle, and four short bars run from it to
    // the middles of the cell's edges. There they meet the bars of the neighbouring cells.
    return `${box(left + a / 4, top + b / 4, a / 2, b / 2)}M${left} ${top + b / 2}h${a / 4}m${a / 2} 0h${a / 4}M${left + a / 2} ${top}v${b / 4}m0 ${b / 2}v${b / 4}`;
  });
  const frame = box(x, y, w, h, 3);
  // Dark green lies under narrower jade and shows as an outline, 1.75 on either side of a bar. The
  // frame comes last to cover the ends of the bars.
  return (
    fill(frame, down('#ffe9a8', '#b8e0b0')) +
    line(bars + frame, '#17604f', 7.5) +
    line(bars, jade, 4) +
    line(frame, '#17604f', 12) +
    line(frame, jade, 8)
  );
};

/**
 * The base begins at -58 and the shaft ends at -44, so the base, painted later, hides the shaft's
 * lower edge.
 */
const pillar = (x: number) =>
  contact(x, -34, 34) +
  form(box(x - 21, -520, 42, 476), vermilion, fill(box(x + 4, -520, 7, 476), '#ff8a5a', 0.7), { by: [9, 0] }) +
  part(box(x - 28, -58, 56, 26, 10), '#cfd8d0');

/**
 * Glow and cord come before the body, which hides the middle of the cord and leaves it showing
 * above and below.
 */
const lantern = (x: number, y: number) =>
  at(x, y, [
    spot(0, 0, 84, 84, '#ffd070', 0.6),
    line('M0 -90V58', gold, 3),
    flat('M-5 48h10l4 34h-18Z', vermilion, 1.6),
    form(
      'M-20 -32H20L27 -20V22L20 34H-20L-27 22V-20Z',
      '#ffb84a',
      spot(0, 2, 26, 32, '#fffce0') + line('M-11 -32V34M11 -32V34', '#b8482a', 2.4),
      { lip: 0, by: [2, -2] },
    ),
    part('M-32 -40Q-20 -32 -14 -44H14Q20 -32 32 -40L26 -26H-26Z', '#17604f') + part(box(-22, 30, 44, 9, 3), '#17604f'),
  ]);

/**
 * The panelling reaches down to -48, exactly where the floor begins. The last two lattices are
 * placed by their left edges, so -560 and 428 with a width of 132 are mirror images.
 */
const wall = [
  fill(box(-500, -560, 1000, 512), plaster),
  fill(box(-500, -560, 1000, 150), down([0, '#b8604a', 0.6], [1, '#b8604a', 0])),
  form(box(-510, -112, 1020, 64), '#1f7a68', line('M-500 -100H500', gold, 3), { by: [0, -5] }),
  lattice(-390, -480, 204, 84),
  lattice(210, -268, 168, 148),
  each([-560, 428], x => lattice(x, -440, 132, 320)),
];

/** Behind the wall paper the set has no wall. */
const backstage =
  form(
    box(-130, -450, 282, 208),
    '#4a2848',
    [
      spot(11, -300, 170, 110, '#c86a58', 0.8),
      each([-70, 11, 92], x => line(`M${x} -450V-240`, '#35183a', 9)),
      line('M-130 -420L152 -270M152 -420L-130 -270', '#35183a', 6),
    ],
    { by: [-8, 10], lip: 0 },
  ) + line(box(-130, -450, 282, 208), rosewood, 8);

/**
 * Seams start 58 apart at the wall and end 108 apart at the front, which gives the floor its
 * depth.
 */
const floor = [
  fill(box(-500, -48, 1000, 590), down('#8a5648', '#c08452')),
  each(19, i => line(`M${(i - 9) * 58} -48L${(i - 9) * 108} 540`, '#5f3038', 2.6, 0.55)),
  each(26, i => {
    const [board, y] = [((i * 7) % 14) - 7, luck(i) * 540 - 20];
    // The width of a board at height y, following the seams above: 58 at -48, 83 at 246 and 108 at
    // 540. Change the seams and these numbers must change too, or the joints will miss them.
    const width = 58 + ((y + 48) / 588) * 50;
    return line(`M${board * width} ${y}h${width}`, '#5f3038', 2.2, 0.45);
  }),
  fill(box(-500, -48, 1000, 70), down([0, gloom, 0.5], [1, gloom, 0])),
];

/** Somebody has run through the powder, and left her fan. */
const traces = [
  each(8, i =>
    at(
      -70 - i * 29,
      112 - i * 11 + (i % 2) * 16 - i * i * 0.4,
      fill(oval(0, 0, 10, 5) + oval(15, 0, 4, 4), '#ffe6dc', 0.55),
      22,
    ),
  ),
  at(-46, 56, [
    contact(0, 8, 26, gloom, 0.3),
    rod('M20 6L54 18', rosewood, 4),
    part(
      oval(0, 0, 30, 17),
      '#fff0f4',
      line('M-16 6Q0 0 14 -8', jade, 2.4) + dot(-4, -3, 5, '#ff8fae') + dot(10, 2, 4, '#ff8fae'),
    ),
  ]),
].join('');

/** The stage's own, under the carpet. */
const trapdoor = form(
  poly([-134, 384, 118, 384, 144, 486, -160, 486], 4),
  gloom,
  [
    fill(box(-160, 384, 310, 30), '#6a3a3c'),
    spot(-8, 490, 130, 60, '#e08a50', 0.7),
    line('M-36 390V490M20 390V490M-36 410h56M-36 438h56M-36 466h56', '#c8905a', 6),
  ],
  { lip: 0, w: 5 },
);

/**
 * The mattress comes last, over the upper edge of the front rail. It spans -116 to -54, where the
 * quilts from furniture.ts lie down on it.
 */
const couch = [
  contact(11, 6, 170),
  form('M-134 -110V-196H-70V-214H92V-196H156V-110Z', rosewood),
  lattice(-118, -180, 258, 66, 34),
  each([-146, 138], x => part(`M${x} -40h30v30q4 16 -8 18h-16q-10 -4 -6 -18Z`, rosewood)),
  form(
    'M-150 -62H172V-22Q120 -30 100 -16Q50 -28 11 -12Q-28 -28 -78 -16Q-98 -30 -150 -22Z',
    rosewood,
    line('M-130 -40H152', gold, 3, 1, '22 10'),
  ),
  form(poly([-136, -116, 158, -116, 174, -54, -152, -54], 12), '#ffe6b0', '', { by: [0, -10] }),
];

/**
 * Strips of 40 from -520 to 520, a little wider than the pelmet, which they are clipped to later.
 */
const folds = each(26, i =>
  fill(box(i * 40 - 520, -920, 40, 700), across([0, '#4a0c2c', 0.55], [0.55, '#e0506a', 0.25], [1, '#4a0c2c', 0.3])),
);
/**
 * Drawn for the right side and mirrored for the left. The gold band lies at -162, close to where
 * the cloth is gathered in to 440.
 */
const drape = each([1, -1], side => {
  const cloth = 'M340 -540C350 -420 384 -260 440 -150C410 60 420 320 404 540H520V-540Z';
  const creases = line(
    'M380 -540C386 -400 410 -260 456 -150C436 80 450 320 440 540M440 -540Q446 -300 476 -150Q470 200 480 540',
    '#5a1030',
    6,
    0.7,
  );
  return at(0, 0, form(cloth, velvet, creases, { by: [-10, 0] }) + part(box(428, -162, 90, 22, 10), gold), 0, side);
});
/**
 * Five swags of 200 make up the stage's width of 1000. The curve's control point lies 52 down, so
 * the cloth itself sags by 26, half of that.
 */
const hem = `M-500 -512${each(5, () => 'q100 52 200 0')}`;
/**
 * The hem ends at x = 500, and from there the path goes up and back, so fringe and cloth share one
 * lower edge.
 */
const pelmet = `${hem}V-930H-500Z`;
/**
 * Shadow and fringe are shifted down by 14 and 8 and painted first, so that they show below the
 * cloth.
 */
const valance = [
  at(0, 14, fill(pelmet, gloom, 0.3)),
  at(0, 8, line(hem, '#b87a1c', 16) + line(hem, gold, 12)),
  fill(pelmet, velvet) + clip(pelmet, folds),
  line(hem, '#5a1030', 3),
];

const house = [
  fill(box(-500, 540, 1000, 380), down('#4a1c38', '#1c1028')),
  form(box(-510, 524, 1020, 34), rosewood, line('M-500 541H500', gold, 3, 1, '26 12'), { by: [0, -6] }),
  each(7, i =>
    at(
      (i - 3) * 150,
      540,
      spot(0, -16, 64, 34, '#fff0a0', 0.8) +
        part('M-26 6Q-24 -18 0 -20Q24 -18 26 6Z', gold, line('M0 6V-20M0 6L-15 -14M0 6L15 -14', '#b87a1c')),
    ),
  ),
  each(9, i => {
    const cap = ['#6a3a68', '#3a4a7c', '#7a3a48'][i % 3];
    // Even numbers wear a cap with a knob and a band, odd ones dark hair and the colour on their
    // shoulders alone.
    return at((i - 4) * 122 + 20, 636 + luck(i) * 22, [
      form(oval(0, 100, 66, 64), cap),
      each([-42, 42], x => flat(oval(x, 10, 9, 12), '#a86c68')),
      form(oval(0, 0, 43, 46), i % 2 ? '#3a2434' : cap, '', { by: [0, -8], lip: 0.4 }),
      i % 2 ? '' : dot(0, -50, 12, '#c8a0b0') + line('M-42 14Q0 26 42 14', '#c8a0b0', 10),
    ]);
  }),
];

/**
 * The order is the painting order. The curtains have to follow the outer pillars at -404 and 404,
 * which they partly cover, and the house comes last, in front of the curtains' lower ends.
 */
export const stage = [
  ...wall,
  ...floor,
  backstage,
  trapdoor,
  traces,
  each([-404, -160, 182, 404], pillar),
  ...couch,
  lantern(-160, -424),
  lantern(182, -424),
  drape,
  ...valance,
  ...house,
];
