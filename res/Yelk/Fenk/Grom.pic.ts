/*
 * Draws a card game's dark board, its question mark, a refill picture of two crossed cards, and
 * the card faces that faces(10) names one by one.
 */
import { at, box, clip, crescent, dot, down, fill, line, sparkle } from '#art/brush.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { card, centred, faces } from '../../../assets/levels_ext_res/Prefab/LevelOxlo81/parts/cards.ts';
import { framed } from '../../../assets/skin/parts/paint.ts';

/**
 * Leaves a rim of 16 at the top and sides of the 738 by 834 board, and 28 at the bottom.
 */
const felt = box(16, 16, 706, 790, 34);
/**
 * The last stroke is only 0.1 long and serves as the dot.
 */
const question = 'M-8 -7C-8 -19 9 -19 9 -8C9 -2 0 -2 0 5M0 14v.1';

export default {
  // dark, so that the cards are the only loud colours on it
  sdl_game_baseplate: picture(
    738,
    834,
    framed(738, 834, 44, 14) +
      fill(felt, down('#35558e', '#2a4478')) +
      clip(felt, crescent(felt, 0, 6, '#0c1230', 0.5)),
  ),
  sdl_game_icon_mark1: centred(
    48,
    48,
    dot(0, 0, 22, '#3d4573') + dot(0, 0, 19.5, '#69739f') + at(0, 0, line(question, '#ffffff', 6.5), 0, 0.85),
  ),
  sdl_game_replenish: centred(110, 110, [
    at(-8, 10, card(3, 72, 54), -12),
    at(6, -12, card(3, 72, 54), 8),
    sparkle(6, -12, 20),
  ]),
  ...faces(10, face => [`sdl_game_beans${face}_1`, centred(94, 88, at(0, -7, card(face, 86, 66)))]),
} satisfies Pictures;
