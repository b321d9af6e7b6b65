/*
 * Makes the sounds for cleaning and judging a piece: brush strokes, a rising run on bells, a
 * falling one on the marimba, and the shared win and fail effects.
 */
import { effects } from '#art/effects.ts';
import { band, bell, below, effect, marimba, noise, type Partials, shaped, struck, Tape } from '#art/sound.ts';

const run = (partials: Partials, notes: number[]) =>
  effect(0.7, () => {
    const tape = new Tape(0.7);
    // With four notes the last starts at 0.27 and ends at 0.67, just inside the tape; a fifth
    // would run over.
    for (const [i, note] of notes.entries()) tape.add(i * 0.09, struck(partials, note, 0.4));
    return tape;
  });

export default {
  /** Six strokes, to and fro. */
  clean: effect(
    1,
    () => {
      const tape = new Tape(1);
      const swell: [number, number][] = [
        [0, 0],
        [0.06, 1],
        [0.16, 0],
      ];
      // Strokes alternate between a higher and a lower band of noise, which gives the to and fro.
      // The last begins at 5/6 and is over by 0.993, within the tape's one second.
      for (let i = 0; i < 6; i++)
        tape.add(i / 6, shaped(below(band(noise(0.16, i + 1), i % 2 ? 2400 : 3400), 4000), swell));
      return tape;
    },
    -23,
  ),
  up: run(bell, [784, 988, 1175, 1568]),
  down: run(marimba, [523, 440, 349, 262]),
  real: effects.win,
  fake: effects.fail,
};
