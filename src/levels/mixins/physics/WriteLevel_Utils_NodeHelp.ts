import { type Box, crossesPolygon, type Node, type Point } from '#engine';
import { cornersOf } from '#framework';

/** The same questions as of colliders, asked of the boxes of nodes. */
export const WriteLevel_Utils_NodeHelp = {
  getBoundingBoxTransformWorld: (node: Node): Box => node.worldBox,
  getWorldPoints: (node: Node): Point[] => cornersOf(node.worldBox),
  rayCastBanNode: (end: Point, start: Point, nodes: readonly Node[]): boolean =>
    nodes.some(node => crossesPolygon(start, end, cornersOf(node.worldBox))),
};
