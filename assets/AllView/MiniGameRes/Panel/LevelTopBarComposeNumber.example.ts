/*
 * Opens a merge level and plays the tutorial forward.
 */
import { followTutorial, untilSettled } from '#levels/merge/player.ts';
import type { Example } from '../../../../tests/examples.ts';
import { enterLevel } from '../../../../tests/levels.ts';

/** The third step of the tutorial. */
export default {
  task: 46,
  before: () => enterLevel('LevelOxlo81_103'),
  after: async () => {
    await untilSettled();
    // Two steps are followed, which leaves the third on show.
    await followTutorial(2);
  },
} satisfies Example;
