/*
 * Draws both lines and gives the cars a second to run.
 */
import { strokeThrough } from '#levels/kits/rope/player.ts';
import type { Example } from '../../../tests/examples.ts';
import { run } from '../../../tests/player.ts';

export default {
  after: async () => {
    // The straight ways would cross, so this line goes round: up the left side at x -300, over
    // both goals at y 320, then down to its own.
    strokeThrough('numA_1', [-300, 0], [-300, 320], [170, 320], 'numA_2');
    strokeThrough('numB_1', 'numB_2');
    await run(1);
  },
} satisfies Example;
