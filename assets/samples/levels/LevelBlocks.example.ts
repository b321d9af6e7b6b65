/*
 * Places two animals in turn, passing 1.3 as the third argument each time.
 */
import { place } from '#levels/kits/animals/player.ts';
import type { Example } from '../../../tests/examples.ts';

export default {
  after: async () => {
    for (const [k, cell] of ['0_1', '1_3'].entries()) await place(k, cell, 1.3);
  },
} satisfies Example;
