/*
 * Taps the words in sentence order, with the comma tapped after the first.
 */
import { tapPieces } from '#levels/kits/words/player.ts';
import type { Example } from '../../../tests/examples.ts';
import { tap } from '../../../tests/player.ts';

export default {
  after: async () => {
    await tapPieces('今晚');
    tap('comma');
    await tapPieces('我们', '在', '小屋里', '一起', '喝', '热汤');
  },
} satisfies Example;
