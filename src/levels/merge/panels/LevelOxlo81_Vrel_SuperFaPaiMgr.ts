/*
 * Keeps the count of super deals and closes the mode when it runs out. The opening event sets the
 * count to ten and each start takes one off, so the tenth reaches 0. The count is stored before
 * the change is emitted, so a listener reading curCount finds the new value.
 */
import { LOEventName } from '../../entry/LevelOutside_Const.ts';
import { GameEvent } from '../board/events.ts';
import type { LevelOxlo81_Vrel_subParent as Board } from '../board/LevelOxlo81_Vrel_subParent.ts';

const watchVideoGetCount = 10;

/** The super deal: once the host grants it, ten deals are all of one number. */
export class LevelOxlo81_Vrel_SuperFaPaiMgr {
  curCount = 0;
  readonly #board: Board;

  constructor(board: Board) {
    this.#board = board;
    board.eventOn(LOEventName.LevelSupplementing, () => board.game.openSuperFaPaiMode());
    board.eventOn(GameEvent.OpenSuperFaPaiMode, () => this.setCurCountAndEmitEvent(watchVideoGetCount));
    board.eventOn(GameEvent.SuperFaPaiStart, () => {
      this.setCurCountAndEmitEvent(this.curCount - 1);
      if (!this.curCount) board.game.closeSuperFaPaiMode();
    });
  }

  getSuperFaPaiLv(): number {
    return this.#board.manjiLvNum - 7;
  }
  setCurCountAndEmitEvent(count: number): void {
    const before = this.curCount;
    this.curCount = count;
    this.#board.emit(GameEvent.ChangeCurCount, count, before);
  }
}
