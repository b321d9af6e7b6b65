/*
 * Brings the ring toss to a moment worth showing, by playing it.
 */
import { takeRings, throwAt } from '#activities/ringToss/player.ts';
import type { Example } from '../../../../tests/examples.ts';
import { run } from '../../../../tests/player.ts';

export default {
  task: 24,
  // Five rings are taken before five are thrown, with time to run before and after.
  after: async () => {
    await run(0.5);
    await takeRings(5);
    await throwAt(5);
    await run(0.6);
  },
} satisfies Example<'ThrowCircleView'>;
