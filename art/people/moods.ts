/*
 * Says what each mood does to a face: how the eyes, brows and mouth stand, what colour floods the
 * skin and which sign floats beside the head. The small helpers draw parts round 0, 0, signs puts
 * them together and pairs each drawing with its place, and the table of moods refers to the signs
 * by name. Everything here is fixed data, built once on loading. The names are checked by type, so
 * a mood cannot ask for a sign, flush or mouth that does not exist.
 */
import { at, dot, each, fill, flat, fluff, form, line, oval, type Point, sparkle, star } from '../brush.ts';
import type { Brows, Eyes, flushes, Mouth } from './features.ts';

/**
 * The tip points up until turn tilts it. The glint is joined on before at, so it turns and grows
 * with the drop.
 */
const drop = (x: number, y: number, size: number, turn: number) => {
  const water = flat('M0 -14C4 -6 9 -1 9 5A9 9 0 0 1 -9 5C-9 -1 -4 -6 0 -14Z', '#8fd8ff', 1.6);
  return at(x, y, water + fill(oval(-3, 4, 2, 3.4), '#fff'), turn, size);
};
/**
 * Mirrored about x 0, with its point at 20 and the notch between the lobes at -12.
 */
const heart = (x: number, y: number, size: number, turn: number) => {
  const outline = 'M0 20C-34 -2 -22 -28 -6 -19Q-2 -17 0 -12Q2 -17 6 -19C22 -28 34 -2 0 20Z';
  return at(x, y, form(outline, '#ff5f6d', fill(oval(-12, -11, 5, 3.5), '#fff', 0.8), { by: [3, -4] }), turn, size);
};
/**
 * A wedge that narrows from 14 to 8 with a dot beneath. It takes no height, since the pair in
 * shock differs only in place and tilt.
 */
const bang = (x: number, turn: number) =>
  at(x, 0, flat('M-7 -27H7L4 8H-4Z', '#e0342c') + flat(oval(0, 20, 5.5), '#e0342c'), turn);
/**
 * The glint is measured in r, so bubbles of different sizes stay alike: for r 18 it has a radius
 * of about 4 and sits 6.3 up and to the right.
 */
const bubble = (x: number, y: number, r: number) =>
  fill(oval(x, y, r), '#cfeaff', 0.75) +
  line(oval(x, y, r), '#5f94d6', 2.2) +
  dot(x + r * 0.35, y - r * 0.35, r * 0.22, '#fff');
/**
 * The darker star is 4 larger and lies underneath, where it serves as a rim for the pale one.
 */
const twinkle = (x: number, y: number, r: number) => sparkle(x, y, r + 4, '#e89a1c') + sparkle(x, y, r, '#fff3a0');
/**
 * One bent corner repeated at 15, 105, 195 and 285 degrees. Anger draws it twice, white at 12 and
 * then red at 7, which leaves a white border of 2.5 on each side.
 */
const vein = (colour: string, width: number) =>
  each(4, i => at(0, 0, line('M6 -21Q6 -6 21 -6', colour, width), i * 90 + 15));

/** Signs of feeling and their places from the middle of the head. None has letters: figures are mirrored. */
export const signs = {
  anger: [[-66, -88], vein('#fff', 12) + vein('#e0342c', 7)],
  shock: [[96, -106], at(0, 0, form(star(0, 0, 10, 56, 38), '#ffd83d') + bang(-10, -6) + bang(11, 8), 10)],
  sweat: [[-88, -58], drop(6, -18, 1.4, 130) + drop(-10, 22, 1, 100)],
  worry: [[-46, -22], drop(0, 0, 1.1, 8)],
  tears: [[6, 10], drop(-92, 6, 1.2, 70) + drop(-112, 34, 0.8, 50) + drop(86, 0, 1.1, -70) + drop(104, 28, 0.8, -50)],
  hearts: [[98, -80], heart(8, -18, 1.1, 12) + heart(-6, 28, 0.55, -16)],
  sparkles: [[92, -78], twinkle(6, -14, 17) + twinkle(22, 22, 10) + twinkle(-22, -36, 8)],
  stars: [[0, -112], each([-56, 0, 56], (x, i) => flat(star(x, i % 2 ? -14 : 6, 5, 17, 8, 2), '#ffd83d'))],
  breath: [
    [92, 44],
    form(fluff(12, -6, 17, 12, 7), '#f4faff', '', { lean: '#8fa8e0', w: 1.6, by: [2, -3] }) + dot(-14, 6, 5, '#f4faff'),
  ],
  sleep: [[84, -10], bubble(0, 10, 7) + bubble(20, -8, 11) + bubble(50, -26, 18)],
  thought: [
    [104, -98],
    flat(oval(-28, 38, 6), '#ffffff') +
      flat(fluff(6, 0, 34, 21, 8), '#ffffff') +
      each(3, i => dot(i * 15 - 9, 0, 4.4, '#6a5a80')),
  ],
} satisfies Record<string, [Point, string]>;

/**
 * The eyes' own settings, such as state, lid and gaze, come in through Eyes, so a mood writes them
 * beside the rest. Brows and both mouths have to be given even for a calm face; flush and sign may
 * be left out.
 */
interface Feeling extends Eyes {
  brows: Brows;
  mouth: Mouth;
  /** The mouth that takes turns with it in speech. */
  speaks: Mouth;
  flush?: keyof typeof flushes;
  sign?: keyof typeof signs;
}

/**
 * The first number of brows goes from 24 for angry down to -24 for crying, with calm at 0. Mouth
 * and speaks differ in every row, or speech would show no movement. Tears stand twice under crying
 * because flush and sign are looked up in different tables.
 */
const table = {
  calm: { brows: [0, 0], mouth: 'smile', speaks: 'say' },
  happy: { brows: [-5, 4], mouth: 'grin', speaks: 'smile' },
  glad: { state: 'glad', brows: [-5, 4], mouth: 'grin', speaks: 'say', sign: 'sparkles' },
  content: { state: 'glad', brows: [-5, 0], mouth: 'smile', speaks: 'say' },
  loving: { state: 'glad', brows: [-12, 2], mouth: 'grin', speaks: 'smile', flush: 'blush', sign: 'hearts' },
  wink: { state: 'wink', brows: [-5, 4], mouth: 'grin', speaks: 'smile' },
  shy: { gaze: [-2, 3], brows: [-14, 1], mouth: 'smile', speaks: 'say', flush: 'blush' },
  proud: { state: 'shut', brows: [8, 4], mouth: 'smirk', speaks: 'sneer', sign: 'sparkles' },
  sly: { lid: 8, brows: [12, -1], mouth: 'smirk', speaks: 'sneer' },
  gloating: { lid: 8, brows: [12, -1], mouth: 'sneer', speaks: 'grin' },
  stern: { lid: 4, brows: [14, -3], mouth: 'flat', speaks: 'moan' },
  angry: { lid: 4, brows: [24, -4], mouth: 'shout', speaks: 'grit', flush: 'rage', sign: 'anger' },
  puzzled: { gaze: [3, -4], brows: [-8, 5], mouth: 'flat', speaks: 'oh', sign: 'thought' },
  surprised: { state: 'wide', brows: [-6, 9], mouth: 'oh', speaks: 'gasp', sign: 'shock' },
  frightened: { state: 'wide', brows: [-20, 8], mouth: 'gasp', speaks: 'shiver', flush: 'dread', sign: 'sweat' },
  worried: { gaze: [3, 1], brows: [-22, 3], mouth: 'sad', speaks: 'moan', sign: 'worry' },
  sad: { gaze: [2, 3], brows: [-22, 0], mouth: 'sad', speaks: 'moan' },
  crying: { state: 'shut', brows: [-24, 0], mouth: 'wail', speaks: 'moan', flush: 'tears', sign: 'tears' },
  freezing: { brows: [-20, 1], mouth: 'shiver', speaks: 'grit', flush: 'chill', sign: 'breath' },
  hurt: { state: 'tight', brows: [-18, 0], mouth: 'grit', speaks: 'wail', sign: 'stars' },
  tired: { lid: 10, gaze: [2, 3], brows: [-10, 0], mouth: 'flat', speaks: 'oh' },
  asleep: { state: 'shut', brows: [-8, 0], mouth: 'oh', speaks: 'flat', sign: 'sleep' },
} satisfies Record<string, Feeling>;
export type Mood = keyof typeof table;
/**
 * The same table under a wider type. In table itself a row has only the fields written in it, so
 * sign could not be read from just any mood; here it can, and may be undefined.
 */
export const moods: Record<Mood, Feeling> = table;

/** Where the pupils can be sent by a word. */
export const gazes = { ahead: [5, 0], up: [3, -4], down: [4, 4], back: [-5, 0], out: [-1, 0] } satisfies Record<
  string,
  Point
>;
