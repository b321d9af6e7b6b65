/*
 * Places the collider points of two nodes in the world and tests whether the polygons overlap.
 * Angles and scales have no say.
 */
import { type Node, type Point, polygonsMeet } from '#engine';
import { PolygonCollider } from '#engine/physics';
import { Log } from '../core/Log.ts';
import { plus } from '../geometry/mathCore.ts';
import { NodeUtils } from '../nodes/NodeUtils.ts';

/** The points as they are, moved to the node's place. */
const getPhysicalPolygonWorldPosList = (node: Node): Point[] => {
  const collider = node.getComponent(PolygonCollider);
  // Reported, then treated as a polygon without points.
  if (!collider) {
    Log.error('Collision2DUtils com == null');
    return [];
  }
  const place = NodeUtils.getWorldPos(node);
  // Point 10, -5 on a node at 100, 50 becomes 110, 45.
  return collider.points.map(point => plus(place, point));
};

export const CollisionPhy2DUtils = {
  getPhysicalPolygonWorldPosList,
  isWorldPolygonPolygonIntersect: (a: Node, b: Node): boolean =>
    polygonsMeet(getPhysicalPolygonWorldPosList(a), getPhysicalPolygonWorldPosList(b)),
};
