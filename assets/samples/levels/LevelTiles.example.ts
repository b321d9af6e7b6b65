/*
 * Taps seven tiles, throwing three out after the third, then shuffles.
 */
import { touch } from '#engine';
import type { Example } from '../../../tests/examples.ts';
import { find, press, run } from '../../../tests/player.ts';

export default {
  after: async () => {
    for (let i = 0; i < 7; i++) {
      // Looked up afresh each round, since the children may have changed.
      touch.tap(find('itemLayer')!.children.at(-1)!);
      await run(0.2);
      if (i === 2) await press('propsThrowThree');
    }
    await press('propsDerange');
  },
} satisfies Example;
