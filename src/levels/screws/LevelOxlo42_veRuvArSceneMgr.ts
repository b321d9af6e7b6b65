import { LevelOxlo42_SubSceneMgr } from '../base/boards/LevelOxlo42_SubSceneMgr.ts';
import { centre } from '../base/LevelJeftBase.ts';
import { LevelOxlo42_Parent_veRuvArGame002 } from './LevelOxlo42_Parent_veRuvArGame002.ts';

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
  gotoSceneAnimation_finish(): void {
    super.gotoSceneAnimation_finish();
    const board = this.getCurScene();
    if (board instanceof LevelOxlo42_Parent_veRuvArGame002) board.getTimeMgr()?.startTimer();
  }
  showLastSceneFinish(delay?: number): void {
    this.level.gameWin(centre, delay);
  }
}
