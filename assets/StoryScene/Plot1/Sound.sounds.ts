/*
 * Voices for the prologue's lines, with a splash, thud and pop besides.
 */
import { effects } from '#art/effects.ts';
import { lines } from '#story/plots/prologue/lines.ts';
import { voicesOf } from '../parts/voices.ts';

export default {
  ...voicesOf(lines),
  '1882_dao': effects.splash,
  chuairen: effects.thud,
  clue: effects.pop,
};
