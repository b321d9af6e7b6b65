/*
 * Plays the level by placing five animals, each awaited before the next.
 */
import { place } from '#levels/kits/animals/player.ts';
import type { Example } from '../../../tests/examples.ts';

export default {
  after: async () => {
    // The index goes along with the cell: 0 with 0_0, 4 with 2_2.
    for (const [k, cell] of ['0_0', '1_1', '1_3', '2_0', '2_2'].entries()) await place(k, cell);
  },
} satisfies Example;
