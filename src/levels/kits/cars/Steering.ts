import { type Animation, animate, type Node, type Point, type Step, to } from '#engine';
import { Log, MathUtils, PointUtils } from '#framework';
import type { LevelJeftBase } from '../../base/LevelJeftBase.ts';
import type { Class } from '../../mixins/mixin.ts';
import type { CarRow } from './Followers.ts';

/** Points of the world, and the index of the one at which the leg begins. */
type LegCallback = (next: Point, current: Point, index: number) => void;

interface Route {
  elementNode: Node;
  pointArr?: readonly Point[];
  /** At 0 nothing moves. */
  dt?: number;
  speed?: number;
  preMoveCallback?: LegCallback;
  moveCallback?: LegCallback;
  endCallback?: LegCallback;
}

declare global {
  interface NodeData {
    /** A car's row, and what moves it. */
    getData?: () => CarRow;
    driver?: Node;
    startScaleX?: number;
    /** What drives: its followers, its route, and the point of that which it last left. */
    gensuiArr?: Node[];
    pathArr_temp?: Point[];
    moveToTarget_3_index?: number;
    actionObj?: Animation;
    /** A follower's place beside its leader. */
    data_offset?: Point;
    /** Where it was last mirrored, and where it last turned. */
    mirrorFrom?: Point;
    turnFrom?: Point;
    /** A point's: its line began here, or ended here. */
    line_type?: 'none' | 'start' | 'end';
    isNotDrawn?: boolean;
    is_success_line?: boolean;
    /** The host's own; the wand stops it. */
    moveCar_action?: Animation;
  }
}

export const routeTag = 1011;
const chunk = 1000;
const distance = PointUtils.getDisatance;

/** Only after some way, so that a trembling line doesn't make it flicker. `right` is its sign when it goes right. */
const mirror = (node: Node, next: Point, current: Point, right: 1 | -1): void => {
  const reference = (node.data.mirrorFrom ??= next);
  if (distance(reference, next) <= 15 || Math.abs(next.x - current.x) <= 3) return;
  node.scaleX = right * Math.sign(next.x - current.x) * Math.abs(node.scaleX);
  node.data.mirrorFrom = current;
};

/** Driving along a drawn line, and facing where it goes. */
export const Steering = <B extends Class<LevelJeftBase>>(Base: B) =>
  class extends Base {
    item_move_speed = 200;
    need_to_rotate_by_car = false;
    need_to_rotate_by_car_horizontal_flip = false;

    /** The node's `data.actionObj` is the animation that moves it now. */
    moveToTarget_3(route: Route): void {
      const { elementNode: node, pointArr: points = [], dt = 0.03, speed = 300 } = route;
      if (!node || !points.length || dt <= 0) return;
      Log.pLog('总长度：', points.length);
      Log.pLog('总次数：', Math.ceil(points.length / chunk), ', 最后个数：', points.length % chunk || chunk);
      const tell = (callback: LegCallback | undefined, i: number) => () =>
        callback?.(node.parent!.toWorld(points[i + 1] ?? points[i]), node.parent!.toWorld(points[i]), i);
      const leg = (position: Point, i: number): Step[] => [
        tell(route.preMoveCallback, i),
        to(distance(points[i], position) / speed, { position }),
        tell(route.moveCallback, i),
      ];
      const drive = (first: number) => {
        const legs = points.slice(first + 1, first + 1 + chunk).flatMap((position, i) => leg(position, first + i));
        node.data.actionObj = animate(node, ...legs, () => {
          if (first + 1 + chunk < points.length) return drive(first + chunk);
          Log.pLog('总循环结束: ');
          tell(route.endCallback, Math.max(0, points.length - 2))();
        });
        node.data.actionObj.tag = routeTag;
      };
      drive(0);
    }

    rotate_car(car: Node, next: Point, current: Point): void {
      const reference = (car.data.turnFrom ??= next);
      const offTheWay = (from: Point) =>
        Math.abs(MathUtils.StdAngle(this.calculate_Angle(next, from)) - MathUtils.StdAngle(car.angle));
      const [far, turn] = [distance(reference, next), offTheWay(reference)];
      if (!far || !((far > 5 && turn > 3) || turn > 45 || far > 180)) return;
      if (offTheWay(current) > 3) car.angle = this.calculate_Angle(next, reference);
      car.data.turnFrom = current;
    }
    /** For a picture that looks to the right; the other two for those that look to the left. */
    rotate_car_2(car: Node, next: Point, current: Point): void {
      mirror(car, next, current, 1);
    }
    rotate_car_3(node: Node, next: Point, current: Point): void {
      mirror(node.child('wrapper')!, next, current, -1);
    }
    rotate_car_4(follower: Node, next: Point, current: Point): void {
      mirror(follower, next, current, -1);
    }
  };

export type Steered = InstanceType<ReturnType<typeof Steering<Class<LevelJeftBase>>>>;
