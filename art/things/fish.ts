/*
 * Draws the catch as vector strings, most of it through `fish`, which builds a body from a few
 * measures and then tilts and scales it to fit the picture. A species supplies colours, fins,
 * marks and sometimes a front layer, all in coordinates around the middle of a level body with its
 * snout on the left. The loach, the lantern fish, the whale and the lady have shapes of their own
 * and are drawn directly in picture coordinates, where nothing turns them.
 */
import {
  at,
  box,
  dark,
  dot,
  each,
  edge,
  fill,
  flat,
  fluff,
  form,
  line,
  oval,
  pairs,
  pale,
  part,
  rod,
  sparkle,
  spot,
} from '../brush.ts';
import { emoji } from '../icon.ts';

interface Fish {
  /** Half the length and half the height of the body. The snout is at -long, 0. */
  long: number;
  /**
   * Also sets the size and height of the eye: 12 gives a radius of 4 + 1.2 = 5.2, at 2.4 above the
   * middle.
   */
  high: number;
  colour: string;
  /**
   * A paler shade of `colour` unless given; the silver carp has plain white.
   */
  belly?: string;
  /** The colour of the fins, and the outline of those on back and belly. */
  fins: [colour: string, outline: string];
  /** Where the body is highest: 0 at the snout, 1 at the tail. */
  hump?: number;
  /**
   * `fork` unless given.
   */
  tail?: 'fork' | 'fan';
  /**
   * Part of the skin: over the belly's colour, under the line of the gill. What must cover the eye
   * or reach past the snout belongs in `front`.
   */
  marks?: string;
  /** What lies over it all. */
  front?: string;
}

/**
 * The pupil sits a sixth of the radius towards the left, where the snouts are, so the eye looks
 * ahead.
 */
const eye = (x: number, y: number, r: number) =>
  flat(oval(x, y, r), '#ffffff', 1.4) + dot(x - r / 6, y, r * 0.62, '#22162e') + dot(x, y - r / 3, r / 4, '#ffffff');
/**
 * Every second dot stands one dot's width lower, which makes a zigzag: the pike's, with radius
 * 2.4, alternate between -7 and -2.2.
 */
const dots = (xs: number[], y: number, r: number, colour: string) =>
  each(xs, (x, i) => dot(x, y + (i % 2) * 2 * r, r, colour));
/**
 * Three columns of three arcs, each arc 10 high. The middle column starts 5 lower, half an arc, so
 * the scales are staggered.
 */
const scales = (colour: string) =>
  each([-6, 3, 12], (x, i) => line(`M${x} ${-19 + (i % 2) * 5}${'q6 5 0 10'.repeat(3)}`, colour, 1.6));
/**
 * Drawn around the point where the tail joins the body. They begin at -6, inside the body, which
 * is painted later and hides the joint.
 */
const tails = {
  fork: 'M-6 -3Q4 -8 15 -19Q16 -6 9 0Q16 6 15 19Q4 8 -6 4Z',
  fan: 'M-6 -3Q6 -16 14 -13Q19 0 14 13Q6 16 -6 4Z',
};

/** Leaps up to the left. */
const fish = ({
  long,
  high,
  colour,
  belly = pale(colour, 0.7),
  fins: [fin, fins],
  hump = 0.4,
  tail = 'fork',
  marks = '',
  front = '',
}: Fish) => {
  // Turns the share into a place along the body: 0.5 is the middle, and the default 0.4 with a
  // `long` of 34 gives -6.8, a little towards the snout.
  const peak = -long + 2 * long * hump;
  // Starts and ends at the snout, along the back first. `S` continues the curve before it, so back
  // and belly stay smooth at their highest points. The path is 9 high at the tail whatever the
  // fish's size, which suits both tails.
  const body =
    `M${-long} 1C${2 - long} ${-high * 0.7} ${peak - 12} ${-high} ${peak} ${-high}S${long - 8} -5 ${long} -4V5` +
    `C${long - 8} 6 ${peak + 14} ${high} ${peak} ${high}S${2 - long} ${high * 0.7} ${-long} 1Z`;
  const gill = 20 - long + high * 0.1;
  const rays = line('M0 0L16 -13M0 0H16M0 0L16 13', dark(fin), 1.2, 0.6);
  const skin =
    fill(oval(-4, high * 1.1, long * 1.2, high * 0.85), belly) +
    marks +
    line(`M${gill} ${-high}q9 ${high} 0 ${2 * high}`, dark(colour), 1.6, 0.7);
  // Tail and fins go under the body, so their roots needn't meet its edge exactly. The small side
  // fin, the eye and the mouth go over it, and `front` comes last.
  const whole = [
    at(long, 0, part(tails[tail], fin, rays)),
    part(
      fins,
      fin,
      each(8, i => line(`M${i * 6 - 16} 0l9 -36`, dark(fin), 1.2, 0.5)),
    ),
    form(body, colour, skin, { by: [1, -4], w: 2.2 }),
    at(gill + 5, high * 0.25, flat('M0 0Q10 -2 14 7Q5 11 0 4Z', fin, 1.4)),
    eye(gill - 8, -high * 0.2, 4 + high / 10),
    flat(oval(1 - long, 2, 2.6, 3.6), fin, 1.4),
    front,
  ];
  // Turning by 38 degrees lifts the snout. The scale evens out the lengths: 37 stays as it is, the
  // pike's 41 shrinks to 51 / 55, about 0.93, and the crucian's 32 grows to about 1.11.
  return at(41, 42, whole, 38, 51 / (long + 14));
};

/**
 * The fins start at 8 above and below the middle, well inside a body 12 high at its peak; keep
 * such an overlap when changing them, or a gap shows.
 */
export const pike = fish({
  long: 41,
  high: 12,
  hump: 0.5,
  colour: '#5fa84e',
  fins: ['#d9792e', 'M14 -8Q24 -24 34 -18L32 -4ZM14 8Q24 22 34 16L32 4Z'],
  marks: dots([-10, -3, 4, 11, 18, 25], -7, 2.4, '#eef3a0'),
  front: flat('M-38 -3Q-53 -2 -50 3Q-50 7 -37 7', '#5fa84e') + line('M-49 3H-35', edge('#5fa84e'), 1.4),
});
export const bass = fish({
  long: 34,
  high: 20,
  colour: '#a3bd54',
  fins: ['#5f8f4a', 'M-18 -14L-14 -31L-6 -26L-1 -33L5 -25L12 -28L16 -12ZM-2 14L8 28L16 10Z'],
  marks: each([-4, 8, 19], x => fill(`M${x - 4} -22h9l-4 28Z`, '#4c7038')),
});
export const cod = fish({
  long: 36,
  high: 16,
  colour: '#c9a670',
  tail: 'fan',
  fins: [
    '#9a7450',
    'M-20 -10L-10 -27L-3 -11ZM0 -11L10 -25L16 -9ZM19 -7L27 -19L31 -4ZM2 11L11 23L15 8ZM18 7L26 18L30 4Z',
  ],
  marks: line('M-14 -3Q4 -8 36 0', '#fff6e0', 2.4) + dots([-6, 1, 8], -12, 1.4, '#7a5238'),
  front: rod('M-30 11l-1 7', '#c9a670', 1),
});
export const trout = fish({
  long: 36,
  high: 17,
  colour: '#5cb8b8',
  fins: ['#3a86a8', 'M-8 -12L2 -28L14 -10ZM22 -6L30 -14L32 -4ZM0 12L10 24L14 9Z'],
  marks: fill(box(-30, -2, 70, 8, 3), '#f7839c') + dots([-6, 0, 6, 12, 18], -11, 1.8, '#27506d'),
});
export const snakehead = fish({
  long: 39,
  high: 14,
  hump: 0.35,
  colour: '#5f6a8f',
  tail: 'fan',
  fins: ['#454a70', 'M-16 -10Q-12 -24 0 -22L26 -17Q35 -16 34 -4ZM-4 10L4 21L26 16L33 4Z'],
  marks: each([-6, 6, 18, 29], x => fill(oval(x, -5, 4, 7), '#302c50')),
});
export const crucian = fish({
  long: 32,
  high: 24,
  colour: '#d9b85a',
  fins: ['#b0803a', 'M-14 -20Q-8 -35 2 -32L22 -22L24 -8ZM-2 20L10 31L16 13Z'],
  marks: scales('#a8803a'),
});
export const carp = fish({
  long: 35,
  high: 20,
  colour: '#ff9a2c',
  fins: ['#ee4b2c', 'M-16 -15Q-10 -32 0 -28L22 -18L27 -5ZM6 13L20 24L24 6Z'],
  marks: scales('#ffe0a0'),
  front: rod('M-32 7q-3 6 1 11', '#ff9a2c', 1),
});
export const silverCarp = fish({
  long: 37,
  high: 18,
  hump: 0.45,
  colour: '#aecbe8',
  belly: '#ffffff',
  fins: ['#7a94c8', 'M-4 -14L6 -30L18 -10ZM12 10L22 22L27 5Z'],
  marks: scales('#eef6ff'),
});

/**
 * Read in twos as x and y: (35, 44), (46, 48), (57, 54) and (68, 47), following the bend of the
 * body.
 */
const loachSpots = pairs([35, 44, 46, 48, 57, 54, 68, 47]);
export const loach = [
  part('M74 38Q92 12 93 34Q94 52 76 47Z', '#b9692e'),
  rod('M11 62Q5 68 6 77M17 68Q14 76 18 82M10 56Q4 54 4 47', '#b9854a', 1),
  form(
    'M8 60C10 36 38 30 52 44Q62 52 80 33L85 42Q68 74 46 62C34 54 32 70 18 70Q8 70 8 60Z',
    '#b9854a',
    [line('M18 71Q34 52 48 63T86 44', '#f0d098', 9), each(loachSpots, ([x, y]) => dot(x, y, 3, '#6a4426'))],
    { by: [1, -3] },
  ),
  eye(20, 54, 5.4),
].join('');

/**
 * The rod comes before the lamp, which covers its end, and the teeth come after the dark mouth
 * that they stand in.
 */
export const lanternFish = [
  rod('M52 32Q46 4 24 16', '#6a62b8', 2.6),
  part(oval(19, 19, 10), '#ffe36a') + sparkle(19, 19, 8),
  part('M74 52L93 34Q88 54 93 74ZM44 30L62 15L70 36Z', '#4f489a'),
  form('M10 56Q18 28 50 28Q76 30 82 54Q76 84 48 86Q26 86 16 74Z', '#766cd0', [
    fill('M8 57L46 60Q46 78 14 76Z', '#3a1f4a'),
    fill('M13 57L19 68L25 59L30 69L35 60L40 68L44 60ZM20 76L25 68L30 75L35 69L38 73Z', '#ffffff'),
  ]),
  eye(40, 45, 8) + part('M58 60Q74 58 70 72Q60 76 56 66Z', '#4f489a'),
].join('');

/** Larger than an island: stars on its back, clouds below. */
export const kun = [
  emoji('spouting-whale', 49, 45, 88, { '#00A6ED': '#4d56c8', '#AEDDFF': '#b9c9ff', '#26C9FC': '#ffd45e' }),
  sparkle(44, 44, 6, '#ffe07a') + sparkle(58, 56, 5, '#ffe07a') + sparkle(30, 48, 4, '#ffe07a'),
  part(fluff(68, 83, 20, 7, 7), '#ffffff') + part(fluff(30, 82, 23, 8, 7), '#ffffff'),
].join('');

/** Not a mermaid but the other way round. */
export const fishLady = [
  rod('M40 74V88M56 74V88M34 56L19 67M62 56L77 67', '#8fd0ee', 4.5),
  flat(oval(37, 90, 8, 4) + oval(59, 90, 8, 4), '#e2476b'),
  part('M34 46H62L72 80H24Z', '#f2748a', fill(box(20, 72, 56, 9), '#fff0c8')),
  part('M72 30L91 17L89 44Z', '#2f86c8'),
  form('M10 32Q20 8 50 10Q76 12 80 32Q76 52 50 54Q20 54 10 32Z', '#5cc0ee', fill(oval(46, 54, 40, 14), '#d8f2fa'), {
    by: [3, -3],
  }),
  line('M26 22l-3 -4M32 20v-5M38 22l3 -4', '#22162e', 2) + eye(32, 28, 7.5) + spot(44, 38, 8, 5, '#ff7d98'),
  flat('M7 36Q12 29 18 36Q13 43 7 36Z', '#e2476b', 1.4),
  part('M58 13L72 4V22ZM58 13L45 4V22Z', '#ffc83d'),
].join('');
