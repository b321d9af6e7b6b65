import { crossesPolygon, Graphics, isInPolygon, type Node, type Point, polygonsMeet } from '#engine';
import { type Body, Collider, LineCollider, physics } from '#engine/physics';
import { ComUtils, isCrossing, MathUtils, minus, PointUtils, plus } from '#framework';

export const change_to_world_points = (node: Node, points: readonly Point[], offset = { x: 0, y: 0 }): Point[] => {
  const matrix = node.worldMatrix;
  return points.map(point => plus(matrix.apply(point), offset));
};

/** Moves every side of a convex polygon out by `distance`; exactly 1 leaves it alone. */
const expandPoints = (points: Point[], distance: number): Point[] => {
  if (distance === 1) return points;
  return points.map((corner, i) => {
    const [back, on] = [points.at(i - 1)!, points[(i + 1) % points.length]].map(neighbour =>
      PointUtils.vectorToVectorUnit(minus(neighbour, corner)),
    );
    const sine = Math.abs(MathUtils.cross(back, on));
    // between two sides on one line there is no corner to move
    return sine > 1e-6 ? minus(corner, PointUtils.extendVector(plus(back, on), distance / sine)) : corner;
  });
};

/** The outline of a scaled node is also wider by its scale, in the node's own units. */
const getColliderWorldPoints = ({ node, outlines }: Collider): Point[] =>
  change_to_world_points(node, expandPoints(outlines[0] ?? [], node.scaleX));

const hasOutline = (node: Node, test: (outline: Point[]) => boolean): boolean =>
  node.getComponents(Collider).some(collider => collider.enabled && test(getColliderWorldPoints(collider)));

const touchBanCollider2 = (world: Point, nodes: readonly Node[]) => {
  const flag = nodes.findIndex(node => hasOutline(node, outline => isInPolygon(world, outline)));
  return { isTouch: flag >= 0, flag, target: flag < 0 ? null : nodes[flag] };
};

const meets = (collider: Collider): ((node: Node) => boolean) => {
  const own = getColliderWorldPoints(collider);
  return node => hasOutline(node, outline => polygonsMeet(own, outline));
};

interface LineBody {
  node: Node;
  localPathArr: Point[];
  bodyData?: Partial<Body>;
  colliderData?: Partial<LineCollider>;
}

/** What lies on the outlines of colliders, in the world. The physical world need not run. */
export const WriteLevel_Utils_Collider = {
  expandPoints,
  getColliderWorldPoints,
  touchBanCollider: (world: Point, nodes: readonly Node[]): boolean => touchBanCollider2(world, nodes).isTouch,
  touchBanCollider2,
  /** Only each node's first collider counts, enabled or not. */
  rayCastBanCollider: (end: Point, start: Point, nodes: readonly Node[]): boolean =>
    nodes.some(node => {
      const collider = node.getComponent(Collider);
      return collider && crossesPolygon(start, end, getColliderWorldPoints(collider));
    }),
  polygonBanCollider: (collider: Collider, nodes: readonly Node[]): boolean => nodes.some(meets(collider)),
  polygonBanCollider2(collider: Collider, nodes: readonly Node[]): [found: boolean, hit: Node[]] {
    const hit = nodes.filter(meets(collider));
    return [hit.length > 0, hit];
  },
  /** By their boxes, unless both have colliders. */
  isCrashByColliderOrRect(a: Node, b: Node): boolean {
    const collider = a.getComponent(Collider);
    return collider && b.getComponent(Collider) ? meets(collider)(b) : isCrossing(a.worldBox, b.worldBox);
  },

  createBodyByPath({ node, localPathArr: points, bodyData, colliderData }: LineBody): void {
    const lineWidth = node.getComponent(Graphics)?.lineWidth ?? 10;
    Object.assign(physics.embody(node), bodyData);
    const collider = Object.assign(ComUtils.touch(node, LineCollider), { lineWidth, ...colliderData, points });
    // the list may be the same, with more points
    collider.changed();
  },
};
