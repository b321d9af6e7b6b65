// The open-air stage on the town's square, and its audience.
import { at, box, cap, dot, down, each, fill, flat, form, line, luck, oval, part, rod, spot } from '#art/brush.ts';
import { garland, lantern, pennant } from '#art/places/props.ts';
import { cloud } from '#art/places/sky.ts';
import { setLine } from '#levels/drama/LevelPirn3_44/places.ts';
import { gold, red } from '../../assets/LevelPirn1/parts/LevelPirn3_44Things.ts';

/**
 * The stops are fractions of the box's 1834 units: 0.36 falls near y -257 and 0.5 at y 0, below
 * which the last colour holds.
 */
export const sky = [
  fill(box(-500, -917, 1000, 1834), down([0, '#3f6cc8'], [0.2, '#7fa6e4'], [0.36, '#cfdcf4'], [0.5, '#ffeeda'])),
  cloud(250, -600, 1.5) + cloud(-260, -800, 1.8) + cloud(90, -430, 1.1),
];

/**
 * Plank seams fan out from the middle: i = 8 is upright at x 0, i = 16 runs from 496 out to 672.
 * They end at 346, where the red front begins, and the lip comes last to hide that join.
 */
export const boards = [
  fill(box(-500, 440, 1000, 480), down('#4a4a8c', '#28285c')),
  fill(box(-500, setLine - 20, 1000, 180), down('#a06a44', '#dca468')),
  each(17, i => line(`M${(i - 8) * 62} ${setLine - 20}L${(i - 8) * 84} 346`, '#8a5434', 2.4, 0.6)),
  fill(box(-500, 346, 1000, 130), '#8a2434'),
  each(26, i => form(`M${i * 40 - 520} 350h40v118q-20 16 -40 0Z`, '#b8303a', '', { by: [12, 0], w: 0 })),
  line('M-500 462H500', gold, 5),
  form(box(-510, 338, 1020, 16, 4), '#8a5434'),
];

/** From behind, in winter clothes. */
const spectator = (x: number, y: number, size: number, seed: number) => {
  const colours = ['#5a78c0', '#8a5aa8', '#3f8c94', '#b8606c', '#b88a50'];
  // Seed 3 gives coat 3 and, from 7 % 5, hat 2. The two agree only when seed % 5 is 4.
  const [coat, hat] = [colours[seed % 5], colours[(seed * 2 + 1) % 5]];
  const knitted =
    form('M-46 -4C-50 -72 50 -72 46 -4Z', hat) +
    part(box(-49, -14, 98, 20, 9), hat) +
    part(oval(0, -60, 12), '#dfe4f8');
  // The head sits at 0, 0, so x and y place heads, not feet. Seeds divisible by 4 get pale hair,
  // and those divisible by 3 a bun instead of the knitted hat; the bun repeats the head's colour
  // test so that both match.
  return at(
    x,
    y,
    [
      form('M-70 150Q-80 40 0 36Q80 40 70 150Z', coat),
      each([-45, 45], ear => flat(oval(ear, 12, 8, 11), '#dca088')),
      form(oval(0, 0, 45, 46), seed % 4 ? '#40304c' : '#a8a8c8'),
      part(box(-42, 32, 84, 20, 10), hat),
      seed % 3 ? knitted : part(oval(0, -46, 18), seed % 4 ? '#40304c' : '#a8a8c8'),
    ],
    luck(seed) * 14 - 7,
    size,
  );
};
/**
 * Rows go from far to near, since later ones cover earlier ones. In the far row the middle three
 * (i = 3, 4, 5) sit 22 lower and leave more of the stage in view.
 */
export const audience = [
  each(9, i => spectator(i * 112 - 448, 480 + luck(i) * 14 + (Math.abs(i - 4) < 2 ? 22 : 0), 0.95, i + 1)),
  each(7, i => spectator(i * 146 - 438, 612 + luck(i + 9) * 16, 1.2, i + 8)),
  each(6, i => spectator(i * 176 - 440, 750, 1.45, i + 17)),
];

/**
 * The lanterns follow a sagging curve: at x ±100 they hang near y -708, at ±300 near -727.
 */
export const lanterns = [
  garland([-500, -810], [500, -810], 60, 17, colour => at(0, 0, pennant(colour), 0, 2.6)),
  each([-300, -100, 100, 300], x => lantern(x, -706 - (x * x) / 4200, 2)),
];

/**
 * Drawn for the right side only; the stand adds a mirrored copy for the left.
 */
const arrow = form('M104 424Q150 416 150 372H130L162 326L188 374H172Q168 440 104 446Z', '#ffe27a');
/** Where the next thing is offered. */
export const stand = [
  arrow + at(0, 0, arrow, 0, -1),
  form(box(-122, 468, 244, 56, 14), '#5a2838'),
  form(oval(0, 388, 102, 88), gold, flat(oval(0, 388, 93, 79), '#3a3468') + spot(0, 394, 92, 84, '#9a9ae0', 0.9)),
];

/** The ends of every set: curtains, gathered at the posts. */
export const wings = each([1, -1], side =>
  at(
    0,
    0,
    [
      form(
        'M392 -640Q380 -200 452 20Q410 160 414 300H510V-640Z',
        red,
        line('M424 -640Q416 -200 470 20Q446 160 448 300M462 -640Q456 -200 486 20', '#9a2430', 5),
      ),
      rod('M450 20H510', gold, 12),
      cap(380, -644, 130) + dot(448, 22, 12, gold),
    ],
    0,
    side,
  ),
);
