/*
 * Tests whether boxes, polygons and points of nodes overlap, with everything brought into world
 * coordinates first. A collider's outline is turned into world points, the pair test compares two
 * such outlines, and the list tests repeat the pair test until the first hit. Node boxes join in
 * as polygons of four corners.
 */
import { type Box, isInPolygon, type Node, type Point, polygonsMeet } from '#engine';
import { PolygonCollider, physics } from '#engine/physics';
import { Log } from '../core/Log.ts';
import { MathUtils } from '../geometry/MathUtils.ts';
import { plus } from '../geometry/mathCore.ts';
import { NodeUtils } from '../nodes/NodeUtils.ts';
import { isCrossing, isInBox, LCollisionUtils } from './LCollisionUtils.ts';

type MaybeCollider = PolygonCollider | null | undefined;

/**
 * The corners go round the box, so that neighbours in the list share a side; another order would
 * make the sides cross.
 */
export const cornersOf = ({ x, y, width, height }: Box): Point[] => [
  { x, y },
  { x: x + width, y },
  { x: x + width, y: y + height },
  { x, y: y + height },
];

/** The outline in the world; the node's angle counts, its scale doesn't. */
const getPolyComWorldPosListBy = (collider: MaybeCollider): Point[] => {
  // A missing collider becomes an empty outline after the report, so callers need no check of
  // their own.
  if (!collider) {
    Log.error('ColliderUtils polyCom == null');
    return [];
  }
  const { node, outlines } = collider;
  const place = NodeUtils.getWorldPos(node);
  const turn = MathUtils.Angle2Radian(NodeUtils.getWorldAngle(node));
  // Only the first outline counts. Each point is shifted to the node's place and then turned
  // around that place by the summed angles of the node and its parents; turning before shifting
  // would need another centre.
  return outlines[0].map(point => MathUtils.pointRoundPoint(plus(place, point), place, turn));
};

const isPolygonACrossPolygonB = (a: MaybeCollider, b: MaybeCollider): boolean =>
  polygonsMeet(getPolyComWorldPosListBy(a), getPolyComWorldPosListBy(b));
/**
 * Stops at the first polygon met and logs both names; an empty list gives false.
 */
const isPolygonCollidePolygonList = (collider: PolygonCollider, others: PolygonCollider[]): boolean => {
  const met = others.find(other => isPolygonACrossPolygonB(collider, other));
  if (met) Log.log('ColliderUtils >>>>>>>> 206 ', collider.node.name, met.node.name);
  return !!met;
};
const isPolygonListCollidePolygonList = (colliders: PolygonCollider[], others: PolygonCollider[]): boolean =>
  colliders.some(collider => isPolygonCollidePolygonList(collider, others));

/**
 * An overlap is enough, the box needn't lie inside. The box stays upright even when the node is
 * turned, as `getBoundingBox` ignores rotations.
 */
const isNodeBoxInPolygon = (node: Node, worldVertices: Point[]): boolean =>
  polygonsMeet(cornersOf(NodeUtils.getBoundingBox(node)), worldVertices);

/** What overlaps what. Vertices are points of the world. */
export const ColliderUtils = {
  /** With everything inside the nodes. */
  isSysBoundingBoxIntersect: (a: Node, b: Node): boolean => isCrossing(a.worldBoxWithChildren, b.worldBoxWithChildren),
  isBoundingBoxIntersect: LCollisionUtils.isBoxCollision,
  // Children widen the box, and a point on its edge counts as inside.
  isNodeBoxColliderWPos: (node: Node, worldPoint: Point): boolean => isInBox(worldPoint, node.worldBoxWithChildren),
  // Looks at the node's place alone, not at its size.
  isNodePosInPolygon: (node: Node, worldVertices: Point[]): boolean =>
    isInPolygon(NodeUtils.getWorldPos(node), worldVertices),
  // Without a polygon collider the answer is undefined, and nothing is logged.
  isWPosInNodePhyPoly: (worldPoint: Point, node: Node): boolean | undefined =>
    node.getComponent(PolygonCollider)?.holds(worldPoint),
  isNodeBoxInPolygon,
  /** Tests the triangles of neighbouring points. */
  isNodeBoxInSplitPolygon: (node: Node, points: Point[], k = 3): boolean =>
    points.slice(0, Math.max(0, points.length - k)).some((_, i) => isNodeBoxInPolygon(node, points.slice(i, i + 3))),
  /** The targets that nothing but another target hides. */
  getTargetListByRayNoCollisionAnyOne(from: Node, targets: Node[]): Node[] {
    const start = NodeUtils.getWorldPos(from);
    return targets.filter(target => {
      // The ray may end on the target's own collider, so a hit on a listed node still leaves the
      // target in.
      const hit = physics.ray(start, NodeUtils.getWorldPos(target));
      return !hit || targets.includes(hit.collider.node);
    });
  },
  getPolyComWorldPosListBy,
  polygonPolygon: (a: Node, b: Node): boolean =>
    isPolygonACrossPolygonB(a.getComponent(PolygonCollider), b.getComponent(PolygonCollider)),
  // Tests the corners of B, not its sides, which is enough when A is convex.
  isPolygonAContainPolygonB(a: PolygonCollider, b: PolygonCollider): boolean {
    const outline = getPolyComWorldPosListBy(a);
    return getPolyComWorldPosListBy(b).every(point => isInPolygon(point, outline));
  },
  isPolygonACrossPolygonB,
  isPolygonCollidePolygonList,
  isPolygonListCollidePolygonList,
  // Takes all polygon colliders of every node. Nodes without one add nothing and aren't reported,
  // unlike in `polygonPolygon`.
  isNodeCollideOtherNodePolygon: (node: Node, otherNodes: Node[]): boolean =>
    isPolygonListCollidePolygonList(
      node.getComponents(PolygonCollider),
      otherNodes.flatMap(other => other.getComponents(PolygonCollider)),
    ),
};
