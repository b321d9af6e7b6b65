/*
 * Builds and connects the managers of a level with several scenes, and is the point through which
 * they reach one another. Backgrounds are collected on load; `onReady` then makes the managers
 * and, after them, shows the first scene. An answer goes from `showRightCircle` through its
 * circle, strip and voice to the count, and the answer manager reports back by callbacks that are
 * relayed to the script. The script decides what a full strip leads to. Data such as answers,
 * lines and scene count must be set before `initMgr` reads it.
 */
import type { Node } from '#engine';
import { LabelUtils, Log, MathUtils, UserUtils } from '#framework';
import { LevelQEL30ZhaoCha_TimeMgr } from '../../base/clocks/LevelQEL30ZhaoCha_TimeMgr.ts';
import { PictureLevel } from '../../base/picture/PictureLevel.ts';
import { MapDir } from '../../base/picture/PictureWindow.ts';
import { widestWindow } from '../../base/picture/places.ts';
import { LevelQEL30MoreSZhaoChaV3_SayCfgMgr as SayCfgMgr } from '../../base/voices/LevelQEL30MoreSZhaoChaV3_SayCfgMgr.ts';
import type {
  LevelQEL30MoreSZhaoChaV3_SayParent_Parent as SayParent,
  ScriptedLines,
} from '../../base/voices/LevelQEL30MoreSZhaoChaV3_SayParent_Parent.ts';
import { LevelQELZC_SoundMgr } from '../../base/voices/LevelQELZC_SoundMgr.ts';
import type { SayId, SayRow } from '../../base/voices/sayRows.ts';
import { LOEventName } from '../../entry/LevelOutside_Const.ts';
import type { AnswerRecord, Answers } from './LevelQEL30MoreSZhaoChaV3_DaAn.ts';
import {
  type AtScene,
  LevelQEL30MoreSZhaoChaV3_DaAnMgr as DaAnMgr,
  type Scored,
} from './LevelQEL30MoreSZhaoChaV3_DaAnMgr.ts';
import { LevelQEL30MoreSZhaoChaV3_MapMgr as MapMgr } from './LevelQEL30MoreSZhaoChaV3_MapMgr.ts';
import type { LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent as SceneScript } from './LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent.ts';
import { LevelQEL30MoreSZhaoChaV3_MSceneMgr as MSceneMgr } from './LevelQEL30MoreSZhaoChaV3_MSceneMgr.ts';
import { LevelQEL30MoreSZhaoChaV3_PopupViewMgr as PopupViewMgr } from './LevelQEL30MoreSZhaoChaV3_PopupViewMgr.ts';

/**
 * A level of scenes, each with its strip of answers to find, against one clock. A level sets its data in
 * `initDataMember` and adds its script and voices in `initMgr`.
 */
export class LevelQEL30MoreSZhaoChaV3_Parent extends PictureLevel<MapMgr, LevelQEL30ZhaoCha_TimeMgr> {
  declare beiJinScaleNode: Node;
  declare answerLayer: Node;
  declare daAnRight: Node;
  declare bar1: Node;
  declare blackView: Node;
  declare mengban: Node;
  declare blackFailView: Node;
  declare popupNormalView: Node;
  declare timeLabelNode: Node;
  declare title: Node;
  declare bubble?: Node;
  declare testNextBtn?: Node;

  _gameConfig: PictureLevel['_gameConfig'] & { sceneCount: number } = {
    mapBg: { minScale: 0.25, maxScale: 1, mapDir: MapDir.Horizozntal },
    timeCfg: { init: 180, video: 60 },
    sceneCount: 3,
  };
  _daAnCfg: Answers = [{}, {}, {}, {}, {}];
  _otherBubbleText: Record<SayId, string> = {};
  _sayCfg: SayRow[] = [];
  _winDt = 2.2;
  /** The host's request for tips circles the answers. */
  showTips = true;
  /** A level that has one makes it in `initSayParent`. */
  _sayParent?: SayParent;
  /**
   * Handed over when `initSoundMgr` runs, so it has to be set before that.
   */
  #bgSoundName?: string;
  #defaultBubble?: Node;
  #userSayArr: ScriptedLines = {};
  #mapMaxWidth = widestWindow;
  #backgrounds: Node[] = [];

  /**
   * Unset until `initMgr` has run, although the types do not say so. Code that may run earlier has
   * to allow for that.
   */
  #sayCfgMgr!: SayCfgMgr;
  #scenes!: MSceneMgr;
  #answers!: DaAnMgr;
  #popups!: PopupViewMgr;
  #sounds?: LevelQELZC_SoundMgr;
  #script?: SceneScript;

  onLoad(): void {
    super.onLoad();
    // Takes names such as beiJin1 or beiJin12, but not beiJin or beiJin1_a. The place in this list
    // is the scene's index, so the order of the children counts and not the number in the name.
    this.#backgrounds = this.beiJinScaleNode.children.filter(({ name }) => /^beiJin\d+$/.test(name));
    this.initTestBtn();
  }
  initDataMember(): void {
    this.#defaultBubble = this.bubble;
    if (!this.getCanReturnAutoResetMapMaxWidth()) {
      const { width, height } = this.beiJinScaleNode;
      // The width that the picture has when scaled to the height of the mask. With a mask 1200
      // high, a picture of 600 by 1200 gives 600, while one of 400 by 1200 gives 400 and is raised
      // to 510. `MapMgr` takes the width when it is made, so changes belong before that.
      this.#mapMaxWidth = MathUtils.fixNumberInRange((this.bgMaskNode.height * width) / height, [510, widestWindow]);
      Log.log('LevelQEL30MoreSZhaoChaV3_Parent _mapMaxWidth', this.#mapMaxWidth);
    }
  }
  /** Otherwise the window gets the shape of its picture, within bounds. */
  getCanReturnAutoResetMapMaxWidth(): boolean {
    return false;
  }
  initTestBtn(): void {
    if (!this.testNextBtn) return;
    this.testNextBtn.active = UserUtils.getBool('_is_tester_');
    this.testNextBtn.on('touch-start', () => {
      // The stored delay is set because a 0 passed to `changeNextScene` would count as no delay
      // given and fall back to the stored one. It stays 0 for later changes until it is set again.
      this.#scenes.setChangeSceneDt(0);
      this.#scenes.changeNextScene();
    });
  }
  /** The bar may be there before the pictures are, and with them the answers. */
  addEventListener(): void {
    this._Event.setLevelShowAnswerTips(() => this.#answers?.showAllTipCircle());
    super.addEventListener();
  }

  onReady(): void {
    super.onReady();
    // A level's own `initMgr` adds its script and voices, so they are there when `initFinishCb`
    // asks for them.
    this.initMgr();
    this.initFinishCb();
  }
  initMgr(): void {
    this.#sayCfgMgr = new SayCfgMgr(this);
    this.#sayCfgMgr.setDefaultBubble(this.#defaultBubble);
    this.#sayCfgMgr.setSayCfg(this._sayCfg);
    this.setTimeMgr(new LevelQEL30ZhaoCha_TimeMgr(this, this.timeLabelNode));
    // Made before `MapMgr`, which finds the picture on show through `getMSceneMgr`. The callbacks
    // are wrapped so that they call this level's methods, including overridden ones.
    this.#scenes = new MSceneMgr(this);
    this.#scenes.setEnterNewSceneBeforeCb((...at) => this.enterNewSceneBeforeCb(...at));
    this.#scenes.setEnterNewSceneAfterCb((...at) => this.enterNewSceneAfterCb(...at));
    this._mapMgr = new MapMgr(this);
    this.#answers = new DaAnMgr(this);
    this.#answers.setOneDaAnClickCb((...scored) => this.oneDaAnClickCb(...scored));
    this.#answers.setOneSceneFullCb((...at) => this.oneSceneFullCb(...at));
    this.#popups = new PopupViewMgr(this);
  }
  /** A level calls those of these three that it needs from its own `initMgr`. */
  initMapOtherImg(): void {}
  initSayParent(): void {}
  initSoundMgr(): void {
    this.#sounds = new LevelQELZC_SoundMgr(this);
    this.#sounds.setBGName(this.#bgSoundName);
    this.#sounds.setSoundCfg(this._sayCfg);
  }
  /** Takes a script that was just made, and lets it wire its first scene. */
  setMapOtherImg(script?: SceneScript): void {
    // Stored first, so that the code wiring the first scene can already get the script from the
    // level.
    this.#script = script;
    script?.onMade();
  }
  /**
   * The script's `initData` comes after its `onMade`, and so after its first scene was wired.
   * Lines given by `setUserSayArr` are read here, so a later call to it does not reach the voices.
   */
  initFinishCb(): void {
    this.askForAddTimeBtn();
    this.#script?.initData();
    this.#scenes.showBeiJin1();
    this.getSayParent()?.addSayArr(this.#userSayArr);
  }
  askForAddTimeBtn(): void {
    if (!this._timeMgr.getIsForbidden()) this.emit(LOEventName.LevelNeedAddTimeBtn);
  }

  getSayCfgMgr = (): SayCfgMgr => this.#sayCfgMgr;
  getMSceneMgr = (): MSceneMgr => this.#scenes;
  getDaAnMgr = (): DaAnMgr => this.#answers;
  getPopupViewMgr = (): PopupViewMgr => this.#popups;
  getSoundMgr = (): LevelQELZC_SoundMgr | undefined => this.#sounds;
  getSayParent = (): SayParent | undefined => this._sayParent;
  getMapOtherImg = (): SceneScript | undefined => this.#script;
  getBeiJinArr = (): Node[] => this.#backgrounds;
  getSceneCount = (): number => this._gameConfig.sceneCount;
  getMapMaxWidth = (): number => this.#mapMaxWidth;
  getDaAnCfg = (): Answers => this._daAnCfg;
  /**
   * Hands out the record itself, which the answer object also holds, so a change to it takes
   * effect there too. A scene or key that does not exist gives undefined.
   */
  getOneDaAnCfg = (scene: number, key: string): AnswerRecord | undefined => this._daAnCfg[scene]?.[key];
  getOtherBubbleText = (key: SayId): string | undefined => this._otherBubbleText[key];

  setSceneCount(count: number): void {
    this._gameConfig.sceneCount = count;
  }
  setMapMaxWidth(width: number): void {
    this.#mapMaxWidth = width;
  }
  setTitleText(text: string): void {
    LabelUtils.setString(this.title, text);
  }
  setBgSoundName(name: string): void {
    this.#bgSoundName = name || undefined;
  }
  setDefaultBubble(bubble: Node): void {
    this.#defaultBubble = bubble;
  }
  setUserSayArr(lines: ScriptedLines): void {
    this.#userSayArr = lines;
  }

  /**
   * For each scene `perScene` runs before its keys, and either callback may be left out. Keys that
   * are whole numbers come in rising order, so "2" is before "10", and other keys follow in the
   * order they were added.
   */
  forEachList<T>(
    scenes: readonly Record<string, T>[],
    perKey?: (scene: number, key: string, value: T) => void,
    perScene?: (scene: number, values: Record<string, T>) => void,
  ): void {
    for (const [scene, values] of scenes.entries()) {
      perScene?.(scene, values);
      for (const [key, value] of Object.entries(values)) perKey?.(scene, key, value);
    }
  }
  changeMapNearByViewLeft(): void {
    this._mapMgr.nearByViewLeft();
  }
  changeMapNearByViewRight(): void {
    this._mapMgr.nearByViewRight();
  }

  /** Scores an answer. A key that has no record costs a line in the log. */
  showRightCircle(scene: number, key: string): void {
    // The lookup comes first, so an unknown key makes no sound and counts nothing. Whether the
    // answer was scored before is not asked here; `autoShowSceneRightCircle` in the script does
    // that.
    const answer = this.#answers.getDaAnScri(scene, key);
    if (!answer) return Log.error(`${this.className} has no answer "${key}" in scene ${scene}`);
    this.playSoundRight();
    this.emitNextTips(answer.getTipsKey());
    this.showAnswer(scene, key);
  }
  /** The rest of it, which the variants of the family do in their own ways. */
  protected showAnswer(scene: number, key: string): void {
    this.#answers.getDaAnScri(scene, key)!.showTipCircleRight();
    // Must come before the count. With 2 found it fills slot index 2, and the count then becomes
    // 3; the other way round one slot would be skipped.
    this.#answers.showBottomFrameStyle(scene, key);
    this.showSayFun(scene, key);
    this.countAnswer(scene, key);
  }
  protected countAnswer(scene: number, key: string): void {
    // The count stops at the number of slots. In a strip of 5, the fifth answer raises it from 4
    // to 5, and the check after it then sees a full scene.
    this.#scenes.addCurDaAnIdxSafe();
    this.#answers.checkIsAllFullFrame(scene, key);
  }
  emitNextTips(tipsKey?: string): void {
    // The key "0" passes, since it is a string and not empty.
    if (tipsKey) this.onTipComplete(tipsKey);
  }
  showSayFun(scene: number, key: string): void {
    this.getSayParent()?.callSayFunc(this.#answers.getDaAnScri(scene, key)!);
  }

  /**
   * This and the three relays after it do nothing without a script. A full strip then leads
   * neither to the next scene nor to the win, unless a level overrides them.
   */
  oneDaAnClickCb(...scored: Scored): void {
    this.#script?.oneDaAnClickCb(...scored);
  }
  oneSceneFullCb(...at: AtScene): void {
    this.#script?.oneSceneFullCb(...at);
  }
  enterNewSceneBeforeCb(...at: AtScene): void {
    this.#script?.enterNewSceneBeforeCb(...at);
  }
  enterNewSceneAfterCb(...at: AtScene): void {
    this.#script?.enterNewSceneAfterCb(...at);
  }

  checkWin(): void {
    this.showWinView();
  }
  showBlackFailView(delay?: number): void {
    // The dark view is set off without a delay, and the given delay holds back the fail view
    // alone.
    this.showBlackView();
    this.showFailView(delay);
  }
  showBlackView(delay = 0): void {
    this.scheduleOnce(() => (this.blackFailView.active = true), delay);
  }
  hideBlackView(delay = 0, done?: () => void): void {
    // `done` runs after the view is hidden, in the same timer call, so it can rely on the dark
    // being gone.
    this.scheduleOnce(() => {
      this.blackFailView.active = false;
      done?.();
    }, delay);
  }
}
