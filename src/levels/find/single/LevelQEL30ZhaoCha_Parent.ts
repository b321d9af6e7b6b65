/*
 * Puts together a level in which things are found by tapping one large picture. `onReady` builds
 * the map, the hot spots, the bar of answers and the clock in turn, then emits the request for the
 * button that adds time. A find passes from the spots to the bar by an event, and the full bar
 * calls `checkWin`. The remaining methods let a level name its answers and open, close or trigger
 * spots by index.
 */
import type { Node } from '#engine';
import { LevelQEL30ZhaoCha_TimeMgr as TimeMgr } from '../../base/clocks/LevelQEL30ZhaoCha_TimeMgr.ts';
import { PictureLevel } from '../../base/picture/PictureLevel.ts';
import { MapDir } from '../../base/picture/PictureWindow.ts';
import { LOEventName } from '../../entry/LevelOutside_Const.ts';
import { LevelQEL30ZhaoCha_MapMgr as MapMgr } from '../LevelQEL30ZhaoCha_MapMgr.ts';
import { LevelQEL30ZhaoCha_FrameMgr as FrameMgr } from './LevelQEL30ZhaoCha_FrameMgr.ts';
import { LevelQEL30ZhaoCha_MapCirlceMgr as CircleMgr } from './LevelQEL30ZhaoCha_MapCirlceMgr.ts';

/** One large picture with things to find by a tap, and a frame for each. A level names them in `initDataMember`. */
export class LevelQEL30ZhaoCha_Parent extends PictureLevel<MapMgr, TimeMgr> {
  declare mapBg: Node;
  declare circleTouchLayer: Node;
  declare circleRightLayer: Node;
  declare circleTipLayer: Node;
  declare frameLayer: Node;
  declare frameRightLayer: Node;
  declare timeLabelNode: Node;
  /** The three models that are copied. */
  declare frameRight: Node;
  declare circleRight: Node;
  declare circleTip: Node;

  /** The answers go by the index of their hot spots. */
  _gameConfig: PictureLevel['_gameConfig'] & { answerList: string[] } = {
    mapBg: { minScale: 0.4, maxScale: 1, mapDir: MapDir.Horizozntal },
    answerList: [],
    timeCfg: { init: 180, video: 60 },
  };
  /**
   * Both are unset until `onReady` has run, so spots can't be opened, closed or triggered before
   * that.
   */
  #circles!: CircleMgr;
  #frames!: FrameMgr;

  /** The bar may be there before the pictures are, and with them the hot spots. */
  addEventListener(): void {
    this._Event.setLevelShowAnswerTips(() => this.#circles?.showCircleTip());
    super.addEventListener();
  }

  onReady(): void {
    super.onReady();
    this.initMap();
    this.initMapCircle();
    this.initFrameImg();
    this.initFrameImgData();
    this.initTimeMgr();
    this.emitEventListener();
  }
  initMap(): void {
    this._mapMgr = new MapMgr(this);
  }
  initMapCircle(): void {
    this.#circles = new CircleMgr(this);
  }
  initFrameImg(): void {
    this.#frames = new FrameMgr(this);
  }
  initFrameImgData(): void {
    // The callback looks up `checkWin` when the bar is full, so a level that overrides it decides
    // what a full bar means.
    this.#frames.setAllFullFrameCallback(() => this.checkWin());
  }
  initTimeMgr(): void {
    this.setTimeMgr(new TimeMgr(this, this.timeLabelNode));
  }
  emitEventListener(): void {
    this.emit(LOEventName.LevelNeedAddTimeBtn);
  }

  getMapCircleMgr = (): CircleMgr => this.#circles;
  getFrameMgr = (): FrameMgr => this.#frames;

  /**
   * This puts a new array in place, while the bar keeps the one it took when it was made. It
   * therefore has to be called before `onReady`.
   */
  setAnswerList(names: readonly string[]): void {
    this._gameConfig.answerList = [...names];
  }
  /**
   * It writes into the present array, unlike `setAnswerList`.
   */
  setAnswerByIdx(index: number, name: string): void {
    this._gameConfig.answerList[index] = name;
  }

  openCircleTouchCanClick(...indexes: number[]): void {
    for (const index of indexes) this.#circles.openCanClick(index);
  }
  closeCircleTouchCanClick(...indexes: number[]): void {
    for (const index of indexes) this.#circles.closeCanClick(index);
  }
  openUnusedCircleTouchCanClick(...indexes: number[]): void {
    // Found spots are left out, since opening one again would let a second tap fill another frame
    // with the same answer.
    this.openCircleTouchCanClick(...this.#circles.filterAllHadClickCircle(indexes));
  }
  closeUnusedCircleTouchCanClick(...indexes: number[]): void {
    this.closeCircleTouchCanClick(...this.#circles.filterAllHadClickCircle(indexes));
  }
  /**
   * The find closes the spot again. Call it once for each index: a repeated call isn't refused and
   * would fill one more frame.
   */
  manualClickDaAn(index: number): void {
    this.openCircleTouchCanClick(index);
    this.#circles.autoClickCircleByIdx(index);
  }

  checkWin(): void {
    this.showWinView();
  }
}
