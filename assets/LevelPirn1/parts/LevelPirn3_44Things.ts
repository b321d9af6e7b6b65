// What the princes of office 22 are given. Each is about 150 across, its middle at 0, 0.
import { at, box, dot, each, fill, flat, form, line, oval, part, rod, sparkle } from '#art/brush.ts';
import { bust, type Look } from '#art/people/person.ts';
import { ingot } from '#art/things/money.ts';

/**
 * Names go by position. `gold` also leaves for the players, where it colours crowns and earrings,
 * so a change here reaches them too.
 */
export const [gold, red, wood] = ['#ffc83d', '#d8402f', '#b47a48'];
/**
 * The spiral starts at its own 0, 0, so `size` shrinks it towards `x`, `y` without moving it from
 * its place.
 */
const curl = (x: number, y: number, size = 1) =>
  at(x, y, line('M0 0a3 3 0 1 1 4 3a7 7 0 1 1 3 -11', '#c0701c', 1.6), 0, size);

/** Also shown large, so its lines can be thinned. */
export const throne = (w = 2.4) => {
  // Passes `w` on to each solid part, so `throne(1)` thins all these outlines together. The curls
  // and the studs of the back keep their own sizes.
  const solid = (d: string, colour: string, inside = '') => form(d, colour, inside, { by: [3, -3], w });
  // Draws a half and its mirror image across x 0. What goes in is written for the right side only:
  // the curl at 53, -47 appears at -53, -47 as well.
  const both = (half: string) => half + at(0, 0, half, 0, -1);
  return [
    both(solid('M38 44H56Q62 60 54 66L62 74H40Q44 60 38 44Z', '#e8a028')),
    solid(
      'M-48 24L-54 -34Q-70 -42 -60 -56Q-48 -64 -36 -54Q-28 -70 -14 -64Q0 -82 14 -64Q28 -70 36 -54Q48 -64 60 -56Q70 -42 54 -34L48 24Z',
      gold,
      both(curl(53, -47) + curl(22, -56, 0.8)),
    ),
    solid(
      'M-38 24L-42 -34Q0 -60 42 -34L38 24Z',
      red,
      each(6, i => dot((i % 3) * 24 - 24, i < 3 ? -28 : -4, 2.4, gold)),
    ),
    solid(oval(0, -62, 6), '#3fc8a8'),
    solid(box(-58, 32, 116, 20, 5), gold, both(curl(14, 45, 0.8) + curl(38, 45, 0.8))),
    solid(box(-52, 12, 104, 25, 12), '#f0584a'),
    both(solid(box(48, 0, 14, 40, 5), gold) + solid(oval(56, -2, 11), gold, curl(53, 0))),
  ].join('');
};

/**
 * Drawn around its middle, so `buns` can turn and enlarge it in place.
 */
export const bun = part('M-22 12Q-18 -26 0 -30Q18 -26 22 12Q0 22 -22 12Z', '#f6c850', [
  dot(-6, -4, 1.6, '#c08a30'),
  dot(7, -12, 1.4, '#c08a30'),
  dot(9, 5, 1.6, '#c08a30'),
]);
/**
 * The order makes the depth: first the dark opening, then `inside`, then the front wall, which
 * hides whatever reaches below the rim. Without an argument the bowl is empty.
 */
export const bowl = (inside = '') =>
  flat(oval(0, 4, 62, 12), '#5a6890') +
  inside +
  form('M-62 4Q0 26 62 4Q58 46 24 54V62H-24V54Q-58 46 -62 4Z', '#dfe8f6', line('M-60 22Q0 44 60 22', '#4a78c0', 6));
/**
 * The top bun comes first and the two lower ones, tilted 12 to either side, overlap it. All three
 * go in as `inside`, so their bottoms vanish behind the bowl.
 */
export const buns = [
  line('M-40 -44q-10 -12 0 -22M42 -44q10 -12 0 -22', '#ffffff', 5, 0.9),
  bowl(at(0, -30, bun, 0, 1.2) + at(-28, -2, bun, -12, 1.2) + at(28, -2, bun, 12, 1.2)),
].join('');

/**
 * From the back to the front: cord, frame, gold mount, picture. The hills run from -60 to 60,
 * beyond the picture's sides at -55 and 55, so no bare strip is left at its edges.
 */
export const painting = [
  line('M-40 -44L0 -66L40 -44', red, 3),
  form(box(-76, -54, 152, 116, 10), '#8a3a30'),
  form(box(-68, -46, 136, 100, 8), gold, line(box(-62, -40, 124, 88, 5), '#c0701c', 2, 1, '1 6')),
  form(
    box(-55, -33, 110, 74, 2),
    '#fff6dc',
    [
      dot(30, -16, 9, '#f0584a'),
      fill('M-60 30Q-40 -10 -26 -24Q-10 -10 0 16Q16 -8 26 0Q44 10 60 34Z', '#5ab8b0'),
      fill('M-60 44V24Q-40 6 -22 26Q0 4 20 26Q40 20 60 30V44Z', '#2a7898'),
      fill(box(-50, -28, 8, 12, 1), red),
    ],
    { by: [2, -2], w: 1.6 },
  ),
].join('');

/**
 * `y` is the middle of the top face. The curved bottom uses the same half width and the same 13 as
 * the oval on top, so the stone looks equally round at both ends; change one 13 and the other must
 * follow.
 */
const millstone = (y: number, half: number, height: number, colour: string) =>
  form(
    `M${-half} ${y}v${height}a${half} 13 0 0 0 ${2 * half} 0v${-height}Z`,
    colour,
    each(9, i => line(`M${i * 14 - 56} ${y + 8}l-5 ${height + 6}`, '#6c7898', 1.6)),
  ) + flat(oval(0, y, half, 13), '#d6dcea');
/**
 * Built upwards: legs, lower stone, flour, upper stone, grain. The upper stone's sides end at y 6
 * and its curve reaches 19, which sets it down on the lower one, whose face is centred on 12. Of
 * the four grains the last lies 6 higher, on top of the others.
 */
export const mill = [
  rod('M-34 30L-46 70M34 30L46 70M-40 56H40', wood, 10),
  millstone(12, 62, 16, '#98a4c0'),
  fill(oval(0, 13, 53, 9), '#fffdf4'),
  millstone(-26, 42, 32, '#aab4cc'),
  flat(oval(-6, -26, 13, 5), '#5a6488'),
  each([-14, -5, 3, -9], (x, i) => flat(oval(x, i > 2 ? -35 : -29, 5, 4), '#ffd45e', 1.2)),
  rod('M36 -12H58V-58', wood, 9),
  flat('M-56 18q-12 4 -12 22q0 10 6 10t5 -12q0 -10 10 -16Z', '#fffdf4', 1.4),
].join('');

/**
 * The ball reaches down to y 25 and the front of the box starts at 22. Because the front is drawn
 * later, the ball seems to sit in the box and not before it.
 */
export const pill = [
  form('M-50 10L-44 -62H44L50 10Z', red, flat('M-40 4L-36 -53H36L40 4Z', '#ffe9a8')),
  flat('M-50 4H50L62 26H-62Z', '#ffe08a'),
  form(oval(0, -6, 31), '#9a58e0', line('M-20 0q10 -20 20 -6t20 -6', gold, 4) + dot(10, -22, 6, '#ffffff', 0.8)),
  form(box(-62, 22, 124, 42, 6), red, line(box(-55, 29, 110, 28, 3), gold, 3) + flat(oval(0, 40, 10), gold)),
  sparkle(56, -44, 17) + sparkle(-60, -26, 12),
].join('');

/**
 * Three faces that share their corners: 12, -8 belongs to the top, the side and the front. Moving
 * a corner in one face only would open a gap.
 */
export const tofu =
  flat('M-24 -8L-8 -20H26L12 -8Z', '#ffffff') +
  flat('M12 -8L26 -20V6L12 20Z', '#e6dcc4') +
  flat(box(-24, -8, 36, 28, 2), '#fffaea') +
  line('M-6 -14h5M6 -16l4 2', '#4cb050', 3.4);
/** Without its pole. */
export const banner = [
  line('M-44 -54L0 -72L44 -54', '#6a4434', 2.4),
  form('M-44 -54H44V66L22 48L0 68L-22 48L-44 66Z', red, [
    flat(box(-35, -43, 70, 80, 4), '#3f78c8'),
    at(0, 8, tofu, 0, 1.1),
    line('M-10 -20q-6 -8 0 -16M8 -20q-6 -8 0 -16', '#ffffff', 3),
  ]),
  rod('M-52 -54H52', wood, 6),
].join('');

/** A sedan chair, with somebody at its window. */
export const sedan = (who: Look) =>
  [
    rod('M-74 44H74', wood, 7),
    form(box(-52, -50, 104, 120, 5), red, flat(box(-42, -46, 84, 94, 14), '#ffe9c0') + at(-4, 36, bust(who), 0, 0.4)),
    part(box(-52, 48, 104, 22, 4), red, line('M-42 59H42', gold, 4, 1, '1 10')),
    part('M-68 -56Q-30 -56 0 -76Q30 -56 68 -56Q60 -42 50 -44H-50Q-60 -42 -68 -56Z', gold),
  ].join('');

/**
 * The shift undoes the ingot's own origin: at a scale of 1.42 its point 48, 51 or so comes to lie
 * on 0, 0. A new scale needs a new shift.
 */
export const ingots = at(-68, -72, ingot, 0, 1.42) + sparkle(54, -46, 16);

/**
 * The bird stands between two layers of cage: glass, thin bars and perch before it, the thick arch
 * and the base after it. The arch follows the edge of the glass, so the two paths have to stay
 * alike.
 */
export const parrot = [
  line(oval(0, -66, 8), '#d89020', 4),
  fill('M-50 56V-10A50 50 0 0 1 50 -10V56Z', '#fff3c8', 0.5),
  line('M-30 56V-10Q-30 -50 0 -60Q30 -50 30 -10V56M0 -60V56', '#d89020', 3),
  rod('M-40 34H40', wood, 4),
  part('M-14 14L-34 52L-18 50L0 22Z', '#3f7fe0'),
  part('M-18 20C-28 -10 -16 -42 6 -42C30 -40 24 -14 20 0Q14 34 -18 20Z', '#4cc060', dot(8, -30, 20, '#f0584a')),
  part('M-14 -8Q8 -10 4 10Q-4 24 -20 24Z', '#ffd83d'),
  flat('M18 -32Q36 -30 30 -12Q26 -18 18 -18Z', '#ffe9a8') + dot(8, -28, 6, '#ffffff') + dot(9, -28, 3.4, '#35211f'),
  rod('M-50 56V-10A50 50 0 0 1 50 -10V56', gold, 3),
  part(box(-58, 52, 116, 18, 7), gold),
].join('');

/**
 * A round piece with a jagged break on its right. A negative scale flips it, so in `pendant`, at
 * -0.36, the break faces left, while in `token` it faces right.
 */
export const jade = form(
  'M16 -50A52 52 0 1 0 16 52L4 38L20 26L10 14A14 14 0 1 1 10 -12L22 -24L6 -36Z',
  '#6fe0b0',
  line('M-6 -36A37 37 0 0 0 -6 38', '#2a9878', 4, 1, '1 11'),
);
/**
 * The cord and the tassel come first and pass behind the jade. The dashed arc on the right carries
 * the round outline on beyond the break.
 */
export const token = [
  line('M6 -46C-22 -84 40 -84 10 -46', red, 5),
  line('M-4 50L-10 74M-4 50V76M-4 50L3 74', red, 5),
  at(6, 0, jade, 0, 1.1),
  line('M30 -52A54 54 0 0 1 30 54', '#2a9878', 3, 0.9, '4 9'),
  sparkle(-54, -46, 14),
].join('');
