import { type Box, Button, Node, type Point, union } from '#engine';
import { Log } from '../core/Log.ts';
import { minus } from '../geometry/mathCore.ts';
import { PointUtils } from '../geometry/PointUtils.ts';
import { RandomUtils } from '../values/RandomUtils.ts';

type Names = Record<string, any>;

const foreachParent = (node: Node, fn: (parent: Node) => void): void => {
  for (let parent = node.parent; parent; parent = parent.parent) fn(parent);
};
/** Every node below the root, parents before children. */
const foreachNode = (root: Node, fn: (node: Node) => void): void => root.walk(fn);
/** The root itself, or the first node of that name below it. */
const seekC = (root: Node | null | undefined, name: string): Node | null =>
  root?.name === name ? root : (root?.find(name) ?? null);

declare global {
  /**
   * The nodes below a script, as its prefabs name them: `npm run types` looks them up. A name that several of them have
   * isn't there: it would bring only the last.
   */
  type Nodes<Script extends keyof NodeNames> = Record<NodeNames[Script], Node>;
  interface NodeData {
    __curPos__?: Point;
    dd?: Record<string, Node>;
    gg?: Record<string, Node>;
  }
}

/** Every node below a root by its name; of two with one name the later wins. Names that no prefab has need `<string>`. */
export const nodeMap = <Name extends string = NodeNames['any']>(root: Node): Record<NoInfer<Name>, Node> => {
  const map: Record<string, Node> = {};
  foreachNode(root, node => {
    if (node.isValid) map[node.name] = node;
  });
  return map;
};
const searchChildrenAndSaveInMap = (root: Node | null, map: Names | null): void => {
  if (!root) return Log.error('NodeUtils node == null');
  if (!map) return Log.error('NodeUtils map == null');
  Object.assign(map, nodeMap(root));
};

const getWorldPos = (node: Node): Point => node.parent?.toWorld(node.position) ?? { x: 0, y: 0 };
const getLocalPos = (worldPoint: Point, node: Node): Point => node.toLocal(worldPoint);
const worldPos2NodeParentPos = (worldPoint: Point, node: Node): Point => {
  if (node.parent) return node.parent.toLocal(worldPoint);
  Log.error('NodeUtils node.parent == null');
  return worldPoint;
};
/** Answers the new place in the parent; a node without one stays where it is. */
const setWorldPos = (node: Node, to: Point | number, y = 0): Point | undefined => {
  if (!node.parent) return;
  const position = node.parent.toLocal(typeof to === 'number' ? { x: to, y } : to);
  node.position = position;
  return position;
};

/** Around the world position; of the scales only the node's own count. */
const boxOf = (node: Node, scaleX: number, scaleY: number): Box => {
  const { x, y } = getWorldPos(node);
  const [width, height] = [node.width * scaleX, node.height * scaleY];
  return { x: x - node.anchorX * width, y: y - node.anchorY * height, width, height };
};
export const getNodeWordPosRect = (node: Node): Box => boxOf(node, node.scale, node.scale);

const getWorldAngle = (node: Node | null): number => {
  let angle = node?.angle ?? 0;
  if (node) foreachParent(node, parent => (angle += parent.angle));
  return angle;
};
const flipsOf = (node: Node, axis: 'scaleX' | 'scaleY'): number => {
  let sign = 1;
  foreachParent(node, parent => {
    if (parent[axis] < 0) sign = -sign;
  });
  return sign;
};

const listenerSizeChangeAndLimitItChange = (node: Node): void => {
  const { width, height } = node;
  node.on('size-changed', () => node.setSize(width, height));
};

/** Nodes: finding, placing, measuring. */
export const NodeUtils = {
  foreachParent,
  foreachNode,
  isMyNode(root: Node, target: Node): boolean {
    let isMine = target === root;
    foreachParent(target, parent => (isMine ||= parent === root));
    return isMine;
  },
  seekC,
  seekCN(root: Node, name1: string, name2: string): Node | null {
    const from = seekC(root, name1);
    if (!from) Log.error('NodeUtils fromNode == null');
    return seekC(from, name2);
  },
  searchChildrenAndSaveInMap,
  /** Makes every node under a layer a member of the map, mostly of a level's own script. */
  searchChildrenAndSaveInMapByParentName(root: Node | null, layerName: string, map: Names | null): void {
    if (!root) return Log.error('NodeUtils thisNode == null');
    if (!layerName) return Log.error('NodeUtils mainLayerName == null');
    if (!map) return Log.error('NodeUtils map == null');
    const layer = seekC(root, layerName);
    if (layer) searchChildrenAndSaveInMap(layer, map);
  },
  childrenCountByRegex: (node: Node, pattern: string, flags?: string): number =>
    node.children.filter(child => new RegExp(pattern, flags).test(child.name)).length,

  getWorldPos,
  getLocalPos,
  getTargetLocalPosAtNode: (target: Node, node: Node): Point => getLocalPos(getWorldPos(target), node),
  /** The place that puts the node on a world point. */
  worldPos2NodeParentPos,
  /** The place that puts `refer` on the node. */
  getNodePosByReferNode: (node: Node, refer: Node): Point => worldPos2NodeParentPos(getWorldPos(node), refer),
  setWorldPos,
  setWorldPosX(node: Node, x: number): void {
    setWorldPos(node, x, getWorldPos(node).y);
  },
  setWorldPosY(node: Node, y: number): void {
    setWorldPos(node, getWorldPos(node).x, y);
  },
  setWorldPosAlignNode(node: Node, other: Node): void {
    setWorldPos(node, getWorldPos(other));
  },
  /** How far the node would move in its parent. */
  getTryWorldPosOffset: (node: Node, worldPoint: Point): Point =>
    node.parent ? minus(node.parent.toLocal(worldPoint), node.position) : { x: 0, y: 0 },
  getNodeWorldDiffVector: (a: Node, b: Node): Point => minus(getWorldPos(b), getWorldPos(a)),
  getNodesMidPointAtWorld: (nodes: Node[]): Point => PointUtils.calMidPoint(nodes.map(getWorldPos)),
  recordPosAtNode(node: Node | null): void {
    if (node) node.data.__curPos__ = node.position;
    else Log.error('NodeUtils node == null ');
  },
  getRecordPosAtNode: (node: Node): Point | undefined => node.data.__curPos__,

  /** Ignores rotations and the scales of the parents. */
  getBoundingBox: (node: Node): Box => boxOf(node, node.scaleX, node.scaleY),
  getWorldBoundingBox: (node: Node): Box => node.worldBox,
  /** Around the node and all that lies inside. */
  getNodeWordPosMaxBoundingBox(node: Node): Box {
    const boxes = [getNodeWordPosRect(node)];
    foreachNode(node, inner => boxes.push(getNodeWordPosRect(inner)));
    return union(boxes)!;
  },
  scaleLimitToSize(node: Node | null, { width, height }: { width: number; height: number }): void {
    if (!node) return Log.error('NodeUtils node == null');
    node.scale = Math.min(width / node.width, height / node.height);
  },
  getScaleByAllParent(node: Node): number {
    let scale = 1;
    foreachParent(node, parent => (scale *= parent.scale));
    return scale;
  },
  /** Mirrors the node when what holds `ref` is mirrored. */
  fixScaleX(node: Node, ref: Node): void {
    node.scaleX *= flipsOf(ref, 'scaleX');
  },
  fixScaleY(node: Node, ref: Node): void {
    node.scaleY *= flipsOf(ref, 'scaleY');
  },
  getWorldAngle,
  setWorldAngle(node: Node, angle: number): void {
    node.angle += angle - getWorldAngle(node);
  },
  /** Whatever picture comes, the node keeps the size that it has now. */
  listenerSizeChangeAndLimitItChange,
  setNodeSizeAndSizeChangeProhibited(node: Node, width: number, height: number): void {
    node.setSize(width, height);
    listenerSizeChangeAndLimitItChange(node);
  },
  setNodeScaleFixed(node: Node, scale: number): void {
    node.scale = scale;
    node.on('scale-changed', () => {
      if (node.scaleX !== scale || node.scaleY !== scale) node.scale = scale;
    });
  },

  /** The first children stay, the others end. */
  removeChildrenFromIndex(node: Node, beginIndex: number): void {
    if (beginIndex == null) return Log.error('NodeUtils beginIndex == null');
    if (beginIndex < 0) return Log.error('NodeUtils beginIndex < 0');
    for (const child of node.children.slice(beginIndex)) {
      child.removeFromParent();
      child.destroy();
    }
  },
  destroyAllChildren: (node: Node): void => node.destroyAllChildren(),
  shuffleNode(node: Node | null): void {
    const order = [...(node?.children ?? [])];
    RandomUtils.randSortArray(order);
    order.forEach((child, index) => {
      child.siblingIndex = index;
    });
  },
  /** A node forgets the taps bound to it, a button its clicks. */
  setTouchEnabledFalse(target: unknown): void {
    if (target instanceof Node) target.offReceiver(target);
    else if (target instanceof Button) target.node.off('click');
  },
  isValid: (node: Node | null | undefined): node is Node => !!node?.isValid,
};
