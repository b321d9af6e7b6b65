// What moves in a face.
import { at, box, clip, dot, each, fill, flat, line, mix, oval, type Point, shade, spot } from '../brush.ts';
import { skullOf } from './face.ts';
import type { Person } from './look.ts';

const ink = '#3a1c1c';

/** The outer corner is on the left. */
export const eyeShapes = {
  almond: { white: 'M-17 3C-15 -18 13 -20 15 4C11 16 -10 17 -17 3Z', lash: 'M-19 0C-12 -18 12 -19 15 2', iris: 12 },
  round: { white: oval(0, 0, 15, 17), lash: 'M-15 -4C-10 -21 11 -21 15 -3', iris: 13 },
  narrow: { white: 'M-15 3C-12 -11 11 -12 14 3C9 11 -9 11 -15 3Z', lash: 'M-16 2C-11 -11 11 -12 14 2', iris: 7.5 },
  sharp: { white: 'M-18 -6C-6 -16 11 -12 15 6C4 14 -13 11 -18 -6Z', lash: 'M-22 -9C-6 -15 10 -14 15 5', iris: 10 },
  droopy: { white: 'M-17 7C-12 -12 10 -17 14 0C13 14 -8 16 -17 7Z', lash: 'M-19 8C-12 -11 9 -18 14 -1', iris: 9.5 },
  /** A pupil without white. */
  bead: { white: '', lash: 'M-14 -2Q-6 -13 8 -10', iris: 10 },
};

/**
 * An empty object gives an open eye looking slightly right. A closed state ignores lid and gaze,
 * and wide ignores only the lid.
 */
export interface Eyes {
  state?: 'glad' | 'shut' | 'wide' | 'tight' | 'wink';
  /** How far the lids are lowered, up to 10. */
  lid?: number;
  /** Where the pupils go, up to 5 each way. */
  gaze?: Point;
}

const closed = {
  glad: 'M-14 5Q0 -13 13 5',
  shut: 'M-15 1Q0 13 13 1',
  tight: 'M-13 -8L11 2L-13 10',
};

/** `side` is −1 for the far eye, which is mirrored: pupils and light must not be. */
const eye = (who: Person, { state, lid = 0, gaze = [3, 0] }: Eyes, side: number) => {
  // The far eye is later scaled by -0.8 across, so its gaze is negated first: 3 becomes -3 and
  // ends up as 2.4 to the right, the same way as the near pupil.
  const [x, y] = [gaze[0] * side, gaze[1]];
  // Only the far eye closes in a wink; the near one goes on as an open eye.
  const shape = state === 'wink' ? (side > 0 ? undefined : 'glad') : state;
  if (shape === 'wide') {
    const white = oval(0, -3, 17, 21);
    return fill(white, '#fff') + line(white, ink, 2.8) + dot(x, y - 3, 5, ink);
  }
  if (shape)
    return line(closed[shape], ink, 4.4) + (who.lashes && shape !== 'tight' ? line('M-13 3l-6 -3', ink, 3) : '');
  const { white, lash, iris } = eyeShapes[who.eyes];
  const lashes = who.lashes ? line('M-12 -9l-7 -5M-16 -3l-6 -2', ink, 2.8) : '';
  // One slanted line bounds two areas: closed upward it is the lid laid over the white, closed
  // downward it is the part of a bead that stays visible. A lid of 10 puts it at y 0 on the right
  // and -4 on the left.
  const lidLine = `M20 ${lid - 10}L-20 ${lid - 14}`;
  if (!white) {
    const pupil = fill(oval(0, 0, 7.5, iris), ink) + dot(2.4 * side, -3.4, 3, '#fff');
    const seen = at(x / 2, y / 2, pupil);
    return lid
      ? clip(`${lidLine}V20H20Z`, seen) + line(`M12 ${lid - 10}L-13 ${lid - 13}`, ink, 3.4)
      : seen + line(lash, ink, 3) + lashes;
  }
  const ball = at(x, y, [
    dot(0, 0, iris, '#4b2422'),
    fill(oval(0, iris * 0.55, iris * 0.68, iris * 0.42), '#9a5534'),
    dot(0, -1, iris * 0.56, '#26100f'),
    dot(iris * 0.36 * side, -iris * 0.4, iris * 0.32, '#fff'),
    dot(-iris * 0.4 * side, iris * 0.4, iris * 0.14, '#fff'),
  ]);
  const lowered = lid ? fill(`${lidLine}V-22H20Z`, mix(who.skin, shade(who.skin), 0.7)) + line(lidLine, ink, 4) : '';
  // The clip keeps the iris and lid inside the white. The lash stays outside the clip, and thins
  // from 4 to 2 when a lid line already carries the weight.
  return fill(white, '#fffdf8') + clip(white, ball + lowered) + line(lash, ink, lid ? 2 : 4) + lashes;
};

/** The far one is a fifth narrower. */
const pair = (who: Person, draw: (side: number) => string) => {
  const [near, far, y, size] = skullOf(who).eyes;
  // The negative width mirrors the drawing, so a path with its outer corner on the left suits both
  // eyes.
  return at(near, y, draw(1), 0, size) + at(far, y - 1, draw(-1), 0, -0.8 * size, 0.96 * size);
};

export const eyes = (who: Person, how: Eyes) => pair(who, side => eye(who, how, side));

/** Degrees that their inner ends go down, and how far both are raised. */
export type Brows = readonly [frown: number, lift: number];

export const brows = (who: Person, [frown, lift]: Brows) => {
  const colour = mix(who.hairColour, ink, who.age === 'old' ? 0.4 : 0.35);
  // Any value other than bushy is passed on as the height scale, so it sets how thick the brow is.
  const brow =
    who.brows === 'bushy'
      ? flat('M16 3C18 -10 2 -14 -10 -9Q-22 -4 -27 9L-18 6L-17 11Q-2 3 16 3Z', who.hairColour, 1.8)
      : at(0, 0, fill('M-17 5Q-4 -8 13 -3Q17 1 12 4Q-3 0 -17 5Z', colour), 0, 1, who.brows);
  // Almond and round eyes need the brow 5 higher. Up is negative, so a round eye with a lift of 4
  // gives -31.
  const rest = who.eyes === 'almond' || who.eyes === 'round' ? -27 : -22;
  return pair(who, () => at(0, rest - lift, brow, frown));
};

type Speaker = { lips?: string; age: string };
const shut = (d: string) => (who: Speaker) => line(d, who.lips ?? '#8a3432', who.lips ? 6 : 3.4);
/**
 * The teeth are a box from y -20 down to the teeth value, painted over the tongue and cut by the
 * mouth shape. In grin they end at y 3. In oh they end at -9, above the opening at -3, so none
 * show. Babies get none.
 */
const open = (d: string, teeth: number, tongue: number) => (who: Speaker) =>
  fill(d, '#6e1f2b') +
  clip(
    d,
    fill(oval(-2, tongue, 13, 9), '#f4777c') + (who.age === 'baby' ? '' : fill(box(-30, -20, 60, 20 + teeth), '#fff')),
  ) +
  line(d, who.lips ?? '#6e1f2b', who.lips ? 3.6 : 2.2);

const mouths = {
  smile: shut('M-16 -1Q0 13 14 -3'),
  smirk: shut('M-19 -4Q-6 9 13 3'),
  flat: shut('M-11 4Q0 2 11 3'),
  sad: shut('M-12 7Q0 -4 11 5'),
  shiver: shut('M-14 5q4 -7 8 -2t7 -1t7 0t5 2'),
  grin: open('M-19 -5Q0 1 16 -7C16 10 7 19 -2 19C-12 19 -19 8 -19 -5Z', 3, 19),
  sneer: open('M-22 -7Q0 3 17 -2C12 12 -16 18 -22 -7Z', 6, 22),
  say: open('M-12 -1Q0 1 11 -2C11 8 5 13 0 13C-7 13 -12 6 -12 -1Z', 2, 16),
  oh: open(oval(0, 5, 7, 8), -9, 16),
  moan: open('M-13 10C-12 -5 11 -6 12 9Q0 13 -13 10Z', 0, 17),
  wail: open('M-21 16C-22 -10 19 -12 19 14Q18 22 0 19Q-19 24 -21 16Z', -1, 22),
  shout: open('M-22 2C-18 -9 12 -12 20 -5C22 10 14 22 2 21C-10 20 -28 20 -22 2Z', 0, 23),
  gasp: open('M-11 4C-11 -9 11 -9 11 3C11 12 14 24 0 24C-14 24 -11 12 -11 4Z', -1, 25),
  // Teeth down to 20 fill the whole opening, and a tongue at 40 lies below it, out of sight.
  grit: who =>
    open('M-18 0Q0 -6 16 -2Q20 6 16 12Q0 9 -18 14Q-22 6 -18 0Z', 20, 40)(who) + line('M-18 6Q0 2 16 5', '#b89098', 1.6),
} satisfies Record<string, (who: Speaker) => string>;
export type Mouth = keyof typeof mouths;

export const mouth = (who: Person, shape: Mouth) => {
  const [x, y, size] = skullOf(who).mouth;
  return at(x, y, mouths[shape](who), 0, size);
};

const stream = (x: number, width: number) =>
  line(`M${x} 10q-5 20 -2 44`, '#7fd0ff', width, 0.95) + line(`M${x + 1} 14q-4 14 -3 26`, '#fff', 2.4, 0.8);
/** What a feeling does to the skin; drawn from the near eye. */
export const flushes = {
  tears: stream(-5, 13) + stream(55, 9),
  dread: spot(22, -34, 74, 44, '#6f8fe0', 0.6),
  chill:
    spot(24, -18, 54, 26, '#6f9ff0', 0.55) +
    each(4, i => line(`M${14 + i * 8} -34v${18 + (i % 2) * 6}`, '#4f74d0', 2.2)),
  rage: spot(22, -22, 84, 52, '#f0402c', 0.42),
  blush: spot(22, 26, 70, 20, '#ff5a6c', 0.6) + line('M-20 32l5 -9M-11 33l5 -9M-2 34l5 -9M56 31l4 -8', '#e0485a', 2),
};

export const flush = (who: Person, kind: keyof typeof flushes) => {
  const { outline, eyes } = skullOf(who);
  // The clip is in head coordinates, so it goes round the placed drawing and stops tints that
  // would reach past the skull. Only the width follows the eye gap: 42 / 50 = 0.84 on the jowly
  // skull.
  return clip(outline, at(eyes[0], eyes[2], flushes[kind], 0, (eyes[1] - eyes[0]) / 50, 1));
};
