/*
 * Puts a chain of boards on show by filling the two hooks that the chain leaves empty: how a
 * change looks and what follows the last board. The chain picks the current board and then calls
 * back here, where the old board is destroyed and the new one woken. A change ends in
 * gotoSceneAnimation_finish, either when the transition is done or at once.
 */
import type { Node } from '#engine';
import { centre } from '../LevelJeftBase.ts';
import type { LevelOxloBaseWrapper } from '../LevelOxloBaseWrapper.ts';
import type { LevelOxlo_LevelTopicSceneBase as Board } from './LevelOxlo_LevelTopicSceneBase.ts';
import type { LevelOxlo_LevelTopicSceneMgr } from './LevelOxlo_LevelTopicSceneMgr.ts';

/** What is seen between two boards. */
export interface Transition {
  node: Node;
  play(done: () => void): void;
}

/** Shows a level's chain of boards: the first at once, the others behind a transition, and then the win. */
export class LevelOxlo42_SubSceneMgr {
  readonly level: LevelOxloBaseWrapper;
  readonly levelSceneMgr: LevelOxlo_LevelTopicSceneMgr;
  /** Until another takes its place. */
  startSceneComp: Board | null = null;
  isShowStartScene = false;
  gotoSceneAnimationComp: Transition | null = null;

  constructor(level: LevelOxloBaseWrapper, chain: LevelOxlo_LevelTopicSceneMgr) {
    this.level = level;
    this.levelSceneMgr = chain;
    chain.gotoSceneAnimation = () => this.gotoSceneAnimation();
    chain.showLastSceneFinish = delay => this.showLastSceneFinish(delay);
  }

  addScene(name: string, board: Board): void {
    // The chain copies the board's node here, before the level is set on it. That is why
    // refreshCurScene hands the level to each fresh copy itself.
    this.levelSceneMgr.addScene(name, board);
    board.level = this.level;
  }
  initStartScene(board: Board): void {
    // The name must be set before showScene, since a board whose name differs from it hands over
    // to its successor instead of showing itself.
    this.levelSceneMgr.curSceneName = board.sceneName;
    this.startSceneComp = this.levelSceneMgr.curSceneComp = board;
    this.isShowStartScene = true;
    this.levelSceneMgr.showScene();
  }
  removeAndDestroyAllScene(): void {
    // Destroying comes first because it walks the map that the next call empties.
    this.levelSceneMgr.destroyAllScene();
    this.levelSceneMgr.removeAllScene();
  }

  setGotoSceneAnimationComp(transition: Transition): void {
    this.gotoSceneAnimationComp = transition;
  }
  getGotoSceneAnimationComp = () => this.gotoSceneAnimationComp;

  /** A board that begins anew is swapped at once; so is any, while the transition has not come yet. */
  gotoSceneAnimation(): void {
    // The first board has nothing to replace, so the flag is used up here and neither transition
    // nor swap takes place.
    if (this.isShowStartScene) {
      this.isShowStartScene = false;
      return;
    }
    this.startSceneComp = null;
    const previous = this.getPreScene();
    // After a restart the previous board is null, so no transition is chosen. Going from board A
    // to board B the names differ, and it plays if it has loaded.
    const transition = previous && previous.sceneName !== this.getCurScene()?.sceneName && this.gotoSceneAnimationComp;
    if (transition) {
      Object.assign(transition.node, { active: true, opacity: 255, position: centre });
      transition.play(() => this.gotoSceneAnimation_finish());
    }
    // The transition is already on show when the old board goes. Without one, the new board's
    // opacity goes to 0 and back to 255 within this call.
    this.tableSceneFn();
    if (!transition) this.gotoSceneAnimation_finish();
  }
  /** The old board ends; the new one wakes, still unseen. */
  tableSceneFn(): void {
    this.levelSceneMgr.destroyScene(this.getPreScene());
    Object.assign(this.getCurScene()!.node, { opacity: 0, active: true });
  }
  gotoSceneAnimation_finish(): void {
    if (this.gotoSceneAnimationComp) this.gotoSceneAnimationComp.node.opacity = 0;
    this.getCurScene()!.node.opacity = 255;
  }
  showLastSceneFinish(_delay?: number): void {
    this.level.gameWin(centre, 0);
  }

  getPreScene = () => this.levelSceneMgr.getPreScene();
  getCurScene = () => this.levelSceneMgr.getCurScene();
  getSceneCount = () => this.levelSceneMgr.getSceneCount();
  nextScene(): void {
    // The current board names its successor and asks the chain to show it; the chain then calls
    // gotoSceneAnimation. A board without a successor leads to showLastSceneFinish.
    this.getCurScene()?.nextScene();
  }
  refreshCurScene(): void {
    this.levelSceneMgr.refreshCurScene();
  }
}
