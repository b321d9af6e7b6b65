import { LevelOxlo42_SubSceneMgr } from '../base/boards/LevelOxlo42_SubSceneMgr.ts';
import { centre } from '../base/LevelJeftBase.ts';
import type { Board } from './pieces/Piece.ts';

declare global {
  interface GameEvents {
    subLevelChange: [from: string, to: string];
  }
}

/** The chain of a screw level: it tells of each change, starts the new board's clock, and lets the win wait. */
export class LevelOxlo42_veRuvArSceneMgr extends LevelOxlo42_SubSceneMgr {
  gotoSceneAnimation(): void {
    const [from, to] = [this.getPreScene()?.sceneName, this.getCurScene()!.sceneName];
    super.gotoSceneAnimation();
    if (from && from !== to) this.level.emit('subLevelChange', from, to);
  }
  /** The new board sleeps through the transition, or it would set itself up and use its time unseen. */
  tableSceneFn(): void {
    this.levelSceneMgr.destroyScene(this.getPreScene());
  }
  gotoSceneAnimation_finish(): void {
    const board = this.getCurScene()!;
    board.node.active = true;
    super.gotoSceneAnimation_finish();
    (board as Partial<Pick<Board, 'node' | 'getTimeMgr'>>).getTimeMgr?.()?.startTimer();
  }
  showLastSceneFinish(delay?: number): void {
    this.level.gameWin(centre, delay);
  }
}
