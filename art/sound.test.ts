/*
 * Renders effects, music and voice lines to samples and measures what an ear would notice:
 * clipping, clicks, gaps and words cut off. Nothing is played; the checks read the arrays
 * directly, with times in seconds turned into positions through `rate`.
 */
import { expect, test } from 'vitest';
import levelSounds from '../assets/AllView/MiniGameRes/Sound.sounds.ts';
import { effects } from './effects.ts';
import { rate, type Sound } from './sound.ts';
import { voice } from './voices.ts';

const peak = (samples: Float32Array) => samples.reduce((most, value) => Math.max(most, Math.abs(value)), 0);
/**
 * The jump from the last sample back to the first, heard as a click when a loop goes round. An
 * empty sound gives NaN, which fails every comparison and so counts as faulty.
 */
const seam = (samples: Float32Array) => Math.abs(samples[0] - samples.at(-1)!);

test('effects are loud enough, never clipped, and end without a click', () => {
  const faulty = Object.entries<Sound>(effects).filter(([, { seconds, render }]) => {
    const samples = render();
    const loudest = peak(samples);
    return !(loudest > 0.15 && loudest < 0.9 && seam(samples) < 0.05 && samples.length === Math.round(seconds * rate));
  });
  expect(faulty.map(([name]) => name)).toEqual([]);
});

test('music goes round without a gap', () => {
  const samples = levelSounds.musicBG.render();
  // Measures a quarter of a second, 8000 samples, so the last call begins exactly that far before
  // the end.
  const loudness = (from: number) => Math.hypot(...samples.subarray(from, from + rate / 4));
  expect(peak(samples)).toBeLessThan(0.9);
  expect(seam(samples)).toBeLessThan(0.02);
  expect(loudness(samples.length - rate / 4)).toBeGreaterThan(loudness(0) / 20);
});

test('a voice line takes as long as its text needs, and one murmur serves all lines of a speaker', () => {
  const [short, long] = [voice('你好', 'woman'), voice('外面的雪越下越大了，快进屋里来暖和暖和。', 'woman')];
  expect([short.seconds, long.seconds]).toEqual([0.96, 2.4]);
  expect(short.file).toBe(long.file);
});

test('lines of one speaker begin at phrases of their own, each with enough left to say', () => {
  const lines = ['你好', '谢谢你！', '外面的雪越下越大了。', '快进屋里来', '暖和暖和。', '明天见'].map(text =>
    voice(text, 'girl'),
  );
  const murmur = lines[0].render();
  // A line that begins at 0 has nothing before it: the stretch is empty, its loudness is 0, and
  // the comparison still holds.
  const loudness = (from: number, to: number) => Math.hypot(...murmur.subarray(Math.max(0, from) * rate, to * rate));
  for (const { seconds, from = 0 } of lines) {
    expect((from + seconds) * rate).toBeLessThan(murmur.length);
    expect(loudness(from - 0.05, from)).toBeLessThan(loudness(from, from + 0.05) / 10);
  }
  expect(new Set(lines.map(({ from }) => from)).size).toBeGreaterThan(3);
});
