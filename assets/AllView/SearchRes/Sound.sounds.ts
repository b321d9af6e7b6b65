/*
 * Mixes one sound track for each act by laying short effects on a tape at given seconds. The times
 * are copied by hand from the figures: in `fashe` and `wulian` each thud follows its pop by 0.45,
 * the flight of a net, so a change of timing there must be repeated here.
 */
import { effects } from '#art/effects.ts';
import { band, effect, fading, glide, metal, noise, type Sound, shaped, struck, Tape } from '#art/sound.ts';

/** Sounds at the seconds at which an act shows them. */
const scored = (seconds: number, ...cues: [sound: Sound, ...at: number[]][]) =>
  effect(seconds, () => {
    const tape = new Tape(seconds);
    for (const [sound, ...times] of cues) for (const time of times) tape.add(time, sound.render());
    return tape;
  });

const { pop, right, splash, thud, whoosh } = effects;
const plop = effect(0.14, () => fading(glide(260, 700, 0.14), 20), -24);
const rustle = effect(0.3, () =>
  fading(
    band(noise(0.3), time => 2600 - time * 5000),
    9,
  ),
);
const tin = effect(0.2, () => struck(metal, 520, 0.2), -26);
/**
 * The pitch band climbs from 300 to 840 in the first 0.6 seconds and then holds, like an engine
 * running up; the outline fades both ends.
 */
const motor = effect(
  2.2,
  () =>
    shaped(
      band(noise(2.2), time => 300 + Math.min(time, 0.6) * 900, 0.25),
      [
        [0, 0],
        [0.2, 1],
        [1.9, 1],
        [2.2, 0],
      ],
    ),
  -23,
);

/** By the name of the act. */
export default {
  fan: scored(0.36, [rustle, 0], [tin, 0.14]),
  fashe: scored(1.6, [pop, 0.1], [whoosh, 0.1], [thud, 0.55], [right, 0.8]),
  wulian: scored(2.7, [pop, 0.1, 0.4, 0.7, 1, 1.3], [thud, 0.55, 0.85, 1.15, 1.45, 1.75], [right, 1.9]),
  gunzi: scored(2, [plop, 0.1, 0.35, 0.6], [splash, 0.85], [right, 1.2]),
  xichengqi: scored(2.3, [motor, 0], [pop, 0.97, 1.25, 1.54, 1.83, 2.1]),
  play: scored(1.9, [plop, 0.2, 0.65], [splash, 0.75], [right, 1.05]),
  play2: scored(2.8, [plop, 0.2, 0.65, 1.8, 2, 2.25, 2.45], [splash, 0.75, 1.3], [right, 1.05]),
};
