/*
 * Sets nodes side by side along x in list order and writes nothing but each node's x.
 */
import type { Node } from '#engine';

const row = (nodes: Node[], left: number, gap: number): void => {
  for (const node of nodes) {
    // With anchors of 0.5, widths 100 and 50, left 0 and gap 10, the nodes get x 50 and 135.
    node.x = left + node.width * node.anchorX;
    left += node.width + gap;
  }
};

/** Rows of nodes; their heights stay. */
export const Align2DUtils = {
  NodesListCenterAlign2PositionX(nodes: Node[], centerX: number, gap = 0): void {
    row(nodes, centerX - nodes.reduce((sum, node) => sum + node.width * node.scale + gap, 0) / 2, gap);
  },
  /** The first node keeps its place. */
  alignLeftToRight(gap: number | null = 10, ...nodes: Node[]): void {
    const [first] = nodes;
    if (first) row(nodes, first.x - first.width * first.anchorX, gap ?? 10);
  },
};
