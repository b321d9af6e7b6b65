/*
 * Joins the clips made from the spoken lines with a half-second puff of filtered noise.
 */
import { clipsOf } from '#art/scenes.ts';
import { band, effect, fading, noise } from '#art/sound.ts';
import { boom, lines } from '#levels/find/LevelVosk2_8/words.ts';

/** A puff of powder. */
const puff = effect(0.5, () =>
  fading(
    band(noise(0.5), time => 1400 - time * 2000, 0.8),
    9,
  ),
);

/**
 * The puff stands last, so it wins if a clip has the same key.
 */
export default { ...clipsOf(lines), [boom.name]: puff };
