/*
 * Reports the level's result to the host by events and leaves out the visible clock and the marks.
 * Both changes in initGame come after the parent's part, because the scene manager is made there.
 */
import { qel } from '#framework';
import { MiniGameConst } from '../../entry/MiniGameConst.ts';
import { centre } from '../LevelJeftBase.ts';
import { LevelOxlo42_DifficultySoars_emptySceneParent } from './LevelOxlo42_DifficultySoars_emptySceneParent.ts';

/** A level of boards that plays inside the host, without marks and without a clock to see. */
export class LevelOxlo42_DifficultySoars_emptySceneParentFS extends LevelOxlo42_DifficultySoars_emptySceneParent {
  initTopBar(): void {
    this.scheduleOnce(() => qel.LevelGameMgr.showTopBar({ level: this, gameData: null }), 0.12);
  }
  initGame(): void {
    super.initGame();
    this.changeSceneFinishCb();
    this.changeTopBarTimeNode();
  }
  changeSceneFinishCb(): void {
    // Takes the place of the hook that the scene manager set in its constructor, so the last board
    // emits the win directly.
    this.sceneMgr.levelSceneMgr.showLastSceneFinish = () => this.decide() && this.emit(MiniGameConst.Event.GameWin);
  }
  changeTopBarTimeNode(): void {
    Object.assign(this.timeLabelNode, { active: false, opacity: 0 });
  }

  gameFail(_position = centre, delay = 1): void {
    // The result is decided at once and just the event waits, 1 second by default.
    if (this.decide()) this.scheduleOnce(() => this.emit(MiniGameConst.Event.GameFail), delay);
  }
  showErrorSprite(): void {}
  showRightSprite(): void {}
}
