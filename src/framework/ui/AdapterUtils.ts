/*
 * Scales nodes to the window's width and places them by an edge, turning that edge into the
 * anchor's world position.
 */
import { type Node, screen } from '#engine';
import { NodeUtils } from '../nodes/NodeUtils.ts';

const ScaleNodeToWidth = (node: Node, width: number): void => {
  // Replaces the old scale instead of multiplying it: a width of 500 for 750 gives 1.5.
  node.scale = width / node.width;
};

export const AdapterUtils = {
  ScaleNodeToWidth,
  ScaleNodeInsideWindowWidth: (node: Node): void => ScaleNodeToWidth(node, screen.width),
  adapterBgToFixScreen(node: Node): void {
    // Only enlarges; a background at least as wide as the window keeps its scale.
    if (node.width < screen.width) ScaleNodeToWidth(node, screen.width);
  },
  isScreenWidthBiggerThanDesignSize: ({ width }: { width: number }): boolean => screen.width >= width,
  /** Puts the node's left edge there. */
  adapterNodeLeftPosAtWorldX: (node: Node, x: number): void =>
    NodeUtils.setWorldPosX(node, x + node.width * node.anchorX),
  /** Puts the node's top edge so far below the window's. */
  adapterNodeLeftPosAtWorldY: (node: Node, y: number): void =>
    NodeUtils.setWorldPosY(node, screen.height - y - node.height * (1 - node.anchorY)),
};
