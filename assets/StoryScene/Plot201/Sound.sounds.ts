/*
 * Voices for the camp plot's lines and five effects; an effect replaces a voice of the same name.
 */
import { effects } from '#art/effects.ts';
import { lines } from '#story/plots/camp/lines.ts';
import { voicesOf } from '../parts/voices.ts';

export default {
  ...voicesOf(lines),
  dalian: effects.slap,
  chuairen: effects.thud,
  snatch: effects.whoosh,
  cheer: effects.win,
  clue: effects.pop,
};
