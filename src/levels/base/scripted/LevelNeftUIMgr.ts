import { LOEventName } from '../../entry/LevelOutside_Const.ts';
import { highestZ } from '../../mixins/nodes/highestZ.ts';
import type { LevelJeftBase } from '../LevelJeftBase.ts';

/** Ends a level that plays outside the host: hands off for a while, and then the result. */
export class LevelNeftUIMgr {
  readonly level: LevelJeftBase;
  #hasResult = false;

  constructor(level: LevelJeftBase) {
    this.level = level;
  }

  /** In place of the blocker before. */
  showBlockNode(): void {
    this.level.close_BlockInput();
    this.level.add_BlockInput(this.level.level_mainLayer).zIndex = highestZ;
  }
  hideBlockNode(delay = 0): void {
    this.level.scheduleOnce(() => this.level.close_BlockInput(), delay);
  }
  showView(delay?: number): void {
    this.showBlockNode();
    this.hideBlockNode(delay);
  }

  showWinView(delay = 0): void {
    this.#end(delay, () => this.level.winOverEvent(0));
  }
  showFailView(delay = 3.5): void {
    this.#end(delay, () => this.level.emit(LOEventName.LevelGameFail));
  }
  /** The first result of a play is its only one. */
  #end(delay: number, report: () => void): void {
    if (this.#hasResult) return;
    this.#hasResult = true;
    this.showView(delay);
    this.level.setGameFinish(true);
    this.level.scheduleOnce(report, delay);
  }
}
