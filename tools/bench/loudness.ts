// How loud sounds are to the ear, after ITU-R BS.1770: weighed by frequency, in blocks of 0.4 seconds.
import { rate } from '#art/sound.ts';

/** Lets the parts of a sound through by their volumes: what lies above a frequency, around it and below it. */
const filtered = (sound: Float32Array, frequency: number, sharpness: number, [high, mid, low]: number[]) => {
  const k = Math.tan((Math.PI * frequency) / rate);
  const [width, square] = [k / sharpness, k * k];
  const whole = 1 + width + square;
  const [b0, b1, b2] = [
    high + mid * width + low * square,
    2 * (low * square - high),
    high - mid * width + low * square,
  ];
  const [a1, a2] = [2 * (square - 1), 1 - width + square];
  let [x1, x2, y1, y2] = [0, 0, 0, 0];
  return sound.map(x => {
    const y = (b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2) / whole;
    [x2, x1, y2, y1] = [x1, x, y1, y];
    return y;
  });
};
export const onlyAbove = (sound: Float32Array, frequency: number): Float32Array =>
  filtered(sound, frequency, Math.SQRT1_2, [1, 0, 0]);

/** The head lifts what is high, and the ear hears little of what is very low. */
const weighed = (sound: Float32Array) =>
  filtered(filtered(sound, 1681.97, 0.70718, [1.58486, 1.25872, 1]), 38.1355, 0.50033, [1, 0, 0]);

export const energy = (sound: Float32Array): number => sound.reduce((sum, value) => sum + value * value, 0);
export const peak = (sound: Float32Array): number => sound.reduce((most, value) => Math.max(most, Math.abs(value)), 0);

/** Of one channel, in LUFS: at the loudest moment, and as a whole without its silences. */
export const loudness = (sound: Float32Array): { loudest: number; whole: number } => {
  const [block, step] = [0.4 * rate, 0.1 * rate];
  const heard = weighed(sound);
  const powers: number[] = [];
  for (let end = block; end <= Math.max(sound.length, block); end += step)
    powers.push(energy(heard.subarray(end - block, end)) / block);
  const level = (power: number) => -0.691 + 10 * Math.log10(power);
  const above = (least: number) => powers.filter(power => level(power) > least);
  const mean = (list: number[]) => list.reduce((sum, power) => sum + power, 0) / list.length;
  return {
    loudest: level(Math.max(...powers)),
    whole: level(mean(above(Math.max(-70, level(mean(above(-70))) - 10)))),
  };
};
