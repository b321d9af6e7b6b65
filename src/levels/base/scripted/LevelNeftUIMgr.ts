/*
 * Hands block and result calls on to the level; a delay left out stays undefined, but is 0 for a
 * win.
 */
import type { LevelJeftBase } from '../LevelJeftBase.ts';

/** Ends a level for its script, in the level's own way. */
export class LevelNeftUIMgr {
  readonly level: LevelJeftBase;

  constructor(level: LevelJeftBase) {
    this.level = level;
  }

  showBlockNode(): void {
    this.level.showBlockNode();
  }
  hideBlockNode(delay?: number): void {
    this.level.hideBlockNode(delay);
  }
  /**
   * The block has to be up before its removal is asked for.
   */
  showView(delay?: number): void {
    this.showBlockNode();
    this.hideBlockNode(delay);
  }
  showWinView(delay = 0): void {
    this.level.showWinView(delay);
  }
  showFailView(delay?: number): void {
    this.level.showFailView(delay);
  }
}
