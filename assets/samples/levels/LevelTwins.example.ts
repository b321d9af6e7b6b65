/*
 * Taps the first child of each pair but the first, then runs 2.5 on.
 */
import { touch } from '#engine';
import type { Example } from '../../../tests/examples.ts';
import { find, run } from '../../../tests/player.ts';

export default {
  after: async () => {
    for (const pair of find('touch')!.children.slice(1)) touch.tap(pair.children[0]);
    await run(2.5);
  },
} satisfies Example;
