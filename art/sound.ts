/** A sound as it is rendered: one channel at 32,000 samples a second. */
export interface Sound {
  seconds: number;
  render(): Float32Array;
  /** Sounds of the same name here are one file; each plays its own excerpt, which begins at so many seconds. */
  file?: string;
  from?: number;
}

export const rate = 32000;
const turn = 2 * Math.PI;

/** The same noise every time, so that a sound that didn't change is the same file. */
export const dice =
  (seed = 1) =>
  () => {
    seed = (seed + 0x6d2b79f5) | 0;
    let bits = Math.imul(seed ^ (seed >>> 15), 1 | seed);
    bits = (bits + Math.imul(bits ^ (bits >>> 7), 61 | bits)) ^ bits;
    return ((bits ^ (bits >>> 14)) >>> 0) / 4294967296;
  };

export const samples = (seconds: number, at: (time: number, i: number) => number): Float32Array =>
  Float32Array.from({ length: Math.round(seconds * rate) }, (_, i) => at(i / rate, i));

/** Sounds laid over each other. On a round one, what rings beyond the end comes back at the beginning. */
export class Tape {
  readonly samples: Float32Array;
  readonly isRound: boolean;

  constructor(seconds: number, isRound = false) {
    this.samples = new Float32Array(Math.round(seconds * rate));
    this.isRound = isRound;
  }

  add(at: number, sound: Float32Array, volume = 1): this {
    const { samples, isRound } = this;
    const start = Math.round(at * rate);
    for (let i = 0; i < sound.length; i++) {
      const to = start + i;
      if (to < samples.length) samples[to] += sound[i] * volume;
      else if (isRound) samples[to % samples.length] += sound[i] * volume;
      else break;
    }
    return this;
  }
}

/** What vibrates when it is struck: [times the frequency, volume, how fast it fades]. */
export type Partials = [ratio: number, volume: number, decay: number][];

export const kalimba: Partials = [
  [1, 1, 3],
  [2, 0.14, 5],
  [3, 0.05, 8],
  [5.4, 0.1, 16],
];
export const marimba: Partials = [
  [1, 1, 6],
  [3.93, 0.22, 14],
  [9.5, 0.06, 30],
];
export const harp: Partials = [
  [1, 1, 2],
  [2, 0.42, 3],
  [3, 0.22, 4.2],
  [4, 0.12, 5.6],
  [5, 0.07, 7],
  [6, 0.04, 9],
];
export const piano: Partials = [
  [1, 1, 1.5],
  [2.001, 0.5, 2.1],
  [3.004, 0.2, 3],
  [4.01, 0.14, 4],
  [5.02, 0.06, 6],
  [7.05, 0.03, 9],
];
export const bell: Partials = [
  [1, 1, 2],
  [2, 0.45, 2.7],
  [2.76, 0.3, 3.6],
  [5.4, 0.18, 6],
  [8.9, 0.06, 11],
];
export const bass: Partials = [
  [1, 1, 2.2],
  [2, 0.4, 3.6],
  [3, 0.12, 6],
  [4, 0.05, 9],
];
export const wood: Partials = [
  [1, 1, 38],
  [2.4, 0.5, 55],
  [3.7, 0.3, 80],
  [6.1, 0.14, 120],
];
export const metal: Partials = [
  [1, 1, 9],
  [1.51, 0.7, 11],
  [2.47, 0.6, 14],
  [3.9, 0.4, 18],
  [5.8, 0.3, 24],
];
export const glass: Partials = [
  [1, 1, 12],
  [2.32, 0.7, 15],
  [4.25, 0.5, 20],
  [6.63, 0.35, 26],
];

export const struck = (partials: Partials, frequency: number, seconds = 2): Float32Array => {
  const sound = new Float32Array(Math.round(seconds * rate));
  for (const [ratio, volume, decay] of partials) {
    const step = (turn * frequency * ratio) / rate;
    if (step > 2.8) continue;
    const fade = Math.exp(-decay / rate);
    const [cos, sin] = [Math.cos(step) * fade, Math.sin(step) * fade];
    let [x, y] = [volume, 0];
    for (let i = 0; i < sound.length; i++) {
      sound[i] += y;
      [x, y] = [x * cos - y * sin, x * sin + y * cos];
    }
  }
  return shaped(sound, [
    [0, 0],
    [0.002, 1],
    [seconds - Math.min(0.05, seconds / 4), 1],
    [seconds, 0],
  ]);
};

/** A held tone: strings, flutes, choirs. `partials` are the volumes of the whole multiples. */
export const held = (
  frequency: number,
  seconds: number,
  { partials = [1, 0.35, 0.16, 0.08], attack = 0.15, release = 0.4, vibrato = 0.004, breath = 0 } = {},
): Float32Array => {
  const random = dice(Math.round(frequency));
  let phase = 0;
  let air = 0;
  const sound = samples(seconds + release, time => {
    const sway = vibrato * Math.min(1, time * 1.5) * Math.sin(turn * 5 * time);
    phase += (turn * frequency * (1 + sway)) / rate;
    air += (random() * 2 - 1 - air) * 0.12;
    return partials.reduce((sum, volume, i) => sum + volume * Math.sin(phase * (i + 1)), air * breath);
  });
  return shaped(sound, [
    [0, 0],
    [attack, 1],
    [Math.max(attack, seconds), 0.85],
    [seconds + release, 0],
  ]);
};

/** A tone whose frequency moves evenly to the ear. */
export const glide = (from: number, to: number, seconds: number): Float32Array => {
  let phase = 0;
  return samples(seconds, time => {
    phase += (turn * from * (to / from) ** (time / seconds)) / rate;
    return Math.sin(phase);
  });
};

export const noise = (seconds: number, seed = 1): Float32Array => {
  const random = dice(seed);
  return samples(seconds, () => random() * 2 - 1);
};

/** Lets through what lies around a frequency, which may move; a narrow band sings. */
export const band = (sound: Float32Array, frequency: number | ((time: number) => number), width = 1): Float32Array => {
  let [low, mid] = [0, 0];
  return sound.map((value, i) => {
    const middle = typeof frequency === 'number' ? frequency : frequency(i / rate);
    const step = 2 * Math.sin((Math.PI * Math.min(middle, rate / 7)) / rate);
    low += step * mid;
    const high = value - low - width * mid;
    mid += step * high;
    return mid * width;
  });
};
export const below = (sound: Float32Array, frequency: number): Float32Array => {
  const part = 1 - Math.exp((-turn * frequency) / rate);
  let [first, second] = [0, 0];
  return sound.map(value => {
    first += (value - first) * part;
    second += (first - second) * part;
    return second;
  });
};
export const above = (sound: Float32Array, frequency: number): Float32Array => {
  const low = below(sound, frequency);
  return sound.map((value, i) => value - low[i]);
};

/** Volume by time: [second, volume], straight between. */
export const shaped = (sound: Float32Array, points: [time: number, volume: number][]): Float32Array => {
  let next = 1;
  return sound.map((value, i) => {
    const time = i / rate;
    while (next < points.length - 1 && time >= points[next][0]) next++;
    const [[from, start], [to, end]] = [points[next - 1], points[next]];
    return value * (start + (end - start) * Math.min(1, Math.max(0, (time - from) / (to - from || 1))));
  });
};
/** Struck and fading. */
export const fading = (sound: Float32Array, decay: number): Float32Array =>
  sound.map((value, i) => value * Math.min(1, i / 40) * Math.exp((-decay * i) / rate));

/** The room around a sound. A loop's room is heard from its beginning on. */
export const roomy = (sound: Float32Array, wet = 0.25, isRound = false, size = 1): Float32Array => {
  const combs = [1187, 1277, 1423, 1559].map(length => ({
    line: new Float32Array(Math.round(length * size)),
    at: 0,
    dull: 0,
  }));
  const passes = [443, 149].map(length => ({ line: new Float32Array(length), at: 0 }));
  const result = new Float32Array(sound.length);
  for (let round = isRound ? 0 : 1; round < 2; round++)
    for (let i = 0; i < sound.length; i++) {
      let sum = 0;
      for (const comb of combs) {
        const old = comb.line[comb.at];
        comb.dull += (old - comb.dull) * 0.55;
        comb.line[comb.at] = sound[i] + comb.dull * 0.78;
        comb.at = (comb.at + 1) % comb.line.length;
        sum += old;
      }
      for (const pass of passes) {
        const old = pass.line[pass.at];
        const value = sum + old * 0.5;
        pass.line[pass.at] = value;
        pass.at = (pass.at + 1) % pass.line.length;
        sum = old - value * 0.5;
      }
      result[i] = sound[i] + sum * wet * 0.5;
    }
  return result;
};

const loudest = (sound: Float32Array, window: number): number => {
  let [sum, most] = [0, 0];
  for (let i = 0; i < sound.length; i++) {
    sum += sound[i] ** 2 - (i >= window ? sound[i - window] ** 2 : 0);
    most = Math.max(most, sum);
  }
  return Math.sqrt(most / window);
};

/** As loud as its neighbours: by its loudest 0.3 seconds, in decibels, with the peaks rounded off. */
export const levelled = (sound: Float32Array, decibels = -18): Float32Array => {
  const clear = above(sound, 40);
  const gain = 10 ** (decibels / 20) / (loudest(clear, 0.3 * rate) || 1);
  return clear.map(value => {
    const size = Math.abs(value * gain);
    return Math.sign(value) * (size < 0.5 ? size : 0.5 + 0.35 * Math.tanh((size - 0.5) / 0.35));
  });
};

/** An effect: rendered, levelled and ended without a click. */
export const effect = (seconds: number, draw: () => Float32Array | Tape, decibels = -18): Sound => ({
  seconds,
  render: () => {
    const drawn = draw();
    const tape = new Tape(seconds).add(0, drawn instanceof Tape ? drawn.samples : drawn);
    const end = Math.min(0.03, seconds / 4);
    return shaped(levelled(tape.samples, decibels), [
      [0, 1],
      [seconds - end, 1],
      [seconds, 0],
    ]);
  },
});
