/*
 * Turns a node by the change in the finger's angle about the node's centre, and reports on release
 * whether it stands in a wanted range. The first finger down is kept in `data.validTouch`, and the
 * judging waits for that one to leave. Moves set the angle and `data.isRotationRight`; the release
 * only reads that flag.
 */
import type { Component, Node, Point, TouchEvent } from '#engine';
import { Log, MathUtils, minus, PointUtils } from '#framework';
import type { Class } from '../mixin.ts';
import { type GestureHost, type Heard, isTap, listen, loseAt, playClick } from './touches.ts';

type Angles = readonly [low: number, high: number];

interface TurnOptions {
  /** By default the level's `man`. */
  elementNode?: Node;
  /** What the fingers touch, if not the node that turns. */
  eventNode?: Node;
  stopPropagation?: boolean;
  twoFinger?: boolean;
  /** A tap loses the level. */
  showLose?: boolean;
  /** It can't be turned to what lies between. */
  banRotationRangeArr?: Angles | readonly [];
  /** Where it is right. */
  rotationRangeArr?: readonly Angles[];
  moveCallback?: (event: TouchEvent, turnedBy: number) => void;
  winCallback?: Heard;
  errorCallback?: (event: TouchEvent, gameOver: boolean) => void;
}

/** A node is turned about its place and judged when it is let go. With `data.isNotRotate` it is stuck. */
export const Turns = <B extends Class<GestureHost>>(Base: B) =>
  class extends Base {
    rotateTarget(options: TurnOptions): void {
      const node = options.elementNode ?? (Reflect.get(this, 'man') as Component).node;
      const { eventNode = node, twoFinger, rotationRangeArr = [] } = options;
      const [low = 0, high = 0] = options.banRotationRangeArr ?? [];
      const { data, position: centre } = node;
      data.startPos = centre;
      data.isNotRotate = data.isRotationRight = false;
      data.validTouch = null;
      // Taken in the parent's space, because the node's position is given there.
      const angleOf = (world: Point) => PointUtils.getAngleByVector(minus(node.parent!.toLocal(world), centre));
      listen(eventNode, {
        stopPropagation: options.stopPropagation,
        start: ({ touch }) => {
          // A finger that left without being judged is still noted here; `isDown` shows that its
          // place is free.
          if (!data.validTouch?.isDown) data.validTouch = touch;
        },
        move: event => {
          const { touch, touches } = event;
          if (!data.validTouch || this.gameOver || data.isNotRotate) return;
          // In two-finger mode each of the first two adds its own turn: 10 degrees from both make
          // 20. Otherwise only the noted finger turns the node.
          if (twoFinger ? touches.length < 2 || touches.indexOf(touch) > 1 : touch !== data.validTouch) return;
          const turn = MathUtils.StdSubAngleFindMinAngle(angleOf(touch.previous), angleOf(touch.current));
          const angle = MathUtils.StdAngle((node.angle + turn) % 360);
          // The bounds themselves are allowed, and the default of 0 to 0 bans nothing. A refused
          // turn is lost: with 90 to 180 banned, a node at 85 that is turned by 10 stays at 85.
          if (angle > low && angle < high) return Log.pLog('禁止角度范围内');
          node.angle = angle;
          // Both ends count. A range across zero has to be given as two, since no angle is both at
          // least 350 and at most 10.
          data.isRotationRight = rotationRangeArr.some(([from, end]) => angle >= from && angle <= end);
          options.moveCallback?.(event, turn);
        },
        judge: event => {
          // A tap of any finger loses, so this comes before all but the noted one are turned away.
          if (options.showLose && isTap(event)) loseAt(this, event);
          if (event.touch !== data.validTouch) return;
          data.validTouch = null;
          if (data.isNotRotate) return;
          playClick();
          Log.pLog('当前角度：', node.angle);
          if (data.isRotationRight) options.winCallback?.(event);
          else options.errorCallback?.(event, this.gameOver);
        },
      });
    }

    /** With two fingers. */
    rotateTarget_1(options: TurnOptions): void {
      // The options can override `showLose`, but `twoFinger` comes last and stays on.
      this.rotateTarget({ showLose: true, ...options, twoFinger: true });
    }
  };
