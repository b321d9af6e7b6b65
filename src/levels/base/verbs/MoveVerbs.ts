import type { Node, Point, TouchEvent } from '#engine';
import { isCrossing, Log, MathUtils, plus, TouchUtils } from '#framework';
import { type Heard, listen } from '../../mixins/gestures/touches.ts';
import type { PictureLevel } from '../picture/PictureLevel.ts';
import { TapVerbs } from './TapVerbs.ts';
import type { Fired } from './Targets.ts';

type Along = (event: TouchEvent, node: Node, fraction: number) => void;

interface Track {
  tNode: Node;
  originPos: Point;
  aimPos: Point;
  startCb?: Fired;
  moveCb?: Along;
  endCb: Along;
}

interface Rubbing {
  tNode: Node;
  crashNode: Node;
  successCb?: Fired;
  endCb?: (event: TouchEvent, node: Node, isRubOver: boolean) => void;
}

/** How far along a point lies, from 0 to 1; on a slanted track by the axis on which it lags. */
const fractionOf = (point: Point, { originPos, aimPos }: Track): number => {
  const axes = (['x', 'y'] as const).filter(axis => aimPos[axis] !== originPos[axis]);
  const shares = axes.map(axis => (point[axis] - originPos[axis]) / (aimPos[axis] - originPos[axis]));
  return MathUtils.fixNumberInRange(Math.min(...shares), [0, 1]);
};

/** The verbs whose node follows the finger, and stays where that leaves it. */
export class MoveVerbs<Level extends PictureLevel> extends TapVerbs<Level> {
  /** Where the finger's last move would take the node. The picture holds still meanwhile. */
  protected pulled(node: Node, event: TouchEvent): Point {
    this.level.closeIsManualTouchMove();
    return plus(node.position, this.level.get_delta_refer_parent_transform(node, event));
  }

  touchMovementInAnyDir(track: Track): void {
    const { tNode: node, originPos: from, aimPos: aim, startCb, moveCb, endCb } = track;
    this.pushAndInitTNode(node);
    let isGrabbed = false;
    listen(node, {
      isHeld: true,
      start: event => {
        isGrabbed = this.level.isTouchNode(event, node);
        startCb?.(event, node);
      },
      move: event => {
        if (!isGrabbed) return;
        const fraction = fractionOf(this.pulled(node, event), track);
        node.position = { x: from.x + (aim.x - from.x) * fraction, y: from.y + (aim.y - from.y) * fraction };
        moveCb?.(event, node, fraction);
        if (!node.active) Log.error('在moveCallback中tNode.active=false。不允许。');
      },
      release: () => isGrabbed && this.level.openIsManualTouchMove(),
      judge: event => isGrabbed && endCb(event, node, fractionOf(node.position, track)),
    });
  }

  /** Upright when both ends have x 0. A move that would pass an end is dropped. */
  touchMovementInXDirOrYDir(node: Node, minPos: Point, maxPos: Point, endCb: Fired): void {
    this.pushAndInitTNode(node);
    const axis = minPos.x === 0 && maxPos.x === 0 ? 'y' : 'x';
    listen(node, {
      isHeld: true,
      move: event => {
        const wanted = this.pulled(node, event)[axis];
        if (wanted >= minPos[axis] && wanted <= maxPos[axis]) node[axis] = wanted;
      },
      release: () => this.level.openIsManualTouchMove(),
      judge: event => endCb(event, node),
    });
  }

  /** Freely, also by what lies inside it. */
  touchTouShi(node: Node): void {
    listen(node, {
      isHeld: true,
      useCapture: true,
      move: event => TouchUtils.isClick(event) || (node.position = this.pulled(node, event)),
      release: () => this.level.openIsManualTouchMove(),
    });
  }

  /** The node hangs at an offset from the finger, and jumps back unless it is left on its target. */
  touchADragCollisionBWithOffset(node: Node | null, target: Node, offset: Point = { x: 0, y: 0 }, cb?: Heard): void {
    if (!node?.isValid || !target?.isValid) return;
    const home = node.worldPosition;
    const follow = ({ touch }: TouchEvent) => (node.worldPosition = plus(touch.current, offset));
    listen(node, {
      isHeld: true,
      useCapture: true,
      start: follow,
      move: follow,
      judge: event => isCrossing(node.worldBox, target.worldBox) && void cb?.(event),
      missed: () => (node.worldPosition = home),
    });
  }

  /** The node is the tool: four strokes over `crashNode`. */
  touchRubCrash({ tNode: node, crashNode, successCb, endCb }: Rubbing): void {
    this.pushAndInitTNode(node);
    listen(node, { isHeld: true, move: event => this.level.gameOver || (node.position = this.pulled(node, event)) });
    this.level.rubTargetCrash({
      elementNode: node,
      crashNode,
      needMovePostion: false,
      maxMoveCount: 4,
      rubCallback: event => {
        this.level.openIsManualTouchMove();
        this._judgeIsFailCb(node, successCb?.(event, node));
      },
      endCallback: event => {
        endCb?.(event, node, !!node.data.isRubOver);
        this.level.openIsManualTouchMove();
      },
    });
  }
}
