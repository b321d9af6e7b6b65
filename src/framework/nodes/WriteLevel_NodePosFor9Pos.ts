/*
 * Turns an index into a world point of a node's box. The index gives a column and a row, these
 * give an offset from the anchor, and the node's angle then turns the point around its world
 * place.
 */
import type { Node, Point } from '#engine';
import { Log } from '../core/Log.ts';
import { MathUtils } from '../geometry/MathUtils.ts';
import { plus } from '../geometry/mathCore.ts';
import { NodeUtils } from './NodeUtils.ts';

/** Nine points of a node's box in the world, row by row from the left top. */
export class WriteLevel_NodePosFor9Pos {
  readonly node: Node;
  constructor(node: Node) {
    this.node = node;
  }

  getPosByIndex(index: number): Point {
    const { node } = this;
    const place = NodeUtils.getWorldPos(node);
    // Negating the range also catches NaN, which fails both comparisons.
    if (!(index >= 1 && index <= 9)) {
      Log.error('WriteLevel_NodePosFor9Pos 位置索引,', index);
      return place;
    }
    // Index 6 on a centred node of 100 by 40 is column 2, row 1: x (1 - 0.5) * 100 = 50, y (1 -
    // 0.5 - 0.5) * 40 = 0, the middle of the right side.
    const x = (((index - 1) % 3) / 2 - node.anchorX) * node.width * node.scaleX;
    const y = (1 - Math.floor((index - 1) / 3) / 2 - node.anchorY) * node.height * node.scaleY;
    return MathUtils.pointRoundPoint(plus(place, { x, y }), place, MathUtils.Angle2Radian(node.angle));
  }
}
