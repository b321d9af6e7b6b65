/*
 * Pushes the bricks off one by one, each with a drag of 300 to the right.
 */
import { touch } from '#engine';
import type { Example } from '../../../tests/examples.ts';
import { find, run } from '../../../tests/player.ts';

export default {
  after: async () => {
    // The upper brick is the last child, so the reversed order takes it first. The reversed copy
    // is not disturbed when a brick leaves the list.
    for (const brick of find('bricks')!.children.toReversed()) {
      touch.drag(brick, brick.toWorld({ x: 300, y: 0 }), 0.2);
      await run(1.2);
    }
  },
} satisfies Example;
