/*
 * Turns each find into a tile in the bar of answers. The handler lays a copy of the model over the
 * current frame, gives it the picture and name of the found spot, moves the counter on and reports
 * when the bar is full. Frames are filled in the order of finding, while pictures and names go by
 * the index of the spot.
 */
import { copy, type Node } from '#engine';
import { LabelUtils } from '#framework';
import { reveal } from '../../base/feel/changes.ts';
import { LevelQEL30ZhaoCha_Const } from './LevelQEL30ZhaoCha_Const.ts';
import type { LevelQEL30ZhaoCha_MapCirlce as Spot } from './LevelQEL30ZhaoCha_MapCirlce.ts';
import type { LevelQEL30ZhaoCha_Parent } from './LevelQEL30ZhaoCha_Parent.ts';

/** The bar of answers: each find fills the next empty frame. */
export class LevelQEL30ZhaoCha_FrameMgr {
  readonly level: LevelQEL30ZhaoCha_Parent;
  readonly #answerList: readonly string[];
  readonly #frames: readonly Node[];
  #curShowIdx = 0;
  #allFull?: () => void;

  constructor(level: LevelQEL30ZhaoCha_Parent) {
    this.level = level;
    this.#answerList = level.getGameCfg().answerList;
    this.#frames = [...level.frameLayer.children];
    level.eventOn(LevelQEL30ZhaoCha_Const.EventName.FrameRight, this.showFrameRightCb, this);
  }

  getCurFrame = (): Node => this.#frames[this.#curShowIdx];
  getFrameNameText = (index: number): string => this.#answerList[index];
  setAllFullFrameCallback(callback: () => void): void {
    this.#allFull = callback;
  }

  /**
   * The tile needs the counter before it moves, and the check needs it after. With 5 frames, the
   * fifth find lands on frame 4 and raises the counter to 5, which equals the length.
   */
  showFrameRightCb(spot: Spot): void {
    this.refreshFrameRightData(this.createFrameRight(), spot.getLocIdx());
    this.addCurShowIdx();
    this.checkIsAllFullFrame();
  }
  createFrameRight(): Node {
    const tile = this.level.frameRightLayer.addChild(copy(this.level.frameRight));
    tile.worldPosition = this.getCurFrame().worldPosition;
    reveal(tile);
    return tile;
  }
  /** A level may replace it. */
  refreshFrameRightData(tile: Node, index: number): void {
    // Picture names count from 1: spot 0 shows `answer1` with the first name of the list.
    this.level.displayImg(`answer${index + 1}`, tile);
    LabelUtils.setString(tile.find('frameName')!, this.getFrameNameText(index));
  }
  addCurShowIdx(): void {
    this.#curShowIdx++;
  }
  checkIsAllFullFrame(): void {
    if (this.#curShowIdx === this.#frames.length) this.#allFull?.();
  }
}
