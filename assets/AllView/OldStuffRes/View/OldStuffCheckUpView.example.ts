/*
 * Brings the check view into a state worth showing: a fresh batch with the first piece picked,
 * then some brushing, a tap and 1.6 seconds of running.
 */
import { qel } from '#framework';
import { brushAntique } from '#trade/antiques/player.ts';
import type { Example } from '../../../../tests/examples.ts';
import { run, tap } from '../../../../tests/player.ts';

export default {
  task: 44,
  before: () => {
    qel.OldStuffMgr.refreshOldStuff();
    qel.OldStuffMgr.requireSelectOldStuff(0);
  },
  after: async () => {
    await brushAntique(2);
    tap('btnClickWash');
    await run(1.6);
  },
} satisfies Example<'OldStuffCheckUpView'>;
