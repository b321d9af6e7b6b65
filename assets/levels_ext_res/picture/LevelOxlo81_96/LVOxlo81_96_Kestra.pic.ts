/*
 * Draws the atlas of the merge game: card faces, slots with their glows and locks, and the parts
 * of the score panel. Slot pictures are built around one outline centred on the origin, so they
 * line up when stacked in a grid item. The keys are the frame names that the prefabs ask for.
 */
import {
  at,
  blur,
  box,
  clip,
  crescent,
  dark,
  dot,
  down,
  each,
  edge,
  fill,
  form,
  line,
  oval,
  pale,
  poly,
  rod,
  round,
  sparkle,
  spot,
} from '#art/brush.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { slotSize } from '#levels/merge/slots/measures.ts';
import { framed } from '../../../skin/parts/paint.ts';
import { card, centred, faces } from '../../Prefab/LevelOxlo81/parts/cards.ts';
import { flask } from '../../Prefab/LevelOxlo81/parts/glassware.ts';

const { width, height } = slotSize;
/**
 * Shared by the slot and both of its glows, so a change of shape reaches all three.
 */
const groove = box(-width / 2, -height / 2, width, height, 26);
/**
 * Leaves 4 free at each side and 6 above and below. The groove's lower line needs it: 4 wide and
 * moved down by 3, it reaches 5 past the slot.
 */
const slotSized = (body: string[]) => centred(width + 8, height + 12, body);
const green = '#5cc050';

/**
 * The closed shackle comes down on both sides, while the open one stops in the air on the right.
 * The body is drawn after it and hides the ends of the legs. The whole sits 22 above the middle,
 * which leaves room below for the unlock badges of the grid item.
 */
const padlock = (colour: string, scale: number, isOpen = false) =>
  at(
    0,
    -22,
    [
      rod(isOpen ? 'M-14 -4V-26a14 14 0 0 1 27 -5' : 'M-14 -4V-18a14 14 0 0 1 28 0V-4', '#dfe8fb', 6),
      form(box(-26, -8, 52, 42, 9), colour, '', { by: [4, -5] }),
      dot(0, 9, 6, edge(colour)) + line('M0 10V22', edge(colour), 5),
    ],
    0,
    scale,
  );
/**
 * Extra drawings come after the shutter and so lie on top of it, in the order given.
 */
const shutter = (colour: string, ...more: string[]) => {
  const slat = (i: number) => `M-80 ${-92 + i * 31}h160`;
  // Each dark line has a pale one 3 below it, which makes the slat look raised.
  const slats = each(
    7,
    i => line(slat(i), dark(colour, 0.4), 2.5, 0.4) + at(0, 3, line(slat(i), pale(colour, 0.5), 2, 0.25)),
  );
  return slotSized([
    form(box(2 - width / 2, -height / 2, width - 4, height, 25), colour, slats, { by: [4, -6], lean: '#141f42' }),
    ...more,
  ]);
};

/**
 * Kept once because it is both a picture of its own and part of the rise sign. Here y grows
 * downwards, so the tip at -28 points up.
 */
const arrow = form(poly([0, -28, 26, 2, 11, 2, 11, 24, -11, 24, -11, 2, -26, 2], 4), '#ffffff', '', {
  by: [3, -3],
  lean: '#25602c',
});
/**
 * Drawn twice in the done picture: 13 wide in dark green, then 8 wide in white, which leaves a rim
 * of 2.5.
 */
const tick = 'M-15 1L-4 12L16 -11';

/**
 * The targets panel is drawn from its top left corner, not its middle, and must agree with the
 * score panel's layout. Its track runs from x 72 to 528, which is 300 less and plus 228, the
 * centres of the first and last target. Its lower strip is centred 62 below the middle, where the
 * reward row lies. The rays are ten wedges of 0.3 radians, 0.628 apart, so they go once round with
 * gaps about as wide as themselves.
 */
export default {
  ...faces(11, face => [`sdl_game_beans${face}`, centred(132, 112, card(face))]),

  sdl_game_groove: slotSized([
    at(0, 3, line(groove, '#5f86c0', 4)),
    fill(groove, down('#141f42', '#1f3260')),
    clip(groove, crescent(groove, 3, 9, '#070c24', 0.6)),
    spot(0, 68, 74, 50, '#5f9ae8', 0.22),
    line(box(-57, 32, 114, 72, 16), '#5f86c0', 3, 0.55, '10 10'),
  ]),
  sdl_game_circle: centred(width + 56, height + 56, [
    blur(9, line(groove, '#a8ff70', 16, 0.9)),
    fill(groove, '#3f8a44', 0.8),
    line(groove, '#e4ffb0', 5),
    sparkle(-78, -92, 17) + sparkle(78, -12, 13),
  ]),
  picked: centred(width + 44, height + 44, [
    blur(7, line(groove, '#fff0a8', 12, 0.9)),
    fill(groove, down('#6fb4f5', '#2c55a8')),
    line(groove, '#ffffff', 5),
  ]),
  sdl_game_groove_lock1: shutter('#4a6094', padlock('#a8b8dc', 1.05)),
  sdl_game_groove_lock2: shutter(
    '#c98852',
    spot(0, -20, 76, 76, '#fff0b0', 0.9),
    padlock('#ffc83d', 1.25, true),
    sparkle(48, -74, 14),
    sparkle(-50, -4, 9),
  ),
  sdl_game_groove_lock3: shutter('#3f6ea6', padlock('#a5d4f5', 1.05)),
  rise: centred(104, 104, [
    spot(0, 6, 50, 46, '#120c2a', 0.7),
    dot(0, 0, 42, '#ffffff'),
    form(oval(0, 0, 37), green, '', { by: [3, -5], w: 0 }),
    arrow,
  ]),
  arrow: centred(64, 64, arrow),

  targets: picture(
    600,
    232,
    framed(600, 232, 36, 13) + fill(box(72, 96, 456, 24, 12), '#d8bf98') + fill(box(26, 156, 548, 44, 22), '#ecd8b2'),
  ),
  way: centred(118, 26, form(box(-55, -10, 110, 20, 10), '#6cc85a', '', { by: [0, -4], w: 1.6 })),
  done: centred(
    72,
    72,
    form(oval(0, 0, 32), green, '', { by: [3, -5] }) + line(tick, '#25602c', 13) + line(tick, '#ffffff', 8),
  ),
  rays: centred(150, 150, [
    spot(0, 0, 74, 74, '#ffc83d', 0.95),
    clip(
      each(10, i =>
        poly([
          [0, 0],
          ...[0, 0.3].map((turn): [number, number] => [
            74 * Math.cos(i * 0.628 + turn),
            74 * Math.sin(i * 0.628 + turn),
          ]),
        ]),
      ),
      dot(0, 0, 74, round([0.5, '#ffa010', 0.9], [1, '#ffa010', 0])),
    ),
  ]),
  flasks: centred(750, 150, [
    flask('cone', -222, 48, '#5ad8ff', 0.9),
    flask('ball', 176, 48, '#ff66a6', 0.85),
    flask('cone', 232, 48, '#7df060', 1.1),
    flask('tube', 276, 48, '#ffd02e', 0.9),
    each(
      [
        [-196, -30, 7],
        [-180, -52, 5],
        [-208, -60, 4],
        [200, -50, 6],
        [266, -58, 5],
      ],
      ([x, y, r]) => line(oval(x, y, r), '#bff6ee', 2, 0.6),
    ),
  ]),
} satisfies Pictures;
