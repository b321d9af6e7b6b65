/*
 * Sets up a busy stall: three goods are listed one after another, then time runs until customers
 * have shown three bubbles.
 */
import { qel } from '#framework';
import { listAtStall, stallBubbles } from '#trade/stall/player.ts';
import type { Example } from '../../tests/examples.ts';
import { run } from '../../tests/player.ts';

export default {
  task: 6,
  items: { 24: 12, 29: 3, 32: 2 },
  // The goods listed here have to be among `items`.
  after: async () => {
    qel.StreetStallDataMgr.requireUnlockGridIndex(3);
    for (const good of [24, 29, 32]) await listAtStall(good);
    // Stops as soon as there are three bubbles, and after 40 steps in any case, so that too few
    // customers can't keep it waiting forever.
    for (let i = 0; i < 40 && stallBubbles().length < 3; i++) await run(0.5);
    // Gives the last bubble one more step after it has appeared.
    await run(0.5);
  },
} satisfies Example<'StreetStallView'>;
