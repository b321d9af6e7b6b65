import { effects } from '#art/effects.ts';
import { bell, effect, struck, Tape } from '#art/sound.ts';
import { lines } from '#story/plots/visitors/lines.ts';
import { voicesOf } from '../parts/voices.ts';

export default {
  ...voicesOf(lines),
  /** A gong: it follows a right verdict as well as a wrong one. */
  cuowu: effect(1, () => new Tape(1).add(0, struck(bell, 392)).add(0.02, struck(bell, 588), 0.5)),
  steps: effects.steps,
  unmask: effects.pop,
  gateDown: effects.door,
  gateUp: effects.whoosh,
  wreck: effects.shatter,
};
