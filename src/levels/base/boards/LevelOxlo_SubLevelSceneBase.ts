import { Widget } from '#engine';
import { ComUtils } from '#framework';
import { LOEventName } from '../../entry/LevelOutside_Const.ts';
import type { TimeCfg } from '../../entry/MiniGameConst.ts';
import { LevelOxlo42_TimeMgr } from '../clocks/LevelOxlo42_TimeMgr.ts';
import { LevelOxlo_SubLevelBase } from './LevelOxlo_SubLevelBase.ts';

declare global {
  interface GameEvents {
    'LevelOxlo_SubLevelSceneBase.SubLevelOnLoad': [board: LevelOxlo_SubLevelSceneBase];
  }
}

/** A board with a clock of its own, on the level's label. A prefab that brings no board's script gets this one. */
export class LevelOxlo_SubLevelSceneBase extends LevelOxlo_SubLevelBase {
  static readonly EventName = { SubLevelOnLoad: 'LevelOxlo_SubLevelSceneBase.SubLevelOnLoad' } as const;

  #timeMgr: LevelOxlo42_TimeMgr | null = null;
  #isFinished = false;

  /** Its nodes have their pictures. */
  onReady(): void {}

  onLoadNext(): void {
    super.onLoadNext();
    this.initSubLevelRootNodeSizeToCanvasSize();
    this.initTime();
    this.getTimeMgr().startTimer();
    this.MainLevel.autoSetChildrenNodeNameImg(this.node);
    this.emit(LevelOxlo_SubLevelSceneBase.EventName.SubLevelOnLoad, this);
    this.MainLevel.pushOnReadyFn(() => this.isValid && this.onReady());
  }
  initSubLevelRootNodeSizeToCanvasSize(): void {
    const { subLevelLayer: layer, node: canvas } = this.MainLevel;
    if (!layer) return;
    Object.assign(ComUtils.touch(layer, Widget), { target: canvas, left: 0, right: 0, top: 0, bottom: 0 }).align();
    this.node.setSize(canvas.width, canvas.height);
  }

  initTime(): void {
    const timeMgr = (this.#timeMgr = new LevelOxlo42_TimeMgr(this, this.MainLevel.timeLabelNode));
    timeMgr.setConfig(this.getDefaultTimeCfg());
    timeMgr.initMain();
    timeMgr.addEventListener();
    this.MainLevel.pushOnReadyFn(() => this.isValid && timeMgr.emitEventListener());
  }
  getDefaultTimeCfg(): TimeCfg {
    return { init: 180, video: 60 };
  }
  /** Once the board has woken. */
  getTimeMgr(): LevelOxlo42_TimeMgr {
    return this.#timeMgr!;
  }
  /** Also while a result is on its way, its own or the level's. */
  isGameFinish(): boolean {
    return this.#isFinished || this.gameOver || this.MainLevel.isGameFinish();
  }

  nextScene(delay?: number): void {
    this.emit(LOEventName.SubLevelGameWin);
    this.#finish();
    this.nextSceneDefault(delay);
  }
  nextSceneDefault(delay?: number): void {
    super.nextScene(delay);
  }
  destroyBeforeFn(): void {
    this.#finish();
    super.destroyBeforeFn();
  }
  onDestroy(): void {
    this.destroyBeforeFn();
  }
  /** Only once: a later pause would stop the clock of the next board. */
  #finish(): void {
    if (this.#timeMgr && !this.#isFinished) this.emit(LOEventName.LevelRequirePause);
    this.#isFinished = true;
  }
}
