/*
 * Plays nine moves on board 2, awaiting each, and then taps the glass prop.
 */
import { enterBoard, makeMove } from '#levels/screws/player.ts';
import type { Example } from '../../../../tests/examples.ts';
import { tap } from '../../../../tests/player.ts';

export default {
  before: () => enterBoard(2),
  after: async () => {
    for (let move = 0; move < 9; move++) await makeMove();
    tap('btnBrokenGlass');
  },
} satisfies Example;
