import type { Node, Point } from '#engine';
import { LabelUtils, MathUtils } from '#framework';
import { LevelQEL_TimeMgr } from '../../base/clocks/LevelQEL_TimeMgr.ts';
import { MapWindow } from '../../base/picture/MapWindow.ts';
import { PictureLevel } from '../../base/picture/PictureLevel.ts';
import { MapDir } from '../../base/picture/PictureWindow.ts';
import { LOEventName } from '../../entry/LevelOutside_Const.ts';
import { LevelNeft34PoWuScale_AudioMgr_Parent as AudioMgr } from './LevelNeft34PoWuScale_AudioMgr_Parent.ts';
import { LevelNeft34PoWuScale_BGViewPropMgr as PropMgr } from './LevelNeft34PoWuScale_BGViewPropMgr.ts';
import { propOf } from './LevelQEL30PoWu_BGViewProp.ts';
import { WithProps } from './WithProps.ts';

/** One way in which the room can still be wrong: a flag or a question of the level, and its answer that says so. */
type FailRow = [text: string, member: string, wrong: number];

export class LevelNeft34PoWuScale_MapMgr extends MapWindow {}

/**
 * A room on a map that is put right against the clock, and then judged. A level sets its data in `initDataMember` and
 * makes its script in `onReady`, each after its base's.
 */
export class RoomLevel extends WithProps(PictureLevel<LevelNeft34PoWuScale_MapMgr, LevelQEL_TimeMgr>) {
  declare mapBg: Node;
  declare viewBG: Node;
  declare timeLabelNode: Node;
  declare bubbleLabel: Node;
  /** It lies on the map, from when the level is ready. */
  declare tempLayer: Node;
  declare _audioMgr: AudioMgr;

  _gameConfig: PictureLevel['_gameConfig'] = {
    timeCfg: { init: 180, video: 120 },
    mapBg: { minScale: 0.4, maxScale: 1, mapDir: MapDir.Horizozntal },
  };
  _propData: Record<string, unknown> = {};
  _failParamList: FailRow[] = [];
  _winDt = 2.2;
  #props!: PropMgr;

  /** For levels. */
  initFailParamList(): void {}
  timePerSecondCb(_secondsLeft: number, _share: number): void {}
  timeOverCb(): void {}

  initGame(): void {
    super.initGame();
    this.openAllTouch();
  }
  initDataMember(): void {
    this.initFailParamList();
  }
  /** A button that asks for the verdict, wherever its finger leaves. */
  armCommit(button: Node, judge: () => void): void {
    this.clickTarget({
      elementNode: button,
      singlePoint: true,
      endType: 'callback',
      endCallback: () => this.onReady_state && judge(),
    });
  }
  deleteOldEvent(node: Node): void {
    this.offTouch(node);
  }

  onReady(): void {
    super.onReady();
    this.initBGViewPropMgr();
    this.initAudioMgr();
    this.emitEventListener();
    this.initMapMgr();
    this.initTimeMgr();
  }
  initBGViewPropMgr(): void {
    this.#props = new PropMgr(this);
  }
  initAudioMgr(): void {
    this._audioMgr = new AudioMgr(this);
  }
  emitEventListener(): void {
    this.emit(LOEventName.LevelNeedAddTimeBtn);
  }
  initMapMgr(): void {
    this._mapMgr = new LevelNeft34PoWuScale_MapMgr(this);
  }
  initTimeMgr(): void {
    const { init } = this._gameConfig.timeCfg;
    this.setTimeMgr(new LevelQEL_TimeMgr(this, this.timeLabelNode));
    this._timeMgr.setCountDownCallback((finished, secondsLeft) => {
      this.timePerSecondCb(secondsLeft, MathUtils.fixNumberInRange(secondsLeft / init, [0, 1]));
      if (finished) this.timeOverCb();
    });
  }

  getAudioMgr(): AudioMgr {
    return this._audioMgr;
  }
  getBGViewPropMgr = (): PropMgr => this.#props;
  getAllPropData = () => this._propData;
  getPropData = (key: string): unknown => this._propData[key];

  propMoveTargetToPrePos(prop: Node, place?: Point, then?: () => void, seconds?: number): void {
    this.#props.moveTargetToPrePos(prop, place, then, seconds);
  }
  /** It settles where it lies, and comes back there from now on. */
  reSetPrePos(node: Node): void {
    const prop = propOf(node);
    if (!prop) return;
    prop.prePos = this.convertToNodeAR(node, node.data.preParent ?? node.parent!);
    this.propMoveTargetToPrePos(node, prop.prePos);
  }

  #firstWrong(): number {
    return this._failParamList.findIndex(([, name, wrong]) => {
      const member: unknown = Reflect.get(this, name);
      return Number((typeof member === 'function' ? member.call(this) : member) ?? Number.NaN) === wrong;
    });
  }
  basicWinCondition(): boolean {
    return this.#firstWrong() < 0;
  }
  getFailIdx(): number {
    return Math.max(0, this.#firstWrong());
  }
  getFailText(index: number): string {
    return this._failParamList[index]?.[0] ?? '';
  }
  failTextData(): { result: string; idx: number } {
    const idx = this.getFailIdx();
    return { result: this.getFailText(idx), idx };
  }
  showFailBubbleLabel(): void {
    LabelUtils.setString(this.bubbleLabel, this.failTextData().result);
  }
}
