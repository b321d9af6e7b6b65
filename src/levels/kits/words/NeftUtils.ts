/*
 * Supplies helpers for paths, grids, swipes, hit tests and copies in two forms. Those in statics
 * need no instance and are attached to the mix-in function itself, while the methods of mixIn are
 * inherited by a level. The hit tests share one private lookup of a collider's outline, and a long
 * path is walked as a chain of animations, of which one starts the next.
 */
import {
  animate,
  blink,
  copy,
  forever,
  isInPolygon,
  make,
  Node,
  type Point,
  screen,
  set,
  stopAnimations,
  type TouchEvent,
  type Tree,
  to,
} from '#engine';
import { Collider } from '#engine/physics';
import { Log, MathUtils, minus, NodeUtils, PointUtils, plus } from '#framework';
import type { LevelJeftBase } from '../../base/LevelJeftBase.ts';
import type { Class } from '../../mixins/mixin.ts';
import { WriteLevel_Utils_DragonBones } from '../../mixins/skeletons/WriteLevel_Utils_DragonBones.ts';

/** Both points are in the world. */
type Stepped = (next: Point, previous: Point, index: number) => void;

interface PathOptions {
  elementNode?: Node;
  /** In the node's parent. A single point is no way to go. */
  pointArr?: readonly Point[];
  dt?: number;
  speed?: number;
  preMoveCallback?: Stepped;
  moveCallback?: Stepped;
  endCallback?: Stepped;
}

interface BoardOptions {
  grid_p: Node | Tree;
  parent_layer: Node;
  girdBoardRowNum?: number;
  girdBoardColNum?: number;
  gridSpaceX?: number;
  gridSpaceY?: number;
  gridWidth?: number;
  gridHeight?: number;
  /** Receives the rows. */
  grid_arr?: Node[][];
  gridCallbackFun?: (cell: Node, row: number, col: number) => void;
}

/** Steps of a path that make one animation. */
const chunk = 500;
const pathTag = 1011;

/**
 * Meant for plain data without cycles: an object comes back as a plain one with its own enumerable
 * properties only, and a cycle would recurse without end.
 */
const cloneObj = <T>(value: T): T => {
  if (Array.isArray(value)) return value.map(cloneObj) as T;
  if (!value || typeof value !== 'object') return value;
  return Object.fromEntries(Object.entries(value).map(([key, part]) => [key, cloneObj(part)])) as T;
};

const statics = {
  count_two_point_distance: PointUtils.getDisatance,
  /** From `a` on, without `b`. */
  get_vector_pos_arr: (a: Point, b: Point, n: number): Point[] =>
    Array.from({ length: n }, (_, i) => MathUtils.smoothClosePos(a, b, i / n)),
  setSiblingIndex_max(node: Node): void {
    node.siblingIndex = -1;
  },
  setSiblingIndex(node: Node, other: Node): void {
    node.siblingIndex = other.siblingIndex;
  },
  toStringify: (value: unknown, tag = ''): void => Log.log(tag + JSON.stringify(value)),
  // The blinking has no end of its own; a later call with stopNow ends it, and the two durations
  // are then ignored.
  showBlink(node: Node | null, onSeconds: number, offSeconds: number, stopNow = false): void {
    if (!node) Log.log('需要闪烁的节点为空');
    else if (stopNow) stopAnimations(node);
    else animate(node, forever(blink(offSeconds, 0), blink(onSeconds, 255)));
  },
  /** For a node whose parent stands in the middle of the screen. */
  checkNodeOutScene(node: Node | null, marginX = 0, marginY = 0): [side: string, isOut: boolean] | undefined {
    // On a screen 1000 wide with marginX 50 the limit is 450, so x = -460 gives ['left', true].
    // The sides are tested before top and bottom. A margin of half the screen or more, or a
    // missing node, is logged and gives undefined.
    const [right, top] = [screen.width / 2 - marginX, screen.height / 2 - marginY];
    if (right <= 0 || top <= 0) Log.log('offsetX不能大于:', screen.width / 2, ' offsetY不能大于:', screen.height / 2);
    else if (!node) Log.log('checkNodeOutScene node');
    else if (Math.abs(node.x) > right) return [node.x < 0 ? 'left' : 'right', true];
    else if (Math.abs(node.y) > top) return [node.y < 0 ? 'buttom' : 'top', true];
    else return ['noOut', false];
  },
  cloneObj,
};

const mixIn = <B extends Class<LevelJeftBase>>(Base: B) =>
  class extends Base {
    /** The node is unseen while it moves, and rests as long on each point. */
    delayMoveToTarget(options: PathOptions): void {
      const { elementNode: node, pointArr: points = [], dt = 0.03, speed = 300 } = options;
      if (!node || !points.length || dt <= 0) return;
      Log.pLog(`总长度：${points.length}`);
      Log.pLog(`总次数：${Math.ceil(points.length / chunk)}, 最后个数：${points.length % chunk || chunk}`);
      // Worked out when a callback runs, not in advance, so a parent that has moved meanwhile is
      // taken into account.
      const ends = (k: number) => [node.parent!.toWorld(points[k + 1]), node.parent!.toWorld(points[k])] as const;
      const arrive = (k: number) => {
        // Step k leads to point k + 1. With 3 points the last step is k = 1, and endCallback gets
        // index 2 in place of moveCallback.
        if (k + 2 === points.length) {
          Log.pLog(`总循环结束: ${k + 1}`);
          return options.endCallback?.(...ends(k), k + 1);
        }
        options.moveCallback?.(...ends(k), k + 1);
        // After step 499 the next animation sets out from point 500. A path that ends exactly
        // there has already returned above, so no empty chunk is begun.
        if ((k + 1) % chunk === 0) walkFrom(k + 1);
      };
      const walkFrom = (first: number) => {
        // The first point is used only to measure the first distance; the node sets out from
        // wherever it stands.
        const steps = points.slice(first + 1, first + 1 + chunk).flatMap((position, i) => {
          const k = first + i;
          // 300 units at speed 300 take a third of a second, and the rest on the point takes
          // another third.
          const seconds = PointUtils.getDisatance(points[k], position) / speed / 3;
          const move = [set({ opacity: 0 }), to(seconds, { position }), set({ opacity: 255 }), seconds];
          return [() => options.preMoveCallback?.(...ends(k), k), ...move, () => arrive(k)];
        });
        animate(node, ...steps).tag = pathTag;
      };
      walkFrom(0);
    }

    /** Around the layer's origin, row 0 at the top. */
    createGridBoard(options: BoardOptions): void {
      const { grid_p, girdBoardRowNum: rows = 2, girdBoardColNum: cols = 2, grid_arr = [] } = options;
      const { gridSpaceX = 0, gridSpaceY = 0, gridWidth = 10, gridHeight = 10 } = options;
      // With 2 columns, width 10 and no space, x is -5 and 5. The callback sees a cell before its
      // row has been added to grid_arr.
      const addCell = (row: number, col: number) => {
        const cell = Object.assign(grid_p instanceof Node ? copy(grid_p) : make(grid_p), {
          name: `grid_${row}_${col}`,
          active: true,
          x: (col - (cols - 1) / 2) * (gridWidth + gridSpaceX),
          y: ((rows - 1) / 2 - row) * (gridHeight + gridSpaceY),
        });
        options.parent_layer.addChild(cell);
        options.gridCallbackFun?.(cell, row, col);
        return cell;
      };
      // Rows are appended, so an array that already holds some keeps them in front.
      for (let row = 0; row < rows; row++) grid_arr.push(Array.from({ length: cols }, (_, col) => addCell(row, col)));
    }

    /** Where a swipe from `first` to `second` goes. */
    get_dire(first: Point, second: Point, minDistance = 0): 'left' | 'right' | 'up' | 'down' | '' {
      // The difference points backwards, from second to first: a swipe from (100, 0) to (40, 10)
      // gives (60, -10), and a large positive x means left. A distance below 10 counts as no
      // swipe, also when minDistance is 0. On an exact diagonal the first test that holds decides.
      const { x, y } = minus(first, second);
      if (Math.hypot(x, y) < (minDistance || 10)) return '';
      if (x >= Math.abs(y)) return 'left';
      if (y >= Math.abs(x)) return 'down';
      return -x >= Math.abs(y) ? 'right' : 'up';
    }

    #outlineOf(node: Node): Point[] {
      const collider = node.getComponent(Collider);
      return collider ? this.get_collider_world_points(collider) : [];
    }
    checkInstersTargetNode({ touch }: TouchEvent, node: Node): boolean {
      return isInPolygon(touch.current, this.#outlineOf(node));
    }
    /** All of `a` lies in `b`. */
    check_curNode_insters_targetNode(a: Node, b: Node): boolean {
      const [inner, outer] = [this.#outlineOf(a), this.#outlineOf(b)];
      // "every" is true for an empty list, so the length test keeps a node without a collider from
      // counting as inside. Only the corners are tested, which is enough when the outer shape is
      // convex.
      return inner.length > 0 && inner.every(point => isInPolygon(point, outer));
    }

    copyNodeOnOriginalPosition(node: Node | null, parent: Node | null): Node | undefined {
      // The copy joins its parent before the world position is set, because the local position
      // that results depends on that parent.
      if (node && parent) return Object.assign(parent.addChild(copy(node)), { worldPosition: this.getWorldPos(node) });
      Log.log(parent ? 'node is error' : 'parentNode is error');
    }
    copyNodeToTargetNodePos(fromNode: Node | null, toNode: Node | null, x = 0, y = 0): void {
      // The offset is added in the space of fromNode's parent.
      if (fromNode && toNode) fromNode.position = plus(this.getTargetNodeToOtherPos(toNode, fromNode), { x, y });
      else Log.log(fromNode ? 'toNode is error' : 'fromNode is error');
    }
    readonly getWorldPos = NodeUtils.getWorldPos;
    readonly worldPos2NodeParentPos = NodeUtils.worldPos2NodeParentPos;
    /** The place that puts the second node on the first. */
    readonly getTargetNodeToOtherPos = NodeUtils.getNodePosByReferNode;

    addDeltaToNode(node: Node, { touch }: TouchEvent): void {
      node.position = plus(node.position, touch.delta);
    }
    addDeltaToNodeX(node: Node, { touch }: TouchEvent): void {
      node.x += touch.delta.x;
    }
    addDeltaToNodeY(node: Node, { touch }: TouchEvent): void {
      node.y += touch.delta.y;
    }

    /** Without a name: the only child. */
    getChildNode(node: Node, name?: string): Node | null {
      if (name) return node.child(name);
      return node.children.length === 1 ? node.children[0] : null;
    }
    playAnim(node: Node, animation: string, mode?: string, done?: () => void): void {
      // Any mode other than 'loop', a missing one included, plays once.
      WriteLevel_Utils_DragonBones[mode === 'loop' ? 'playLoopX' : 'playOnceX'](node, animation, done);
    }
    playAnimByChildNode(node: Node, animation: string, mode?: string, done?: () => void): void {
      const child = this.getChildNode(node);
      // Nothing plays, and done is not passed on, unless the node has exactly one child.
      if (child) this.playAnim(child, animation, mode, done);
    }
  };

/** The tools of the word puzzles: a mix-in, and on it those that need no level. */
export const NeftUtils = Object.assign(mixIn, statics);
