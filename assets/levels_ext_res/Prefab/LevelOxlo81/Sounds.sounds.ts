/*
 * Composes the sounds of the merge game from short struck notes and bursts of noise laid on a
 * tape. Each key matches a name in the board's sound list, so the two must change together.
 */
import { effects } from '#art/effects.ts';
import {
  band,
  bell,
  below,
  effect,
  fading,
  glide,
  kalimba,
  marimba,
  noise,
  type Partials,
  roomy,
  struck,
  Tape,
  wood,
} from '#art/sound.ts';

/**
 * Strikes the pitches one step apart. The accumulator is ignored because add returns the same
 * tape; with no pitches the tape comes back as it was.
 */
const notes = (tape: Tape, from: number, step: number, partials: Partials, pitches: number[], volume = 1): Tape =>
  pitches.reduce((_, pitch, i) => tape.add(from + i * step, struck(partials, pitch, 0.7), volume), tape);
/** Cards that run off a thumb, each a little higher. */
const riffle = (tape: Tape, from: number, count: number, step: number): Tape => {
  // The band rises by 110 with each card, so nine cards run from 1700 to 2580.
  for (let i = 0; i < count; i++)
    tape.add(from + i * step, fading(below(band(noise(0.06, i + 1), 1700 + i * 110), 4000), 70));
  return tape;
};

export default {
  '4091_select': effect(0.16, () => fading(glide(520, 820, 0.16), 22), -22),
  '4092_move': effect(0.09, () => riffle(new Tape(0.09), 0, 1, 0).add(0, struck(wood, 620, 0.09), 0.7), -26),
  // the ten climb a scale as they sink; the bells fall on the burst
  '4093_synthesis': effect(1.4, () => {
    // Ten notes 0.055 apart take the beats from 0 to 0.495, so the bells at 0.55 fall on the next
    // one.
    const climb = notes(new Tape(1.4), 0, 0.055, marimba, [262, 294, 330, 392, 440, 523, 587, 659, 784, 880], 0.5);
    return roomy(notes(climb, 0.55, 0.02, bell, [1047, 1319, 1568]).samples);
  }),
  '4094_dealcard': effect(0.45, () => riffle(new Tape(0.45), 0, 9, 0.04), -23),
  '4095_wrong': effects.wrong,
  '4096_newslot': effect(0.9, () => notes(new Tape(0.9), 0, 0.11, kalimba, [784, 1175, 1568]), -20),
  '4097_unlockslot': effect(1, () =>
    notes(
      notes(new Tape(1), 0, 0.05, wood, [240, 270, 300, 330, 370, 410, 460, 510], 0.6),
      0.45,
      0.07,
      bell,
      [880, 1319],
    ),
  ),
  '4098_shuffle': effect(0.9, () => riffle(riffle(new Tape(0.9), 0, 14, 0.024), 0.42, 16, 0.024), -21),
};
