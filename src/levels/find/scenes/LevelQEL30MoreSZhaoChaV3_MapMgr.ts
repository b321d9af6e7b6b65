import type { Node } from '#engine';
import { PictureWindow } from '../../base/picture/PictureWindow.ts';
import type { LevelQEL30MoreSZhaoChaV3_Parent as Level } from './LevelQEL30MoreSZhaoChaV3_Parent.ts';

/** The window of a level with several scenes; its picture is as large as the one on show. */
export class LevelQEL30MoreSZhaoChaV3_MapMgr extends PictureWindow {
  declare readonly level: Level;

  constructor(level: Level) {
    const shown = () => level.getMSceneMgr().getCurScene() ?? level.beiJinScaleNode;
    super(level, level.beiJinScaleNode, level.getMapMaxWidth(), shown);
  }

  protected get hearsWheel(): boolean {
    return this._isManualTouchMove;
  }

  setMaskNode(node: Node): void {
    this.mapBgTouchScaleCom.setMaskNode(node);
  }
  setMoveScaleMinMax(min: number, max: number): void {
    this.mapBgTouchScaleCom.setMoveScaleMinMax(min, max);
  }
  autoSetMoveScaleMinMax(node: Node, max = 1.5): void {
    this.setMoveScaleMinMax(this.getSuitableMinScale(node), max);
  }
  /** All of the node is seen, with a little room around it. */
  getSuitableMinScale(node: Node): number {
    const { width, height } = this.level.bgMaskNode;
    return 0.95 * Math.min(width / node.width, height / node.height);
  }

  nearByViewLeft(offset = 0): void {
    this.#toEdge(1, offset);
  }
  nearByViewRight(offset = 0): void {
    this.#toEdge(-1, offset);
  }
  #toEdge(sense: number, offset: number): void {
    const spare = (this.picture.width * this.picture.scale - this.level.bgMaskNode.width) / 2;
    if (spare > 0) this.picture.x = sense * spare + offset;
  }
}
