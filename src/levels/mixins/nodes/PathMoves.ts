import { animate, type Node, type Point, type Step, stopAnimations, to } from '#engine';
import { MathUtils, minus, PointUtils } from '#framework';
import type { Class } from '../mixin.ts';

/** The points lie in the node's parent; callbacks get points of the world. */
interface Path {
  elementNode: Node;
  pointArr?: readonly Point[];
  /** Units a second. */
  speed?: number;
}

interface WalkOptions extends Path {
  preMoveCallback?: (from: Point, target: Point) => void;
  moveCallback?: (reached: Point, nextIndex: number) => void;
  /** Asked at each point; true ends the walk there. */
  winCondition?: (reached: Point) => boolean;
  winCallback?: (reached: Point) => void;
  endCondition?: (reached: Point) => boolean;
  endCallback?: (reached: Point, angle: number) => void;
}

interface SteerOptions extends WalkOptions {
  /** Points that are closer than this are passed over. */
  mag?: number;
  /** Added to the direction of travel. */
  view_angle?: number;
}

type LegCallback = (target: Point, from: Point, index: number) => void;

interface FollowOptions extends Path {
  /** Seconds of each leg, however long it is. */
  fixedMoveDt?: number;
  preMoveCallback?: LegCallback;
  moveCallback?: LegCallback;
  endCallback?: LegCallback;
}

const tags = { walk: 1010, follow: 1011 };
const wholeDistance = (a: Point, b: Point): number => Math.trunc(PointUtils.getDisatance(a, b));

const walk = (options: SteerOptions, steers: boolean): void => {
  const { elementNode: node, pointArr: points = [], speed = 300, mag = 10, view_angle = 0 } = options;
  const world = (point: Point) => node.parent!.toWorld(point);
  const leg = (from: Point, index: number) => {
    const position = points[index];
    const heading = PointUtils.getAngleByVector(minus(position, from)) + view_angle;
    const angle = node.angle + MathUtils.StdSubAngleFindMinAngle(node.angle, heading);
    const arrive = () => {
      const reached = world(position);
      if (options.winCondition?.(reached)) return options.winCallback?.(reached);
      let next = index + 1;
      if (next === points.length) {
        if (options.endCondition?.(reached) ?? true) options.endCallback?.(reached, heading);
        return;
      }
      options.moveCallback?.(reached, next);
      while (steers && next < points.length - 1 && wholeDistance(position, points[next]) < mag) next++;
      leg(position, next);
    };
    stopAnimations(node, tags.walk);
    animate(
      node,
      () => options.preMoveCallback?.(world(from), world(position)),
      to(wholeDistance(from, position) / speed, steers ? { position, angle } : { position }),
      arrive,
    ).tag = tags.walk;
  };
  if (points.length && speed > 0) leg(node.position, 0);
};

const follow = (options: FollowOptions, distance: (a: Point, b: Point) => number): void => {
  const { elementNode: node, pointArr: points = [], speed = 300, fixedMoveDt = 0 } = options;
  const steps = points.slice(1).flatMap((position, i): Step[] => {
    const tell = (callback: LegCallback | undefined, index: number) => () =>
      callback?.(node.parent!.toWorld(position), node.parent!.toWorld(points[i]), index);
    return [
      tell(options.preMoveCallback, i),
      to(fixedMoveDt > 0 ? fixedMoveDt : distance(points[i], position) / speed, { position }),
      tell(i + 2 < points.length ? options.moveCallback : options.endCallback, i + 1),
    ];
  });
  animate(node, ...steps).tag = tags.follow;
};

/** Nodes that go along a list of points. */
export const PathMoves = <B extends Class>(Base: B) =>
  class extends Base {
    /** From where the node stands. */
    moveToTarget(options: WalkOptions): void {
      walk(options, false);
    }
    /** The same, facing where it goes. */
    moveToTarget_2(options: Omit<SteerOptions, 'preMoveCallback'>): void {
      walk(options, true);
    }
    /** From the first point, on which the node stands. */
    moveToTarget_1(options: Omit<FollowOptions, 'preMoveCallback' | 'fixedMoveDt'>): void {
      stopAnimations(options.elementNode, tags.follow);
      follow(options, wholeDistance);
    }
    /** The same, beside whatever else moves it. */
    moveToTarget_3(options: FollowOptions): void {
      follow(options, PointUtils.getDisatance);
    }

    calculateMoveTime<T extends Point | number>(from: T, target: T, speed: number): number {
      const pointOf = (at: Point | number) => (typeof at === 'number' ? { x: at, y: 0 } : at);
      return PointUtils.getDisatance(pointOf(from), pointOf(target)) / speed;
    }
  };
