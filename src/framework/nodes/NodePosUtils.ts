/*
 * Works out places at the left and right window edges and on a node's box. An edge place is built
 * in the world first, with x from the window and y from the node, and is then converted for the
 * node's parent or written to the node.
 */
import { type Node, type Point, screen } from '#engine';
import { Log } from '../core/Log.ts';
import { NodeUtils } from './NodeUtils.ts';
import { WriteLevel_NodePosFor9Pos } from './WriteLevel_NodePosFor9Pos.ts';

const { getLocalPos, getWorldPos, setWorldPos, worldPos2NodeParentPos } = NodeUtils;

const none = { x: 0, y: 0 };
/**
 * A node at world y 300 with offset 20, -10 gives 20, 290.
 */
const getScreenLeftWPos = (node: Node, offset: Point = none): Point => ({
  x: offset.x,
  y: getWorldPos(node).y + offset.y,
});
const getScreenRightWPos = (node: Node, offset: Point = none): Point => ({
  x: screen.width + offset.x,
  y: getWorldPos(node).y + offset.y,
});

/** Places at the edges of the window and of nodes. */
export const NodePosUtils = {
  getScreenLeftWPos,
  getScreenRightWPos,
  // In the space of the node's parent, so it can serve as the node's `position`. Without a parent
  // the world point comes back unconverted, after a report.
  getScreenLeftLocalPos: (node: Node, offset?: Point): Point =>
    worldPos2NodeParentPos(getScreenLeftWPos(node, offset), node),
  getScreenRightLocalPos: (node: Node, offset?: Point): Point =>
    worldPos2NodeParentPos(getScreenRightWPos(node, offset), node),
  setScreenLeftPos(node: Node | null, offset?: Point): void {
    if (node) setWorldPos(node, getScreenLeftWPos(node, offset));
    else Log.error('NodePosUtils node == null');
  },
  // Relative to the node itself, not to its parent as in the two above.
  getLocalPosListInNode: (worldPoints: Point[], node: Node): Point[] =>
    worldPoints.map(point => getLocalPos(point, node)),
  /** 1 is the left top, 9 the right bottom. */
  getNodeOneOf9WPos: (node: Node, index: number): Point => new WriteLevel_NodePosFor9Pos(node).getPosByIndex(index),
};
