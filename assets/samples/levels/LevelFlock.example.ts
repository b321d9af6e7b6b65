/*
 * Strokes from numA_1 through the three cars to numA_2, then runs 5 on.
 */
import { strokeThrough } from '#levels/kits/rope/player.ts';
import type { Example } from '../../../tests/examples.ts';
import { run } from '../../../tests/player.ts';

export default {
  after: async () => {
    strokeThrough('numA_1', 'car0', 'car1', 'car2', 'numA_2');
    await run(5);
  },
} satisfies Example;
