/*
 * Makes the level's sounds: clips for its lines, and a cry, a bang, a lock and a hammer.
 */
import { effects } from '#art/effects.ts';
import { clipsOf } from '#art/scenes.ts';
import { effect, held, metal, struck, Tape } from '#art/sound.ts';
import { lines, noises } from '#levels/find/LevelVosk1_192/words.ts';

/**
 * Keys come from `noises`, so they follow the names used elsewhere. The lock is two metal strokes,
 * a high one and a lower one 0.14 seconds later.
 */
export default {
  ...clipsOf(lines),
  [noises.aaaaa]: effect(1.5, () =>
    held(330, 1.1, { partials: [0.5, 1, 0.7, 0.8, 0.3, 0.2], vibrato: 0.03, breath: 0.2 }),
  ),
  [noises.boom]: effects.bang,
  [noises.unlock]: effect(0.4, () =>
    new Tape(0.4).add(0, struck(metal, 1300, 0.1), 0.6).add(0.14, struck(metal, 760, 0.25)),
  ),
  [noises.hammer]: effects.hammer,
};
