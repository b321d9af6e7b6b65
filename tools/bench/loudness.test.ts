/*
 * Checks the loudness meter against sines whose level is known, then its handling of quiet
 * stretches and its high-pass filter.
 */
import { expect, test } from 'vitest';
import { samples } from '#art/sound.ts';
import { loudness, onlyAbove } from './loudness.ts';

/**
 * Decibels become an amplitude: -20 gives 0.1.
 */
const sine = (frequency: number, decibels: number, seconds = 3) =>
  samples(seconds, time => 10 ** (decibels / 20) * Math.sin(2 * Math.PI * frequency * time));

// the standard gives a full sine of 997 Hz on one channel −3.01 LUFS; the others follow from its filters
test.for([
  [997, 0, -3.01],
  [997, -20, -23.01],
  [100, -20, -24.8],
  [6000, -20, -19.7],
])('a sine of %i Hz at %i dB has %f LUFS', ([frequency, decibels, expected]) => {
  const { loudest, whole } = loudness(sine(frequency, decibels));
  expect(Math.abs(loudest - expected)).toBeLessThan(0.1);
  expect(whole).toBeCloseTo(loudest, 1);
});

test('silences and soft parts do not lower the whole, and a small speaker hardly plays a bass', () => {
  const [loud, soft] = [sine(997, -20), sine(997, -40, 9)];
  const tape = new Float32Array(loud.length + 2 * soft.length);
  tape.set(loud);
  tape.set(soft, loud.length);
  // Three loud seconds, nine soft ones and nine of silence. Silence falls to the limit of -70;
  // loud and soft together average about -29, so the soft part at -43 lies more than ten below and
  // drops out too. The tolerance leaves room for blocks that straddle the change.
  expect(Math.abs(loudness(tape).whole + 23)).toBeLessThan(0.6);
  expect(loudness(onlyAbove(sine(100, -20), 400)).loudest).toBeLessThan(-45);
});
