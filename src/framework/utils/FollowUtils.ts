import type { Node, Point } from '#engine';
import { ActionUtilsExt } from './ActionUtilsExt.ts';
import { NodeUtils } from './NodeUtils.ts';

export const FollowUtils = {
  /** From now on the node stands where the target stands, until its actions are stopped. */
  followNode(node: Node, target: Node, offset: Point = { x: 0, y: 0 }): void {
    ActionUtilsExt.tick(node, () => {
      const { x, y } = NodeUtils.getWorldPos(target);
      NodeUtils.setWorldPos(node, { x: x + offset.x, y: y + offset.y });
    });
  },
};
