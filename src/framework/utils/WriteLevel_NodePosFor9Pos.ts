/*
 * Turns a place number from 1 to 9 into a world point on the node's box, with anchor, scale and
 * rotation applied around the node's own world position.
 */
import type { Node, Point } from '#engine';
import { Log } from './Log.ts';
import { NodeUtils } from './NodeUtils.ts';

/** Nine points of a node's box in the world, row by row from the left top. */
export class WriteLevel_NodePosFor9Pos {
  readonly node: Node;
  constructor(node: Node) {
    this.node = node;
  }

  getPosByIndex(index: number): Point {
    const { node } = this;
    const { x, y } = NodeUtils.getWorldPos(node);
    if (!(index >= 1 && index <= 9)) {
      Log.error('WriteLevel_NodePosFor9Pos 位置索引,', index);
      return { x, y };
    }
    // Index 6 is column 2 of row 1, so the factors are 1 - anchorX and 0.5 - anchorY: the middle
    // of the right edge.
    const right = (((index - 1) % 3) / 2 - node.anchorX) * node.width * node.scaleX;
    const up = (1 - Math.floor((index - 1) / 3) / 2 - node.anchorY) * node.height * node.scaleY;
    const turn = (node.angle * Math.PI) / 180;
    const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
    return { x: x + right * cos - up * sin, y: y + right * sin + up * cos };
  }
}
