import { band, bell, effect, metal, noise, shaped, struck, Tape, wood } from '#art/sound.ts';

const ratchet = (tape: Tape, from: number, step: number) => {
  for (let i = 0; i < 4; i++) tape.add(i * 0.04, struck(metal, from + i * step, 0.06), 0.5);
  return tape;
};

export default {
  /** A screw turns out, */
  '7552_click': effect(0.25, () => ratchet(new Tape(0.25), 1100, 170), -24),
  /** and in until it sits. */
  '7553_push': effect(0.45, () => ratchet(new Tape(0.45), 1250, -130).add(0.24, struck(wood, 330, 0.2), 1.4), -24),
  /** A full box rings and rushes off. */
  '7554_fly': effect(0.7, () => {
    const rush = band(noise(0.45), time => 600 + time * 5000);
    // biome-ignore format: one curve
    const tape = new Tape(0.7).add(0, shaped(rush, [[0, 0], [0.15, 1], [0.45, 0]]), 0.6);
    for (const [i, pitch] of [784, 988, 1319].entries()) tape.add(i * 0.07, struck(bell, pitch, 0.5), 0.5);
    return tape;
  }),
};
