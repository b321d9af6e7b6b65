import { enterBoard, freeScrews, makeMove, tapScrew } from '#levels/screws/player.ts';
import type { Example } from '../../tests/examples.ts';

/** A full box is about to leave, and the next screw is on its way. */
export default {
  after: async () => {
    const board = await enterBoard(7);
    while (!board.lastRevemoItemBox && !board.touchMgr.gameFail) await makeMove();
    tapScrew(freeScrews()[0]);
  },
} satisfies Example;
