/*
 * Builds the game's sound effects out of struck tones, glides and filtered noise. Sounds are laid
 * on a Tape at their times; row, hits and scattered return that tape, while blow and gust return
 * bare samples, so a tape that goes into another sound is first read through its samples. One-shot
 * effects hand effect a length, a function that draws the sound and, apart from win and levelUp, a
 * level in decibels. Wind, fire and water go through round instead, which draws more than the loop
 * needs and blends the surplus into its start.
 */
import {
  above,
  band,
  bell,
  below,
  dice,
  effect,
  fading,
  glass,
  glide,
  harp,
  kalimba,
  marimba,
  metal,
  noise,
  type Partials,
  rate,
  roomy,
  type Sound,
  samples,
  shaped,
  struck,
  Tape,
  wood,
} from './sound.ts';

/**
 * Notes start one step apart and each rings on under the next ones, so a short step gives a rolled
 * chord and a long one a melody.
 */
const row = (partials: Partials, notes: number[], step: number, rings = 1.4): Tape => {
  // The last note starts a step before notes.length * step, so it has its full ring and one step
  // to spare. In win, six notes at 0.11 with a ring of 1.7 need 2.36 seconds, which fits the 2.4
  // given to effect; keep that sum in mind when adding notes.
  const tape = new Tape(notes.length * step + rings);
  // Each note is 0.04 softer than the one before: the sixth of win plays at 0.8. From the 26th
  // note on the volume would be zero or negative.
  for (const [i, frequency] of notes.entries()) tape.add(i * step, struck(partials, frequency, rings), 1 - i * 0.04);
  return tape;
};
/** Several hits: [second, sound, volume][]. */
const hits = (seconds: number, list: [number, Float32Array, number?][]): Tape => {
  const tape = new Tape(seconds);
  // Times count from the start of the tape, not from the previous hit, so several sounds can share
  // one moment, as the three layers of blow do at 0.
  for (const [at, sound, volume] of list) tape.add(at, sound, volume);
  return tape;
};
/** A dull blow with a little of the thing that was hit. */
const blow = (frequency: number, body: Partials = wood): Float32Array =>
  hits(0.5, [
    [0, struck(body, frequency, 0.5)],
    [0, fading(glide(frequency * 0.9, frequency * 0.45, 0.3), 18), 0.3],
    [0, fading(band(noise(0.06), frequency * 5, 0.8), 90), 0.5],
  ]).samples;
/**
 * The centre of the band moves by equal ratios in equal times, which the ear takes for an even
 * rise; from must not be 0. From 400 to 2600 it stands near 1020 at half time, not at 1500. The
 * loudness peaks at 35 % of the length and is back to 0 at the end.
 */
const gust = (seconds: number, from: number, to: number, width = 0.5): Float32Array =>
  shaped(
    band(noise(seconds, 7), time => from * (to / from) ** (time / seconds), width),
    [
      [0, 0],
      [seconds * 0.35, 1],
      [seconds, 0],
    ],
  );
/** Grains thrown over a time: crackles, drops, coins. */
const scattered = (
  seconds: number,
  count: number,
  grain: (random: () => number) => Float32Array,
  isRound = false,
): Tape => {
  // The dice get nothing but the count, so changing the number of grains also changes what they
  // are given to start from.
  const random = dice(count);
  const tape = new Tape(seconds, isRound);
  // The order of draws matters: first the time, then whatever the grain takes, then the volume. An
  // extra draw inside a grain shifts all grains after it. Squaring favours soft grains: a draw of
  // 0.5 gives a volume of 0.5, one near 1 gives almost 1.25.
  for (let i = 0; i < count; i++) tape.add(random() * seconds, grain(random), 0.25 + random() ** 2);
  return tape;
};
/** A loop: laid out twice as it must go round, so that its end meets its beginning. */
const round = (seconds: number, draw: (time: number) => Float32Array, decibels: number): Sound => ({
  seconds,
  render: () => {
    // Seconds of overlap. A loop must be at least this long, or the blend is still under way when
    // it ends and the seam no longer fits.
    const cross = 0.5;
    // The level is passed on here, so the blend below works on rendered samples. For wind this
    // draws 7.5 seconds, of which 7 remain.
    const long = effect(seconds + cross, () => draw(seconds + cross), decibels).render();
    const over = Math.round(cross * rate);
    const length = Math.round(seconds * rate);
    return samples(seconds, (_, i) => {
      // noise keeps its loudness when the squares of both parts add up to one
      const part = Math.min(1, i / over);
      // At i = 0 the output is long[length], the very sample that follows long[length - 1], with
      // which the loop ends; that makes the jump back inaudible. Halfway through the overlap both
      // parts weigh about 0.71, and after it the recording passes unchanged.
      return long[i] * Math.sqrt(part) + (i < over ? long[length + i] * Math.sqrt(1 - part) : 0);
    });
  },
});

/** What any level or screen may use: `{ '37_right': effects.right }`. */
export const effects = {
  click: effect(
    0.09,
    () =>
      hits(0.09, [
        [0, struck(wood, 880, 0.09)],
        [0, struck(marimba, 587, 0.09), 0.6],
      ]),
    -26,
  ),
  tap: effect(0.14, () => fading(glide(420, 760, 0.14), 26), -24),
  pop: effect(0.18, () => fading(glide(300, 980, 0.18), 20), -20),
  right: effect(0.9, () => roomy(row(bell, [784, 1175], 0.11, 0.75).samples), -19),
  wrong: effect(0.6, () => row(marimba, [494, 392], 0.14, 0.4), -18),
  win: effect(2.4, () =>
    roomy(row(bell, [523, 659, 784, 1047, 1319, 1568], 0.11, 1.7).add(0.66, struck(harp, 523, 1.6), 0.8).samples, 0.4),
  ),
  fail: effect(1.9, () => roomy(row(harp, [392, 349, 311, 262], 0.24, 1).samples, 0.35), -19),
  levelUp: effect(1.9, () =>
    roomy(
      row(harp, [392, 523, 659, 784], 0.09, 1.4).add(0.4, row(bell, [1047, 1568], 0.12, 1).samples, 0.7).samples,
      0.35,
    ),
  ),
  enter: effect(
    1.3,
    () =>
      roomy(
        hits(1.3, [
          [0, gust(0.7, 400, 2600), 0.7],
          [0.32, row(kalimba, [587, 880], 0.1, 0.8).samples, 0.8],
        ]).samples,
      ),
    -19,
  ),
  clock: effect(
    1,
    () =>
      hits(1, [
        [0, struck(wood, 1250, 0.1)],
        [0.5, struck(wood, 940, 0.1), 0.8],
      ]),
    -25,
  ),
  message: effect(0.75, () => row(kalimba, [988, 1319], 0.12, 0.6), -19),
  sent: effect(
    0.35,
    () =>
      hits(0.35, [
        [0, gust(0.3, 700, 3400, 0.3), 0.7],
        [0.06, fading(glide(500, 1100, 0.2), 18), 0.4],
      ]),
    -21,
  ),
  coins: effect(1.1, () => scattered(0.8, 16, random => struck(metal, 2100 + random() * 1500, 0.3)), -20),
  money: effect(
    1,
    () =>
      below(
        hits(1, [
          [
            0,
            scattered(0.6, 22, random =>
              fading(band(noise(0.05, Math.ceil(random() * 99)), 2500 + random() * 3000, 0.8), 70),
            ).samples,
            1.2,
          ],
          [0.35, row(bell, [1568, 2093], 0.09, 0.5).samples, 0.35],
        ]).samples,
        4000,
      ),
    -20,
  ),
  knock: effect(
    1,
    () =>
      roomy(
        hits(1, [
          [0, blow(380)],
          [0.24, blow(368), 0.9],
          [0.48, blow(384)],
        ]).samples,
        0.2,
      ),
    -17,
  ),
  hammer: effect(
    1.5,
    () =>
      roomy(
        hits(
          1.5,
          [0, 0.36, 0.72].flatMap((at, i): [number, Float32Array, number?][] => [
            [at, blow(260 + i * 14)],
            [at, struck(metal, 1500, 0.2), 0.12],
          ]),
        ).samples,
        0.2,
      ),
    -17,
  ),
  thud: effect(0.45, () => blow(260), -17),
  slap: effect(
    0.25,
    () =>
      hits(0.25, [
        [0, fading(band(noise(0.2), 1500, 1.2), 38)],
        [0, fading(glide(320, 160, 0.15), 30), 0.5],
      ]),
    -18,
  ),
  door: effect(
    1.1,
    () =>
      hits(1.1, [
        [
          0,
          shaped(
            band(noise(0.7), time => 520 + 180 * Math.sin(time * 21), 0.06),
            [
              [0, 0],
              [0.2, 0.7],
              [0.6, 0.4],
              [0.7, 0],
            ],
          ),
          5,
        ],
        [0.7, blow(150), 0.8],
      ]),
    -18,
  ),
  broken: effect(
    0.9,
    () =>
      hits(0.9, [
        [0, blow(150)],
        [0.02, scattered(0.4, 12, random => struck(wood, 300 + random() * 700, 0.15)).samples, 0.8],
      ]),
    -17,
  ),
  shatter: effect(
    1,
    () =>
      hits(1, [
        [0, fading(above(noise(0.3), 2000), 20), 0.4],
        [0, scattered(0.6, 20, random => struck(glass, 1400 + random() * 2600, 0.3)).samples],
      ]),
    -23,
  ),
  whoosh: effect(0.5, () => gust(0.5, 300, 1800), -20),
  steps: effect(
    1.2,
    () =>
      hits(
        1.2,
        [0, 0.3, 0.6, 0.9].map(at => [at, fading(band(noise(0.2, 3 + at * 10), 900, 1.1), 24), at % 0.6 ? 0.8 : 1]),
      ),
    -22,
  ),
  splash: effect(
    0.9,
    () =>
      hits(0.9, [
        [
          0,
          fading(
            band(noise(0.8), time => 1800 - time * 1200, 0.9),
            6,
          ),
        ],
        [0.1, scattered(0.6, 14, random => fading(glide(500 + random() * 500, 1300, 0.06), 40)).samples, 0.5],
      ]),
    -19,
  ),
  bang: effect(
    1.6,
    () =>
      roomy(
        hits(1.6, [
          [0, fading(below(noise(1.4), 900), 4), 3],
          [0, fading(glide(160, 60, 0.9), 5), 0.7],
          [0, fading(noise(0.3), 16), 0.6],
        ]).samples,
        0.3,
      ),
    -16,
  ),
  wind: round(
    7,
    time => {
      // Two slow waves of unrelated periods, about 3.3 and 1.5 seconds, keep the howl from
      // sounding regular. The centre stays between 170 and 690, thus above zero. Neither wave fits
      // the loop a whole number of times; the overlap in round hides that.
      const air = band(noise(time, 5), at => 430 + 170 * Math.sin(at * 1.9) + 90 * Math.sin(at * 4.3), 0.16);
      // Dividing by rate turns the sample index into seconds. The loudness swells between 0.3 and
      // 1 about every 4.8 seconds.
      return air.map((value, i) => value * (0.65 + 0.35 * Math.sin((i / rate) * 1.3)));
    },
    -24,
  ),
  fire: round(
    6,
    time => {
      // Drawn for the same time as the crackles, because the two are added sample by sample below.
      const low = below(noise(time, 3), 260);
      const crackles = scattered(time, 46, random =>
        fading(band(noise(0.04, Math.ceil(random() * 99)), 900 + random() * 1600, 0.5), 130),
      );
      return crackles.samples.map((value, i) => value + low[i] * 0.7);
    },
    -26,
  ),
  water: round(
    5,
    time => scattered(time, 190, random => fading(glide(380 + random() * 500, 700 + random() * 900, 0.09), 34)).samples,
    -25,
  ),
} satisfies Record<string, Sound>;
