// Small things of a household, each around its foot. Jar, crate and sack also make a room's foreground.
import {
  at,
  box,
  dot,
  each,
  edge,
  fill,
  flat,
  form,
  line,
  luck,
  oval,
  pairs,
  pale,
  part,
  patch,
  rod,
  shade,
} from '../brush.ts';
import type { State } from './sizes.ts';
import { flame } from './stove.ts';

/** For rice: cracked, empty, or heaped full. */
export const jar = (state: State) => {
  const colour = state === 'good' ? '#3a62b0' : '#b08670';
  const crack =
    fill('M22 -122l8 26l16 -8l8 18l18 -26l-16 -22Z', '#2a2030') + line('M30 -96l-12 20l12 14l-14 26', '#2a2030', 2.6);
  // Shifting the index by 30 and by 8 keeps a grain's height and tilt from following its sideways
  // place.
  const grains = line(
    each(24, i => `M${luck(i) * 84 - 42} ${-126 - luck(i + 30) * 36}l4 ${luck(i + 8) * 4 - 2}`),
    '#dcc8a4',
    2,
  );
  // The character is drawn stroke by stroke, so it needs no font.
  const label =
    flat('M0 -98L34 -64L0 -30L-34 -64Z', '#e0564c') +
    // 米
    line('M0 -84V-43M-19 -66H19M-12 -79l5 7M12 -79l-5 7M-2 -64Q-6 -56 -15 -51M2 -64Q6 -56 15 -51', '#ffe9a8', 3.2);
  // The mouth is painted over the body's upper edge. A good jar gets a heap that starts at the
  // rim; the other two share the dark opening, and the broken one has the crack where the others
  // have a highlight.
  return (
    form(
      'M-50 -130C-92 -104 -88 -40 -52 0H52C88 -40 92 -104 50 -130Z',
      colour,
      label + (state === 'broken' ? crack : fill(oval(48, -92, 7, 16), '#ffffff', 0.4)),
      { by: [16, -8] },
    ) +
    flat(oval(0, -132, 60, 17), pale(colour, 0.2)) +
    (state === 'good'
      ? form('M-52 -132C-36 -180 36 -180 52 -132Q0 -112 -52 -132Z', '#fffaf0', grains)
      : fill(oval(0, -131, 50, 11), '#221a2a'))
  );
};

/**
 * Lid and right side come first, then the front. The uprights go on last because they cover the
 * ends of the diagonal brace, which runs from -64 to 64 while they reach inwards to 56.
 */
export const crate = (wood = '#b98554') =>
  form('M-76 -112l22 -26H90l-14 26Z', pale(wood, 0.15), line('M-66 -125H84', edge(wood), 1.6)) +
  form('M76 -112l14 -26V-30L76 0Z', shade(wood)) +
  form(box(-76, -112, 152, 112, 3), shade(wood), line('M-76 -75H76M-76 -38H76', edge(wood), 2)) +
  rod('M-64 -12L64 -100', wood, 15) +
  each(
    [-76, 56],
    x => part(box(x, -112, 20, 112, 2), wood) + dot(x + 10, -100, 2.6, '#3a2c4c') + dot(x + 10, -12, 2.6, '#3a2c4c'),
  );

/**
 * Neck and body are separate shapes that meet near -113. The cord at that height hides the seam,
 * so it must stay last.
 */
export const sack = (cloth = '#d0b488') =>
  part('M-16 -112l-14 -30q16 8 28 -2q14 10 30 2l-12 30Z', cloth) +
  form(
    'M-18 -114C-70 -84 -76 -20 -56 -2Q0 10 58 -2C76 -24 66 -86 18 -114Z',
    cloth,
    line('M-8 -110l-14 30M8 -110l10 24', shade(cloth), 3) + patch(16, -40, 36, 32, '#8a9cc0', -10),
    { by: [12, -6] },
  ) +
  rod('M-20 -113H20', '#8a5440', 5);

/**
 * Three logs below and two above, at -18 and 18, over the gaps between the lower ones. With a
 * radius of 17 and a middle at -17 the lower row rests on 0. The upper logs are painted later and
 * overlap it.
 */
export const firewood = () =>
  each(pairs([-36, -17, 0, -17, 36, -17, -18, -47, 18, -47]), ([x, y]) =>
    at(
      x,
      y,
      rod('M0 0l20 -16', '#8a5636', 30) +
        flat(oval(0, 0, 17), '#f0cc90') +
        line(oval(0, 0, 9) + oval(0, 0, 2), '#c89858', 2),
    ),
  );

/**
 * Handle and spout go first so that the body covers where they join.
 */
export const kettle = (colour = '#8cacc4') =>
  rod('M-22 -38Q0 -80 22 -38', '#4a4058', 4) +
  rod('M-26 -16Q-44 -22 -48 -42', colour, 8) +
  part('M-30 0C-42 -54 42 -54 30 0Z', colour, fill(oval(12, -26, 4, 7), '#ffffff', 0.6)) +
  flat(oval(0, -43, 6, 5), '#4a4058');

/**
 * An unlit candle gets a bent wick in place of the small flame.
 */
export const candle = (isLit: boolean) =>
  part(box(-8, -34, 16, 32, 3), '#f8ecd8') +
  part(box(-17, -7, 34, 7, 3), '#8cacc4') +
  (isLit ? at(0, -35, flame(), 0, 0.24) : line('M0 -34q0 -6 4 -8', '#33284c', 2));

/** Chipped, empty, or full of buns. */
export const bowl = (state: State) => {
  // One bun around its own middle, repeated for the full bowl.
  const bun = part(
    'M-17 5C-18 -16 18 -16 17 5Q0 11 -17 5Z',
    '#ffe6b0',
    line('M-7 -9l2 7M0 -11v8M7 -9l-2 7', '#d0a060', 1.6),
  );
  // The strings for the three states are built on every call and one is picked, which does no harm
  // as they are plain text. The buns are listed from the back, at -62, to the front, at about -44,
  // so that nearer ones cover those behind.
  const inside = {
    broken: fill('M-26 -35l10 15l10 -13Z', '#9aa2bc') + line('M-26 -34l10 14l10 -12M-16 -20l7 6l-3 7', '#4a3c58', 2.2),
    poor: '',
    good: each(pairs([0, -62, -24, -50, 24, -50, -12, -44, 13, -43]), ([x, y]) => at(x, y, bun)),
  }[state];
  // The contents follow the rim and opening, so buns can rise above the bowl.
  return (
    form(
      'M-44 -44C-42 -18 -24 -8 -16 -6V0H16V-6C24 -8 42 -18 44 -44Z',
      '#fafcff',
      line('M-44 -32Q0 -14 44 -32', '#3b78c8', 5),
    ) +
    flat(oval(0, -44, 44, 12), '#c4cce0') +
    inside
  );
};

/** Peppers or corn on a string, hung up at 0, 0 to dry. */
export const harvest = (colour = '#f0463a', count = 10) =>
  line(`M0 0v${24 + count * 10}`, '#e0c890', 3) +
  each(count, i => at(0, 24 + i * 10, flat('M0 0C12 6 10 24 -2 38C-2 22 -12 8 0 0Z', colour, 1.5), i % 2 ? 26 : -26));
