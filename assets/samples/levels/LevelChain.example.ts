/*
 * Taps the win button of the first board, with a wait before and after.
 */
import type { Example } from '../../../tests/examples.ts';
import { run, tap } from '../../../tests/player.ts';

export default {
  after: async () => {
    await run(0.3);
    tap('btnWin');
    await run(0.2);
  },
} satisfies Example;
