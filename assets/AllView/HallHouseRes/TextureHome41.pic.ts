/*
 * Draws what one particular scene at home needs: the window blown open, three things with a white
 * rim, a sad face as an icon, and a cold light map. Each thing is first drawn around its own zero,
 * then turned or scaled, and only then rimmed, so the rim of 4 is equally thick on all three.
 */
import { at, box, dot, each, flat, form, line, oval, part, rimmed, rod } from '#art/brush.ts';
import { headIcon } from '#art/people/person.ts';
import type { Pictures } from '#art/picture.ts';
import * as kit from '#art/rooms/index.ts';
import { antidote } from '#art/things/medicines.ts';
import { inNewClothes } from './parts/belongings.ts';
import { places } from './parts/places.ts';

const { centred, sash } = kit;
/**
 * Shared by the frame and both sashes, which must match.
 */
const white = '#fff0d4';

/** Gnawed clean. */
const bone = form(
  'M-34 -8H34C36 -30 66 -24 54 0C66 24 36 30 34 8H-34C-36 30 -66 24 -54 0C-66 -24 -36 -30 -34 -8Z',
  '#ffe2a8',
  line('M-14 -8l3 7M-2 -8l3 7M10 8l3 -7', '#b8804c', 2.4),
  { by: [2, -5], w: 3 },
);

/** A stamped meal ticket sticks out of it. */
const wallet =
  at(
    -6,
    -30,
    flat(box(-36, -26, 72, 52, 3), '#fff6dc') +
      line('M-26 -14h24M-26 -4h16', '#8a7468', 3) +
      line(oval(17, -9, 11), '#e0342c', 3) +
      dot(17, -9, 4, '#e0342c'),
    -12,
  ) +
  form(box(-54, -24, 108, 62, 10), '#b8642c', line(box(-47, -17, 94, 48, 6), '#ffd9a0', 2, 1, '5 5')) +
  part(box(18, -6, 40, 26, 10), '#8a4424') +
  flat(oval(32, 7, 6), '#ffc83d');

/**
 * The bowl is last and so in front. The pile rises mostly above its zero, which is why it is moved
 * down by 62 on export to sit in the middle.
 */
const supplies =
  at(-50, -14, kit.sack(), 0, 0.95) +
  at(40, -8, kit.firewood(), 0, 1.1) +
  at(4, -146, antidote, 0, 0.85) +
  at(-34, 14, kit.bowl('good'));

/**
 * A `side` of -1 or 1 mirrors sash and curtain. The sashes are narrowed to 0.6 of their width,
 * which makes them look swung open. In `mother`, `mood` follows the spread and so wins over a mood
 * in the look.
 */
export default {
  openWindow: centred(
    kit.windowFrame(white) +
      kit.frost() +
      each([-1, 1], side => at(side * 92, 0, sash(white), 0, side * 0.6, 1.05)) +
      rod('M-130 -114H130', '#ffc83d', 7) +
      // the wind has thrown the curtains aside
      each([-1, 1], side =>
        at(side * 122, -112, form('M0 0H-46C-40 40 0 60 34 104Q44 84 62 80C30 54 6 36 0 0Z', '#f0606c'), 0, side, 1),
      ),
  ),
  bone: centred(rimmed(at(0, 0, bone, -8), '#ffffff', 4)),
  wallet: centred(rimmed(at(0, 0, wallet, 8), '#ffffff', 4)),
  supplies: centred(rimmed(at(0, 62, supplies, 0, 0.9), '#ffffff', 4)),
  mother: headIcon({ ...inNewClothes, mood: 'sad' }, '#f6c890', 84),
  cold: kit.lightMap('cold', [
    [...places.window, 220, 200],
    [places.mother[0], 180, 200, 320],
    [places.father[0], 180, 200, 320],
    [0, 220, 240, 300],
  ]),
} satisfies Pictures;
