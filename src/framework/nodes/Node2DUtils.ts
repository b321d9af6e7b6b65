/*
 * Finds, places and scales nodes, borrowing the tree walks and measurements of `NodeUtils` while
 * reading and writing world places through the engine's own `worldPosition`.
 */
import type { Node, Point } from '#engine';
import { getNodeWordPosRect, NodeUtils } from './NodeUtils.ts';

const { foreachNode, foreachParent, getLocalPos, getNodeWordPosMaxBoundingBox, scaleLimitToSize, seekC } = NodeUtils;

const getWorldPos = (node: Node): Point => node.worldPosition;
/**
 * Multiplies `scaleX` up the tree: 2 under a parent of 0.5 gives 1. Null gives 1 too.
 */
const getWorldScale = (node: Node | null): number => {
  let scale = node?.scaleX ?? 1;
  if (node) foreachParent(node, parent => (scale *= parent.scaleX));
  return scale;
};

/** The newer twin of `NodeUtils`: a node without a parent has a world position too. */
export const Node2DUtils = {
  seekC,
  foreachNode,
  getWorldPos,
  getLocalPos,
  setWorldPos(node: Node, point: Point): void {
    node.worldPosition = point;
  },
  changeParentHoldWPos(node: Node, newParent: Node): void {
    // Must be read before the move, because the same local position means another world place
    // under the new parent.
    const place = getWorldPos(node);
    newParent.addChild(node);
    node.worldPosition = place;
  },
  /** Counts the node's own scale, unlike `getScaleByAllParent`. */
  getWorldScale,
  setWorldScale(node: Node, scale: number): void {
    node.scale = scale / getWorldScale(node);
  },
  getNodeWordPosRect,
  getNodeWordPosMaxBoundingBox,
  scaleInsizeRect: scaleLimitToSize,
  switchChildren(a: Node, b: Node): void {
    // Both lists are copied before anything moves; otherwise the second loop would also take back
    // the children that just came from `a`.
    const [fromA, fromB] = [[...a.children], [...b.children]];
    for (const child of fromA) b.addChild(child);
    for (const child of fromB) a.addChild(child);
  },
};
