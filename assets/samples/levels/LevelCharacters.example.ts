/*
 * Writes nine characters, one argument each because the string is spread, then runs 0.35 on.
 */
import { write } from '#levels/kits/words/player.ts';
import type { Example } from '../../../tests/examples.ts';
import { run } from '../../../tests/player.ts';

export default {
  after: async () => {
    write(...'一二三十口日田土王');
    await run(0.35);
  },
} satisfies Example;
