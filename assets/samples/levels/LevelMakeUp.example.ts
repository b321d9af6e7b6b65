/*
 * Drags the sun to the left of the paper and the moon to the right, forming 明.
 */
import { touch } from '#engine';
import type { Example } from '../../../tests/examples.ts';
import { find } from '../../../tests/player.ts';

export default {
  after: () =>
    Object.entries({ sun: -80, moon: 80 }).map(([name, x]) =>
      touch.drag(find(name)!, find('paper')!.toWorld({ x, y: 0 })),
    ),
} satisfies Example;
