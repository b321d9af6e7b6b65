import type { Node } from '#engine';
import { LevelQEL30ZhaoCha_TimeMgr as TimeMgr } from '../../base/clocks/LevelQEL30ZhaoCha_TimeMgr.ts';
import { PictureLevel } from '../../base/picture/PictureLevel.ts';
import { type MapBg, MapDir } from '../../base/picture/PictureWindow.ts';
import { LOEventName } from '../../entry/LevelOutside_Const.ts';
import type { TimeCfg } from '../../entry/MiniGameConst.ts';
import { LevelQEL30ZhaoCha_MapMgr as MapMgr } from '../LevelQEL30ZhaoCha_MapMgr.ts';
import { LevelQEL30ZhaoCha_FrameMgr as FrameMgr } from './LevelQEL30ZhaoCha_FrameMgr.ts';
import { LevelQEL30ZhaoCha_MapCirlceMgr as CircleMgr } from './LevelQEL30ZhaoCha_MapCirlceMgr.ts';

interface GameConfig {
  mapBg: MapBg;
  timeCfg: TimeCfg;
  /** By the index of the hot spot. */
  answerList: string[];
}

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

  _gameConfig: GameConfig = {
    mapBg: { minScale: 0.4, maxScale: 1, mapDir: MapDir.Horizozntal },
    answerList: [],
    timeCfg: { init: 180, video: 60 },
  };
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
  getGameCfg = (): GameConfig => this._gameConfig;

  setGameCfgWith2Key<S extends keyof GameConfig, K extends keyof GameConfig[S]>(
    section: S,
    key: K,
    value: GameConfig[S][K],
  ): void {
    this._gameConfig[section][key] = value;
  }
  setAnswerList(names: readonly string[]): void {
    this._gameConfig.answerList = [...names];
  }
  setAnswerByIdx(index: number, name: string): void {
    this._gameConfig.answerList[index] = name;
  }
  setMapBgData(minScale: number, maxScale: number, mapDir = this._gameConfig.mapBg.mapDir): void {
    Object.assign(this._gameConfig.mapBg, { minScale, maxScale, mapDir });
  }
  setWinDt(seconds: number): void {
    this._winDt = seconds;
  }

  openCircleTouchCanClick(...indexes: number[]): void {
    for (const index of indexes) this.#circles.openCanClick(index);
  }
  closeCircleTouchCanClick(...indexes: number[]): void {
    for (const index of indexes) this.#circles.closeCanClick(index);
  }
  openUnusedCircleTouchCanClick(...indexes: number[]): void {
    this.openCircleTouchCanClick(...this.#circles.filterAllHadClickCircle(indexes));
  }
  closeUnusedCircleTouchCanClick(...indexes: number[]): void {
    this.closeCircleTouchCanClick(...this.#circles.filterAllHadClickCircle(indexes));
  }
  manualClickDaAn(index: number): void {
    this.openCircleTouchCanClick(index);
    this.#circles.autoClickCircleByIdx(index);
  }

  checkWin(): void {
    this.showWinView();
  }
}
