import type { Node, Point } from '#engine';
import { ActionUtilsExt } from './ActionUtilsExt.ts';
import { plus } from './mathCore.ts';
import { NodeUtils } from './NodeUtils.ts';

export const FollowUtils = {
  /** From now on the node stands where the target stands, until its actions are stopped. */
  followNode(node: Node, target: Node, offset: Point = { x: 0, y: 0 }): void {
    ActionUtilsExt.tick(node, () => NodeUtils.setWorldPos(node, plus(NodeUtils.getWorldPos(target), offset)));
  },
};
