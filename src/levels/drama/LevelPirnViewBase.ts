import { Mask, type Node } from '#engine';
import { Log } from '#framework';
import { LevelNeftTimeNodeMgr } from '../base/clocks/LevelNeftTimeNodeMgr.ts';
import { TimedLevel } from '../base/clocks/TimedLevel.ts';
import { LevelNeftUIMgr } from '../base/scripted/LevelNeftUIMgr.ts';
import { LevelPirnMgr } from '../base/scripted/LevelPirnMgr.ts';
import { PirnanimMgr } from './LevelPirnAnimationMgr.ts';
import { LevelPirnRepulsionCtr } from './LevelPirnRepulsionCtr.ts';

const levelTypes = ['对话选择类', '普通拖拽类'];

/** A short scene that a script plays out with the player, against the clock. */
export class LevelPirnViewBase extends TimedLevel<LevelNeftTimeNodeMgr> {
  declare timeLabelNode?: Node;
  declare otherImgLayer: Node;
  readonly PirnanimMgr = PirnanimMgr;
  /** With `useATimer` the clock waits for the first touch. */
  readonly _gameConfig = { timeCfg: { init: 180, video: 60 }, useATimer: true };
  _levelType = 0;
  _UIMgr!: LevelNeftUIMgr;
  _LevelPirnMgr?: LevelPirnMgr;
  _repulsionCtr?: LevelPirnRepulsionCtr;

  getGameConfig() {
    return this._gameConfig;
  }

  onReady(): void {
    super.onReady();
    this.initMgr();
    this.otherImgLayer.getComponent(Mask)!.enabled = true;
    if (this.isLevelType('对话选择类')) this.stopDefaultBG();
  }
  /** The level's own clips fall silent with their component. */
  onDestroy(): void {
    super.onDestroy();
    this.playDefaultBG();
  }

  /** Any type but 0 is set as well. */
  getLevelType(type?: number): number {
    return (this._levelType = type || this._levelType);
  }
  getTypeStr(name: string): number {
    return levelTypes.indexOf(name);
  }
  isLevelType(name: string): boolean {
    return this.getLevelType() === this.getTypeStr(name);
  }

  initMgr(): void {
    this.initTimeNodeMgr();
    this.initUIMgr();
  }
  initTimeNodeMgr(node = this.timeLabelNode): void {
    if (!node) return Log.error('PirnTEXT', '时间节点不存在');
    this.setTimeMgr(new LevelNeftTimeNodeMgr(this, node));
    if (!this._gameConfig.useATimer) return this._timeMgr.fristTouch();
    // on the way down, where no blocker keeps it; a finger that leaves beside what it held is a cancel
    for (const phase of ['end', 'cancel']) this.node.on(`touch-${phase}-capture`, this.startTouchGame, this);
  }
  get _timeNodeMgr(): LevelNeftTimeNodeMgr | undefined {
    return this._timeMgr;
  }
  startTouchGame(): void {
    if (this._timeNodeMgr?.isFirstTouch) return;
    Log.pLog('PirnTEXT', '开始触摸游戏');
    this._timeNodeMgr?.fristTouch();
  }

  initUIMgr(): void {
    this._UIMgr = new LevelNeftUIMgr(this);
  }
  getUIMgr(): LevelNeftUIMgr {
    return this._UIMgr;
  }

  getLevelPirnMgr(): LevelPirnMgr {
    return (this._LevelPirnMgr ??= new LevelPirnMgr(this));
  }
  /** By a member's name, those that are hidden when it is shown. */
  nodeShowList(): Record<string, string[]> {
    return {};
  }
  repulsionCtr(): LevelPirnRepulsionCtr {
    return (this._repulsionCtr ??= new LevelPirnRepulsionCtr(this));
  }
  /** By a picture's key, the members that show it. */
  setimgList(map: Record<string, string[]>): void {
    for (const [key, names] of Object.entries(map))
      for (const node of names.flatMap(name => this.memberNode(name) ?? [])) this.displayImg(key, node);
  }
}
