/*
 * Follows two fingers on a node and calls back once they have parted, closed or scaled it far
 * enough. Splitting and pinching differ only in the limits and the comparison they hand to one
 * shared listener, which a flag on the level or on the node ends after the first success. Scaling
 * changes the node at each move and keeps its own flag in the node's data.
 */
import type { Node, Point } from '#engine';
import { Log, MathUtils, minus, PointUtils } from '#framework';
import type { Class } from '../mixin.ts';
import { type Binding, type GestureHost, type Heard, listen, twoFingersOf } from './touches.ts';

interface PinchOptions extends Binding {
  /** How far apart the fingers have to come. */
  winDis?: number;
  /** How far each of them has to go. */
  singleFingerDis?: number;
  /** Done once for the whole level, not for each node. */
  useGlobal?: boolean;
  endCallback?: Heard;
}

interface ScaleOptions extends Binding {
  /** What the fingers touch, if not the node that grows. */
  eventNode?: Node;
  minScale?: number;
  maxScale?: number;
  rightScale?: number;
  /** It has to grow to `rightScale`, not shrink to it. */
  changeBig?: boolean;
  scaleCallback?: Heard;
  failScaleCallback?: Heard;
}

const distances = {
  XY: PointUtils.getDisatance,
  X: (a: Point, b: Point) => Math.abs(a.x - b.x),
  Y: (a: Point, b: Point) => Math.abs(a.y - b.y),
};

/** Two fingers that part or close. */
export const Pinches = <B extends Class<GestureHost>>(Base: B) =>
  class extends Base {
    /**
     * Binding clears only the node's own flag, so once this is true, no global split on the level
     * counts until it is set back.
     */
    isSplitOver = false;
    isPinchOver = false;
    /** A `scaleCallback` that sets it to false lets the gesture go on. */
    isScaleOver?: boolean;

    splitTarget(options: PinchOptions & { direction?: keyof typeof distances } = {}): void {
      const { winDis = 250, singleFingerDis = 50, direction = 'XY' } = options;
      // Half of `winDis` is the most a finger is asked for: 60 gives 30 instead of 50.
      const least = Math.min(singleFingerDis, winDis / 2);
      this.#watch('isSplitOver', options, least, distances[direction], (now, before) => now > before && now >= winDis);
    }

    pinchTarget(options: PinchOptions = {}): void {
      const { winDis = 200, singleFingerDis = 50 } = options;
      this.#watch(
        'isPinchOver',
        options,
        singleFingerDis,
        distances.XY,
        (now, before) => now < before && now <= winDis,
      );
    }

    #watch(
      flag: 'isSplitOver' | 'isPinchOver',
      { elementNode = this.node, stopPropagation, useGlobal = true, endCallback }: PinchOptions,
      leastWay: number,
      distance: (a: Point, b: Point) => number,
      isDone: (now: number, before: number) => boolean,
    ): void {
      elementNode.data[flag] = false;
      const flags = useGlobal ? this : elementNode.data;
      listen(elementNode, {
        stopPropagation,
        move: event => {
          const fingers = twoFingersOf(event);
          if (flags[flag] || this.gameOver || !fingers) return;
          // Measured straight from where each finger went down, so going back undoes the way, and
          // one resting finger blocks the end.
          if (fingers.some(({ start, current }) => distances.XY(start, current) <= leastWay)) return;
          const [a, b] = fingers;
          if (!isDone(distance(a.current, b.current), distance(a.previous, b.previous))) return;
          flags[flag] = true;
          Log.pLog('胜利11');
          endCallback?.(event);
        },
      });
    }

    scaleTarget(options: ScaleOptions = {}): void {
      const { elementNode: node = this.node, eventNode = node, stopPropagation } = options;
      const { minScale = 0.5, maxScale = 1, rightScale = 0.97, changeBig = true } = options;
      node.data.isScaleOver = false;
      listen(eventNode, {
        stopPropagation,
        move: event => {
          const fingers = twoFingersOf(event);
          if (node.data.isScaleOver || !fingers) return;
          const [a, b] = fingers;
          const [now, before] = [minus(a.current, b.current), minus(a.previous, b.previous)];
          const axis = Math.abs(now.x) > Math.abs(now.y) ? 'x' : 'y';
          // The longer axis is 0 only when the fingers meet, and the next line would then divide
          // by zero.
          if (!now[axis]) return;
          // From 80 to 100 apart the factor is 2 - 0.8 = 1.2, so 0.5 becomes 0.6. The limits apply
          // before the goal is looked at, so `maxScale` must reach `rightScale` when growing.
          node.scale = MathUtils.fixNumberInRange(node.scale * (2 - before[axis] / now[axis]), [minScale, maxScale]);
          if (changeBig ? node.scale < rightScale : node.scale > rightScale) return options.failScaleCallback?.(event);
          node.data.isScaleOver = true;
          // Read before the callback: only a change from undefined to false reopens the gesture,
          // and undefined is put back for the next round.
          const wasUnset = this.isScaleOver === undefined;
          options.scaleCallback?.(event);
          if (!wasUnset || this.isScaleOver !== false) return;
          node.data.isScaleOver = false;
          this.isScaleOver = undefined;
        },
      });
    }
  };
