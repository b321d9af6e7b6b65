import { effects } from '#art/effects.ts';
import { effect, fading, glide, metal, struck, Tape } from '#art/sound.ts';
import { voice } from '#art/voices.ts';

/** A short sound so many times, evenly over the time that its tool is at work. */
const repeated = (times: number, seconds: number, sound: (i: number) => Float32Array, decibels?: number) =>
  effect(
    seconds,
    () => {
      const tape = new Tape(seconds);
      for (let i = 0; i < times; i++) tape.add(((i + 1) * seconds) / (times + 1), sound(i));
      return tape;
    },
    decibels,
  );

/** What 小满 says while her foot is treated, and what the tools sound like. */
export default {
  '7349_lao': voice('脚冻得好疼，快帮帮我！', 'girl'),
  '7350_lao': voice('真漂亮，一点都不疼了！', 'girl'),
  '7351_ni': voice('你轻点，疼疼疼！', 'girl'),
  clip: repeated(5, 1.8, i => fading(struck(metal, 1100 + i * 80, 0.15), 40), -25),
  soak: effects.water,
  drip: repeated(3, 1.2, i => fading(glide(500 + i * 90, 1300, 0.12), 24)),
};
