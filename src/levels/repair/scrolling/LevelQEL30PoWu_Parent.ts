import type { Node, Point } from '#engine';
import { LevelQELBase } from '../../base/LevelQELBase.ts';
import { LOEventName, LOTipType } from '../../entry/LevelOutside_Const.ts';
import { HostedResults } from '../../mixins/HostedResults.ts';
import { WriteLevel_pool } from '../../mixins/pools/WriteLevel_pool.ts';
import { propOf } from '../room/LevelQEL30PoWu_BGViewProp.ts';
import { RoomTools } from '../room/RoomTools.ts';
import { WithProps } from '../room/WithProps.ts';
import { type Cues, LevelQEL30PoWu_AudioMgr, LevelQEL30PoWu_AudioMgr_Fenk6998 } from './cues.ts';
import { LevelQEL30PoWu_BGViewMgr } from './LevelQEL30PoWu_BGViewMgr.ts';
import { LevelQEL30PoWu_BubbleMgr } from './LevelQEL30PoWu_BubbleMgr.ts';
import { type BarRule, LevelQEL30PoWu_PropMgr } from './LevelQEL30PoWu_PropMgr.ts';
import { LevelQEL30PoWu_WenDuMgr } from './LevelQEL30PoWu_WenDuMgr.ts';
import { LevelQEL30PoWu_BGViewPropMgr, LevelQEL30PoWu_BGViewPropMgr_V2, type SceneProps } from './sceneProps.ts';

/**
 * A wide room that scrolls sideways, with a bar of props and a thermometer. It has no clock: a level fills its rules in
 * `initDataMember`, and ends itself from `checkResult`.
 */
export class LevelQEL30PoWu_Parent extends HostedResults(RoomTools(WithProps(LevelQELBase))) {
  declare maskView: Node;
  declare BGLayer: Node;
  declare viewBG: Node;
  declare maskProp: Node;
  declare propLayer: Node;
  declare propTempLayer: Node;
  declare topBarTipsTemp: Node;
  declare wenDuBG: Node;
  declare wenDuProgress: Node;
  /** From when the level is ready. */
  declare _propMgr: LevelQEL30PoWu_PropMgr;
  declare _bgViewMgr: LevelQEL30PoWu_BGViewMgr;
  declare _bGViewPropMgr: SceneProps;
  declare _wenDuMgr: LevelQEL30PoWu_WenDuMgr;
  declare _audioMgr: Cues;

  _gameConfig: Record<string, unknown> = {};
  /** By the name of the prop's node in the bar. */
  _propData: Record<string, (BarRule | string)[] | undefined> = {};
  _winDt = 2.2;

  initDataMember(): void {}
  /** Props that scroll the room put their own step here. */
  updateInBGViewPropMgrV2(_dt: number): void {}

  initGame(): void {
    super.initGame();
    this.initDataMember();
    this.openAllTouch();
  }
  onReady(): void {
    super.onReady();
    this.initPropMgr();
    this.initBgViewMgr();
    this.initBGViewPropMgr();
    this.initWenDuMgr();
    this.initAudioMgr();
    this.emitEventListener();
  }
  update(dt: number): void {
    super.update?.(dt);
    this.updateInBGViewPropMgrV2(dt);
  }

  initPropMgr(): void {
    this._propMgr = new LevelQEL30PoWu_PropMgr(this);
  }
  initBgViewMgr(): void {
    this._bgViewMgr = new LevelQEL30PoWu_BGViewMgr(this);
  }
  initBGViewPropMgr(): void {
    this._bGViewPropMgr = new LevelQEL30PoWu_BGViewPropMgr(this);
  }
  initWenDuMgr(): void {
    this._wenDuMgr = new LevelQEL30PoWu_WenDuMgr(this);
  }
  initAudioMgr(): void {
    this._audioMgr = new LevelQEL30PoWu_AudioMgr(this);
  }
  emitEventListener(): void {
    const { worldPosition } = this.topBarTipsTemp;
    this.emit(LOEventName.LevelTopBarBottomData, LOTipType.TypePoWu, worldPosition);
    this.emit(LOEventName.SetPoWuTipsPosition, worldPosition);
  }

  getGameCfg = () => this._gameConfig;
  getAllPropData = () => this._propData;
  getPropData = (name: string) => this._propData[name];
  getPropMgr = (): LevelQEL30PoWu_PropMgr => this._propMgr;
  getBgViewMgr = (): LevelQEL30PoWu_BGViewMgr => this._bgViewMgr;
  getWenDuMgr = (): LevelQEL30PoWu_WenDuMgr => this._wenDuMgr;
  /** A level that declares its kind of these two gets that kind. */
  getBGViewPropMgr(): this['_bGViewPropMgr'] {
    return this._bGViewPropMgr;
  }
  getAudioMgr(): this['_audioMgr'] {
    return this._audioMgr;
  }

  propMoveTargetToPrePos(prop: Node, place?: Point, then?: () => void, seconds?: number): void {
    this._bGViewPropMgr.moveTargetToPrePos(prop, place, then, seconds);
  }
  offTouch(node: Node, kinds = ['start', 'move', 'end', 'cancel']): void {
    for (const kind of kinds) node.off(`touch-${kind}`);
  }
}

/** Its props are lifted over the room, and scroll it when they are held at an edge. */
export class LevelQEL30PoWu_Parent_V2 extends LevelQEL30PoWu_Parent {
  declare _bGViewPropMgr: LevelQEL30PoWu_BGViewPropMgr_V2;

  initBGViewPropMgr(): void {
    this._bGViewPropMgr = new LevelQEL30PoWu_BGViewPropMgr_V2(this);
  }
}

/** A hot room, with speech bubbles. Its level lists "yiFu" and "heiSi" among its props. */
export class LevelQEL30PoWu_Parent_Fenk6998 extends WriteLevel_pool(LevelQEL30PoWu_Parent_V2) {
  declare bubble: Node;
  declare yiFu: Node;
  declare heiSi: Node;
  declare _audioMgr: LevelQEL30PoWu_AudioMgr_Fenk6998;
  declare _bubbleMgr: LevelQEL30PoWu_BubbleMgr;

  onReady(): void {
    super.onReady();
    this.initBubbleMgr();
    this.initBGViewProp();
  }
  initWenDuMgr(): void {
    super.initWenDuMgr();
    this._wenDuMgr.setDuShuSection(40, -20, 50);
  }
  initAudioMgr(): void {
    this._audioMgr = new LevelQEL30PoWu_AudioMgr_Fenk6998(this);
  }
  initBubbleMgr(): void {
    this._bubbleMgr = new LevelQEL30PoWu_BubbleMgr(this);
  }
  initBGViewProp(): void {
    for (const node of [this.yiFu, this.heiSi]) propOf(node)!.setAngleInTemp(0);
  }
  getBubbleMgr = (): LevelQEL30PoWu_BubbleMgr => this._bubbleMgr;
}
