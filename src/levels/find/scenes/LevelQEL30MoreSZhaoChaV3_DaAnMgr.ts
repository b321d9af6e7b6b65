/*
 * Keeps a level's answers by scene and key and fills the strip of the scene on show. The
 * constructor wraps each record and hides its circle. Scoring then comes in two steps:
 * `showBottomFrameStyle` puts a picture into the next free slot, and `checkIsAllFullFrame` reports
 * the new count once the scene manager has raised it. The order matters, because the count found
 * so far is also the index of the free slot.
 */
import { copy, type Node } from '#engine';
import { LabelUtils } from '#framework';
import { AnswerStrip } from '../../base/AnswerStrip.ts';
import { LevelQEL30MoreSZhaoChaV3_DaAn as DaAn } from './LevelQEL30MoreSZhaoChaV3_DaAn.ts';
import type { LevelQEL30MoreSZhaoChaV3_Parent as Level } from './LevelQEL30MoreSZhaoChaV3_Parent.ts';

export type Scored = [sceneOnShow: number, found: number, isFull: boolean, scene: number, key: string];
export type AtScene = [scene: number, isLast: boolean];

/** A level's answers, their circles, and the strip that each scene has for them. */
export class LevelQEL30MoreSZhaoChaV3_DaAnMgr {
  readonly level: Level;
  readonly #rows: Node[];
  /** Both by scene and key, as "0_3". */
  readonly #answers = new Map<string, DaAn>();
  readonly #collected = new Set<string>();
  #scored?: (...scored: Scored) => void;
  #full?: (...at: AtScene) => void;

  constructor(level: Level) {
    this.level = level;
    // A copy of the list, so nodes added to the layer later do not shift which row belongs to
    // which scene.
    this.#rows = [...level.answerLayer.children];
    level.forEachList(level.getDaAnCfg(), (scene, key, record) => {
      const answer = new DaAn(level);
      answer.initData(scene, key, record);
      answer.initNode();
      answer.hideCircle();
      this.#answers.set(`${scene}_${key}`, answer);
    });
  }
  get #scenes() {
    return this.level.getMSceneMgr();
  }

  setOneDaAnClickCb(cb: (...scored: Scored) => void): void {
    this.#scored = cb;
  }
  setOneSceneFullCb(cb: (...at: AtScene) => void): void {
    this.#full = cb;
  }
  getDaAnScri(scene: number, key: string): DaAn | undefined {
    return this.#answers.get(`${scene}_${key}`);
  }
  /** Only an answer that has filled a slot is collected. */
  isExistInCollect(scene: number, key: string): boolean {
    return this.#collected.has(`${scene}_${key}`);
  }
  /**
   * An empty list of keys gives true.
   */
  isExistInCollectByKeys(scene: number, keys: readonly string[]): boolean {
    return keys.every(key => this.isExistInCollect(scene, key));
  }
  showAllTipCircle(): void {
    if (this.level.showTips) for (const answer of this.#answers.values()) answer.showTipCircle();
  }
  hideAllTipCircle(): void {
    for (const answer of this.#answers.values()) answer.hideCircle();
  }

  checkIsAllFullFrame(scene: number, key: string): void {
    // Everything is read before a callback runs, because a callback may start a scene change, and
    // that moves the current scene index at once. Read later, the values would describe the next
    // scene.
    const scenes = this.#scenes;
    const [onShow, found, isFull] = [scenes.getCurSceneIdx(), scenes.getCurDaAnIdx(), scenes.isCurLastDaAnIdx()];
    const [isLast, row] = [scenes.isLastSceneIdx(), this.getCurAnswer()];
    if (row) this.level.answerLayer.getComponent(AnswerStrip)?.show(row, found);
    this.#scored?.(onShow, found, isFull, scene, key);
    if (isFull) this.#full?.(onShow, isLast);
  }

  showBottomFrameStyle(scene: number, key: string): void {
    const [answer, frame] = [this.getDaAnScri(scene, key), this.createFrameRight()];
    this.#collected.add(`${scene}_${key}`);
    if (answer && frame) this.refreshIconAndName(answer, frame);
  }
  /**
   * With 2 answers found this is children[2], the third slot. It is undefined when the row has no
   * such child, and then no frame is made.
   */
  getCurDaAnFrame(): Node | undefined {
    return this.getCurAnswer()?.children[this.#scenes.getCurDaAnIdx()];
  }
  createFrameRight(): Node | undefined {
    const frame = this.getCurDaAnFrame()?.addChild(copy(this.level.daAnRight));
    return frame && Object.assign(frame, { x: 0, y: 0, active: true });
  }
  refreshIconAndName(answer: DaAn, frame: Node): void {
    this.level.displayImg(answer.getIconName(), frame);
    LabelUtils.setString(frame.find('frameName')!, answer.getIconText());
  }
  refreshBarStyle(scene: number): void {
    this.level.displayImg(`bar${scene + 1}`, this.level.bar1);
  }

  getCurAnswer(): Node | undefined {
    return this.#rows[this.#scenes.getCurSceneIdx()];
  }
  /**
   * Steps back by the scene interval: from scene 2 with interval 2 it is row 0. In the first scene
   * the index is negative and the result undefined.
   */
  getPreAnswer(): Node | undefined {
    return this.#rows[this.#scenes.getCurSceneIdx() - this.#scenes.getSceneInterval()];
  }
  showCurAnswer(active = true): void {
    const row = this.getCurAnswer();
    if (row) row.active = active;
  }
  hideCurAnswer(): void {
    this.showCurAnswer(false);
  }
  /**
   * The upper bound is left out: from 2 up to 5 shows slots 2, 3 and 4 and hides the others of the
   * row.
   */
  showAnswerChildRange(from: number, upTo: number): void {
    for (const [i, slot] of this.getCurAnswer()?.children.entries() ?? []) slot.active = i >= from && i < upTo;
  }
}
