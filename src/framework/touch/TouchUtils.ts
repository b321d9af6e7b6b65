import { animate, clock, copy, forever, type Node, type Point, stopAnimations, type TouchEvent } from '#engine';
import type { Collider } from '#engine/physics';
import { clickSound } from '../audio/clickSound.ts';
import { Log } from '../core/Log.ts';
import { MathUtils } from '../geometry/MathUtils.ts';
import { plus } from '../geometry/mathCore.ts';
import { PointUtils } from '../geometry/PointUtils.ts';
import { NodeUtils } from '../nodes/NodeUtils.ts';
import { isInBox } from '../physics/LCollisionUtils.ts';
import { TimeUtils } from '../time/TimeUtils.ts';
import { WriteLevel_OverTimeRecorder } from '../time/WriteLevel_OverTimeRecorder.ts';
import { type MaybeNode, removeAllTouch, type TouchCallback, touchCore } from './touchCore.ts';

const { isThere, operations } = touchCore('TouchUtils');
const { beginTouch, endTouch, endTouchWithCancel, touchMove } = operations;
const { getBoundingBox, getWorldPos, setWorldPos } = NodeUtils;
const { getDisatance } = PointUtils;

const none = { x: 0, y: 0 };

/** Tells at each release whether the node stayed where it was pressed; how far the finger went doesn't count. */
const click = (node: Node, cb: (isClick: boolean, event: TouchEvent) => void): void => {
  let pressed = getWorldPos(node);
  beginTouch(node, () => {
    pressed = getWorldPos(node);
  });
  endTouch(node, event => cb(getDisatance(pressed, getWorldPos(node)) <= 10, event));
};

const moveAtRange =
  (axis: 'x' | 'y') =>
  (
    node: Node,
    [min, max]: [number, number],
    cb?: (node: Node, wanted: number, low: number, high: number) => void,
  ): void => {
    const [low, high] = [node[axis] + min, node[axis] + max];
    touchMove(node, ({ touch }) => {
      const wanted = node[axis] + touch.delta[axis];
      node[axis] = MathUtils.fixNumberInRange(wanted, [low, high]);
      cb?.(node, wanted, low, high);
    });
  };

/** Clicks, drags and long presses on nodes. Each call adds listeners of its own. */
export const TouchUtils = {
  ...operations,
  /** By how far the finger went. */
  isClick: ({ touch }: TouchEvent, maxPx = 8): boolean => getDisatance(touch.start, touch.current) <= maxPx,
  click,
  doubleClick(node: Node, cb: TouchCallback, interval = 0.2): void {
    const recorder = new WriteLevel_OverTimeRecorder(interval);
    let isSecond = false;
    click(node, (isClick, event) => {
      const isPair = isClick && !recorder.mark() && isSecond;
      isSecond = isClick && !isPair;
      if (!isPair) return;
      recorder.clear();
      cb(event);
    });
  },
  /** Once, after so many clicks within the window. */
  crazyClick(
    node: Node,
    times = 5,
    windowMs = 1500,
    onEach?: (count: number, first: number, now: number) => void,
    onDone?: () => void,
  ): void {
    let [count, first, isDone] = [0, 0, false];
    click(node, isClick => {
      if (!isClick || isDone) return;
      const now = clock.elapsed();
      if (!count) first = now;
      count++;
      onEach?.(count, first, now);
      if (now - first >= windowMs) count = 0;
      else if (count >= times) {
        isDone = true;
        onDone?.();
      }
    });
  },
  beginTouchS(node: MaybeNode, cb: () => void): void {
    beginTouch(node, () => {
      clickSound();
      cb();
    });
  },
  /** Only when the node itself has hardly moved. */
  endTouchWithoutCancel(node: MaybeNode, cb: TouchCallback, maxPx = 10): void {
    if (!isThere(node)) return;
    let pressed = node.position;
    beginTouch(node, () => {
      pressed = node.position;
    });
    endTouch(node, event => getDisatance(pressed, node.position) <= maxPx && cb(event));
  },
  endTouchLimitTime(node: MaybeNode, intervalSec: number, cb: TouchCallback): void {
    let next = 0;
    endTouch(node, event => {
      const now = TimeUtils.getTotalTimeSec();
      if (now < next) return Log.log('TouchUtils 时间未到,还差:', next - now, ' 秒');
      next = now + intervalSec;
      cb(event);
    });
  },

  followTouch(node: MaybeNode, offset: Point = none): void {
    touchMove(node, ({ touch }) => setWorldPos(node!, plus(touch.current, offset)));
  },
  /** The offset is added with every move. */
  followTouchOffset(node: MaybeNode, offset: Point = none, cb?: (node: Node) => void): void {
    touchMove(node, ({ touch }) => {
      node!.position = plus(node!.position, plus(touch.delta, offset));
      cb?.(node!);
    });
  },
  /** The target follows a finger on the layer while that is on the target. */
  touchLayerTargetFollow(layer: MaybeNode, target: MaybeNode, offset: Point = none, cb?: () => void): void {
    if (!layer || !target) return Log.error('TouchUtils touchLayerTargetFollow  layer == null || target == null');
    touchMove(layer, ({ touch }) => {
      const point = plus(touch.current, offset);
      if (!isInBox(point, getBoundingBox(target))) return;
      setWorldPos(target, point);
      cb?.();
    });
  },
  /** How far from where it stands now. */
  touchMoveAtRangeX: moveAtRange('x'),
  touchMoveAtRangeY: moveAtRange('y'),
  longTouchMulTriggle(node: MaybeNode, cb: () => void, repeatSec = 0.2, delaySec = 0.2): void {
    if (!isThere(node)) return;
    beginTouch(node, () => animate(node, delaySec, forever(cb, repeatSec)));
    endTouchWithCancel(node, () => stopAnimations(node));
  },
  endTouchToOriginPos(node: MaybeNode): void {
    if (!isThere(node)) return;
    const origin = getWorldPos(node);
    endTouch(node, () => setWorldPos(node, origin));
  },
  /** Back to where the touch found it, if the judge says so. */
  endTouchToOriginPosWithCallback(node: MaybeNode, judge?: (node: Node) => boolean): void {
    if (!isThere(node)) return;
    let origin = getWorldPos(node);
    beginTouch(node, () => {
      origin = getWorldPos(node);
    });
    endTouch(node, () => {
      if (!judge) Log.warn('TouchUtils 没有传参 judgeCallback,默认返回原来的位置');
      if (!judge || judge(node)) setWorldPos(node, origin);
    });
  },
  touchClone(node: Node, cb: (clone: Node) => void): void {
    beginTouch(node, () => cb(copy(node)));
  },
  /** Whether it lies on the node's colliders, or in its box when it has none. */
  isRealTouch({ touch }: TouchEvent, node: Node): boolean {
    // known by what they can do, so that touch doesn't bring the physics library along
    const colliders = node.components.filter((own): own is Collider => 'holds' in own);
    if (!colliders.length) return isInBox(touch.current, node.worldBox);
    return colliders.some(collider => collider.enabled && collider.holds(touch.current));
  },
  removeAllTouch,
  /** Whether what lies under the node hears nothing of its touches. */
  setTouchBanResponseEvent(node: Node, swallow: boolean): void {
    node.letsTouchesThrough = !swallow;
  },
};
