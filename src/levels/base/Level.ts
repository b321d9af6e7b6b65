/*
 * Gives levels their common life cycle. onMade files the class's pictures and texts and wraps its
 * load and destroy hooks, so that events, panels, top bar and screen recording are handled around
 * whatever a subclass does. During play, lose and win move playedResultType away from 'Playing',
 * which closes the result, and on destruction the counts of losses and wins go out on the loop's
 * events. The picture captured at 'onReady' is kept for the victory panel.
 */
import { animate, assets, guarded, loop, Node, type Point, Sprite, to } from '#engine';
import { Skeleton } from '#engine/skeleton';
import {
  AccelerometerUtil,
  AudioName,
  ClipPlayer,
  Log,
  PrefabInfo,
  type PrefabRow,
  qel,
  ResRequirer,
  ResUtils,
  ViewInfo,
  WEvent,
} from '#framework';
import { CaptureLemb } from '#host';
import { type LevelTexts, noTip, TextData } from '../entry/TextData.ts';
import { LevelEventListener } from './LevelEventListener.ts';

/**
 * The value and the type share a name, so one import serves for both.
 */
export const LevelPlayedResultType = { Playing: 'Playing', Win: 'Win', Lose: 'Lose' } as const;
export type LevelPlayedResultType = keyof typeof LevelPlayedResultType;

/** On the root of every level: it announces the level's coming and going, records it, and knows its result. */
export class Level extends ResRequirer {
  static readonly EventOverGame = 'Level.EventOverGame';
  /** A level's own pictures and words; they are filed under its name when it is made. */
  static resUtils?: Record<string, string>;
  static textData?: Partial<LevelTexts>;

  levelIndex = 0;
  playedResultType: LevelPlayedResultType = 'Playing';
  gameOver = false;
  /** While true, play goes on after a loss. */
  hasMoreOpportunitiesPlay = true;
  /**
   * Can pass 1, since a loss that leaves chances keeps the level playing; winTime can't while the
   * result stays closed.
   */
  loseTime = 0;
  winTime = 0;
  default_zIndex = 9;
  error_or_right_zIndex = 4;
  game_panel_zIndex = 5;
  class_panel_zIndex = 8;
  $gameOnePanelNode: Node | null = null;
  $classOnePanelNode: Node | null = null;
  captureSpr: Sprite | null = null;
  topBarType: number | null = null;
  topBarBottomType: string | null = null;
  /** The bar of a level that plays outside the host. */
  topBar: { node: Node } | null = null;
  /**
   * Settled once by markUsedLevelRecordVideo. Only 'own' gives the level the right to stop the
   * recording when it is destroyed.
   */
  #recording: 'undecided' | 'own' | 'none' = 'undecided';

  onMade(): void {
    // Read through the constructor, so the statics of the actual subclass are found.
    const { resUtils, textData } = this.constructor as typeof Level;
    const name = this.className;
    // The level's own entries win over those already filed under the same key.
    if (resUtils) ResUtils[name] = { ...ResUtils[name], ...resUtils };
    // Later spreads win: blanks first, then what is already filed, then the level's own. A class
    // that gives only `win` still ends up with a tips list.
    if (textData) TextData[name] = { win: '', over: '', share: '', tips: [noTip], ...TextData[name], ...textData };
    // Runs before the hooks are picked up below, so a hook that ctorUser replaces is wrapped too.
    this.ctorUser();
    // around whatever hooks the class ends up with, so that none of them has to call its base
    const { onLoad, onDestroy } = this;
    this.onLoad = () => {
      // Old content is asked to clear out before the new level announces itself and builds its
      // panels.
      qel.EventLemb.emit(WEvent.LevelContentRequireClearLevelContent);
      qel.EventLemb.emit(WEvent.LevelEnter);
      guarded('onLoadUser: ', () => this.onLoadUser());
      // a level that fails to load still gets its bar, and with it the way out
      guarded(`${name}.onLoad`, () => onLoad.call(this));
      this.initTopBar();
      // Comes after onLoad, so a subclass can still settle there whether it wants a recording.
      this.markUsedLevelRecordVideo();
    };
    this.onDestroy = () => {
      qel.EventLemb.emit(WEvent.LevelExit);
      this.markStopLevelRecordVideo();
      // The captured sprite may never have been handed to the victory panel, so the level gets rid
      // of it.
      this.captureSpr?.node.destroy();
      onDestroy.call(this);
      guarded('onDestroyUser: ', () => this.onDestroyUser());
      // The sensor is switched off only if this level has it on.
      if (this.#isTilting) this.setAccelerometerEnabled(false);
    };
  }
  /**
   * Empty hooks for subclasses. onLoad and onDestroy are called from the wrappers in onMade, so
   * overriding them loses none of the shared work.
   */
  ctorUser(): void {}
  onLoad(): void {}
  onDestroy(): void {}
  load_all_prefab(): void {}
  resumeMusicAndEffectVolume(): void {}
  showTestEvent(): void {}

  /**
   * The panels exist before load_all_prefab, so prefabs can be put into them. The level's own
   * onLoad runs only after all of this.
   */
  onLoadUser(): void {
    this.levelIndex = qel.LevelLemb.getCurChapterCurrentLevel();
    Log.log('开始关卡: ', this.levelIndex);
    this.handleEventOn();
    this.initPanel();
    this.load_all_prefab();
    this.__initDragonBonesAssetsInfo();
    this.__initMp3AssetsInfo();
    qel.CommentLemb.tryShowCommentView();
  }
  onDestroyUser(): void {
    // Sent even if the level is left undecided; the payload then has no winTime.
    this.emitEventOverGame();
    this.resumeMusicAndEffectVolume();
  }
  start(): void {
    super.start();
    this.audioManager.Instance.playMusicWX(AudioName.bg);
    this.scheduleOnce(() => qel.DebugAutoTestLevelLemb.requireAutoNextLevel(), 0.5);
    this.__addExtComponent();
  }
  __addExtComponent(): void {
    this.node.addComponent(LevelEventListener);
  }
  handleEventOn(): void {
    this.node.on('onReady', () =>
      new CaptureLemb().capture(picture => {
        // If 'onReady' comes again, the earlier picture goes before the new one takes its place.
        this.captureSpr?.node.destroy();
        this.captureSpr = picture;
        this.showTestEvent();
      }),
    );
  }
  initPanel(): void {
    // The size is copied from the root at this moment; a later change of the root doesn't reach
    // the panels through this code. With the default values the class panel lies above the game
    // panel, 8 against 5.
    const add = (name: string, zIndex: number) => {
      const panel = new Node(name);
      panel.setSize(this.node.width, this.node.height);
      panel.zIndex = zIndex;
      this.node.addChild(panel);
      return panel;
    };
    this.$gameOnePanelNode = add('$gameOnePanelNode', this.game_panel_zIndex);
    this.$classOnePanelNode = add('$classOnePanelNode', this.class_panel_zIndex);
  }

  /**
   * Files the assets under the class name, the same key as for the sounds below. Only skeletons
   * already under the node at load are seen; those added later are not.
   */
  __initDragonBonesAssetsInfo(): void {
    for (const { skeleton } of this.node.getComponentsInChildren(Skeleton))
      if (skeleton) qel.LevelAssetsReleaseLemb.pushAssetsProxy(this.className, skeleton);
  }
  __initMp3AssetsInfo(): void {
    // A level without a ClipPlayer gives an empty list.
    for (const clip of this.getComponent(ClipPlayer)?.audiosClip ?? [])
      qel.LevelAssetsReleaseLemb.pushAssetsProxy(this.className, clip);
  }

  isNeedUsingLevelRecordVideo(): boolean {
    return true;
  }
  /** A recording that somebody else began is theirs to end. */
  markUsedLevelRecordVideo(): void {
    if (this.#recording !== 'undecided') return;
    // Set before the tests, so that each early return leaves the level without a claim to the
    // recording.
    this.#recording = 'none';
    if (!this.isNeedUsingLevelRecordVideo()) return Log.warn('Level >>> 不开启关卡内录屏');
    if (qel.RecordScreenLemb.isRecordVideoStarting())
      return Log.log('Level >>> 外部已开启录屏，关卡内不再开启, 同样也不关闭外部录屏');
    this.#recording = 'own';
    qel.RecordScreenLemb.startRecordVideo();
    Log.log('Level >>> 开启关卡内录屏');
  }
  markStopLevelRecordVideo(): void {
    if (this.#recording !== 'own') return;
    qel.RecordScreenLemb.stopRecordVideo();
    // Leaving also drops the offer to share what was recorded.
    qel.RecordScreenLemb.cancelShareRecordVideo();
    Log.log('Level >>> 关闭关卡内录屏, 外部开启的不关闭');
  }

  setTopBarType(type: number): void {
    this.topBarType = type;
  }
  setTopBarBottomType(type: string): void {
    this.topBarBottomType = type;
  }
  /**
   * Without a type the key is LevelTopBarDefault, with type 2 it is LevelTopBar2. The result is
   * undefined if there is no such row.
   */
  get #topBarRow(): PrefabRow | undefined {
    return (PrefabInfo as Record<string, PrefabRow>)[`LevelTopBar${this.topBarType ?? 'Default'}`];
  }
  /** A hosted level asks `qel.LevelGameMgr` for its bar instead. */
  initTopBar(): void {
    const prefaberInfo = this.#topBarRow;
    // A bar whose bundle isn't among the known ones is skipped silently.
    if (prefaberInfo && prefaberInfo.bundleName in assets.bundles)
      qel.PrefabShowLemb.show({ prefaberInfo, parent: this.node, args: [this.topBarBottomType] });
  }
  hideTopbar(): void {
    // Looks the row up afresh, so the type must be the same as when the bar was shown.
    qel.PrefabShowLemb.destroy(this.#topBarRow);
  }
  checkShowLoseLabel(): void {
    if (qel.LevelOrderManager.getCurrentStartType() !== 1 || !this.topBar) return;
    qel.PrefabShowLemb.show({
      prefaberInfo: PrefabInfo.LevelLoseTipsPrefaber,
      parent: this.topBar.node,
      args: [LevelPlayedResultType.Lose, this.levelIndex],
      offset: { x: 0, y: -290 },
    });
  }

  /** The results of a level outside the host; a hosted one reports `GameFail` or `GameWin`. */
  lose(showDelay = 1.15): void {
    // Once the result is closed, further calls only stop the recording. With chances left the
    // state stays 'Playing': two losses and then a win give loseTime 2 and winTime 1.
    if (this.playedResultType === 'Playing') {
      this.loseTime++;
      reportEnd(false);
      // Read at the moment of the loss, so a level can withdraw the chances during play and make
      // the next loss final.
      this.gameOver = !this.hasMoreOpportunitiesPlay;
      if (this.gameOver) {
        this.playedResultType = 'Lose';
        qel.PopupLemb.showView(ViewInfo.FailPlate, { showDelay });
      } else this.checkShowLoseLabel();
      qel.EventLemb.emit(WEvent.GameLose);
    }
    // Outside the test on purpose of the flow: a loss that leaves chances ends the recording as
    // well, whoever began it.
    qel.RecordScreenLemb.stopRecordVideo();
  }
  win(showDelay = 1.15): void {
    if (this.playedResultType === 'Playing') {
      // Closed before anything is emitted, so a listener that calls win or lose in response
      // changes no count and opens no second panel.
      this.playedResultType = 'Win';
      this.gameOver = true;
      this.winTime++;
      qel.EventLemb.emit(WEvent.LevelGameWin);
      this.audioManager.Instance.playEffectWX('win');
      qel.PopupLemb.showView(ViewInfo.UserVictoryPlate, { showDelay, captureSpr: this.captureSpr });
      reportEnd(true);
    }
    qel.RecordScreenLemb.stopRecordVideo();
  }
  emitEventOverGame(): void {
    const { levelIndex, loseTime, winTime } = this;
    // Spreading a 0 adds nothing, so zero counts are left out: two losses without a win at level 7
    // give levelIndex 7 and loseTime 2, with no winTime key.
    loop.events.emit(Level.EventOverGame, { levelIndex, ...(loseTime && { loseTime }), ...(winTime && { winTime }) });
  }

  showErrorSprite(position: Point, scale = 0.5, parent = this.node, delay = 0.08, done?: () => void): void {
    this.audioManager.Instance.playEffectWX('lose');
    this.#mark('errorSprite', position, scale, parent, mark =>
      animate(mark, delay, () => {
        // The callback runs while the mark still exists. It isn't called at all if the picture
        // fails to load or the parent is gone by then.
        done?.();
        mark.destroy();
      }),
    );
  }
  showRightSprite(position: Point, scale = 0.5, parent = this.node): void {
    // Stands for 0.4 seconds, fades for 0.08 and is then removed.
    this.#mark('rightSprite', position, scale, parent, mark =>
      animate(mark, 0.4, to(0.08, { opacity: 0 }), () => mark.destroy()),
    );
  }
  #mark(name: string, position: Point, scale: number, parent: Node, shown: (mark: Node) => void): void {
    assets.load(`resources/levels/${name}`, 'frame', (_, frame) => {
      // The load may answer after the parent was destroyed, and then there is nowhere to put the
      // mark.
      if (!frame || !parent.isValid) return;
      const mark = Object.assign(new Node(name), { position, scale, zIndex: this.error_or_right_zIndex });
      mark.addComponent(Sprite, { frame });
      parent.addChild(mark);
      shown(mark);
    });
  }

  #isTilting = false;
  setAccelerometerEnabled(on: boolean): void {
    this.#isTilting = on;
    // Unsubscribed first in either case, so switching on twice doesn't deliver each reading twice.
    loop.events.off(AccelerometerUtil.EventUpdate, this.onAccelerometerChange, this);
    if (!on) return AccelerometerUtil.disabled();
    loop.events.on(AccelerometerUtil.EventUpdate, this.onAccelerometerChange, this);
    AccelerometerUtil.enabled();
  }
  /** For levels that are steered by tilting. */
  onAccelerometerChange({ x, y, z }: Point & { z: number }): void {
    Log.log(x, y, z);
    // Reduces each axis to a direction: 0.7 gives 1, -0.6 gives -1, and 0.5 still counts as level
    // and gives 0.
    Log.log([x, y, z].map(axis => (Math.abs(axis) > 0.5 ? Math.sign(axis) : 0)));
  }
}

/**
 * Takes level and game from LevelLemb when the result falls, not from the levelIndex noted at
 * load.
 */
const reportEnd = (isWin: boolean): void =>
  qel.RecorderLemb.reportEndStage({ isWin, level: qel.LevelLemb.getCurLevel(), gameId: qel.LevelLemb.getCurGameId() });
