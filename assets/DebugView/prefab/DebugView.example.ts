/*
 * Waits 0.2, then taps the fifth child of `contentTitle`, which must exist by then.
 */
import { touch } from '#engine';
import type { Example } from '../../../tests/examples.ts';
import { find, run } from '../../../tests/player.ts';

export default {
  task: 13,
  async after() {
    await run(0.2);
    touch.tap(find('contentTitle')!.children[4]);
  },
} satisfies Example<'DebugView'>;
