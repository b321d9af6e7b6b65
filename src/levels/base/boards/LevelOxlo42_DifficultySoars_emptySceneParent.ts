/*
 * Runs a level as a chain of separately loaded boards. At the start it asks for the transition,
 * builds the scene manager, hands that to two event listeners and begins loading the boards. From
 * then on the scene manager decides which board is current, and the level's own scene methods just
 * pass calls on to it.
 */
import { make, type Node } from '#engine';
import { LevelOxloBaseWrapper } from '../LevelOxloBaseWrapper.ts';
import { LevelOxlo_NaoDongSubLevelEventListener, LevelOxlo_TopicSceneEventListener } from './chainListeners.ts';
import { LevelOxlo_LevelTopicSceneMgr } from './LevelOxlo_LevelTopicSceneMgr.ts';
import { LevelOxlo_SubLevelInfoMgr } from './LevelOxlo_SubLevelInfoMgr.ts';
import { type BoardNames, LevelOxlo_SubLevelInfoMgrWrapper } from './LevelOxlo_SubLevelInfoMgrWrapper.ts';
import { LevelOxlo42_SubSceneMgr, type Transition } from './LevelOxlo42_SubSceneMgr.ts';
import { LevelOxlo42_veRuvAr_TableSceneAim, transitionPath } from './LevelOxlo42_veRuvAr_TableSceneAim.ts';

/** A level whose scene is an empty frame for its boards. The last one wins it; one that is lost begins anew. */
export class LevelOxlo42_DifficultySoars_emptySceneParent extends LevelOxloBaseWrapper {
  declare timeLabelNode: Node;
  /**
   * These are declared without a value because initGame fills them; until then their getters
   * return undefined.
   */
  declare sceneMgr: LevelOxlo42_SubSceneMgr;
  declare topicSceneEventListener: LevelOxlo_TopicSceneEventListener;
  declare NaoDongSubLevelEventListener: LevelOxlo_NaoDongSubLevelEventListener;
  readonly SubLevelPrefabMgr = new LevelOxlo_SubLevelInfoMgr(this);
  gotoSceneAnimationComp: Transition | null = null;
  /** A host may name others. */
  boardNames: BoardNames = { 1: 'LevelOxlo42_115_A', 2: 'LevelOxlo42_115_B' };

  initLevelData(): void {}
  getDefaultSubLevelPrefabNameList(): BoardNames {
    return this.boardNames;
  }
  getTableSceneAimPrefabPath(): string {
    return transitionPath;
  }

  /**
   * The order matters: both listeners take the scene manager when they are built, so initSceneMgr
   * has to run before them. A subclass that needs the manager must wait until this method has
   * returned.
   */
  initGame(): void {
    super.initGame();
    this.initGotoSceneAnimationComp();
    this.initLevelData();
    this.initSceneMgr();
    this.initTopicSceneEventListener();
    this.initLevelOxlo_SubLevelPrefabLoad();
    this.initLevelOxlo_NaoDongSubLevelEventListener();
  }
  onDestroy(): void {
    this.closePhysics();
  }

  initGotoSceneAnimationComp(): void {
    // The callback uses sceneMgr, which initGame makes after this call, so it relies on the prefab
    // arriving later than that.
    this.getBundleMgr().loadExRePrefab(this.getTableSceneAimPrefabPath(), prefab => {
      // Parked far to the side at x 9999; the scene manager moves it to the centre each time it is
      // played.
      const node = this.layer.addChild(make({ ...prefab.data, x: 9999 }));
      this.gotoSceneAnimationComp = node.getComponent(LevelOxlo42_veRuvAr_TableSceneAim)!;
      this.sceneMgr.setGotoSceneAnimationComp(this.gotoSceneAnimationComp);
    });
  }
  /** A family that changes its boards in a way of its own makes its manager here. */
  initSceneMgr(): void {
    this.sceneMgr = new LevelOxlo42_SubSceneMgr(this, new LevelOxlo_LevelTopicSceneMgr());
  }
  initTopicSceneEventListener(): void {
    this.topicSceneEventListener = new LevelOxlo_TopicSceneEventListener(this, this.sceneMgr);
    this.topicSceneEventListener.initMain();
  }
  initLevelOxlo_SubLevelPrefabLoad(): void {
    const names = this.getDefaultSubLevelPrefabNameList();
    new LevelOxlo_SubLevelInfoMgrWrapper(this, this.SubLevelPrefabMgr, names).startLoadSubLevelPrefab();
  }
  initLevelOxlo_NaoDongSubLevelEventListener(): void {
    this.NaoDongSubLevelEventListener = new LevelOxlo_NaoDongSubLevelEventListener(this, this.sceneMgr);
  }

  getSceneMgr(): LevelOxlo42_SubSceneMgr {
    return this.sceneMgr;
  }
  getTopicSceneEventListener(): LevelOxlo_TopicSceneEventListener {
    return this.topicSceneEventListener;
  }
  getNaoDongSubLevelEventListener(): LevelOxlo_NaoDongSubLevelEventListener {
    return this.NaoDongSubLevelEventListener;
  }
  getSubLevelPrefabMgr(): LevelOxlo_SubLevelInfoMgr {
    return this.SubLevelPrefabMgr;
  }
  /**
   * Null until the prefab has come. The scene manager holds a reference of its own, and that one
   * decides whether a transition is played, so changing this field alone has no effect on it.
   */
  getSceneAnimationComp(): Transition | null {
    return this.gotoSceneAnimationComp;
  }

  nextScene(): void {
    this.sceneMgr.nextScene();
  }
  refreshCurScene(): void {
    this.sceneMgr.refreshCurScene();
  }
  removeAllScene(): void {
    this.sceneMgr.removeAndDestroyAllScene();
  }
  /**
   * Tied to the board that is current now: the function runs once when that board is destroyed, be
   * it by a win or by a restart. With no current board it is dropped.
   */
  pushDestroyBeforeFn(fn: () => void): void {
    this.sceneMgr.getCurScene()?.pushDestroyBeforeFn(fn);
  }
  /** Only the chain ends this level. */
  check_win(): void {}
}
