import { effects } from '#art/effects.ts';
import { bell, effect, metal, struck, Tape, wood } from '#art/sound.ts';

export default {
  /** A click for each part that rattles by, and a ring for the one that stays. */
  hotrod_1: effect(1.8, () => {
    const tape = new Tape(1.8);
    for (let i = 0; i < 7; i++) tape.add(i * 0.2, struck(wood, 520 + i * 40, 0.15), 0.7);
    return tape.add(1.4, struck(bell, 1175, 0.4), 0.6);
  }),
  /** A blow of the hammer, and the counter runs. */
  hotrod_2: effect(0.8, () => {
    const tape = new Tape(0.8).add(0, struck(metal, 620, 0.5));
    for (let i = 1; i < 10; i++) tape.add(i * 0.05, struck(bell, 1000 + i * 90, 0.12), 0.2);
    return tape;
  }),
  hotrod_3: effects.win,
};
