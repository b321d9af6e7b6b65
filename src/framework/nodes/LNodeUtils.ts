import type { Node } from '#engine';
import { NodeUtils } from './NodeUtils.ts';

export const LNodeUtils = {
  getWorldPos: NodeUtils.getWorldPos,
  getBoundingBox: NodeUtils.getBoundingBox,
  /** Of the children only that one is seen; null hides all. */
  showNodeByNodeParent(parent: Node | null, child: Node | null): void {
    for (const own of parent?.children ?? []) own.active = own === child;
  },
};
