/*
 * Runs a scene in which notes from two piles are dropped onto targets. `initScene1` takes the
 * rows, gathers their targets into one list and lets both piles drag against it. `#drop` refuses a
 * drop that moved too little, missed a collider or met a closed row, then asks the row's callback
 * for an outcome, which `onCompleteColliderCb` turns into an answer, a misdirect or just a spoken
 * line. The targets of a closed row leave the shared list, and when that list is empty after a
 * misdirect the level is lost.
 */
import type { Node, TouchEvent } from '#engine';
import { Collider } from '#engine/physics';
import { Log, looseEqual, TouchUtils } from '#framework';
import { LevelNeftDragonBonesWrapper } from '../../base/scripted/LevelNeftDragonBonesWrapper.ts';
import { LevelNeftUIMgr } from '../../base/scripted/LevelNeftUIMgr.ts';
import type { SayId } from '../../base/voices/sayRows.ts';
import type { LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag } from '../drag/LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag.ts';
import { PileVerbs } from '../drag/PileVerbs.ts';
import { SceneID } from '../scenes/LevelQEL30MoreSZhaoChaV3_Const.ts';
import { LevelNeft35StateCollect } from './LevelNeft35StateCollect.ts';

/** "wuxianDra_hideTNode" only speaks and costs a note; every other tag closes its row. */
type Outcome = [tag: 'answer' | 'wudao' | 'wuxianDra_hideTNode' | (string & {}), key: string];

/**
 * One drop calls one of the two callbacks, chosen by the pile, and only after the drop has passed
 * the checks. An outcome of `undefined` leaves the row open and the note unspent.
 */
export interface ColliderRow {
  crashNodeArr: Node[];
  futureCb: () => Outcome | undefined;
  goneCb: () => Outcome | undefined;
  isDone?: boolean;
}

interface TwoPiles extends LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag {
  /** Each is the last child of its pile. With a child "moneyMiddle", only that meets the targets. */
  moneyDragBox1: Node;
  moneyDragBox2: Node;
}

/** For a scene with two piles of money, the "future" and the "gone": its script only says what each does to each target. */
export class LevelNeft35MoreSZhaoChaV3_MapOtherImgMgr_FutureAndGone<
  Level extends TwoPiles = TwoPiles,
> extends PileVerbs<Level> {
  readonly DBW = LevelNeftDragonBonesWrapper;
  readonly UIMgr = new LevelNeftUIMgr(this.level);
  readonly stateCollect = new LevelNeft35StateCollect(this.level);
  /** The targets of the open rows. Both drags hold this very list. */
  readonly crashNodeArr: Node[] = [];
  /**
   * A move of up to this distance is a click and not a drop: 15 is still ignored, 16 counts.
   */
  _saveDistance = 15;
  /** A misdirect ends the level by itself. */
  isUseWuDaoFail = false;
  defaultAudioTime = 3;
  failTime = 3;
  winTime = 3;
  /**
   * It is −1 after a misdirect whose line isn't found, so those who read it test for more than 0.
   */
  lastAudioTime = 0;
  hasWuDao = false;
  canFail = false;
  hideTips = false;
  #futureNodeName = '';
  #rows: ColliderRow[] = [];
  #lastHandle?: Node;

  initFutureAndGone(): { futureNodeName: string; goneNodeName: string } {
    return { futureNodeName: '', goneNodeName: '' };
  }
  /** Of two rows that a note meets the earlier wins. */
  initColliderData(): ColliderRow[] {
    return [{ crashNodeArr: [], futureCb: () => undefined, goneCb: () => undefined }];
  }
  /**
   * It goes by the targets that are still open, not by the notes that are left.
   */
  checkDraOver(): boolean {
    return !this.crashNodeArr.length;
  }

  initScene1(): void {
    this.#futureNodeName = this.initFutureAndGone().futureNodeName;
    // The flag is set on the given row objects themselves, not on copies, so a callback replaced
    // later is the one that the next drop runs.
    this.#rows = this.initColliderData().map(row => Object.assign(row, { isDone: false }));
    this.crashNodeArr.push(...this.#rows.flatMap(row => row.crashNodeArr));
    for (const handle of [this.level.moneyDragBox1, this.level.moneyDragBox2])
      this.touchPile(handle, this.crashNodeArr, (event, target) => this.#drop(event, handle, target));
  }
  oneSceneFullCb(scene: number, isLast: boolean): void {
    super.oneSceneFullCb(scene, isLast);
    if (scene === SceneID.S1) this.level.showWinView(this.winTime);
  }

  #drop(event: TouchEvent, handle: Node, target: Node): void {
    if (TouchUtils.isClick(event, this._saveDistance)) return Log.log('draItem移动小于安全值', this._saveDistance);
    // It is kept even when the drop is refused below, so `delteDraItem2` spends from the pile that
    // was last dragged far enough.
    this.#lastHandle = handle;
    // A target without a collider, on itself or below it, takes the drop as the drag reported it.
    if (target.getComponentInChildren(Collider) && !this.isPointColliderTarget(event, target))
      return Log.log('没有与crashNode的collider组件相碰撞,crashNodeName=>', target.name);
    // A target that belongs to no row counts as done too, so the row looked up next is always
    // there.
    if (this.checkCrashNodeIsDone(target)) return Log.log('已经完成, crashNode name is ===>', target.name);
    const row = this.getColliderObjByCrashNode(target)!;
    this.showDrop(event, handle, target);
    if (this.onCompleteColliderCb(handle, row)) {
      row.isDone = true;
      this.delteDraItem(handle);
      this.updateCrashNodeArr(target);
    }
    // It has to follow the removal of the row's targets: only then does closing the last row leave
    // the list empty, which a loss requires.
    this.checkFail();
  }
  /** What is seen of every drop that counts, before its row changes the picture. */
  protected showDrop(_event: TouchEvent, _handle: Node, _target: Node): void {}

  /** Answers whether the row is closed. */
  onCompleteColliderCb(handle: Node, row: ColliderRow): boolean {
    // No outcome becomes an empty list, so `tag` is undefined and the row stays open.
    const [tag, key = ''] = (this.checkIsFuture(handle) ? row.futureCb() : row.goneCb()) ?? [];
    if (tag === 'answer') {
      this.autoShowRightCircleByS1(key);
      if (!this.checkNeedHideTips()) this.sendTrueTips(key);
    } else if (tag === 'wudao') {
      this.showFailView(key);
      this.sendFailTips(key);
      this.hasWuDao = true;
    } else if (tag === 'wuxianDra_hideTNode') {
      this.level.sayById(key);
      // The note is spent here because `#drop` spends one only when the row closes.
      this.delteDraItem(handle);
    }
    // A tag that has no branch above, such as 'other', still closes the row and costs a note.
    const isClosed = tag !== undefined && tag !== 'wuxianDra_hideTNode';
    if (!isClosed) Log.log('什么事也没有做');
    return isClosed;
  }
  /** The misdirect's line; from now on the level can only be lost. */
  showFailView(key: string): void {
    this.canFail = true;
    this.level.sayById(key);
    this.lastAudioTime = this.getSayTime(key);
    if (!this.isUseWuDaoFail) return;
    Log.log('使用了误导项，即将失败,声音id==>', key);
    // The game is decided before the line is heard, so it already counts as finished while the
    // losing view waits.
    this.level.decide();
    this.level.add_BlockInput();
    // A line that isn't found gives −1, and the wait becomes 3 seconds; a line of 2 seconds keeps
    // its 2.
    if (this.lastAudioTime <= 0) this.lastAudioTime = this.defaultAudioTime;
    this.scOnce(() => this.level.showFailView(this.failTime), this.lastAudioTime);
  }
  checkFail(): void {
    // A misdirect alone doesn't lose here; the remaining rows must be closed first. A time of 4 is
    // passed on as 4, while −1 becomes 1.
    if (this.checkDraOver() && this.canFail) this.level.showFailView(this.lastAudioTime > 0 ? this.lastAudioTime : 1);
  }
  /** −1 without such a line. */
  getSayTime(id: SayId): number {
    return this.level.JorlSayCfg?.sayCfg.find(row => looseEqual(row.id, id))?.soundTime ?? -1;
  }
  getLastAudioTime(): number {
    return this.lastAudioTime;
  }
  setLastAudioTime(seconds: number): void {
    this.lastAudioTime = seconds;
  }

  sendTrueTips(key: string): void {
    const tip = this.getTrueNewKey(key);
    Log.log('newKey1===>', key, 'newKey2===>', tip);
    this.level.onTipComplete(tip);
  }
  sendFailTips(key: string): void {
    this.level.onCompleteMisdirect(this.getFailNewKey(key));
  }
  getTrueNewKey(key: string): number {
    // The tip's number is one above the key: '4' gives 5. A key that doesn't start with a number
    // gives NaN.
    return Number.parseInt(key, 10) + 1;
  }
  getFailNewKey(key: string): string {
    return key;
  }
  setHideTips(isHidden: boolean): void {
    this.hideTips = isHidden;
  }
  checkNeedHideTips(): boolean {
    return this.hideTips;
  }

  checkIsFuture(handle: Node): boolean {
    // Every handle with another name is treated as the "gone" pile.
    return handle.name === this.#futureNodeName;
  }
  /** One note of the handle's pile; the last is the handle itself. */
  delteDraItem(handle?: Node): void {
    this.spendOne(handle?.parent);
  }
  delteDraItem2(): void {
    // The pile is forgotten after use, so a second call names none until the next drop.
    this.delteDraItem(this.#lastHandle);
    this.#lastHandle = undefined;
  }

  getColliderObjByCrashNode(target: Node): ColliderRow | undefined {
    return this.#rows.find(row => row.crashNodeArr.includes(target));
  }
  checkCrashNodeIsDone(target: Node): boolean {
    return this.getColliderObjByCrashNode(target)?.isDone ?? true;
  }
  updateCrashNodeArr(target: Node): void {
    const closed = this.getColliderObjByCrashNode(target)?.crashNodeArr;
    const open = this.crashNodeArr.filter(node => !closed?.includes(node));
    // The list is refilled in place, since a new array would leave both drags with the closed
    // targets. With a, b and c open, closing a row of a and b leaves c.
    this.crashNodeArr.splice(0, this.crashNodeArr.length, ...open);
  }

  scOnce(fn: () => void, delay = 0): void {
    this.level.scheduleOnce(fn, delay);
  }
  /** Answers what stops it. */
  sc(fn: () => void, interval: number, repeat: number, delay = 0): () => void {
    // A delay of 0 counts as none and becomes one interval: with an interval of 0.5 the first wait
    // is 0.5 as well.
    this.level.schedule(fn, interval, repeat, delay || interval);
    return () => this.level.unschedule(fn);
  }
  scForever(fn: () => void, interval: number, delay?: number): () => void {
    return this.sc(fn, interval, Number.POSITIVE_INFINITY, delay);
  }
}
