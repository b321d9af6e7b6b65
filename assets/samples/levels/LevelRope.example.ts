/*
 * Strokes a U that passes below both sheep and above the boars.
 */
import { strokeThrough } from '#levels/kits/rope/player.ts';
import type { Example } from '../../../tests/examples.ts';
import { run } from '../../../tests/player.ts';

export default {
  after: async () => {
    strokeThrough([-250, 150], [-180, -80], [0, -140], [180, -80], [250, 150]);
    await run(1);
  },
} satisfies Example;
