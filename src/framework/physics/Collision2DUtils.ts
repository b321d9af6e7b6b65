/*
 * Offers the overlap tests in a form that takes nodes: it looks up the polygon collider where one
 * is needed and leaves the geometry to `ColliderUtils`.
 */
import { type Box, isInPolygon, type Node, type Point } from '#engine';
import { PolygonCollider } from '#engine/physics';
import { NodeUtils } from '../nodes/NodeUtils.ts';
import { ColliderUtils } from './ColliderUtils.ts';
import { CollisionPhy2DUtils } from './CollisionPhy2DUtils.ts';

/**
 * Follows the angles of the node and its parents, which `getPhysicalPolygonWorldPosList` doesn't.
 */
const outlineOf = (node: Node): Point[] => ColliderUtils.getPolyComWorldPosListBy(node.getComponent(PolygonCollider));
/**
 * Centred on the point whatever the anchor and scale: 100 by 40 at 200, 100 starts at 150, 80.
 */
const boxAt = ({ x, y }: Point, { width, height }: Node): Box => ({
  x: x - width / 2,
  y: y - height / 2,
  width,
  height,
});

export const Collision2DUtils = {
  ...CollisionPhy2DUtils,
  isBoundingBoxIntersect: ColliderUtils.isBoundingBoxIntersect,
  isWorldBoundingBoxIntersect: ColliderUtils.isSysBoundingBoxIntersect,
  isWorldRectPolygonIntersect: (node: Node, polygonNode: Node): boolean =>
    ColliderUtils.isNodeBoxInPolygon(node, outlineOf(polygonNode)),
  isWorldPolygonContainWorldPoint: (worldPoint: Point, polygonNode: Node): boolean =>
    isInPolygon(worldPoint, outlineOf(polygonNode)),
  // The two arguments change places on the way.
  isWorldBoundingBoxContainPoint: (worldPoint: Point, node: Node): boolean =>
    ColliderUtils.isNodeBoxColliderWPos(node, worldPoint),
  /** The node's own size around its place. */
  getItemNodeWorldRect: (node: Node): Box => boxAt(NodeUtils.getWorldPos(node), node),
  // Only the place is converted into `space`; width and height stay the node's own numbers.
  getItemNodeRect: (node: Node, space: Node): Box => boxAt(NodeUtils.getTargetLocalPosAtNode(node, space), node),
};
