import { band, below, dice, levelled, rate, type Sound, samples, shaped } from './sound.ts';

/** Pitch, how much it wavers, and how large the mouth is. */
const speakers = {
  man: [112, 0.01, 1],
  youth: [136, 0.012, 1.06],
  woman: [205, 0.01, 1.16],
  girl: [240, 0.012, 1.22],
  child: [285, 0.015, 1.32],
  oldMan: [128, 0.035, 1.02],
  grandfather: [96, 0.045, 0.94],
  oldWoman: [182, 0.04, 1.14],
  beast: [74, 0.05, 0.8],
} satisfies Record<string, [pitch: number, waver: number, mouth: number]>;
export type Speaker = keyof typeof speakers;

/** The two lowest resonances of the mouth: a, e, o, u, i. */
const vowels = [
  [760, 1250],
  [520, 1750],
  [480, 880],
  [350, 780],
  [330, 2100],
];
const syllable = 0.16;
const longest = 12;

/** Phrases of some syllables, each followed by a silent one. */
const syllablesOf = (random: () => number) => {
  let left = 0;
  return Array.from({ length: Math.ceil(longest / syllable) + 1 }, () => {
    left = left > 0 ? left - 1 : 5 + Math.floor(random() * 6);
    return {
      vowel: vowels[Math.floor(random() * vowels.length)],
      // higher in the middle of a phrase, low at its end
      tone: 1 + (left === 1 ? -0.12 : Math.sin(left) * 0.07) + (random() - 0.5) * 0.12,
      volume: left === 0 ? 0 : 0.7 + random() * 0.3,
    };
  });
};

/** Nobody says words: everyone has a soft murmur, with little pauses and falling ends. */
const murmur = (speaker: Speaker) => (): Float32Array => {
  const [pitch, waver, mouth] = speakers[speaker];
  const random = dice(pitch);
  const spoken = syllablesOf(random);
  const blend = (time: number, of: (one: (typeof spoken)[number]) => number) => {
    const at = time / syllable;
    const part = Math.min(1, (at % 1) / 0.35);
    const now = Math.floor(at);
    return of(spoken[Math.max(0, now - 1)]) * (1 - part) + of(spoken[now]) * part;
  };
  let phase = 0;
  const throat = samples(longest, time => {
    const sway = 1 + waver * Math.sin(2 * Math.PI * 5.5 * time);
    phase = (phase + (pitch * sway * blend(time, one => one.tone)) / rate) % 1;
    const beat = Math.sin(Math.PI * ((time / syllable) % 1) ** 0.7);
    return ((1 - phase) ** 3 - 0.25 + (random() - 0.5) * 0.06) * blend(time, one => one.volume) * (0.15 + 0.85 * beat);
  });
  const [first, second] = [0, 1].map(i => band(throat, time => blend(time, one => one.vowel[i]) * mouth, 0.12));
  const sound = throat.map((value, i) => value * 0.05 + first[i] + second[i] * 0.8);
  return shaped(levelled(below(sound, 3200), -20), [
    [longest - 0.05, 1],
    [longest, 0],
  ]);
};

/** A spoken line: as long as its text takes to read, and `rest` seconds more. Which phrase it begins with depends on the text. */
export const voice = (text: string, speaker: Speaker = 'man', rest = 0.8): Sound => {
  const letters = [...text];
  const seconds = Math.round((letters.length * 0.08 + rest) * 100) / 100;
  const phrases = syllablesOf(dice(speakers[speaker][0]))
    .flatMap(({ volume }, i) => (volume ? [] : (i + 1) * syllable))
    .filter(begin => begin + seconds < longest);
  const pick = dice(letters.reduce((sum, letter, i) => sum + letter.codePointAt(0)! * i, 0))();
  const from = [0, ...phrases][Math.floor(pick * (phrases.length + 1))];
  return { seconds, render: murmur(speaker), file: `murmur ${speaker}`, from };
};
