import type { Node, Point } from '#engine';
import { plus } from '../geometry/mathCore.ts';
import { NodeUtils } from '../nodes/NodeUtils.ts';
import { ActionUtilsExt } from './ActionUtilsExt.ts';

export const FollowUtils = {
  /** From now on the node stands where the target stands, until its actions are stopped. */
  followNode(node: Node, target: Node, offset: Point = { x: 0, y: 0 }): void {
    ActionUtilsExt.tick(node, () => NodeUtils.setWorldPos(node, plus(NodeUtils.getWorldPos(target), offset)));
  },
};
