/*
 * Runs one plot from its first scene to its end. `onQStart` builds the tips, sound, guide and
 * curtain helpers around the level, then enters scene 0. An answer passes from `showRightCircle`
 * through its spoken line to `oneAnswerClickCb`; when the ctrl finds the scene full,
 * `oneSceneFullCb` moves on behind the curtain or finishes the plot. The endings share `takeExit`,
 * whose `isOver` flag lets just one of them through and makes later answers count for nothing.
 */
import { type Node, scenes } from '#engine';
import { Log, qel, ScenePlotConst, type ScenePlotRow } from '#framework';
import { reportActivity } from '../../reportActivity.ts';
import type { CardFace, Done } from './configs.ts';
import { StoryPlotActing } from './StoryPlotActing.ts';
import { SceneID } from './StoryPlotConst.ts';
import { StoryPlotCrossSceneCtrl } from './StoryPlotCrossSceneCtrl.ts';
import { StoryPlotCtrl } from './StoryPlotCtrl.ts';
import { StoryPlotGuideCtr } from './StoryPlotGuideCtr.ts';
import { StoryPlotSoundCtrl } from './StoryPlotSoundCtrl.ts';
import { StoryPlotTipsCtr } from './StoryPlotTipsCtr.ts';

/** The prologue begins before the game is ready. */
export const whenGameIsReady = (done: Done): void => {
  // `done` runs before this returns when the game is ready, and otherwise later, so callers can't
  // rely on either order.
  if (qel.GameInitEventMgr.isGameReady()) done();
  else qel.LoadingMgr.requireListenerSdkFinish(done);
};

/**
 * Switches every sibling off, so the children of one parent must be alternatives to each other.
 * The node must have a parent.
 */
export const showOnly = (shown: Node): void => {
  for (const node of shown.parent!.children) node.active = node === shown;
};

type Clue = [name: string, icon: string, area: Node, step: Done];

/** Runs a plot: from answer to answer and from scene to scene, until the win, the skip or the way back ends it. */
export class StoryPlotGamePlayBase extends StoryPlotActing {
  readonly ctrl = StoryPlotCtrl.getInstance();
  tipsCtrl!: StoryPlotTipsCtr;
  guideCtrl!: StoryPlotGuideCtr;
  crossSceneCtrl!: StoryPlotCrossSceneCtrl;
  sceneInfo!: ScenePlotRow;
  /** False where the back button only opens something over the plot. */
  isBackAnExit = true;
  /**
   * A scene's id is its index here, so the order of the children under `sceneLayer` decides the
   * order of play.
   */
  #scenes: Node[] = [];
  #forbidden: number[] = [];

  // What a plot fills in.

  initScene1?(): void;
  initScene2?(): void;
  initScene3?(): void;
  initScene4?(): void;
  initScene5?(): void;
  initScene6?(): void;
  initScene7?(): void;
  initScene8?(): void;
  onQStartFinish?(): void;
  playSoundRight?(): void;
  finishedSceneCb?(scene: number): void;
  showWin?(): void;
  showFail?(): void;
  initBackBtnCall(): void {
    Log.error('需要自定义退出关卡功能');
  }
  btnFinishPlotCall(): void {
    this.crossSceneCtrl.showCrossSceneAnim(0.5, () => this.gotoHall());
  }

  onQStart(): void {
    const { ctrl, dd, level } = this;
    this.tipsCtrl = new StoryPlotTipsCtr(dd.pnlLayer);
    this.soundCtrl = new StoryPlotSoundCtrl(level, this);
    this.#scenes = dd.sceneLayer.children.filter(node => node.name.includes('scene'));
    this.sceneInfo = ScenePlotConst[scenes.current as keyof typeof ScenePlotConst];
    ctrl.initLevelData(level, this);
    this.guideCtrl = new StoryPlotGuideCtr(level.createGuideCfg(), this);
    this.crossSceneCtrl = new StoryPlotCrossSceneCtrl(level, dd.maxTopLayer);
    // Comes after the helpers are built, because entering the scene calls `initScene1`, which may
    // already use them.
    this.updateSceneState(SceneID.S1);
    this.hideBlockInPutView();
    this.hideSayBlockView();
    const music = ctrl.getBgAudioName();
    if (music) this.playBgMusic(music);
    this.#initButtons();
    this.onQStartFinish?.();
  }
  onDestroy(): void {
    this.soundCtrl?.stopAllAudio();
  }

  #initButtons(): void {
    const { btnBack, btnTips, btnFinishPlot } = this.dd;
    // A row that doesn't set `isShwoBack` shows the button. With false it still shows if
    // `isOpenStroyPlotToOfficeView()` holds.
    btnBack.active = (this.sceneInfo.isShwoBack ?? true) || this.ctrl.isOpenStroyPlotToOfficeView();
    this.onClick(btnBack, () => {
      // As an exit, the button works once and ends the plot. Otherwise it can be pressed again and
      // again until something else has ended it.
      if (this.isBackAnExit ? this.takeExit() : !this.isOver) this.initBackBtnCall();
    });
    this.onClick(btnFinishPlot, () => this.takeExit() && this.btnFinishPlotCall());
    this.onClick(btnTips, () => {
      this.tipsCtrl.showTipsPnl();
      reportActivity('100002', 'click');
    });
  }

  /** A card with one of the plot's own pictures. */
  cardFace(itemName: string, icon: string): CardFace {
    const { bundle, path } = this.sceneInfo.iconInfo;
    return { itemName, itemIcon: path + icon, bundleName: bundle };
  }
  /** Each clue has a card, and an area whose tap begins its step. */
  layOutClues(cards: Node, clues: Clue[]): void {
    showOnly(cards);
    // Cards and clues are matched by position: the third clue gets the third child of `cards`.
    for (const [i, [name, icon, touchBoxItem, step]] of clues.entries()) {
      // `call` hands the game play to the step as `this`, so a plot can list its methods unbound.
      const successCb = () => step.call(this);
      this.initTouchItemAll({ ...this.cardFace(name, icon), iconItem: cards.children[i], touchBoxItem, successCb });
    }
  }
  revealClue(cards: Node, index: number): void {
    this.showOrHideIconLayerItem(true, cards, index);
    this.playSoundEffect('clue');
  }

  // Answers: each counts when its line has ended.

  autoShowRightCircle(key: string, done?: Done): void {
    // An answer already collected is passed over whole: no sound, no line, and `done` isn't
    // called.
    if (!this.ctrl.isExistAnswerInCollect(key)) this.showRightCircle(key, done);
  }
  showRightCircle(key: string, done?: Done): void {
    // Read now and kept, because the callback runs when the line has ended and must credit the
    // scene the answer was given in.
    const scene = this.ctrl.getCurrSceneID();
    this.playSoundRight?.();
    this.ctrl.sayByAnswerkey(scene, key, () => this.oneAnswerClickCb(scene, key, done));
  }
  oneAnswerClickCb(scene: number, key: string, done?: Done): void {
    if (!this.isOver) this.ctrl.requireFinishedAnswer(scene, key, done, () => this.oneSceneFullCb(scene));
  }

  // Scenes.

  /** After these the plot's own code moves on. */
  setForbiddenSceneIDs(ids: number[]): void {
    this.#forbidden = ids;
  }
  oneSceneFullCb(scene: number): void {
    this.finishedSceneCb?.(scene);
    this.showBlockInPutView();
    // Ids start at 0: of two scenes, scene 0 gives 1 >= 2 and goes on, scene 1 gives 2 >= 2 and
    // finishes. This is tested first, so forbidding the last scene doesn't hold back the win.
    // After another forbidden scene the touch block stays up until the plot's own code lifts it,
    // for instance through `changeNextScene`.
    if (scene + 1 >= this.#scenes.length) this.finishePlotCb();
    else if (!this.#forbidden.includes(scene)) this.changeNextScene(scene);
  }
  changeSceneDt(scene: number): number {
    // Waits 0.1 s after scene 0, 1 s after scene 1 and 2 s after any later one.
    return [0.1, 1][scene] ?? 2;
  }
  changeNextScene(scene: number, delay = this.changeSceneDt(scene)): void {
    this.later(delay, () => {
      this.hideBlockInPutView();
      this.crossSceneCtrl.showCrossSceneAnim(1.2, () => {
        // Swapped in the curtain's callback, so that the change of scene happens out of sight.
        this.updateSceneState(scene + 1);
        this.crossSceneCtrl.hideCrossSceneAnim(0.5, 0.2);
      });
    });
  }
  updateSceneState(scene: number): void {
    showOnly(this.#scenes[scene]);
    this.ctrl.setCurrSceneID(scene);
    this.enterNewSceneAfterCb(scene);
  }
  enterNewSceneAfterCb(scene: number): void {
    // Ids count from 0 but the hooks from 1, so id 0 runs `initScene1`. The cast merely gives the
    // computed name a type; a hook that the plot doesn't define is skipped.
    this[`initScene${scene + 1}` as 'initScene1']?.();
  }

  // The end.

  /** True for the first of win, failure, skip and back. */
  takeExit(): boolean {
    if (this.isOver) return false;
    this.isOver = true;
    this.showBlockInPutView();
    return true;
  }
  finishePlotCb(): void {
    // The last scene can be reported full more than once; the win is shown for the first report,
    // and not at all after another exit.
    if (!this.takeExit()) return;
    Log.log('=== 完成剧情 ===');
    this.showWin?.();
  }
  gotoHall(): void {
    whenGameIsReady(() => qel.LoadingMgr.loadResourceToHall(() => qel.SceneMgr.loadHallScene(), false));
  }
}
