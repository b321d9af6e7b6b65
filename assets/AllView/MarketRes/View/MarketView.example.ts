/*
 * Shows the hall with stalls 1, 2, 4, 5 and 6 started and 3, 7 and 8 left as they were.
 */
import { startMachine } from '#trade/market/player.ts';
import type { Example } from '../../../../tests/examples.ts';
import { run } from '../../../../tests/player.ts';

export default {
  task: 29,
  items: { 532: 1, 533: 1, 534: 1, 535: 1, 538: 1, 539: 1 },
  after: async () => {
    // One start is awaited before the next begins.
    for (const stall of [1, 2, 4, 5, 6]) await startMachine(stall);
    await run(2);
  },
} satisfies Example<'MarketView'>;
