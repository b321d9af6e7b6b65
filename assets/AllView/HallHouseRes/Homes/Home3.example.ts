/*
 * Begins at task 20, then starts the extension and pays for two boxes in turn.
 */
import { payFor, startExtension } from '#activities/home/player.ts';
import type { Example } from '../../../../tests/examples.ts';

export default {
  task: 20,
  after: async () => {
    await startExtension();
    for (const box of ['boxGirl', 'boxBg']) await payFor(box);
  },
} satisfies Example;
