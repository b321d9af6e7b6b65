/*
 * Traces the cells of the built-in idioms except the first, which stays unfound.
 */
import { idioms } from '#levels/kits/words/builtIn.ts';
import { cellsOf, traceOver } from '#levels/kits/words/player.ts';
import type { Example } from '../../../tests/examples.ts';

export default {
  after: () => {
    for (const idiom of idioms.slice(1)) traceOver(cellsOf(idiom)!);
  },
} satisfies Example;
