/*
 * Speaks each verdict in one and the same voice and gives the noises their effects.
 */
import { effects } from '#art/effects.ts';
import { voice } from '#art/voices.ts';
import { type noises, verdicts } from '#levels/repair/LevelRusk30_120/words.ts';

/**
 * The satisfies clause checks that no name in noises is left without a sound.
 */
export default {
  ...Object.fromEntries(Object.entries(verdicts).map(([clip, text]) => [clip, voice(text, 'oldMan')])),
  '2551_Q': effects.knock,
  '2553_N': effects.wrong,
  '2556_D': effects.thud,
  '2557_X': effects.splash,
  '2558_T': effects.pop,
  '2559_N': effects.hammer,
  '2560_X': effects.message,
  '628_ClickSprire': effects.tap,
} satisfies Record<(typeof noises)[number], unknown>;
